using System.Numerics;

namespace WildFive;

/// <summary>Flies out, turns and comes back. On each way it hits the hero once at most.</summary>
public sealed class Boomerang : Component
{
    private GorillaConfig _config = null!; // all set by Init
    private Entity _ownerEntity = null!;
    private GhostingEffect _ghostEffect = null!;
    private HDirection _direction;
    private bool _isAttackable = true;
    private Tween? _boomerangTween; // on the way back

    /// <summary>Share of the way back; 0 before that.</summary>
    public float OverallProgress => _boomerangTween?.Share ?? 0;

    public void Init(GorillaConfig config, Entity ownerEntity, GhostingEffect ghostEffect)
    {
        Node.Active = false;
        (_config, _ownerEntity, _ghostEffect) = (config, ownerEntity, ghostEffect);
    }

    public void Throw(Vector3 startPoint, HDirection direction)
    {
        (_direction, _isAttackable) = (direction, true);
        Node.Active = true;
        _ghostEffect.StartGhosting();
        Node.Position = startPoint;
        Node.MoveXTo(startPoint.X + _config.BoomerangDistance * direction.Sign(), _config.BoomerangDurationIn).Eased(_config.BoomerangEaseIn)
            .OnDone(() => ComeBack(startPoint.X));
    }

    /// <summary>It may still be flying, but nobody sees it.</summary>
    public void Disappear()
    {
        _ghostEffect.EndGhosting();
        Node.Active = false;
    }

    protected override void Touched(ContactBox other)
    {
        if (!_isAttackable || !other.IsPlayer()) return;
        _isAttackable = false;
        other.Node.Get<Entity>()?.OnDamaged(_ownerEntity, _config.RangedDamage, _config.RangedForce, _config.DownSlideDistance, _direction);
    }

    private void ComeBack(float x)
    {
        (_direction, _isAttackable) = (_direction.Reverse(), true);
        _boomerangTween = Node.MoveXTo(x, _config.BoomerangDurationOut).Eased(_config.BoomerangEaseOut).OnDone(() =>
        {
            Disappear();
            _boomerangTween = null;
        });
    }
}
