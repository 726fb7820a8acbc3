using System.Numerics;

namespace WildFive;

/// <summary>A place for a foe who comes after the hero: in the picture, in nothing, and on ground that is at most some steps higher or lower.</summary>
public static class RoomBeside
{
    private const float Distance = 2.6f, ChestHeight = 0.5f, HalfWidth = 0.4f; // units; from the hero, and of the foe

    /// <param name="comingFrom">On this side it is looked for first.</param>
    public static Vector3? Find(Vector3 hero, float comingFrom)
    {
        var away = comingFrom < hero.X ? -Distance : Distance;
        foreach (var way in (ReadOnlySpan<float>)[away, -away, 1.5f * away, -1.5f * away])
            if (At(hero.X + way, hero) is { } place) return place;
        return null;
    }

    private static Vector3? At(float x, Vector3 hero)
    {
        const float steps = 3 * Configs.TileHeight;
        if (x < CameraManager.CameraLeft + Distance / 2 || x > CameraManager.CameraRight - Distance / 2) return null;
        if (Entity.GetPlatform(new(x, hero.Y + steps), new(x, hero.Y - steps)) is not { } ground || ground.Top() > hero.Y + steps) return null;
        var y = ground.Top();
        var chest = Math.Max(y, hero.Y) + ChestHeight;
        if (Entity.GetPlatform(new(hero.X, chest), new(x, chest)) != null) return null; // a wall between them
        var body = new Bounds(x - HalfWidth, y + Configs.CollisionEps, x + HalfWidth, y + ChestHeight);
        var count = Contacts.In(body, Cache.Colliders);
        for (var i = 0; i < count; i++)
            if (Cache.Colliders[i].IsObstacle() || Cache.Colliders[i].Node.Get<Soldier>() != null) return null;
        return hero with { X = x, Y = y };
    }
}
