using System.Numerics;

namespace WildFive.Engine;

/// <summary>The inside of the window. The picture lies in its middle, always 16:9.</summary>
public static class Screen
{
    private const float UsualDotsPerInch = 96;

    static Screen() => Reset();

    /// <summary>In pixels.</summary>
    public static Vector2 Size { get; private set; }

    /// <summary>Of the monitor; a common value when the monitor does not tell.</summary>
    public static float DotsPerInch { get; set => field = value > 0 ? value : UsualDotsPerInch; }

    /// <summary>The size of the picture, in pixels.</summary>
    public static Vector2 Picture => Vector2.Min(Size, new(Size.Y * Camera.Aspect, Size.X / Camera.Aspect));

    public static void Resize(int width, int height)
    {
        if (width > 0 && height > 0) Size = new(width, height);
    }

    /// <summary>Whether a pixel lies in the picture, not in the bars beside it.</summary>
    internal static bool Shows(Vector2 pixel)
    {
        var place = Vector2.Abs(ToPicture(pixel));
        return place is { X: <= 1, Y: <= 1 };
    }

    /// <summary>From pixels, counted from the upper left corner, to the picture: -1 to 1, y up.</summary>
    internal static Vector2 ToPicture(Vector2 pixel) => (2 * pixel - Size) / Picture * new Vector2(1, -1);

    internal static Vector2 ToPixel(Vector2 point) => (point * new Vector2(1, -1) * Picture + Size) / 2;

    internal static void Reset() => (Size, DotsPerInch) = (new(1920, 1080), UsualDotsPerInch);
}
