/*
 * Covers what soldiers do while they aren't attacking: waiting, patrolling, searching, taunting,
 * and standing once the hero is beaten. Each state sets itself up in OnEnter, counts its times
 * down in OnUpdate, and leaves by a call on Owner. Patrol and Joke share Pacing, which must be
 * given a window by SetWindow before GetRoom can limit a step to it.
 */
namespace WildFive.SoldierStates;

/// <summary>Waits in place, now standing, now in a pose.</summary>
public sealed class Idle : Agent
{
    private float _idleAnimLength, _time; // s
    private bool _isStanding;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        Stand();
    }

    public override void OnUpdate()
    {
        // A chase to the active window goes before everything else, detection of the hero
        // included.
        if (CheckChaseToActiveWindow()) return;
        if (IsPlayerDetected(Config.IdleDetectRange))
        {
            Owner.OnChase(false);
            return;
        }
        _time -= Clock.Delta;
        if (_time > 0) return;
        // The two poses take turns: standing lasts a random time, the idle pose exactly as long as
        // its animation.
        if (!_isStanding) Stand();
        else (AnimationTrigger, _isStanding, _time) = (TriggerHelper.Idle, false, _idleAnimLength);
    }

    protected override void OnStart() => _idleAnimLength = LengthOf("idle");

    private void Stand() => (AnimationTrigger, _isStanding, _time) = (TriggerHelper.Stand, true, Config.IdleStandTime.Random);
}

/// <summary>Walks up and down in a window of his platform.</summary>
public abstract class Pacing : Agent
{
    private const float MinRoom = Configs.TileWidth / 2; // before a comrade; less is not worth a step

    /// <summary>
    /// World positions of the window's edges, fixed when SetWindow is called; they don't move along
    /// with him.
    /// </summary>
    private float _minX, _maxX;

    protected float Width { get; private set; }

    /// <summary>Half of the window lies to each side.</summary>
    protected void SetWindow(float width)
    {
        var x = Owner.Node.Position.X;
        (Width, _minX, _maxX) = (width, x - width / 2, x + width / 2);
    }

    /// <summary>As far as window, platform, obstacles and comrades let him; 0 when he can't go at all.</summary>
    protected float GetRoom(HDirection direction, float distance)
    {
        // With a comrade close behind him he accepts less room in front, since even a short step
        // draws them apart.
        var makesRoom = Owner.IsComradeNear(direction.Reverse()); // any step helps
        if (Owner.IsComradeNear(direction, makesRoom ? 0 : MinRoom)) return 0;
        var room = Owner.GetMaxDistance(direction, distance);
        if (room <= 0) return 0;
        var x = Owner.Node.Position.X;
        // The nearest limit wins: at x = 15 in a window from 10 to 16, with 4 free to the right,
        // he gets 1. Outside the window, at 17, the right side would give -1, which becomes 0.
        return Math.Max(Math.Min(room, direction.IsLeft() ? x - _minX : _maxX - x), 0);
    }
}

/// <summary>Keeps watch around the place where he began.</summary>
public sealed class Patrol : Pacing
{
    private const int MaxTurns = 2; // without room on either side he looks around

    private float _searchAnimLength, _searchTime; // s
    private Callback _arrive = null!; // made at the start

    public override void OnEnter()
    {
        base.OnEnter();
        SetWindow(Config.PatrolWidth.Random);
        _searchTime = 0;
        // Tries the side he faces first, then the other. Half the width reaches the edge, because
        // the window has just been centred on him.
        if (!Walk(Owner.Direction, Width / 2) && !Walk(Owner.OppositeDirection, Width / 2)) Stand();
    }

    public override void OnUpdate()
    {
        if (IsPlayerDetected(Config.PatrolDetectRange)) Owner.OnChase(false);
        else if (_searchTime > 0)
        {
            _searchTime -= Clock.Delta;
            // After looking around he heads the other way for up to the whole width; if that is
            // blocked he goes through Stand again.
            if (_searchTime <= 0 && !Walk(Owner.OppositeDirection, Width)) Stand();
        }
        else if (Owner.IsComradeNear(Owner.Direction)) Stand();
    }

    public override void OnOutOfPlatform() => Owner.OnFall();
    public override void OnHitBlock() => Stand();

    protected override void OnStart() => (_searchAnimLength, _arrive) = (LengthOf("search"), IfStill(Arrive));

    private void Arrive()
    {
        // Each finished leg is also the moment to look for a chase to the active window.
        if (!CheckChaseToActiveWindow()) Stand();
    }

    // Looks around, or goes back at once.
    private void Stand()
    {
        // Two turns cover both sides and leave him facing as before. When neither has room, or the
        // config asks for a search, he stops and looks around.
        for (var turns = 0; turns < MaxTurns && !Config.PatrolRandomSearch; turns++)
        {
            Owner.TurnAbout();
            if (Walk(Owner.Direction, Width)) return;
        }
        Owner.StopMove();
        (AnimationTrigger, _searchTime) = (TriggerHelper.Search, _searchAnimLength);
    }

    /// <summary>
    /// Sets the facing only after room was found. The move may be shorter than asked, but it still
    /// ends in Arrive.
    /// </summary>
    private bool Walk(HDirection direction, float distance)
    {
        var room = GetRoom(direction, distance);
        if (room <= 0) return false;
        AnimationTrigger = TriggerHelper.Walk;
        Owner.Direction = direction;
        HMoveBy(room, Config.PatrolSpeed, _arrive);
        return true;
    }
}

/// <summary>The hero got away: where is he?</summary>
public sealed class Search : Agent
{
    private float _remainTime; // s

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        (AnimationTrigger, _remainTime) = (TriggerHelper.Search, Config.SearchTime.Random);
    }

    public override void OnUpdate()
    {
        // Tested before the time, so detection wins when both fall in the same update.
        if (IsPlayerDetected(Config.SearchDetectRange))
        {
            if (Config.SearchRandomJoke) Owner.OnJoke(JokeType.Move);
            else Owner.OnChase(false);
            return;
        }
        _remainTime -= Clock.Delta;
        if (_remainTime <= 0) Owner.OnPatrol();
    }
}

public enum JokeType
{
    /// <summary>A pose.</summary>
    Idle,

    /// <summary>A few steps to and fro, looking at the hero.</summary>
    Move,

    /// <summary>One of the two.</summary>
    All,
}

/// <summary>Taunts the hero between two attacks.</summary>
public sealed class Joke : Pacing
{
    private float _idleAnimLength, _jokeTime, _standTime; // s
    private Callback _stepBack = null!; // made at the start
    /// <summary>
    /// Kept apart from the facing: he looks at the hero while he steps either way.
    /// </summary>
    private HDirection _moveDirection;
    private bool _isIdle;

    public override void OnEnter()
    {
        base.OnEnter();
        _jokeTime = Config.JokeTime.Random;
        // For All the config decides between pose and steps; Idle and Move are fixed.
        _isIdle = Owner.JokeType == JokeType.Idle || (Owner.JokeType == JokeType.All && Config.JokeRandomIdle);
        if (_isIdle) Pose();
        else BeginSteps();
    }

    public override void OnUpdate()
    {
        // Only steps can run into a comrade. He then turns back at once, and the joke's time isn't
        // counted in this update.
        if (!_isIdle && Owner.IsComradeNear(_moveDirection))
        {
            StepBack();
            return;
        }
        if (_jokeTime > 0)
        {
            _jokeTime -= Clock.Delta;
            if (_jokeTime > 0) return;
            // The end of _jokeTime finishes the steps, or a pose with no time left over. Otherwise
            // he stands for the rest, which the branch below counts down.
            if (!_isIdle || _standTime <= 0) Finish();
            else AnimationTrigger = TriggerHelper.Stand;
        }
        else if (_standTime > 0)
        {
            _standTime -= Clock.Delta;
            if (_standTime <= 0) Finish();
        }
    }

    protected override void OnStart() => (_idleAnimLength, _stepBack) = (LengthOf("idle"), IfStill(StepBack));

    /// <summary>
    /// Splits the joke's time: of 3 s with an animation of 1.2 s, 1.2 are posed and 1.8 stood. With
    /// only 1 s the rest is -0.2, so the animation still plays in full and the joke ends with it.
    /// </summary>
    private void Pose()
    {
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.Idle;
        (_standTime, _jokeTime) = (_jokeTime - _idleAnimLength, _idleAnimLength);
    }

    private void BeginSteps()
    {
        // Clears what an earlier pose may have left, since the steps run on _jokeTime alone.
        _standTime = 0;
        Owner.SetDirectionToPlayer();
        SetWindow(Config.JokeWidth.Random);
        var direction = Utils2.RandomHDirection();
        if (!Step(direction, Width / 2) && !Step(direction.Reverse(), Width / 2)) StepBack();
    }

    private void StepBack()
    {
        // The way back may cross the whole window. If it is blocked he gives up stepping and
        // enters the joke anew as a pose.
        if (!Step(_moveDirection.Reverse(), Width)) Owner.OnJoke(JokeType.Idle);
    }

    private bool Step(HDirection direction, float distance)
    {
        var room = GetRoom(direction, distance);
        if (room <= 0) return false;
        _moveDirection = direction;
        // Turned to the hero before the walk animation is chosen, which depends on the direction
        // of the step.
        Owner.SetDirectionToPlayer();
        Owner.SetWalkAnimation(direction);
        HMoveBy(room, Config.JokeSpeed, direction, _stepBack);
        return true;
    }

    /// <summary>
    /// Goes from the most pressing to the least: the active window, then a hero in chase range,
    /// then patrol.
    /// </summary>
    private void Finish()
    {
        if (CheckChaseToActiveWindow()) return;
        if (IsPlayerDetected(Config.ChaseDetectRange)) Owner.OnChase(false);
        else Owner.OnPatrol();
    }
}

/// <summary>The hero is beaten.</summary>
public sealed class Win : Agent
{
    public override void OnEnter()
    {
        // There is no countdown here: he just stands until something else changes his state.
        base.OnEnter();
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.Stand;
    }
}
