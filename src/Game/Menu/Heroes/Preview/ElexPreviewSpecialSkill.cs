/*
 * Copies ten bullets into a hidden root, shows them after a delay while they fly outward, and
 * destroys its own node once they have spread. Construct needs the root that Created finds. The
 * same delay holds back both the flights and Show, so the ring appears as it starts to open.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A ring of yoyos that spins and flies apart.</summary>
public sealed class ElexPreviewSpecialSkill : Component
{
    private const float _rotateSpeed = 140, _spreadDistance = 20, _spreadDuration = 0.5f; // degrees a second; world units; s
    private const int _numFX = 10;

    private Node _root = null!; // found when created
    private Tween? _tween;

    public void Construct(Template bullet, float delay)
    {
        _root.Active = false;
        for (var i = 0; i < _numFX; i++)
        {
            // Steps of 36 degrees, starting from straight up: bullet 0 ends at (0, 20), bullet 1
            // near (-11.8, 16.2).
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / _numFX);
            bullet.Copy(_root).MoveLocalTo(_spreadDistance * new Vector3(-sin, cos, 0), _spreadDuration).Delayed(delay).Eased(Eases.Linear);
        }
        _tween = Node.After(delay, Show, realTime: true);
    }

    public void Show()
    {
        _root.Active = true;
        _tween = Node.After(_spreadDuration, Destruct, realTime: true);
    }

    public void Destruct() => Node.Destroy();

    protected override void Created() => _root = Node.Children[0];

    protected override void Frame() => _root.LocalAngle += _rotateSpeed * Clock.Delta;

    protected override void Destroyed()
    {
        foreach (var bullet in _root.Children) bullet.KillTweens();
        _tween.SafeKill();
    }
}
