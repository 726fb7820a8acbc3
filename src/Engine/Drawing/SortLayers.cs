namespace WildFive.Engine;

/// <summary>The named layers of the picture, back to front. An unknown name counts as the first.</summary>
public static class SortLayers
{
    public const string Default = "Default", Character = "Character", UI = "UI";

    private static readonly List<string> Names = [Default, Character, UI];

    public static int IndexOf(string name) => Math.Max(0, Names.IndexOf(name));
}
