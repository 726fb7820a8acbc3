namespace WildFive.Engine;

/// <summary>The named layers of nodes, 0 to 31. Everything meets everything, with two exceptions.</summary>
public static class Layers
{
    public const int Default = 0;

    /// <summary>Decor: meets nothing, but queries find it.</summary>
    public const int IgnoreAll = 1;

    /// <summary>Meets neither items nor bullets.</summary>
    public const int IgnoreItemAndBullet = 8;
    public const int Enemy = 9, EnemyBullet = 10, Platform = 11, Player = 12, PlayerBullet = 13, Item = 14;

    /// <summary>A mask for queries that see every layer.</summary>
    public const int All = ~0;

    private const int ItemsAndBullets = 1 << Item | 1 << EnemyBullet | 1 << PlayerBullet;

    /// <summary>The mask of all layers that one meets.</summary>
    internal static int MetBy(int layer) => layer switch
    {
        IgnoreAll => 0,
        IgnoreItemAndBullet => All & ~(1 << IgnoreAll | ItemsAndBullets),
        Item or EnemyBullet or PlayerBullet => All & ~(1 << IgnoreAll | 1 << IgnoreItemAndBullet),
        _ => All & ~(1 << IgnoreAll),
    };
}
