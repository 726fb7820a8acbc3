namespace WildFive;

/// <summary>Sorting layers by their id, which is their name, and by their place in the list.</summary>
public static class SortingLayers
{
    public const string DefaultID = SortLayers.Default, CharacterID = SortLayers.Character;
    public const int CharacterIndex = 1;
}
