namespace WildFive;

// Hits, grabs and throws, and what comes after them.
public sealed partial class Bird
{
    public const float DrownHeight = 1.5f, DrownSpeed = 3; // units; per second

    private static readonly int _fallTrigger = Names.Hash("Fall"), _rollTrigger = Names.Hash("FallRotate"),
        _groundTrigger = Names.Hash("TouchGround"), _standUpTrigger = Names.Hash("StandUp"),
        _dieTrigger = Names.Hash("Die"), _heldTrigger = Names.Hash("BeHold"), _stun1Trigger = Names.Hash("Stun1"), _stun2Trigger = Names.Hash("Stun2");

    private readonly List<Enemy> _listEnemyHit = [];
    // set when started
    private BaseState _stunState = null!, _grabbedState = null!, _throwedState = null!, _standUpState = null!, _burnState = null!,
        _drownState = null!, _dieState = null!;
    private Template? _throwBulletDamageEffectTemplate;
    private Node? _burnObj;
    private float _burnDuration, _drownedDistance, _rotateDistance, _slideSpeed;
    private bool _burnDie, _readyStandUp, _isStunning, _isStun1 = true, _throwRotated;
    private HDirection _throwedDirection;
    private Parabola2 _throwParabola = new();
    private int _throwDamage, _throwForce, _rollCount;

    public override bool Damageable => !CurrentState(_throwedState) && (!CurrentState(_standUpState) || _stateTime > _config.StandUpVulnerableDelay);

    private bool IsAtEase => CurrentState(_wanderState) || CurrentState(_chaseState) || CurrentState(_engageState) || CurrentState(_jokeState);

    public override bool OnDamaged(DamageData3 data)
    {
        if (data.IsSenderObstacle)
        {
            if (IsAtEase) return false; // it flies over them
            if (data.Sender is not ObstacleBehaviour { ObstacleType: ObstacleType.Water or ObstacleType.Water2 or ObstacleType.Water3 })
                return base.OnDamaged(data);
            ChangeState(_drownState);
            return true;
        }
        if (!Damageable || Died) return false;
        if (!data.HDirection.IsNone()) Direction = data.HDirection.Reverse();
        if (data.BurnTime > 0) return Burn(data);
        if (data.Force > _config.Weight)
        {
            var taken = base.OnDamaged(data);
            Throw(data.HDirection, 0, 0, _config.FallParabola, 0, upward: true, _config.SlideDistance, 1, data.Sender as ObjectBehaviour);
            return taken;
        }
        if (!data.IsSmashDown)
        {
            ChangeState(_stunState);
            return base.OnDamaged(data);
        }
        if (!base.OnDamaged(data)) return false;
        StopMove();
        SetAnimationTrigger(_groundTrigger);
        ChangeState(Died ? _dieState : _standUpState);
        return true;
    }

    public override void OnDie(HDirection direction)
    {
        base.OnDie(direction);
        Throw(direction.IsNone() ? OppositeDirection : direction, 0, 0, _config.FallParabola, 0, upward: true, _config.SlideDistance, 1, null);
    }

    public override void OnGrabbed(HDirection direction) => ChangeState(_grabbedState);

    public override void OnReleased()
    {
        if (!CurrentState(_grabbedState)) return;
        ChangeState(_wanderState);
        _collisionHandler.FixCollision(Padding);
    }

    public override void OnThrowed(ThrowDataAdapter data, HDirection direction)
    {
        OnDamaged(null, data.Damage, data.Force, direction);
        data.DamageEffectTemplate?.Copy(Node);
        _throwBulletDamageEffectTemplate = data.BulletDamageEffectTemplate;
        Throw(direction, data.BulletDamage, data.BulletForce, data.Parabola, data.Top, upward: false, data.FallSlideDistance, data.RollCount, Player);
    }

    public void Throw(HDirection direction, int damage, int force, Parabola2 parabola, float top, bool upward, float slideDistance, int rollCount,
        ObjectBehaviour? sender)
    {
        _throwedDirection = direction;
        _throwParabola = parabola;
        _throwDamage = damage;
        _throwForce = force;
        _rotateDistance = slideDistance;
        _rollCount = rollCount;
        _slideSpeed = parabola.SpeedX;
        _listEnemyHit.Clear();
        if (sender is Enemy enemy) _listEnemyHit.Add(enemy);
        if (top > 0) _moveHelper.JumpUp(parabola, top, direction);
        else if (upward) _moveHelper.JumpUp(parabola, direction);
        else _moveHelper.JumpDown(parabola, direction);
        ChangeState(_throwedState);
    }

    protected override void OnBurned(float burnTime)
    {
        (_burnDie, _burnDuration) = (false, burnTime);
        ChangeState(_burnState);
    }

    protected override void OnBurnedDie()
    {
        base.OnBurnedDie();
        (_burnDie, _burnDuration) = (true, 1);
        ChangeState(_burnState);
    }

    private void InitReactions()
    {
        _stunState = new(OnEnterStun, OnUpdateStun, FlyContinue);
        _grabbedState = new(OnEnterGrabbed, Statics.DefaultCallback, Statics.DefaultCallback);
        _throwedState = new(OnEnterThrowed, OnUpdateThrowed, OnExitThrowed);
        _standUpState = new(() => _readyStandUp = false, OnUpdateStandUp, FlyContinue);
        _burnState = new(OnEnterBurn, OnUpdateBurn, OnExitBurn);
        _drownState = new(OnEnterDrown, OnUpdateDrown, Statics.DefaultCallback);
        _dieState = new(OnEnterDie, OnUpdateDie, Statics.DefaultCallback);
    }

    // One number for a hit that kills.
    private bool Burn(DamageData3 data)
    {
        if (Hp - data.Damage > 0) OnBurned(data.BurnTime);
        else
        {
            if (data.IsCritical) MainGame.CreateCriticalDamageText(data.Damage, Node.Position);
            else MainGame.CreateNormalDamageText(data.Damage, Node.Position);
            OnDie(HDirection.None);
            OnBurnedDie();
        }
        return base.OnDamaged(data);
    }

    // A hit during a stun shows the other face.
    private void OnEnterStun()
    {
        FlyToCenter();
        _isStun1 = !_isStunning || !_isStun1;
        _isStunning = true;
        SetAnimationTrigger(_isStun1 ? _stun1Trigger : _stun2Trigger);
    }

    private void OnUpdateStun()
    {
        if (_stateTime < _config.StunDuration) return;
        _isStunning = false;
        ChangeState(_wanderState);
    }

    private void OnEnterGrabbed()
    {
        SetDirectionToPlayer();
        SetAnimationTrigger(_heldTrigger);
        FlyToCenter();
    }

    private void OnEnterThrowed()
    {
        FlyToCenter();
        IgnoreOneWay(false);
        (_onEnterPlatformCallback, _onExitPlatformCallback, _onEnterEnemyCallback) = (OnThrowedLanding, OnThrowedExitPlatform, OnThrowedEnterEnemy);
        SetAnimationTrigger(_fallTrigger);
        _throwRotated = false;
    }

    // Over an abyss nothing stops it.
    private void OnUpdateThrowed()
    {
        if (Died && Node.Position.Y < CameraManager.CameraBottom - DrownHeight) Node.Destroy();
    }

    private void OnExitThrowed()
    {
        (_onEnterPlatformCallback, _onExitPlatformCallback, _onEnterEnemyCallback) = (null, null, null);
        IgnoreOneWay(true);
    }

    private void OnThrowedLanding(ContactBox other)
    {
        StopMove();
        if (other.Node.Get<ObstacleBehaviour>() is { ObstacleType: ObstacleType.Water or ObstacleType.Water2 or ObstacleType.Water3 })
        {
            ChangeState(_drownState);
            return;
        }
        if (_rotateDistance > 0 && !_throwRotated) RotateSlide();
        else if (_config.SlideDistance > 0) ThrowSlide();
        else OnThrowedStopSlide();
        _throwRotated = true;
    }

    private void RotateSlide()
    {
        SetAnimationTrigger(_rollTrigger);
        AnimationSpeed = LengthOf("FallRotate") / (_rotateDistance / _slideSpeed) * _rollCount;
        _moveHelper.HMoveBy(_rotateDistance, _slideSpeed, _throwedDirection, () =>
        {
            AnimationSpeed = 1;
            if (_config.SlideDistance > 0) ThrowSlide();
            else
            {
                SetAnimationTrigger(_groundTrigger);
                OnThrowedStopSlide();
            }
        });
    }

    private void ThrowSlide()
    {
        SetAnimationTrigger(_groundTrigger);
        if (_throwedDirection.IsNone()) OnThrowedStopSlide();
        else _moveHelper.HMoveBy(_config.SlideDistance, _slideSpeed, _throwedDirection, OnThrowedStopSlide);
    }

    private void OnThrowedStopSlide()
    {
        AnimationSpeed = 1;
        StopMove();
        ChangeState(Died ? _dieState : _standUpState);
    }

    private void OnThrowedExitPlatform()
    {
        SetAnimationTrigger(_fallTrigger);
        StopMove();
        _moveHelper.JumpDown(_throwParabola, _throwedDirection);
    }

    private void OnThrowedEnterEnemy(Enemy enemy)
    {
        if (_throwDamage <= 0 || _listEnemyHit.Contains(enemy)) return;
        enemy.OnDamaged(this, _throwDamage, _throwForce, _throwedDirection, Collider, _throwBulletDamageEffectTemplate);
        _listEnemyHit.Add(enemy);
    }

    private void OnUpdateStandUp()
    {
        if (!_readyStandUp)
        {
            if (_stateTime <= _config.StandUpDelay) return;
            (_stateTime, _readyStandUp) = (0, true);
            SetAnimationTrigger(_standUpTrigger);
        }
        if (_stateTime >= LengthOf("StandUp")) ChangeState(_wanderState);
    }

    private void OnEnterBurn()
    {
        _burnObj = EffectFactory.BirdBurned.Create(Node.Position);
        _burnObj.SetDirection(Direction);
        ShowFigure(false); // only the burnt one is seen
        if (_burnDie) SetShow(false);
        _burnObj.Below<ClipPlayer>()?.Play(Names.Hash(_burnDie ? "BurnDie" : "Burn"));
    }

    private void OnUpdateBurn()
    {
        if (_stateTime < _burnDuration) return;
        if (_burnDie) Node.Destroy();
        else ChangeState(_wanderState);
    }

    private void OnExitBurn()
    {
        ShowFigure(true);
        if (_burnDie) SetShow(true);
        if (_burnObj.Exists()) _burnObj.Destroy();
        _burnObj = null;
    }

    private void OnEnterDrown()
    {
        if (!Died) base.OnDie(HDirection.None);
        StopMove();
        _drownedDistance = 0;
        SetColliderEnabled(false);
        Hp = 0;
        SetAnimationTrigger(_dieTrigger);
    }

    private void OnUpdateDrown()
    {
        Node.TranslateY(-DrownSpeed * Clock.Delta);
        _drownedDistance += DrownSpeed * Clock.Delta;
        if (_drownedDistance >= DrownHeight) Node.Destroy();
    }

    private void OnEnterDie()
    {
        SetColliderEnabled(false);
        SetAnimationTrigger(_dieTrigger);
    }

    private void OnUpdateDie()
    {
        if (_stateTime >= LengthOf("Die")) Node.Destroy();
    }
}
