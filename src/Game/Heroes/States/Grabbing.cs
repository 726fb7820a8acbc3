/*
 * Covers the hero's close fight with one enemy: seizing him, holding him, and then throwing,
 * striking or jumping with him. Grabber works step by step through _update and ends in
 * Player.Grab; the states that act on the enemy afterwards get him from Player.GrabbedEnemy.
 * BaseThrow sets the course of a throw, first a pull and then a clock, and Throw and ClexThrow
 * fill in both ends. HoldAttack hits him in the hero's hands. HoldJump hangs him on the hero's
 * node, and must undo that both on landing and on an early exit.
 */
using System.Numerics;

namespace WildFive.HeroStates;

/// <summary>Feels for an enemy before a walking hero, and seizes him.</summary>
public sealed class Grabber(GrabData data)
{
    private const float SamePlace = 0.01f;

    private Player _player = null!; // set by Construct
    /// <summary>
    /// The present step: idle, OnSearch, OnPrepare, or the countdown set by Release.
    /// </summary>
    private Callback _update = Statics.DefaultCallback;
    private float _time, _grabPosX, _bottom; // s; where he stood; of the band
    private HDirection _grabDirection;

    public float GrabTime => data.GrabTime;

    /// <summary>Whom he will seize, or has seized last.</summary>
    public Enemy? Enemy { get; private set; }

    public void Construct(Player player) => _player = player;

    /// <summary>He begins to walk. Whom he has just held he takes again at once.</summary>
    public void OnEnter()
    {
        // The height is taken once on entry, while OnSearch takes the front edge anew each time.
        _bottom = _player.Node.Position.Y + data.OffsetY;
        if (_grabDirection == _player.Direction && Math.Abs(_grabPosX - _player.Node.Position.X) <= SamePlace && Enemy.Exists() && Enemy.CanBeGrabbed
            && IsInReach(Enemy)) Seize(Enemy);
        else Search();
    }

    public void Update() => _update();
    /// <summary>
    /// The band now lies on the other side, so an enemy being waited for is dropped too.
    /// </summary>
    public void OnPlayerDirectionChanged() => Search();

    public void Stop()
    {
        Enemy = null;
        _update = Statics.DefaultCallback;
    }

    /// <summary>Remembers him for a moment.</summary>
    public void Release()
    {
        // Without an enemy the present step is left as it is.
        if (Enemy == null) return;
        _time = data.ReGrabTime;
        _update = () =>
        {
            _time -= Clock.Delta;
            if (_time <= 0) Stop();
        };
    }

    private void Search()
    {
        Enemy = null;
        _update = OnSearch;
    }

    private void OnSearch()
    {
        var (near, far) = Band(data.OffsetX + data.Width);
        // On the left the far end has the smaller X, so the two are put in order for the box.
        var count = Contacts.In(new(Math.Min(near, far), _bottom, Math.Max(near, far), _bottom + data.Height), Cache.Colliders);
        for (var i = 0; i < count; i++)
        {
            if (!Cache.Colliders[i].IsEnemy() || Cache.Colliders[i].Node.Get<Enemy>() is not { CanBeGrabbed: true } enemy || _player.IsOverlap(enemy)) continue;
            (Enemy, _time) = (enemy, enemy.Stunning ? 0 : data.HitTime);
            // Seize leaves the step idle. Without a stun, OnPrepare first counts HitTime down.
            if (enemy.Stunning) Seize(enemy);
            else _update = OnPrepare;
            return;
        }
    }

    private void OnPrepare()
    {
        // An enemy who is gone or can no longer be grabbed starts the search afresh, and the next
        // one waits his full time.
        if (!Enemy.Exists() || !Enemy.CanBeGrabbed)
        {
            Search();
            return;
        }
        _time -= Clock.Delta;
        if (_time <= 0) Seize(Enemy);
    }

    private void Seize(Enemy enemy)
    {
        (_grabDirection, _grabPosX, _update) = (_player.Direction, _player.Node.Position.X, Statics.DefaultCallback);
        // Comes last, after the place and direction are noted for a later grab and the step is
        // idle, so that a change of state in here finds the grabber settled.
        _player.Grab(enemy, data.Space, data.EnemyDeltaY);
    }

    private bool IsInReach(Enemy enemy)
    {
        // The height is that of the hero's own collider here, not that of the search band.
        var ((near, far), own) = (Band(data.Width), _player.Collider.Edges());
        return enemy.IsOverlap(near, own.Bottom, far, own.Top);
    }

    // From the hero's front edge.
    private (float Near, float Far) Band(float reach)
    {
        var (front, ahead) = _player.Direction.IsLeft() ? (_player.ColliderLeft, -1) : (_player.ColliderRight, 1);
        return (front + ahead * data.OffsetX, front + ahead * reach);
    }
}

/// <summary>With an enemy in his hands.</summary>
public sealed class Hold : PlayerAgent
{
    private float _time; // s

    public override PlayerState State => PlayerState.Hold;
    public override bool CanHoldAttack => true;
    public override bool Shootable => true;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        (Player.AnimationTrigger, _time) = (TriggerHelper.Hold, 0);
    }

    public override void OnUpdate()
    {
        _time += Clock.Delta;
        // Needs a player with a Grabber. He can hold only for GrabTime; a direction pressed before
        // that becomes the direction of the throw.
        if (_time >= Player.Grabber!.GrabTime) Player.OnStand();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type) => Player.OnThrow(type.Direction());
    public override bool OnActionButtonPressed(ControlButtonType type) => Player.ExecActionButton(type);
}

/// <summary>Pulls the enemy into place, and lets fly.</summary>
/// <param name="bulletTime">Seconds until he flies.</param>
/// <param name="readyTime">Until the next action may follow.</param>
public abstract class BaseThrow(float bulletTime, float readyTime, float throwTime) : PlayerAgent
{
    protected const float PullDuration = 0.1f, PullOffsetX = Configs.TileWidth / 2; // s, units

    private float _time; // s
    private bool _isFired, _isReady;
    private Enemy? _pulled;

    public override PlayerState State => PlayerState.Throw;
    public override bool Damageable => false;
    public override bool Shootable => true;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        (Player.AnimationTrigger, _time, _isFired, _isReady, _pulled) = (TriggerHelper.Throw, 0, false, false, null);
        // Without an enemy or a pull, _pulled stays null and the clock runs from the first update.
        // OnPull must not call the callback before it returns: EndPull would find nothing to end,
        // and _pulled, set just after, would hold up OnUpdate.
        if (Player.GrabbedEnemy is not { } enemy || !OnPull(enemy, EndPull)) return;
        _pulled = enemy;
        enemy.SortingOrder = Player.SortingOrder + 1;
        enemy.SetColliderEnabled(false);
    }

    public override void OnUpdate()
    {
        // The clock stands still during the pull, so the three times count from its end: a
        // bulletTime of 0.2 after a pull of 0.1 throws about 0.3 s after entry. If the enemy
        // vanishes on the way, the clock starts too.
        if (_pulled.Exists()) return;
        _pulled = null;
        _time += Clock.Delta;
        if (!_isFired && _time >= bulletTime)
        {
            _isFired = true;
            OnThrow();
        }
        if (!_isReady && _time >= readyTime)
        {
            _isReady = true;
            Player.UpdateDirection();
            // Actions go before walking. If either begins, OnStand must not override it.
            if (Player.ExecActionButton() || Player.ExecNavigationButton()) return;
        }
        if (_time >= throwTime) Player.OnStand();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        if (_isReady) Player.OnWalk();
    }

    public override bool OnActionButtonPressed(ControlButtonType type) => _isReady && Player.ExecActionButton(type);

    /// <returns>Whether he is on his way; then the callback is called at its end.</returns>
    protected abstract bool OnPull(Enemy enemy, Callback doneCallback);

    protected virtual void OnThrow() => MissionManager.OnPlayerAttack(SkillTarget.HoldThrow);

    /// <summary>The two look the way of the throw.</summary>
    protected void Turn(Enemy enemy)
    {
        // The enemy takes the hero's old direction, so it must be read before it is overwritten.
        // With the hero looking right and throwing left, the enemy ends up looking right and the
        // hero left.
        if (Player.Direction == Player.ThrowDirection) return;
        enemy.Direction = Player.Direction;
        Player.Direction = Player.ThrowDirection;
    }

    private void EndPull()
    {
        // Gives back the collider that OnEnter switched off; clearing the field is what lets the
        // clock start.
        if (_pulled.Exists()) _pulled.SetColliderEnabled(true);
        _pulled = null;
    }
}

/// <summary>Swings him up and flings him away.</summary>
public sealed class Throw(ThrowDataAdapter data) : BaseThrow(data.BulletTime, data.ReadyTime, data.Time)
{
    protected override bool OnPull(Enemy enemy, Callback doneCallback)
    {
        // He is swung to the side away from the throw: for a throw to the left, to the right of
        // the hero, and up by the height of the parabola.
        var back = Player.ThrowDirection.IsLeft() ? PullOffsetX : -PullOffsetX;
        enemy.DetachPlatform();
        enemy.Node.PlayAction(ParallelAction.ParallelAll(
            MoveAction.MoveTo(Player.Node.Position + new Vector3(back, data.Parabola.Height, 0), PullDuration),
            SequenceAction.Create(DelayAction.Create(PullDuration / 2), CallFuncAction.Create(() =>
            {
                // Runs at half of the pull, 0.05 s in, while the turn waits for its end.
                SoundManager.PlaySound(data.Sound);
                Player.PlayAttackEffect(data.AttackEffectTemplate, Player.ThrowDirection);
                enemy.OnPreThrowed();
            }))), () =>
            {
                // Both must have turned before the callback frees the clock that leads to OnThrow.
                Turn(enemy);
                doneCallback();
            });
        return true;
    }

    protected override void OnThrow()
    {
        base.OnThrow();
        Player.ThrowEnemy(data);
    }
}

/// <summary>Turns him round and strikes him away.</summary>
public sealed class ClexThrow(ClexThrowData data) : BaseThrow(data.BulletTime, data.ReadyTime, data.Time)
{
    protected override bool OnPull(Enemy enemy, Callback doneCallback)
    {
        // If the hero already looks the way of the throw, the enemy stays where he is held and the
        // throw clock starts at once.
        if (Player.ThrowDirection == Player.Direction) return false;
        var ahead = Player.ThrowDirection.IsLeft() ? -PullOffsetX : PullOffsetX;
        enemy.Node.PlayAction(ParallelAction.ParallelAll(
            MoveAction.MoveTo(Player.Node.Position + new Vector3(ahead, 0, 0), PullDuration),
            SequenceAction.Create(DelayAction.Create(PullDuration / 2), CallFuncAction.Create(() => Turn(enemy)))), doneCallback);
        return true;
    }

    protected override void OnThrow()
    {
        base.OnThrow();
        // Let go first; the blow itself is a bullet made with the damage and force of the data.
        Player.ReleaseEnemy(false);
        SoundManager.PlaySound(data.Sound);
        Player.CreateBullet(data.Bullet, data.Damage, data.Force, data.DamageEffect, isForceDamage: false, isSpecialSkill: false, isCritical: false);
    }
}

/// <summary>Strikes the enemy in his hands, and draws mana from him.</summary>
public sealed class HoldAttack(HoldAttackData data) : PlayerAgent
{
    private DamageData3 _damageData = null!; // made at the start
    private Node? _attackEffect;
    private Enemy? _grabbedEnemy;
    private float _time; // s
    private bool _isFired, _isReady;

    public override PlayerState State => PlayerState.HoldAttack;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        (_grabbedEnemy, _time, _isFired, _isReady) = (Player.GrabbedEnemy, 0, false, false);
        SoundManager.PlaySound(data.Sound);
        Player.AnimationTrigger = TriggerHelper.HoldAttack;
        Player.DestroyEffect(_attackEffect);
        _attackEffect = Player.CreateChild(data.AttackEffect);
    }

    public override void OnUpdate()
    {
        _time += Clock.Delta;
        if (!_isFired && _time >= data.Time.Bullet)
        {
            _isFired = true;
            Strike();
            // The hit may have led out of this state; then neither the buttons nor OnStand may
            // follow.
            if (IsExited) return;
        }
        if (!_isReady && _time >= data.Time.Ready)
        {
            _isReady = true;
            if (GoOn()) return;
        }
        if (_time >= data.Time.Attack) Player.OnStand();
    }

    public override void OnExit()
    {
        Player.DestroyEffect(_attackEffect);
        _attackEffect = null;
        base.OnExit();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        if (_isReady) Player.OnWalk();
    }

    public override bool OnActionButtonPressed(ControlButtonType type) => _isReady && Player.ExecActionButton(type);
    public override void OnOutOfPlatform() => Player.OnFall();
    public override void OnLostPlatform() => Player.OnFall();

    protected override void OnStart()
    {
        // Made once and used for each strike, so Strike must set the box and direction anew.
        _damageData = DamageData3.Create(Player, data.Damage, data.Force);
        _damageData.SetEffectTemplate(data.DamageEffect);
    }

    private void Strike()
    {
        if (!_grabbedEnemy.Exists()) return;
        _damageData.SetAABB(_grabbedEnemy.Collider);
        _damageData.SetDirection(Player.Direction);
        // A hit that he does not accept brings no mana. A missing effect does not matter: the mana
        // is added all the same.
        if (!_grabbedEnemy.OnDamaged(_damageData)) return;
        data.RegenEffect?.Copy().Get<RegenManaEffect>()!.Construct(_grabbedEnemy.Node, Player.Node, Player.Node);
        Player.AddMana(data.Mana);
    }
}

/// <summary>Jumps with the enemy upside down over him, hits who is in the way of the fall, and rams him into the ground.</summary>
public sealed class HoldJump(HoldJumpData data) : PlayerAgent
{
    /// <summary>
    /// None marks _stickTime and _endTime as not running.
    /// </summary>
    private const float EnemyAngle = 180, AttackRate = 0.1f, None = -1; // degrees, s
    private const int EnemyOrder = 201;

    /// <summary>
    /// Whom the fall has already hit, together with the carried enemy. Slam gets the list too, so
    /// it may be cleared only afterwards.
    /// </summary>
    private readonly List<ContactBox> _damagedColliders = [];
    private Func<ContactBox, bool>? _isNew;
    private Callback<ContactBox>? _remember;
    private DamageData3? _bulletDamageData;
    private Vector2 _colliderSize, _colliderOffset; // as they were
    private Emitter? _trailRenderer;
    private float _attackTime, _stickTime, _endTime; // s
    private bool _isAttack, _isDirtyCollider;

    public override PlayerState State => PlayerState.HoldJump;
    public override bool CanBeDamagedBy(DamageData3 damage) => !damage.IsSenderNormalEnemy;

    /// <summary>Of the fall.</summary>
    public DamageData3 BulletDamageData
    {
        get
        {
            // Made on the first read and then shared by each bullet of the fall.
            if (_bulletDamageData != null) return _bulletDamageData;
            _bulletDamageData = DamageData3.Create(Player, data.BulletDamage, data.BulletForce);
            _bulletDamageData.SetEffectTemplate(data.DamageEffect);
            return _bulletDamageData;
        }
    }

    private bool IsEnding => _endTime > 0;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        Player.AnimationTrigger = TriggerHelper.HoldJump;
        (_isAttack, _attackTime, _stickTime, _endTime) = (false, 0, None, None);
        // Without an enemy he still jumps, and OnLanding then simply lets him stand.
        if (Player.GrabbedEnemy is { } enemy) TakeUp(enemy);
        SoundManager.PlaySound(SoundID.PlayerJump);
        Player.JumpUp(data.JumpHeight);
        _trailRenderer?.Node.SetShow(true);
    }

    public override void OnUpdate()
    {
        // Counts only after OnStickPlatform has started it at 0.
        if (_stickTime >= 0) _stickTime += Clock.Delta;
        if (IsEnding)
        {
            _endTime -= Clock.Delta;
            if (_endTime <= 0) Player.OnStand();
            return;
        }
        // Once he has moved down the attack stays on, even if he should rise again.
        _isAttack |= Player.MovingDown;
        if (!_isAttack) return;
        // The clock starts at 0, so the first bullet comes in the first falling update and the
        // next ones about 0.1 s apart.
        _attackTime -= Clock.Delta;
        if (_attackTime > 0) return;
        _attackTime = AttackRate;
        // The filter and the recorder keep a collider from being hit twice in one fall. Both are
        // made once and kept, so that repeated bullets need no new delegates.
        Player.CreateBullet(data.EnemyBullet, BulletDamageData, _isNew ??= box => !_damagedColliders.Contains(box), _remember ??= _damagedColliders.Add);
    }

    public override void OnExit()
    {
        _trailRenderer?.Node.SetShow(false);
        _damagedColliders.Clear();
        // After a landing these two find nothing left to undo; after an early exit they free the
        // enemy and restore the box.
        ReleaseEnemy();
        ResetCollider();
        base.OnExit();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        if (IsEnding) Player.OnWalk();
        else Player.ExecNavigationButton(type);
    }

    /// <summary>
    /// Before the ending a press counts as handled but starts nothing, so the jump cannot be cut
    /// short by an action.
    /// </summary>
    public override bool OnActionButtonPressed(ControlButtonType type) => !IsEnding || Player.ExecActionButton(type);
    public override void OnLostPlatform() => Player.OnJumpDown();

    public override void OnStickPlatform()
    {
        // The first call starts the clock. A later call, once the limit is reached, drops him and
        // turns the clock off, so that the next contact counts from 0 again.
        if (_stickTime < 0) _stickTime = 0;
        else if (_stickTime >= Config.StickPlatformMaxTime)
        {
            _stickTime = None;
            Player.JumpDown();
        }
    }

    public override void OnLanding()
    {
        if (Player.GrabbedEnemy is not { } enemy)
        {
            Player.OnStand();
            return;
        }
        Player.StopMove();
        Player.AnimationTrigger = TriggerHelper.HoldJumpEnd;
        Player.CheckShootable();
        SoundManager.PlaySound(data.EndAttackSound);
        Player.PlayDownShake2();
        Player.PlayEffect(data.EndAttackEffect, Player.Node.Position with { X = enemy.Node.Position.X });
        // The enemy must be detached and upright, with his collider on, before the slam. The local
        // variable keeps him at hand, since the player has let him go by then.
        ReleaseEnemy();
        Player.Slam(enemy, data.Damage, data.Force, data.DamageEffect, data.EndBullet, data.BulletDamage, data.BulletForce, _damagedColliders);
        ResetCollider();
        // Both the slam and the broadcast may change the state, hence the two checks. The ending
        // begins only if no direction button takes over.
        if (IsExited) return;
        Player.BroadcastLanding();
        if (!IsExited && !Player.ExecNavigationButton()) _endTime = data.EndDuration;
    }

    public void ReleaseEnemy()
    {
        if (Player.GrabbedEnemy is not { } enemy) return;
        enemy.Node.Attach(null);
        // Set in world space after the detaching. The offset follows the hero's direction: with X
        // 0.5 and a sign of -1, a hero at 10 puts him at 9.5. The small gap keeps him just above
        // the hero's level.
        enemy.Node.Position = Player.Node.Position
            + data.EnemyOffset with { X = data.EnemyOffset.X * Player.Direction.Sign(), Y = data.EnemyOffset.Y + Configs.CollisionEps };
        enemy.Node.Angle = 0;
        enemy.Direction = Player.OppositeDirection;
        enemy.SetSortingGroup(SortLayers.Character, SortingOrders.Enemy);
        enemy.SetColliderEnabled(true);
        Player.ReleaseEnemy(false);
    }

    public void ResetCollider()
    {
        // The flag is set only where TakeUp widened the box, so a second call does nothing.
        if (!_isDirtyCollider) return;
        (Player.Collider.Size, Player.Collider.Offset, _isDirtyCollider) = (_colliderSize, _colliderOffset, false);
    }

    protected override void OnStart()
    {
        (_colliderSize, _colliderOffset) = (Player.Collider.Size, Player.Collider.Offset);
        _trailRenderer = Player.Node.GetChild("Trail")?.Get<Emitter>();
        _trailRenderer?.Node.SetShow(false);
    }

    // The hero's box covers both of them.
    private void TakeUp(Enemy enemy)
    {
        var height = enemy.Collider.Height();
        enemy.DetachPlatform();
        enemy.SetColliderEnabled(false);
        // Counted as already hit, so the bullets of the fall pass over the enemy he carries.
        _damagedColliders.Add(enemy.Collider);
        enemy.Node.Attach(Player.Node);
        // Upside down, he is hung higher by his own height.
        enemy.Node.LocalPosition = data.EnemyOffset with { Y = data.EnemyOffset.Y + height };
        enemy.Node.LocalAngle = EnemyAngle;
        enemy.Node.Scale = new(-Math.Abs(enemy.Node.Scale.X), enemy.Node.Scale.Y);
        enemy.SetSortingGroup(SortLayers.Default, EnemyOrder);

        var (own, his) = (Player.Collider.Edges(), enemy.Collider.Edges());
        // How far he sticks out before the hero, measured after he was attached and turned.
        // Looking right, with edges at 10.5 and 10.8, it is 0.3: the box grows by 0.3 and its
        // centre moves by 0.15, so the back edge stays and the front reaches 10.8.
        var beyond = Player.Direction.IsLeft() ? own.Left - his.Left : his.Right - own.Right;
        if (beyond <= 0) return;
        Player.Collider.SetWidth(_colliderSize.X + beyond);
        Player.Collider.TranslateOffsetX(beyond / 2);
        _isDirtyCollider = true;
    }
}
