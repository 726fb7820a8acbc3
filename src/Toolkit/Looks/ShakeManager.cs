/*
 * Steps the running shakes together and gives the caller the sum of their movements in this step,
 * not a position. Finished shakers return to the pool and leave the list. Clear, which also runs
 * on World.Cleared, empties both.
 */
using System.Numerics;

namespace WildFive;

/// <summary>All shakes that run; their movements add up. They run on real time, but stand still in a pause.</summary>
public static class ShakeManager
{
    private static readonly List<Shaker> Shakers = [];

    static ShakeManager() => World.Cleared += Clear;

    public static void Shake(float radius, float speed, float duration) => Shakers.Add(Shaker.Create(radius, speed, duration));
    public static void Shake(Vector3 dir, float length, float elasticLength, float speed) => Shakers.Add(Shaker.Create(dir, length, elasticLength, speed));

    public static bool IsFinished()
    {
        foreach (var shaker in Shakers)
            if (!shaker.Finished) return false;
        return true;
    }

    /// <returns>Whether anything moved.</returns>
    public static bool Update(out float deltaX, out float deltaY)
    {
        deltaX = deltaY = 0;
        if (Shakers.Count == 0 || Clock.Scale == 0) return false;
        // Backwards, because RemoveAt shifts down only entries that have had their update.
        for (var i = Shakers.Count - 1; i >= 0; i--)
        {
            Shakers[i].Update(Clock.RealDelta, out var dx, out var dy);
            deltaX += dx;
            deltaY += dy;
            // The last step is already in the sum, so removing the shaker here doesn't lose its
            // way back.
            if (!Shakers[i].Finished) continue;
            Shakers[i].ReturnToPool();
            Shakers.RemoveAt(i);
        }
        return deltaX != 0 || deltaY != 0;
    }

    public static void Stop()
    {
        // They stay in the list until Update has brought them to the centre.
        foreach (var shaker in Shakers) shaker.Stop();
    }

    public static void Clear()
    {
        Shakers.Clear();
        Shaker.ClearPool();
    }
}
