namespace WildFive.Play;

/// <summary>The built content, for whoever plays without a window: how large things are, how they move and how long they sound.</summary>
public static class BuiltContent
{
    public static void Load()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "WildFive.slnx"))) folder = folder.Parent!;
        var content = Path.Combine(folder.FullName, "artifacts", "content");
        Folder.Content = new(content);
        if (Atlas.Current.Pages.Count > 0) return;
        Atlas.Load(Path.Combine(content, "Art", "index.txt"));
        SoundIndex.Load(Path.Combine(content, "Sounds", "index.txt"));
    }
}
