/*
 * Pushes the player in the damaged direction while he faces the other way, then makes him wait.
 * _remainTime is 0 during the push, so OnUpdate idles until the move's callback starts the
 * countdown; after that a pressed action goes before standing.
 */
namespace WildFive.HeroStates;

/// <summary>Pushed back a little.</summary>
public sealed class Stun : PlayerAgent
{
    private float _remainTime; // s after the push

    public override PlayerState State => PlayerState.Stun;
    public override bool Shootable => true;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        SoundManager.PlaySound(SoundID.PlayerStun);
        Player.AnimationTrigger = TriggerHelper.Stun;
        Player.Direction = Player.DamagedDirection.Reverse();
        // A rest from an earlier entry would otherwise count down during the push.
        _remainTime = 0;
        Player.HMoveBy(Config.StunDistance, Config.StunSpeed, Player.DamagedDirection, () => _remainTime = Config.StunDuration);
    }

    public override void OnUpdate()
    {
        if (_remainTime <= 0) return;
        _remainTime -= Clock.Delta;
        if (_remainTime > 0) return;
        Player.StopMove();
        Player.UpdateDirection();
        if (!Player.ExecActionButton()) Player.OnStand();
    }
}
