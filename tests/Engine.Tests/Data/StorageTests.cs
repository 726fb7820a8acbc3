/*
 * Checks the data folder and the preferences kept in it: writing with a backup, refusal of bad
 * names, folders, and recovery from damage. Tests reach the files through Folder.Data while a
 * World exists, which the field holds and Dispose ends. Restart swaps in a new Folder on the same
 * path, so later reads of preferences must come from the files.
 */
using System.Globalization;

namespace WildFive.Engine.Tests;

public sealed class StorageTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void The_old_file_is_read_until_the_new_one_is_whole_and_stays_as_a_backup()
    {
        var data = Folder.Data;
        data.Write("local.data", "old");
        File.WriteAllText(data.PathOf("local.data.new"), "ha"); // the process ended while it wrote
        Assert.Equal("old", data.ReadText("local.data"));
        data.Write("local.data", "new");
        Assert.Equal(("new", "old"), (data.ReadText("local.data"), data.ReadText("local.data" + Folder.BackupEnding)));
        // The half-written file ending in .new is gone; the second write has used up that name.
        Assert.Equal(["local.data", "local.data.old"], data.List("."));
    }

    /// <summary>
    /// The last name goes down one folder and up two, so it ends outside although it starts inside.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("/etc/passwd")]
    [InlineData("../save")]
    [InlineData(@"a\..\..\save")]
    public void Names_that_lead_out_of_the_folder_are_refused(string name) => Assert.Throws<ArgumentException>(() => Folder.Data.Write(name, "x"));

    [Fact]
    public void Folders_are_made_listed_and_deleted_with_their_contents()
    {
        var data = Folder.Data;
        Assert.Empty(data.List("Reports"));
        data.Write("Reports/b.txt", "2");
        data.Write("Reports/a.txt", "1");
        // The list is sorted by name: b.txt was written first.
        Assert.Equal(["a.txt", "b.txt"], data.List("Reports"));
        Assert.True(data.DeleteFolder("Reports"));
        // False tells that there was no such folder any more.
        Assert.False(data.DeleteFolder("Reports"));
        Assert.Null(data.ReadText("Reports/a.txt"));
        data.Delete("Reports/a.txt"); // nothing to do
    }

    [Fact]
    public void A_disk_that_refuses_does_not_stop_the_game()
    {
        Folder.Data.Write("file", "x");
        var lines = new List<string>();
        Log.Writer = lines.Add;
        // The path of this folder is a plain file, so nothing can be written below it. Write
        // answers false and logs one line instead of throwing.
        Assert.False(new Folder(Folder.Data.PathOf("file")).Write("local.data", "x"));
        Assert.Single(lines);
    }

    [Fact]
    public void Preferences_outlive_the_game_whatever_the_language()
    {
        var before = CultureInfo.CurrentCulture;
        try
        {
            // A clone can be changed, while the current culture may be read-only.
            var comma = (CultureInfo)before.Clone();
            comma.NumberFormat.NumberDecimalSeparator = ",";
            CultureInfo.CurrentCulture = comma;
            // Written while the decimal sign is a comma and read after the old culture is back, so
            // the stored form must not depend on either.
            Preferences.Set("LoadTime", 2.5f);
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
        Preferences.Set("LoadCount", 3);
        // The value holds an equals sign, a line break and a percent sign, which must come back
        // unchanged from the file.
        Preferences.Set("Name", "a=b\nc %");
        Restart();
        // Asking for Name as a number gives the fallback 7, as its text is not one.
        Assert.Equal((2.5f, 3, "a=b\nc %", 7),
            (Preferences.Get("LoadTime", 0f), Preferences.Get("LoadCount", 0), Preferences.Get("Name", ""), Preferences.Get("Name", 7)));
        Preferences.Delete("LoadCount");
        Restart();
        Assert.True(Preferences.Has("Name") && !Preferences.Has("LoadCount"));
        Preferences.DeleteAll();
        Restart();
        Assert.False(Preferences.Has("Name"));
    }

    [Theory]
    [InlineData("LoadCount=3\n\0\0\0")]
    [InlineData("LoadCount=3\u0007ø")]
    public void Damaged_preferences_are_kept_aside_and_those_before_them_count(string text)
    {
        Preferences.Set("LoadCount", 2);
        // This second write turns the sound file with LoadCount 2 into the backup, from which the
        // value is read after the restart.
        Folder.Data.Write("preferences", text);
        Restart();
        var lines = new List<string>();
        Log.Writer = lines.Add;
        Assert.Equal(2, Preferences.Get("LoadCount", 0));
        Assert.Single(lines);
        Preferences.Set("LoadCount", 1);
        // The damaged text is still there after a later Set has written new preferences.
        Assert.Equal(text, Folder.Data.ReadText("preferences.damaged"));
    }

    private static void Restart() => Folder.Data = new(Folder.Data.PathOf("."));
}
