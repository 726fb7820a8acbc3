namespace WildFive.SoldierStates;

public enum JokeType
{
    /// <summary>A pose.</summary>
    Idle,

    /// <summary>A few steps to and fro, looking at the hero.</summary>
    Move,

    /// <summary>One of the two.</summary>
    All,
}
