namespace WildFive;

/// <summary>Crumbles under whoever stands on it.</summary>
public class BreakPlatform : Component;
