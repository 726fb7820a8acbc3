namespace WildFive.Engine;

/// <summary>A box that a line meets, and how far from its start.</summary>
public readonly record struct LineHit(ContactBox Box, float Distance);
