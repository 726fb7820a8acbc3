/*
 * Stops the player and, on entry, turns what is still held or pressed into a run, an action or a
 * walk. Later presses and the loss of ground lead on to other states.
 */
namespace WildFive.HeroStates;

/// <summary>Rests on the ground, and takes up whatever was pressed in the meantime.</summary>
public sealed class Stand : PlayerAgent
{
    public override PlayerState State => PlayerState.Stand;
    public override bool Shootable => true;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        Player.UpdateDirection();
        Player.ShowAnimation(TriggerHelper.Stand, standing: true);
        Player.BroadcastLanding();
        // The landing broadcast may already have changed the state.
        if (IsExited || !Player.ControlEnabled) return;
        // A run broken off by a jump resumes only if he faces the held direction; otherwise
        // actions go before navigation.
        if (Player.PrevJumpRunning && Player.HoldingNavigationButtonType.Direction() == Player.Direction) Player.OnRun();
        else if (!Player.ExecActionButton()) Player.ExecNavigationButton();
    }

    public override void OnUpdate() => Player.UpdateGun();
    public override void OnNavigationButtonPressed(ControlButtonType type) => Player.OnWalk();
    public override bool OnActionButtonPressed(ControlButtonType type) => Player.ExecActionButton(type);
    public override void OnOutOfPlatform() => Player.OnFall();
    public override void OnLostPlatform() => Player.OnFall();
}
