/*
 * Gives boxes their shaking and hit effect, while a subclass counts the blows in OnDamaged and
 * decides when it breaks. Shake runs a tween that hands its angle to OnShake, which a subclass may
 * extend to move more parts.
 */
namespace WildFive;

/// <summary>Shakes under the hero's blows until it breaks.</summary>
public abstract class BreakableBox : ObjectBehaviour, IDamageable
{
    private const float ShakeAngle = 10, ShakeDuration = 0.5f; // degrees, s

    private Tween? _shakeTweener;

    public override ObjectType Type => ObjectType.Chest;

    protected Node ChestTransform { get; private set; } = null!; // the part that shakes, set when started

    public bool CanDamagedBy(ObjectType type) => type == ObjectType.Player;

    public abstract bool OnDamaged(DamageData3 data);

    protected override void Started() => ChestTransform = Node.Children.Count > 0 ? Node.Children[0] : Node;

    protected override void Destroyed() => _shakeTweener.SafeKill();

    protected void ShowHit(DamageData3 data) => data.EffectTemplate?.Create(data.GetIntersectionCenter(Collider), data.HDirection);

    protected void Shake(HDirection direction)
    {
        // Two tweens at once would both set the angle.
        _shakeTweener.SafeKill();
        _shakeTweener = TweenerHelper.GetShake(ShakeAngle, direction, ShakeDuration, OnShake);
    }

    protected void StopShake()
    {
        _shakeTweener.SafeKill();
        // Killing the tween leaves the last angle standing, so it is set upright here, through
        // overrides too.
        OnShake(0);
    }

    protected virtual void OnShake(float angle) => ChestTransform.LocalAngle = angle;
}
