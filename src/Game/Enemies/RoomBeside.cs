using System.Numerics;

namespace WildFive;

/// <summary>A place for a foe who appears near the hero: in the picture, in nothing, and on ground that is at most some steps higher or lower.</summary>
public static class RoomBeside
{
    public const float Distance = 2.6f; // units from the hero

    private const float ChestHeight = 0.5f, HalfWidth = 0.4f; // units

    /// <param name="comingFrom">On this side it is looked for first.</param>
    /// <param name="near">On his ground. No wall stands between here and the place.</param>
    public static Vector3? Find(float heroX, float comingFrom, Vector3 near, bool flies)
    {
        var away = comingFrom < heroX ? -Distance : Distance;
        foreach (var way in (ReadOnlySpan<float>)[away, -away, 1.5f * away, -1.5f * away])
            if (At(heroX + way, near, flies) is { } place) return place;
        return null;
    }

    private static Vector3? At(float x, Vector3 near, bool flies)
    {
        const float steps = 3 * Configs.TileHeight;
        if (x < CameraManager.CameraLeft + Distance / 2 || x > CameraManager.CameraRight - Distance / 2) return null;
        var y = near.Y;
        if (!flies)
        {
            if (Entity.GetPlatform(new(x, y + steps), new(x, y - steps)) is not { } ground || ground.Top() > y + steps) return null;
            y = ground.Top();
        }
        var chest = Math.Max(y, near.Y) + ChestHeight;
        if (Entity.GetPlatform(new(near.X, chest), new(x, chest)) != null) return null;
        var body = new Bounds(x - HalfWidth, y + Configs.CollisionEps, x + HalfWidth, y + ChestHeight);
        var count = Contacts.In(body, Cache.Colliders);
        for (var i = 0; i < count; i++)
            if (Cache.Colliders[i].IsObstacle()) return null;
        return near with { X = x, Y = y };
    }
}
