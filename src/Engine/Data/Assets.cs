namespace WildFive.Engine;

/// <summary>What ships with the game, found by its type: one live object each, which the game may write to while it runs.</summary>
public static class Assets
{
    private static int _run;

    /// <summary>Loaded on the spot when nobody has loaded it before.</summary>
    public static T Get<T>() where T : class, IPackaged<T>
    {
        if (Slot<T>.Run != _run) (Slot<T>.Asset, Slot<T>.Run) = (T.Values, _run);
        return Slot<T>.Asset!;
    }

    /// <summary>Answers in a later frame; with null when the folder has no such asset.</summary>
    public static void Load<T>(string folder, Action<T?> done) where T : class, IPackaged<T> =>
        Outside.Post(() => done(folder == T.Folder ? Get<T>() : null));

    /// <summary>All are made anew when next asked for.</summary>
    public static void Refresh() => _run++;

    private static class Slot<T>
    {
        public static T? Asset;
        public static int Run = -1;
    }
}
