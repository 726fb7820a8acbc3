/*
 * Sends copies of a template, or a given node, to a place on the interface and reports the landing
 * through callbacks. DoEffect and DoEffect2 differ just in the path they hand to Launch, which
 * times the departures and does the counting and clearing up. The single flights create their copy
 * at once but keep it hidden until the tween begins.
 */
using System.Numerics;

namespace WildFive;

/// <summary>More ways for things to fly onto the interface. Two-dimensional places lie in the plane of the stage.</summary>
public static class PlusEffectUI
{
    private const float ControlDistance = 3, FirstHopHeight = 2, SecondHopHeight = 0.5f, SecondHopReach = 1.3f;

    /// <summary>The thing itself flies; what becomes of it is up to the caller.</summary>
    public static void FlyWorldObjToUI(Node target, Vector3 endPos, float flyDuration, Action endCallback) =>
        target.MoveTo(endPos, flyDuration).Eased(Eases.Linear).OnDone(endCallback);

    /// <summary>Two hops, and home.</summary>
    public static void DoEffectSpread(Vector2 startPos, Vector2 endPos, float angle, float spreadScale, Template template, float effectDuration,
        Action endFXCallback)
    {
        var fx = AddResourceHelper.Create(template, new(startPos, 0));
        fx.Active = false;
        var way = Vector2.UnitX.Rotate(angle) * spreadScale;
        // The steps are nested, each starting when the one before is done. Their shares are 0.3,
        // 0.2, a wait of 0.1 and 0.5, so an effectDuration of 1 s takes 1.1 s in all.
        fx.JumpTo(new(startPos + way, 0), FirstHopHeight, 0.3f * effectDuration).InRealTime().OnBegun(() => fx.Active = true).OnDone(() =>
            fx.JumpTo(new(startPos + way * SecondHopReach, 0), SecondHopHeight, 0.2f * effectDuration).OnDone(() =>
                fx.MoveTo(new(endPos, 0), 0.5f * effectDuration).Eased(Eases.Linear).Delayed(0.1f * effectDuration).OnDone(() => End(fx, endFXCallback))));
    }

    /// <summary>One after another, each in its own curve.</summary>
    /// <param name="effectTime">How many.</param>
    public static void DoEffect(Vector2 startPos, Vector2 endPos, Template template, int effectTime, float effectTotalDuration, float effectDuration,
        int plusValue, Action? startFXCallback, Action<int> endFXCallback, Action endCallback) =>
        Launch(startPos, template, effectTime, effectTotalDuration, plusValue, startFXCallback, endFXCallback, endCallback, fx =>
        {
            // The turn stays within 90 degrees of the way to the goal. The two places must differ,
            // since normalising a zero vector gives NaN.
            var control = Vector2.Normalize(endPos - startPos).Rotate(Chance.Between(-90, 90f)) * ControlDistance;
            return fx.QuadBezierTo(new(endPos, 0), new(control, 0), effectDuration);
        });

    /// <summary>The same in straight lines.</summary>
    public static void DoEffect2(Vector2 startPos, Vector2 endPos, Template template, int effectTime, float effectTotalDuration,
        float effectDuration, int plusValue, Action? startFXCallback, Action<int> endFXCallback, Action endCallback) =>
        Launch(startPos, template, effectTime, effectTotalDuration, plusValue, startFXCallback, endFXCallback, endCallback,
            fx => fx.MoveTo(new(endPos, 0), effectDuration));

    public static Tween DoEffectNormal(Vector3 startPos, Vector3 endPos, Template template, float effectDuration, Action endFXCallback)
    {
        var fx = AddResourceHelper.Create(template, startPos);
        fx.Active = false;
        // Shown only on beginning, so a caller may delay the returned tween without an idle icon
        // standing at the start.
        return fx.MoveTo(endPos, effectDuration).Eased(Eases.Linear).InRealTime().OnBegun(() => fx.Active = true).OnDone(() =>
        {
            endFXCallback();
            fx.Destroy();
        });
    }

    /// <summary>
    /// The target's position is read once, here; moving it later does not change the flight.
    /// </summary>
    public static Tween DoEffectTransform(Node target, Vector3 endPos, Template template, float effectDuration, Action endFXCallback) =>
        DoEffectNormal(target.Position, endPos, template, effectDuration, endFXCallback);

    /// <summary>
    /// Departures are spaced by totalDuration / count: 5 in 1 s leave at 0, 0.2, 0.4, 0.6 and 0.8,
    /// and the last lands one flight later. Each landing reports the whole plusValue, so 5 landings
    /// of 10 make 50. With a count of 0 nothing flies and ended is not called.
    /// </summary>
    private static void Launch(Vector2 startPos, Template template, int count, float totalDuration, int plusValue, Action? started,
        Action<int> landed, Action ended, Func<Node, Tween> fly)
    {
        for (var i = 0; i < count; i++)
        {
            // Worked out before the lambdas, which run after the loop, when the shared i already
            // equals count. The last to leave also lands last, because both callers give every
            // flight the same duration.
            var isLast = i == count - 1;
            Tween.Wait(totalDuration / count * i).InRealTime().OnDone(() =>
            {
                var fx = template.Create(new Vector3(startPos, 0));
                fly(fx).InRealTime().OnBegun(started ?? Statics.DefaultCallback).OnDone(() =>
                {
                    landed(plusValue);
                    if (isLast) ended();
                    fx.Destroy();
                });
            });
        }
    }

    private static void End(Node fx, Action callback)
    {
        // Destroyed before the callback, so the callback finds the icon already given up;
        // DoEffectNormal and Launch do it the other way round.
        fx.Destroy();
        callback();
    }
}
