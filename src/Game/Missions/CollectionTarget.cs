/*
 * Names what can be collected; saved by number, so order matters.
 */
namespace WildFive;

public enum CollectionTarget
{
    Coin, Hp, Mana, Gun, Star, Gem,
}
