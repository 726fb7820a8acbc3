/*
 * Ends the hero's life in one of two ways, told apart by DamagedDirection. With a direction he
 * flies up first; without one he goes down where he is, at the obstacle that sent the damage, if
 * there was one. MeetObstacle chooses between lying and sinking, and Down installs the update that
 * moves the sinking on.
 */
namespace WildFive.HeroStates;

/// <summary>Dead, until somebody brings him back. In water he sinks to the ground.</summary>
public sealed class Die : Knocked
{
    private FallHelper? _fallHelper;

    public override PlayerState State => PlayerState.Die;

    public override void OnEnter()
    {
        base.OnEnter();
        // A sinking left from an earlier death must not go on.
        _fallHelper = null;
        if (!DamagedDirection.IsNone()) FlyUp();
        else MeetObstacle(Player.DamageSender as ObstacleBehaviour);
    }

    public override void OnEnterObstacle(ContactBox collider)
    {
        if (collider.Node.Get<ObstacleBehaviour>() is not { } obstacle || !obstacle.Holds(Player)) return;
        Player.StopMove();
        if (Player.MovingDown) MeetObstacle(obstacle);
        else Down();
    }

    /// <summary>Whom a hazard killed lies on it, also where he hangs over its edge.</summary>
    public override void OnLostPlatform()
    {
        if (!DamagedDirection.IsNone()) base.OnLostPlatform();
    }

    protected override void Down()
    {
        base.Down();
        SoundManager.PlaySound(SoundID.PlayerDie);
        UpdateWith(() =>
        {
            if (_fallHelper?.Update(Clock.Delta) == true) _fallHelper = null;
        });
    }

    private void MeetObstacle(ObstacleBehaviour? obstacle)
    {
        if (obstacle.Exists() && obstacle.ObstacleType.IsWater())
        {
            Player.AnimationTrigger = TriggerHelper.Fall;
            obstacle.Cover(Player);
            var ground = MainGame.GetBelowPlatform(Player.Node.Position)?.Top() ?? obstacle.Bottom; // the water may be shallow here
            // He stops at the higher of the two: with the bottom at 0 and a platform top at 2, at
            // 2; without a platform, at 0.
            _fallHelper = new(Player.Node, Math.Max(obstacle.Bottom, ground), () => Player.AnimationTrigger = TriggerHelper.Down);
        }
        else
        {
            Player.AnimationTrigger = TriggerHelper.Down;
            if (obstacle.Exists()) obstacle.Carry(Player);
        }
        Down();
    }
}
