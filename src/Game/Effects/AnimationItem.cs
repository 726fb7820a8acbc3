/*
 * Plays the turning pictures of a pickup on a SpriteView and flickers that view once Blink is
 * called. Construct picks the pictures and the pace from the config, and Frame then moves two
 * separate clocks on by real time, one for the picture and one for the flicker. Created has to
 * come before Construct, because it fetches the view that Construct writes to.
 */
namespace WildFive;

/// <summary>The pictures of a turning coin or gem, and how quickly they follow each other: so many keys of a film of so many a second.</summary>
public sealed partial record AnimationItemConfig : SingletonAsset<AnimationItemConfig>
{
    public Sprite[] CoinLv1s { get; init; } = [];
    public Sprite[] CoinLv2s { get; init; } = [];
    public Sprite[] CoinLv3s { get; init; } = [];
    public Sprite[] Gems { get; init; } = [];
    public int Samples { get; init; } = 120;
    /// <summary>
    /// With the defaults a picture lasts 10 / 120 s, about 0.083 s, so a film of eight takes about
    /// 0.67 s.
    /// </summary>
    public int KeyframeStep { get; init; } = 10;
    public int BlinkSamples { get; init; } = 90;
    public int BlinkSpriteKeyframeStep { get; init; } = 10;
    public int BlinkAlphaKeyframeStep { get; init; } = 5;

    /// <summary>None for kinds that do not turn.</summary>
    public Sprite[] GetSprites(ItemType type, int level) => (type, level) switch
    {
        (ItemType.Gem, _) => Gems,
        (ItemType.Coin, 1) => CoinLv1s,
        (ItemType.Coin, 2) => CoinLv2s,
        (ItemType.Coin, 3) => CoinLv3s,
        _ => [],
    };
}

/// <summary>Turns a coin or a gem in real time, and makes it blink when it is about to go.</summary>
public sealed class AnimationItem(ItemType type = ItemType.Coin, int level = 1) : Component
{
    /// <summary>
    /// Kept in _blinkTime as a mark: from 0 up, that field is a running clock instead.
    /// </summary>
    private const float NotBlinking = -1;

    private SpriteView _spriteRenderer = null!; // set when created
    private Sprite[] _sprites = [];
    private int _currentFrame;
    private float _frameDuration, _frameTime, _blinkDuration, _blinkTime = NotBlinking; // s

    public int CurrentFrame
    {
        set
        {
            if (_sprites.Length == 0) return;
            // Wraps past the end, so callers may overshoot: with eight pictures, 7 + 2 gives 9 and
            // shows picture 1.
            _currentFrame = value % _sprites.Length;
            _spriteRenderer.Sprite = _sprites[_currentFrame];
        }
    }

    public string SortingLayerID { set => _spriteRenderer.SortLayer = value; }
    public string SortingLayerName { set => _spriteRenderer.SortLayer = value; }

    public static float GetDuration(int samples, int keyframeStep) => (float)keyframeStep / samples;

    /// <param name="startFrameIndex">Less than 0 for any.</param>
    public void Construct(ItemType itemType, int itemLevel, int startFrameIndex)
    {
        var config = AnimationItemConfig.Instance;
        _sprites = config.GetSprites(itemType, itemLevel);
        _frameDuration = GetDuration(config.Samples, config.KeyframeStep);
        // Math.Max keeps the range from being empty for a kind without pictures, where the setter
        // then ignores the result.
        CurrentFrame = startFrameIndex < 0 ? Chance.Whole(0, Math.Max(1, _sprites.Length)) : startFrameIndex;
        // A flicker may have left the view hidden, so a reused item has to be shown again.
        _spriteRenderer.Enabled = true;
        (_blinkTime, _frameTime) = (NotBlinking, 0);
    }

    public void Blink()
    {
        var config = AnimationItemConfig.Instance;
        // Blinking also changes the pace of the turn: 10 / 90 s a picture by default, slower than
        // before. It goes on until Construct resets it.
        _frameDuration = GetDuration(config.BlinkSamples, config.BlinkSpriteKeyframeStep);
        _blinkDuration = GetDuration(config.BlinkSamples, config.BlinkAlphaKeyframeStep);
        _blinkTime = 0;
    }

    protected override void Created() => _spriteRenderer = Node.Get<SpriteView>()!;

    protected override void Started()
    {
        // Falls back on the constructor's kind and level, unless Construct has already supplied
        // pictures.
        if (_sprites.Length == 0) Construct(type, level, 0);
    }

    protected override void Frame()
    {
        // Without pictures this also skips the flicker.
        if (_sprites.Length == 0) return;
        if (Rounds(ref _frameTime, _frameDuration) is > 0 and var frames) CurrentFrame = _currentFrame + frames;
        // Two switches in one frame cancel out, so only an odd number changes what is seen.
        if (_blinkTime >= 0 && Rounds(ref _blinkTime, _blinkDuration) % 2 == 1) _spriteRenderer.Enabled = !_spriteRenderer.Enabled;
    }

    private static int Rounds(ref float time, float duration)
    {
        time += Clock.RealDelta;
        // Counts whole durations and carries the rest over, so slow frames lose no time: 0.2 s at
        // 0.083 s gives 2 and leaves about 0.033 s.
        var rounds = (int)(time / duration);
        time -= rounds * duration;
        return rounds;
    }
}
