namespace WildFive.SoldierStates;

/// <summary>Out of the way of what rolls towards him.</summary>
public sealed class Leap : Agent
{
    public override bool CanBeOverlaped => true;
    public override bool CanBeGrabbed => false;

    public override void OnEnter()
    {
        base.OnEnter();
        AnimationTrigger = TriggerHelper.Jump;
        Owner.JumpUp(Config.ChaseParabola);
    }

    public override void OnLanding() => Owner.OnChase(false);
}
