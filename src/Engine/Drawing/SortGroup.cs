namespace WildFive.Engine;

/// <summary>Sorts everything on its node and below it as one: nothing else gets in between.</summary>
public sealed class SortGroup : Sorted
{
    internal readonly List<Sorted> Members = [];

    public SortGroup(string sortLayer = SortLayers.Default, int order = 0)
    {
        SortLayer = sortLayer;
        Order = order;
    }
}
