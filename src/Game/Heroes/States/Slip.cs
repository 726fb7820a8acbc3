/*
 * Moves the player down the sloping back of Player.SlipCollider, remembered on entry, until
 * contact with that same collider ends and he goes over to jumping down.
 */
namespace WildFive.HeroStates;

/// <summary>Slides off the back of something large that he landed on.</summary>
public sealed class Slip : PlayerAgent
{
    private ContactBox? _bottomCollider;

    public override PlayerState State => PlayerState.Slip;

    public override void OnEnter()
    {
        base.OnEnter();
        _bottomCollider = Player.SlipCollider;
        // Left of the collider's node he slides left, otherwise right; without a collider, right.
        var side = _bottomCollider != null && Player.Node.Position.X < _bottomCollider.Node.Position.X ? HDirection.Left : HDirection.Right;
        Player.DMoveDown(90 - Config.SlipAngle, Config.SlipSpeed, Config.SlipAcc, side);
    }

    public override void OnNavigationButtonPressed(ControlButtonType type) => Player.Direction = type.Direction();

    public override void OnExitEnemy(ContactBox collider)
    {
        if (collider == _bottomCollider) Player.OnJumpDown();
    }
}
