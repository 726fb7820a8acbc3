/*
 * Lets a derived state prepare a blow before the Attack itself begins. BeginAttack enters the
 * Attack and sets IsAttacking; OnExit leaves the Attack only if that flag is set, so one broken
 * off in the preparation is never exited without an entry. Strike is a direct hit without a flying
 * bullet.
 */
namespace WildFive.SoldierStates;

/// <summary>An attack that leads up to a blow.</summary>
public abstract class LeadingAttack : Agent
{
    protected Attack Attack { get; private set; } = null!; // made at the start
    protected bool IsAttacking { get; set; }

    public override bool IsReady => Attack.IsReady;

    public override void OnOwnerUpdate() => Attack.OnOwnerUpdate();

    public override void OnExit()
    {
        if (IsAttacking) Attack.OnExit();
        IsAttacking = false;
        base.OnExit();
    }

    protected override void OnStart() => Attack = Config.CreateNormalAttack(Owner);

    protected virtual void BeginAttack()
    {
        IsAttacking = true;
        Attack.OnEnter();
    }

    /// <summary>Hurts the hero, if he is in the box of the template.</summary>
    protected bool Strike(Template? template)
    {
        // The template is only read as a model: without a prototype or a box there is no hit.
        if (template?.Prototype is not { } model || model.Get<ContactBox>() is not { } box) return false;
        var area = BulletHelper.GetAABB(Owner.Node, model.LocalPosition, box);
        if (!Player.IsOverlap(area.Left, area.Bottom, area.Right, area.Top)) return false;
        var bullet = model.Get<EnemyBullet>()!;
        // Taken before the damage, so the effect marks where the blow met him even if it moves
        // him.
        var shared = Player.Collider.Bounds.Shared(area).Centre;
        Player.OnDamaged(Owner, bullet.Damage, bullet.Force, Owner.Direction);
        EffectFactory.DamagedEffect.Create(new System.Numerics.Vector3(shared, 0));
        return true;
    }
}
