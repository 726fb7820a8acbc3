using System.Numerics;

namespace WildFive;

/// <summary>
/// Ways in which small copies of an icon fly to a counter. They hang on the main canvas and go when they land. Where a way takes a delay and a duration,
/// the delay is the flight of one, and the duration the time over which they set out.
/// </summary>
public static class AddResourceHelper
{
    /// <summary>Out to a ring, and home one after another. The result has no steps; they fly by themselves.</summary>
    public static Timeline PlayPlusSpread(Vector3 startPos, Vector3 endPos, Template effect, float radius, int numFX, float spreadDuration,
        float spreadDelay, float plusDelay, float plusDuration, Callback? onComplete)
    {
        var (angle, step) = (Chance.Between(0, 360f), Step(plusDuration, numFX));
        var ranks = Enumerable.Range(0, Math.Max(numFX, 0)).ToList();
        ranks.Shuffle();
        for (var i = 0; i < numFX; i++)
        {
            var way = RingPoint(angle, i, numFX, 0.2f * radius, radius);
            Create(effect, startPos).Get<PlusResourceObj>()!
                .Construct(startPos, startPos + way, endPos, spreadDuration, step * ranks[i] + spreadDelay, plusDelay);
        }
        return new Timeline().InRealTime().OnDone(() => onComplete?.Invoke());
    }

    /// <summary>Each leaves from where the target is by then.</summary>
    public static Timeline PlayPlusFollow(Node followTarget, Vector3 endPos, Template effect, int numFX, float delay, float duration)
    {
        var all = new Timeline().InRealTime();
        var step = Step(duration, numFX);
        for (var i = 0; i < numFX; i++)
        {
            var (fx, start) = (Create(effect, followTarget.Position), followTarget.Position);
            fx.Active = false;
            all.At(i * step, () =>
            {
                if (followTarget.Exists()) start = followTarget.Position;
                fx.Position = start;
                fx.SetShow(true);
            });
            all.At(i * step, Tween.Value(0, 1, delay, share => fx.Position = Vector3.Lerp(start, endPos, share)).Eased(Eases.Linear).OwnedBy(fx).GoesAfter(fx));
        }
        return all;
    }

    /// <param name="fxSpawnCallback">Gets each new one, to change its picture.</param>
    public static Timeline PlayPlusLinear(Vector3 startPos, Vector3 endPos, Template effect, int numFX, float delay, float duration,
        float endScaleFactor, Callback<Node>? fxSpawnCallback) =>
        InRow(startPos, effect, numFX, duration, fx =>
        {
            fxSpawnCallback?.Invoke(fx);
            return new Timeline().Then(fx.MoveTo(endPos, delay).Eased(Eases.Linear)).With(fx.ScaleTo(fx.Scale.X * endScaleFactor, delay).Eased(Eases.Linear));
        });

    /// <summary>To a target that may move.</summary>
    public static Timeline PlayPlusLinear(Vector3 startPos, Node endTarget, Template effect, int numFX, float delay, float duration) =>
        InRow(startPos, effect, numFX, duration, fx => FlyTo(fx, startPos, endTarget, delay).Eased(Eases.Linear));

    public static Tween PlayPlusSingleLinear(Vector3 startPos, Node endTarget, Template effect, float delay)
    {
        var fx = Create(effect, startPos);
        return FlyTo(fx, startPos, endTarget, delay).InRealTime().GoesAfter(fx);
    }

    /// <summary>In a curve through the control point.</summary>
    public static Timeline PlayPlusBezier(Vector3 startPos, Vector3 endPos, Vector3 controlPoint, Template effect, float delay, float duration)
    {
        var fx = Create(effect, startPos);
        if (delay <= 0) fx.Active = true;
        return new Timeline().Rest(delay).Call(() => fx.SetShow(true)).Then(fx.MoveThrough(duration, controlPoint, endPos).Eased(Eases.Linear))
            .InRealTime().GoesAfter(fx);
    }

    /// <param name="endFXCallback">For each one that lands.</param>
    public static Timeline PlayPlusFXTransfrom(Node startTarget, Vector3 endPos, Template effect, int numFX, float fxDuration, float delayBetweenFX,
        Action? endFXCallback, Action? onComplete)
    {
        var all = new Timeline().OnDone(onComplete ?? Statics.DefaultCallback);
        for (var i = 0; i < numFX; i++)
        {
            var fx = Create(effect, startTarget.Position);
            fx.Active = false;
            all.At(i * delayBetweenFX, () => Appear(fx, startTarget.Exists() ? startTarget.Position : fx.Position));
            all.At(i * delayBetweenFX, fx.MoveTo(endPos, fxDuration).Eased(Eases.Linear).OnDone(() => Land(fx, endFXCallback)));
        }
        return all;
    }

    /// <param name="delay">They set out within that time; less than 0.6 of <paramref name="fxDuration"/>.</param>
    public static Timeline PlayPlusFXSphere(Vector3 startPos, Vector3 endPos, Template effect, float radius, int numFX, float fxDuration,
        float delay, Action? endFXCallback, Action? onComplete)
    {
        var all = new Timeline().OnDone(onComplete ?? Statics.DefaultCallback);
        var angle = Chance.Between(0, 360f);
        for (var i = 0; i < numFX; i++)
        {
            var (fx, begin) = (Create(effect, startPos), Chance.Between(0, delay));
            fx.Active = false;
            all.At(begin, new Timeline().Call(() => Appear(fx, startPos))
                .Then(fx.MoveTo(startPos + RingPoint(angle, i, numFX, 0.3f * radius, radius), 0.1f * fxDuration).Eased(Eases.Linear))
                .Rest(0.2f * delay * (numFX - i))
                .Then(fx.MoveTo(endPos, Math.Max(0, 0.6f * fxDuration - begin)).Eased(Eases.InSine).OnDone(() => Land(fx, endFXCallback))));
        }
        return all;
    }

    /// <summary>On the main canvas, by a place in the world.</summary>
    internal static Node Create(Template effect, Vector3 position)
    {
        var fx = effect.Copy(GameManager.MainCanvas?.Node);
        fx.Position = position;
        return fx;
    }

    // The first one sets out at once, the last one at the end of the time.
    private static float Step(float window, int count) => count >= 2 ? window / (count - 1) : 0;

    private static Vector3 RingPoint(float angle, int index, int count, float nearest, float farthest) =>
        new(Vector2.UnitX.Rotate(angle + index * 360f / count) * Chance.Between(nearest, farthest), 0);

    // Landed, or stopped on its way.
    private static T GoesAfter<T>(this T flight, Node fx) where T : Tween => flight.OnDone(fx.Destroy).OnEnded(fx.Destroy);

    private static Tween FlyTo(Node fx, Vector3 start, Node target, float seconds)
    {
        var end = target.Position;
        return Tween.Value(0, 1, seconds, share =>
        {
            if (target.Exists()) end = target.Position;
            fx.Position = Vector3.Lerp(start, end, share);
        }).OwnedBy(fx);
    }

    private static Timeline InRow(Vector3 startPos, Template effect, int numFX, float duration, Func<Node, Tween> fly)
    {
        var all = new Timeline();
        var step = Step(duration, numFX);
        for (var i = 0; i < numFX; i++)
        {
            var fx = Create(effect, startPos);
            fx.Active = i == 0;
            all.At(i * step, () => fx.SetShow(true)).At(i * step, fly(fx).GoesAfter(fx));
        }
        return all;
    }

    private static void Appear(Node fx, Vector3 position)
    {
        fx.Position = position;
        fx.SetShow(true);
    }

    private static void Land(Node fx, Action? callback)
    {
        fx.Destroy();
        callback?.Invoke();
    }
}
