/*
 * Carries a shot of the gun from the muzzle to its end. Init readies a pooled bullet, Step moves
 * it and ends it beyond its range, and Touched decides what each box in its way does to it.
 * FinishBullet is the one way out: it plays the effect, explodes if there is a size for it, and
 * calls OnDestroyCallback. Subclasses may change the movement and must do the showing and hiding
 * themselves.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A shot of the hero's gun. It comes from a pool and goes back there.</summary>
public abstract class BaseGunBullet : Component
{
    private float _hideDistance; // inside the gun nobody sees it

    public Callback? OnDestroyCallback { get; set; }

    protected GunBulletData Data { get; private set; } = null!; // set by Init
    protected Player Owner { get; private set; } = null!;
    protected HDirection Direction { get; private set; }
    /// <summary>
    /// Counts up whichever way the bullet flies. An overriding MoveBullet has to add to it, or the
    /// bullet stays hidden and does not reach its range.
    /// </summary>
    protected float TraveledDistance { get; set; }

    /// <summary>The caller gives it back.</summary>
    public DamageData3 Damage
    {
        get
        {
            var data = DamageData3.Create(this, Owner.GetDamage(Data), Data.Force, Direction, isForceDamage: Data.ForceDamage);
            // Zero is still set; only a negative time means no burning.
            if (Data.BurnTime >= 0) data.SetBurnTime(Data.BurnTime);
            if (Node.Get<ContactBox>() is { } box) data.SetAABB(box);
            return data;
        }
    }

    public virtual void Init(Vector3 spawnPosition, HDirection direction, GunBulletData bulletData, Player owner, float hideDistance)
    {
        (Owner, Direction, Data, _hideDistance, TraveledDistance) = (owner, direction, bulletData, hideDistance, 0);
        Node.Position = spawnPosition;
        // Abs undoes the mirroring of an earlier flight: a scale of -1 from a shot to the left
        // becomes 1 for one to the right.
        Node.Scale = Node.Scale with { X = Math.Abs(Node.Scale.X) * direction.Sign() };
        bulletData.ShootEffect?.CreateWithLocal(owner.Node.Position, direction).Attach(owner.Node);
        RendererEnabled(false);
    }

    /// <returns>Whether it took effect. One that explodes hurts only then.</returns>
    public bool OnDealDamage(Entity entity) => Data.DamageSize != Vector2.Zero || Hurt(entity);

    /// <summary>Ends it, with an explosion if it has one.</summary>
    public virtual void FinishBullet(bool isHitEnemy)
    {
        // Lets a bullet end once, even if it touches several boxes or passes its range after a
        // hit.
        if (!Node.Active) return;
        Node.Active = false;
        // Moved before the effect and the explosion, so that both happen at the shifted spot.
        if (isHitEnemy) Node.Position += Data.ExplodeOffset with { X = Data.ExplodeOffset.X * Direction.Sign() };
        if (Data.HitEffect is { } effect) effect.Create(Node.Position + effect.Prototype.LocalPosition, Direction);
        SoundManager.PlaySound(Data.HitSound);
        if (Data.DamageSize != Vector2.Zero) Explode();
        // Last, because the listener may give the bullet back to the pool, and the steps above
        // still need its place and data.
        OnDestroyCallback?.Invoke();
    }

    protected override void Step()
    {
        MoveBullet();
        RendererEnabled(TraveledDistance > _hideDistance);
        if (TraveledDistance > Data.Range) FinishBullet(false);
    }

    // How far it reaches when it explodes
    protected override void ShowShapes() => GizmosHelper.DrawRect(Node.Position, Data.DamageSize, MyColor.Attack);

    protected virtual void MoveBullet()
    {
        TraveledDistance += Data.Speed * Clock.Delta;
        Node.TranslateX(Data.Speed * Clock.Delta * Direction.Sign());
    }

    protected virtual void RendererEnabled(bool enabled) { }

    protected override void Touched(ContactBox other)
    {
        if (!Node.Active) return;
        if (other.Node.Get<BreakableBox>() is { } chest)
        {
            // Made in the name of the owner, not the bullet, and without burning; it is given back
            // two lines on.
            var data = DamageData3.Create(Owner, Owner.GetDamage(Data), Data.Force, Direction);
            if (chest.OnDamaged(data)) FireEvent();
            data.ReturnToPool();
            if (!Data.PassThrough) FinishBullet(false);
        }
        else if (other.IsOneway())
        {
            // Asked before IsPlatform, so a box that is both follows IgnoreOneWay.
            if (!Data.IgnoreOneWay) FinishBullet(false);
        }
        else if (other.IsPlatform())
        {
            if (!Data.IgnorePlatform) FinishBullet(false);
        }
        else if (other.IsEnemy() && other.Node.Get<Entity>() is { Died: false } enemy && OnDealDamage(enemy))
        {
            // An enemy who takes no harm does not stop the bullet. An exploding one counts as a
            // hit at once and leaves the harm to Explode.
            if (!Data.PassThrough) FinishBullet(true);
            else if (Data.PassThroughEffect is { } effect) effect.Create(Node.Position + effect.Prototype.LocalPosition, Direction);
        }
    }

    private void Explode()
    {
        var found = Cache.KeepColliders(Contacts.In(Bounds.Around(new(Node.Position.X, Node.Position.Y), Data.DamageSize), Cache.Colliders));
        // Exists is asked for each box in turn, since hurting one enemy may remove another.
        foreach (var box in found)
            if (box.Exists() && box.IsEnemy() && box.Node.Get<Entity>() is { } enemy) Hurt(enemy);
        Cache.ReturnColliderList(found);
    }

    /// <summary>
    /// Reports to the missions only when the damage took effect, once per enemy: an explosion that
    /// hurts three counts three times.
    /// </summary>
    private bool Hurt(Entity entity)
    {
        var hurt = entity.OnDamaged2(Damage);
        if (hurt) FireEvent();
        return hurt;
    }

    private static void FireEvent() => MissionManager.OnPlayerAttack(SkillTarget.Shoot);
}
