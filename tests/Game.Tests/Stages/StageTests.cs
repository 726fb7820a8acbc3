/*
 * Plays whole stages in a simulated World to check music, coins, stars, revival, pausing,
 * checkpoints and the way back to the map. Most tests call Begin, which loads a stage and waits
 * until the player has control, then either force an event such as StageFinished or let PlayOn
 * steer the hero. Results are read from static game state such as GamePrefs, Scenes and MainGame,
 * so the order of set-up, loading and broadcasting matters.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class StageTests : IDisposable
{
    /// <summary>
    /// Right stands here twice, so a random draw picks it in 2 of 7 cases and the hero tends to
    /// move on through the stage.
    /// </summary>
    private static readonly KeyCode[] Keys = [KeyCode.Right, KeyCode.Right, KeyCode.Left, KeyCode.Space, KeyCode.J, KeyCode.Return, KeyCode.Escape];

    private readonly World _world = new();
    /// <summary>
    /// Kept in a field, because the test with random presses calls PlayOn for one second at a time
    /// and the count must outlast a call.
    /// </summary>
    private int _stands; // how often he has come no farther

    public StageTests()
    {
        BuiltContent.Load();
        Stages.Define();
    }

    public void Dispose() => _world.Dispose();

    private Player Begin(string stage)
    {
        Manager.Instance.Init();
        _world.Frame();
        Scenes.Load(stage);
        // The main player is handed out only after the control buttons are there; a test that
        // acted earlier would meet the opening of the stage instead of the fight.
        _world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 12);
        return MainGame.MainPlayer!;
    }

    // Runs to the right, jumps when something is in the way, and fells everybody.
    private void PlayOn(Player hero, float seconds)
    {
        var lastX = hero.Node.Position.X;
        // Only the steps of 0.1 are counted, not the 0.3 for which a key may be held, so a hero
        // who is often stopped can take longer than the given seconds. Right is still pressed on
        // return, and a caller who goes on must release it.
        for (var time = 0f; time < seconds; time += 0.1f)
        {
            _world.Press(KeyCode.Right);
            _world.Run(0.1f);
            Scenes.Find<ShopInGamePopup>()?.Close(); // he wants nothing from the truck
            if (hero.Node.Position.X - lastX >= 0.1f) _stands = 0;
            else if (hero.IsGround) _world.Hold(++_stands % 4 == 0 ? KeyCode.J : KeyCode.Space, 0.3f); // a door, perhaps
            // Read after the key was held, so that whatever way was made meanwhile does not count
            // as progress of the next step.
            lastX = hero.Node.Position.X;
            foreach (var enemy in Arena.Enemies)
                if (enemy is not Shield) enemy.OnDamaged(hero, 1000, 0, HDirection.Right); // a snail in its house strikes back: he jumps over it
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_lingers_when_the_stage_is_over_still_hears_music(bool won)
    {
        var hero = Begin(Stages.NameOf(1, 1));
        if (won) Messenger.Broadcast(EventID.StageFinished);
        else hero.OnDie(HDirection.Left);
        _world.Run(50);
        Assert.Equal(Songs.Map, SoundManager.Song);
    }

    [Fact]
    public void Its_song_ends_with_the_stage()
    {
        Begin(Stages.NameOf(1, 1));
        // Single also fails if two sources hold the song. The source is kept from before the
        // change of scene, so the last check looks at the same one.
        var music = SoundManager.Instance.Node.All<SoundSource>().Single(static source => source.Clip == SoundManager.Song);
        Assert.True(music.IsPlaying);
        Scenes.Define("Silence", static () => []);
        Scenes.Load("Silence");
        _world.Frame();
        Assert.False(music.IsPlaying);
    }

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void Whatever_was_pressed_there_is_a_way_back_to_the_map(int seed)
    {
        AllScenes.Define();
        // The seed fixes the stage, the places and the keys, so a run that fails can be repeated
        // with the same number.
        var hands = new Random(seed);
        Begin(Stages.All[hands.Next(Stages.All.Count)]);
        GamePrefs.UnlockShop = 1;
        for (var press = 0; press < 300; press++)
        {
            _world.Press(new Vector2(hands.Next((int)Screen.Size.X), hands.Next((int)Screen.Size.Y)));
            _world.Hold(Keys[hands.Next(Keys.Length)], 0.3f * hands.NextSingle());
            _world.Lift();
        }
        // Each round first closes what covers the stage with Escape, and plays on for a second
        // only if nothing does. The limit counts rounds, not seconds of the game.
        for (var seconds = 0; Scenes.Current != Constants.StageSelection; seconds++)
        {
            Assert.True(seconds < 400, $"He is stuck in {Scenes.Current}.");
            if (PopupBehaviour.PopupCount > 0 || Scenes.Find<WinGameUI>() != null || Scenes.Find<LoseGameUI>() != null) _world.Hold(KeyCode.Escape, 0.1f);
            else if (MainGame.MainPlayer is { } hero) PlayOn(hero, 1);
            _world.Release(KeyCode.Right);
            _world.Run(0.5f);
        }
    }

    [Fact]
    public void A_stage_won_again_brings_only_its_new_stars_and_is_no_news_on_the_map()
    {
        StageDataManager.UnlockToStage(1, 2);
        // Cleared after the unlocking, so that the -1 expected at the end shows that the victory
        // itself has announced no stage.
        GamePrefs.SetNewUnlockStage(-1, -1);
        GamePrefs.SetCurrentStage(1, 1);
        Begin(Stages.NameOf(1, 1));
        // The two sets differ by Star2 alone, which is why one star is expected in the end and not
        // two.
        Star.InitStarFlag(StarFlag.Star1, StarFlag.Star1 | StarFlag.Star2);
        Messenger.Broadcast(EventID.StageFinished);
        Assert.Equal((1, -1), (GamePrefs.Star, GamePrefs.NewUnlockStage));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void Double_coins_pay_twice_what_the_run_has_brought_as_soon_as_it_is_won(bool isBought, int times)
    {
        var hero = Begin(Stages.NameOf(1, 1));
        GamePrefs.DoubleCoin = isBought;
        Messenger.Broadcast(EventID.StageFinished);
        CheckPurse();
        hero.OnHitItem(ItemManager.CreateStaticItem(hero.Node.Position, ItemType.Coin, 1)!);
        CheckPurse();
        _world.Run(25);
        CheckPurse();

        void CheckPurse()
        {
            // Without this an empty purse would pass, since twice nothing is nothing. With a bonus
            // of 30 the purse must hold 30, or 60 if double coins are bought.
            Assert.True(GamePrefs.Coin > 0);
            Assert.Equal(times * MainGame.Instance!.PlayerTotalBonusCoin, GamePrefs.Coin);
        }
    }

    [Fact]
    public void A_video_doubles_the_coins_once()
    {
        Begin(Stages.NameOf(1, 1));
        Messenger.Broadcast(EventID.StageFinished);
        _world.Run(25);
        _world.Tap("_truckAdsButton");
        _world.Run(1);
        _world.Hold(KeyCode.J, 0.1f);
        _world.Run(10);
        // Equality with exactly twice the bonus fails both if the video pays nothing and if it
        // pays more than once.
        Assert.Equal(2 * MainGame.Instance!.PlayerTotalBonusCoin, GamePrefs.Coin);
    }

    [Fact]
    public void It_waits_for_who_has_turned_to_another_window_before_it_was_there()
    {
        _world.Pause(true);
        // Begin cannot be used here: it waits for the control buttons, and in this test they are
        // awaited only after the pause popup has been resumed.
        Manager.Instance.Init();
        TransitionManager.LoadScene(Stages.NameOf(2, 1));
        _world.Run(60);
        Assert.NotNull(Scenes.Find<PausePopup>());
        _world.Pause(false);
        _world.Tap("_btnResume");
        _world.RunUntil(static () => MainGameUI.Instance!.ShowingControlButtons, 12);
        Assert.Equal(MainGame.MainPlayer!.TotalHp, MainGame.MainPlayer.Hp);
    }

    [Fact]
    public void Who_falls_and_turns_to_another_window_can_come_back_later()
    {
        var hero = Begin(Stages.NameOf(1, 1));
        GamePrefs.Gem = 100;
        hero.OnDie(HDirection.Left);
        _world.RunUntil(static () => Scenes.Find<LoseGameUI>() != null, 10);
        _world.Run(2);
        _world.Pause(true);
        _world.Run(30);
        _world.Pause(false);
        _world.Tap("_btnPurchaseRevive");
        _world.RunUntil(() => !hero.Died, 10);
    }

    [Fact]
    public void Each_fall_makes_the_way_back_dearer()
    {
        var hero = Begin(Stages.NameOf(1, 1));
        GamePrefs.Gem = 100;
        var first = ComeBack();
        Assert.True(ComeBack() > first);

        int ComeBack()
        {
            var gems = GamePrefs.Gem;
            hero.OnDie(HDirection.Left);
            _world.RunUntil(static () => Scenes.Find<LoseGameUI>() != null, 10);
            _world.Run(2);
            Scenes.Find<LoseGameUI>()!.Node.Below<ShopBuyButton>()!.Buy();
            // Waits for control as well as life, so that the second fall strikes a hero who is
            // fully back in play.
            _world.RunUntil(() => hero is { Died: false, ControlEnabled: true }, 10);
            // The price is what the purse has lost. Both revivals are paid from the same 100 gems,
            // which must therefore cover the dearer one too.
            return gems - GamePrefs.Gem;
        }
    }

    [Fact]
    public void Nobody_passes_an_area_before_its_last_wave_is_beaten()
    {
        var hero = Begin("Stage1_1");
        hero.Node.SetPositionX(25 * Configs.TileWidth);
        _world.Press(KeyCode.Right);
        _world.Run(2);
        // He starts at tile 25 and runs for two seconds with the waves unbeaten; his right edge,
        // not his centre, must rest at tile 26.
        Assert.Equal(26 * Configs.TileWidth, hero.ColliderRight, 0.1f);
    }

    [Fact]
    public void A_run_that_goes_on_at_a_post_begins_with_its_area()
    {
        GamePrefs.SetCurrentStage(1, 2);
        StageDataManager.SetCheckpoint(1, 2, 3, 0, 1, 1, 1, 1, 0, 0, false, -1, -1, PlayerType.Alex);
        // The second round starts from the same checkpoint again, so a first start that used it up
        // would show.
        for (var run = 0; run < 2; run++)
        {
            Begin("Stage1_2");
            _world.Run(0.1f); // while the picture opens
            Assert.NotEmpty(Arena.Enemies);
        }
    }

    [Fact]
    public void Beaten_waves_open_one_area_after_another_up_to_the_end()
    {
        var hero = Begin("Stage1_1");
        var (areas, ends, coins) = (new List<int>(), 0, 0);
        Messenger.AddListener<Area>(EventID.AreaFinished, area => areas.Add(area.Id));
        Messenger.AddListener(EventID.StageFinished, () => ends++);
        Messenger.AddListener<ItemObject>(EventID.ItemCollected, item => coins += item.Value);
        PlayOn(hero, 60);
        // The whole list is compared, so an area finished twice, left out or out of order fails
        // the test.
        Assert.Equal([1, 2, 3], areas);
        Assert.Equal(1, ends);
        Assert.InRange(coins, 10, 80);
    }
}
