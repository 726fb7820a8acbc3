namespace WildFive;

/// <summary>Lengths that hold for every body, in world units.</summary>
public static class Measures
{
    public const float TileWidth = 0.9f, TileHeight = TileWidth;
    public const float CollisionEps = 0.05f;     // edges this close touch
    public const float CollisionPadding = 0.05f; // the gap a body keeps to what it is pushed out of
}
