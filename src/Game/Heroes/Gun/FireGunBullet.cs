/*
 * Moves a flame with a tween instead of in steps. Init turns on the collider and the particles and
 * starts a glide, whose end turns both off. Frame then waits for the last particle before
 * FinishBullet ends the flame.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A flame: it glides a fixed way and burns out there.</summary>
public sealed class FireGunBullet : BaseGunBullet
{
    private ContactBox _boxCollider = null!; // found when created
    private Emitter _particle = null!;
    private Tween? _moveTween;

    public Ease SpeedOverTime { get; init; } = Eases.OutQuad;

    public override void Init(Vector3 spawnPosition, HDirection direction, GunBulletData bulletData, Player owner, float hideDistance)
    {
        base.Init(spawnPosition, direction, bulletData, owner, hideDistance);
        _boxCollider.Enabled = true;
        _particle.Clear();
        _particle.Play();
        var time = bulletData.Range / bulletData.Speed;
        var heroSpeed = MainGame.MainPlayer is { IsMoved: true } player ? player.MoveSpeed : 0;
        _moveTween.SafeKill();
        // A range of 4 at speed 8 takes 0.5 s; a hero who moves at 6 stretches the glide from 4 to
        // 7 units in that time.
        _moveTween = Node.MoveXTo(spawnPosition.X + (bulletData.Speed + heroSpeed) * time * direction.Sign(), time).Eased(SpeedOverTime).OnDone(() =>
        {
            _boxCollider.Enabled = false;
            _particle.Stop();
        });
    }

    protected override void Created() => (_boxCollider, _particle) = (Node.Get<ContactBox>()!, Node.Below<Emitter>(inactive: true)!);

    protected override void Step() { }

    protected override void Frame()
    {
        if (!_boxCollider.Enabled && !_particle.AnyAlive) FinishBullet(false);
    }
}
