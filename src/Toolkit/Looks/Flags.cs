namespace WildFive;

[Flags]
public enum FlagType { None = 0, RGBChangedByAnimation = 1, AlphaChangedByAnimation = 2 }

/// <summary>Tells that an animation owns a node's colour.</summary>
public sealed class Flags(FlagType flags) : Component
{
    public bool RGBChangedByAnimation => flags.HasFlag(FlagType.RGBChangedByAnimation);
    public bool AlphaChangedByAnimation => flags.HasFlag(FlagType.AlphaChangedByAnimation);
}
