#if DEBUG // other builds draw none of it
using System.Numerics;

namespace WildFive.Tests;

public sealed class GizmoTests
{
    [Theory]
    [InlineData(-1, new[] { 0f })]
    [InlineData(0.004f, new[] { -0.002f })]
    [InlineData(0.05f, new[] { -0.025f, -0.015f, -0.005f, 0.005f, 0.015f, 0.025f })]
    public void A_thick_line_is_several_thin_ones_side_by_side(float thickness, float[] heights) =>
        AssertNear(heights, DrawnShapes.Of(() => GizmosHelper.DrawHLine(0, 0, 2, thickness)).Select(static line => line.From.Y));

    [Theory]
    [InlineData(3, new[] { 0f, 0.65f, 1.3f, 1.95f, 2.6f })]
    [InlineData(0.5f, new[] { 0f })]
    public void A_dashed_line_begins_and_ends_with_a_dash(float length, float[] starts)
    {
        var dashes = DrawnShapes.Of(() => GizmosHelper.DrawHDashLine(0, 0, length));
        AssertNear(starts, dashes.Select(static dash => dash.From.X));
        Assert.Equal(length, dashes[^1].To.X, 3);
    }

    [Theory]
    [InlineData(-1, 4)]
    [InlineData(0.02f, 12)]
    public void A_rectangle_has_four_sides_as_thick_as_asked(float thickness, int lines) =>
        Assert.Equal(lines, DrawnShapes.Of(() => GizmosHelper.DrawRect(0, 0, 2, 1, thickness: thickness)).Count);

    [Theory]
    [InlineData(0.1f, 2, true)]
    [InlineData(2, 0.1f, false)]
    public void A_filling_runs_along_the_longer_side_and_reaches_the_edge(float width, float height, bool isUpright)
    {
        var lines = DrawnShapes.Of(() => GizmosHelper.FillRect(0, 0, width, height));
        Assert.All(lines, line => Assert.Equal(isUpright, line.IsUpright));
        Assert.Equal(new Vector2(width, height), lines[^1].To, static (a, b) => Vector2.Distance(a, b) < 0.001f);
    }

    [Fact]
    public void Who_looks_left_reaches_to_the_left()
    {
        var attacker = new Node(at: new(1, 0, 0), scale: new(-1, 1));
        var lines = DrawnShapes.Of(() => GizmosHelper.DrawAttackRange(attacker, new(Offset: 0.5f, Radius: 2)));
        Assert.Equal(-1.5f, lines.Min(static line => line.From.X), 3);
        Assert.Equal(0.5f, lines.Max(static line => line.To.X), 3);
    }

    [Fact]
    public void A_colour_holds_for_one_shape_only()
    {
        var lines = DrawnShapes.Of(static () =>
        {
            GizmosHelper.DrawHLine(0, 0, 1);
            GizmosHelper.DrawRect(0, 0, 1, 1, MyColor.Red, thickness: 0.02f);
            GizmosHelper.DrawHLine(0, 0, 1);
        });
        Assert.Equal(lines[0].Tint, lines[^1].Tint);
        Assert.NotEqual(lines[0].Tint, lines[1].Tint);
    }

    [Fact]
    public void No_measure_draws_for_ever() => DrawnShapes.Of(static () =>
    {
        GizmosHelper.DrawCircle(default, 1, angleStep: 0);
        GizmosHelper.DrawParabola(new(), new(2, 1, speedX: 0));
        GizmosHelper.DrawDashLine(default, Vector3.UnitX, segment: 0, gap: 0);
    });

    private static void AssertNear(float[] expected, IEnumerable<float> actual) => Assert.Equal(expected, actual, static (a, b) => Math.Abs(a - b) < 0.001f);
}
#endif
