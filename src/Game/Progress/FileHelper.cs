namespace WildFive;

/// <summary>Files in the player's own folder, by their names there.</summary>
public static class FileHelper
{
    public const char LineSeparator = '\n';

    private const string Companion = ".meta"; // of a folder: a file beside it

    public static string GetPath(string name) => Folder.Data.PathOf(name);

    /// <summary>Of a folder; empty when there can be none.</summary>
    public static string GetOrCreatePath(string name)
    {
        try
        {
            Folder.Data.MakeFolder(name);
            return GetPath(name);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return "";
        }
    }

    public static bool Exists(string name) => Folder.Data.Exists(name);
    public static void Delete(string name) => Folder.Data.Delete(name);

    public static bool DeleteDirectory(string path)
    {
        if (!Folder.Data.DeleteFolder(path)) return false;
        Folder.Data.Delete(path + Companion);
        return true;
    }

    public static string LoadText(string name) => Folder.Data.ReadText(name) ?? "";

    /// <summary>Null when there are none.</summary>
    public static List<string>? ReadLines(string path) =>
        LoadText(path) is { Length: > 0 } text ? [.. text.Split(LineSeparator, StringSplitOptions.RemoveEmptyEntries)] : null;

    /// <summary>Without folder and extension; null for a folder that is empty or missing.</summary>
    public static List<string>? GetFileNames(string folder, string extension)
    {
        var files = Directory.Exists(folder) ? Directory.GetFiles(folder) : [];
        if (files.Length == 0) return null;
        return [.. from file in files
            where file.IndexOf(Companion, StringComparison.Ordinal) <= 0
            let end = file.LastIndexOf(extension, StringComparison.Ordinal)
            where end > 0
            select Path.GetFileName(file[..end])];
    }

    public static List<GameDataManager.UserData>? Load(string name) => Folder.Data.Read(name) is { } bytes ? SavedRecords.Read(bytes) : null;

    /// <summary>Records that ship with the game.</summary>
    public static List<GameDataManager.UserData>? LoadResourcesBinary(string path) => Folder.Content.Read(path) is { } bytes ? SavedRecords.Read(bytes) : null;

    /// <returns>Whether it is safe on the disk.</returns>
    public static bool Save(IReadOnlyCollection<GameDataManager.UserData> records, string name) => Folder.Data.Write(name, SavedRecords.Write(records));
}
