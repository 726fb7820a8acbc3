/*
 * Checks easing curves, the directions in which LerpHelper runs, and interpolation between whole
 * numbers, against values worked out beforehand.
 */
namespace WildFive.Tests;

public class EaserTests
{
    /// <summary>
    /// The exponential and elastic curves miss their ends by a little, and that is expected here:
    /// ExpoIn at 0 is 2^-10 = 0.000977, not 0.
    /// </summary>
    public static TheoryData<string, float, float> Values => new()
    {
        { "QuadInOut", 0.5f, 0.5f }, { "BackIn", 0.5f, -0.0877f }, { "BackOut", 0.5f, 1.0877f }, { "ExpoIn", 0, 0.000977f }, { "ExpoInOut", 1, 1 },
        { "ElasticOut", 1, 1.000488f }, { "ElasticIn", 0, -0.000488f }, { "BounceOut", 0.25f, 0.4727f }, { "BounceOut", 0.5f, 0.7656f },
        { "BounceOut", 0.75f, 0.9727f }, { "BounceInOut", 0.5f, 0.5f }, { "SineOut", 1, 1 }, { "CubeOut", 0.5f, 0.875f },
    };

    /// <summary>
    /// The names are looked up by reflection as public static fields of Easers, so renaming one
    /// breaks this test only when it runs.
    /// </summary>
    [Theory, MemberData(nameof(Values))]
    public void An_easer_follows_its_curve(string name, float t, float value) =>
        Assert.Equal(value, ((Easer)typeof(Easers).GetField(name)!.GetValue(null)!)(t), 0.0001f);

    [Theory]
    [InlineData(LerpDirection.Forward, new[] { 5f, 10, 10, 10 })]
    [InlineData(LerpDirection.ForwardLoop, new[] { 5f, 10, 5, 10 })]
    [InlineData(LerpDirection.PingPong, new[] { 5f, 10, 5, 0, 0 })]
    [InlineData(LerpDirection.PingPongLoop, new[] { 5f, 10, 5, 0, 5 })]
    public void A_value_goes_and_returns(LerpDirection direction, float[] values)
    {
        var lerp = new LerpHelper<float>(0, 10, 1, null, direction);
        // The expected values also set the number of updates. PingPong is back at 0 after four and
        // stays, while PingPongLoop sets out again to 5.
        Assert.Equal(values, values.Select(_ => lerp.Update(0.5f)));
        Assert.Equal(direction.IsInfinite(), !lerp.IsFinished());
    }

    [Fact]
    public void Whole_numbers_are_cut_towards_zero() =>
        Assert.Equal((5, -5), (IntHelper.Instance.Lerp(0, 10, 0.55f), IntHelper.Instance.Lerp(0, -10, 0.55f)));
}
