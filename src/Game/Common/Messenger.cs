namespace WildFive;

/// <summary>
/// The game's message bus: a broadcast calls every listener before it returns, normal ones first, then permanent ones, each in the order they came.
/// Normal listeners go with their scene; permanent ones belong to what outlives scenes. Who is added or removed during a broadcast counts from the next one on.
/// </summary>
public static class Messenger
{
    private static readonly Delegate?[] Events = new Delegate?[Enum.GetValues<EventID>().Length];
    private static readonly Dictionary<EventID, Delegate> PermanentEvents = [];

    static Messenger() => World.Cleared += () =>
    {
        Clear();
        PermanentEvents.Clear();
    };

    public static void AddListener(EventID eventID, Callback? listener, bool permanent = false) => Add(eventID, listener, permanent);
    public static void AddListener<T>(EventID eventID, Callback<T>? listener, bool permanent = false) => Add(eventID, listener, permanent);
    public static void AddListener<T1, T2>(EventID eventID, Callback<T1, T2>? listener, bool permanent = false) => Add(eventID, listener, permanent);
    public static void AddListener<T1, T2, T3>(EventID eventID, Callback<T1, T2, T3>? listener, bool permanent = false) => Add(eventID, listener, permanent);

    public static void RemoveListener(EventID eventID, Callback? listener, bool permanent = false) => Remove(eventID, listener, permanent);
    public static void RemoveListener<T>(EventID eventID, Callback<T>? listener, bool permanent = false) => Remove(eventID, listener, permanent);
    public static void RemoveListener<T1, T2>(EventID eventID, Callback<T1, T2>? listener, bool permanent = false) => Remove(eventID, listener, permanent);
    public static void RemoveListener<T1, T2, T3>(EventID eventID, Callback<T1, T2, T3>? listener, bool permanent = false) =>
        Remove(eventID, listener, permanent);

    /// <summary>What every typed form ends in: <paramref name="func"/> makes the new group out of the present one.</summary>
    public static void AddListener(EventID eventID, Delegate listener, Func<Delegate?, Delegate?> func, bool permanent)
    {
        if (permanent) PermanentEvents[eventID] = PermanentEvents.TryGetValue(eventID, out var group) ? func(group)! : listener;
        else Events[(int)eventID] = Events[(int)eventID] is { } heard ? func(heard) : listener;
    }

    public static void RemoveListener(EventID eventID, Func<Delegate?, Delegate?> func, bool permanent)
    {
        if (!permanent)
        {
            if (Events[(int)eventID] is { } heard) Events[(int)eventID] = func(heard);
        }
        else if (PermanentEvents.TryGetValue(eventID, out var group))
        {
            if (func(group) is { } left) PermanentEvents[eventID] = left;
            else PermanentEvents.Remove(eventID);
        }
    }

    public static void Broadcast(EventID eventID)
    {
        Group<Callback>(eventID, Events[(int)eventID])?.Invoke();
        Group<Callback>(eventID, PermanentEvents.GetValueOrDefault(eventID))?.Invoke();
    }

    public static void Broadcast<T>(EventID eventID, T value)
    {
        Group<Callback<T>>(eventID, Events[(int)eventID])?.Invoke(value);
        Group<Callback<T>>(eventID, PermanentEvents.GetValueOrDefault(eventID))?.Invoke(value);
    }

    public static void Broadcast<T1, T2>(EventID eventID, T1 first, T2 second)
    {
        Group<Callback<T1, T2>>(eventID, Events[(int)eventID])?.Invoke(first, second);
        Group<Callback<T1, T2>>(eventID, PermanentEvents.GetValueOrDefault(eventID))?.Invoke(first, second);
    }

    public static void Broadcast<T1, T2, T3>(EventID eventID, T1 first, T2 second, T3 third)
    {
        Group<Callback<T1, T2, T3>>(eventID, Events[(int)eventID])?.Invoke(first, second, third);
        Group<Callback<T1, T2, T3>>(eventID, PermanentEvents.GetValueOrDefault(eventID))?.Invoke(first, second, third);
    }

    /// <summary>Drops the normal listeners; the end of a scene calls it.</summary>
    public static void Clear() => Array.Clear(Events);

    private static void Add(EventID eventID, Delegate? listener, bool permanent)
    {
        if (listener != null) AddListener(eventID, listener, group => Delegate.Combine(group, listener), permanent);
    }

    private static void Remove(EventID eventID, Delegate? listener, bool permanent)
    {
        if (listener != null) RemoveListener(eventID, group => Delegate.Remove(group, listener), permanent);
    }

    // A group of another signature is a mistake in the code, never a payload to convert.
    private static T? Group<T>(EventID eventID, Delegate? group) where T : Delegate => group switch
    {
        null => null,
        T typed => typed,
        _ => throw new ArgumentException($"{eventID} is heard with {group.GetType()}, but was broadcast for {typeof(T)}."),
    };
}
