/*
 * Moves and turns a node through its position and the sign of its horizontal scale. Translate and
 * the Position setter record the place before and then notify; SetDir, LeftDir and RightDir all
 * end in the Direction setter, which notifies only of a real turn. Construct has to come first,
 * since every member reads the node or what was taken from it.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Place and facing of a node. It faces the way its width is positive.</summary>
public sealed class TransformComponent
{
    private Node _transform = null!; // set by Construct

    public Vector3 PrevPosition { get; private set; }
    public Callback? PositionChangedCallback { private get; set; }
    public Callback<HDirection>? DirectionChangedCallback { private get; set; }

    public Vector3 Position
    {
        get => _transform.Position;
        set
        {
            PrevPosition = _transform.Position;
            _transform.Position = value;
            // Called last, so a listener can compare the new Position with PrevPosition.
            PositionChangedCallback?.Invoke();
        }
    }

    /// <summary>Without width it counts as right and can't be turned.</summary>
    public HDirection Direction
    {
        get => LeftDir ? HDirection.Left : HDirection.Right;
        set
        {
            if (!(value.IsLeft() ? RightDir : value.IsRight() && LeftDir)) return;
            _transform.SetScaleX(-_transform.Scale.X);
            DirectionChangedCallback?.Invoke(value);
        }
    }

    public bool LeftDir
    {
        get => _transform.LeftDir();
        set => Direction = value ? HDirection.Left : HDirection.Right;
    }

    public bool RightDir
    {
        get => _transform.RightDir();
        set => LeftDir = !value;
    }

    public bool MovedY => Position.Y != PrevPosition.Y;
    public bool MovingDown => Position.Y < PrevPosition.Y;

    public void Construct(Node node) => (_transform, PrevPosition) = (node, node.Position);

    public void SetDir(Node target) => SetDir(target.Position);

    public void SetDir(Vector3 target)
    {
        // A target straight above or below gives no side, so the facing stays.
        if (target.X != Position.X) LeftDir = Position.X > target.X;
    }

    public void Translate(float dx, float dy)
    {
        if (dx != 0 || dy != 0) Position += new Vector3(dx, dy, 0);
    }

    public void TranslateX(float dx) => Translate(dx, 0);
    public void TranslateY(float dy) => Translate(0, dy);
}
