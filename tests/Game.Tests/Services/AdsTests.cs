/*
 * Runs ads against simulated time: how long they keep away, what a video pays, how failed loads
 * are repeated, and how videos and banners get along with pause, countdown and revival. The
 * constructor starts the data and the managers in a World of its own; tests that need a stage
 * build an Arena and steer that one's World instead. Outside.Cover tells whether a video is on the
 * screen, and SeeOnce and ShowBanner hold the steps that several tests share.
 */
namespace WildFive.Tests;

public sealed class AdsTests : IDisposable
{
    private readonly World _world = new();

    public AdsTests()
    {
        BuiltContent.Load();
        GameDataManager.Init(static _ => { });
        Manager.Instance.Init();
        _world.Frame();
    }

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(1, 1200)]
    [InlineData(2, 900)]
    [InlineData(4, 300)]
    [InlineData(5, 60)]
    [InlineData(8, 60)]
    public void The_more_stages_are_open_the_sooner_comes_an_interstitial(int stages, float seconds)
    {
        // Starts at 2, as the first stage needs no unlocking. Each further stage takes 300 s off
        // the 1200, but 60 is the least: five stages would give 0 and get 60.
        for (var stage = 2; stage <= stages; stage++) StageDataManager.UnlockStage(1, stage);
        AdsManager.ResumeCoolDown();
        Assert.Equal(seconds, AdsManager.MaxCoolDown);
        _world.Run(3);
        Assert.Equal(3, AdsManager.CurrentCoolDown, 0.1f);
    }

    [Theory]
    [InlineData(KeyCode.J, VideoAdsResult.Rewarded)]
    [InlineData(KeyCode.Escape, VideoAdsResult.Canceled)]
    public void A_video_pays_only_when_it_is_seen_to_the_end(KeyCode pressed, VideoAdsResult expected)
    {
        VideoAdsResult? result = null;
        // The answer comes only while the world runs, so result stays null until the video has
        // ended or Escape has broken it off.
        AdsManager.ShowRewardedVideo(answer => result = answer, lazyCheck: true);
        _world.Run(1);
        Assert.True(AdsManager.IsShowingAds);
        _world.Hold(pressed, 0.1f);
        _world.Run(5);
        Assert.Equal(expected, result);
        Assert.False(AdsManager.IsShowingAds);
    }

    [Fact]
    public void What_fails_to_load_is_tried_again_less_and_less_often_however_many_scenes_end()
    {
        var failing = new Failing();
        Services.Ads = failing;
        AdsManager.InitAdsNetwork();
        // Waits that grow by 5 s put the tries at 0, 5, 15, 30, 50, 75 and 105 s, so 107 s hold
        // seven tries and six waits.
        _world.Run(107);
        Assert.Equal([5, 10, 15, 20, 25, 30], failing.Waits());

        // Five more requests must not start rows of tries beside the running one. The next 62 s
        // may hold just two tries, 30 s apart, which also shows that the wait grows no further.
        for (var scene = 0; scene < 5; scene++) AdsManager.ManualRequest();
        failing.Tries.Clear();
        _world.Run(62);
        Assert.Equal([30], failing.Waits());
    }

    [Fact]
    public void A_banner_lets_the_game_go_on()
    {
        // The banner hangs on the main camera's node, and without a stage there is no camera yet.
        new Node("Camera") { new Camera() }.Attach(null);
        ShowBanner(_world);
        var before = Clock.Now;
        _world.Run(1);
        Assert.Equal(1, Clock.Now - before, 0.1);
        Assert.NotNull(Camera.Main!.Node.Child("AdBanner"));
        AdsManager.HideBanner();
        _world.Frame();
        Assert.Null(Camera.Main.Node.Child("AdBanner"));
    }

    [Fact]
    public void A_banner_is_there_in_a_pause()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2");
        ShowBanner(arena.World);
        arena.World.Tap("_btnPause");
        Assert.NotNull(Camera.Main!.Node.Child("AdBanner"));
    }

    [Fact]
    public void Who_resumes_while_the_numbers_count_down_after_a_video_plays_on()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2");
        arena.World.Tap("_btnPause");
        arena.World.Run(1);
        MainGame.ShowRewardedVideo2(static _ => { }); // a chest asked for it just before the pause
        arena.World.RunUntil(static () => Scenes.Find<Countdown>() != null, 10);
        arena.World.Tap("_btnResume");
        arena.World.Run(3);
        // He resumed while the count was running, so its end must not put the game back into the
        // pause it had before the video.
        Assert.False(MainGame.Instance!.Paused);
    }

    [Fact]
    public void Who_pauses_in_the_moment_between_a_video_and_its_count_has_his_pause()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2");
        MainGame.ShowRewardedVideo2(static _ => { });
        arena.World.RunUntil(static () => Outside.Cover != null, 1);
        // The cover has to be seen first; waiting only for its absence would be over before the
        // video began.
        arena.World.RunUntil(static () => Outside.Cover == null, 6);
        arena.World.Hold(KeyCode.Escape, 0.02f);
        arena.World.Run(3);
        // The count that follows the video must not lift the pause or open a second popup.
        Assert.Equal((1, true), (PopupBehaviour.PopupCount, MainGame.Instance!.Paused));
    }

    [Theory]
    [InlineData("_btnWatchAds")]
    [InlineData("_btnPurchaseRevive")]
    public void Whoever_clicks_again_before_a_video_brings_him_back_sees_no_second_one_and_pays_nothing(string again)
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2", prepare: static () => GamePrefs.Gem = 100);
        arena.Hero.OnDie(HDirection.Left);
        arena.World.RunUntil(static () => Scenes.Find<LoseGameUI>() != null, 8);
        arena.World.Run(2.5f);
        SeeOnce(arena.World, "_btnWatchAds", again);
        Assert.Equal(100, GamePrefs.Gem);
    }

    [Fact]
    public void Whoever_clicks_again_before_a_video_lets_him_go_on_from_a_checkpoint_sees_no_second_one()
    {
        StageDataManager.SetCheckpoint(1, 1, 1, 0, 20, 36, 0, 0, 0, 0, true, 0, 0, PlayerType.Alex);
        // Set on the stored checkpoint before the menu is built, as the menu offers to go on
        // according to it.
        StageDataManager.GetCheckpoint().DieTime = 1;
        AllScenes.Define();
        Scenes.Load(Constants.StageSelection);
        _world.Run(2);
        StageMenu.Construct(GameManager.MainCanvas!.Node, 1, 1);
        _world.Run(1);
        SeeOnce(_world, "_btnContinueAds", "_btnContinueAds");
    }

    /// <summary>
    /// Taps a button, waits until its video has come and gone, and taps next at once, before the
    /// game has moved on. If there is still no cover a second later, the second tap started no
    /// video.
    /// </summary>
    private static void SeeOnce(World world, string button, string next)
    {
        world.Tap(button);
        world.RunUntil(static () => Outside.Cover != null, 1);
        world.RunUntil(static () => Outside.Cover == null, 6);
        world.Tap(next);
        world.Run(1);
        Assert.Null(Outside.Cover);
    }

    private static void ShowBanner(World world)
    {
        Services.Remote = new Fetching(new() { ["ads_bannerChance"] = 100 });
        RemoteConfig.Init(null);
        // The settings arrive on another thread and are taken over in a frame, so this must run
        // before the network starts. A chance of 100 leaves nothing to luck.
        world.Frame();
        AdsManager.InitAdsNetwork();
        AdsManager.StartShowBanner();
    }

    private sealed class Failing : AdService
    {
        public List<double> Tries { get; } = []; // s

        public override Advertisement Create() => new Ad(this);

        /// <summary>
        /// Pairs each try with the one after it, so tries at 0, 5 and 15 give 5 and 10; rounding
        /// hides the length of a frame.
        /// </summary>
        public IEnumerable<int> Waits() => Tries.Zip(Tries.Skip(1), static (one, next) => (int)Math.Round(next - one));

        private sealed class Ad(Failing service) : Advertisement
        {
            public override void Load(string unit)
            {
                if (Rewarded == null) return; // only videos count here
                service.Tries.Add(Clock.RealNow);
                // Fails inside Load, so the time between two tries is the wait alone.
                Failed!();
            }

            public override void Show() { }
        }
    }
}
