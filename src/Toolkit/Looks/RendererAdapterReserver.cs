/*
 * Takes the sorting order of an adapter for one node or a list of nodes at construction, so that
 * ResetSortingOrder can restore it after later changes.
 */
namespace WildFive;

/// <summary>Lifts a tree in the picture for a while and puts it back.</summary>
public sealed class RendererAdapterReserver
{
    private readonly RendererAdapter? _rendererAdapter;
    private readonly int _sortingOrder;

    public RendererAdapterReserver(Node node) : this(RendererAdapter.Get(node)) { }
    public RendererAdapterReserver(IReadOnlyList<Node> nodes) : this(RendererAdapter.Get(nodes)) { }

    /// <summary>
    /// Without an adapter, 0 is kept but goes nowhere, as SetSortingOrder then does nothing.
    /// </summary>
    private RendererAdapterReserver(RendererAdapter? adapter) => (_rendererAdapter, _sortingOrder) = (adapter, adapter?.SortingOrder ?? 0);

    public void SetSortingOrder(int sortingOrder)
    {
        if (_rendererAdapter != null) _rendererAdapter.SortingOrder = sortingOrder;
    }

    public void ResetSortingOrder() => SetSortingOrder(_sortingOrder);
}
