namespace WildFive.Engine;

/// <summary>All tweens and delayed calls that live, oldest first.</summary>
internal static class Tweens
{
    private static readonly List<Tween> All = [];

    public static void Add(Tween tween) => All.Add(tween);

    public static void Reset() => All.Clear();

    /// <summary>Whoever begins on the way has his first turn in the next frame.</summary>
    public static void Advance()
    {
        var (gameTime, realTime) = (Tween.Micros(Clock.Delta), Tween.Micros(Clock.RealDelta));
        for (int i = 0, end = All.Count; i < end; i++)
            if (IsFree(All[i])) Advance(All[i], gameTime, realTime);
        All.RemoveAll(static t => !IsFree(t));
    }

    public static void KillAll()
    {
        for (int i = 0, end = All.Count; i < end; i++)
            if (IsFree(All[i]) && !All[i].IsSpared) All[i].Kill();
    }

    public static void KillOf(Node node)
    {
        for (int i = 0, end = All.Count; i < end; i++)
            if (!IsFree(All[i])) continue;
            else if (All[i].Concerns(node)) All[i].Kill();
            else All[i].KillPartsOf(node);
    }

    private static bool IsFree(Tween tween) => !tween.Gone && !tween.IsPart;

    // One that fails would fail again in every frame.
    private static void Advance(Tween tween, long gameTime, long realTime)
    {
        try
        {
            tween.Advance(gameTime, realTime);
        }
        catch (Exception fault)
        {
            tween.Vanish();
            Log.Fault(tween, fault);
        }
    }
}
