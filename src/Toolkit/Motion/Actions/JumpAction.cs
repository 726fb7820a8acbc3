/*
 * Adds one parabola per hop to the straight way from Start to Start + delta.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Hops of one height along a straight way.</summary>
public sealed class JumpAction(Vector3 delta, float height, int jumpCount, bool isLocal, float duration) : CurveAction(isLocal, duration)
{
    protected override Vector3 Last => Start + delta;

    public static JumpAction Create(Vector3 delta, float height, int jumpCount, bool isLocal, float duration) =>
        new(delta, height, jumpCount, isLocal, duration);

    protected override Vector2 At(float share)
    {
        // Share of the present hop: with 2 hops, share 0.75 gives 1.5 % 1 = 0.5, where 4 * 0.5 *
        // 0.5 = 1 puts the node at full height.
        var hop = share * jumpCount % 1;
        return new(Start.X + share * delta.X, Start.Y + share * delta.Y + 4 * height * hop * (1 - hop));
    }
}
