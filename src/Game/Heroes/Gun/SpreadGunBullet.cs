/*
 * Turns one shot into several: Init creates BulletCount linear shots around the aim, gives each
 * its own direction through InitAngle, and then hands itself back without flying.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Splits at once into a fan.</summary>
public sealed class SpreadGunBullet(Template bulletTemplate) : BaseGunBullet
{
    public int BulletCount { get; init; } = 3;
    public float SpreadAngle { get; init; } = 30;           // degrees
    public float SpreadDirectionAngle { get; init; } = -90; // 0 is up, -90 ahead
    public float StartDistance { get; init; } = 0.3f;
    public Vector2 CenterBulletScale { get; init; } = Vector2.One;

    public Template BulletTemplate => bulletTemplate;

    /// <summary>Of one of them, to the right; its length is 1.</summary>
    public Vector3 WayOf(int index)
    {
        // 5 shots over 30 degrees lie 7.5 apart: index 0 gives -105, index 2 gives -90, which is
        // the way (1, 0), and index 4 gives -75. A count of 1 would divide 0 by 0.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(SpreadDirectionAngle + SpreadAngle * (index / (BulletCount - 1f) - 0.5f)));
        return new(Math.Abs(sin), cos, 0);
    }

    public override void Init(Vector3 spawnPosition, HDirection direction, GunBulletData bulletData, Player owner, float hideDistance)
    {
        for (var i = 0; i < BulletCount; i++)
        {
            var way = WayOf(i) * new Vector3(direction.Sign(), 1, 1);
            var bullet = bulletTemplate.CreateWithLocal(spawnPosition + way * StartDistance, direction).Get<LinearGunBullet>()!;
            bullet.OnDestroyCallback = bullet.Node.Destroy;
            bullet.InitAngle(bullet.Node.Position, direction, bulletData, owner, hideDistance, way);
            // Half of 3 is 1, the middle one; of 4 it is 2, just above the middle.
            if (i == BulletCount / 2) bullet.Node.Scale *= CenterBulletScale;
        }
        Node.Active = false;
        OnDestroyCallback?.Invoke();
    }
}
