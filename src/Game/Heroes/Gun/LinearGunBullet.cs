/*
 * Flies a shot straight ahead or, after InitAngle, along a given direction, and shows or hides its
 * picture when the base class asks.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Straight ahead, or the way that it was told.</summary>
public class LinearGunBullet : BaseGunBullet
{
    private View? _spriteRenderer;
    private Vector3 _moveDirection;

    public void InitAngle(Vector3 spawnPosition, HDirection direction, GunBulletData bulletData, Player owner, float hideDistance, Vector3 moveDirection)
    {
        Init(spawnPosition, direction, bulletData, owner, hideDistance);
        _moveDirection = moveDirection;
    }

    protected override void MoveBullet()
    {
        if (_moveDirection == Vector3.Zero)
        {
            base.MoveBullet();
            return;
        }
        TraveledDistance += Data.Speed * Clock.Delta;
        // Covers Speed units per second only if _moveDirection has length 1; otherwise the path
        // and TraveledDistance, which decides the end, no longer agree.
        Node.Position += _moveDirection * Data.Speed * Clock.Delta;
    }

    protected override void RendererEnabled(bool enabled)
    {
        _spriteRenderer ??= Node.Below<SpriteView>(inactive: true);
        if (_spriteRenderer != null) _spriteRenderer.Enabled = enabled;
    }
}
