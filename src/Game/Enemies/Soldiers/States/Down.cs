/*
 * Stops him, shows him flat and calls OnStandUp within the same OnEnter, so this state keeps no
 * time of its own.
 */
namespace WildFive.SoldierStates;

/// <summary>Smashed flat.</summary>
public sealed class Down : Agent
{
    public override bool Damageable => false;
    public override bool CanBeOverlaped => true;
    public override bool CanBeGrabbed => false;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.Down;
        Owner.OnStandUp();
    }
}
