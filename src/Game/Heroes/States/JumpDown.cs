namespace WildFive.HeroStates;

/// <summary>Stepped off an edge. For a moment he can still jump as if he stood on it.</summary>
public sealed class JumpDown : Jump
{
    private float _jumpTime; // s

    public override PlayerState State => PlayerState.JumpDown;

    public override void OnEnter()
    {
        base.OnEnter();
        _jumpTime = 0;
        Player.JumpDown();
    }

    public override void OnUpdate() => _jumpTime += Clock.Delta;

    public override bool OnActionButtonPressed(ControlButtonType type)
    {
        if (!type.IsJump() || _jumpTime > Config.JumpMinTime) return base.OnActionButtonPressed(type);
        Player.OnJumpUp();
        return true;
    }
}
