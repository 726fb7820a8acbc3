/*
 * Lets callers read and change colour and opacity in one way, whatever a node draws with. The
 * static methods Get and GetRenderer choose an adapter by the components they find on the node.
 * Most adapters write straight to their view, material or emitter; DefaultColorAdapter holds
 * values of its own and reaches only what lies below. SetRGB and SetAlpha set values outright, and
 * the recursive form also passes them to the children, where the adapter supports it.
 * SetAlphaFactor instead scales a remembered opacity, so that repeated calls do not pile up,
 * except on sprites driven by an animation.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Colour and opacity of whatever a node draws with. A factor of 1 always brings back the opacity that it had when the adapter was made.</summary>
public abstract class ColorAdapter
{
    public abstract Node SceneObject { get; }

    public abstract Vector3 GetRGB();
    public abstract void SetRGB(Vector3 rgb, bool isRecursive = false);
    public abstract float GetAlpha();
    public abstract void SetAlpha(float a, bool isRecursive = false);
    public abstract void SetAlphaFactor(float factor);

    /// <summary>For the first thing that the node itself draws with; never none.</summary>
    public static ColorAdapter Get(Node node)
    {
        // The order decides for a node with several of these. Sprites and texts are views too, so
        // they are asked for before the general search through the views, which could otherwise
        // pick them up and handle them through their material.
        if (node.Get<SpriteView>() is { } sprite) return new SpriteRendererColorAdapter(sprite);
        if (node.Get<Emitter>() is { } particles) return new ParticleSystemColorAdapter(particles);
        if (node.Get<TextView>() is { } text) return new TextMeshRendererColorAdapter(text);
        if (node.All<View>().FirstOrDefault(ExtensionMethods.IsWorldView) is { } renderer) return new RendererColorAdapter(renderer);
        if (node.Get<Image>() is { } image) return new ImageColorAdapter(image);
        if (node.Get<Label>() is { } label) return new TextColorAdapter(label);
        return new DefaultColorAdapter(node);
    }

    /// <summary>None for a node that shows neither a sprite nor a mesh.</summary>
    public static ColorAdapter? GetRenderer(Node node) => node.Get<SpriteView>() is { } sprite
        ? new SpriteRendererColorAdapter(sprite)
        : node.All<View>().FirstOrDefault(ExtensionMethods.IsWorldView) is { } renderer ? new RendererColorAdapter(renderer) : null;
}

/// <summary>Views whose colour is their tint.</summary>
/// <param name="isAlone">Leaves the children alone, whatever is asked.</param>
public abstract class ViewColorAdapter(View view, bool isAlone = false) : ColorAdapter
{
    /// <summary>
    /// Read once, when the adapter is made, and not moved by SetAlpha: with 0.8 at the start,
    /// SetAlpha(0.2) and then SetAlphaFactor(0.5) give 0.4.
    /// </summary>
    private readonly float _startAlpha = view.Tint.A;

    public override Node SceneObject => view.Node;
    public override Vector3 GetRGB() => view.Tint.RGB();
    public override float GetAlpha() => view.Tint.A;

    public override void SetRGB(Vector3 rgb, bool isRecursive = false)
    {
        view.SetRGB(rgb);
        if (isRecursive && !isAlone) view.Node.SetRGBInChildren(rgb);
    }

    public override void SetAlpha(float a, bool isRecursive = false)
    {
        view.SetAlpha(a);
        if (isRecursive && !isAlone) view.Node.SetAlphaInChildren(a);
    }

    public override void SetAlphaFactor(float factor) => view.SetAlpha(_startAlpha * factor);
}

public sealed class TextMeshRendererColorAdapter(TextView textMesh) : ViewColorAdapter(textMesh);
public sealed class ImageColorAdapter(Image image) : ViewColorAdapter(image);
public sealed class TextColorAdapter(Label text) : ViewColorAdapter(text, isAlone: true);

/// <summary>Where an animation drives the opacity, a factor counts from what the animation has just set.</summary>
public sealed class SpriteRendererColorAdapter(SpriteView view) : ViewColorAdapter(view)
{
    /// <summary>
    /// Looked up only once, so Flags that join the node later have no effect on this adapter.
    /// </summary>
    private readonly bool _isDriven = view.Node.Get<Flags>() is { AlphaChangedByAnimation: true };

    public override void SetAlphaFactor(float factor)
    {
        // This scales the current value, so the animation has to write the opacity anew before
        // each call: 0.8 with factor 0.5 gives 0.4, and a second call without a new value gives
        // 0.2.
        if (_isDriven) SetAlpha(GetAlpha() * factor);
        else base.SetAlphaFactor(factor);
    }
}

/// <summary>Only a factor changes particles: it sets with which opacity they begin.</summary>
public sealed class ParticleSystemColorAdapter(Emitter emitter) : ColorAdapter
{
    /// <summary>
    /// Only a single start colour supplies its own opacity; in other modes factors count from 1.
    /// </summary>
    private readonly float _startAlpha = emitter.Spray.Colour is { Mode: StartColourMode.Colour } single ? single.Colour.A : 1;

    public override Node SceneObject => emitter.Node;
    public override Vector3 GetRGB() => emitter.Spray.Colour.Colour.RGB();
    public override float GetAlpha() => emitter.Spray.Colour.Colour.A;
    public override void SetRGB(Vector3 rgb, bool isRecursive = false) { }
    public override void SetAlpha(float a, bool isRecursive = false) { }
    /// <summary>
    /// The spray is replaced as a whole, with red, green and blue taken from its present colour.
    /// The opacity comes from the remembered start, so factors do not multiply up.
    /// </summary>
    public override void SetAlphaFactor(float factor) =>
        emitter.Spray = emitter.Spray with { Colour = emitter.Spray.Colour.Colour with { A = _startAlpha * factor } };
}

/// <summary>The colour of the material: its tint, when it has one.</summary>
public sealed class RendererColorAdapter : ColorAdapter
{
    private readonly View _renderer;
    private readonly Material? _tint;
    private readonly float _startAlpha;

    public RendererColorAdapter(View renderer)
    {
        _renderer = renderer;
        // Stays null when there is no material or it lacks a tint colour; the Colour property then
        // reads and writes through RendererHelper instead.
        _tint = renderer.Material is { } material && material.Has(Material.TintColour) ? material : null;
        // Has to come last, because GetAlpha reads through both fields set above.
        _startAlpha = GetAlpha();
    }

    public override Node SceneObject => _renderer.Node;

    private Colour Colour
    {
        get => _tint?.GetColour(Material.TintColour) ?? RendererHelper.GetColor(_renderer);
        set
        {
            if (_tint == null) RendererHelper.SetColor(_renderer, value);
            else _tint.Set(Material.TintColour, value);
        }
    }

    public override Vector3 GetRGB() => Colour.RGB();
    public override float GetAlpha() => Colour.A;

    public override void SetRGB(Vector3 rgb, bool isRecursive = false)
    {
        // The colour is written as a whole, so the present opacity is put back in.
        Colour = new(rgb.X, rgb.Y, rgb.Z, Colour.A);
        if (isRecursive) _renderer.Node.SetRGBInChildren(rgb);
    }

    public override void SetAlpha(float a, bool isRecursive = false)
    {
        Colour = Colour with { A = a };
        if (isRecursive) _renderer.Node.SetAlphaInChildren(a);
    }

    public override void SetAlphaFactor(float factor) => Colour = Colour with { A = _startAlpha * factor };
}

/// <summary>For a node that draws nothing itself: keeps a colour of its own, that of the first thing below it.</summary>
public sealed class DefaultColorAdapter : ColorAdapter
{
    private Vector3 _rgb;
    private float _a;

    public DefaultColorAdapter(Node node)
    {
        SceneObject = node;
        // Inactive views count too, so a tree that is still hidden gives its real colour. A sprite
        // is preferred, then a world view, then an image, then whatever comes first.
        var views = node.AllBelow<View>(inactive: true).ToList();
        var first = views.FirstOrDefault(v => v is SpriteView)
            ?? views.FirstOrDefault(ExtensionMethods.IsWorldView) ?? views.FirstOrDefault(v => v is Image) ?? views.FirstOrDefault();
        // This adapter serves only to read the colour once; later changes to that view are not
        // noticed. With nothing below, the values are white and fully opaque.
        var colour = first == null ? null : new RendererColorAdapter(first);
        (_rgb, _a) = (colour?.GetRGB() ?? Vector3.One, colour?.GetAlpha() ?? 1);
    }

    public override Node SceneObject { get; }
    public override Vector3 GetRGB() => _rgb;
    public override float GetAlpha() => _a;

    public override void SetRGB(Vector3 rgb, bool isRecursive = false)
    {
        // Without isRecursive only the remembered value changes, and nothing on the screen does.
        _rgb = rgb;
        if (isRecursive) SceneObject.SetRGBInChildren(rgb);
    }

    public override void SetAlpha(float a, bool isRecursive = false)
    {
        _a = a;
        if (isRecursive) SceneObject.SetAlphaInChildren(a);
    }

    /// <summary>
    /// Goes to the children without being asked and leaves _a as it is. Since SetAlpha does move
    /// _a, factors count from the last opacity set: after SetAlpha(0.5), a factor of 0.5 hands down
    /// 0.25, and 1 hands down 0.5.
    /// </summary>
    public override void SetAlphaFactor(float factor) => SceneObject.SetAlphaInChildren(_a * factor);
}
