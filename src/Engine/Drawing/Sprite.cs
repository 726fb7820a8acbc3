using System.Numerics;

namespace WildFive.Engine;

/// <summary>A picture by its name. Made before or after the atlas is read; its measures come from there.</summary>
public sealed class Sprite(string name)
{
    private AtlasPart? _part;
    private float _unitsOfDrawing = 1; // in a world unit; a part of a figure has those of the figure

    public string Name => name;

    /// <summary>In world units.</summary>
    public Vector2 Size => new Vector2(Part.Width, Part.Height) / PixelsPerUnit;

    /// <summary>The point that lies on the node, as shares of the size from the lower left.</summary>
    public Vector2 Pivot => Part.Width == 0 ? default : new(Part.Pivot.X / Part.Width, 1 - Part.Pivot.Y / Part.Height);

    public float PixelsPerUnit => Part.PixelsPerUnit * _unitsOfDrawing;

    /// <summary>The texture it lies on; none when there is no such picture.</summary>
    public Texture? Texture => Part.Texture;

    /// <summary>Its place on the texture, in pixels from the lower left.</summary>
    public Bounds Rectangle =>
        Texture is { } texture ? new(Part.X, texture.Height - Part.Y - Part.Height, Part.X + Part.Width, texture.Height - Part.Y) : default;

    /// <summary>What keeps its size when the picture is stretched, in pixels from each edge.</summary>
    public Bounds Border => Part.Border;

    internal AtlasPart Part => _part is { } part && part.Atlas == Atlas.Current ? part : Find();

    public override string ToString() => name;

    private AtlasPart Find()
    {
        _unitsOfDrawing = name.IndexOf('/') is > 0 and var end ? Rig.Of(name[..end])?.Scale ?? 1 : 1;
        return _part = Atlas.Current.Part(name);
    }
}
