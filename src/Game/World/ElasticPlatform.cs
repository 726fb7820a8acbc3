namespace WildFive;

/// <summary>Throws whoever lands on it.</summary>
public class ElasticPlatform : Component;
