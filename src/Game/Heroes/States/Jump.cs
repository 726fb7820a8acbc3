/*
 * Gives the jumping states what they share: the choice of animation, the memory of a run and the
 * answer to buttons in the air. OnEnter settles Running and the animation before it broadcasts the
 * jump, so IsDoubleJump must already be right when a derived state calls it.
 */
namespace WildFive.HeroStates;

public abstract class Jump : PlayerAgent
{
    /// <summary>It began out of a run; then he runs on where he lands.</summary>
    public bool Running { get; private set; }

    public override bool CanGroundAttack => false;
    public override bool SpecialSkillEnabled => false;
    public virtual bool IsDoubleJump => false;

    public override void OnEnter()
    {
        base.OnEnter();
        Running = false;
        if (IsDoubleJump) Player.AnimationTrigger = Player.DoubleJumpType == DoubleJumpType.Attack ? TriggerHelper.DoubleJumpAttack : TriggerHelper.DoubleJump;
        else
        {
            Player.AnimationTrigger = TriggerHelper.Jump;
            // He must still hold the way he faces. A run, a step off an edge and a late jump then
            // count as one run, because JumpDown hands its flag on.
            if (Player.HoldingNavigationButtonType.Direction() == Player.Direction)
                Running = Player.PrevState == PlayerState.Run || Player.PrevAgent is JumpDown { Running: true };
        }
        Messenger.Broadcast(EventID.PlayerJump, Player);
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        Running = false;
        Player.ExecNavigationButton(type);
    }

    public override void OnNavigationButtonReleased(ControlButtonType type)
    {
        if (!Player.AutoMoving) Player.MoveDirection = HDirection.None;
    }

    public override bool OnActionButtonPressed(ControlButtonType type) => Player.ExecActionButton(type);
}
