namespace WildFive.SoldierStates;

/// <summary>
/// Runs after the hero. On another platform than he, the soldier asks which ones he can jump to, tries the most promising first, and decides anew
/// after each landing.
/// </summary>
public sealed partial class Chase : Agent
{
    private const float NearEnough = Configs.TileWidth / 2, ElbowRoom = Configs.TileWidth / 4;

    private Callback _arrive = null!, _jumpUp = null!, _jumpDown = null!; // made at the start
    private ChaseAction _currentAction, _nextAction;
    private float _lastPlayerPosX;
    private bool _isRunning, _isUnlimitedDetectRange;
    private ContactBox? _leaves; // his platform, on the way to a place beyond its edge
    private bool _hasPassed; // once in a chase, or he would hop to and fro

    /// <summary>Losing the platform in a jump is no fall.</summary>
    public override bool FallWhenLostPlatform => _isRunning;

    private enum ChaseAction { None, RunToPlayer, HitPlayerPosition, HitPlatformBorder }

    public override void OnEnter()
    {
        base.OnEnter();
        (_hasPassed, _isUnlimitedDetectRange) = (false, Owner.UnlimitedChaseRange);
        Decide();
    }

    public override void OnUpdate()
    {
        if (!_isRunning || TryAttack()) return;
        if (_isUnlimitedDetectRange && Owner.IsInNormalWindow)
        {
            Owner.OnReset();
            return;
        }
        if (_currentAction != ChaseAction.RunToPlayer) return;
        var x = Owner.Node.Position.X;
        if (_nextAction == ChaseAction.HitPlayerPosition && (Owner.Direction.IsLeft() ? x <= _lastPlayerPosX : x >= _lastPlayerPosX))
        {
            Owner.StopMove();
            Owner.OnSearch();
        }
        else if (Math.Abs(Player.Node.Position.X - x) <= NearEnough) Owner.OnJoke(JokeType.Move);
        else PassComrade();
    }

    public override void OnLanding()
    {
        if (Player.Died) Owner.OnWin();
        else Decide();
    }

    public override void OnOutOfPlatform()
    {
        if (_leaves == null) Owner.OnFall();
    }

    /// <summary>He will look where the hero took off.</summary>
    public override void OnPlayerJump()
    {
        if (!_isRunning || _currentAction != ChaseAction.RunToPlayer) return;
        _lastPlayerPosX = Player.Node.Position.X;
        if (Owner.Platform is { } platform && _lastPlayerPosX >= platform.Left() && _lastPlayerPosX <= platform.Right())
            _nextAction = ChaseAction.HitPlayerPosition;
    }

    protected override void OnStart() => (_arrive, _jumpUp, _jumpDown) = (IfStill(Arrive), IfStill(JumpUp), IfStill(JumpDown));

    private void Decide()
    {
        (_currentAction, _nextAction, _isRunning, _leaves) = (ChaseAction.None, ChaseAction.None, false, null);
        Owner.SetDirectionToPlayer();
        if (Owner.Platform == null) Owner.OnFall();
        else if (Player.Platform == null) Owner.OnJoke(JokeType.Move);
        else if (TryAttack()) return;
        else if (!_isUnlimitedDetectRange && !Owner.IsPlayerInDetectRange(Config.ChaseDetectRange)) Owner.OnSearch();
        else if (Owner.IsPlayerOnSamePlatform && Owner.CanRunToPlayer())
        {
            if (PassComrade()) return;
            (_currentAction, _nextAction) = (ChaseAction.RunToPlayer, ChaseAction.HitPlatformBorder);
            RunToEnd();
        }
        else if (Owner.IsPlayerOnSamePlatform || !Config.ChaseRandomJump || !JumpNearer()) Owner.OnJoke(JokeType.Move);
    }

    // Jumps over him and the hero, or waits behind him for his turn.
    private bool PassComrade()
    {
        if (!Owner.IsComradeNear(Owner.Direction, ElbowRoom)) return false;
        if (_hasPassed || !Owner.CanJumpOverPlayer(Config.ChaseParabola)) Owner.OnJoke(JokeType.All);
        else
        {
            _hasPassed = true;
            JumpUp();
        }
        return true;
    }

    private bool TryAttack()
    {
        if (Owner.Platform == null || !Owner.CanAttack()) return false;
        if (Config.ChaseRandomAttack) Owner.OnAttack();
        else Owner.OnJoke(JokeType.Move);
        return true;
    }

    private void RunToEnd()
    {
        (AnimationTrigger, _isRunning) = (TriggerHelper.Chase, true);
        Owner.HMoveTo(Owner.GetEndX(), _isUnlimitedDetectRange ? Config.PatrolSpeed : Config.ChaseParabola.SpeedX, _arrive);
    }

    private void Arrive()
    {
        if (_nextAction == ChaseAction.HitPlatformBorder) Owner.OnJoke(JokeType.All);
        else Owner.OnSearch(); // the hero took off nearer to the edge than he can stand
    }
}
