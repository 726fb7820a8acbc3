namespace WildFive;

/// <summary>What lies around somebody who looks one way. Distances from his feet.</summary>
public sealed record DetectRange(float Front = 1, float Behind = 1, float Up = 1, float Down = 1)
{
    public (float X1, float Y1, float X2, float Y2) GetAABB(Node owner)
    {
        var place = owner.Position;
        var (left, right) = owner.LeftDir() ? (Front, Behind) : (Behind, Front);
        return (place.X - left, place.Y - Down, place.X + right, place.Y + Up);
    }
}

/// <summary>What lies in reach before somebody: from an offset on, as far as the radius.</summary>
public sealed record AttackRange(float Offset = 0, float Radius = 1, float Up = 1, float Down = 1)
{
    /// <summary>The near edge comes first, also when he looks left.</summary>
    public (float X1, float Y1, float X2, float Y2) GetAABB(Node owner)
    {
        var (place, ahead) = (owner.Position, owner.LeftDir() ? -1 : 1);
        return (place.X + ahead * Offset, place.Y - Down, place.X + ahead * (Offset + Radius), place.Y + Up);
    }
}
