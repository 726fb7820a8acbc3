/*
 * Checks the numbers that float up from a hit: where they appear, what they say and how they fade.
 * Play copies the template and starts it with the same scale and height each time, so tests vary
 * only place, number and callback.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class FloatTextTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    private static FloatTextEffect Play(float x, int number = -35, Callback<Node>? onFaded = null)
    {
        var text = EffectFactory.TextNormalDamage.Copy().Get<FloatTextEffect>()!;
        text.PlayFloat(new(x, 0, 0), number, SortingOrders.Player, onFaded, 0.09f, 1);
        return text;
    }

    [Theory]
    [InlineData(0.1f, 0.12f)] // pushed on by a tenth of the 0.2 that are missing
    [InlineData(0.3f, 0.3f)]
    [InlineData(0, 0)]
    public void A_number_keeps_away_from_the_last_one(float x, float expected)
    {
        // The second number is 0.1 from the first where 0.3 is wanted, so a tenth of the missing
        // 0.2 is added: 0.12. At 0.3 nothing is missing, and at exactly the same place it is not
        // moved.
        Play(0);
        Assert.Equal(expected, Play(x).Node.Position.X, 0.0001f);
    }

    [Fact]
    public void It_pops_up_and_fades_while_the_game_is_paused()
    {
        Node? faded = null;
        Clock.Scale = 0;
        var text = Play(0, onFaded: node => faded = node);
        Assert.Equal("-35", text.MyTextMesh.Text);
        _world.Run(0.4f);
        Assert.Equal(0.09f, text.Node.Scale.X, 0.001f);
        Assert.InRange(text.Node.Position.Y, 0.9f, 1.3f);
        Assert.Null(faded);
        // After 0.4 seconds it has its full size and has not reported yet; after one second it is
        // invisible and has handed over its node.
        _world.Run(0.6f);
        Assert.Equal(text.Node, faded);
        Assert.Equal(0, text.MyTextMesh.Tint.A);
    }

    [Theory]
    [InlineData(35, "-35")]
    [InlineData(-4, "4")]
    [InlineData(0, "0")]
    public void Damage_is_shown_as_a_loss(int damage, string text)
    {
        var number = EffectFactory.TextNormalDamage.Copy().Get<FloatTextEffect>()!;
        // The sign is turned round: damage of 35 reads -35, a negative one loses its minus, and
        // zero gets no sign.
        number.PlayDamageText(default, damage, 0, null, 1, 1);
        Assert.Equal(text, number.MyTextMesh.Text);
    }
}
