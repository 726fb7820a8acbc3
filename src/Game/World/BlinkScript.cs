namespace WildFive;

/// <summary>Comes and goes in a rhythm.</summary>
public class BlinkScript : Component;
