namespace WildFive.Tests;

/// <summary>A small stage with a hero who is steered by keys.</summary>
public sealed class Arena : IDisposable
{
    // A last foe who does not come.
    private static readonly string[] NeverWon = ["area 10", "  ground 0 2 10 2", "  wave", "    wolf 5 2 delay=9999"];

    /// <param name="prepare">Sets what the player has saved.</param>
    /// <param name="byTruck">He is brought, as into any stage.</param>
    public Arena(string pieces, int width = 40, Action? prepare = null, bool byTruck = false)
    {
        BuiltContent.Load();
        (GamePrefs.DoubleJumpLevel, GamePrefs.GroundAttackLevel, GamePrefs.AirAttackLevel) = (1, 1, 1);
        prepare?.Invoke();
        var stage = StageFile.Read([
            $"stage look=Meadow {(byTruck ? "" : "skipDeploy ")}height=16",
            $"area {width}",
            .. pieces.Split('\n').Select(static line => "  " + line),
            .. NeverWon,
        ]);
        Assert.Empty(stage.Faults);
        Scenes.Define("Arena", () => StageBuilder.Build(stage));
        Manager.Instance.Init();
        World.Frame(); // the game has begun before the stage does
        Scenes.Load("Arena");
        World.RunUntil(static () => MainGame.MainPlayer is { IsGround: true } && MainGameUI.Instance!.ShowingControlButtons, byTruck ? 12 : 2);
    }

    public World World { get; } = new();
    public Player Hero => MainGame.MainPlayer!;

    public static IReadOnlyList<Enemy> Enemies => [.. Scenes.Roots.SelectMany(static root => root.AllBelow<Enemy>())];

    public void Dispose() => World.Dispose();
}
