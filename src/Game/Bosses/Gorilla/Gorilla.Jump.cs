/*
 * Carries the boss between the ends of his arena, and down into it on his entrance, as one state
 * with steps inside. OnUpdateJump waits on _stateTime, and GoOn zeroes it at each step, so every
 * wait counts from the step's own start. The tweens begun in TakeOff move the node while the steps
 * only keep time, so both have to last JumpDuration.
 */
using System.Numerics;

namespace WildFive;

// From one end of the arena to the other, and down into it at first.
public sealed partial class Gorilla
{
    private const float EntranceHeight = 15;                                       // over the straight way down
    private const float ShakeRadius = 0.1f, ShakeSpeed = 10, ShakeDuration = 0.5f; // s

    private static readonly int _preJumpTrigger = Names.Hash("PreJump");
    private static readonly int _jumpTrigger = Names.Hash("Jump");
    private static readonly int _fallTrigger = Names.Hash("Fall");
    private static readonly int _recoveryTrigger = Names.Hash("Recovery");

    private JumpState _jumpProgress;

    private enum JumpState { PreJump, Jump, OnAir, Fall, Recovery, Landing }

    /// <summary>
    /// _jumpProgress keeps its last value after the state is left, so the state is tested too.
    /// OnLoseGame relies on this to let him land first.
    /// </summary>
    private bool IsInAir => _currentState == _jumpState && _jumpProgress is JumpState.OnAir or JumpState.Fall;

    private void OnEnterJump()
    {
        _jumpProgress = JumpState.PreJump;
        SetColliderEnabled(true);
        // From the left end he faces right. On the entrance _leftSide is true as well, but he
        // faces left, and the flip below makes the right end his target.
        SetDirection(right: _leftSide && !_appearActing);
        SetAnimationTrigger(_preJumpTrigger);
        // Fits the clip to the wait: a clip of 1 s with a PreJumpDuration of 0.5 plays at speed 2.
        AnimationSpeed = _preJumpAnimLength / config.PreJumpDuration;
        _leftSide = !_leftSide; // where he is going to be
    }

    private void OnUpdateJump()
    {
        switch (_jumpProgress)
        {
            case JumpState.PreJump when _stateTime > config.PreJumpDuration:
                AnimationSpeed = 1;
                EffectManager.PlayEffect2(EffectFactory.JumpEffect, Node.Position);
                GoOn(JumpState.Jump, _jumpTrigger);
                break;
            case JumpState.Jump when _stateTime > _jumpAnimLength:
                PushOut(reverse: false);
                DetachPlatform();
                TakeOff(_leftSide ? _leftSidePos : _rightSidePos);
                GoOn(JumpState.OnAir, trigger: null);
                break;
            // Half of the flight: with JumpDuration 2, one second here and one in Fall.
            case JumpState.OnAir when _stateTime > config.JumpDuration / 2:
                GoOn(JumpState.Fall, _fallTrigger);
                break;
            case JumpState.Fall when _stateTime > config.JumpDuration / 2:
                Land();
                GoOn(JumpState.Landing, _recoveryTrigger);
                break;
            case JumpState.Landing:
                ChangeAfter(config.LandingDuration, _standState);
                break;
        }
    }

    private void OnExitJump()
    {
        SetColliderEnabled(true);
        AnimationSpeed = 1;
        if (_jumpProgress is JumpState.PreJump or JumpState.Jump) _leftSide = !_leftSide; // he has not left
    }

    private void GoOn(JumpState progress, int? trigger)
    {
        (_stateTime, _jumpProgress) = (0, progress);
        if (trigger is { } clip) SetAnimationTrigger(clip);
    }

    private void TakeOff(Vector3 target)
    {
        if (_appearActing)
        {
            Node.JumpTo(target, EntranceHeight, config.JumpDuration).Eased(Eases.InQuad);
            return;
        }
        // Height is counted from where he stands, so JumpCurveY must return to 0 for him to land
        // level.
        Node.MoveXTo(target.X, config.JumpDuration).Eased(config.JumpCurveX.At);
        Node.MoveYTo(Node.Position.Y + config.JumpHeight, config.JumpDuration).Eased(config.JumpCurveY.At);
    }

    private void Land()
    {
        EffectManager.PlayEffect2(EffectFactory.LandingEffect, Node.Position);
        CameraManager.Instance?.Shake(ShakeRadius, ShakeSpeed, ShakeDuration);
        PushOut(reverse: true);
        if (_cachePlatform.Exists()) AttachPlatform(_cachePlatform);
    }
}
