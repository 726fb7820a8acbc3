/*
 * Holds the enemy that Construct hands over before entry, moves forward with him, and strikes once
 * when the Bullet time is reached. The Ready time then lets GoOn take over, and the Attack time
 * ends the state in standing. _enemy is set only while he is held, so OnExit can tell whether he
 * still has to be released.
 */
namespace WildFive.HeroStates;

/// <summary>Carries an enemy along and slams him into the ground.</summary>
public sealed class SmashDown : PlayerAgent
{
    private const float EnemyOffsetX = Configs.CollisionEps + 1.125f; // room that the enemy takes before him

    private SmashDownData _data = null!; // set by Construct
    private Enemy? _enemy;
    private float _time; // s
    private bool _isFired, _isReady;

    public override PlayerState State => PlayerState.SmashDown;
    public override bool Damageable => false;
    public override bool CanOverlapEnemy => true;

    public void Construct(Enemy enemy, SmashDownData data) => (_enemy, _data) = (enemy, data);

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        Player.ShowAnimation(TriggerHelper.SmashDown, standing: false);
        Player.PlayEffect(_data.GrabEffect, Player.Node.Position, Player.Direction);
        SoundManager.PlaySound(_data.GrabSound);
        (_time, _isFired, _isReady) = (0, false, false);
        _enemy!.OnGrabbed(Player.OppositeDirection);
        Carry();
    }

    public override void OnUpdate()
    {
        _time += Clock.Delta;
        if (!_isFired && _enemy.Exists())
        {
            Player.Carry(_enemy);
            if (_time >= _data.Time.Bullet) Strike(_enemy);
            // The strike may already have led to another state; the steps below must not run for
            // one that has been left.
            if (IsExited) return;
        }
        if (!_isReady && _time >= _data.Time.Ready)
        {
            _isReady = true;
            if (GoOn()) return;
        }
        if (_time >= _data.Time.Attack) Player.OnStand();
    }

    public override void OnExit()
    {
        if (_enemy.Exists())
        {
            // Still held, so the blow never fell: he is set upright and let go without damage.
            _enemy.Node.Angle = 0;
            _enemy.OnReleased();
        }
        _enemy = null;
        base.OnExit();
    }

    public override void OnOutOfPlatform() => Player.OnJumpDown();
    public override void OnLostPlatform() => Player.OnJumpDown();

    // Only so far that the enemy has room before a wall, and ground under him.
    private void Carry()
    {
        var distance = _data.MoveCurve.Target;
        // False from FixDeltaX leaves the whole curve to run. Otherwise a target of 3 cut to 2
        // becomes a move of 2 at the curve's speed, and one cut to -0.5 shifts him back by 0.5 at
        // once.
        if (!Player.FixDeltaX(ref distance, Player.Direction, EnemyOffsetX)) Player.HMoveBy(_data.MoveCurve, Player.Direction);
        else if (distance < 0) Player.Node.TranslateX(distance * Player.Direction.Sign());
        else Player.HMoveBy(distance, _data.MoveCurve.Speed, Player.Direction);
    }

    /// <summary>
    /// _enemy is cleared first, so that an exit brought about by the calls below finds nobody to
    /// release a second time.
    /// </summary>
    private void Strike(Enemy enemy)
    {
        (_isFired, _enemy) = (true, null);
        SoundManager.PlaySound(_data.DamageSound);
        Player.PlayDownShake2();
        enemy.Node.Angle = 0;
        var x = enemy.Node.Position.X;
        Player.PlayEffect(_data.AttackEffect, Player.Node.Position with { X = x });
        // The x terms cancel out to the enemy's own x, while the height is the player's plus
        // CollisionEps.
        enemy.Node.PutDown(Player.Node.Position + new System.Numerics.Vector3(x - Player.Node.Position.X, Configs.CollisionEps, 0));
        enemy.OnReleased();
        Player.Slam(enemy, _data.Damage, _data.Force, _data.DamageEffect, _data.Bullet, _data.BulletDamage, _data.BulletForce, []);
    }
}
