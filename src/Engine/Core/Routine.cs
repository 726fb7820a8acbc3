namespace WildFive.Engine;

/// <summary>Steps with waits between them, run for a component.</summary>
public sealed class Routine
{
    private readonly IEnumerator<Wait> _steps;
    private long _since; // frames or microseconds, as the wait asks

    internal Routine(Component owner, IEnumerable<Wait> steps) => (Owner, _steps) = (owner, steps.GetEnumerator());

    internal Component Owner { get; }
    internal Wait Wait { get; private set; }
    public bool Running { get; private set; } = true;

    /// <summary>Whether its wait is over, or nothing is left to wait for.</summary>
    internal bool IsDue => !Running || Owner.Gone || Wait.What switch
    {
        Wait.Until.Frame => Clock.FrameCount > _since,
        Wait.Until.Seconds => Clock.NowMicros >= _since + Clock.Micros(Wait.Time),
        _ => true,
    };

    public void Stop() => Running = false;

    internal void Resume()
    {
        if (!Running || Owner.Gone)
        {
            Running = false;
            return;
        }
        var goesOn = false;
        try
        {
            goesOn = _steps.MoveNext();
        }
        catch (Exception fault)
        {
            Log.Fault(Owner, fault);
        }
        if (!goesOn) Running = false;
        if (!Running) return;
        Wait = _steps.Current;
        _since = Wait.What == Wait.Until.Frame ? Clock.FrameCount : Clock.NowMicros;
        Routines.Queue(this);
    }
}

/// <summary>All routines that wait, in the order in which their waits began.</summary>
internal static class Routines
{
    private static readonly List<Routine> ForFrame = [], ForFrameEnd = [], ForStep = [];

    public static void Reset()
    {
        ForFrame.Clear();
        ForFrameEnd.Clear();
        ForStep.Clear();
    }

    public static Routine Begin(Component owner, IEnumerable<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        routine.Resume();
        return routine;
    }

    public static void Queue(Routine routine) => (routine.Wait.What switch
    {
        Wait.Until.FrameEnd => ForFrameEnd,
        Wait.Until.Step => ForStep,
        _ => ForFrame,
    }).Add(routine);

    public static void AfterStep() => ResumeDue(ForStep);
    public static void AfterFrames() => ResumeDue(ForFrame);
    public static void AtFrameEnd() => ResumeDue(ForFrameEnd);

    // Whoever waits anew joins at the end and is not asked again in this round.
    private static void ResumeDue(List<Routine> waiting)
    {
        var round = waiting.Count;
        var kept = 0;
        for (var i = 0; i < round; i++)
        {
            var routine = waiting[i];
            if (routine.IsDue) routine.Resume();
            else waiting[kept++] = routine;
        }
        waiting.RemoveRange(kept, round - kept);
    }
}
