namespace WildFive.Content.Tests;

/// <summary>The files of which this is a test.</summary>
internal static class Repository
{
    public static string PathOf(params string[] parts)
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "WildFive.slnx"))) folder = folder.Parent!;
        return Path.Combine([folder.FullName, .. parts]);
    }
}
