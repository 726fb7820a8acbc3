/*
 * Carries what flying shots share: Construct sets owner, facing and starting place, Touched sorts
 * the contacts, and subclasses add the movement. A target that is hurt ends the shot through End
 * directly, without the effects of a cancelled one. A solid obstacle leads to Cancel and a blow of
 * the hero to OnDestroyed, and both of these go on to OnCancelled.
 */
namespace WildFive;

/// <summary>Flies, and hurts whom it touches.</summary>
public abstract class EnemyDynamicBullet : EnemyBullet
{
    private Entity? _owner;
    private HDirection _direction;

    public override bool IsDynamic => true;
    public Template? HitObstacleEffect { get; init; }

    public virtual void Construct(Template template, Entity owner, HDirection direction)
    {
        (_owner, _direction) = (owner, direction);
        // Math.Abs mirrors it whatever sign the scale had: 2 and -2 both become -2.
        if (direction.IsLeft()) Node.Scale = Node.Scale with { X = -Math.Abs(Node.Scale.X) };
        Node.Position += Muzzle(template.Prototype, direction);
    }

    public override void Cancel()
    {
        PlayEffect(HitObstacleEffect);
        OnCancelled();
    }

    public override void OnDestroyed() => OnCancelled();

    protected virtual void OnCancelled() => End();
    protected void PlayEffect(Template? effect) => effect?.Create(Node.Position);

    protected override void Touched(ContactBox other)
    {
        if (other.IsPlayer()) Hit(other.Node.Get<Player>());
        else if (!other.IsEnemy())
        {
            if (IsObstacle(other) && CanCollide(other)) Cancel();
        }
        else if (other.Node.Get<Enemy>() is { } enemy && enemy.CanDamagedBy(BulletType.EnemyBullet)) Hit(enemy);
    }

    private void Hit(Entity? target)
    {
        // A target that can't be hurt now doesn't use the shot up; it flies on.
        if (target is not { Damageable: true }) return;
        var data = GetDamageData(_owner.OrNone(), _direction);
        if (CollisionEffect != null)
        {
            data.SetEffectTemplate(CollisionEffect);
            data.SetAABB(Node.Get<ContactBox>()!);
        }
        target.OnDamaged2(data);
        End();
    }

    private static bool IsObstacle(ContactBox box) => box.Node.Get<Chest>() != null || box.IsPlatform() || box.IsObstacle();

    /// <summary>
    /// A platform is judged by IsOneway alone, so its other components don't count; a one-way one
    /// lets the shot through.
    /// </summary>
    private static bool CanCollide(ContactBox box) => box.Node.Get<Platform>() is { } platform ? !platform.IsOneway
        : box.Node.Get<ObstacleBehaviour>() != null || (box.Node.Get<ICollidable>() is { } sides && (sides.IsCollidableLeft() || sides.IsCollidableRight()));
}
