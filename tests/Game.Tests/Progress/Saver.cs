namespace WildFive.Tests;

/// <summary>This program by itself: saves one coin more each time, and says so, until it is killed.</summary>
internal static class Saver
{
    private static void Main(string[] args)
    {
        if (args is not [var folder]) return;
        using var world = new World();
        Folder.Data = new(folder);
        BuiltContent.Load();
        GameDataManager.Init(static _ => { });
        while (true)
        {
            GamePrefs.Coin++;
            if (GameDataManager.SaveLocal()) Console.WriteLine(GamePrefs.Coin);
        }
    }
}
