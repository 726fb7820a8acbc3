using System.Text;

namespace WildFive.Engine;

/// <summary>Files by names below one folder: "local.data", "Reports/May.txt". A name that leads out of it is refused.</summary>
public sealed class Folder(string path)
{
    /// <summary>Ends the name of the file that a new one took the place of.</summary>
    public const string BackupEnding = ".old";

    private static string? _passing;

    /// <summary>The player's own files. A world without a window has an empty folder for as long as it lives.</summary>
    public static Folder Data { get; set; } = new("");

    /// <summary>What ships with the game; nobody writes there.</summary>
    public static Folder Content { get; set; } = new(Path.Combine(AppContext.BaseDirectory, "content"));

    public string PathOf(string name)
    {
        if (name.Length == 0 || Path.IsPathRooted(name) || name.Split('/', '\\').Contains(".."))
            throw new ArgumentException($"'{name}' names no file of the game.");
        return Path.Combine(path, name);
    }

    public bool Exists(string name) => File.Exists(PathOf(name));

    /// <summary>Null when there is no such file.</summary>
    public byte[]? Read(string name)
    {
        if (!TryRead(name, out var bytes)) Log.Warning($"{PathOf(name)} can't be read.");
        return bytes;
    }

    /// <summary>
    /// False when the file is there but can't be read now: a backup or a virus scanner may hold it. One that is not there gives null.
    /// </summary>
    public bool TryRead(string name, out byte[]? bytes)
    {
        bytes = null;
        try
        {
            bytes = File.ReadAllBytes(PathOf(name));
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return fault is FileNotFoundException or DirectoryNotFoundException;
        }
    }

    public string? ReadText(string name) => Read(name) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    public bool Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    /// <summary>The old file stays until the new one is whole, then it stays as a backup. False when the disk refuses.</summary>
    public bool Write(string name, byte[] bytes)
    {
        var file = PathOf(name);
        return Try(() =>
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            using (var stream = File.Create(file + ".new"))
            {
                stream.Write(bytes);
                stream.Flush(flushToDisk: true); // else a power cut could leave the new name with nothing in it
            }
            if (File.Exists(file)) File.Replace(file + ".new", file, file + BackupEnding);
            else File.Move(file + ".new", file);
        });
    }

    /// <summary>For records of what happened, which may end in the middle of a line. False when the disk refuses.</summary>
    public bool Append(string name, string text) => Try(() => File.AppendAllText(PathOf(name), text));

    public void Delete(string name)
    {
        if (Exists(name)) Try(() => File.Delete(PathOf(name)));
    }

    /// <summary>The names of the files in a folder, in order; none when there is no such folder.</summary>
    public string[] List(string folder)
    {
        var place = PathOf(folder);
        return Directory.Exists(place) ? [.. Directory.GetFiles(place).Select(file => Path.GetFileName(file)).Order(StringComparer.Ordinal)] : [];
    }

    /// <summary>The first file that is missing or no more as the content build made it; null when all are whole.</summary>
    /// <param name="beginning">Only files whose names begin so are read.</param>
    public string? FindDamage(string beginning = "") => FileSums.FindDamage(path, beginning);

    public void MakeFolder(string name) => Directory.CreateDirectory(PathOf(name));

    /// <summary>With all that is in it; false when there was none.</summary>
    public bool DeleteFolder(string name)
    {
        if (!Directory.Exists(PathOf(name))) return false;
        Directory.Delete(PathOf(name), recursive: true);
        return true;
    }

    // A full disk or a missing right costs the player a save, not the game.
    private static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning(fault.Message);
            return false;
        }
    }

    internal static void Reset()
    {
        if (Directory.Exists(_passing)) Directory.Delete(_passing, recursive: true);
        _passing = Path.Combine(Path.GetTempPath(), "WildFive-" + Path.GetRandomFileName());
        Data = new Folder(_passing);
    }
}
