using System.Numerics;

namespace WildFive;

/// <summary>What can be met and hit in a stage.</summary>
public abstract class ObjectBehaviour : Component
{
    private ContactBox? _collider;

    public virtual ObjectType Type => ObjectType.None;

    public ContactBox Collider => _collider.Exists() ? _collider : _collider = Node.Get<ContactBox>()!;

    /// <summary>Where it was at the end of its last step.</summary>
    public virtual Vector3 LastPosition => Node.Position;

    /// <summary>With which of its sides it met another thing.</summary>
    public Direction GetCollisionDirection(ObjectBehaviour other) => ColliderHelper.GetCollisionDirection(Collider, LastPosition, other.Collider, other.LastPosition);
}
