using System.Numerics;

namespace WildFive.Engine;

/// <summary>Shows the part of the world around its node, always 16:9.</summary>
public sealed class Camera : Component
{
    public const float Aspect = 16f / 9;

    public static Camera? Main { get; private set; }

    public float HalfHeight { get; set; } = 5.4f; // world units

    public Bounds Sight => Bounds.Around(new(Node.Position.X, Node.Position.Y), new(2 * HalfHeight * Aspect, 2 * HalfHeight));

    internal Matrix4x4 Projection
    {
        get
        {
            var sight = Sight;
            return Matrix4x4.CreateOrthographicOffCenter(sight.Left, sight.Right, sight.Bottom, sight.Top, -1, 1);
        }
    }

    protected override void SwitchedOn() => Main = this;

    protected override void SwitchedOff()
    {
        if (Main == this) Main = null;
    }
}
