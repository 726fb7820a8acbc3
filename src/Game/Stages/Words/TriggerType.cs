namespace WildFive;

/// <summary>What happens when the hero touches a marked place.</summary>
public enum TriggerType
{
    None = -1, DisableControl, EnableControl, SecretArea, Fight, SecretItem,
}
