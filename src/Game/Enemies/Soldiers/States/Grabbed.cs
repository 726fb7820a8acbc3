namespace WildFive.SoldierStates;

/// <summary>In the hero's hands.</summary>
public sealed class Grabbed : Agent
{
    public override bool CanBeOverlaped => true;
    public override bool FallWhenLostPlatform => false;
    public override bool CheckForwardPlatform => false;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.Grabbed;
    }
}
