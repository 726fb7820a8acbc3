/*
 * Holds the soldier still for the length of his warning animation, then decides once whether to
 * attack or reset. After BeginAttack, OnUpdate does nothing but step the attack.
 */
namespace WildFive.SoldierStates;

/// <summary>Gives a sign, and then attacks; or thinks better of it when the hero is out of reach.</summary>
public sealed class PrepareAttack : LeadingAttack
{
    private float _prepareAnimLength, _prepareTime; // s

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.PreAttack;
        SoundManager.PlaySound(Config.PrepareAttackData.SoundID);
        (IsAttacking, _prepareTime, Owner.PlayerAttackPos) = (false, _prepareAnimLength, Player.Node.Position);
    }

    public override void OnUpdate()
    {
        if (IsAttacking)
        {
            Attack.OnUpdate();
            return;
        }
        _prepareTime -= Clock.Delta;
        if (_prepareTime > 0) return;
        // The chance is rolled first: when it succeeds he attacks even a hero out of range, and
        // only when it fails does the range decide.
        if (Config.PrepareAttackData.AttackChance.Random() || Owner.IsPlayerInAttackRange(Owner.AttackRange)) BeginAttack();
        else Owner.OnReset();
    }

    protected override void OnStart()
    {
        base.OnStart();
        _prepareAnimLength = LengthOf("prepare_attack");
    }
}
