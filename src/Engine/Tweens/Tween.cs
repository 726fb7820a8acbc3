namespace WildFive.Engine;

/// <summary>
/// Something that runs from a start to an end: a value that changes, a <see cref="Timeline"/>, or only a wait. It plays by itself from the
/// next update on, which comes after <see cref="Component.Frame"/>, and is gone when it is done. One that is <see cref="TweenSettings.Kept"/>
/// stands at its end and can be played again, back and forth. It ends without a word when its owner or what it moves is destroyed.
/// </summary>
public partial class Tween : Thing
{
    /// <summary>For <see cref="TweenSettings.Looped"/>.</summary>
    public const int Endless = -1;

    internal const long Forever = long.MaxValue / 4;

    private enum Stage : byte { AtStart, OnTheWay, AtEnd }

    // Microseconds, as the clock counts: parts of a timeline meet exactly.
    private protected long Span; // once through, without the delay
    private long _place, _wait;
    private Stage _stage;
    private bool _back;
    private int _orders;

    internal int Loops = 1;
    internal Loop LoopKind;
    internal Ease Ease = Eases.OutQuad;
    internal bool IsKept, IsSpared, IsInRealTime, IsRelative, IsPart;
    internal Node? Owner;
    internal Thing? Mover; // what it changes
    internal Action? WhenBegun, WhenUpdated, WhenLooped, WhenDone, WhenRewound, WhenEnded;

    internal Tween(float seconds)
    {
        Span = Micros(seconds);
        Tweens.Add(this);
    }

    public float Speed { get; set; } = 1;

    /// <summary>Not yet over, or kept.</summary>
    public bool Alive => !Gone && !IsOrphan;

    /// <summary>On its way, forwards or back, or waiting for its delay.</summary>
    public bool Playing { get; private set; } = true;

    /// <summary>Stands at its end.</summary>
    public bool Done => _stage == Stage.AtEnd;

    /// <summary>Seconds with all loops, without the delay.</summary>
    public float Length => Total >= Forever ? float.PositiveInfinity : Total / 1e6f;

    /// <summary>Seconds of its <see cref="Length"/> that have passed.</summary>
    public float Elapsed => _place / 1e6f;

    /// <summary>How much of its <see cref="Length"/> has passed, 0 to 1.</summary>
    public float Share => Total > 0 ? (float)((double)_place / Total) : Done ? 1 : 0;

    internal long Total => Span >= Forever || (Loops < 0 && Span > 0) ? Forever : Span * Math.Max(Loops, 1);

    internal long Delay
    {
        get;
        set => field = _wait = value;
    }

    /// <summary>Changes when a call on the way pauses, turns, restarts or kills it: then the rest of the way is off.</summary>
    private protected int Orders => Gone ? -1 : _orders;

    private bool IsOrphan => Owner is { Gone: true } || Mover is { Gone: true };

    /// <summary>Forwards from where it stands.</summary>
    public void Play() => Steer(true, back: false);

    /// <summary>Backwards from where it stands.</summary>
    public void PlayBack() => Steer(true, back: true);

    public void Pause() => Steer(false, _back);

    /// <summary>From the very beginning, delay included.</summary>
    public void Restart()
    {
        Rewind();
        Play();
    }

    /// <summary>Puts everything back to the start and stands still.</summary>
    public void Rewind()
    {
        if (Gone || IsPart) return;
        Pause();
        _wait = Delay;
        if (_stage != Stage.AtStart) Go(0, forwards: false, aloud: false);
    }

    /// <summary>Shows how things are at a time, without any calls. It plays on from there if it was playing.</summary>
    public void JumpTo(float second)
    {
        if (Gone || IsPart) return;
        _wait = 0;
        var to = Math.Min(Micros(second), Total);
        Go(to, forwards: to > _place || to == Total, aloud: false);
    }

    /// <summary>Runs everything that is left at once, in its order and with its calls. An endless one goes on as before.</summary>
    public void Complete()
    {
        if (!Alive || IsPart || Done || Total >= Forever) return;
        _wait = 0;
        Go(Total, forwards: true, aloud: true);
    }

    /// <summary>Ends it where it stands, or completes it first. Also ends one part of a timeline; the others go on.</summary>
    public void Kill(bool complete = false)
    {
        if (complete) Complete();
        End(aloud: !IsOrphan);
    }

    /// <summary>Ends all tweens of the game, except the <see cref="TweenSettings.Spared"/>.</summary>
    public static void KillAll() => Tweens.KillAll();

    public override string ToString() => $"Tween of {Owner ?? Mover}";

    /// <summary>Whole microseconds.</summary>
    internal static long Micros(float seconds) => seconds > 0 ? (long)Math.Min(Math.Round(seconds * 1e6), Forever) : 0;

    internal void Advance(long gameTime, long realTime)
    {
        if (IsOrphan) Vanish();
        var time = (long)Math.Round((IsInRealTime ? realTime : gameTime) * (double)Speed);
        if (!Playing || time <= 0) return;
        if (_back)
        {
            Go(Math.Max(_place - time, 0), forwards: false, aloud: true);
            return;
        }
        var waited = Math.Min(time, _wait);
        _wait -= waited;
        if (_wait == 0) Go(Math.Min(_place + time - waited, Total), forwards: true, aloud: true);
    }

    internal bool Concerns(Node node) => Owner == node || Mover == node || Mover is Component part && part.Node == node;

    internal virtual void KillPartsOf(Node node) { }

    /// <summary>From now on only its timeline moves it.</summary>
    internal void BecomePart()
    {
        IsPart = true;
        (_place, _stage) = (0, Stage.AtStart);
    }

    /// <summary>Goes where its timeline is: so much after its own start, which may lie ahead or behind.</summary>
    internal void Follow(long place, bool forwards, bool aloud)
    {
        if (IsOrphan) Vanish();
        if (Gone || (forwards ? place < 0 || _stage == Stage.AtEnd : place > 0 && place >= Total || _stage == Stage.AtStart)) return;
        Go(Math.Clamp(place, 0, Total), forwards, aloud);
    }

    /// <summary>The nearest place on the way at which something may be called.</summary>
    internal virtual long NextStop(long from, long to) =>
        Span == 0 ? to : to > from ? Math.Min(to, (from / Span + 1) * Span) : Math.Max(to, (from - 1) / Span * Span);

    /// <summary>Shows how things are at its place.</summary>
    private protected virtual void Show(long from, bool forwards, bool aloud) { }

    /// <summary>Which time through it is; at a seam still the one before.</summary>
    private protected long LoopAt(long from) => Span == 0 ? Math.Max(Loops, 1) - 1 : Math.Max(Math.Max(from, _place) - 1, 0) / Span;

    private protected bool RunsBackIn(long loop) => LoopKind == Loop.BackAndForth && loop % 2 == 1;

    private protected long PlaceIn(long loop, long place) => RunsBackIn(loop) ? (loop + 1) * Span - place : place - loop * Span;

    private protected long PlaceIn(long loop) => PlaceIn(loop, _place);

    /// <summary>The share of the way that is done; more than 1 when it goes on and on.</summary>
    private protected float Way(long from, bool forwards)
    {
        var loop = LoopAt(from);
        var share = Span > 0 ? (float)((double)PlaceIn(loop) / Span) : forwards != RunsBackIn(loop) ? 1 : 0;
        return Ease(share) + (LoopKind == Loop.GoOn ? loop : 0);
    }

    private protected virtual void EndParts(bool aloud) { }

    private void Steer(bool playing, bool back)
    {
        if (Gone || IsPart || (Playing == playing && _back == back)) return;
        (Playing, _back) = (playing, back);
        _orders++;
    }

    private void Go(long to, bool forwards, bool aloud)
    {
        var orders = ++_orders;
        var begins = forwards && _stage == Stage.AtStart;
        _stage = Stage.OnTheWay;
        if (begins && aloud) WhenBegun?.Invoke();
        while (Orders == orders)
        {
            var from = _place;
            if (from != to) _place = NextStop(from, to);
            Show(from, forwards, aloud);
            if (aloud && Orders == orders) WhenUpdated?.Invoke();
            if (aloud && Orders == orders && forwards && from != _place && _place % Span == 0) WhenLooped?.Invoke();
            if (_place == to) break;
        }
        if (Orders == orders && to == (forwards ? Total : 0)) Arrive(forwards, aloud);
    }

    private void Arrive(bool forwards, bool aloud)
    {
        _stage = forwards ? Stage.AtEnd : Stage.AtStart;
        if (!aloud) return;
        Playing = false;
        (forwards ? WhenDone : WhenRewound)?.Invoke();
        if (forwards && !Playing && !IsKept && !IsPart) End(aloud: true);
    }

    /// <summary>Ends it without a call.</summary>
    internal override void Vanish() => End(aloud: false);

    private void End(bool aloud)
    {
        if (Gone) return;
        Gone = true;
        Playing = false;
        EndParts(aloud);
        if (aloud) WhenEnded?.Invoke();
    }
}
