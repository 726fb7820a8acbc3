using System.Numerics;
using System.Runtime.InteropServices;

namespace WildFive.Engine;

/// <summary>Gives off particles by itself, from the moment its node is switched on, or on demand.</summary>
public sealed partial class Emitter(Spray spray) : View
{
    private const float LongestStep = 1f / 30; // s; a longer time is taken in pieces, or particles would fly off their way

    private static Dice _dice = new(1);

    private readonly List<Particle> _particles = [];
    private Vector2 _lastPlace;
    private float _time, _due;
    private bool _paused, _stopped;

    /// <summary>May be changed while it plays: <c>Spray = Spray with { Rate = 5 }</c>.</summary>
    public Spray Spray { get; set; } = spray;

    /// <summary>Whether it gives off particles by itself.</summary>
    public bool Emits { get; set; } = true;

    /// <summary>Factor of its own time.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Mirrors the picture of each particle.</summary>
    public bool Flipped { get; set; }

    public int Count => _particles.Count;

    /// <summary>Whether a particle is left, of this emitter or one below it.</summary>
    public bool AnyAlive => AnyBelow(Node);

    /// <summary>Goes on after a pause, or begins again after a stop.</summary>
    public void Play(bool below = true) => ForAll(below, static e =>
    {
        if (e._stopped) e.Begin();
        e._paused = false;
    });

    public void Pause(bool below = true) => ForAll(below, static e => e._paused = true);

    /// <summary>Gives off nothing more by itself; what flies, flies on.</summary>
    public void Stop(bool below = true) => ForAll(below, static e => e._stopped = true);

    public void Clear(bool below = true) => ForAll(below, static e => e._particles.Clear());

    /// <summary>Lets that time pass at once, also while the game stands still.</summary>
    public void Advance(float seconds, bool below = true)
    {
        Pass(seconds * Speed);
        if (!below) return;
        for (var i = 0; i < Node.Children.Count; i++) AdvanceBelow(Node.Children[i], seconds);
    }

    public void Emit(int count) => Emit(count, Place);

    /// <param name="place">In the world.</param>
    public void Emit(int count, Vector2 place)
    {
        for (var i = 0; i < count && _particles.Count < Spray.Most; i++)
            _particles.Add(Make(place, (i + _dice.Share()) / count));
    }

    internal static void Reset() => _dice = new(1);

    internal override void Scatter()
    {
        if (!_paused) Pass(Clock.Delta * Speed);
    }

    protected override void SwitchedOn()
    {
        base.SwitchedOn();
        Begin();
    }

    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        _particles.Clear();
    }

    private Vector2 Place => new(Node.Position.X, Node.Position.Y);

    private void Begin()
    {
        (_time, _due, _stopped) = (0, 0, false);
        _lastPlace = Place;
    }

    private void Pass(float seconds)
    {
        while (seconds > 0)
        {
            var step = Math.Min(seconds, LongestStep);
            Age(step);
            if (Emits && !_stopped) EmitByItself(step);
            seconds -= step;
        }
        _lastPlace = Place;
    }

    private void EmitByItself(float step)
    {
        foreach (var burst in Spray.Bursts)
            if (burst.After >= _time && burst.After < _time + step) Emit(burst.Draw(_dice));
        _time += step;
        _due += Spray.Rate * step;
        for (var all = (int)_due; _due >= 1; _due--)
            if (_particles.Count < Spray.Most) _particles.Add(Make(Vector2.Lerp(Place, _lastPlace, (_due - 1) / all), _dice.Share()));
        if (_time >= Spray.Duration) _stopped = true;
    }

    private void Age(float step)
    {
        var particles = CollectionsMarshal.AsSpan(_particles);
        var brake = MathF.Exp(-Spray.Brake * step);
        var alive = 0;
        foreach (ref var particle in particles)
        {
            particle.Age += step;
            if (particle.Age >= particle.Life) continue;
            particle.Velocity = particle.Velocity * brake - new Vector2(0, Spray.Pull * particle.Scale * step);
            particle.At += particle.Velocity * step;
            particle.Angle += particle.Spin * step;
            particles[alive++] = particle;
        }
        CollectionsMarshal.SetCount(_particles, alive);
    }

    private void ForAll(bool below, Action<Emitter> call)
    {
        call(this);
        if (!below) return;
        for (var i = 0; i < Node.Children.Count; i++) CallBelow(Node.Children[i], call);
    }

    private static void CallBelow(Node node, Action<Emitter> call)
    {
        if (node.Get<Emitter>() is { } emitter) call(emitter);
        for (var i = 0; i < node.Children.Count; i++) CallBelow(node.Children[i], call);
    }

    private static void AdvanceBelow(Node node, float seconds)
    {
        node.Get<Emitter>()?.Advance(seconds, below: false);
        for (var i = 0; i < node.Children.Count; i++) AdvanceBelow(node.Children[i], seconds);
    }

    private static bool AnyBelow(Node node)
    {
        if (node.Get<Emitter>() is { Count: > 0 }) return true;
        for (var i = 0; i < node.Children.Count; i++)
            if (AnyBelow(node.Children[i])) return true;
        return false;
    }
}
