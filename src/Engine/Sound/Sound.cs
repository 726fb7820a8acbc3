namespace WildFive.Engine;

/// <summary>A cue or a song by its name. What it sounds like and how long it is comes from the content build.</summary>
public sealed record Sound(string Name)
{
    /// <summary>Of one round; 0 when there is no such sound.</summary>
    public TimeSpan Length => SoundIndex.Find(Name).Length;

    public bool IsSong => SoundIndex.Find(Name).IsSong;
}
