namespace WildFive;

public enum PlayerType
{
    Alex, Clex, Dlex, Elex, Flex,
}
