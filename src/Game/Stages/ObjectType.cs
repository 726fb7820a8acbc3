/*
 * Sorts stage objects into kinds; a default value reads as Player, not None.
 */
namespace WildFive;

public enum ObjectType
{
    None = -1, Player, Enemy, Chest, Obstacle, Door,
}
