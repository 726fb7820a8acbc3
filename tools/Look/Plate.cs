using System.Numerics;

namespace WildFive.Look;

/// <summary>A plain rectangle around its node, in world units.</summary>
internal sealed class Plate(Vector2 size, string colour) : View
{
    public override void Draw(DrawList list) => list.Plain(Node.Matrix, Bounds.Around(default, size), Colour.Of(colour));
}
