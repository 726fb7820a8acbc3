/*
 * Deals a single hit to the hero on contact, in the name of the owner given to Init, which has to
 * run before any contact because Touched reads the owner's direction.
 */
namespace WildFive;

/// <summary>Stays with its place and hurts the hero once.</summary>
public sealed class EnemyAirBullet : Component
{
    private Entity _owner = null!; // set by Init
    private Callback? _hitPlayerCallback;

    public int Damage { get; init; }
    public int Force { get; init; }

    public void Init(Entity owner, Callback? callback) => (_owner, _hitPlayerCallback) = (owner, callback);

    protected override void Touched(ContactBox other)
    {
        if (!Node.ActiveInTree || !other.IsPlayer() || other.Node.Get<Player>() is not { Damageable: true } player
            || !player.CanDamagedBy(BulletType.EnemyBullet)) return;
        player.OnDamaged(_owner, Damage, Force, _owner.Direction);
        _hitPlayerCallback?.Invoke();
        // The box goes off as part of the hit, so a further contact can't hurt the hero a second
        // time.
        Node.Get<ContactBox>()!.Enabled = false;
        Node.Destroy();
    }

    protected override void ShowShapes() => GizmosHelper.DrawCollider(Node.Get<ContactBox>(), MyColor.Collider);
}
