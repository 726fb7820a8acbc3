namespace WildFive;

/// <summary>Small creatures with a mind of their own. Nothing knocks them down, and no wave waits for them.</summary>
public abstract class Animal : Enemy
{
    public override bool Fallable => false;
}

public abstract record AnimalConfig
{
    public int Hp { get; init; } = 100;
    public int Damage { get; init; } = 1;
    public int Force { get; init; } = 1;
    public EnemyItem Item { get; init; } = EnemyItem.Default;
}
