using System.Numerics;

namespace WildFive;

/// <summary>A background that goes part of the camera's way, and so seems far off. With factor 0 an axis stays where it is.</summary>
public sealed class Parallax(Vector2 factor) : Component
{
    private Vector2 _targetStart, _start, _eye;

    public Parallax() : this(Vector2.One) { }

    public Node Target { get; set; } = null!; // set by the camera

    /// <summary>How much more than usual the camera sees. What is far off seems as large as ever, and fills the picture.</summary>
    public float Zoom { private get; set; } = 1;

    public void OnInit() => (_targetStart, _start, _eye) = (At(Target), At(Node), At(Target));

    public void OnUpdate()
    {
        Node.Scale = new(Zoom);
        Node.PutDown(PlaceFor(_eye)); // a zoom counts at once, and only the eye's way is drawn between two steps
        _eye = At(Target);
        Node.Position = PlaceFor(_eye);
    }

    private Vector3 PlaceFor(Vector2 eye)
    {
        var (place, now) = (eye + (_start + (eye - _targetStart) * factor - eye) * Zoom, Node.Position);
        return new(factor.X == 0 ? now.X : place.X, factor.Y == 0 ? now.Y : place.Y, now.Z);
    }

    private static Vector2 At(Node node) => new(node.Position.X, node.Position.Y);
}
