/*
 * Runs the stage-selection map of a whole started game and checks zone prices, purchases, missions
 * and checkpoints. A test first writes progress into GamePrefs or StageDataManager, then calls
 * OpenMap, lets simulated time pass through _world, and at last reads the saved values or the
 * widgets. Progress has to be written before OpenMap, because the map shows what it finds when its
 * scene loads. xUnit builds a new instance for each case, so each gets its own world and disposes
 * it afterwards.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class MapTests : IDisposable
{
    private readonly World _world = WholeGame.Start();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The search includes inactive nodes because several tests check that the notice is hidden and
    /// must still find it then. Roots without a notice give null and are skipped; First throws if
    /// no root has one. It is looked up anew on each use, so it stays right after a scene is loaded
    /// again.
    /// </summary>
    private static ZoneNotice Notice => Scenes.Roots.Select(static root => root.Below<ZoneNotice>(inactive: true)).First(static notice => notice != null)!;
    private static string Price => Notice.Node.Child("Price/_txtPrice")!.Get<Label>()!.Text;

    /// <summary>
    /// Waits until the menu has an instance, with a limit of 1, so that tests can use
    /// MainMenu.Instance afterwards.
    /// </summary>
    private void OpenMap()
    {
        Scenes.Load(Constants.StageSelection);
        _world.RunUntil(static () => MainMenu.Instance != null, 1);
    }

    /// <summary>
    /// GetPrice takes the number of stages still closed before the zone. A zone has eight stages,
    /// so with three open the price is GetPrice(5), and the fourth brings it to GetPrice(4). The
    /// old price has to be seen first, otherwise the change would not have happened before the
    /// player's eyes.
    /// </summary>
    [Fact]
    public void A_stage_that_was_won_opens_before_the_players_eyes_and_makes_the_next_zone_cheaper()
    {
        StageDataManager.UnlockToStage(1, 3);
        GamePrefs.SetNewUnlockStage(-1, -1);
        StageDataManager.UnlockNextStage();
        OpenMap();
        var zone = ZoneConfig.Instance.GetZoneData(2);
        _world.RunUntil(() => Price == $"{zone.GetPrice(5).Gem}", 3);
        Assert.True(MainMenu.Instance!.UIEnabled); // nobody has to wait for the price
        _world.RunUntil(() => Price == $"{zone.GetPrice(4).Gem}", 3);
        // The new stage is now the current one, and -1 says that no unlock is left to be shown.
        Assert.Equal((1, 4, -1), (GamePrefs.CurrentZone, GamePrefs.CurrentStage, GamePrefs.NewUnlockStage));
    }

    /// <summary>
    /// PageLerp counts from 0 while zones count from 1, so zone 3 is expected at 2. OpenShop has to
    /// be set before the scene loads, since the test is about a menu that comes up with the shop in
    /// front.
    /// </summary>
    [Theory]
    [InlineData(3, 3)]
    [InlineData(8, 2)] // a new zone is reached from the one before it
    public void While_the_menu_shows_the_shop_the_map_stands_where_the_way_on_begins(int wonStage, int zone)
    {
        StageDataManager.UnlockToStage(3, wonStage);
        GamePrefs.SetNewUnlockStage(-1, -1);
        StageDataManager.UnlockNextStage();
        MainMenu.OpenShop = true;
        OpenMap();
        _world.Run(0.1f);
        Assert.Equal(zone - 1, Scenes.Find<StageSelectionZoneManager>()!.Node.Get<PageNavigatior>()!.PageLerp, 0.01f);
    }

    /// <summary>
    /// The player is in zone 2, which is page 1. The notice has full size there and farther back,
    /// is partly shrunk at 1.25 and gone at 1.5, halfway to zone 3. A click on it leads on and
    /// marks it as seen, so it is inactive when the map is loaded again.
    /// </summary>
    [Fact]
    public void The_price_of_the_next_zone_shrinks_on_the_way_there_and_stays_away_once_the_player_has_arrived()
    {
        StageDataManager.UnlockToStage(2, 1);
        GamePrefs.SetNewUnlockStage(-1, -1);
        GamePrefs.SeenZoneUnlockNotify = false;
        OpenMap();
        _world.Run(2);
        var zones = Scenes.Find<StageSelectionZoneManager>()!.Node.Get<PageNavigatior>()!;
        Assert.Equal(1, Size(at: 1), 0.01f);
        Assert.InRange(Size(at: 1.25f), 0.1f, 1.1f);
        Assert.Equal(0, Size(at: 1.5f), 0.01f);
        Assert.Equal(1, Size(at: 0), 0.01f); // also farther back
        Assert.False(GamePrefs.SeenZoneUnlockNotify);
        Notice.OnClick();
        _world.Run(1);
        Assert.True(GamePrefs.SeenZoneUnlockNotify);
        OpenMap();
        _world.Run(2);
        Assert.False(Notice.Node.ActiveInTree);

        // Sets the page position and calls the handler directly, so the scale can be read at once
        // without running a frame.
        float Size(float at)
        {
            zones.PageLerp = at;
            Notice.OnNavigatorMove(zones);
            return Notice.Node.Scale.X;
        }
    }

    /// <summary>
    /// The first click starts the move; the second is pressed during it and lifted only when the
    /// target has become the nearest page. Next starts at page 0 and must rest at 1. Back is first
    /// put on zone 2, page 1, and must rest at 0.
    /// </summary>
    [Theory]
    [InlineData("Next", 1)]
    [InlineData("Back", 0)]
    public void A_second_click_on_an_arrow_as_the_last_page_comes_leads_no_farther(string arrow, int last)
    {
        OpenMap();
        _world.Run(2);
        var zones = Scenes.Find<StageSelectionZoneManager>()!;
        if (last == 0) zones.MoveToZone(2)!.Complete();
        var pages = zones.Node.Get<PageNavigatior>()!;
        _world.Run(0.1f);
        _world.Tap(arrow);
        _world.Press(arrow);
        _world.RunUntil(() => pages.NearestPage == last, 1);
        _world.Lift();
        _world.Run(1);
        Assert.Equal(last, pages.PageLerp, 0.01f);
    }

    /// <summary>
    /// Only stage 1 is open at first, so seven of eight are missing and the price is GetPrice(7).
    /// Afterwards nine stages are open: all eight of zone 1 and the first of zone 2.
    /// </summary>
    [Fact]
    public void A_bought_zone_opens_with_all_stages_before_it()
    {
        GamePrefs.Gem = 1000;
        OpenMap();
        _world.Run(2);
        Scenes.Find<StageSelectionZoneManager>()!.GetZone(2).Node.Below<ShopBuyButton>()!.Buy();
        _world.Run(5);
        Assert.True(StageDataManager.IsZoneUnlocked(2));
        Assert.Equal(1000 - ZoneConfig.Instance.GetZoneData(2).GetPrice(7).Gem, GamePrefs.Gem);
        Assert.Equal((2, 9), (Scenes.Find<StageSelectionStageButtonManager>()!.Node.Get<PageNavigatior>()!.PageRoot.Children.Count,
            StageDataManager.TotalStageUnlocked()));
    }

    [Fact]
    public void A_second_click_on_a_zone_that_is_too_dear_buys_nothing_that_passes_on_the_way_to_the_gems()
    {
        (GamePrefs.Coin, GamePrefs.Gem) = (20000, 0);
        OpenMap();
        _world.Run(2);
        Scenes.Find<StageSelectionZoneManager>()!.MoveToZone(2)!.Complete();
        _world.Run(0.1f);
        // The pixel is kept because the button moves away with its page after the first tap, while
        // the second press has to hit the same place on the screen.
        var price = _world.PixelOf("UnlockZoneButton");
        _world.Tap("UnlockZoneButton");
        _world.Run(0.5f);
        _world.Press(price);
        _world.Lift();
        _world.Drag(price + new Vector2(60, 0), 60); // slowly, as the shop still comes
        _world.Run(0.5f);
        // There are plenty of coins but no gems, so any coin offer hit in passing would show here
        // as a smaller sum.
        Assert.Equal(20000, GamePrefs.Coin);
        Assert.True(Scenes.Find<ShopManager2>()!.Node.Below<ShopBuyButton>()!.Node.Get<Button>()!.IsClickable);
    }

    [Fact]
    public void Whoever_buys_a_zone_while_its_price_still_sinks_reads_the_price_of_the_next_one()
    {
        StageDataManager.UnlockToStage(1, 3);
        GamePrefs.SetNewUnlockStage(-1, -1);
        StageDataManager.UnlockNextStage();
        GamePrefs.Gem = 1000;
        OpenMap();
        // The first text marks the moment when the price is shown but has not yet sunk, and the
        // purchase falls into that time. In the end the notice must show zone 3 at GetPrice(7), as
        // only the first stage of zone 2 is open.
        _world.RunUntil(static () => Price != "", 3);
        Scenes.Find<StageSelectionZoneManager>()!.GetZone(2).Node.Below<ShopBuyButton>()!.Buy();
        _world.Run(8);
        Assert.Equal($"{ZoneConfig.Instance.GetZoneData(3).GetPrice(7).Gem}", Price);
    }

    [Fact]
    public void Whoever_goes_on_while_a_bought_zone_still_opens_reads_the_next_price_there_only()
    {
        GamePrefs.Gem = 1000;
        OpenMap();
        _world.Run(2);
        var zones = Scenes.Find<StageSelectionZoneManager>()!;
        zones.MoveToZone(2)!.Complete();
        zones.GetZone(2).Node.Below<ShopBuyButton>()!.Buy();
        // A short wait, so that the move to zone 3 begins while zone 2 is still opening. The next
        // price belongs to zone 3, where the player already stands, so the notice has to stay
        // hidden.
        _world.Run(0.2f);
        zones.MoveToZone(3);
        _world.Run(5);
        Assert.False(Notice.Node.ActiveInTree);
    }

    [Fact]
    public void Whoever_buys_the_last_two_zones_at_once_reads_no_price_any_more()
    {
        StageDataManager.UnlockToStage(3, 1);
        GamePrefs.SetNewUnlockStage(-1, -1);
        GamePrefs.Gem = 1000;
        OpenMap();
        _world.Run(2);
        foreach (var zone in new[] { 4, 5 })
        {
            Scenes.Find<StageSelectionZoneManager>()!.GetZone(zone).Node.Below<ShopBuyButton>()!.Buy();
            // One second is less than the opening takes, so zone 5 is bought while zone 4 is still
            // being shown. After both there is no further zone to name a price for.
            _world.Run(1);
        }
        _world.Run(8);
        Assert.True(StageDataManager.IsZoneUnlocked(5));
        Assert.False(Notice.Node.ActiveInTree);
    }

    /// <summary>
    /// The reward is compared with the whole balance of keys and coins, so a second payment would
    /// make them differ. The coin bar must have finished counting, and StartMissions[1] is the
    /// second mission, as the list counts from 0.
    /// </summary>
    [Fact]
    public void A_mission_that_was_done_in_a_stage_pays_once_on_the_map_and_the_next_one_follows()
    {
        StageDataManager.UnlockToStage(1, 2);
        GamePrefs.SetNewUnlockStage(-1, -1);
        MissionManager.CurrentMission!.ForceComplete();
        OpenMap();
        _world.Run(8);
        Assert.Equal(MissionConfig.Instance.GetReward(MissionLevel.Level1), new(GamePrefs.MissionChestKey, GamePrefs.Coin, 3));
        Assert.Equal($"{GamePrefs.Coin}", Scenes.Find<CoinBar>()!.TxtResource.Text);
        Assert.True(MissionConfig.Instance.StartMissions[1].IsSame((int)MissionManager.CurrentMission.Action, MissionManager.CurrentMission.TargetId));
        Assert.True(MainMenu.Instance!.UIEnabled);
    }

    /// <summary>
    /// With no fall the plain continue button is shown. After one fall it gives way to the
    /// purchase, with a video beside it; once that video was seen, only the purchase is left.
    /// </summary>
    [Theory]
    [InlineData(0, false, true, false)]
    [InlineData(1, false, false, true)]
    [InlineData(2, true, false, false)]  // one video for each checkpoint
    public void From_a_checkpoint_the_way_on_is_free_until_the_hero_has_fallen(int falls, bool sawVideo, bool isFree, bool offersVideo)
    {
        StageDataManager.UnlockToStage(1, 3);
        StageDataManager.SetCheckpoint(1, 3, 1, 0, 20, 36, 0, 0, 0, 0, true, 0, 0, PlayerType.Alex);
        (StageDataManager.GetCheckpoint().DieTime, StageDataManager.GetCheckpoint().CheckpointAds) = (falls, sawVideo);
        OpenMap();
        _world.Run(2);
        var menu = StageMenu.Construct(GameManager.MainCanvas!.Node, 1, 3)!;
        _world.Run(1);
        Assert.Equal((isFree, !isFree, offersVideo), (Shows("_btnContinue"), Shows("_btnContinuePurchase"), Shows("_btnContinueAds")));
        Assert.True(menu.IsCheckpoint);

        static bool Shows(string button) => GameManager.MainCanvas!.Node.Child("_rootBottom")!.Child(button)!.ActiveInTree;
    }

    /// <summary>
    /// The checkpoint lies in stage 3, so it is lost by restarting that stage or by going on in
    /// stage 2. The taps are 0.05 apart, and Assert.Single fails for two popups as well as for
    /// none.
    /// </summary>
    [Theory]
    [InlineData(3, "_btnRestart")]
    [InlineData(2, "_btnContinue")] // the one in the other stage would be lost
    public void A_double_click_that_costs_a_checkpoint_asks_once(int stage, string button)
    {
        StageDataManager.UnlockToStage(1, 3);
        StageDataManager.SetCheckpoint(1, 3, 1, 0, 20, 36, 0, 0, 0, 0, true, 0, 0, PlayerType.Alex);
        OpenMap();
        _world.Run(2);
        StageMenu.Construct(GameManager.MainCanvas!.Node, 1, stage);
        _world.Run(1);
        _world.Tap(button);
        _world.Run(0.05f);
        _world.Tap(button);
        _world.Run(1);
        Assert.Single(Scenes.Roots.SelectMany(static root => root.AllBelow<MessagePopup>()));
    }

    /// <summary>
    /// Looks for the ground sprite of the zone among the images of the menu; images without a
    /// sprite are passed over.
    /// </summary>
    [Theory]
    [InlineData(1, "GroundTop")]
    [InlineData(4, "SwampGroundTop")]
    public void Before_a_stage_the_hero_stands_in_its_zone(int zone, string ground)
    {
        OpenMap();
        _world.Run(2);
        var menu = StageMenu.Construct(GameManager.MainCanvas!.Node, zone, 2)!;
        Assert.Contains(menu.Node.AllBelow<Image>(), image => image.Sprite?.Name == ground);
    }
}
