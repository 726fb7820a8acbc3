using System.Numerics;

namespace WildFive;

// Colour and opacity, of one view or of a whole tree. Setting red, green and blue keeps the opacity, and the other way round.
public static partial class ExtensionMethods
{
    public static Vector3 RGB(this Colour colour) => new(colour.R, colour.G, colour.B);
    public static Colour Semitransparent(this Colour colour) => colour with { A = colour.A / 2 };
    public static Colour Transparent(this Colour colour, float a) => colour with { A = a };
    public static Colour Reverse(this Colour colour) => new(1 - colour.R, 1 - colour.G, 1 - colour.B, colour.A);

    public static void SetAlpha(this View view, float alpha) => RendererHelper.SetAlpha(view, alpha);
    public static void SetRGB(this View view, Vector3 rgb) => RendererHelper.SetRGB(view, rgb);
    public static void SetRGB(this Image image, Colour rgb) => RendererHelper.SetRGB(image, rgb.RGB());

    public static void SetLocked(this Image image, bool locked) => image.Material = locked ? MaterialFactory.UILocked : null;
    public static void SetEnabled(this Image image, bool enabled) => image.Material = enabled ? null : MaterialFactory.UIDisabled;

    /// <summary>Colours that change over time or vary between two stay as they are.</summary>
    public static void SetStartColor(this Emitter emitter, Colour colour)
    {
        var start = emitter.Spray.Colour;
        if (start.Mode == StartColourMode.Colour) emitter.Spray = emitter.Spray with { Colour = colour };
        else if (start is { Mode: StartColourMode.RandomColour, Gradient: { } gradient })
            emitter.Spray = emitter.Spray with
            {
                Colour = start with { Gradient = new(gradient.Colours.Select(key => key with { Colour = colour }).ToArray(), gradient.Alphas) },
            };
    }

    public static void SetEmissionEnabled(this Emitter emitter, bool enabled) => emitter.Emits = enabled;

    public static void SetRGB(this Node node, Vector3 rgb, bool isRecursive = false)
    {
        if (OwnLook(node) is { } view) RendererHelper.SetRGB(view, rgb);
        if (isRecursive) node.SetRGBInChildren(rgb);
    }

    public static void SetAlpha(this Node node, float a, bool isRecursive = false)
    {
        if (OwnLook(node) is { } view) RendererHelper.SetAlpha(view, a);
        if (isRecursive) node.SetAlphaInChildren(a);
    }

    /// <summary>Everything below, but not the node itself.</summary>
    public static void SetRGBInChildren(this Node node, Vector3 rgb)
    {
        foreach (var child in node.Children) child.SetRGB(rgb, true);
    }

    public static void SetAlphaInChildren(this Node node, float a)
    {
        foreach (var child in node.Children) child.SetAlpha(a, true);
    }

    /// <summary>Of the first active sprite in the tree, else of the first figure, else white.</summary>
    public static Colour GetColor(this Node node) => node.Below<SpriteView>()?.Tint ?? node.Below<RigView>()?.Tint ?? Colour.White;

    /// <summary>On all active sprites and figures of the tree.</summary>
    public static void SetColor(this Node node, Colour colour)
    {
        foreach (var view in node.AllBelow<View>())
            if (view is SpriteView or RigView) view.Tint = colour;
    }

    /// <summary>Of the first thing that is drawn in the tree, active or not, else white.</summary>
    public static Colour GetColorOfAll(this Node node) => FirstViews(node) is [var view, ..] ? RendererHelper.GetColor(view) : Colour.White;

    public static void SetColorOfAll(this Node node, Colour colour) => node.TraverseAll(n =>
    {
        if (WorldLook(n) is { } view) RendererHelper.SetColor(view, colour);
    });

    /// <summary>Each image keeps its own opacity.</summary>
    public static void SetUIColor(this Node node, Colour colour)
    {
        foreach (var image in node.AllBelow<Image>(inactive: true)) image.SetRGB(colour);
    }

    public static void SetSprite(this Node node, Sprite? sprite)
    {
        if (node.Get<SpriteView>() is { } view) view.Sprite = sprite;
    }

    public static Sprite? GetSprite(this Node? node, bool includeInactive = false) => node?.Below<SpriteView>(includeInactive)?.Sprite;

    /// <summary>One for each node that has a sprite or particles; a sprite goes before particles.</summary>
    public static List<ColorAdapter> GetColorAdapters(this Node node, RendererType rendererType)
    {
        var adapters = new List<ColorAdapter>();
        node.TraverseAll(n =>
        {
            if (rendererType.HasFlag(RendererType.SpriteRenderer) && n.Get<SpriteView>() is { } sprite) adapters.Add(new SpriteRendererColorAdapter(sprite));
            else if (rendererType.HasFlag(RendererType.ParticleSytem) && n.Get<Emitter>() is { } particles)
                adapters.Add(new ParticleSystemColorAdapter(particles));
        });
        return adapters;
    }

    public static ColorAdapter2? GetColorAdapter(this Node node) => node.Get<SpriteView>() is { } sprite
        ? new SpriteRendererColorAdapter2(sprite)
        : WorldLook(node) is { } renderer ? new RendererColorAdapter2(renderer) : null;

    public static ColorController GetColorController(this Node node)
    {
        var adapters = new List<ColorAdapter2>();
        node.TraverseAll(n =>
        {
            if (n.GetColorAdapter() is { } adapter) adapters.Add(adapter);
        });
        return new(adapters);
    }

    private static View? OwnLook(Node node) => WorldLook(node) ?? node.Get<Image>() as View ?? node.Get<Label>();

    // Of all that one node draws, a sprite comes first, then a figure.
    private static View? WorldLook(Node node) => node.Get<SpriteView>() ?? node.Get<RigView>() as View ?? node.All<View>().FirstOrDefault(IsWorldView);

    internal static bool IsWorldView(View view) => view is not (WidgetView or Canvas);
}
