namespace WildFive;

/// <summary>Hurts whoever touches it.</summary>
public class ObstacleBehaviour : Component;
