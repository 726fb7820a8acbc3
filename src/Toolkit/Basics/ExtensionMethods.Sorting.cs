namespace WildFive;

// Orders in the picture, of one node or of a whole tree.
public static partial class ExtensionMethods
{
    /// <summary>Of the first active view of the tree; 0 without one.</summary>
    public static int GetSortingOrder(this Node node) => node.AllBelow<View>().FirstOrDefault(IsWorldView)?.Order ?? 0;

    /// <summary>Moves the whole tree, so that its first view gets this order and all keep their distances.</summary>
    public static void SetSortingOrder(this Node node, int sortingOrder) => node.AddSortingOrder(sortingOrder - node.GetSortingOrder());

    /// <summary>Of the node alone: of its group, else of its sprite.</summary>
    public static void SetOwnSortingOrder(this Node? node, int sortingOrder)
    {
        if ((Sorted?)node?.Get<SortGroup>() is { } group) group.Order = sortingOrder;
        else if (node?.Get<SpriteView>() is { } sprite) sprite.Order = sortingOrder;
    }

    public static void GetMinMaxSortingOrder(this Node node, out int min, out int max)
    {
        var orders = FirstViews(node).Select(v => v.Order).DefaultIfEmpty().ToList();
        (min, max) = (orders.Min(), orders.Max());
    }

    public static int GetMinSortingOrder(this Node node)
    {
        node.GetMinMaxSortingOrder(out var min, out _);
        return min;
    }

    public static void AddSortingOrder(this Node node, int sortingOrder)
    {
        foreach (var view in FirstViews(node)) view.Order += sortingOrder;
    }

    /// <summary>Numbers the views of the tree one after another, and says which number comes next.</summary>
    public static void SetSortingOrder(this Node node, ref int sortingOrder, int step)
    {
        foreach (var view in FirstViews(node))
        {
            view.Order = sortingOrder;
            sortingOrder += step;
        }
    }

    /// <summary>The place of the tree's first sorting layer in the list.</summary>
    public static int GetSortingLayerIndex(this Node node) => FirstViews(node).FirstOrDefault() is { } view ? SortLayers.IndexOf(view.SortLayer) : 0;

    public static void SetSortingLayer(this Node node, string layerID)
    {
        foreach (var view in FirstViews(node)) view.SortLayer = layerID;
    }

    // One of each node, inactive ones included.
    private static List<View> FirstViews(Node node)
    {
        var views = new List<View>();
        node.TraverseAll(n =>
        {
            if (WorldLook(n) is { } view) views.Add(view);
        });
        return views;
    }
}
