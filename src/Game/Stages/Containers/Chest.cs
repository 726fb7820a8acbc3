using System.Numerics;

namespace WildFive;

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
