using System.Numerics;

namespace WildFive;

/// <summary>The hero, an enemy or a boss: a body that moves itself and is carried by what it stands on.</summary>
public abstract class Entity : ObjectBehaviour, IWalker
{
    private Node? _transformParent; // where it hangs when nothing carries it
    private Vector3 _lastPosition;

    public float DeltaX { get; private set; }
    public float DeltaY { get; private set; }
    public float MovedX { get; private set; }
    public float MovedY { get; private set; }
    public bool IsMoved => DeltaX != 0 || DeltaY != 0;

    public ContactBox? Platform { get; private set; }
    public virtual bool IsPlayer => false;
    public override Vector3 LastPosition => _lastPosition;

    public virtual bool IsStoppedBy(ContactBox enemy) => false;

    public void Translate(float deltaX, float deltaY)
    {
        (DeltaX, DeltaY) = (deltaX, deltaY);
        Node.Position += new Vector3(deltaX, deltaY, 0);
    }

    /// <summary>Adds to the way of this step what a platform carried the body.</summary>
    public void FixStandOnMovingPlatform()
    {
        (MovedX, MovedY) = (DeltaX, DeltaY);
        var way = Node.Position - _lastPosition;
        (DeltaX, DeltaY) = (way.X, way.Y);
    }

    public void AttachPlatform(ContactBox platform)
    {
        if (Platform != platform)
        {
            if (Platform == null) _transformParent = Node.Parent;
            Platform = platform;
            Node.Attach(platform.Node);
        }
        Node.Position = Node.Position with { Y = platform.Top() };
    }

    public void ChangePlatform(ContactBox platform)
    {
        Node.Position += new Vector3(0, platform.Top() - Collider.Bottom(), 0);
        AttachPlatform(platform);
    }

    public void DetachPlatform()
    {
        if (Platform == null) return;
        if (Node.Parent == Platform.Node) Node.Attach(_transformParent.OrNone());
        Platform = null;
    }

    protected void BeginStep() => DeltaX = DeltaY = MovedX = MovedY = 0;

    protected void EndStep() => _lastPosition = Node.Position;
}
