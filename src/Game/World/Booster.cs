/*
 * Names the boosters, numbered from 0, with -1 for none.
 */
namespace WildFive;

public enum Booster
{
    None = -1, Damage, Shield, Mana,
}
