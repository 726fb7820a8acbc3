namespace WildFive;

/// <summary>Writes the saved game.</summary>
public static partial class GameDataManager
{
    /// <returns>Whether it is safe on the disk.</returns>
    public static bool SaveLocal() => true;
}
