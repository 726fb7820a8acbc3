using System.Numerics;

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
        _shakeTweener.SafeKill();
        _shakeTweener = TweenerHelper.GetShake(ShakeAngle, direction, ShakeDuration, OnShake);
    }

    protected void StopShake()
    {
        _shakeTweener.SafeKill();
        OnShake(0);
    }

    protected virtual void OnShake(float angle) => ChestTransform.LocalAngle = angle;
}

/// <summary>Holds items.</summary>
public sealed class Chest(int hp = 1, bool standable = false, params ChestItem[] items) : BreakableBox, ICollidable
{
    private const float Spread = 0.1f;

    private int _hp = hp;

    public Template? DestroyedEffect { get; init; }

    public CollisionSide CollisionSide => standable ? CollisionSide.All : CollisionSide.None;

    public override bool OnDamaged(DamageData3 data)
    {
        if (!data.IsSenderPlayer || _hp <= 0) return false;
        ShowHit(data);
        _hp -= data.Damage;
        if (_hp <= 0) Open();
        else Shake(data.HDirection);
        return true;
    }

    private void Open()
    {
        var (place, height) = (Node.Position, Collider.Height() / 2);
        Collider.Enabled = false;
        EffectManager.PlayEffect2(DestroyedEffect, place);
        var rangeType = ItemConfig.GetForceRangeType(items.Sum(static item => Math.Max(item.Count, 0)));
        foreach (var item in items)
            if (item.Count > 0) ItemSpread.SpreadItem2(item.Type, place + new Vector3(Spread.Variance(), height, 0), item.Count, item.Level, rangeType);
        Node.Destroy();
    }
}
