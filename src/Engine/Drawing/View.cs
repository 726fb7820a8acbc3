namespace WildFive.Engine;

/// <summary>A component that draws.</summary>
public abstract class View : Sorted
{
    private Material? _material;

    public Colour Tint { get; set; } = Colour.White;

    /// <summary>The view's own copy of the material it was given, or the very same when that one is shared.</summary>
    public Material? Material
    {
        get => _material;
        set => _material = value?.ForOneView();
    }

    /// <summary>A view that looks the same and stays so, whatever becomes of this one.</summary>
    internal virtual View Still()
    {
        var still = (View)Again();
        still.BeYoungest();
        still.Material = _material;
        return still;
    }

    /// <summary>Shown only where a <see cref="Mask"/> lies.</summary>
    public bool OnlyInMasks { get; set; }

    /// <summary>Adds this view's triangles, in world units.</summary>
    public abstract void Draw(DrawList list);

    /// <summary>With the opacity of all groups above.</summary>
    internal virtual void Draw(DrawList list, float alpha)
    {
        Tint = Tint with { A = Tint.A * alpha };
        Draw(list);
    }

    /// <summary>Draws it as it is now. A broken one is named, and the next one is still seen.</summary>
    internal void Show(DrawList list, float alpha)
    {
        var tint = Tint;
        try
        {
            Draw(list, alpha);
        }
        catch (Exception fault)
        {
            Log.Fault(this, fault);
        }
        Tint = tint;
    }
}
