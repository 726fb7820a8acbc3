namespace WildFive;

/// <summary>What makes a hidden piece appear.</summary>
public enum ActiveType
{
    None, Time, Trigger,
}
