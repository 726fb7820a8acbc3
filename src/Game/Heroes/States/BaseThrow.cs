namespace WildFive.HeroStates;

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
        if (Player.GrabbedEnemy is not { } enemy || !OnPull(enemy, EndPull)) return;
        _pulled = enemy;
        enemy.SortingOrder = Player.SortingOrder + 1;
        enemy.SetColliderEnabled(false);
    }

    public override void OnUpdate()
    {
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
            if (Player.ExecActionButton() || Player.ExecNavigationButton()) return;
        }
        if (_time >= throwTime) Player.OnStand();
    }

    /// <summary>Whom he has not thrown yet falls where he is.</summary>
    public override void OnExit()
    {
        if (_pulled.Exists()) _pulled.Node.StopAllActions();
        EndPull();
        Player.ReleaseEnemy(false);
        base.OnExit();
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
        if (Player.Direction == Player.ThrowDirection) return;
        enemy.Direction = Player.Direction;
        Player.Direction = Player.ThrowDirection;
    }

    private void EndPull()
    {
        if (_pulled.Exists()) _pulled.SetColliderEnabled(true);
        _pulled = null;
    }
}
