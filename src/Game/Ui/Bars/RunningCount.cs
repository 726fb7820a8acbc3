namespace WildFive;

/// <summary>A number that has changed already, and what is shown of it on the way there. In real time.</summary>
public sealed class RunningCount(Callback<int> show)
{
    private int _shown;

    /// <summary>What it will show.</summary>
    public int Target { get; set; }

    public Tween? Running { get; private set; }

    /// <summary>Nothing is left to count.</summary>
    public void Set(int count) => Target = _shown = count;

    /// <summary>A count on its way is never cut short by a later one.</summary>
    public Tween Start(float duration)
    {
        if (Running is { Alive: true } running) duration = Math.Max(duration, running.Length - running.Elapsed);
        Stop();
        return Running = Tween.Count(_shown, Target, duration, count => show(_shown = count)).Eased(Eases.Linear).InRealTime();
    }

    public void Stop() => Running.SafeKill();
}
