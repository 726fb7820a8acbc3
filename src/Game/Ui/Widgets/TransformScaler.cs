using System.Numerics;

namespace WildFive;

/// <summary>Scales against the size that a node began with.</summary>
public class TransformScaler : Component
{
    private Vector2 _originScale = Vector2.One;

    /// <summary>What was mirrored stays mirrored.</summary>
    public virtual void SetScale(float scale) => Node.Scale = new(_originScale.X < 0 ? -scale : scale, _originScale.Y < 0 ? -scale : scale);

    public virtual void SetScaleFactor(float factor) => Node.Scale = _originScale * factor;

    protected override void Created() => _originScale = Node.Scale;
}
