/*
 * Separates player bullets, numbered 0, from enemy bullets, numbered 100.
 */
namespace WildFive;

public enum BulletType
{
    PlayerBullet, EnemyBullet = 100,
}
