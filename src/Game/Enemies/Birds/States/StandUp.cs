/*
 * Runs in two phases, lying for StandUpDelay and then rising for the length of the clip, before
 * Wander takes over and the hover resumes.
 */
namespace WildFive.BirdStates;

/// <summary>Lies for a moment, and gets up.</summary>
public sealed class StandUp(Bird owner) : BirdState(owner)
{
    private static readonly int _standUpTrigger = Names.Hash("StandUp");

    private bool _readyStandUp;

    /// <summary>
    /// Time restarts when the rise begins, so the delay applies to both phases: with 0.2, the first
    /// 0.2 s of each are unharmed.
    /// </summary>
    public override bool Damageable => Time > Config.StandUpVulnerableDelay;
    public override bool CanBeOverlaped => true;

    public override void OnExit() => Owner.FlyContinue();

    protected override void OnEnter() => _readyStandUp = false;

    protected override void OnUpdate()
    {
        if (!_readyStandUp)
        {
            if (Time <= Config.StandUpDelay) return;
            (Time, _readyStandUp) = (0, true);
            Owner.SetAnimationTrigger(_standUpTrigger);
        }
        if (Time >= Owner.LengthOf("StandUp")) Owner.ChangeState(Owner.WanderState);
    }
}
