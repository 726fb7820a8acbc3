/*
 * Names three actions, with Active as 0 and so the default value.
 */
namespace WildFive;

public enum TriggerActionType
{
    Active, Deactive, Destroy,
}
