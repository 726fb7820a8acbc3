/*
 * Holds a door that blocks on all four sides until its hit points are used up, and a component
 * that turns its node. A blow reaches the door through OnDamaged, which lowers _hp and tells the
 * animator; the blow that brings it to 0 or below calls Break.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Bars the way until the hero has broken it.</summary>
public sealed class Door(int hp = 100) : ObjectBehaviour, ICollidable, IDamageable
{
    private const float EffectHeight = 0.9f, GoneTime = 0.1f; // units, s

    private int _hp = hp;
    private bool _isCollidable = true;

    public Template? DestroyedEffect { get; init; }
    public override ObjectType Type => ObjectType.Door;

    public bool IsCollidableTop() => _isCollidable;
    public bool IsCollidableBottom() => _isCollidable;
    public bool IsCollidableRight() => _isCollidable;
    public bool IsCollidableLeft() => _isCollidable;

    public bool CanDamagedBy(ObjectType type) => type == ObjectType.Player;
    /// <summary>
    /// Only here is the sender checked; the overload that takes a number accepts any blow.
    /// </summary>
    public bool OnDamaged(DamageData3 data) => data.IsSenderPlayer && OnDamaged(data.Damage);

    public bool OnDamaged(int damage)
    {
        // A broken door stays for GoneTime. Refusing further blows keeps Break from running twice.
        if (_hp <= 0) return false;
        _hp -= damage;
        var animator = Node.Below<ClipPlayer>();
        animator?.Set(TriggerHelper.Hp, _hp);
        animator?.Fire(_hp <= 0 ? TriggerHelper.Broken : TriggerHelper.BeHit);
        if (_hp <= 0) Break();
        return true;
    }

    private void Break()
    {
        // The way is open at once, while the node waits for its end.
        _isCollidable = false;
        EffectManager.PlayEffect2(DestroyedEffect, Node.Position + new Vector3(0, EffectHeight, 0));
        Node.DelayCall(GoneTime, Node.Destroy);
    }
}

/// <summary>Turns its node.</summary>
public sealed class Spin(float speed = 360) : Component
{
    private float _angle;

    public float Speed { get; set; } = speed; // degrees a second

    protected override void Frame()
    {
        // The remainder keeps the angle between -360 and 360, with its sign.
        _angle = (_angle + Speed * Clock.Delta) % 360;
        Node.LocalAngle = _angle;
    }
}
