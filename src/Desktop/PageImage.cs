using Raylib_cs;
using WildFive.Engine;

namespace WildFive.Desktop;

/// <summary>A page of the atlas on its way from the disk to the graphics card.</summary>
internal static unsafe class PageImage
{
    /// <summary>Any thread may do this.</summary>
    public static Raylib_cs.Image Read(string file, AtlasPage page)
    {
        var image = Raylib.LoadImage(file);
        if (image.Data == null) image = Raylib.GenImageColor(1, 1, Color.Blank); // the first scene tells the player what is missing
        if (page.IsGrey) Raylib.ImageFormat(ref image, PixelFormat.UncompressedGrayscale);
        if (!page.Repeats) AddSmallerSizes(ref image, page.IsGrey ? 1 : 4);
        return image;
    }

    /// <summary>Only the window's thread may do this.</summary>
    public static Texture2D Load(AtlasPage page, Raylib_cs.Image image)
    {
        var texture = Raylib.LoadTextureFromImage(image);
        Raylib.UnloadImage(image);
        // Backgrounds fill most of the picture and are soft anyway: the simple filter saves a third of a frame where there is no graphics card.
        Raylib.SetTextureFilter(texture, page.Repeats ? TextureFilter.Bilinear : TextureFilter.Trilinear);
        Raylib.SetTextureWrap(texture, TextureWrap.Clamp);
        if (page.Repeats) Rlgl.TextureParameters(texture.Id, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_REPEAT);
        return texture;
    }

    // Behind the picture itself, down to a single pixel. The graphics library would make them too, but one page after another.
    private static void AddSmallerSizes(ref Raylib_cs.Image image, int pixel)
    {
        var (width, height) = (image.Width, image.Height);
        image.Data = Raylib.MemRealloc(image.Data, (uint)((width * height * 4L / 3 + width + height) * pixel));
        for (var from = (byte*)image.Data; width > 1 || height > 1; image.Mipmaps++)
        {
            var (size, half) = (width * height * pixel, Halving.Of(width, height));
            Halving.Write(new(from, size), width, height, pixel, new(from + size, half.Width * half.Height * pixel));
            from += size;
            (width, height) = half;
        }
    }
}
