/*
 * Drives the main menu with simulated taps, keys and time, and checks purchases, skill levels,
 * tabs, costumes and the way through the story. The constructor loads the content and defines the
 * scenes, which has to come before any scene is opened. Most tests then call
 * Manager.Instance.Init, open the stage selection through Open or Buy, act on it, and compare
 * GamePrefs or what the widgets show. Init comes after a saved state is put in place wherever a
 * test needs Init to meet that state.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class MenuTests : IDisposable
{
    private readonly World _world = new();

    public MenuTests()
    {
        BuiltContent.Load();
        AllScenes.Define();
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The second of running lets the scene start and settle before a test touches it.
    /// </summary>
    private void Open(string scene)
    {
        Scenes.Load(scene);
        _world.Run(1);
    }

    /// <summary>
    /// Gives enough coins and the highest player level, so that neither money nor a lock stands in
    /// the way, then presses the buy button of the skill on the hero page. It returns after 0.1 s,
    /// while the show of the purchase is still running; callers that need a later moment run on
    /// themselves. First throws if no cell has the skill.
    /// </summary>
    private void Buy(SkillType skill)
    {
        (GamePrefs.Coin, GamePrefs.PlayerLevel) = (9999, Configs.PlayerMaxLevel);
        _world.Frame();
        Open(Constants.StageSelection);
        MainMenu.Instance!.MainMenuNavigator.FocusPage(MainMenu.HeroPage);
        _world.Run(1);
        var cell = Scenes.Find<HeroSelectionSkillManager>()!.Node.AllBelow<HeroSelectionSkillButton>().First(cell => cell.SkillType == skill);
        cell.Node.Below<ShopBuyButton>()!.Node.Get<Button>()!.Fire();
        _world.Run(0.1f);
    }

    /// <summary>
    /// A fresh GameData is written out only to learn its keys, then each value is replaced by the
    /// number. The game version alone keeps its proper value, so the record counts as current and
    /// the odd numbers reach the menu and the stage. Negative, too large and largest possible
    /// values are tried.
    /// </summary>
    [Theory]
    [InlineData(-7)]
    [InlineData(77)]
    [InlineData(int.MaxValue)]
    public void Whatever_number_another_device_has_saved_menu_and_stage_open(int number)
    {
        var record = new KeyValueList();
        KeyValueList.Deserialize(new GameData().Serialize())
            .Traverse((key, _) => record.Add(key, key == Keys.GameVersion ? VersionHandler.LatestVersion : $"{number}"));
        GameDataManager.GameData.Deserialize(record);
        Manager.Instance.Init();
        _world.Frame();
        Open(Constants.StageSelection);
        Open(Stages.NameOf(1, 1));
        Assert.True(MainGame.Active);
    }

    /// <summary>
    /// Escape is held for 0.1 s, once during the opening of the story and once after it. Either way
    /// the first stage has to come within the limit.
    /// </summary>
    [Theory]
    [InlineData(0.2f)] // it is still opening
    [InlineData(1)]
    public void Whenever_Escape_is_pressed_the_story_leads_to_the_first_stage(float seconds)
    {
        Scenes.Load(AllScenes.First);
        _world.RunUntil(static () => Scenes.Current == Constants.Story, 20);
        _world.Run(seconds);
        _world.Hold(KeyCode.Escape, 0.1f);
        _world.RunUntil(static () => Scenes.Current == Stages.NameOf(1, 1), 25);
    }

    [Fact]
    public void Stars_bought_in_the_menu_make_the_hero_stronger_at_once()
    {
        Manager.Instance.Init();
        _world.Frame();
        Open(Constants.StageSelection);
        // Read before the star is added. ExpToNextLevel is exactly enough for level 2, and no
        // frame runs between the purchase and the checks, so the damage must follow at once.
        var damage = PCInfo.DamageInfo.Base;
        PCInfo.AddStar(PCInfo.ExpToNextLevel());
        Assert.Equal(2, PCInfo.Level);
        Assert.True(PCInfo.DamageInfo.Base > damage);
    }

    [Theory]
    [InlineData(SkillType.GroundAttack)]
    [InlineData(SkillType.AirAttack)]
    [InlineData(SkillType.SpecialSkill)]
    [InlineData(SkillType.HoldThrow)]
    [InlineData(SkillType.Shooting)]
    [InlineData(SkillType.DoubleJump)]
    [InlineData(SkillType.RunAttack)]
    public void Whoever_buys_a_skill_has_that_one_raised_and_no_other(SkillType skill)
    {
        Manager.Instance.Init();
        // Taken before the purchase. Raising the bought skill by one in this copy gives the
        // expected state, and comparing whole dictionaries also shows any other skill that has
        // changed.
        var before = Levels();
        Buy(skill);
        before[skill]++;
        Assert.Equal(before, Levels());

        static Dictionary<SkillType, int> Levels() => Enum.GetValues<SkillType>().ToDictionary(static type => type, static type => type.GetLevel());
    }

    /// <summary>
    /// Buy pays for level 2 and the clicks go on until level 3, at most 40 of them so that the loop
    /// ends in any case. Prices are indexed from 0, so level 2 costs prices[1] and level 3 costs
    /// prices[2]. A level paid twice or at the wrong price would leave another sum.
    /// </summary>
    [Fact]
    public void However_fast_he_clicks_each_level_of_a_skill_has_its_own_price()
    {
        Manager.Instance.Init();
        Buy(SkillType.GroundAttack);
        for (var click = 0; click < 40 && GamePrefs.GroundAttackLevel < 3; click++)
        {
            _world.Tap("ShopSkillButton/_buttonRoot");
            _world.Run(0.1f);
        }
        var prices = ShopConfig.Instance.SkillConfig.GroundAttacks;
        Assert.Equal(9999 - prices[1].BuyData.Coin - prices[2].BuyData.Coin, GamePrefs.Coin);
    }

    [Fact]
    public void Whoever_looks_at_another_hero_while_a_bought_skill_flies_home_finds_no_price_there()
    {
        Manager.Instance.Init();
        Buy(SkillType.GroundAttack);
        // Long enough for the show to be under way; Escape then closes it. The loop after it taps
        // the other hero until no popup is left, so the choice falls on the earliest moment at
        // which it can be made.
        _world.Run(2.5f);
        _world.Hold(KeyCode.Escape, 0.1f);
        while (PopupBehaviour.PopupCount > 0) _world.Tap(nameof(PlayerType.Clex));
        Assert.Equal(PlayerType.Clex, Scenes.Find<HeroSelectionSelectHero>()!.PlayerType);
        // The first skill cell now belongs to the other hero, so no buy button of the skill bought
        // before may have landed in it.
        Assert.Null(Scenes.Find<HeroSelectionSkillManager>()!.Node.Below<HeroSelectionSkillButton>()!.Node.Below<ShopBuyButton>());
    }

    [Fact]
    public void A_skill_counts_for_the_mission_once_it_is_paid_and_the_banner_comes_after_the_show()
    {
        StageDataManager.UnlockToStage(1, 3);
        // A mission that asks for skill upgrades, written before Init. The field d holds its
        // progress: it starts at 0 and must be 1 after the one purchase.
        GamePrefs.MissionJson = $"[id:3,a:{(int)MissionAction.Misc},b:{(int)MiscTarget.UpgradeSkill},c:2,d:0,e:0]";
        Manager.Instance.Init();
        Buy(SkillType.GroundAttack);
        _world.Run(3);
        Assert.Contains("d:1,", GamePrefs.MissionJson);
        // The popup of the purchase is still open here, so the banner has to wait. It may appear
        // only once Escape has closed the popup.
        Assert.False(MissionNotification.Instance!.Showing);
        _world.Hold(KeyCode.Escape, 0.1f);
        _world.Run(1);
        Assert.Equal((0, true), (PopupBehaviour.PopupCount, MissionNotification.Instance.Showing));
    }

    /// <summary>
    /// The level is written straight into GamePrefs, and a single frame must be enough for the open
    /// page to follow.
    /// </summary>
    [Fact]
    public void A_level_gained_in_the_menu_puts_prices_on_the_skills_that_it_opens()
    {
        Manager.Instance.Init();
        _world.Frame();
        Open(Constants.StageSelection);
        Assert.True(Locks() > 0);
        GamePrefs.PlayerLevel = Configs.PlayerMaxLevel;
        _world.Frame();
        Assert.Equal(0, Locks());

        // A cell counts as locked if it has a ButtonShake below it.
        static int Locks() => Scenes.Find<HeroSelectionSkillManager>()!.Node.AllBelow<HeroSelectionSkillButton>()
            .Count(static cell => cell.Node.Below<ButtonShake>() != null);
    }

    [Fact]
    public void Below_the_hero_stands_what_he_lacks_what_his_best_skill_does_and_that_a_better_gun_hurts_more()
    {
        Manager.Instance.Init();
        GamePrefs.SpecialSkillLevel = 3;
        Open(Constants.StageSelection);
        MainMenu.Instance!.MainMenuNavigator.FocusPage(MainMenu.HeroPage);
        _world.Run(1);
        var panel = Scenes.Find<HeroSelectionInspector>()!;
        // For a costume that is not owned, both the damage and the ammunition must read Locked,
        // whichever it is.
        foreach (var hat in Enum.GetValues<CostumeType>())
        {
            panel.InspectCostumeHat((int)hat);
            Assert.Equal(("Locked", "Locked"), (Number(ShopInspectorStatsType.GunDamage), Number(ShopInspectorStatsType.Ammo)));
        }
        panel.InspectSkill(PlayerType.Alex, SkillType.SpecialSkill, 5);
        Assert.Equal("Clear", Number(ShopInspectorStatsType.Combo));
        var damages = Enumerable.Range(1, SkillType.Shooting.GetMaxLevel()).Select(DamageOf).ToArray();
        // Sorting and removing doubles leaves the list as it was only if it rises strictly. With
        // 10, 10, 12 the result would be 10, 12, and the test would fail.
        Assert.Equal(damages.Order().Distinct(), damages);

        // The panel is asked again after the level is set, since it shows the numbers of the last
        // inspection. Parsing also fails if the row holds a word instead of a number.
        int DamageOf(int gun)
        {
            GamePrefs.ShootingAttackLevel = gun;
            panel.InspectCharacter(PlayerType.Alex);
            return int.Parse(Number(ShopInspectorStatsType.GunDamage));
        }

        // Finds the row by the title in its first label, then reads the base number beside it.
        string Number(ShopInspectorStatsType type) => panel.Node.AllBelow<ShopInspectorStats>()
            .First(row => row.Node.Below<Label>()!.Text == ShopConfig.Instance.GetInspectorData(type).Title).Node.Child("Numbers/_txtBase")!.Get<Label>()!.Text;
    }

    /// <summary>
    /// No time passes between the two taps, so the second falls into the move that the first began;
    /// in the first case it hits the same tab again. The tab must be chosen at once, and after a
    /// second the map icon must be back at its plain size.
    /// </summary>
    [Theory]
    [InlineData("ShopPage")]
    [InlineData("HeroPage")]
    public void A_tab_stays_chosen_on_the_way_to_its_page_however_fast_he_clicks(string first)
    {
        Manager.Instance.Init();
        _world.Frame();
        Open(Constants.StageSelection);
        _world.Tap($"TabRow/{first}");
        _world.Tap("TabRow/ShopPage");
        var tabs = Scenes.Find<MainMenuSelectPage>()!;
        Assert.Equal(MainMenu.ShopPage, tabs.CurrentPage);
        _world.Run(1);
        Assert.Equal(Vector2.One, tabs.Node.Child("Menu/TabRow/MapPage/Icon")!.Scale);
    }

    [Fact]
    public void Whoever_drags_the_next_page_in_while_the_shop_still_leads_to_the_stars_finds_its_tab_chosen()
    {
        Manager.Instance.Init();
        _world.Frame();
        Open(Constants.StageSelection);
        MainMenu.Instance!.MainMenuNavigator.FocusShopStar();
        // Half a second in, the shop is still moving to the stars. The drag to the left then pulls
        // in the hero page, and the tabs have to follow the page and not the move that was cut
        // short.
        _world.Run(0.5f);
        _world.Press(new Vector2(155, 215));
        _world.Drag(new(0, 215), 3);
        _world.Lift();
        _world.Run(1);
        Assert.Equal(MainMenu.HeroPage, Scenes.Find<MainMenuSelectPage>()!.CurrentPage);
    }

    /// <summary>
    /// Moves the pointer onto the middle of each visible, clickable button and checks that what
    /// lies under it belongs to that button. Nothing under the pointer gives null, which fails as
    /// well.
    /// </summary>
    [Theory]
    [InlineData(MainMenu.ShopPage)]
    [InlineData(MainMenu.HeroPage)]
    [InlineData(MainMenu.MapPage)]
    public void Every_button_that_is_seen_takes_what_is_pressed_in_its_middle(int page)
    {
        Manager.Instance.Init();
        _world.Frame();
        Open(Constants.StageSelection);
        MainMenu.Instance!.MainMenuNavigator.FocusPage(page);
        _world.Run(1);
        var seen = Scenes.Roots.SelectMany(static root => root.AllBelow<Button>()).Where(static button => button.IsClickable && IsSeen((Widget)button.Node));
        // The query is lazy; the array fixes the buttons before the pointer moves and might change
        // what is clickable.
        foreach (var button in seen.ToArray())
        {
            _world.Drag(Camera.Main!.ToPixel(Middle(button.Node)));
            Assert.True(Input.Pointers[0].Over?.IsBelow(button.Node), $"{button.Node}");
        }

        static Vector2 Middle(Node node) => ((Widget)node).ToWorld(((Widget)node).Rectangle.Centre);

        // A button may lie in nested lists that each cut off what is outside, so its middle must
        // be inside every one of them and also on the screen. The walk goes on from the parent of
        // a list, so as not to find the same list again.
        static bool IsSeen(Widget widget)
        {
            for (var list = widget.Above<ScrollView>(); list != null; list = list.Node.Parent?.Above<ScrollView>())
                if (!list.Widget.Rectangle.Holds(list.Widget.ToLocal(Middle(widget)))) return false;
            var pixel = Camera.Main!.ToPixel(Middle(widget));
            return pixel.X > 0 && pixel.X < Screen.Size.X && pixel.Y > 0 && pixel.Y < Screen.Size.Y;
        }
    }

    [Fact]
    public void A_costume_from_the_shop_is_worn_and_shown_in_its_list()
    {
        Manager.Instance.Init();
        _world.Frame();
        Open(Constants.StageSelection);
        var isDone = false;
        // The callback belongs to the end of the whole show: it must still be waiting after the
        // costume is worn, and run only after Escape has closed the popup.
        MainMenu.Instance!.MainMenuNavigator.FocusAndBuyCostume((int)CostumeType.Panda, () => isDone = true);
        _world.Run(5);
        Assert.Equal((int)CostumeType.Panda, GamePrefs.PlayerHatIndex);
        var cell = Scenes.Find<HeroSelectionCostumeManager>()!.GetButton(HeroSelectionCostumeManager.Type.Combo, (int)CostumeType.Panda);
        var list = cell.Node.Above<ScrollViewMultiTouchFix>()!.Widget;
        // The cell must lie within the visible part of its list, so the list has to have scrolled
        // to it.
        Assert.True(list.Rectangle.Holds(list.ToLocal(new(cell.Node.Position.X, cell.Node.Position.Y))));

        Assert.False(isDone);
        _world.Hold(KeyCode.Escape, 0.1f);
        _world.Run(3);
        Assert.True(isDone);
    }

    [Fact]
    public void Further_clicks_on_a_costume_that_was_bought_buy_no_other_that_has_come_to_its_place()
    {
        Manager.Instance.Init();
        GamePrefs.Coin = 20000;
        Open(Constants.StageSelection);
        MainMenu.Instance!.MainMenuNavigator.FocusPage(MainMenu.HeroPage);
        MainMenu.Instance.MainMenuNavigator.HeroSelectTab.SelectTab(HeroSelectionSelectTab.Tab.Costume);
        _world.Run(1);
        var hat = Scenes.Find<HeroSelectionCostumeManager>()!.GetButton(HeroSelectionCostumeManager.Type.Hat, (int)Configs.CostumeOrder[4]);
        var button = hat.Node.Below<ShopBuyButton>()!;
        // Price and place are taken before the first click, because the button changes with the
        // purchase.
        var (price, widget) = (button.BuyData!.Coin, (Widget)button.Node);
        var place = Camera.Main!.ToPixel(widget.ToWorld(widget.Rectangle.Centre));
        // Twelve clicks in six seconds hit the same pixel while the list rearranges itself. Only
        // one price may be missing at the end.
        for (var click = 0; click < 12; click++)
        {
            _world.Press(place);
            _world.Lift();
            _world.Run(0.5f);
        }
        Assert.Equal(20000 - price, GamePrefs.Coin);
    }
}
