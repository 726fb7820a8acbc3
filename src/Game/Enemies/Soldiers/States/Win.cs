/*
 * Stops the soldier on entry and sets him standing; nothing in it ends the state.
 */
namespace WildFive.SoldierStates;

/// <summary>The hero is beaten.</summary>
public sealed class Win : Agent
{
    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.Stand;
    }
}
