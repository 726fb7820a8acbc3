namespace WildFive;

/// <summary>Tints a whole figure.</summary>
public sealed class ColorComponent
{
    private View[] _spriteRenderers = [];

    public Colour Color
    {
        get => _spriteRenderers.Length > 0 ? _spriteRenderers[0].Tint : Colour.White;
        set
        {
            foreach (var view in _spriteRenderers) view.Tint = value;
        }
    }

    /// <summary>Sprites and rigs below a node, and the rig of the node itself.</summary>
    public void Construct(Node owner) =>
        _spriteRenderers =
        [
            .. owner.AllBelow<View>(inactive: true).Where(view => view is RigView || (view is SpriteView && view.Node != owner))
            .Where(view => view.Node.Get<EntityShadow>() == null),
        ];

    public void SetRGBOnly(Colour color)
    {
        foreach (var view in _spriteRenderers) view.Tint = color with { A = view.Tint.A };
    }
}
