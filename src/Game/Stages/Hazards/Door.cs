/*
 * Lets a door take blows from the hero until its health is used up, and turns nodes steadily with
 * Spin. A blow that counts lowers the health, then changes the picture and shakes it if there is
 * one; the last blow also calls Break, which opens the way and removes the node a little later.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Bars the way until the hero has broken it.</summary>
public sealed class Door(int hp = 100, SpriteView? picture = null) : ObjectBehaviour, ICollidable, IDamageable
{
    private const float EffectHeight = 0.9f, GoneTime = 0.1f; // units, s
    private const float ShakeAngle = 2, ShakeDuration = 0.25f; // degrees, s
    /// <summary>
    /// Compared with the health itself, not with a share of it: 70 left shows Door1, exactly 66
    /// shows Door2, 33 shows Door3.
    /// </summary>
    private const int Whole = 66, Cracked = 33; // more health than that

    private int _hp = hp;
    private Tween? _shakeTweener;
    private bool _isCollidable = true;

    public Template? DestroyedEffect { get; init; }
    public override ObjectType Type => ObjectType.Door;

    public CollisionSide CollisionSide => _isCollidable ? CollisionSide.All : CollisionSide.None;

    public bool CanDamagedBy(ObjectType type) => type == ObjectType.Player;
    public bool OnDamaged(DamageData3 data) => data.IsSenderPlayer && OnDamaged(data.Damage);

    public bool OnDamaged(int damage)
    {
        // Blows in the short time before the node goes have no effect, so Break runs only once.
        if (_hp <= 0) return false;
        _hp -= damage;
        if (picture != null) ShowHit(picture);
        if (_hp <= 0) Break();
        return true;
    }

    protected override void Destroyed() => _shakeTweener.SafeKill();

    private void ShowHit(SpriteView view)
    {
        view.Sprite = _hp > Whole ? Art.Door1 : _hp > Cracked ? Art.Door2 : Art.Door3;
        // Otherwise two shakes would set the same angle in turn.
        _shakeTweener.SafeKill();
        _shakeTweener = TweenerHelper.GetShake(ShakeAngle, HDirection.Right, ShakeDuration, angle => view.Node.LocalAngle = angle);
    }

    private void Break()
    {
        // The way is free at once, while the node stays for GoneTime.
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
        _angle = (_angle + Speed * Clock.Delta) % 360;
        Node.LocalAngle = _angle;
    }
}
