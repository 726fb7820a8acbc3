/*
 * Takes the way moved since the last frame as the heading, 0 degrees along x and 90 up; a node
 * that stood still keeps its angle.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Turns its node to where it flies.</summary>
public sealed class Heading : Component
{
    private Vector2 _lastPlace;

    private Vector2 Place => new(Node.Position.X, Node.Position.Y);

    protected override void Started() => _lastPlace = Place;

    protected override void AfterFrame()
    {
        var way = Place - _lastPlace;
        if (way != default) Node.Angle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        _lastPlace = Place;
    }
}
