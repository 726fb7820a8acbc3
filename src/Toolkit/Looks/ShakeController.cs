using System.Numerics;

namespace WildFive;

/// <summary>Where a shake goes next.</summary>
public class ShakeController
{
    public static readonly ShakeController Null = new();

    /// <returns>False, when it is over: then it goes back to the centre.</returns>
    public virtual bool GetNextPosition(out float x, out float y)
    {
        x = y = 0;
        return false;
    }
}

/// <summary>From one point of a circle to another on the far side, for ever.</summary>
public sealed class CircularShakeController(float radius) : ShakeController
{
    private float _currentAngle = -1; // degrees

    public override bool GetNextPosition(out float x, out float y)
    {
        _currentAngle = _currentAngle < 0 ? Chance.Share() * 360 : (_currentAngle + Chance.Between(90, 270)) % 360;
        var place = VectorHelper.DegreeToVector2(_currentAngle) * radius;
        (x, y) = (place.X, place.Y);
        return radius > 0;
    }
}

/// <summary>One push, and a smaller one back.</summary>
public sealed class ElasticShakeController(Vector2 direction, float length, float elasticLength) : ShakeController
{
    private int _count;

    public override bool GetNextPosition(out float x, out float y)
    {
        var place = direction * (_count == 0 ? length : -elasticLength);
        (x, y) = (place.X, place.Y);
        return _count++ < 2;
    }
}
