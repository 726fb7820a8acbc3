/*
 * Names the kinds of obstacle by which damage, box and picture are chosen.
 */
namespace WildFive;

public enum ObstacleType
{
    Spike, Gear, Water, Blade, Water2, Water3, Spike2, Laser, Laser2, Laser3, Spike3,
}
