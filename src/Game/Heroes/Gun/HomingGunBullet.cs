/*
 * Flies a shot by its angle, turning it by a limited amount each step towards one enemy. Init
 * picks that enemy once; when it is gone or dead, Step keeps the last angle. With nothing in the
 * way only LifeTime ends the flight, as this Step replaces the base one and its range check.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Turns towards the enemy who was nearest when it was shot.</summary>
public sealed class HomingGunBullet : LinearGunBullet
{
    private Enemy? _focusTarget;
    private float _lifeTime; // s

    public override void Init(Vector3 spawnPosition, HDirection direction, GunBulletData bulletData, Player owner, float hideDistance)
    {
        base.Init(spawnPosition, direction, bulletData, owner, hideDistance);
        Node.Scale = Vector2.One;
        // A StartAngle of 20 stays 20 to the right and becomes 160 to the left, so both climb.
        Node.Angle = direction.IsLeft() ? 180 - bulletData.StartAngle : bulletData.StartAngle;
        _lifeTime = 0;
        RendererEnabled(true);
        var enemies = MainGame.GetEnemiesInScreen(static enemy => enemy is { Died: false, Damageable: true });
        _focusTarget = enemies.MinBy(enemy => Vector3.DistanceSquared(enemy.CenterPosition, spawnPosition));
        Cache.ReturnEnemyList(enemies);
    }

    protected override void Step()
    {
        if (_focusTarget.Exists() && !_focusTarget.Died)
        {
            var way = _focusTarget.CenterPosition - Node.Position;
            var turn = MathF.IEEERemainder(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - Node.Angle, 360);
            var most = Data.TurnSpeed * Clock.Delta;
            Node.Angle += Math.Clamp(turn, -most, most);
        }
        var angle = float.DegreesToRadians(Node.Angle);
        Node.Position += new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * Data.Speed * Clock.Delta;
        _lifeTime += Clock.Delta;
        if (_lifeTime > Data.LifeTime) FinishBullet(false);
    }
}
