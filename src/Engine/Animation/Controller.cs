namespace WildFive.Engine;

/// <summary>What a <see cref="ClipPlayer"/> can be doing. A state and its clip share their name; a trigger of the same name leads there.</summary>
public sealed record ClipState(string Name)
{
    /// <summary>Follows by itself when the clip is over.</summary>
    public string? Next { get; init; }

    /// <summary>Another name for the trigger that leads here.</summary>
    public string? Trigger { get; init; }

    /// <summary>The only states that the trigger leads here from; none given: from any.</summary>
    public string[] From { get; init; } = [];

    /// <summary>Parameters and the values they must have.</summary>
    public (string Parameter, int Value)[] Needs { get; init; } = [];

    internal bool Hears(int trigger) => Names.Hash(Trigger ?? Name) == trigger;
}

/// <summary>States by name, the first one being the default. A player without a controller has a state for each clip, reached from any other.</summary>
public sealed class Controller(params ClipState[] states)
{
    public IReadOnlyList<ClipState> States => states;

    internal ClipState First => states[0];

    internal bool Hears(int trigger)
    {
        foreach (var state in states)
            if (state.Hears(trigger)) return true;
        return false;
    }

    internal ClipState? Find(int state) => Array.Find(states, s => Names.Hash(s.Name) == state);
}
