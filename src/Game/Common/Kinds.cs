/*
 * Answers yes-or-no questions about enum values through extension methods, so that callers need
 * not list the kinds themselves. None keeps any state.
 */
namespace WildFive;

/// <summary>What holds for some kinds of things only.</summary>
public static class Kinds
{
    /// <summary>
    /// Each variant is named one by one: a fourth kind of water, spike or laser stays false until
    /// it is added to its line.
    /// </summary>
    public static bool IsWater(this ObstacleType type) => type is ObstacleType.Water or ObstacleType.Water2 or ObstacleType.Water3;
    public static bool IsSpike(this ObstacleType type) => type is ObstacleType.Spike or ObstacleType.Spike2 or ObstacleType.Spike3;
    public static bool IsLaser(this ObstacleType type) => type is ObstacleType.Laser or ObstacleType.Laser2 or ObstacleType.Laser3;

    public static bool IsPlayerBullet(this BulletType type) => type == BulletType.PlayerBullet;
    public static bool IsEnemyBullet(this BulletType type) => type == BulletType.EnemyBullet;

    public static bool IsPlayer(this ObjectType type) => type == ObjectType.Player;

    /// <summary>Drops that come in sizes.</summary>
    public static bool HasLevel(this ItemType type) => type is ItemType.Hp or ItemType.Mana or ItemType.Coin;
    /// <summary>
    /// Not the same set as the sized drops: a gem is animated but has only one level.
    /// </summary>
    public static bool HasAnimation(this ItemType type) => type is ItemType.Coin or ItemType.Gem;

    public static bool IsNone(this DoubleJumpType type) => type == DoubleJumpType.None;

    /// <summary>
    /// Returns the union and leaves the caller's value as it was, so the result has to be stored.
    /// </summary>
    public static PlayerFlag Add(this PlayerFlag flags, PlayerFlag flag) => flags | flag;

    /// <summary>One shared flag is enough.</summary>
    public static bool Contains(this PlayerFlag flags, PlayerFlag flag) => (flags & flag) != 0;
}
