/*
 * Checks the numbers and bars that move on the screen: currency counters, flying coins, the
 * countdown and the progress bar. The constructor puts one shared _screen under a camera, and each
 * test copies a template onto it, starts a change and steps the World to look at the values on the
 * way. The times are tuned to the length of the animations, so changing one means changing the
 * other.
 */
namespace WildFive.Tests;

public sealed class CounterTests : IDisposable
{
    private readonly World _world = new();
    private readonly Widget _screen = new("Screen") { new Canvas() };

    public CounterTests()
    {
        BuiltContent.Load();
        new Node("Camera") { new Camera(), _screen }.Attach(null);
        _world.Frame();
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Sums_that_come_together_are_counted_up_to_their_end_and_never_past_it()
    {
        var bar = Bar(100);
        var shown = new List<int>();
        bar.AddDirect(10);
        bar.AddDirect(10);
        Assert.Equal("100", bar.TxtResource.Text);
        for (var frame = 0; frame < 30; frame++)
        {
            _world.Frame();
            shown.Add(int.Parse(bar.TxtResource.Text));
        }
        // A list equal to its sorted self never falls. As the last value is 120, no earlier one
        // can have been higher, which rules out overshooting.
        Assert.Equal(shown.Order(), shown);
        Assert.Equal(120, shown[^1]);
        bar.AddDirect(-50);
        _world.Run(0.3f);
        Assert.Equal("70", bar.TxtResource.Text);
    }

    [Fact]
    public void Coins_burst_out_fly_home_and_count_while_they_land()
    {
        var bar = Bar(0);
        bar.AddSpread(200, default);
        _world.Run(1.2f);
        Assert.Equal((40, "0"), (Flying, bar.TxtResource.Text));
        _world.Run(0.6f);
        Assert.InRange(Flying, 10, 30);
        // With equal shares each of the 40 coins is worth 200 / 40 = 5. With 30 still flying 10
        // have landed and 50 is shown; with 10 flying it is 150.
        Assert.InRange(int.Parse(bar.TxtResource.Text), 50, 150);
        _world.Run(0.7f);
        Assert.Equal((0, "200"), (Flying, bar.TxtResource.Text));
    }

    [Fact]
    public void A_countdown_changes_its_number_when_it_is_largest_and_lets_the_game_go_on_at_its_end()
    {
        var isOver = false;
        var countdown = Templates.Countdown.Copy(_screen);
        // Three numbers in 1.5 seconds leave 0.5 for each. The 3 still stands at 0.45, the 2 comes
        // at about 0.5, and 0.9 later, at about 1.4, the end is not yet reached; 0.2 more passes
        // it.
        countdown.Get<Countdown>()!.Construct(3, 1.5f, () => isOver = true);
        var text = countdown.Below<Label>()!;
        _world.Run(0.45f);
        Assert.Equal("3", text.Text);
        _world.RunUntil(() => text.Text == "2", 0.2f);
        Assert.InRange(text.Node.Scale.X, 1.8f, 2);
        _world.Run(0.9f);
        Assert.False(isOver);
        _world.Run(0.2f);
        Assert.True(isOver);
    }

    [Fact]
    public void A_bar_fills_from_its_left_end()
    {
        var progress = Templates.MissionNotification.Copy(_screen).Below<ProgressBar>(inactive: true)!;
        var fill = (Widget)progress.Bar.Node;
        progress.Construct(total: 5, count: 5, showCompleted: false);
        // The ends of the full bar are the measure for what follows: 2 of 5 is 0.4 of the width,
        // so the right end must lie between 0.3 and 0.5 of it.
        var (left, right) = Ends();
        progress.Count = 2;
        Assert.Equal(left, Ends().Left, 0.01f);
        Assert.InRange(Ends().Right, left + 0.3f * (right - left), left + 0.5f * (right - left));

        (float Left, float Right) Ends() => (fill.LocalPosition.X + fill.Rectangle.Left, fill.LocalPosition.X + fill.Rectangle.Right);
    }

    [Fact]
    public void A_count_that_is_cut_short_shows_its_end()
    {
        var bar = Bar(0);
        bar.AddSpread(50, default);
        _world.Run(1.5f);
        bar.ForceStopUpdateResource();
        Assert.Equal("50", bar.TxtResource.Text);
        bar.Node.Destroy();
        // Running on after the bar is destroyed lets any update still under way throw and fail the
        // test.
        _world.Run(1); // and nothing writes into what is gone
    }

    /// <summary>
    /// Small sums send one piece for each unit, as 9 for 9; larger ones send fewer, and coins and
    /// gems differ: 20 coins give 12 pieces, 20 gems 17. Both large sums end at 40.
    /// </summary>
    [Theory]
    [InlineData(9, 9, 4, 4)]
    [InlineData(20, 12, 20, 17)]
    [InlineData(1000, 40, 100, 40)]
    public void However_much_is_won_no_more_fly_than_the_eye_can_take_in(int coins, int flyingCoins, int gems, int flyingGems) =>
        Assert.Equal((flyingCoins, flyingGems),
            (new CoinBar { TxtResource = new(), AddResourceTarget = _screen, ImgBarBG = new(), PlusIcon = _screen }.GetNumFragment(coins),
            new GemBar { TxtResource = new(), AddResourceTarget = _screen, ImgBarBG = new(), PlusIcon = _screen }.GetNumFragment(gems)));

    private int Flying => _screen.AllBelow<PlusResourceObj>().Count;

    private CurrencyBar Bar(int coins)
    {
        var bar = Templates.CoinBar.Copy(_screen).Get<CurrencyBar>()!;
        bar.Construct(coins, null);
        return bar;
    }
}
