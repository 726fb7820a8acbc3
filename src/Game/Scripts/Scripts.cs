/*
 * Lists the scripts by name and holds the steps that they share. A script gets a World, sends it
 * keys and taps, lets time pass and keeps pictures. Enter puts the hero into a stage and returns
 * when he can be steered; RunRight then drives him on until a condition holds. FirstSteps is
 * different: it waits for the game's own start and goes through the menus as a player would.
 */
namespace WildFive;

/// <summary>Short games that play themselves: in a test without a window, or in one with <c>--play Name</c>.</summary>
public static partial class Scripts
{
    /// <summary>
    /// A script is found only by its entry here, and the name must match in upper and lower case
    /// too. Win has two overloads; the type of the dictionary picks the one that takes just a
    /// World.
    /// </summary>
    public static readonly Dictionary<string, Action<World>> All = new()
    {
        [nameof(FirstSteps)] = FirstSteps,
        [nameof(Tour)] = Tour,
        [nameof(Fight)] = Fight,
        [nameof(Heroes)] = Heroes,
        [nameof(Win)] = Win,
        [nameof(WinSecond)] = WinSecond,
        [nameof(Lose)] = Lose,
        [nameof(Map)] = Map,
        [nameof(Shop)] = Shop,
        [nameof(Journey)] = Journey,
        [nameof(Skills)] = Skills,
        [nameof(HeroPage)] = HeroPage,
        [nameof(Gallery)] = Gallery,
        [nameof(Animals)] = Animals,
        [nameof(Strips)] = Strips,
        [nameof(BossRhino)] = BossRhino,
        [nameof(BossKnight)] = BossKnight,
        [nameof(BossGorilla)] = BossGorilla,
        [nameof(BossCat)] = BossCat,
        [nameof(BossWizard)] = BossWizard,
    };

    /// <summary>As a new player comes into the game: the first picture, the story, the truck, a few steps, a pause.</summary>
    public static void FirstSteps(World world)
    {
        world.Run(1.5f);
        world.KeepPicture("loading.png");
        // Scenes.Current changes while the screen is still closed, so the end of the wipe is
        // awaited too; otherwise the picture would be black.
        world.RunUntil(static () => Scenes.Current == Constants.Story && !TransitionManager.IsRunning, 20);
        world.KeepPicture("story-1.png");
        world.Run(7);
        world.KeepPicture("story-2.png");
        world.Tap("_btnSkip");
        world.RunUntil(static () => Scenes.Current == Stages.NameOf(1, 1) && !TransitionManager.IsRunning, 5);
        world.Run(3);
        world.KeepPicture("truck.png");
        world.RunUntil(static () => MainGameUI.Instance!.ShowingControlButtons, 10);
        world.Hold(KeyCode.Right, 1);
        world.Hold(KeyCode.Space, 0.2f);
        world.Run(0.5f);
        world.KeepPicture("first-steps.png");
        world.Tap("_btnPause");
        world.Run(0.5f);
        world.KeepPicture("pause.png");
        world.Tap("_btnResume");
        world.Run(0.5f);
    }

    /// <summary>Straight into a stage, with the hero on his feet.</summary>
    private static void Enter(World world, int zone, int stage)
    {
        Manager.Instance.Init();
        // Set before the scene is loaded, so that the stage being built and the saved current
        // stage agree.
        GamePrefs.SetCurrentStage(zone, stage);
        Scenes.Load(Stages.NameOf(zone, stage));
        world.Run(0.1f); // until then the stage before is still there
        // The pattern is false while there is no MainGameUI yet, so this also waits for the stage
        // to be made.
        world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 12);
    }

    /// <summary>Runs through the first stage; whoever comes near falls.</summary>
    public static void Win(World world) => Win(world, 1);

    /// <summary>
    /// Differs from Win only in the stage, and needs its own method to have an entry in All.
    /// </summary>
    public static void WinSecond(World world) => Win(world, 2);

    /// <summary>
    /// Plays a stage of zone 1 to its end, closes the popups that follow, and goes on to the map.
    /// </summary>
    private static void Win(World world, int stage)
    {
        Enter(world, 1, stage);
        // The condition does work as well: RunRight asks it before each step, and each time it
        // strikes down every enemy on screen. The list is copied because the fallen may leave it
        // meanwhile.
        RunRight(world, static () =>
        {
            foreach (var enemy in MainGame.GetEnemiesInScreen().ToArray()) enemy.OnDamaged(MainGame.MainPlayer!, 1000, 0, HDirection.Right);
            return MainGame.Instance!.IsFinished;
        }, 90);
        world.Release(KeyCode.Right);
        world.Run(3);
        world.KeepPicture("win-1clear.png");
        world.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 12);
        for (var moment = 2; moment <= 9; moment++)
        {
            world.Run(1);
            world.KeepPicture($"win-{moment}.png");
        }
        // Closes up to three popups, one at a time, with three seconds for each to go and the next
        // to come. It stops early when none is open.
        for (var tap = 0; tap < 3 && PopupBehaviour.PopupCount > 0; tap++)
        {
            world.Press(KeyCode.Escape);
            world.Run(0.1f);
            world.Release(KeyCode.Escape);
            world.Run(3);
        }
        // The bottom buttons appear only after the popups and the counting, and _btnNextStage
        // cannot be tapped before.
        world.RunUntil(static () => Scenes.Find<WinGameUI>()!.Node.Child("_bottomUI") is { ActiveInTree: true }, 15);
        world.Run(1);
        world.KeepPicture("win-end.png");
        world.Tap("_btnNextStage");
        world.RunUntil(static () => Scenes.Current == Constants.StageSelection && !TransitionManager.IsRunning, 5);
        world.KeepPicture("win-map.png");
    }

    // Over whatever stands in the way; the key stays down.
    private static void RunRight(World world, Func<bool> until, float atMost)
    {
        var (hero, lastX) = (MainGame.MainPlayer!, 0f);
        // The condition is asked first, so the key may never go down if it holds at once. Only the
        // 0.1 of each step is counted, not the 0.05 of a jump: a limit of 90 can last up to 135
        // seconds.
        for (var time = 0f; time < atMost && !until(); time += 0.1f)
        {
            world.Press(KeyCode.Right);
            world.Run(0.1f);
            // Less than 0.1 gained while on the ground means he is stuck, so he jumps with Right
            // still held. In the air he is left alone.
            if (hero.IsGround && hero.Node.Position.X - lastX < 0.1f) world.Hold(KeyCode.Space, 0.05f);
            lastX = hero.Node.Position.X;
        }
    }

    /// <summary>Falls, comes back for gems, falls again, and gives up.</summary>
    public static void Lose(World world)
    {
        // Enough gems to pay for the one revival below.
        GamePrefs.Gem = 30;
        Enter(world, 1, 1);
        MainGame.MainPlayer!.OnDie(HDirection.Left);
        world.RunUntil(static () => Scenes.Find<LoseGameUI>() != null, 8);
        world.Run(0.4f);
        world.KeepPicture("lose-1.png");
        world.Run(2);
        world.KeepPicture("lose-2.png");
        world.Tap("_btnPurchaseRevive");
        // Waits for a living player, since the one before has died.
        world.RunUntil(static () => MainGame.MainPlayer is { Died: false }, 4);
        world.Run(0.5f);
        world.KeepPicture("lose-3revived.png");
        // Ends the protection that he has after coming back, so that the second death takes
        // effect.
        MainGame.MainPlayer!.SetImmortal(0);
        MainGame.MainPlayer.OnDie(HDirection.Left);
        world.RunUntil(static () => Scenes.Find<LoseGameUI>() != null, 8);
        // Nothing is pressed this time; the offer to revive is left to run out.
        world.Run(13);
        world.KeepPicture("lose-4.png");
    }
}
