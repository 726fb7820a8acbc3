/*
 * Keeps the hero on the spot behind a shield effect that exists only while the state lasts.
 * CanBeDamagedBy judges each hit, and a false result also plays the block. The guard ends when the
 * attack button is released, another direction is pressed, an action begins or the ground is lost.
 */
namespace WildFive.HeroStates;

/// <summary>Behind his shield. What comes from the front he can stop.</summary>
public sealed class Defend : PlayerAgent
{
    private Node? _shieldEffect;

    public override PlayerState State => PlayerState.Defend;

    private DefendData Data => Player.DefendData!;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        Player.AnimationTrigger = TriggerHelper.Defend;
        _shieldEffect = Player.CreateChild(Data.ShieldEffect);
    }

    public override void OnExit()
    {
        Player.DestroyEffect(_shieldEffect);
        _shieldEffect = null;
        base.OnExit();
    }

    public override bool CanBeDamagedBy(DamageData3 data)
    {
        var isFromFront = data.HDirection.IsNone() || data.HDirection == Player.OppositeDirection;
        // For a defendable hit the side does not matter. One that is not gets through from behind,
        // and from the front unless a normal enemy or a laser sent it.
        if (!data.Defendable && !(isFromFront && (data.IsSenderNormalEnemy || data.Sender is ObstacleBehaviour { ObstacleType: var type } && type.IsLaser())))
            return true;
        Player.AnimationTrigger = TriggerHelper.DefendHit;
        Player.PlayEffect(Data.HitEffect, Player.Node.Position, Player.Direction);
        return false;
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        if (type.Direction() != Player.Direction) Player.OnWalk();
    }

    public override bool OnActionButtonPressed(ControlButtonType type) => Player.ExecActionButton(type);

    public override void OnActionButtonReleased(ControlButtonType type)
    {
        if (type.IsAttack()) Player.OnStand();
    }

    public override void OnOutOfPlatform() => Player.OnFall();
    public override void OnLostPlatform() => Player.OnFall();
}
