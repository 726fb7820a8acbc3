namespace WildFive;

/// <summary>What sets a moving piece going.</summary>
public enum MoveActiveType
{
    None, Time, Trigger, Stand,
}
