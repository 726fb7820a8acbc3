namespace WildFive.Content;

/// <summary>Files that the game ships. Only what has changed is written, so that only that is copied.</summary>
internal static class Output
{
    public static void WriteIfNew(string file, string text)
    {
        if (!File.Exists(file) || File.ReadAllText(file) != text) File.WriteAllText(file, text);
    }

    /// <summary>What is shipped as it was written.</summary>
    public static void Copy(IReadOnlyCollection<string> files, string folder)
    {
        Directory.CreateDirectory(folder);
        foreach (var file in files) WriteIfNew(Path.Combine(folder, Path.GetFileName(file)), File.ReadAllText(file));
        Keep(folder, files);
    }

    /// <summary>Deletes all others in a folder.</summary>
    public static void Keep(string folder, IEnumerable<string> files)
    {
        var names = files.Select(file => Path.GetFileName(file)).ToHashSet();
        foreach (var file in Directory.EnumerateFiles(folder))
            if (!names.Contains(Path.GetFileName(file))) File.Delete(file);
    }
}
