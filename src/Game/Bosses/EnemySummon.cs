namespace WildFive;

/// <summary>How many of a kind a boss calls before all kinds have had their turn.</summary>
public sealed class EnemySummon(EnemyType type, int level = 1, int amount = 1)
{
    private int _summonCount;

    public EnemyType Type => type;
    public int Level => level;
    public int Amount => amount;
    public int NumAvailable => amount - _summonCount;
    public bool IsReachLimit => _summonCount >= amount;

    public void Summon() => _summonCount++;
    public void Reset() => _summonCount = 0;
}

/// <summary>A place where minions come in.</summary>
/// <param name="EnemyType">Only this kind; None: any.</param>
public sealed record EnemySummonPoint(EnemySpawner EnemySpawner, EnemyType EnemyType)
{
    public bool IsFor(EnemyType type) => EnemyType == EnemyType.None || EnemyType == type;
}
