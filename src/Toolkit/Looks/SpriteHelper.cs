using System.Numerics;

namespace WildFive;

/// <summary>Measures of a sprite, in world units, and its place on its texture, from 0 to 1.</summary>
public static class SpriteHelper
{
    public static string GetName(Sprite? sprite) => sprite?.Name ?? "(None)";

    public static float GetWidth(Sprite sprite) => sprite.Size.X;
    public static float GetHeight(Sprite sprite) => sprite.Size.Y;
    public static void GetSize(Sprite sprite, out float width, out float height) => (width, height) = (sprite.Size.X, sprite.Size.Y);

    /// <summary>The edges that keep their size when the sprite is stretched.</summary>
    public static float GetBorderLeft(Sprite sprite) => sprite.Border.Left / sprite.PixelsPerUnit;
    public static float GetBorderBottom(Sprite sprite) => sprite.Border.Bottom / sprite.PixelsPerUnit;
    public static float GetBorderRight(Sprite sprite) => sprite.Border.Right / sprite.PixelsPerUnit;
    public static float GetBorderTop(Sprite sprite) => sprite.Border.Top / sprite.PixelsPerUnit;

    /// <summary>What lies between them.</summary>
    public static float GetInnerWidth(Sprite sprite) => sprite.Size.X - GetBorderLeft(sprite) - GetBorderRight(sprite);
    public static float GetInnerHeight(Sprite sprite) => sprite.Size.Y - GetBorderBottom(sprite) - GetBorderTop(sprite);
    public static void GetInnerSize(Sprite sprite, out float width, out float height) => (width, height) = (GetInnerWidth(sprite), GetInnerHeight(sprite));

    /// <summary>How far it reaches from its pivot.</summary>
    public static float GetLeftExtent(Sprite sprite) => sprite.Pivot.X * sprite.Size.X;
    public static float GetRightExtent(Sprite sprite) => sprite.Size.X - GetLeftExtent(sprite);
    public static float GetBottomExtent(Sprite sprite) => sprite.Pivot.Y * sprite.Size.Y;
    public static float GetTopExtent(Sprite sprite) => sprite.Size.Y - GetBottomExtent(sprite);

    public static void GetExtends(Sprite sprite, out float left, out float top, out float right, out float bottom) =>
        (left, top, right, bottom) = (GetLeftExtent(sprite), GetTopExtent(sprite), GetRightExtent(sprite), GetBottomExtent(sprite));

    /// <summary>Its box when its pivot lies at a place.</summary>
    public static Bounds GetAABB(Sprite sprite, Vector3 position) => new(position.X - GetLeftExtent(sprite), position.Y - GetBottomExtent(sprite),
        position.X + GetRightExtent(sprite), position.Y + GetTopExtent(sprite));

    /// <summary>As shares of its size, from the lower left.</summary>
    public static Vector2 GetPivot(Sprite sprite) => sprite.Pivot;

    /// <summary>The scale that stretches it to a size.</summary>
    public static Vector2 GetScale(Sprite sprite, float targetWidth, float targetHeight) => new Vector2(targetWidth, targetHeight) / sprite.Size;

    /// <summary>Empty for a sprite without a texture.</summary>
    public static Bounds GetUVs(Sprite sprite) => OnTexture(sprite, sprite.Rectangle);

    /// <summary>The same without its borders.</summary>
    public static Bounds GetInnerUVs(Sprite sprite)
    {
        var (all, border) = (sprite.Rectangle, sprite.Border);
        return OnTexture(sprite, new(all.Left + border.Left, all.Bottom + border.Bottom, all.Right - border.Right, all.Top - border.Top));
    }

    private static Bounds OnTexture(Sprite sprite, Bounds pixels) => sprite.Texture is { } texture
        ? new(pixels.Left / texture.Width, pixels.Bottom / texture.Height, pixels.Right / texture.Width, pixels.Top / texture.Height)
        : default;
}
