namespace WildFive.Engine;

/// <summary>All rows, columns and grids.</summary>
internal static class Layouts
{
    public static readonly List<Layout> All = [];

    // Inner ones were made later and come first: outer ones need their sizes.
    public static void Settle()
    {
        for (var i = All.Count - 1; i >= 0; i--)
            if (All[i].IsOn) World.Call(All[i], static layout => ((Layout)layout).SettleIfChanged());
    }

    public static void Reset() => All.Clear();
}
