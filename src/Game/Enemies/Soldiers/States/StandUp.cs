/*
 * Runs in two phases: he lies until _delayTime is used up, then the animation plays for
 * _standUpTime and he resets. The delay also decides whether he can be hurt or grabbed, which he
 * can't be while he lies.
 */
namespace WildFive.SoldierStates;

/// <summary>Lies for a while, then gets up.</summary>
public sealed class StandUp : Agent
{
    private float _standUpAnimLength, _delayTime, _standUpTime; // s

    public override bool Damageable => _delayTime <= 0;
    public override bool CanBeOverlaped => true;
    public override bool CanBeGrabbed => _delayTime <= 0;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        (_delayTime, _standUpTime) = (Config.StandUpDelayTime, _standUpAnimLength);
        // OnUpdate sets the trigger only when a delay runs out, so without a delay it must be set
        // here.
        if (_delayTime <= 0) AnimationTrigger = TriggerHelper.StandUp;
    }

    public override void OnUpdate()
    {
        if (_delayTime > 0)
        {
            _delayTime -= Clock.Delta;
            if (_delayTime <= 0) AnimationTrigger = TriggerHelper.StandUp;
            return;
        }
        _standUpTime -= Clock.Delta;
        if (_standUpTime <= 0) Owner.OnReset();
    }

    protected override void OnStart() => _standUpAnimLength = LengthOf("stand_up");
}
