using System.Numerics;

namespace WildFive;

/// <summary>Emits only when it is told to: dust under running feet. Its shape is written for a body that looks left.</summary>
public sealed class ParticleSystemController : Component
{
    private const float CheckTime = 0.5f; // s between two looks whether a particle is left

    private Emitter _particleSystem = null!; // set when created
    private Vector3 _shapePosition, _shapeRotation, _offset;
    private int _minEmitCount = 1, _maxEmitCount = 1;

    public void Construct(Vector3 position, Vector3 offset, HDirection direction, bool emitAtAwake)
    {
        _offset = offset;
        SetDirection(direction);
        if (emitAtAwake) Emit(position + new Vector3(offset.X, offset.Y, 0));
    }

    public void SetDirection(HDirection direction)
    {
        var (position, rotation) = (_shapePosition, _shapeRotation);
        if (!direction.IsLeft()) (position.Z, rotation.X) = (-position.Z, 180 - rotation.X);
        _particleSystem.Spray = _particleSystem.Spray with { ShapePosition = position, ShapeRotation = rotation };
    }

    public void Emit(Vector3 position)
    {
        Node.Position = position;
        _particleSystem.Emit(Chance.Whole(_minEmitCount, _maxEmitCount + 1));
    }

    /// <summary>One burst for each step on the way to a moving target; what is left of the way counts the next time.</summary>
    public void HEmit(Vector3 target, float step)
    {
        var way = target.X + _offset.X - Node.Position.X;
        if (step <= 0) EmitAhead(way);
        else
            for (var left = Math.Abs(way); left >= step; left -= step) EmitAhead(Math.Sign(way) * step);

        void EmitAhead(float by) => Emit(new(Node.Position.X + by, target.Y + _offset.Y, Node.Position.Z));
    }

    /// <summary>Goes when its last particle has gone.</summary>
    public void Destroy()
    {
        if (_particleSystem.AnyAlive) Node.After(CheckTime, Destroy);
        else Node.Destroy();
    }

    protected override void Created()
    {
        _particleSystem = Node.Get<Emitter>()!;
        _particleSystem.Emits = false;
        var spray = _particleSystem.Spray;
        (_shapePosition, _shapeRotation) = (spray.ShapePosition, spray.ShapeRotation);
        if (spray.Bursts.Length > 0) (_minEmitCount, _maxEmitCount) = ((int)MathF.Round(spray.Bursts[0].From), (int)MathF.Round(spray.Bursts[0].To));
    }
}

/// <summary>Emits for a while, then lets the particles die and goes.</summary>
public sealed class AutoStopParticleSystem(float emitDuration = 1, float lifeDuration = 1, bool onlyDeactive = false) : Component
{
    private List<Emitter> _particles = [];
    private float _lifeTime;
    private bool _stopedEmit;

    protected override void Created() => _particles = Node.AllBelow<Emitter>(inactive: true).ToList();

    protected override void SwitchedOn()
    {
        (_stopedEmit, _lifeTime) = (false, 0);
        _particles.ForEach(particles => particles.Emits = true);
    }

    protected override void Frame()
    {
        _lifeTime += Clock.Delta;
        if (_lifeTime < (_stopedEmit ? lifeDuration : emitDuration)) return;
        _lifeTime = 0;
        if (!_stopedEmit) _particles.ForEach(particles => particles.Emits = false);
        else if (onlyDeactive) Node.Active = false;
        else Node.Destroy();
        _stopedEmit = true;
    }
}

/// <summary>Follows a node, and outlives it until its particles are gone.</summary>
public sealed class AutoDestructTrailFX(Node? parent = null) : Component
{
    private Emitter _particleSystem = null!; // set when created
    private Node? _parent = parent;
    private bool _isParentDestroyed;

    public void Construct(Node? parent)
    {
        _parent = parent;
        if (parent != null) Node.Attach(parent.Parent);
    }

    protected override void Created()
    {
        _particleSystem = Node.Get<Emitter>()!;
        if (_parent != null) Construct(_parent);
    }

    protected override void AfterFrame()
    {
        if (_parent.Exists()) Node.Position = _parent.Position;
        else if (!_isParentDestroyed)
        {
            _isParentDestroyed = true;
            _particleSystem.Stop(below: false);
        }
        if (_isParentDestroyed && _particleSystem.Count == 0) Node.Destroy();
    }
}

/// <summary>Keeps particles moving while the game stands still.</summary>
public sealed class UnscaledTimeParticle : Component
{
    protected override void Frame()
    {
        if (Clock.Scale < 0.01f) Node.Get<Emitter>()?.Advance(Clock.RealDelta);
    }
}
