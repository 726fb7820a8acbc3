/*
 * Plays the attack animation, fires one bullet when Time passes AttackTime, and goes back to
 * Wander when the clip is over. Entering stills the hover and leaving starts it again, whatever
 * ends the state.
 */
namespace WildFive.BirdStates;

/// <summary>One shot.</summary>
public sealed class Attack(Bird owner) : BirdState(owner)
{
    private static readonly int _attackTrigger = Names.Hash("Attack");

    /// <summary>
    /// Keeps the shot single, as Time stays above AttackTime until the clip ends.
    /// </summary>
    private bool _isAttacked;

    public override bool CanBeGrabbed => true;

    public override void OnExit() => Owner.FlyContinue();

    protected override void OnEnter()
    {
        Owner.FlyToCenter();
        Owner.SetAnimationTrigger(_attackTrigger);
        _isAttacked = false;
    }

    protected override void OnUpdate()
    {
        if (!_isAttacked && Time > Config.AttackTime) Shoot();
        if (Time > Owner.LengthOf("Attack")) Owner.ChangeState(Owner.WanderState);
    }

    private void Shoot()
    {
        Owner.PlayEffect(Config.AttackFx, Owner.Direction);
        BulletManager.CreateEnemyBullet(Config.BulletTemplate!, Owner.Node.Position, Owner, Owner.Direction);
        _isAttacked = true;
        // Engage holds the bird back until AttackReady, so this spaces out the shots.
        Owner.ResetAttackRate();
    }
}
