using System.Numerics;

namespace WildFive;

/// <summary>Who waits at the end of a zone. Guns only scratch him, and the dangers of his arena are his own.</summary>
public abstract class Boss : Enemy
{
    private ContactBox _boxCollider = null!; // set when he starts

    public override bool IsBoss => true;

    /// <summary>What is left of a hit by the hero's gun.</summary>
    public virtual float GunDamageMultiple => Configs.BossGunDamageTake;

    public override bool CanBeDamagedByObstacle(ObstacleBehaviour obstacle) => false;

    public override bool OnDamaged(DamageData3 data)
    {
        if (data.IsSenderPlayerGun) data.SetDamage((int)MathF.Round(GunDamageMultiple * data.Damage, MidpointRounding.ToEven));
        return base.OnDamaged(data);
    }

    /// <summary>The body of a pose.</summary>
    public virtual void SetCollider(Vector2 size, Vector2 offset) => (_boxCollider.Size, _boxCollider.Offset) = (size, offset);

    public virtual void DestroyEffect(BossEffectType type) { }
    public virtual void OnReview(float deltaX) { }
    public virtual void OnStand() { }

    /// <summary>A blow that can't hurt him now is heard all the same: in silence it would seem to have missed.</summary>
    protected void ShrugOff() => SoundManager.PlaySound(HitSound);

    protected override void Created()
    {
        base.Created();
        MainGame.Boss = this;
    }

    protected override void OnStart()
    {
        base.OnStart();
        _boxCollider = Node.Get<ContactBox>()!;
    }
}
