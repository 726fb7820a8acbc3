/*
 * Checks sprite animations by stepping the world and noting which sprite the view shows. Most of
 * them share one SpriteView, and the sprites are bare names, so a whole run can be compared as a
 * short text. The coin animation is checked apart, for it keeps real time and can blink.
 */
namespace WildFive.Tests;

public sealed class FrameAnimationTests : IDisposable
{
    private static readonly Sprite[] Frames = [new("0"), new("1"), new("2")];

    private readonly World _world = new();
    private readonly SpriteView _view = new();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// A loop count of 0 plays once, just as 1 does, and -1 goes on through all eight readings.
    /// With a delay of 0.15 the readings at 0 and 0.1 s find no sprite yet, hence the two dashes.
    /// </summary>
    [Theory]
    [InlineData(2, 0.1f, 0, "0 1 2 0 1 2 gone")]
    [InlineData(0, 0.1f, 0, "0 1 2 gone")]
    [InlineData(-1, 0.1f, 0, "0 1 2 0 1 2 0 1")]
    [InlineData(1, 0.1f, 0.15f, "- - 0 1 2 gone")]
    [InlineData(-1, 0, 0, "1 2 0 1 2 0 1 2")] // a frame without length lasts as long as a picture of the game
    public void Sprites_follow_each_other(int loops, float duration, float delay, string expected)
    {
        var node = new Node { _view, new AnimationSprite(Frames) { LoopCount = loops, FrameDuration = duration, Delay = delay } };
        node.Attach(null);
        var seen = new List<string>();
        // The frame of length 0 lets the animation start before the first reading. The limit of
        // eight ends the runs that loop without end.
        for (_world.Frame(0); seen.Count < 8 && node.Exists(); _world.Frame(0.1f)) seen.Add(_view.Sprite?.Name ?? "-");
        if (!node.Exists()) seen.Add("gone");
        Assert.Equal(expected, string.Join(' ', seen));
    }

    [Fact]
    public void Without_sprites_nothing_happens()
    {
        _view.Sprite = Frames[0];
        new Widget("Screen") { new Image(), new AnimationSpriteUI() }.Attach(null);
        new Node { _view, new AnimationSprite() { FrameDuration = 0, LoopCount = -1 } }.Attach(null);
        _world.Run(0.5f);
        Assert.Same(Frames[0], _view.Sprite);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0.3f)] // a special skill slows everything else down
    public void A_coin_turns_in_real_time_and_blinks_until_it_is_used_again(float timeScale)
    {
        var coin = new AnimationItem(ItemType.Coin, 2);
        new Node { _view, coin }.Attach(null);
        var sprites = AnimationItemConfig.Instance.CoinLv2s;
        _world.Frame(0);
        Clock.Scale = timeScale;
        _world.Run(0.3f);
        // The same sprite is due at both time scales, so the turning does not follow Clock.Scale.
        Assert.Same(sprites[3], _view.Sprite);

        coin.Blink();
        _world.Run(0.08f);
        Assert.False(_view.Enabled);
        // The start index is past the end and wraps round: Length + 1 gives sprite 1. Constructing
        // also ends the blinking, so the view is on again.
        coin.Construct(ItemType.Coin, 2, sprites.Length + 1);
        _world.Run(0.07f);
        Assert.True(_view.Enabled);
        Assert.Same(sprites[1], _view.Sprite);
    }
}
