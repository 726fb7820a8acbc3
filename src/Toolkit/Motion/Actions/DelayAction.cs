/*
 * Lets time pass without touching the target: Update adds up the steps until they reach the
 * duration, and a duration of 0 or less counts as finished from the start.
 */
namespace WildFive;

public sealed class DelayAction(float duration) : BaseAction
{
    private float _time; // s

    public static DelayAction Create(float duration) => new(duration);

    public override void Play(Node target) => _time = 0;
    public override void Stop(bool forceEnd) => _time = duration;
    public override bool IsFinished() => _time >= duration;

    public override bool Update(float deltaTime)
    {
        if (_time < duration) _time += deltaTime;
        return IsFinished();
    }
}
