using System.Numerics;

namespace WildFive;

/// <summary>Moves a node along a fixed curve, once: played again after its end, it stays where it is.</summary>
public abstract class CurveAction(bool isLocal, float duration) : BaseAction
{
    private Node? _target;
    private float _time; // s

    protected Vector3 Start { get; set; }

    protected abstract Vector3 Last { get; }

    protected abstract Vector2 At(float share);

    /// <summary>Told where the curve begins, once the target is known.</summary>
    protected virtual void Begin() { }

    public override void Play(Node target)
    {
        _target = target;
        Start = target.GetPlace(isLocal);
        Begin();
    }

    public override bool Update(float deltaTime)
    {
        if (IsFinished()) return true;
        _time += deltaTime;
        _target?.SetPlace(isLocal, new Vector3(At(Math.Min(1, _time / duration)), 0));
        return IsFinished();
    }

    public override void Stop(bool forceEnd)
    {
        if (IsFinished()) return;
        _time = duration;
        if (forceEnd) _target?.SetPlace(isLocal, Last);
    }

    public override void Reset() => _target?.SetPlace(isLocal, Start);

    public override bool IsFinished() => _time >= duration;
}
