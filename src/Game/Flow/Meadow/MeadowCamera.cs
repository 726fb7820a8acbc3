using System.Numerics;

namespace WildFive;

/// <summary>Keeps the hero in the picture and the picture inside the meadow.</summary>
public sealed class MeadowCamera(Node hero, float left, float right) : Component
{
    private const float Haste = 5; // share of the way that is made up in a second

    protected override void Step()
    {
        var half = Camera.UsualHalfHeight * Camera.Aspect;
        var x = Math.Clamp(hero.Position.X + hero.Scale.X * 1.5f, left + half, right - half);
        Node.Position += new Vector3((x - Node.Position.X) * Math.Min(1, Haste * Clock.Delta), 0, 0);
    }
}

/// <summary>A background that follows the camera part of its way, and so seems far off.</summary>
public sealed class MeadowLayer(float follow, float width) : Component
{
    protected override void Step()
    {
        var camera = Camera.Main!.Node.Position.X;
        var shift = camera * (1 - follow) % width;
        Node.Position = Node.Position with { X = camera - shift - 1.5f * width };
    }
}
