using System.Numerics;

namespace WildFive;

/// <summary>A row of places. With anchor 0 the origin is the first of them, with 1 the last.</summary>
public sealed record Line(float Angle = 0, float Step = Measures.TileWidth, float Anchor = 0.5f, int Number = 1) : Shape
{
    public override int Count => Number;

    // The axes are met exactly, without the rounding of sine and cosine.
    private Vector3 Way => Angle switch
    {
        0 => Vector3.UnitX,
        90 => Vector3.UnitY,
        180 => -Vector3.UnitX,
        270 => -Vector3.UnitY,
        _ => VectorHelper.DegreeToVector3(Angle),
    };

    public override Vector3 GetCenterPosition(Vector3 origin) => Number <= 1 ? origin : origin + Way * (Step * (Number - 1) * (0.5f - Anchor));

    public override void TraversePositions(Vector3 origin, Callback<Vector3, int> callback)
    {
        var first = origin - Way * (Anchor * Step * Math.Max(0, Number - 1));
        for (var i = 0; i < Number; i++) callback(first + Way * (i * Step), i);
    }
}
