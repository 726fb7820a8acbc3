/*
 * Names the items; their order gives the letters under which StageInfo counts them, Hp being "a".
 */
namespace WildFive;

public enum ItemType
{
    None = -1, Hp, Mana, Coin, Gun, Gem, Necessary,
}
