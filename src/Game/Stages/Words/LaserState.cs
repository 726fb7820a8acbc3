/*
 * Names three states, with OnOff as 0 and so the default value.
 */
namespace WildFive;

public enum LaserState
{
    OnOff, On, Off,
}
