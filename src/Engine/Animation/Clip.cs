namespace WildFive.Engine;

/// <summary>A moment of a clip that components hear of.</summary>
public readonly record struct ClipEvent(float Time, string Name, int Value = 0);

/// <summary>A movement by its name: poses of a figure, moments, or both. What it has no keys for rests.</summary>
public sealed class Clip(string name, float length)
{
    private const int FirstDrawing = 1;

    internal readonly List<ClipTrack> Tracks = [];
    internal readonly List<(string Group, List<(float Time, int Number)> Keys)> Picks = [];

    public string Name => name;

    /// <summary>In seconds, at speed 1.</summary>
    public float Length => length;

    /// <summary>Where it goes on when it is over; null: it stays at its end.</summary>
    public float? LoopsFrom { get; init; }
    public ClipEvent[] Events { get; init; } = [];

    /// <summary>The ground speed that the steps were drawn for, in world units a second; 0: it takes no steps.</summary>
    public float GroundSpeed { get; init; }

    /// <summary>Lies on the ground: no part sinks in.</summary>
    internal bool OnFloor { get; init; }

    /// <summary>Moves the bones that this one does not name.</summary>
    internal Clip? Under { get; set; }
    internal string? UnderName { get; init; }

    /// <summary>Called with the node and the share of the time that has passed, for nodes that are no figures.</summary>
    public Action<Node, float>? Moves { get; init; }

    /// <summary>Which of a group's numbered drawings shows; before its first key the first one.</summary>
    internal int NumberOf(string group, float time)
    {
        foreach (var (name, keys) in Picks)
        {
            if (name != group) continue;
            var number = FirstDrawing;
            foreach (var key in keys)
                if (key.Time <= time) number = key.Number;
            return number;
        }
        return Under?.NumberOf(group, time) ?? FirstDrawing;
    }

    /// <summary>The moment of the clip after that much time.</summary>
    internal float Place(double time)
    {
        if (time < length) return (float)time;
        if (LoopsFrom is not { } from || from >= length) return length;
        return (float)(from + (time - from) % (length - from));
    }
}
