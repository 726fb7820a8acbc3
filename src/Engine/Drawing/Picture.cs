namespace WildFive.Engine;

/// <summary>A texture painted by code. Pixels count from the lower left; what was changed is there the next time it is drawn.</summary>
public sealed class Picture : Texture
{
    private readonly Colour[] _pixels;

    /// <summary>Fully transparent, when no colour is given.</summary>
    public Picture(int width, int height, Colour? colour = null) : base(width, height)
    {
        _pixels = new Colour[width * height];
        Array.Fill(_pixels, colour ?? default);
    }

    public Colour this[int x, int y]
    {
        get => _pixels[y * Width + x];
        set
        {
            _pixels[y * Width + x] = value;
            Version++;
        }
    }

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; } = 1;

    /// <summary>The pixels of a sprite, to be read or painted on. It reads the whole page from its file: nothing for a running game.</summary>
    public static Picture Of(Sprite sprite)
    {
        var area = sprite.Rectangle;
        var copy = new Picture((int)area.Width, (int)area.Height);
        if (sprite.Texture is not AtlasPage page) return copy;
        var pixels = Qoi.Read(File.ReadAllBytes(Path.Combine(Atlas.Current.Folder, page.File)));
        for (var y = 0; y < copy.Height; y++)
            for (var x = 0; x < copy.Width; x++)
                copy[x, y] = Divided(pixels[(page.Height - 1 - (int)area.Bottom - y) * page.Width + (int)area.Left + x]);
        return copy;
    }

    /// <summary>For the graphics card: from the top, colours multiplied by their opacity.</summary>
    public uint[] Multiplied()
    {
        var pixels = new uint[_pixels.Length];
        for (var i = 0; i < pixels.Length; i++)
        {
            var c = _pixels[(Height - 1 - i / Width) * Width + i % Width];
            pixels[i] = new Colour(c.R * c.A, c.G * c.A, c.B * c.A, c.A).Packed;
        }
        return pixels;
    }

    private static Colour Divided(uint pixel)
    {
        var alpha = pixel >> 24;
        return alpha == 0 ? default : new((pixel & 255) / (float)alpha, (pixel >> 8 & 255) / (float)alpha, (pixel >> 16 & 255) / (float)alpha, alpha / 255f);
    }
}
