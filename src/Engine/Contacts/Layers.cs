namespace WildFive.Engine;

/// <summary>The named layers of nodes, 0 to 31. Everything meets everything, with two exceptions.</summary>
public static class Layers
{
    public const int Default = 0;

    /// <summary>Decor: meets nothing, but queries find it.</summary>
    public const int TransparentFX = 1;

    /// <summary>Meets neither items nor bullets.</summary>
    public const int IgnoreItemAndBullet = 8;
    public const int Enemy = 9, EnemyBullet = 10, Platform = 11, Player = 12, PlayerBullet = 13, Item = 14;

    /// <summary>A mask for queries that see every layer.</summary>
    public const int All = ~0;

    private const int ItemsAndBullets = 1 << Item | 1 << EnemyBullet | 1 << PlayerBullet;

    internal static bool Meet(int one, int other)
    {
        if (one == TransparentFX || other == TransparentFX) return false;
        return !(one == IgnoreItemAndBullet && IsItemOrBullet(other)) && !(other == IgnoreItemAndBullet && IsItemOrBullet(one));
    }

    private static bool IsItemOrBullet(int layer) => (1 << layer & ItemsAndBullets) != 0;
}
