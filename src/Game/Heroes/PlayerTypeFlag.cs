namespace WildFive;

/// <summary>One bit for each hero, as the saved game keeps who is owned.</summary>
[Flags]
public enum PlayerTypeFlag
{
    Alex = 1, Clex = 2, Dlex = 4, Elex = 8, Flex = 16,
}
