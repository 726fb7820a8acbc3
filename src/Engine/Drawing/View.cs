namespace WildFive.Engine;

/// <summary>A component that draws. Higher layer, then higher order, then later creation is on top.</summary>
public abstract class View : Component
{
    private string _sortLayer = SortLayers.Default;
    private int _order;

    public Colour Tint { get; set; } = Colour.White;

    public string SortLayer
    {
        get => _sortLayer;
        set
        {
            _sortLayer = value;
            Views.OrderChanged();
        }
    }

    public int Order
    {
        get => _order;
        set
        {
            _order = value;
            Views.OrderChanged();
        }
    }

    internal long SortKey { get; set; }

    /// <summary>Adds this view's triangles, in world units.</summary>
    public abstract void Draw(DrawList list);

    protected override void SwitchedOn() => Views.Add(this);
    protected override void SwitchedOff() => Views.Remove(this);
}
