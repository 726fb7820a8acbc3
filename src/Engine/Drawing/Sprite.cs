using System.Numerics;

namespace WildFive.Engine;

/// <summary>A picture by its name. Made before or after the atlas is read; its measures come from there.</summary>
public sealed class Sprite(string name)
{
    private AtlasPart? _part;

    public string Name => name;

    /// <summary>In world units.</summary>
    public Vector2 Size => new Vector2(Part.Width, Part.Height) / Part.PixelsPerUnit;

    internal AtlasPart Part => _part is { } part && part.Atlas == Atlas.Current ? part : _part = Atlas.Current.Part(name);

    public override string ToString() => name;
}
