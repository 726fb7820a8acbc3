/*
 * Changes a number by speed times time, either without end or until it passes a given end. Create
 * takes a controller from its pool and Begin sets the value, the speed and the end check;
 * FloatController.Update then calls OnUpdate until Finished. The adapter takes its speed from a
 * second controller, so a SpeedFloatController in that role gives an acceleration. It owns that
 * controller and returns it to its pool together with itself.
 */
namespace WildFive.Core;

/// <summary>Moves at a speed, for ever or until it reaches an end.</summary>
public class SpeedFloatController : FloatController
{
    internal static readonly Pool<SpeedFloatController> Pool = new(10);

    private float _end;
    /// <summary>
    /// While _checkEnd is false, _end and _fixEnd may hold values of an earlier run and are not
    /// read.
    /// </summary>
    private bool _checkEnd, _fixEnd;

    protected float Speed { get; set; } // per second

    public static SpeedFloatController Create(float start, float speed)
    {
        var controller = Pool.Get();
        controller.Construct(start, speed);
        return controller;
    }

    /// <param name="fixEnd">Whether the last value is exactly the end.</param>
    public static SpeedFloatController Create(float start, float speed, float end, bool fixEnd)
    {
        var controller = Pool.Get();
        controller.Construct(start, speed, end, fixEnd);
        return controller;
    }

    public virtual void Construct(float start, float speed) => Begin(start, speed);
    public virtual void Construct(float start, float speed, float end, bool fixEnd) => Begin(start, speed, end, fixEnd);

    public override void ReturnToPool() => Pool.Return(this);

    protected void Begin(float start, float speed)
    {
        Construct(start, false);
        (Speed, _checkEnd) = (speed, false);
    }

    protected void Begin(float start, float speed, float end, bool fixEnd)
    {
        // A start that is already about at the end is finished without a step, and Value stays at
        // the start even with fixEnd.
        Construct(start, start.IsAbout(end));
        (Speed, _end, _fixEnd, _checkEnd) = (speed, end, fixEnd, true);
    }

    protected override void OnUpdate(float deltaTime)
    {
        Value += Speed * deltaTime;
        // The sign of the speed tells on which side the end is reached, so the end must lie ahead:
        // from 0 to 10 at a speed below 0, the first step already counts as arrival. At speed 0 it
        // waits.
        if (!_checkEnd || Speed == 0 || (Speed > 0 ? Value < _end : Value > _end)) return;
        Finished = true;
        // From 0 to 10 at 4 per second in steps of 1 s, the values are 4, 8 and then 10; without
        // fixEnd the last is 12.
        if (_fixEnd) Value = _end;
    }
}

/// <summary>The speed is a controller itself.</summary>
public sealed class SpeedAdapterFloatController : SpeedFloatController
{
    internal static new readonly Pool<SpeedAdapterFloatController> Pool = new(10);

    private FloatController _speedController = Default;

    public static SpeedAdapterFloatController Create(float start, FloatController speedController)
    {
        var controller = Pool.Get();
        // Begin and not Construct, which would fetch a fixed speed controller only to have it
        // replaced in the next line.
        controller.Begin(start, speedController.Value);
        controller._speedController = speedController;
        return controller;
    }

    public static SpeedAdapterFloatController Create(float start, FloatController speedController, float end, bool fixEnd)
    {
        var controller = Pool.Get();
        controller.Begin(start, speedController.Value, end, fixEnd);
        controller._speedController = speedController;
        return controller;
    }

    /// <summary>The speed grows without limit, always towards the end.</summary>
    public static SpeedAdapterFloatController Create(float start, float speed, float acc, float end, bool fixEnd)
    {
        // Speed and acceleration are given as seen towards the end and get their sign here: from
        // 10 to 0 with speed 2 and acc 1, the speed starts at -2 and changes by -1 per second.
        var ahead = start < end ? 1 : -1;
        return Create(start, SpeedFloatController.Create(ahead * speed, ahead * acc), end, fixEnd);
    }

    /// <summary>The speed changes until it has reached its own end.</summary>
    public static SpeedAdapterFloatController Create(float start, float speed, float acc, float speedEnd, float end, bool fixEnd)
    {
        var ahead = start < end ? 1 : -1;
        return Create(start, SpeedFloatController.Create(ahead * speed, ahead * acc, ahead * speedEnd, true), end, fixEnd);
    }

    public override void Construct(float start, float speed)
    {
        Begin(start, speed);
        // Without a loop the fixed controller is finished at once, so OnUpdate leaves Speed as
        // Begin set it.
        _speedController = FixedFloatController.Create(speed, false);
    }

    public override void Construct(float start, float speed, float end, bool fixEnd)
    {
        Begin(start, speed, end, fixEnd);
        _speedController = FixedFloatController.Create(speed, false);
    }

    public override void ReturnToPool()
    {
        _speedController.ReturnToPool();
        Pool.Return(this);
    }

    protected override void OnUpdate(float deltaTime)
    {
        // The speed advances first, so a step uses the new one: speed 2 with acc 1 moves 3 in the
        // first second-long step, then 4. Once its controller has finished, the last speed stays.
        if (!_speedController.Finished) Speed = _speedController.Update(deltaTime);
        base.OnUpdate(deltaTime);
    }
}
