/*
 * Alternates between standing for a random time and one length of the idle clip, until OnUpdate
 * finds a reason to chase. Those checks come before the timer, so they can cut a pose short.
 */
namespace WildFive.SoldierStates;

/// <summary>Waits in place, now standing, now in a pose.</summary>
public sealed class Idle : Agent
{
    private float _idleAnimLength, _time; // s
    private bool _isStanding;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        Stand();
    }

    public override void OnUpdate()
    {
        if (CheckChaseToActiveWindow()) return;
        if (IsPlayerDetected(Config.IdleDetectRange))
        {
            Owner.OnChase(false);
            return;
        }
        _time -= Clock.Delta;
        if (_time > 0) return;
        if (!_isStanding) Stand();
        else (AnimationTrigger, _isStanding, _time) = (TriggerHelper.Idle, false, _idleAnimLength);
    }

    protected override void OnStart() => _idleAnimLength = LengthOf("idle");

    private void Stand() => (AnimationTrigger, _isStanding, _time) = (TriggerHelper.Stand, true, Config.IdleStandTime.Random);
}
