namespace WildFive.Engine;

/// <summary>All views that are on, back to front.</summary>
internal static class Views
{
    private static readonly List<View> Shown = [];
    private static bool _sorted;
    private static long _made;

    public static IReadOnlyList<View> Sorted
    {
        get
        {
            if (!_sorted) Sort();
            return Shown;
        }
    }

    public static void Add(View view)
    {
        view.SortKey = ++_made;
        Shown.Add(view);
        _sorted = false;
    }

    public static void Remove(View view) => Shown.Remove(view);

    public static void OrderChanged() => _sorted = false;

    public static void Draw(DrawList list)
    {
        if (!_sorted) Sort();
        foreach (var view in Shown)
            if (view.WasStarted) view.Draw(list);
    }

    private static void Sort()
    {
        foreach (var view in Shown)
            view.SortKey = (long)SortLayers.IndexOf(view.SortLayer) << 56 | (long)(view.Order + 0x800000) << 32 | view.SortKey & 0xFFFFFFFF;
        Shown.Sort(static (a, b) => a.SortKey.CompareTo(b.SortKey));
        _sorted = true;
    }
}
