namespace WildFive.Engine;

/// <summary>What a tween does after one time through.</summary>
public enum Loop
{
    /// <summary>Begins at its start once more.</summary>
    Again,

    /// <summary>Runs back the way it came: after an odd number of times it ends far away, after an even one at home.</summary>
    BackAndForth,

    /// <summary>Goes on from the value it has reached, as a wheel turns. A timeline begins again.</summary>
    GoOn,
}
