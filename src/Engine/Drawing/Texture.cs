namespace WildFive.Engine;

/// <summary>Pixels on the graphics card: a page of the atlas, or a <see cref="Picture"/> that code has painted.</summary>
public abstract class Texture(int width, int height, bool repeats = false, Shade shade = Shade.Picture)
{
    public int Width => width;
    public int Height => height;

    /// <summary>Beyond its left and right edge it begins again, so it can scroll.</summary>
    public bool Repeats => repeats;

    internal Shade Shade => shade;
}
