using System.Numerics;

namespace WildFive;

/// <summary>A background that goes part of the camera's way, and so seems far off. With factor 0 an axis stays where it is.</summary>
public sealed class Parallax(Vector2 factor) : Component
{
    private Vector2 _targetStart, _start;

    public Parallax() : this(Vector2.One) { }

    public Node Target { get; set; } = null!; // set by the camera

    public void OnInit() => (_targetStart, _start) = (At(Target), At(Node));

    public void OnUpdate()
    {
        var place = _start + (At(Target) - _targetStart) * factor;
        var now = Node.Position;
        Node.Position = new(factor.X == 0 ? now.X : place.X, factor.Y == 0 ? now.Y : place.Y, now.Z);
    }

    private static Vector2 At(Node node) => new(node.Position.X, node.Position.Y);
}
