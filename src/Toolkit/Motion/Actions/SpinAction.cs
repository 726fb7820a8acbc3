/*
 * Adds to the local angle in each Update from Play until Stop, and can put back the angle it
 * found.
 */
namespace WildFive;

/// <summary>Turns for ever, on the game's own time.</summary>
public sealed class SpinAction(float speed) : BaseAction // degrees per second
{
    private Node? _target;
    private float _oldRotation;
    private bool _isFinished = true;

    public static SpinAction Create(float speed) => new(speed);

    public override void Play(Node target) => (_target, _oldRotation, _isFinished) = (target, target.LocalAngle, false);

    public override bool Update(float deltaTime)
    {
        // Play sets the target together with the flag, so it is there whenever this runs.
        if (!_isFinished) _target!.LocalAngle += speed * Clock.Delta;
        return _isFinished;
    }

    /// <summary>
    /// There is no end to jump to, so forceEnd makes no difference.
    /// </summary>
    public override void Stop(bool forceEnd) => _isFinished = true;

    public override void Reset()
    {
        if (_target != null) _target.LocalAngle = _oldRotation;
    }

    public override bool IsFinished() => _isFinished;
}
