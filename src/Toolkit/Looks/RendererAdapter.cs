namespace WildFive;

/// <summary>Sorting layer, by its place in the list, and order of a view, of a group, or of a whole tree at once.</summary>
public abstract class RendererAdapter
{
    public abstract int SortingLayerIndex { get; set; }
    public abstract int SortingOrder { get; set; }

    /// <summary>Of one node: its strip, else its group, else its first view; none when it has nothing of that.</summary>
    public static RendererAdapter? GetRendererAdapter(Node node)
    {
        var sorted = node.Get<MeshBehaviour2>() ?? (Sorted?)node.Get<SortGroup>() ?? node.All<View>().FirstOrDefault(ExtensionMethods.IsWorldView);
        return sorted == null ? null : new SortedAdapter(sorted);
    }

    /// <summary>Of a whole tree. What lies below a group moves with it.</summary>
    public static RendererAdapter? Get(Node node)
    {
        if (node.Children.Count == 0) return GetRendererAdapter(node);
        var found = new List<RendererAdapter>();
        node.TraverseChildren(n =>
        {
            var group = n.Get<SortGroup>();
            if ((group == null ? GetRendererAdapter(n) : new SortedAdapter(group)) is { } adapter) found.Add(adapter);
            return group == null;
        });
        return Join(found);
    }

    public static RendererAdapter? Get(IReadOnlyList<Node> nodes) =>
        nodes.Count == 1 ? GetRendererAdapter(nodes[0]) : Join(nodes.Select(GetRendererAdapter).OfType<RendererAdapter>().ToList());

    private static RendererAdapter? Join(List<RendererAdapter> adapters) => adapters.Count switch
    {
        0 => null,
        1 => adapters[0],
        _ => new CompositeRendererAdapter(adapters),
    };

    /// <summary>What has been destroyed reads as 0.</summary>
    public sealed class SortedAdapter(Sorted target) : RendererAdapter
    {
        public override int SortingLayerIndex
        {
            get => target.Exists() ? SortLayers.IndexOf(target.SortLayer) : 0;
            set
            {
                if (target.Exists()) target.SortLayer = SortLayers.All[Math.Clamp(value, 0, SortLayers.All.Count - 1)];
            }
        }

        public override int SortingOrder
        {
            get => target.Exists() ? target.Order : 0;
            set
            {
                if (target.Exists()) target.Order = value;
            }
        }
    }

    /// <summary>Moves all by the same difference; the topmost lands on the order that is asked for.</summary>
    public sealed class CompositeRendererAdapter(List<RendererAdapter> rendererAdapters) : RendererAdapter
    {
        private int _sortingLayerIndex = rendererAdapters.Max(a => a.SortingLayerIndex), _sortingOrder = rendererAdapters.Max(a => a.SortingOrder);

        public override int SortingLayerIndex
        {
            get => _sortingLayerIndex;
            set
            {
                if (_sortingLayerIndex == value) return;
                _sortingLayerIndex = value;
                foreach (var adapter in rendererAdapters) adapter.SortingLayerIndex = value;
            }
        }

        public override int SortingOrder
        {
            get => _sortingOrder;
            set
            {
                var shift = value - _sortingOrder;
                if (shift == 0) return;
                _sortingOrder = value;
                foreach (var adapter in rendererAdapters) adapter.SortingOrder += shift;
            }
        }

        public override string ToString() => string.Join(", ", rendererAdapters);
    }
}
