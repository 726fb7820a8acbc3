namespace WildFive;

/// <summary>How an enemy comes into the stage.</summary>
public enum EnemyAppearType
{
    None, Effect, Fall, Run,
}
