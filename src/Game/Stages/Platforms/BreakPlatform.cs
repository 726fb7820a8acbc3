/*
 * Runs two kinds of ground that can vanish. BreakPlatform is a small state machine: a landing or
 * ForceBreak moves it from Idle to Break, and Frame counts it down through Disappear and back to
 * Idle, or to Waiting if it was switched off meanwhile. WoodenPlatform has no timer for its return
 * and follows SetEnabled alone.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Crumbles under the hero, and comes back.</summary>
public sealed class BreakPlatform : Component, ICollidable
{
    private const float BreakTime = 0.67f, ForceBreakTime = 0.17f, DisappearTime = 1; // s

    private readonly StandListener _onStand = new();
    private ClipPlayer? _animator;
    private ContactBox _collider = null!; // set when created
    private State _state;
    private float _time;

    private enum State { Idle, Break, Disappear, Waiting }

    /// <summary>Switched off, it stays gone once it has broken.</summary>
    public bool IsEnabled { get; private set; } = true;

    public CollisionSide CollisionSide => CollisionSide.Top;

    public void SetEnabled(bool enabled)
    {
        if (IsEnabled == enabled) return;
        // Has to be set first, since Appear and Break below both read it.
        IsEnabled = enabled;
        if (!enabled) return;
        // A hero who already stands here sends no new landing, so his platform is compared
        // directly.
        if (_state == State.Waiting) Appear();
        else if (MainGame.MainPlayer?.Platform == _collider) Break(forced: false);
    }

    public void ForceBreak() => Break(forced: true);

    protected override void Created() => (_animator, _collider) = (Node.Below<ClipPlayer>(), Node.Get<ContactBox>()!);

    protected override void Started() => _onStand.Add(OnLanding);
    protected override void Destroyed() => _onStand.Remove();

    protected override void Frame()
    {
        if (_state is not (State.Break or State.Disappear)) return;
        _time -= Clock.Delta;
        if (_time > 0) return;
        if (_state == State.Break) Disappear();
        else Appear();
    }

    private void OnLanding(Player player)
    {
        if (player.Platform == _collider) Break(forced: false);
    }

    private void Break(bool forced)
    {
        // A forced break works even when switched off, but nothing restarts a break under way:
        // ForceBreak during an ordinary one doesn't shorten its 0.67 s.
        if (_state != State.Idle || !(forced || IsEnabled)) return;
        _animator?.Fire(forced ? TriggerHelper.ForceBreak : TriggerHelper.Break);
        (_state, _time) = (State.Break, forced ? ForceBreakTime : BreakTime);
    }

    private void Disappear()
    {
        EffectFactory.PlatformBreak.Create(new Vector3(_collider.Center(), Node.Position.Y, Node.Position.Z));
        _collider.Enabled = false;
        (_state, _time) = (State.Disappear, DisappearTime);
    }

    private void Appear()
    {
        // Frame ignores Waiting, so the collider stays off until SetEnabled(true) calls this
        // again.
        if (!IsEnabled)
        {
            _state = State.Waiting;
            return;
        }
        _animator?.Fire(TriggerHelper.Appear);
        _collider.Enabled = true;
        _state = State.Idle;
    }
}

/// <summary>Bursts and is whole again when a fight says so.</summary>
public sealed class WoodenPlatform : Component, ICollidable
{
    private bool _isEnabled = true;

    public Template? BreakEffect { get; init; }

    public CollisionSide CollisionSide => CollisionSide.Top;

    public void SetEnabled(bool enabled)
    {
        if (_isEnabled == enabled) return;
        _isEnabled = enabled;
        if (enabled) Node.Active = true;
        else
        {
            BreakEffect?.Create(Node.Position, HDirection.Right);
            Run(Hide());
        }
        Node.Get<ContactBox>()!.Enabled = enabled;
    }

    private IEnumerable<Wait> Hide()
    {
        yield return Wait.Step;
        // Checked again after the wait, because the platform may have been enabled in between and
        // must then stay active.
        if (!_isEnabled) Node.Active = false;
    }
}
