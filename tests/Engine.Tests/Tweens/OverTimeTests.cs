/*
 * Checks curves and gradients at single times, between their keys, on them and beyond their ends,
 * where the nearest key's value holds.
 */
namespace WildFive.Engine.Tests;

public class OverTimeTests
{
    [Theory]
    [InlineData(-1, 2)]
    [InlineData(0.5f, 3)]
    [InlineData(1.5f, 2)]
    [InlineData(9, 0)]
    public void A_straight_curve_goes_from_key_to_key_and_stays_at_its_ends(float time, float value) =>
        Assert.Equal(value, Curve.Straight((0, 2), (1, 4), (2, 0)).At(time), 5);

    [Fact]
    public void A_curve_leaves_and_reaches_its_keys_with_their_slopes()
    {
        var curve = new Curve(new(0, 0, 0, 0), new(1, 1, 0, 0));
        Assert.Equal(0.5f, curve.At(0.5f), 5);
        // With flat slopes the cubic gives 3 · 0.01 - 2 · 0.001 = 0.028; a straight line would
        // give 0.1.
        Assert.InRange(curve.At(0.1f), 0.02f, 0.03f);
    }

    [Fact]
    public void A_gradient_fades_apart_from_its_colours()
    {
        var gradient = new Gradient([new(0, Colour.Black), new(1, Colour.White)], new(0.5f, 1), new(1, 0));
        Assert.Equal(new(0.25f, 0.25f, 0.25f, 1), gradient.At(0.25f));
        // The fade has keys of its own: halfway from 0.5 to 1 it is at 0.5.
        Assert.Equal(new(0.75f, 0.75f, 0.75f, 0.5f), gradient.At(0.75f));
        Assert.Equal(new(1, 1, 1, 0), gradient.At(2));
    }
}
