/*
 * Ranks components by one number made of layer and order, and breaks ties with a counter that
 * grows with each creation. Setters and switching on or off only report to Views, which sorts
 * later by calling CompareTo.
 */
namespace WildFive.Engine;

/// <summary>What has a place in the order of the picture. Higher layer, then higher order, then later creation is on top.</summary>
public abstract class Sorted : Component
{
    private static long _made;

    private long _age = ++_made;
    private string _sortLayer = SortLayers.Default;
    private int _order;
    private long _layerKey;

    public string SortLayer
    {
        get => _sortLayer;
        set
        {
            if (_sortLayer == value) return;
            _sortLayer = value;
            // The order is added below this, so no int can cross into the next layer: layer 1 with
            // order -5 gives 4294967291, still above layer 0 with 2147483647.
            _layerKey = (long)SortLayers.IndexOf(value) << 32;
            Views.OrderChanged();
        }
    }

    public int Order
    {
        get => _order;
        set
        {
            if (_order == value) return;
            _order = value;
            Views.OrderChanged();
        }
    }

    internal int CompareTo(Sorted other)
    {
        var above = (_layerKey + _order).CompareTo(other._layerKey + other._order);
        return above != 0 ? above : _age.CompareTo(other._age);
    }

    private protected void BeYoungest() => _age = ++_made;

    protected override void SwitchedOn() => Views.Add(this);
    protected override void SwitchedOff() => Views.Remove(this);
}
