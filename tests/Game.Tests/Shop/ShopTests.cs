/*
 * Plays the whole game in a simulated world and checks that purchases, offers, missions, chests
 * and videos take and give the right amounts, and do so only once. A test usually sets saved
 * values in GamePrefs or StageDataManager, opens the stage selection through OpenMenu or
 * OpenMenuWithMission, and then acts by clicks or by direct calls. Nothing moves by itself:
 * animations, popups and countdowns advance only while _world runs, so the seconds given to Run
 * are part of what is tested. Comparing balances right after an act and again some seconds later
 * shows both that payment is immediate and that it is not repeated.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class ShopTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so each case starts its own game
    /// here and Dispose ends it.
    /// </summary>
    private readonly World _world = WholeGame.Start();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The second of running lets the scene come up before a test searches it. Values that the menu
    /// should find when it opens have to be set before this call.
    /// </summary>
    private void OpenMenu()
    {
        Scenes.Load(Constants.StageSelection);
        _world.Run(1);
    }

    /// <summary>
    /// Init runs in here, so a test that wants a particular mission sets GamePrefs.MissionJson
    /// before the call.
    /// </summary>
    private void OpenMenuWithMission()
    {
        StageDataManager.UnlockToStage(1, 3);
        GamePrefs.SetNewUnlockStage(-1, -1); // the map has nothing new to show
        MissionManager.Init();
        OpenMenu();
    }

    /// <summary>
    /// Puts an offer of the given parts, priced at 10 gems, into the first slot, points the index
    /// at it and lets the button read it again. The menu must be open already, since without a
    /// ShopOfferButton the next call throws.
    /// </summary>
    private static ShopOfferButton Offer(params ShopOffer[] parts)
    {
        ShopHelper.Config.HardOfferCombos[0] = new(new(BuyType.Gem, 10), 2, parts);
        GamePrefs.HardOfferIndex = 0;
        var offer = Scenes.Find<ShopOfferButton>()!;
        offer.UpdateOffer();
        return offer;
    }

    // With the mouse, beside them; a popup that does not hear it fails the test.
    private void ClosePopups()
    {
        // The bound of ten clicks ends the loop even if a popup stays open, and then the assertion
        // below reports it.
        for (var click = 0; click < 10 && PopupBehaviour.PopupCount > 0; click++)
        {
            _world.Press(new Vector2(960, 1060));
            _world.Lift();
            _world.Run(1);
        }
        Assert.Equal(0, PopupBehaviour.PopupCount);
    }

    /// <summary>
    /// The ten gems pay the price in full, so the gems at the end come from the offer alone: 10 -
    /// 10 + 30 = 30. The other parts cover coins, boosters, a costume combo, a hero and a zone,
    /// which are handed over in different ways.
    /// </summary>
    [Fact]
    public void Whoever_pays_for_an_offer_has_all_of_it_at_once_and_only_once()
    {
        StageDataManager.UnlockToStage(2, 3);
        OpenMenu();
        (GamePrefs.Coin, GamePrefs.Gem) = (0, 10);
        Offer(new(ShopOfferType.Coin, 200), new(ShopOfferType.Gem, 30), new(ShopOfferType.ShieldBooster, 2), new(ShopOfferType.CostumeCombo, 4),
            new(ShopOfferType.Hero, (int)PlayerType.Dlex), new(ShopOfferType.Zone, 3)).OnClick();
        _world.Run(1);
        GameManager.MainCanvas!.Node.Below<ConfirmPurchaseOfferPopup>()!.Node.Below<ShopBuyButton>()!.Buy();
        var expected = (200, 30, 2, true, true, true);
        // No frame has run since Buy, so the goods must be credited at once and not by the
        // animation that shows them.
        Assert.Equal(expected, Owned());
        // Twenty-five seconds with the popups closed after each one let the whole show play, which
        // must not credit anything a second time.
        for (var second = 0; second < 25; second++)
        {
            _world.Run(1);
            ClosePopups();
        }
        Assert.Equal(expected, Owned());
        Assert.True(MainMenu.Instance!.UIEnabled);

        static (int, int, int, bool, bool, bool) Owned() => (GamePrefs.Coin, GamePrefs.Gem, GamePrefs.TotalBoosterShield, GamePrefs.IsComboOwned(4),
            PlayerType.Dlex.IsPurchased(), StageDataManager.IsZoneUnlocked(3));
    }

    /// <summary>
    /// The zone is unlocked after the button has taken up its offer, so the click itself must
    /// notice that the offer has become pointless. No popup means that the player is not even
    /// asked.
    /// </summary>
    [Fact]
    public void Nobody_pays_for_an_offer_of_what_he_has_bought_elsewhere()
    {
        StageDataManager.UnlockToStage(2, 3);
        OpenMenu();
        GamePrefs.Gem = 10;
        var offer = Offer(new ShopOffer(ShopOfferType.Zone, 3));
        StageDataManager.UnlockToStage(3, 1); // on the map
        offer.OnClick();
        Assert.Equal(0, PopupBehaviour.PopupCount);
    }

    [Fact]
    public void Whoever_buys_what_the_disk_refuses_is_told_so_once()
    {
        GameDataManager.Init(static _ => { });
        StageDataManager.UnlockToStage(1, 3);
        GamePrefs.SetNewUnlockStage(-1, -1);
        OpenMenu();
        Assert.Equal(0, PopupBehaviour.PopupCount);
        // A directory that bears the name of the new save file makes writing that file fail. It is
        // created only after the menu has opened without a popup, so the one counted below comes
        // from the purchase.
        Directory.CreateDirectory(Folder.Data.PathOf(GameDataManager.FileName + ".new"));
        GamePrefs.Gem = 20;
        var button = Scenes.Find<ShopBuyButton>()!;
        button.Init(new(BuyType.Gem, 10), static _ => { });
        button.Buy();
        Assert.Equal(1, PopupBehaviour.PopupCount);
        _world.Run(1);
        ClosePopups();
        // The 20 gems cover two purchases at 10 each. Both are charged, but only the first brings
        // a message.
        button.Buy();
        Assert.Equal((0, 0), (GamePrefs.Gem, PopupBehaviour.PopupCount));
    }

    [Fact]
    public void A_finished_mission_pays_as_soon_as_the_map_opens_and_pays_once()
    {
        StageDataManager.UnlockToStage(1, 3);
        MissionManager.Init();
        MissionManager.CurrentMission!.ForceComplete();
        // A completed mission stays the current one until the map pays for it, so it can be kept
        // here and compared with its successor.
        var done = MissionManager.CurrentMission;
        Scenes.Load(Constants.StageSelection);
        // A tenth of a second is much shorter than the show, which still blocks the menu after
        // three seconds. The reward must therefore be booked when the show starts, not when it
        // ends.
        _world.Run(0.1f);
        var paid = (GamePrefs.Coin, GamePrefs.MissionChestKey);
        Assert.True(paid is { Coin: > 0, MissionChestKey: > 0 });
        Assert.NotSame(done, MissionManager.CurrentMission);
        _world.Run(3);
        Assert.False(MainMenu.Instance!.UIEnabled); // amid the show
        _world.Run(5);
        Assert.True(MainMenu.Instance.UIEnabled);
        Assert.Equal(paid, (GamePrefs.Coin, GamePrefs.MissionChestKey));
    }

    [Fact]
    public void Whoever_comes_from_a_stage_into_the_shop_reads_there_what_he_has_and_is_paid_for_his_mission_on_the_map()
    {
        StageDataManager.UnlockToStage(1, 3);
        MissionManager.Init();
        MissionManager.CurrentMission!.ForceComplete();
        // Has to be set before the scene loads, so that the menu opens on the shop and not on the
        // map, where the mission would be paid.
        MainMenu.OpenShop = true;
        OpenMenu();
        _world.Run(2);
        // The saved amount and the text of the bar are compared together, so the bar may neither
        // announce coins that are not yet paid nor lag behind those that are.
        Assert.Equal((0, "0"), Coins());
        MainMenu.Instance!.MainMenuNavigator.FocusPage(MainMenu.MapPage);
        _world.Run(10);
        Assert.Equal((50, "50"), Coins());

        static (int, string) Coins() => (GamePrefs.Coin, Scenes.Find<CoinBar>()!.TxtResource.Text);
    }

    [Fact]
    public void After_a_mission_that_ended_in_the_menu_the_next_one_has_its_card()
    {
        OpenMenuWithMission();
        MissionManager.CurrentMission!.ForceComplete();
        // Leaving the map and coming back a second later disturbs the change from the finished
        // mission to the next one.
        foreach (var page in new[] { MainMenu.HeroPage, MainMenu.MapPage })
        {
            MainMenu.Instance!.MainMenuNavigator.FocusPage(page);
            _world.Run(1);
        }
        _world.Run(8);
        // The search includes inactive nodes, so a card that stayed hidden is found and fails by
        // its values. Active and a vertical scale of 1 mean that it is fully unfolded.
        var card = MissionPanel.Instance!.Node.Below<MiniMissionPanel>(inactive: true)!.Node;
        Assert.Equal((true, 1), (card.ActiveInTree, card.Scale.Y));
    }

    [Fact]
    public void The_longest_count_stays_on_the_card_of_its_mission()
    {
        // Must be stored before OpenMenuWithMission, which reads the mission. The 799 and 800 in
        // it come out as the label sought below.
        GamePrefs.MissionJson = "[id:1,a:1,b:0,c:800,d:799,e:4]";
        OpenMenuWithMission();
        var count = MissionPanel.Instance!.Node.AllBelow<Label>(inactive: true).First(static label => label.Text == "799/800");
        // The measured text may be no wider than its widget, with 0.1 allowed for rounding. The
        // lower bound of 1 rules out a label that measures as empty.
        Assert.InRange(count.Extent.X, 1, ((Widget)count.Node).Size.X + 0.1f);
    }

    [Fact]
    public void Escape_closes_the_large_card_of_a_mission_but_first_the_question_above_it()
    {
        GamePrefs.Gem = 100;
        OpenMenuWithMission();
        _world.Tap("MiniMissionPanel");
        _world.Run(1);
        _world.Tap("_finish");
        _world.Run(1);
        var card = MissionPanel.Instance!.Node.Below<FullMissionPanel>()!;
        // The first Escape closes the question and leaves the card showing, the second closes the
        // card, hence true and then false.
        foreach (var isShown in new[] { true, false })
        {
            _world.Hold(KeyCode.Escape, 0.1f);
            _world.Run(1);
            Assert.Equal((0, isShown), (PopupBehaviour.PopupCount, card.Showing));
        }
    }

    /// <summary>
    /// The player is rich enough for each choice, so only the ignored key can keep the money
    /// unspent. The question must still be open afterwards, which is the one popup counted.
    /// </summary>
    [Theory]
    [InlineData("_finish")]
    [InlineData("_replaceByCoin")]
    [InlineData("_replaceByVideo")]
    public void Return_says_yes_to_nothing_that_costs(string button)
    {
        (GamePrefs.Coin, GamePrefs.Gem) = (1000, 100);
        OpenMenuWithMission();
        _world.Tap("MiniMissionPanel");
        _world.Run(1);
        _world.Tap(button);
        _world.Run(1);
        _world.Hold(KeyCode.Return, 0.05f);
        _world.Run(1);
        Assert.Equal((1, 1000, 100), (PopupBehaviour.PopupCount, GamePrefs.Coin, GamePrefs.Gem));
    }

    /// <summary>
    /// The card is opened while the mission still runs, so its buttons show a state that is out of
    /// date when they are tapped. The tap must look at the mission again and ask nothing.
    /// </summary>
    [Theory]
    [InlineData("_finish")]
    [InlineData("_replaceByCoin")]
    public void Nobody_pays_to_get_rid_of_a_mission_that_is_done(string button)
    {
        (GamePrefs.Coin, GamePrefs.Gem) = (1000, 100);
        OpenMenuWithMission();
        _world.Tap("MiniMissionPanel");
        _world.Run(1);
        MissionManager.CurrentMission!.ForceComplete(); // as by a button of the settings
        _world.Tap(button);
        _world.Run(1);
        Assert.Equal(0, PopupBehaviour.PopupCount);
    }

    [Fact]
    public void An_opened_chest_has_paid_while_it_still_shakes_and_pays_once()
    {
        // Exactly the keys for one chest, so that none are left once it is opened.
        GamePrefs.MissionChestKey = MissionConfig.Instance.ChestKey;
        OpenMenu();
        var before = Wealth();
        _world.Tap(nameof(MissionChest));
        _world.Run(0.1f);
        var paid = Wealth();
        Assert.NotEqual(before, paid);
        Assert.Equal(0, GamePrefs.MissionChestKey);
        _world.Run(6);
        Assert.Equal(paid, Wealth());

        // The test does not need to know what a chest holds: coins, gems, experience with level,
        // and boosters are gathered here, so whatever it gives shows as a change.
        static (int, int, int, int) Wealth() => (GamePrefs.Coin, GamePrefs.Gem, PCInfo.Exp + 100 * PCInfo.Level,
            GamePrefs.TotalBoosterDamage + GamePrefs.TotalBoosterShield + GamePrefs.TotalBoosterMana);
    }

    [Theory]
    [InlineData(500, 0, 500, true, 0, 0)]
    [InlineData(320, 10, 500, true, 0, 1)]     // 180 coins for 9 gems
    [InlineData(319, 9, 500, false, 319, 9)]   // 181 are missing, 9 gems bring 180
    public void Missing_coins_can_be_had_for_gems_if_there_are_enough(int coins, int gems, int price, bool isPaid, int coinsLeft, int gemsLeft)
    {
        OpenMenu();
        (GamePrefs.Coin, GamePrefs.Gem) = (coins, gems);
        // Starts as null, so a button that never calls back fails the comparison in the unpaid
        // case too, where false is expected.
        bool? answer = null;
        var button = Templates.ShopBuyButton.Copy(GameManager.MainCanvas!.Node).Get<ShopBuyButton>()!;
        button.Init(new(BuyType.Coin, price), success => answer = success);
        button.Buy();
        _world.Run(1);
        // With no message popup open, the ?. skips the whole chain, and the result rests on the
        // first purchase alone.
        GameManager.MainCanvas.Node.Below<MessagePopup>()?.Node.Below<ShopBuyButton>()!.Buy();
        _world.Run(1);
        Assert.Equal((isPaid, coinsLeft, gemsLeft), (answer, GamePrefs.Coin, GamePrefs.Gem));
    }

    [Fact]
    public void Nobody_is_asked_to_pay_for_gems_with_gems()
    {
        OpenMenu();
        MainMenu.Instance!.MainMenuNavigator.FocusPage(MainMenu.ShopPage);
        _world.Run(1);
        (GamePrefs.Coin, GamePrefs.Gem) = (100, 1000);
        // Selects the consumable packs that are sold for coins. The check for an empty list below
        // keeps the test from passing without having pressed a single button.
        var prices = Scenes.Roots.SelectMany(static root => root.AllBelow<ShopConsumableButton>())
            .Select(static pack => pack.Node.Below<ShopBuyButton>()).Where(static price => price?.BuyData?.Type == BuyType.Coin).ToArray();
        Assert.NotEmpty(prices);
        foreach (var price in prices) price!.Buy();
        // The 1000 gems would be at hand for an exchange of missing coins, so the absence of a
        // popup shows that these packs do not propose one.
        Assert.Equal((0, 100, 1000), (PopupBehaviour.PopupCount, GamePrefs.Coin, GamePrefs.Gem));
    }

    [Fact]
    public void Whoever_clicks_again_before_a_video_has_paid_gets_its_gift_once()
    {
        (GamePrefs.VideoRewardRemain, GamePrefs.DailyRewardTime) = (1, Helper.CurrentTime());
        OpenMenu();
        var button = Scenes.Find<ShopVideoButton>()!.Node.Below<ShopBuyButton>()!;
        button.Buy();
        // Waits until the video covers the screen and then until it is gone, so that the second
        // Buy falls between the end of the video and the handing over of the gift.
        _world.RunUntil(static () => Outside.Cover != null, 1);
        _world.RunUntil(static () => Outside.Cover == null, 5);
        button.Buy();
        _world.Run(5);
        Assert.Equal(0, GamePrefs.VideoRewardRemain);
    }

    /// <summary>
    /// The stars are just enough for level 2, whose bonus is added to the 200 coins. The later
    /// stars bring level 3 and may add only that level's bonus; if the earlier offer were handed
    /// over again at the new level, its 200 coins would show in the sum.
    /// </summary>
    [Fact]
    public void An_offer_hands_over_each_of_its_parts_once_even_when_later_stars_bring_another_level()
    {
        OpenMenu();
        (GamePrefs.Coin, GamePrefs.Gem) = (0, 10);
        var offer = Offer(new(ShopOfferType.Coin, 200), new(ShopOfferType.Star, PCInfo.ExpToNextLevel()));
        offer.OnBuy(true);
        _world.Run(5);
        ClosePopups();
        _world.Run(3);
        var coins = GamePrefs.Coin;
        PCInfo.AddStar(PCInfo.ExpToNextLevel());
        _world.Run(5);
        ClosePopups();
        _world.Run(3);
        Assert.Equal(200 + Bonus(2), coins);
        Assert.Equal(coins + Bonus(3), GamePrefs.Coin);

        static int Bonus(int level) => PlayerLevelConfig.Instance.GetLevelData(level).BonusCoin;
    }

    [Fact]
    public void The_parts_of_a_bought_offer_fly_one_after_the_other_and_then_the_menu_hears_the_player_again()
    {
        OpenMenu();
        // Lets the opening of the menu settle, so that the times below are counted from the
        // purchase alone.
        _world.Run(3);
        var shown = new List<string>();
        Messenger.AddListener<int, Vector3>(EventID.AddCoinPos, (count, _) => shown.Add($"{count} coins"));
        Messenger.AddListener<int, Booster, Vector3>(EventID.AddBoosterPos, (count, booster, _) => shown.Add($"{count} {booster}"));
        Offer(new(ShopOfferType.DamageBooster, 1), new(ShopOfferType.Coin, 500)).OnBuy(true);
        // After 1.8 seconds only the coins have flown, though they stand second in the offer;
        // after 3.8 the booster has followed and the menu is still locked; after 4.2 it listens
        // again.
        _world.Run(1.8f);
        Assert.Equal(["500 coins"], shown);
        _world.Run(2);
        Assert.Equal(["500 coins", "1 Damage"], shown);
        Assert.False(MainMenu.Instance!.UIEnabled);
        _world.Run(0.4f);
        Assert.True(MainMenu.Instance.UIEnabled);
    }

    [Fact]
    public void Whoever_keeps_the_shop_open_gets_the_next_offer_when_the_time_of_a_bought_one_is_over()
    {
        OpenMenu();
        var offer = Offer(new ShopOffer(ShopOfferType.Coin, 200));
        offer.OnBuy(true);
        // Moves the time of the offer back so that three seconds of its term remain. After one
        // second the bought offer still stands, and after five the next one, with index 1, has
        // taken its place.
        GamePrefs.OfferTime = Helper.CurrentTime() - TimeSpan.FromSeconds(ShopMiscConfig.DailyRewardSec - 3);
        offer.UpdateOffer();
        _world.Run(1);
        Assert.Equal(1, GamePrefs.OfferState);
        _world.Run(4);
        Assert.Equal((-1, 1), (GamePrefs.OfferState, GamePrefs.HardOfferIndex));
    }

    [Fact]
    public void A_day_through_which_the_machine_slept_in_the_menu_brings_gift_offer_and_chest()
    {
        var evening = Helper.CurrentTime();
        (GamePrefs.VideoRewardRemain, GamePrefs.CurrentDailyRewardIndex, GamePrefs.DailyRewardTime) = (0, 0, evening);
        GamePrefs.MissionChestCount = 0;
        OpenMenuWithMission();
        Assert.False(Collect().Active);
        // The clock jumps a whole day between two frames, as it does for a machine that slept, so
        // the menu cannot rely on having counted the seconds itself.
        Device.Now += TimeSpan.FromDays(1);
        _world.Run(2);
        // An offer time later than one day after the evening can only have been set after the
        // jump, so the offer was renewed.
        Assert.True(Collect().Active && GamePrefs.OfferTime > evening.AddDays(1));
        Assert.Equal(1, GamePrefs.MissionChestCount);

        static Node Collect() => Scenes.Find<ShopDailyRewardButton>()!.Node.Child("_collectRoot")!;
    }

    [Fact]
    public void A_clock_that_is_set_back_makes_nobody_wait_longer_for_a_chest()
    {
        GamePrefs.MissionChestCount = 0;
        OpenMenuWithMission();
        var wait = Scenes.Find<MissionChest>()!.Node.Below<TimeCountdown>()!;
        var before = wait.RemainingTime;
        Device.Now -= TimeSpan.FromDays(3);
        _world.Run(2);
        // Only the two seconds that were really played may be taken off the wait; the three days
        // by which the clock went back must not be added.
        Assert.Equal(before - 2, wait.RemainingTime, 0.1f);
    }

    /// <summary>
    /// The rows give the number of clicks, the seconds between them and how many pixels the pointer
    /// trembles, so that slow, fast and shaky clicking is tried.
    /// </summary>
    [Theory]
    [InlineData(4, 0.4f)]
    [InlineData(2, 0.75f)]
    [InlineData(6, 1.1f)]
    [InlineData(6, 1.6f)]
    [InlineData(6, 1, 3)]
    public void Further_clicks_on_a_pack_that_is_too_dear_buy_nothing_that_has_come_to_its_place(int clicks, float pause, int tremor = 0)
    {
        (GamePrefs.Coin, GamePrefs.Gem) = (20000, 0);
        MainMenu.OpenShop = true;
        OpenMenu();
        var shop = Scenes.Find<ShopManager2>()!;
        shop.Node.Below<ScrollViewMultiTouchFix>()!.Position = 0.3f;
        _world.Frame();
        // The first pack sold for gems cannot be paid with none. Its place is measured once, so
        // later clicks hit whatever the shop has moved there, and the 20000 coins would show if
        // that was bought.
        var pack = (Widget)shop.Node.AllBelow<ShopBuyButton>().First(static button => button.BuyData!.Type == BuyType.Gem).Node;
        var place = Camera.Main!.ToPixel(pack.ToWorld(pack.Rectangle.Centre));
        for (var click = 0; click < clicks; click++)
        {
            _world.Press(place);
            _world.Lift();
            // Each pass is one frame at 60 a second, so a pause of 0.4 makes 24. The integer
            // division switches the offset every four frames: with a tremor of 3, frames 0 to 3
            // add 0 and frames 4 to 7 add 3.
            for (var frame = 0; frame < pause * 60; frame++) _world.Drag(place + new Vector2(frame / 4 % 2 * tremor, 0)); // pixels, to and fro
        }
        Assert.Equal(20000, GamePrefs.Coin);
    }

    [Theory]
    [InlineData(0.25f)]
    [InlineData(1)]
    public void Whoever_clicks_away_the_cards_of_his_new_levels_pays_for_stars_only_once(float pause)
    {
        GamePrefs.Gem = 5000;
        OpenMenu();
        MainMenu.Instance!.MainMenuNavigator.FocusShopStar();
        _world.Run(5);
        // A section takes up two children of the list, and its packs hang below the second, hence
        // 2 * n + 1.
        var pack = (Widget)Scenes.Find<SalesPause>()!.Node.Children[2 * ShopManager2.Stars + 1].AllBelow<ShopBuyButton>().Last().Node;
        var place = Camera.Main!.ToPixel(pack.ToWorld(pack.Rectangle.Centre));
        Click();
        var left = GamePrefs.Gem;
        Assert.NotEqual(5000, left);
        // Forty seconds of clicks on the same spot, 160 of them at a pause of 0.25 and 40 at a
        // pause of 1. They may close the cards of new levels but must not reach the pack behind
        // them.
        for (var seconds = 0f; seconds < 40; seconds += pause) Click();
        Assert.Equal((left, 0), (GamePrefs.Gem, PopupBehaviour.PopupCount));

        void Click()
        {
            _world.Press(place);
            _world.Lift();
            _world.Run(pause);
        }
    }

    [Fact]
    public void A_click_on_a_tooltip_closes_it_and_buys_nothing_behind_it_while_wheel_and_finger_still_move_the_list()
    {
        GamePrefs.Gem = 500;
        OpenMenu();
        MainMenu.Instance!.MainMenuNavigator.FocusShopCoin();
        _world.Run(4);
        var price = (Widget)Scenes.Find<SalesPause>()!.Node.Children[2 * ShopManager2.Coins + 1].Below<ShopBuyButton>()!.Node;
        // The tooltip needs something to explain: a thin widget one and a half heights of the
        // price away from it. As a child of the price it moves along with the list.
        var explained = new Widget("", 0, 1.5f * price.Size.Y, price.Size.X, 10);
        price.Add(explained);
        var tooltip = TooltipPanel.ShowTooltip("", "", explained);
        _world.Run(0.5f);
        var height = price.Position.Y;
        Input.Move(Input.Mouse, Place());
        Input.Turn(1);
        _world.Run(0.1f);
        Assert.NotEqual(height, price.Position.Y);
        // The first pass finds the tooltip open and its click only closes it. The second finds it
        // closed with the gems untouched, and its click buys, as the assertion after the loop
        // shows.
        for (var click = 0; click < 2; click++)
        {
            Assert.Equal((500, click == 0), (GamePrefs.Gem, tooltip.Node.Scale.X > 0));
            _world.Press(Place());
            _world.Lift();
            _world.Run(0.5f);
        }
        Assert.NotEqual(500, GamePrefs.Gem);

        TooltipPanel.ShowTooltip("", "", explained);
        _world.Run(0.5f);
        height = price.Position.Y;
        _world.Press(Place());
        _world.Run(0.5f); // by now it is gone
        // The press that closed the tooltip is still held, and the same finger must be able to go
        // on and drag the list.
        _world.Drag(Place() + new Vector2(0, 100), 5);
        _world.Lift();
        Assert.NotEqual(height, price.Position.Y);

        // Worked out anew at each call, because the price moves when the list is scrolled.
        Vector2 Place() => Camera.Main!.ToPixel(price.ToWorld(price.Rectangle.Centre));
    }

    /// <summary>
    /// The pauses are seconds before each tap. After 1.5 seconds a single tap must buy; with two
    /// pauses of 0.8 the first may come too early, but the second, after 1.6, must not be held up
    /// by it.
    /// </summary>
    [Theory]
    [InlineData(1.5f)]
    [InlineData(0.8f, 0.8f)]
    public void Whoever_taps_a_pack_to_which_the_shop_has_led_gets_it_also_if_he_was_too_early_at_first(params float[] pauses)
    {
        (GamePrefs.Coin, GamePrefs.Gem) = (0, 500);
        OpenMenu();
        var navigator = MainMenu.Instance!.MainMenuNavigator;
        navigator.FocusShopCoin();
        _world.Run(4);
        var pack = (Widget)Scenes.Find<ShopManager2>()!.Node.AllBelow<ShopBuyButton>().First(static button => button.BuyData!.Type == BuyType.Gem).Node;
        // Measured on a first visit, so that the second visit can be tapped without waiting for
        // the list to come to rest.
        var place = Camera.Main!.ToPixel(pack.ToWorld(pack.Rectangle.Centre));
        navigator.FocusPage(MainMenu.MapPage);
        _world.Press(new Vector2(960, 20));
        _world.Lift();
        _world.Run(1);
        navigator.FocusShopCoin();
        foreach (var pause in pauses)
        {
            _world.Run(pause);
            _world.Press(place);
            _world.Lift();
        }
        Assert.NotEqual(500, GamePrefs.Gem);
    }

    /// <summary>
    /// The last three numbers are the low, normal and high counts before the player has looked. At
    /// level 3 with 900 coins they are 2, 4 and 2, and after PointOutSkills 2, 0 and 0: low news
    /// stays, the rest is settled.
    /// </summary>
    [Theory]
    [InlineData(PlayerType.Alex, 1, 0, 2, 0, 0)]
    [InlineData(PlayerType.Alex, 1, 300, 2, 1, 0)]
    [InlineData(PlayerType.Alex, 3, 0, 2, 0, 2)]
    [InlineData(PlayerType.Alex, 3, 900, 2, 4, 2)]
    public void Skills_are_news_once_they_can_be_had_until_the_player_has_seen_them(PlayerType hero, int level, int coins, int low, int normal, int high)
    {
        (GamePrefs.Coin, GamePrefs.PlayerLevel) = (coins, level);
        ShopNotificationManager.UpdateCharacter(hero);
        ShopNotificationManager.Update();
        Assert.Equal((low, normal, high), Counts());
        ShopNotificationManager.PointOutSkills();
        ShopNotificationManager.Update();
        Assert.Equal((low, 0, 0), Counts());

        static (int, int, int) Counts() =>
            (ShopNotificationManager.NumNotificationLow, ShopNotificationManager.NumNotificationNormal, ShopNotificationManager.NumNotificationHigh);
    }

    [Fact]
    public void The_badge_of_the_shop_does_not_come_up_again_for_what_was_just_taken_there()
    {
        OpenMenu();
        var tabs = MainMenu.Instance!.MainMenuNavigator.MenuSelectPage;
        var badge = tabs.Node.Below<ShopNotifyIcon>()!.Node;
        Assert.True(badge.ActiveInTree);
        tabs.SelectPage(MainMenu.ShopPage);
        _world.Run(1);
        Scenes.Find<ShopDailyRewardButton>()!.OnClickCollect();
        Offer(new ShopOffer(ShopOfferType.Coin, 200)).OnBuy(true);
        tabs.SelectPage(MainMenu.MapPage);
        // Checked in each frame of the last second and not just at its end, so that even a brief
        // flash of the badge fails the test.
        _world.Framed += () => Assert.False(badge.ActiveInTree);
        _world.Run(1);
    }

    [Fact]
    public void Whoever_falls_can_go_straight_to_the_shop_and_buys_nothing_there_if_he_keeps_clicking()
    {
        (GamePrefs.UnlockShop, GamePrefs.DailyRewardTime) = (2, Helper.CurrentTime());
        Scenes.Load(Stages.NameOf(1, 1));
        _world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 12);
        MainGame.MainPlayer!.OnDie(HDirection.Left);
        // The button may sit below different roots, so the roots are searched again until one has
        // it, for at most 25 seconds.
        _world.RunUntil(static () => Scenes.Roots.Any(static root => root.Below<ShopButton>() != null), 25);
        _world.Run(1);
        var shop = Scenes.Roots.Select(static root => root.Below<ShopButton>()).First(static button => button != null)!;
        Assert.Equal("1", shop.Node.Child("_imgNotification")!.Below<Label>()!.Text); // the offer
        (GamePrefs.Coin, GamePrefs.SpecialSkillLevel) = (20000, 1);
        var place = _world.PixelOf("ShopButton");
        // The first click opens the shop; the others, half a second apart, fall on whatever the
        // shop shows at the same spot.
        for (var click = 0; click < 8; click++)
        {
            _world.Press(place);
            _world.Lift();
            _world.Run(0.5f);
        }
        Assert.Equal(20000, GamePrefs.Coin);
        // A horizontal position of 0 means that the page has slid fully into view, so the clicks
        // did lead to the shop.
        Assert.Equal(0, Scenes.Roots.Select(static root => root.Below<ShopManager2>()).First(static page => page != null)!.Node.Position.X, 0.01f);
    }

    [Fact]
    public void Every_offer_is_handed_over_to_its_end_and_then_the_menu_hears_the_player_again()
    {
        StageDataManager.UnlockToStage(2, 3);
        GamePrefs.SetNewUnlockStage(-1, -1);
        OpenMenu();
        var offer = Scenes.Find<ShopOfferButton>()!;
        // ToArray copies the offers first, because the loop overwrites the first slot of one of
        // the lists it is reading.
        foreach (var combo in ShopHelper.Config.HardOfferCombos.Concat(ShopHelper.Config.OfferCombos).ToArray())
        {
            // Each combo passes through the first slot with index and state set back, so that the
            // button takes it for a fresh offer.
            ShopHelper.Config.HardOfferCombos[0] = combo;
            (GamePrefs.HardOfferIndex, GamePrefs.OfferState) = (0, 0);
            offer.UpdateOffer();
            offer.OnBuy(true);
            for (var i = 0; i < 15; i++)
            {
                _world.Run(1);
                ClosePopups();
            }
            // The message names the first part of the offer, which tells the failing one apart
            // from the others in the loop.
            Assert.True(MainMenu.Instance!.UIEnabled, $"{combo.ShopOffers[0]}");
        }
        Assert.True(PlayerType.Dlex.IsPurchased() && StageDataManager.IsZoneUnlocked(3) && GamePrefs.IsComboOwned(10));
    }
}
