/*
 * Counts coins or gems and lets fragments fly to the counter. The Add methods pass the amount to
 * AddResource with a delay and a duration, and all but AddDirect start a flight with matching
 * times, so that number and picture agree. Listen ties the bar to two events until Destroyed
 * removes the listeners. CoinBar and GemBar give only a template and ranges, from which Share
 * works out how many fragments fly and how far they spread.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A counter of coins or gems. It swells whenever its number changes.</summary>
public abstract class CurrencyBar : ResourceBar2
{
    public const float AnimScaleRatio = 1.1f, AnimDuration = 0.2f; // s
    public const float SpreadDuration = 0.3f, SpreadDelay = 0.3f, AddDelay = 0.7f, AddDuration = 1, AddDirectDuration = 0.15f; // s

    /// <summary>
    /// UpdateResourceText uses it, so no number may be shown before Created has run.
    /// </summary>
    private Timeline _animSequence = null!; // set when created
    /// <summary>
    /// Null until Listen; kept so that Destroyed can remove them.
    /// </summary>
    private MessengerListener? _onAddDirect, _onAddSpread;

    public required Image ImgBarBG { get; init; }
    public required Node PlusIcon { get; init; }

    /// <summary>
    /// With these four at 0 no fragments fly, so a bar that wants some has to override them.
    /// </summary>
    protected virtual int _minFragment => 0;
    protected virtual int _maxFragment => 0;
    protected virtual int _minFragmentRange => 0;
    protected virtual int _maxFragmentRange => 0;
    protected virtual float _minSpreadRadius => 0.2f; // world units
    protected virtual float _maxSpreadRadius => 1.5f;

    public override void Construct(int resourceCount, Callback? onClick)
    {
        base.Construct(resourceCount, onClick);
        // The plus shows only when a click does something.
        PlusIcon.Active = onClick != null;
    }

    public override void UpdateResourceText(int resource)
    {
        base.UpdateResourceText(resource);
        // A pulse under way runs to its end, so a number that changes in quick steps does not keep
        // throwing it back to its start.
        if (!_animSequence.Playing) _animSequence.Restart();
    }

    /// <summary>Counts what is told of from now on, as long as it lives.</summary>
    /// <param name="spread">With the place it comes from.</param>
    public void Listen(EventID direct, EventID spread)
    {
        MessengerListener.Add<int>(ref _onAddDirect, direct, AddDirect);
        MessengerListener.Add<int, Vector3>(ref _onAddSpread, spread, (count, position) => AddSpread(count, position));
    }

    /// <summary>Out of one place, as many as the eye can take in.</summary>
    public Timeline? AddSpread(int resourceCount, Vector3 startPosition)
    {
        // Nothing flies and nothing is counted for zero or less; a loss goes through AddDirect.
        if (resourceCount <= 0) return null;
        // The number waits 0.7 + 0.3 + 0.3 = 1.3 s, through the spread, its pause and the delay of
        // the flight, then changes over 1 s.
        AddResource(resourceCount, AddDelay + SpreadDelay + SpreadDuration, AddDuration);
        return AddResourceHelper.PlayPlusSpread(startPosition, AddResourcePos, _resourceTemplate!, radius: GetSpreadRadius(resourceCount),
            numFX: GetNumFragment(resourceCount), spreadDuration: SpreadDuration, spreadDelay: SpreadDelay, plusDelay: AddDelay, plusDuration: AddDuration,
            onComplete: null);
    }

    /// <summary>Out of something that moves.</summary>
    /// <param name="delay">The flight of one.</param>
    public Timeline? AddFollow(int resourceCount, Node followTarget, float delay, float duration)
    {
        if (resourceCount <= 0) return null;
        AddResource(resourceCount, delay, duration);
        return AddResourceHelper.PlayPlusFollow(followTarget, AddResourcePos, _resourceTemplate!, numFX: GetNumFragment(resourceCount), delay: delay,
            duration: duration);
    }

    /// <summary>Nothing flies. Also for what was spent.</summary>
    public void AddDirect(int resourceCount)
    {
        // A negative count passes and lowers the number.
        if (resourceCount != 0) AddResource(resourceCount, 0, AddDirectDuration);
    }

    public Tween? AddSingleLinear(int resourceCount, Vector3 startPos, float delay)
    {
        if (resourceCount <= 0) return null;
        // With a duration of 0 the number changes in one step once the delay is over.
        AddResource(resourceCount, delay, 0);
        return AddResourceHelper.PlayPlusSingleLinear(startPos, AddResourceTarget, _resourceTemplate!, delay);
    }

    /// <summary>
    /// Below the range each coin or gem has its own fragment. For the coin bar 7 coins give 7, 105
    /// lie halfway between 10 and 200 and give 25, and 200 or more give 40.
    /// </summary>
    public int GetNumFragment(int resourceCount) => resourceCount < _minFragmentRange ? resourceCount
        : (int)MathF.Round(float.Lerp(_minFragment, _maxFragment, Share(resourceCount)));

    /// <summary>
    /// Halfway through the range the radius is 0.85; below the range it stays at the minimum.
    /// </summary>
    public float GetSpreadRadius(int resourceCount) => float.Lerp(_minSpreadRadius, _maxSpreadRadius, Share(resourceCount));

    protected override void Created() => InitAnimSequence();

    protected virtual void InitAnimSequence() => _animSequence = Pulse(ImgBarBG, AnimScaleRatio, AnimDuration);

    protected override void Destroyed()
    {
        base.Destroyed();
        // The events would otherwise go on calling a bar that is gone.
        MessengerListener.Remove(ref _onAddDirect);
        MessengerListener.Remove(ref _onAddSpread);
        _animSequence.Kill();
    }

    /// <summary>
    /// Where count lies in the range, from 0 to 1. The Max keeps a range without width, as in the
    /// defaults, from dividing by zero.
    /// </summary>
    private float Share(int count) => Math.Clamp((float)(count - _minFragmentRange) / Math.Max(1, _maxFragmentRange - _minFragmentRange), 0, 1);
}

/// <summary>
/// From 10 to 200 coins the fragments rise from 10 to 40.
/// </summary>
public sealed class CoinBar : CurrencyBar
{
    protected override Template _resourceTemplate => Templates.CoinPlusObj;
    protected override int _minFragment => 10;
    protected override int _maxFragment => 40;
    protected override int _minFragmentRange => 10;
    protected override int _maxFragmentRange => 200;
}

/// <summary>
/// From 5 to 50 gems the fragments rise from 5 to 40; 27 gems give 22.
/// </summary>
public sealed class GemBar : CurrencyBar
{
    protected override Template _resourceTemplate => Templates.GemPlusObj;
    protected override int _minFragment => 5;
    protected override int _maxFragment => 40;
    protected override int _minFragmentRange => 5;
    protected override int _maxFragmentRange => 50;
}
