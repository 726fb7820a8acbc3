/*
 * Runs as a chain of steps held in _update, which Frame calls: OnDelay waits, OnMove flies the
 * curve, and OnFinish waits for the last particles and destroys the node. Construct starts the
 * chain, after Created has found the emitter. The steps share _time, which counts down while
 * waiting and up in flight.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Particles that fly in a bow from one node to another and end there with an effect.</summary>
public sealed class RegenManaEffect : Component
{
    private const float CheckAliveTime = 0.5f; // s

    private Emitter _particleSystem = null!; // set when created
    private Node _start = null!, _target = null!; // set by Construct
    private Node? _finishEffectParent;
    private Vector3 _startPos, _controlPos, _end;
    private float _time;
    /// <summary>
    /// Set from the start, so that Frame has something to call before Construct.
    /// </summary>
    private Callback _update = Statics.DefaultCallback;

    public float DelayTime { get; init; } = 0.3f;     // s before it flies
    public float Duration { get; init; } = 0.3f;      // s of the flight
    public float ControlOffsetX { get; init; } = 1;   // towards the target
    public float ControlOffsetY { get; init; } = 2;
    public float TargetOffsetY { get; init; } = 0.9f; // over the target's feet
    public Template? FinishEffect { get; init; }

    // A target that is gone is still there for what flies to it.
    private Vector3 End => _target.Exists() ? _end = _target.Position + new Vector3(0, TargetOffsetY, 0) : _end;

    public void Construct(Node start, Node target, Node? finishEffectParent)
    {
        (_start, _target, _finishEffectParent) = (start, target, finishEffectParent);
        Node.Position = _startPos = start.Position;
        _time = DelayTime;
        if (DelayTime > 0) _update = OnDelay;
        else BeginMove();
    }

    protected override void Created()
    {
        _particleSystem = Node.Get<Emitter>()!;
        _particleSystem.Pause();
    }

    protected override void Frame() => _update();

    private void OnDelay()
    {
        _time -= Clock.Delta;
        if (_time <= 0) BeginMove();
    }

    private void BeginMove()
    {
        // The start may have moved or gone during the delay; if it is gone, the place noted by
        // Construct serves.
        if (_start.Exists())
        {
            _startPos = _start.Position;
            // Lifts the start from the feet to the middle of the body.
            if (_start.Get<ContactBox>() is { } box) _startPos.Y += box.Height() / 2;
        }
        // Reading End also stores it, which is what the flight falls back on once the target is
        // gone.
        _controlPos = _startPos + new Vector3(_startPos.X < End.X ? ControlOffsetX : -ControlOffsetX, ControlOffsetY, 0);
        Node.Position = _startPos;
        _particleSystem.Play();
        (_time, _update) = (0, OnMove);
    }

    private void OnMove()
    {
        _time += Clock.Delta;
        if (_time >= Duration) Finish();
        else
        {
            var t = _time / Duration;
            // A quadratic curve whose end follows the target. From (0, 0) to a target at (4, 0),
            // End is (4, 0.9) and the control point (1, 2); at t = 0.5 the weights 0.25, 0.5 and
            // 0.25 give (1.5, 1.225).
            Node.Position = ((1 - t) * (1 - t) * _startPos + 2 * t * (1 - t) * _controlPos + t * t * End) with { Z = 0 };
        }
    }

    private void Finish()
    {
        Node.Position = End;
        // The effect is created on the target first and then moved to the other parent; without
        // such a parent it stays on the target.
        if (_target.Exists() && FinishEffect?.Create(_target) is { } effect && _finishEffectParent.Exists())
        {
            effect.Attach(_finishEffectParent);
            effect.Scale = Vector2.One;
        }
        _particleSystem.Stop();
        (_time, _update) = (CheckAliveTime, OnFinish);
    }

    private void OnFinish()
    {
        _time -= Clock.Delta;
        if (_time > 0) return;
        // Looks again every half second, so particles that live 0.7 s after the stop are gone at
        // the second look.
        if (_particleSystem.AnyAlive) _time = CheckAliveTime;
        else Node.Destroy();
    }
}
