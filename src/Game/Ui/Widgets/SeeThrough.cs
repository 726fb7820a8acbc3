namespace WildFive;

/// <summary>Lies over a stage, and grows pale while the hero or a foe is behind it.</summary>
public sealed class SeeThrough(Group group) : Component
{
    private const float Pale = 0.35f, FadeTime = 0.2f; // s
    private const int Bodies = 1 << Layers.Player | 1 << Layers.Enemy;

    protected override void Frame()
    {
        var box = ((Widget)Node).Rectangle;
        var (low, high) = (Node.ToWorld(new(box.Left, box.Bottom)), Node.ToWorld(new(box.Right, box.Top)));
        var isInTheWay = Contacts.In(new(low.X, low.Y, high.X, high.Y), Cache.Colliders, Bodies) > 0;
        group.Alpha = Math.Clamp(group.Alpha + (isInTheWay ? -1 : 1) * Clock.RealDelta / FadeTime, Pale, 1);
    }
}
