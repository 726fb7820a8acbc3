/*
 * Gives a figure its working parts: TransformComponent moves and turns one node,
 * AnimationComponent passes triggers to the clips, and ColorComponent tints a set of views. Each
 * is bound by Construct. TransformComponent can't be used before that, while the other two merely
 * have nothing to act on. Entity holds the first two; it moves through Translate during a step and
 * calls AnimationComponent.Update in its late step, so a trigger waits until then.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Place and facing of a node. It faces the way its width is positive.</summary>
public sealed class TransformComponent
{
    private Node _transform = null!; // set by Construct

    /// <summary>
    /// The place before the latest assignment to Position, not the one at the start of a step:
    /// after two moves in a step it holds the place between them.
    /// </summary>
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
            PositionChangedCallback?.Invoke();
        }
    }

    /// <summary>Without width it counts as right and can't be turned.</summary>
    public HDirection Direction
    {
        get => LeftDir ? HDirection.Left : HDirection.Right;
        set
        {
            // Goes on only for a real turn. At width 1, Left finds RightDir true, makes the width
            // -1 and tells the listener; a second Left finds it false and ends here.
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

    /// <summary>
    /// Translate(0, 0) assigns nothing, so this and MovingDown keep answering for the last real
    /// move.
    /// </summary>
    public bool MovedY => Position.Y != PrevPosition.Y;
    public bool MovingDown => Position.Y < PrevPosition.Y;

    public void Construct(Node node) => (_transform, PrevPosition) = (node, node.Position);

    public void SetDir(Node target) => SetDir(target.Position);

    public void SetDir(Vector3 target)
    {
        if (target.X != Position.X) LeftDir = Position.X > target.X;
    }

    public void Translate(float dx, float dy)
    {
        if (dx != 0 || dy != 0) Position += new Vector3(dx, dy, 0);
    }

    public void TranslateX(float dx) => Translate(dx, 0);
    public void TranslateY(float dy) => Translate(0, dy);
}

/// <summary>Hands the last trigger of a step to the clips, once.</summary>
public sealed class AnimationComponent
{
    /// <summary>
    /// _trigger stays readable after firing, _nextTrigger is what still has to be fired, and
    /// _prevTrigger is recorded only while IsResetTrigger is set.
    /// </summary>
    private int _trigger = TriggerHelper.Null, _prevTrigger = TriggerHelper.Null, _nextTrigger = TriggerHelper.Null;

    public ClipPlayer? Animator { get; private set; }

    /// <summary>Withdraws the trigger before, in case nobody took it.</summary>
    public bool IsResetTrigger { get; set; }

    public int Trigger
    {
        get => _trigger;
        set => _nextTrigger = _trigger = value;
    }

    public float Speed
    {
        get => Animator?.Speed ?? 1;
        set
        {
            if (Animator != null) Animator.Speed = value;
        }
    }

    public void Construct(ClipPlayer? controller) => Animator = controller;

    public void Update()
    {
        if (_nextTrigger == TriggerHelper.Null) return;
        if (IsResetTrigger)
        {
            if (_prevTrigger != TriggerHelper.Null) Animator?.Withdraw(_prevTrigger);
            _prevTrigger = _nextTrigger;
        }
        Animator?.Fire(_nextTrigger);
        _nextTrigger = TriggerHelper.Null;
    }
}

/// <summary>Tints a whole figure.</summary>
public sealed class ColorComponent
{
    /// <summary>
    /// Collected once by Construct; views that are added below the owner later are not tinted.
    /// </summary>
    private View[] _spriteRenderers = [];

    public Colour Color
    {
        get => _spriteRenderers.Length > 0 ? _spriteRenderers[0].Tint : Colour.White;
        set
        {
            foreach (var view in _spriteRenderers) view.Tint = value;
        }
    }

    /// <summary>Sprites and rigs below a node, and the rig of the node itself.</summary>
    public void Construct(Node owner) =>
        _spriteRenderers =
        [
            .. owner.AllBelow<View>(inactive: true).Where(view => view is RigView || (view is SpriteView && view.Node != owner))
            .Where(view => view.Node.Get<EntityShadow>() == null),
        ];

    /// <summary>
    /// Each view keeps its own alpha, whereas the Color setter overwrites it too.
    /// </summary>
    public void SetRGBOnly(Colour color)
    {
        foreach (var view in _spriteRenderers) view.Tint = color with { A = view.Tint.A };
    }
}
