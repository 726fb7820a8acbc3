using System.Numerics;

namespace WildFive;

/// <summary>A background that goes part of the camera's way, and so seems far off. With factor 0 an axis stays where it is.</summary>
public sealed class Parallax(Vector2 factor) : Component
{
    private Vector2 _targetStart, _start;

    public Parallax() : this(Vector2.One) { }

    public Node Target { get; set; } = null!; // set by the camera

    /// <summary>How much more than usual the camera sees. What is far off seems as large as ever, and fills the picture.</summary>
    public float Zoom { private get; set; } = 1;

    public void OnInit() => (_targetStart, _start) = (At(Target), At(Node));

    public void OnUpdate()
    {
        var (eye, now) = (At(Target), Node.Position);
        var place = eye + (_start + (eye - _targetStart) * factor - eye) * Zoom;
        Node.Scale = new(Zoom);
        Node.Position = new(factor.X == 0 ? now.X : place.X, factor.Y == 0 ? now.Y : place.Y, now.Z);
    }

    private static Vector2 At(Node node) => new(node.Position.X, node.Position.Y);
}
