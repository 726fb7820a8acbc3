namespace WildFive;

/// <summary>Marks a platform that takes riders over from a lift.</summary>
public sealed class EntityCatcher : Component;
