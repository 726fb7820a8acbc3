/*
 * Checks that the Return key alone can carry a player through the game, and that it neither spends
 * anything nor answers more than one question at a time. The tests start the whole game, open the
 * map with OpenMap and press the key through Enter, which then lets time pass so that the next
 * popup or scene can take the following press.
 */
namespace WildFive.Tests;

public sealed class EnterTests : IDisposable
{
    private readonly World _world = WholeGame.Start();

    public void Dispose() => _world.Dispose();

    private void Enter(float wait = 1)
    {
        _world.Hold(KeyCode.Return, 0.05f);
        _world.Run(wait);
    }

    private void OpenMap()
    {
        StageDataManager.UnlockToStage(1, 2);
        Scenes.Load(Constants.StageSelection);
        _world.Run(2);
    }

    private Player Arrive(int stage)
    {
        // The name of the scene is not enough: the transition must be over and the controls shown
        // before the hero can be used.
        _world.RunUntil(() => Scenes.Current == Stages.NameOf(1, stage) && !TransitionManager.IsRunning
            && MainGameUI.Instance is { ShowingControlButtons: true }, 20);
        return MainGame.MainPlayer!;
    }

    [Fact]
    public void It_alone_leads_from_the_map_through_defeat_and_victory_to_the_next_stage()
    {
        GamePrefs.SpecialSkillLevel = 2;
        OpenMap();
        Enter(); // the card of the stage
        Enter(); // Play
        Arrive(2).OnDie(HDirection.Left);
        _world.RunUntil(static () => Scenes.Find<LoseGameUI>() != null, 8);
        _world.Run(3);
        Enter(0.1f);
        Enter(2); // twice: the count is over
        Enter(); // Replay

        var hero = Arrive(2);
        var mana = hero.Mana;
        // Mana must be above zero here, or the later comparison could not show that the Return
        // which resumes the game was also taken as a command in the fight.
        Assert.True(mana > 0);
        _world.Hold(KeyCode.Escape, 0.1f);
        _world.Run(1);
        Assert.True(MainGame.Instance!.Paused);
        Enter(); // Resume
        Assert.False(MainGame.Instance.Paused);
        Assert.Equal(mana, hero.Mana); // the fight has not heard it

        Messenger.Broadcast(EventID.StageFinished);
        // The result screen exists before its lower part is active, so the wait is for that part
        // and not for the screen alone.
        _world.RunUntil(static () => Scenes.Find<WinGameUI>()?.Node.Child("_bottomUI") is { ActiveInTree: true }, 30);
        _world.Run(1);
        Enter(); // Next
        _world.RunUntil(static () => Scenes.Current == Constants.StageSelection && !TransitionManager.IsRunning, 5);
        _world.Run(5);
        Enter();
        Enter();
        Arrive(3);
    }

    [Fact]
    public void It_answers_the_newest_question_only()
    {
        OpenMap();
        var answers = new List<string>();
        Manager.ShowConfirm("below", yes => answers.Add($"below {yes}"));
        _world.Run(1);
        Manager.ShowConfirm("above", yes => answers.Add($"above {yes}"));
        _world.Run(1);
        Enter();
        Assert.Equal(["above True"], answers);
        Enter();
        Assert.Equal(["above True", "below True"], answers);
        // Each press has closed just one popup, and none is left to block the map.
        Assert.Equal(0, PopupBehaviour.PopupCount);
    }

    [Fact]
    public void It_pays_for_nothing_and_starts_no_video()
    {
        (GamePrefs.Coin, GamePrefs.Gem) = (5000, 500);
        OpenMap();
        // The map page comes last, because the checkpoint card is opened from there. Return is
        // left out on it, since it would already open the card of a stage.
        foreach (var page in new[] { MainMenu.ShopPage, MainMenu.HeroPage, MainMenu.MapPage })
        {
            MainMenu.Instance!.MainMenuNavigator.FocusPage(page);
            _world.Run(1);
            if (page != MainMenu.MapPage) Enter();
        }
        StageDataManager.SetCheckpoint(1, 2, 3, 0, 1, 1, 1, 1, 0, 0, false, -1, -1, PlayerType.Alex);
        StageDataManager.GetCheckpoint().DieTime = 1;
        Enter(); // the card offers to go on for a video or for coins
        Assert.Equal(1, PopupBehaviour.PopupCount);
        Enter();
        Enter(3);
        // The purse was filled beforehand, so a purchase would not have failed for want of money.
        // The card is still open after two more presses: Return has chosen none of its offers.
        Assert.Equal((Constants.StageSelection, 5000, 500, 1), (Scenes.Current, GamePrefs.Coin, GamePrefs.Gem, PopupBehaviour.PopupCount));
    }
}
