/*
 * Fills a random time with either a pose or steps to and fro, then chases, or patrols if the
 * player is not detected. The owner's JokeType, set before the entry, decides between them. Steps
 * run through callbacks: each finished one calls StepBack, which turns him round, and OnUpdate
 * does so early when a comrade is in the way.
 */
namespace WildFive.SoldierStates;

/// <summary>Taunts the hero between two attacks.</summary>
public sealed class Joke : Pacing
{
    private float _idleAnimLength, _jokeTime, _standTime; // s
    private Callback _stepBack = null!; // made at the start
    private HDirection _moveDirection;
    private bool _isIdle;

    public override void OnEnter()
    {
        base.OnEnter();
        _jokeTime = Config.JokeTime.Random;
        if (Owner.JokeType == JokeType.Move) Owner.SetDirectionToPlayer();
        _isIdle = Owner.JokeType == JokeType.Idle || (Owner.JokeType == JokeType.All && Config.JokeRandomIdle);
        if (_isIdle) Pose();
        else BeginSteps();
    }

    public override void OnUpdate()
    {
        if (!_isIdle && Owner.IsComradeNear(_moveDirection))
        {
            StepBack();
            return;
        }
        if (!_isIdle || _jokeTime > 0)
        {
            _jokeTime -= Clock.Delta;
            if (_jokeTime > 0) return;
            // The pose is over but time is left: he stands, and the branch below counts down the
            // rest.
            if (_isIdle && _standTime > 0) AnimationTrigger = TriggerHelper.Stand;
            else Finish();
        }
        else if (_standTime > 0)
        {
            _standTime -= Clock.Delta;
            if (_standTime <= 0) Finish();
        }
    }

    protected override void OnStart() => (_idleAnimLength, _stepBack) = (LengthOf("idle"), IfStill(StepBack));

    /// <summary>
    /// Splits the joke time: 3 s with a clip of 1 s give 1 s of pose and 2 s of standing. A clip as
    /// long as the joke time or longer leaves no standing.
    /// </summary>
    private void Pose()
    {
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.Idle;
        (_standTime, _jokeTime) = (_jokeTime - _idleAnimLength, _idleAnimLength);
    }

    private void BeginSteps()
    {
        SetWindow(Config.JokeWidth.Random);
        var direction = Utils2.RandomHDirection();
        // He starts in the middle of the window, so the first step is half its width; later ones
        // go the full width, from side to side.
        if (!Step(direction, Width / 2) && !Step(direction.Reverse(), Width / 2)) StepBack();
    }

    private void StepBack()
    {
        if (!Step(_moveDirection.Reverse(), Width)) Owner.OnJoke(JokeType.Idle);
    }

    private bool Step(HDirection direction, float distance)
    {
        var room = GetRoom(direction, distance);
        if (room <= 0) return false;
        _moveDirection = direction;
        Owner.SetDirectionToPlayer();
        Owner.SetWalkAnimation(direction);
        HMoveBy(room, Config.JokeSpeed, direction, _stepBack);
        return true;
    }

    private void Finish()
    {
        if (CheckChaseToActiveWindow()) return;
        if (IsPlayerDetected(Config.ChaseDetectRange)) Owner.OnChase(false);
        else Owner.OnPatrol();
    }
}
