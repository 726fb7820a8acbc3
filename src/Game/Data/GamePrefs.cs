namespace WildFive;

/// <summary>The player's progress, as the whole game reads and writes it.</summary>
public static partial class GamePrefs
{
    public static int PlayerLevel { get; set; } = 1;
    public static int PlayerHatIndex { get; set; }
    public static int PlayerShirtIndex { get; set; }
    public static bool SoundEnabled { get; set; } = true;
    public static bool MusicEnabled { get; set; } = true;
}
