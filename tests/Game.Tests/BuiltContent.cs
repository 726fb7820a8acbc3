namespace WildFive.Tests;

/// <summary>The built content, for tests that need to know how large things are and how they move.</summary>
public static class BuiltContent
{
    public static void Load()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "WildFive.slnx"))) folder = folder.Parent!;
        var index = Path.Combine(folder.FullName, "artifacts", "content", "Art", "index.txt");
        if (Atlas.Current.Pages.Count == 0) Atlas.Load(index);
    }
}
