/*
 * Three player states: a dash, the slam that can grow out of it, and a guard. RunAttack moves the
 * hero along a curve, takes a bullet node with him between two times, and at one set moment looks
 * for an enemy to hand to Player.SmashDown. SmashDown carries an enemy until its strike time,
 * releases him and calls Player.Slam. Defend stands still and decides in CanBeDamagedBy which hits
 * get through. In OnExit the first and last remove their child effects, and SmashDown releases
 * whom it still holds.
 */
namespace WildFive.HeroStates;

/// <summary>Dashes through enemies. He never dashes off an edge.</summary>
public sealed class RunAttack : PlayerAgent
{
    /// <summary>
    /// None marks a clock that is off: the smash clock runs only above 0, the bullet clock only
    /// from 0 up.
    /// </summary>
    private const float None = -1, SoonestSmash = 0.01f; // s

    private RunAttackDataAdapter? _adapter;
    private DamageData3 _damageData = null!; // made at the start
    private Node? _attackEffect, _bullet, _blocker;
    private float _time, _smashDownTime; // s
    private bool _isBulletFired;

    public override PlayerState State => PlayerState.RunAttack;
    public override bool Shootable => true;
    public override bool CanBeDamagedBy(DamageData3 data) => !data.IsSenderNormalEnemy;

    private RunAttackData Data => _adapter!.Data;

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(Data.AttackSound);
        Player.ShowAnimation(TriggerHelper.RunAttack, standing: false);
        // Made once and used again by later dashes, so OnExit hides it and does not destroy it.
        _bullet ??= MakeBullet();
        _bullet.CopyPositionFlipX(Player.Node);
        (_time, _isBulletFired) = (0, false);
        // A negative time in the data turns the smash off. A time of 0 becomes 0.01, since
        // OnUpdate counts only values above 0 and would pass over it.
        _smashDownTime = Player.SmashDownEnabled && Data.SmashDownTime >= 0 ? Math.Max(Data.SmashDownTime, SoonestSmash) : None;
        _attackEffect = Player.CreateChild(_adapter!.AttackEffect);
        _damageData.SetDirection(Player.Direction);
        if (Player.WillFall(Data.MoveCurve.Target)) _blocker = Player.AddBlocker();
        Player.HMoveBy(Data.MoveCurve, Player.Direction, () =>
        {
            // The move may end after the state was left, and must not reset the player then.
            if (!IsExited) Player.OnReset();
        });
    }

    public override void OnUpdate()
    {
        // The search happens once, in the update that takes the clock to 0 or below: 0.05 s at
        // 0.02 s a frame gives 0.03, 0.01, -0.01, so in the third. If nobody is found, the dash
        // goes on.
        if (_smashDownTime > 0)
        {
            _smashDownTime -= Clock.Delta;
            if (_smashDownTime <= 0 && Data.SmashDownData is { } smash && FindEnemy(smash) is { } enemy)
            {
                Player.SmashDown(enemy, smash);
                return;
            }
        }
        // One clock serves the bullet's whole life, and None ends it. Both bullet times count from
        // the start of the dash: with 0.1 and 0.4 the bullet is out for about 0.3 s.
        if (_time < 0) return;
        _time += Clock.Delta;
        if (_isBulletFired)
        {
            _bullet!.Position = Player.Node.Position;
            if (_time < Data.BulletEndTime) return;
            _time = None;
            _bullet.Active = false;
        }
        else if (_time >= Data.BulletStartTime)
        {
            _isBulletFired = true;
            // Placed before it is switched on, so that it does not become active where it was
            // left.
            _bullet!.Position = Player.Node.Position;
            _bullet.Active = true;
            SoundManager.PlaySound(Data.BulletSound);
        }
    }

    public override void OnExit()
    {
        _bullet.SetShow(false);
        Player.DestroyEffect(_attackEffect);
        Player.DestroyEffect(_blocker);
        (_attackEffect, _blocker) = (null, null);
        base.OnExit();
    }

    public override void OnOutOfPlatform() => Player.OnJumpDown();
    public override void OnLostPlatform() => Player.OnJumpDown();

    protected override void OnStart()
    {
        // The damage data is made once here; OnEnter sets its direction for each dash, and
        // OnTouched its box for each hit.
        _adapter = Player.RunAttackDataAdapter;
        if (_adapter == null) return;
        _damageData = DamageData3.Create(Player, Data.Damage, Data.Force);
        _damageData.SetEffectTemplate(_adapter.DamageEffect);
        _damageData.SetDestroyEnemyBullet(Player.IsRunAttackDestroyEnemyBullet);
    }

    private Node MakeBullet()
    {
        var bullet = Data.Bullet.Copy();
        bullet.GetOrAddComponent<ColliderTrigger>().EnterCallback = OnTouched;
        bullet.Active = false;
        return bullet;
    }

    private void OnTouched(ContactBox other)
    {
        // An enemy must be damageable and accept a player's bullet. Anything else is asked through
        // IDamageable, and what has none counts as not hit.
        var canHit = other.IsEnemy()
            ? other.Node.Get<Enemy>() is { Damageable: true } enemy && enemy.CanDamagedBy(BulletType.PlayerBullet)
            : other.Node.Get<IDamageable>()?.CanDamagedBy(ObjectType.Player) == true;
        // Apart from canHit, so a shot can be destroyed even if it takes no damage itself.
        if (other.Node.Get<BaseEnemyBullet>() is { Destroyable: true } shot && _damageData.IsDestroyEnemyBullet) shot.OnDestroyed();
        if (!canHit) return;
        // The bullet moves with the hero, so its box is taken anew at the moment of contact.
        _damageData.SetAABB(_bullet!.Get<ContactBox>()!);
        other.Node.Get<IDamageable>()!.OnDamaged(_damageData);
    }

    private Enemy? FindEnemy(SmashDownData smash)
    {
        // The buffer is shared, and only its first count entries belong to this query. The first
        // enemy in it who can be grabbed is taken, not the nearest.
        var count = Contacts.In(BulletHelper.GetAABB(smash.Collider.Prototype, Player.Node.Position, Player.Direction), Cache.Colliders);
        for (var i = 0; i < count; i++)
            if (Cache.Colliders[i].IsEnemy() && Cache.Colliders[i].Node.Get<Enemy>() is { CanBeGrabbed: true } enemy) return enemy;
        return null;
    }
}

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

    /// <summary>
    /// Must come before OnEnter, which uses both values without a null check.
    /// </summary>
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
        // If the enemy is gone before the strike, no slam follows, but the clock still runs on to
        // OnStand.
        if (!_isFired && _enemy.Exists())
        {
            Player.Carry(_enemy);
            if (_time >= _data.Time.Bullet) Strike(_enemy);
            // The slam may have led out of this state; the steps below must not then act on the
            // next one.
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
        // Only for a state broken off before the strike, since Strike clears the field.
        if (_enemy.Exists())
        {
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
        // FixDeltaX may change the distance. If it reports no change, the full curve is used. A
        // negative result means too little room already: -0.3 times the sign of the direction sets
        // him 0.3 back at once. Otherwise he moves the shortened way at the curve's speed.
        var distance = _data.MoveCurve.Target;
        if (!Player.FixDeltaX(ref distance, Player.Direction, EnemyOffsetX)) Player.HMoveBy(_data.MoveCurve, Player.Direction);
        else if (distance < 0) Player.Node.TranslateX(distance * Player.Direction.Sign());
        else Player.HMoveBy(distance, _data.MoveCurve.Speed, Player.Direction);
    }

    /// <summary>
    /// The field is cleared first, so that an exit during the slam does not release the enemy a
    /// second time.
    /// </summary>
    private void Strike(Enemy enemy)
    {
        (_isFired, _enemy) = (true, null);
        SoundManager.PlaySound(_data.DamageSound);
        Player.PlayDownShake2();
        enemy.Node.Angle = 0;
        var x = enemy.Node.Position.X;
        Player.PlayEffect(_data.AttackEffect, Player.Node.Position with { X = x });
        // The enemy keeps his own X and gets the hero's height plus a small gap, whatever height
        // he was carried at.
        enemy.Node.Position = Player.Node.Position + new System.Numerics.Vector3(x - Player.Node.Position.X, Configs.CollisionEps, 0);
        enemy.OnReleased();
        Player.Slam(enemy, _data.Damage, _data.Force, _data.DamageEffect, _data.Bullet, _data.BulletDamage, _data.BulletForce, []);
    }
}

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
        // The direction is the way the hit travels, so one going left meets a hero who looks right
        // from the front. None counts as the front too.
        var isFromFront = data.HDirection.IsNone() || data.HDirection == Player.OppositeDirection;
        // A defendable hit is stopped from any side. Any other is stopped only from the front, and
        // only from a normal enemy or a laser.
        if (!data.Defendable && !(isFromFront && (data.IsSenderNormalEnemy || data.Sender is ObstacleBehaviour { ObstacleType: var type } && type.IsLaser())))
            return true;
        Player.AnimationTrigger = TriggerHelper.DefendHit;
        Player.PlayEffect(Data.HitEffect, Player.Node.Position, Player.Direction);
        return false;
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        // Pressing the way he already looks keeps the guard up.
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
