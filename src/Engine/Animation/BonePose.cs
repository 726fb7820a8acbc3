using System.Numerics;

namespace WildFive.Engine;

/// <summary>How far a bone is from its rest: degrees clockwise, units of the drawing (y down), and a scale.</summary>
internal record struct BonePose(float Turn, Vector2 Shift, Vector2 Scale)
{
    public static readonly BonePose Rest = new(0, Vector2.Zero, Vector2.One);

    /// <summary>Between two poses, by the shorter way round.</summary>
    public static BonePose Mix(in BonePose from, in BonePose to, float share) =>
        new(from.Turn + MathF.IEEERemainder(to.Turn - from.Turn, 360) * share, Vector2.Lerp(from.Shift, to.Shift, share),
            Vector2.Lerp(from.Scale, to.Scale, share));
}
