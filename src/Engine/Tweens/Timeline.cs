namespace WildFive.Engine;

/// <summary>
/// Tweens, other timelines, pauses and calls in their order. What is added obeys only the timeline from then on: its clock, its speed, and
/// its end, when all parts end. A part that is missing is skipped. Played back, parts are rewound, and plain calls keep silent.
/// <code>new Timeline().Then(rise).With(fade).Rest(0.5f).Call(Close)</code>
/// </summary>
public sealed class Timeline() : Tween(0)
{
    private readonly List<(long Start, Tween Tween)> _parts = []; // by start
    private long _next, _last, _loop;

    /// <summary>After everything so far.</summary>
    public Timeline Then(Tween? part) => Put(_next, part);

    /// <summary>Together with the part added before it, whose delay counts.</summary>
    public Timeline With(Tween? part) => Put(_last, part);

    public Timeline At(float second, Tween? part) => Put(Micros(second), part);

    public Timeline At(float second, Action call) => At(second, new Tween(0).OnDone(call));

    public Timeline Call(Action call) => Then(new Tween(0).OnDone(call));

    /// <summary>A negative pause lets the next part begin that much earlier.</summary>
    public Timeline Rest(float seconds)
    {
        _last = _next;
        _next = Math.Max(_next + Micros(seconds) - Micros(-seconds), 0);
        Span = Math.Max(Span, _next);
        return this;
    }

    internal override void KillPartsOf(Node node)
    {
        for (var i = 0; i < _parts.Count; i++)
        {
            var part = _parts[i].Tween;
            if (part.Concerns(node)) part.Kill();
            else part.KillPartsOf(node);
        }
    }

    // Every moment at which a part begins, ends or calls is a stop, so that even in one long frame all comes in its order.
    internal override long NextStop(long from, long to)
    {
        to = base.NextStop(from, to);
        var loop = Span == 0 ? 0 : (Math.Max(from, to) - 1) / Span;
        var inner = PlaceIn(loop, from);
        var way = Math.Abs(NextMoment(inner, PlaceIn(loop, to)) - inner);
        return to > from ? from + way : from - way;
    }

    private protected override void Show(long from, bool forwards, bool aloud)
    {
        var loop = LoopAt(from);
        if (loop != _loop && LoopKind != Loop.BackAndForth) MoveParts(forwards ? 0 : Span, !forwards, aloud: false);
        _loop = loop;
        var (start, onwards, orders) = (PlaceIn(loop, from), forwards != RunsBackIn(loop), Orders);
        if (start == (onwards ? 0 : Span)) MoveParts(start, onwards, aloud); // all that begin there do so before one gets further
        if (Orders == orders) MoveParts(PlaceIn(loop), onwards, aloud);
    }

    private protected override void EndParts(bool aloud)
    {
        for (var i = 0; i < _parts.Count; i++)
            if (aloud) _parts[i].Tween.Kill();
            else _parts[i].Tween.Vanish();
    }

    private Timeline Put(long at, Tween? part)
    {
        if (part is not { Alive: true, IsPart: false }) return this;
        part.BecomePart();
        _last = at + part.Delay;
        _parts.Insert(_parts.FindLastIndex(p => p.Start <= _last) + 1, (_last, part));
        _next = Span = Math.Max(Span, _last + part.Total);
        return this;
    }

    private void MoveParts(long to, bool forwards, bool aloud)
    {
        var orders = Orders;
        for (var i = 0; i < _parts.Count && Orders == orders; i++)
        {
            var (start, part) = _parts[forwards ? i : _parts.Count - 1 - i];
            part.Follow(to - start, forwards, aloud);
        }
    }

    private long NextMoment(long from, long to)
    {
        foreach (var (start, part) in _parts)
        {
            var end = start + part.Total;
            if (to > from)
            {
                if (from < start) to = Math.Min(to, start);
                else if (from < end) to = start + part.NextStop(from - start, Math.Min(to, end) - start);
            }
            else if (from > end) to = Math.Max(to, end);
            else if (from > start) to = start + part.NextStop(from - start, Math.Max(to, start) - start);
        }
        return to;
    }
}
