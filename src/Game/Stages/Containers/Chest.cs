/*
 * Takes the player's blows off its points and, once none are left, spills its items and destroys
 * itself.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Holds items.</summary>
public sealed class Chest(int hp = 1, bool standable = false, params ChestItem[] items) : BreakableBox, ICollidable
{
    private int _hp = hp;

    public Template? DestroyedEffect { get; init; }

    public CollisionSide CollisionSide => standable ? CollisionSide.All : CollisionSide.None;

    public override bool OnDamaged(DamageData3 data)
    {
        if (!data.IsSenderPlayer || _hp <= 0) return false;
        ShowHit(data);
        // May go below zero: with 3 points and blows of 2 it shakes at 1 and opens at -1.
        _hp -= data.Damage;
        if (_hp <= 0) Open();
        else Shake(data.HDirection);
        return true;
    }

    private void Open()
    {
        var lid = Node.Position + new Vector3(0, Collider.Height() / 2, 0);
        Collider.Enabled = false;
        EffectManager.PlayEffect2(DestroyedEffect, Node.Position);
        ItemSpread.Spill(items, lid);
        Node.Destroy();
    }
}
