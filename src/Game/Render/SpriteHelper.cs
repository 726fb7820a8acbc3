using System.Numerics;

namespace WildFive;

/// <summary>Measures of a sprite in world units.</summary>
public static class SpriteHelper
{
    /// <summary>The scale that stretches it to a size.</summary>
    public static Vector2 GetScale(Sprite sprite, float targetWidth, float targetHeight) => new Vector2(targetWidth, targetHeight) / sprite.Size;

    /// <summary>Its box when its pivot lies at a place.</summary>
    public static Bounds GetAABB(Sprite sprite, Vector3 position)
    {
        var low = new Vector2(position.X, position.Y) - sprite.Pivot * sprite.Size;
        return new(low.X, low.Y, low.X + sprite.Size.X, low.Y + sprite.Size.Y);
    }

    /// <summary>How far it reaches from its pivot to each side.</summary>
    public static void GetExtends(Sprite sprite, out float left, out float top, out float right, out float bottom)
    {
        var box = GetAABB(sprite, Vector3.Zero);
        (left, top, right, bottom) = (-box.Left, box.Top, box.Right, -box.Bottom);
    }

    /// <summary>As shares of its size, from the lower left.</summary>
    public static Vector2 GetPivot(Sprite sprite) => sprite.Pivot;
}
