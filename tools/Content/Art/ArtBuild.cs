namespace WildFive.Content.Art;

/// <summary>From drawings to the atlas that the game reads.</summary>
public static class ArtBuild
{
    public static IReadOnlyCollection<Fault> Run(string contentFolder, string outputFolder) => [];
}
