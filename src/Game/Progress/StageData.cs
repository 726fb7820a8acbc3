namespace WildFive;

/// <summary>What the player has made of a stage.</summary>
public sealed class StageData(int star = -1)
{
    /// <summary>As saved: -1 while it is locked, then the stars as flags.</summary>
    public int Star { get; private set; } = star;

    public bool IsUnlocked => Star >= 0;
    public int StarCount => Star <= 0 ? 0 : ((StarFlag)Star).Count();

    public void Unlock() => Star = Math.Max(Star, 0);

    /// <summary>Stars of a locked stage unlock it.</summary>
    public void SetStar(StarFlag star) => Star = Math.Max(Star, 0) | (int)star;

    public bool IsStarCollected(StarFlag starIndex) => Star > 0 && (Star & (int)starIndex) != 0;
}

public static class StarFlagHelper
{
    public static int Count(this StarFlag flag) => int.PopCount((int)flag & 7);
}
