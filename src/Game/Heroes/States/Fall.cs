namespace WildFive.HeroStates;

/// <summary>The ground went away under him.</summary>
public sealed class Fall : PlayerAgent
{
    public override PlayerState State => PlayerState.Fall;

    public override void OnEnter()
    {
        base.OnEnter();
        if (Player.PrevState != PlayerState.AirBackward) Player.AnimationTrigger = TriggerHelper.Jump; // in that he is leaping already
        Player.UpdateDirection();
        Player.JumpDown();
    }

    /// <summary>What he could not do on the way up he does now.</summary>
    public override void OnUpdate() => Player.ExecActionButton();

    public override void OnNavigationButtonPressed(ControlButtonType type) => Player.ExecNavigationButton(type);
    public override void OnNavigationButtonReleased(ControlButtonType type) => Player.MoveDirection = HDirection.None;
    public override bool OnActionButtonPressed(ControlButtonType type) => Player.ExecActionButton(type);
}
