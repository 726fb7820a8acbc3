using System.Numerics;

namespace WildFive;

/// <summary>A whirlwind that appears after a while and runs away to its side.</summary>
/// <param name="moveSpeed">Units of the screen a second.</param>
/// <param name="delay">Seconds until it is seen.</param>
public sealed class FlexPreviewSpecialSkill(float moveSpeed, float delay) : Component
{
    private float _sign, _scale, _lifeTime;

    public void Construct(HDirection direction)
    {
        (_sign, _lifeTime) = (direction.Sign(), 0);
        _scale = Node.Scale.X * _sign;
        Node.Scale = Vector2.Zero;
    }

    protected override void Frame()
    {
        if (_lifeTime >= delay)
        {
            Node.LocalPosition += new Vector3(_sign * moveSpeed * Clock.Delta, 0, 0);
            return;
        }
        _lifeTime += Clock.Delta;
        if (_lifeTime >= delay) Node.Scale = new(_scale, Math.Abs(_scale));
    }
}
