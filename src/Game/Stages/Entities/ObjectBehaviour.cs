using System.Numerics;

namespace WildFive;

/// <summary>What can be met and hit in a stage.</summary>
public abstract class ObjectBehaviour : Component, IMovedBody
{
    private ContactBox? _collider;

    public virtual ObjectType Type => ObjectType.None;

    /// <summary>Its own box, unless it has chosen another one.</summary>
    public ContactBox Collider
    {
        get => _collider.Exists() ? _collider : _collider = Node.Get<ContactBox>()!;
        protected set => _collider = value;
    }

    /// <summary>Where it was at the end of its last step.</summary>
    public virtual Vector3 LastPosition => Node.Position;

    /// <summary>With which of its sides it met another thing. Seen from it, only the other one moves.</summary>
    public Direction GetCollisionDirection(ObjectBehaviour other) =>
        ColliderHelper.GetCollisionDirection(other.Collider, other.LastPosition + (Node.Position - LastPosition), Collider, Node.Position).Reverse();
}
