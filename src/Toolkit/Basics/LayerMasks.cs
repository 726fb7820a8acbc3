namespace WildFive;

/// <summary>Collision layers for objects that change theirs, and masks for queries.</summary>
public static class LayerMasks
{
    public const int LayerIgnoreItemAndBullet = Layers.IgnoreItemAndBullet, LayerIgnoreAll = Layers.IgnoreAll;
    public const int Enemy = 1 << Layers.Enemy, EnemyBullet = 1 << Layers.EnemyBullet;
    public const int DefaultOrPlatform = 1 << Layers.Default | 1 << Layers.Platform, DefaultOrEnemy = 1 << Layers.Default | 1 << Layers.Enemy;
}
