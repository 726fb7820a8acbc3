/*
 * Drops him without a sideways direction and resets him on landing. With PrevGrabbed set he can be
 * grabbed but not overlapped, otherwise the reverse.
 */
namespace WildFive.SoldierStates;

/// <summary>Straight down.</summary>
public sealed class Fall : Agent
{
    public override bool CanBeOverlaped => !Owner.PrevGrabbed;
    public override bool CanBeGrabbed => Owner.PrevGrabbed;

    public override void OnEnter()
    {
        base.OnEnter();
        AnimationTrigger = TriggerHelper.Jump;
        Owner.JumpDown(SoldierConfig.FallParabola, HDirection.None);
    }

    public override void OnLanding() => Owner.OnReset();
}
