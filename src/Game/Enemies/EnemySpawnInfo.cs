namespace WildFive;

/// <summary>A row of those whom a boss calls.</summary>
public sealed record EnemySpawnInfo(int Amount, EnemyType Type, int Level, DifficultType Difficult);
