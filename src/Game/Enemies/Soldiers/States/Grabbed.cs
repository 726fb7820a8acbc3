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

    // Swung through the air, he has met walls of which no contact tells that he has left them.
    public override void OnExit()
    {
        base.OnExit();
        Owner.LeaveWalls();
    }
}
