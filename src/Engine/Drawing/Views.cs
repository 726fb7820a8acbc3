/*
 * Holds the components that are switched on and turns them into one back-to-front list when that
 * is next needed. Changes that could alter the order only mark the list as stale, and both Sorted
 * and Draw rebuild it on demand. Sort files each item under its nearest group or at the top level,
 * then Flatten unrolls the groups in place.
 */
namespace WildFive.Engine;

/// <summary>All views that are on, back to front.</summary>
internal static class Views
{
    private static readonly List<Sorted> On = [], Top = [];
    private static readonly List<View> BackToFront = [];
    private static bool _sorted;

    public static IReadOnlyList<View> Sorted
    {
        get
        {
            if (!_sorted) Sort();
            return BackToFront;
        }
    }

    public static void Add(Sorted item)
    {
        On.Add(item);
        _sorted = false;
    }

    public static void Remove(Sorted item)
    {
        On.Remove(item);
        // Taking out one view leaves the others in order, so no new sort is needed. A group that
        // goes leaves members behind, which must be filed anew.
        if (item is View view) BackToFront.Remove(view);
        else _sorted = false;
    }

    public static void OrderChanged() => _sorted = false;

    public static void Draw(DrawList list)
    {
        if (!_sorted) Sort();
        // Masks go first, because the views drawn as Masked depend on them.
        list.DrawAs(Shade.Mask);
        Mask.DrawAll(list);
        foreach (var view in BackToFront)
        {
            var isOverlay = view.SortLayer == SortLayers.Overlay;
            if (!view.WasStarted || isOverlay && Camera.Top == null) continue;
            list.LookThrough(isOverlay ? Camera.Top : Camera.Main);
            list.DrawAs(view.OnlyInMasks ? Shade.Masked : Shade.Picture);
            list.Wear(view.Material);
            view.Show(list, 1);
        }
        // Camera, shade and material are put back so that whatever is drawn next does not inherit
        // those of the last view.
        list.LookThrough(Camera.Main);
        list.DrawAs(Shade.Picture);
        list.Wear(null);
    }

    private static void Sort()
    {
        // Every group is emptied before any item is filed, since a member may come earlier in the
        // list than its group.
        Top.Clear();
        foreach (var item in On)
            if (item is SortGroup group) group.Members.Clear();
        foreach (var item in On)
            if (!Canvas.Holds(item)) (GroupOf(item)?.Members ?? Top).Add(item);
        BackToFront.Clear();
        Flatten(Top);
        _sorted = true;
    }

    private static void Flatten(List<Sorted> items)
    {
        // List.Sort does not keep equal items in place; the age in CompareTo settles their order.
        items.Sort(static (a, b) => a.CompareTo(b));
        foreach (var item in items)
        {
            if (item is SortGroup group) Flatten(group.Members);
            else BackToFront.Add((View)item);
        }
    }

    // A group belongs to the next one above it.
    private static SortGroup? GroupOf(Sorted item)
    {
        // A group starts at its parent; from its own node it would find itself, become its own
        // member and never be reached from the top.
        for (var node = item is SortGroup ? item.Node.Parent : item.Node; node != null; node = node.Parent)
            for (var i = 0; i < node.Components.Count; i++)
                if (node.Components[i] is SortGroup { IsOn: true } group) return group;
        return null;
    }
}
