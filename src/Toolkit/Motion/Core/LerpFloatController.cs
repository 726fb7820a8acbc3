/*
 * Moves a number from Start to End within Duration seconds; the kinds differ in how Evaluate bends
 * the share of time. Create takes an object from the pool of its kind and Construct resets it,
 * then FloatController.Update calls OnUpdate until the time is up.
 */
namespace WildFive.Core;

/// <summary>From a start to an end in a given time.</summary>
public class LerpFloatController : FloatController
{
    internal static readonly Pool<LerpFloatController> Pool = new(10);

    private float _time; // s

    public float Start { get; set; }
    public float End { get; set; }
    public float Duration { get; set; }

    public static LerpFloatController Create(float start, float end, float duration)
    {
        var controller = Pool.Get();
        controller.Construct(start, end, duration);
        return controller;
    }

    public virtual void Construct(float start, float end, float duration)
    {
        (Start, End, Duration, _time) = (start, end, duration, 0);
        // A duration of 0 or less counts as finished from the outset, and Update then leaves Value
        // at the start.
        Construct(start, duration <= 0);
    }

    public virtual float Evaluate(float t) => t;

    public override void ReturnToPool() => Pool.Return(this);

    protected override void OnUpdate(float deltaTime)
    {
        _time += deltaTime;
        Finished = _time >= Duration;
        // The last value is End itself, whatever Evaluate would give for 1. Linear from 10 to 20
        // in 2 s, after 0.5 s: 10 + 10 * 0.25 = 12.5.
        Value = Finished ? End : Start + (End - Start) * Evaluate(_time / Duration);
    }
}

public sealed class LerpEaserFloatController : LerpFloatController
{
    /// <summary>
    /// Hides the pool of the base class, so that a pool holds objects of one kind only.
    /// </summary>
    internal static new readonly Pool<LerpEaserFloatController> Pool = new(10);

    private Easer _easer = Easers.Linear;

    public static LerpEaserFloatController Create(float start, float end, float duration, Easer? easer)
    {
        var controller = Pool.Get();
        controller.Construct(start, end, duration, easer);
        return controller;
    }

    /// <summary>
    /// Overridden so that a reused object does not keep the easer of its former run.
    /// </summary>
    public override void Construct(float start, float end, float duration) => Construct(start, end, duration, null);

    public void Construct(float start, float end, float duration, Easer? easer)
    {
        // The base call is needed: without it the override above would be chosen, which calls back
        // here without end.
        base.Construct(start, end, duration);
        _easer = easer ?? Easers.Linear;
    }

    public override float Evaluate(float t) => _easer(t);

    public override void ReturnToPool() => Pool.Return(this);
}

public sealed class LerpAnimationCurveFloatController : LerpFloatController
{
    internal static new readonly Pool<LerpAnimationCurveFloatController> Pool = new(10);

    private Curve _animationCurve = Statics.DefaultAnimationCurve;

    public static LerpAnimationCurveFloatController Create(float start, float end, float duration, Curve? animationCurve)
    {
        var controller = Pool.Get();
        controller.Construct(start, end, duration, animationCurve);
        return controller;
    }

    public override void Construct(float start, float end, float duration) => Construct(start, end, duration, null);

    public void Construct(float start, float end, float duration, Curve? animationCurve)
    {
        base.Construct(start, end, duration);
        _animationCurve = animationCurve ?? Statics.DefaultAnimationCurve;
    }

    /// <summary>
    /// Here t stays below 1, because the final step takes End without asking the curve.
    /// </summary>
    public override float Evaluate(float t) => _animationCurve.At(t);

    public override void ReturnToPool() => Pool.Return(this);
}
