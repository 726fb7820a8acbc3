namespace WildFive;

public enum PlayerType
{
    Alex, Clex, Dlex, Elex, Flex,
}

public static class PlayerTypeHelper
{
    public static int TotalPlayer { get; } = Enum.GetValues<PlayerType>().Length;

    /// <summary>-1 for a name that no hero has.</summary>
    public static int GetPlayerTypeIndex(string name) => Enum.GetNames<PlayerType>().Contains(name) ? (int)Enum.Parse<PlayerType>(name) : -1;
}
