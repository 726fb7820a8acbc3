namespace WildFive.Engine;

/// <summary>The named layers of the picture, back to front. A name is also the layer's id; an unknown one counts as the first.</summary>
public static class SortLayers
{
    public const string Default = "Default", Character = "Character", UI = "UI", Overlay = "Overlay";

    public static IReadOnlyList<string> All { get; } = [Default, Character, UI, Overlay];

    public static int IndexOf(string name)
    {
        for (var i = 0; i < All.Count; i++)
            if (All[i] == name) return i;
        return 0;
    }
}
