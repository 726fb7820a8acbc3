namespace WildFive;

/// <summary>Finds the project's drawings, for tools that run in its folder.</summary>
public sealed class ImportSpriteHelper : Component
{
    private const string Drawings = "content/Art";

    /// <summary>The name of a folder below the drawings.</summary>
    public string Folder { get; init; } = "";

    /// <summary>The drawings of the first folder whose path ends like that; null without one.</summary>
    public static string[]? GetFileNames(string folder) =>
        Find(Drawings, folder) is { } found ? [.. Sorted(Directory.GetFiles(found, "*.svg")).Select(file => $"{found}/{Path.GetFileName(file)}")] : null;

    /// <summary>Without folders and endings.</summary>
    public static string GetFileName(string fullName) => fullName[(fullName.LastIndexOf('/') + 1)..].Split('.')[0];

    /// <summary>All at once, when the frame is over.</summary>
    public static IEnumerable<Wait> DestroyChildren(IEnumerable<Node> children)
    {
        yield return Wait.FrameEnd;
        foreach (var child in children.ToArray()) child.DestroyNow();
    }

    private static string? Find(string place, string folder)
    {
        foreach (var below in Sorted(Directory.GetDirectories(place)).Select(path => $"{place}/{Path.GetFileName(path)}"))
            if (below.EndsWith(folder, StringComparison.Ordinal)) return below;
            else if (Find(below, folder) is { } found) return found;
        return null;
    }

    // Not every system lists them in the same order.
    private static IEnumerable<string> Sorted(string[] paths) => paths.Order(StringComparer.Ordinal);
}
