namespace WildFive;

/// <summary>A configured slide: degrees, units per second, growth per step.</summary>
public sealed record MoveData(float Angle, float Speed, float Acc);
