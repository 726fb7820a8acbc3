namespace WildFive;

/// <summary>A jump given by its vertical speed.</summary>
public sealed record Parabola(float Height = 0, float SpeedX = 0, float SpeedY = 0);
