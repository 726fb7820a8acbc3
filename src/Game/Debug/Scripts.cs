/*
 * Plays the game from code: scripts press keys, tap buttons by name, let time pass through World
 * and keep pictures of what is seen. All maps a name to its script. Fighting scripts go in through
 * Enter or EnterArena, menu scripts load the selection scene and turn to a page, and a few define
 * a scene of their own. GamePrefs is static and shared, so what a stage or page should show is
 * mostly written before its scene loads. The rhino, gorilla and cat fights look at the positions
 * anew in each round and choose one short action, with Strike in common.
 */
namespace WildFive;

/// <summary>Short games that play themselves: in a test without a window, or in one with <c>--play Name</c>.</summary>
public static class Scripts
{
    /// <summary>
    /// The keys come from nameof, so a renamed method changes the name it is started by. For Win
    /// the delegate type picks the public overload that takes just a World. Lookup is
    /// case-sensitive.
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
        // The scene's name is not enough: the transition must be over as well, or the picture
        // would show it half covered.
        world.RunUntil(static () => Scenes.Current == Constants.Story && !TransitionManager.IsRunning, 20);
        world.KeepPicture("story-1.png");
        world.Run(7);
        world.KeepPicture("story-2.png");
        world.Tap("_btnSkip");
        world.RunUntil(static () => Scenes.Current == Stages.NameOf(1, 1) && !TransitionManager.IsRunning, 5);
        world.Run(3);
        world.KeepPicture("truck.png");
        // Here Instance must already exist; the wait above has made sure that the stage is the
        // current scene.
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
        // The manager comes first, and the current stage is written before its scene is loaded, so
        // that the loading scene finds the right zone and stage in GamePrefs.
        Manager.Instance.Init();
        GamePrefs.SetCurrentStage(zone, stage);
        Scenes.Load(Stages.NameOf(zone, stage));
        world.Run(0.1f); // until then the stage before is still there
        // The pattern also fails on a null Instance, so the wait covers the time before the
        // interface exists.
        world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 12);
    }

    /// <summary>Alex shows what he can do.</summary>
    public static void Fight(World world)
    {
        Enter(world, 1, 1);
        world.KeepPicture("fight-0.png");
        world.Press(KeyCode.Right);
        // Measures the gap from the hero's right edge to the enemy's left edge: 5.3 against 5.0
        // gives 0.3 and ends the run. Enemies that overlap him or stand behind him give a negative
        // gap and count too.
        world.RunUntil(static () => MainGame.GetEnemiesInScreen().Exists(static enemy => enemy.ColliderLeft - MainGame.MainPlayer!.ColliderRight < 0.4f), 5);
        world.KeepPicture("fight-run.png");
        world.Release(KeyCode.Right);
        // One strike takes 0.05 + 0.1 + 0.15 = 0.3 s, with the picture at its middle; these pauses
        // set the rhythm of the four strikes.
        for (var hit = 1; hit <= 4; hit++)
        {
            world.Hold(KeyCode.J, 0.05f);
            world.Run(0.1f);
            world.KeepPicture($"fight-hit{hit}.png");
            world.Run(0.15f);
        }
        world.Run(0.5f);
        world.Hold(KeyCode.Space, 0.25f);
        world.KeepPicture("fight-jump.png");
        world.Hold(KeyCode.Space, 0.1f);
        world.KeepPicture("fight-double.png");
        world.Hold(KeyCode.J, 0.1f);
        world.KeepPicture("fight-air.png");
        world.Run(0.5f);
        world.Hold(KeyCode.Return, 0.1f);
        world.Run(0.4f);
        world.KeepPicture("fight-skill.png");
        world.Run(1);
    }

    /// <summary>Runs through the first stage; whoever comes near falls.</summary>
    public static void Win(World world) => Win(world, 1);

    public static void WinSecond(World world) => Win(world, 2);

    private static void Win(World world, int stage)
    {
        Enter(world, 1, stage);
        // The hero is fetched once, after Enter, because before it there may be no player. lastX
        // begins at 0, so the first comparison is with the origin and not with his starting place.
        var (hero, lastX) = (MainGame.MainPlayer!, 0f);
        // Gives up after 90 s of running. The short jumps inside the loop are not counted in time,
        // so the whole may last longer.
        for (var time = 0f; time < 90 && !MainGame.Instance!.IsFinished; time += 0.1f)
        {
            world.Press(KeyCode.Right);
            world.Run(0.1f);
            // Less than 0.1 gained in a step, while he stands on the ground, means that something
            // blocks the way, so he hops. In the air he is left alone, since a jump may well rise
            // without moving on.
            if (hero.IsGround && hero.Node.Position.X - lastX < 0.1f) world.Hold(KeyCode.Space, 0.05f);
            lastX = hero.Node.Position.X;
            // Goes over a copy, because a blow of 1000 can kill and so change the list of enemies
            // while it is being read.
            foreach (var enemy in MainGame.GetEnemiesInScreen().ToArray()) enemy.OnDamaged(hero, 1000, 0, HDirection.Right);
        }
        world.Release(KeyCode.Right);
        world.Run(3);
        world.KeepPicture("win-1clear.png");
        // The win screen is awaited before its pictures begin; the loop below then keeps eight of
        // them, a second apart.
        world.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 12);
        for (var moment = 2; moment <= 9; moment++)
        {
            world.Run(1);
            world.KeepPicture($"win-{moment}.png");
        }
        // Rewards may open popups over the win screen. At most three are closed, with 3 s for each
        // to go and the next to come, and none when the count is already zero.
        for (var tap = 0; tap < 3 && PopupBehaviour.PopupCount > 0; tap++)
        {
            world.Press(KeyCode.Escape);
            world.Run(0.1f);
            world.Release(KeyCode.Escape);
            world.Run(3);
        }
        // The bottom part holds back until it is active in the tree, and the button for the next
        // stage is tapped after that. WinGameUI must still exist here, or the lookup fails on
        // null.
        world.RunUntil(static () => Scenes.Find<WinGameUI>()!.Node.Child("_bottomUI") is { ActiveInTree: true }, 15);
        world.Run(1);
        world.KeepPicture("win-end.png");
        world.Tap("_btnNextStage");
        world.RunUntil(static () => Scenes.Current == Constants.StageSelection && !TransitionManager.IsRunning, 5);
        world.KeepPicture("win-map.png");
    }

    /// <summary>Falls, comes back for gems, falls again, and gives up.</summary>
    public static void Lose(World world)
    {
        // Set before the stage begins, so that the revival tapped later can be paid for.
        GamePrefs.Gem = 30;
        Enter(world, 1, 1);
        MainGame.MainPlayer!.OnDie(HDirection.Left);
        world.RunUntil(static () => Scenes.Find<LoseGameUI>() != null, 8);
        world.Run(0.4f);
        world.KeepPicture("lose-1.png");
        world.Run(2);
        world.KeepPicture("lose-2.png");
        world.Tap("_btnPurchaseRevive");
        // Holds for a living player only, so both a dead one and a missing one keep the script
        // waiting.
        world.RunUntil(static () => MainGame.MainPlayer is { Died: false }, 4);
        world.Run(0.5f);
        world.KeepPicture("lose-3revived.png");
        // Immortality is set to zero first, so that none left over from the revival stands in the
        // way of the second death.
        MainGame.MainPlayer!.SetImmortal(0);
        MainGame.MainPlayer.OnDie(HDirection.Left);
        world.RunUntil(static () => Scenes.Find<LoseGameUI>() != null, 8);
        // Nothing is tapped this time: the 13 s run out by themselves, and the last picture shows
        // what the screen makes of that.
        world.Run(13);
        world.KeepPicture("lose-4.png");
    }

    /// <summary>Each of the five strikes, dashes, throws, shoots and lets his skill loose.</summary>
    public static void Heroes(World world)
    {
        (GamePrefs.RunAttackLevel, GamePrefs.HoldThrowLevel, GamePrefs.ShootingAttackLevel, GamePrefs.SpecialSkillLevel, GamePrefs.DoubleJumpLevel) = (2, 2, 3, 4, 2);
        foreach (var type in Enum.GetValues<PlayerType>())
        {
            // The enumeration may hold negative values, which are no heroes to play; they are
            // passed over here and in Skills.
            if (type < 0) continue;
            // Written before Enter, so that the stage is loaded with this hero. The levels set
            // above the loop hold for all of them.
            GamePrefs.PlayerType = type;
            Enter(world, 1, 1);
            void Keep(string what) => world.KeepPicture($"{type}-{what}.png");
            world.Press(KeyCode.Right);
            world.RunUntil(static () => MainGame.GetEnemiesInScreen().Exists(static enemy => enemy.ColliderLeft - MainGame.MainPlayer!.ColliderRight < 0.2f), 5);
            world.Run(0.25f);
            Keep("1hold");
            // Right is let go for 0.05 s and pressed again for as long, so the game sees a second,
            // separate press and not one long one.
            world.Release(KeyCode.Right);
            world.Run(0.05f);
            world.Hold(KeyCode.Right, 0.05f);
            world.Run(0.3f);
            Keep("2throw");
            world.Run(1.5f);
            for (var hit = 0; hit < 5; hit++)
            {
                world.Hold(KeyCode.J, 0.05f);
                world.Run(0.12f);
                // Of five strikes the first and the fourth are kept: hit 0 becomes "3hit1" and hit
                // 3 becomes "3hit4".
                if (hit is 0 or 3) Keep($"3hit{hit + 1}");
                world.Run(0.2f);
            }
            world.Run(0.5f);
            // With ammunition in hand the same key J gives the shot; the count goes back to 0
            // afterwards, so that the next steps start without it.
            MainGame.MainPlayer!.Ammo = 10;
            world.Hold(KeyCode.J, 0.05f);
            world.Run(0.1f);
            Keep("4shot");
            MainGame.MainPlayer.Ammo = 0;
            world.Run(0.6f);
            world.Hold(KeyCode.Return, 0.05f);
            for (var moment = 1; moment <= 6; moment++)
            {
                world.Run(0.5f);
                // Time runs on for all six moments, 3 s in sum, but for Alex the pictures after
                // the second are left out.
                if (type != PlayerType.Alex || moment < 3) Keep($"5skill{moment}");
            }
            world.Run(0.5f);
        }
    }

    /// <summary>A player who has won four stages looks around in the menu.</summary>
    public static void Map(World world)
    {
        // Manager.Init is not called here: the script lets the game start by itself and waits
        // until the story is on the screen.
        world.RunUntil(static () => Scenes.Current == Constants.Story && !TransitionManager.IsRunning, 20);
        StageDataManager.UnlockToStage(1, 4);
        // Stage 3 gets the value 3, which has two bits set, and the others get 7, which has three,
        // so the map shows a stage with a star missing among full ones.
        for (var stage = 1; stage <= 4; stage++) StageDataManager.SetStar(1, stage, (StarFlag)(stage == 3 ? 3 : 7));
        // Comes after the stars, and opens stage 5, the one that is entered at the end.
        StageDataManager.UnlockNextStage();
        (GamePrefs.Coin, GamePrefs.Gem, GamePrefs.TotalBoosterDamage, GamePrefs.TotalBoosterShield) = (1250, 36, 2, 1);
        TransitionManager.LoadStageSelection();
        world.RunUntil(static () => Scenes.Current == Constants.StageSelection && !TransitionManager.IsRunning, 5);
        world.Run(0.7f);
        world.KeepPicture("map-1.png");
        world.Run(3);
        world.KeepPicture("map-2.png");
        world.Tap("_unlockZoneNotify");
        world.Run(1);
        world.KeepPicture("map-3.png");
        MainMenu.Instance!.MainMenuNavigator.FocusPage(MainMenu.ShopPage);
        world.Run(1.5f);
        world.KeepPicture("shop.png");
        MainMenu.Instance.MainMenuNavigator.FocusPage(MainMenu.HeroPage);
        world.Run(1.5f);
        world.KeepPicture("heroes-1.png");
        world.Tap("Costume");
        world.Run(1);
        world.KeepPicture("heroes-2.png");
        world.Tap("Clex");
        world.Run(1);
        world.KeepPicture("heroes-3.png");
        MainMenu.Instance.MainMenuNavigator.FocusPage(MainMenu.MapPage);
        Scenes.Find<StageSelectionZoneManager>()!.MoveToZone(1);
        world.Run(1);
        // Counts down so that zone 1 comes last. Its menu is the one that stays open, and the tap
        // on _btnContinue below needs it to reach stage 5 of zone 1.
        for (var zone = Configs.ZoneCount; zone > 0; zone--)
        {
            var menu = StageMenu.Construct(GameManager.MainCanvas!.Node, zone, 5);
            world.Run(1);
            world.KeepPicture($"map-menu{zone}.png");
            if (zone > 1) menu!.Close();
            world.Run(0.5f);
        }
        world.Tap("_btnContinue");
        world.RunUntil(static () => Scenes.Current == Stages.NameOf(1, 5), 5);
    }

    /// <summary>Tries on a hat, buys a skill, and then a hero.</summary>
    public static void HeroPage(World world)
    {
        Manager.Instance.Init();
        (GamePrefs.Coin, GamePrefs.Gem) = (5000, 50);
        Scenes.Load(Constants.StageSelection);
        world.Run(1);
        MainMenu.Instance!.MainMenuNavigator.FocusPage(MainMenu.HeroPage);
        world.Run(1);
        world.KeepPicture("page-1.png");
        world.Tap("Costume");
        world.Run(0.5f);
        world.KeepPicture("page-2costumes.png");
        world.Tap("Shirts");
        world.Run(1.5f);
        world.KeepPicture("page-3shirts.png");
        world.Tap("Hats");
        world.Run(1.5f);
        // The button is fired directly, because it is found by its type and costume and not by a
        // name that Tap could look for.
        Scenes.Find<HeroSelectionCostumeManager>()!.GetButton(HeroSelectionCostumeManager.Type.Hat, (int)CostumeType.Panda).Node.Get<Button>()!.Fire();
        world.Run(0.5f);
        world.KeepPicture("page-4hat.png");
        world.Tap("Skill");
        world.Run(0.3f);
        // Takes the first skill button found below the manager; the purchase goes through the buy
        // button inside that same cell.
        var cell = Scenes.Find<HeroSelectionSkillManager>()!.Node.Below<HeroSelectionSkillButton>()!;
        cell.Node.Below<ShopBuyButton>()!.Node.Get<Button>()!.Fire();
        for (var moment = 1; moment <= 6; moment++)
        {
            world.Run(0.5f);
            world.KeepPicture($"page-5buy{moment}.png");
        }
        // Pressed and released with 0.1 s between, so that a frame can see the key down; the 2 s
        // after it leave time for what was open to close.
        world.Press(KeyCode.Escape);
        world.Run(0.1f);
        world.Release(KeyCode.Escape);
        world.Run(2);
        world.Tap("_buttonRight");
        world.Run(0.5f);
        world.KeepPicture("page-6levels.png");
        world.Tap("Elex");
        world.Run(0.5f);
        world.KeepPicture("page-7price.png");
        // The parent is named too, which tells this _buttonRoot from others that bear the same
        // name.
        world.Tap("HeroPage/_buttonRoot");
        for (var moment = 1; moment <= 12; moment++)
        {
            world.Run(0.4f);
            world.KeepPicture($"page-8unlock{moment:00}.png");
        }
    }

    /// <summary>The hero page shows every skill of every hero.</summary>
    public static void Skills(World world)
    {
        Manager.Instance.Init();
        Scenes.Load(Constants.StageSelection);
        world.Run(1);
        MainMenu.Instance!.MainMenuNavigator.FocusPage(MainMenu.HeroPage);
        world.Run(1);
        foreach (var type in Enum.GetValues<PlayerType>())
        {
            if (type < 0) continue;
            world.Tap($"{type}");
            world.Run(0.5f);
            // The cells are looked up again after each tap on a hero, so that the list belongs to
            // the hero who is now selected.
            foreach (var cell in Scenes.Find<HeroSelectionSkillManager>()!.Node.AllBelow<HeroSelectionSkillButton>())
            {
                cell.Node.Get<Button>()!.Fire();
                // A lead of 0.9 s before the first picture: the six then fall at 1.3 to 3.3 s
                // after the press.
                world.Run(0.9f);
                for (var moment = 1; moment <= 6; moment++)
                {
                    world.Run(0.4f);
                    world.KeepPicture($"{type}-{cell.SkillType}-{moment}.png");
                }
            }
        }
    }

    /// <summary>Takes the gift of the day, buys what there is, and watches one offer after the other.</summary>
    public static void Shop(World world)
    {
        Manager.Instance.Init();
        // Written before the scene is loaded, so that the shop is built for a player who has come
        // as far as zone 2.
        StageDataManager.UnlockToStage(2, 3);
        (GamePrefs.Coin, GamePrefs.Gem) = (2500, 400);
        Scenes.Load(Constants.StageSelection);
        world.Run(2);
        MainMenu.Instance!.MainMenuNavigator.FocusPage(MainMenu.ShopPage);
        world.Run(1.5f);
        world.KeepPicture("shop-1.png");
        world.Tap("Collect");
        world.Run(0.6f);
        world.KeepPicture("shop-2gift.png");
        world.Run(1.5f);
        var offer = Scenes.Find<ShopOfferButton>()!;
        // One counter serves both lists. With three hard offers, i = 2 gives the indices 2 and -1,
        // the last hard offer; i = 3 gives 3 and 0, so the hard index is past its end and the
        // other list begins.
        for (var i = 0; i < ShopHelper.Config.HardOfferCombos.Length + ShopHelper.Config.OfferCombos.Length; i++)
        {
            (GamePrefs.HardOfferIndex, GamePrefs.OfferIndex) = (i, i - ShopHelper.Config.HardOfferCombos.Length);
            offer.UpdateOffer();
            world.Run(0.7f);
            world.KeepPicture($"shop-3offer{i}.png");
        }
        GamePrefs.HardOfferIndex = 1;
        // The indices are plain properties that broadcast nothing, so the button must be told to
        // read them again.
        offer.UpdateOffer();
        world.Run(0.3f);
        world.Tap(nameof(ShopOfferButton));
        world.Run(0.8f);
        world.KeepPicture("shop-4confirm.png");
        world.Tap("_shopBuyButton");
        world.Run(4);
        world.KeepPicture("shop-5levelup.png");
        // Popups can lie on one another, so Escape is repeated until the count is zero. The loop
        // has no other way out, so each popup must answer to the key.
        while (PopupBehaviour.PopupCount > 0)
        {
            world.Hold(KeyCode.Escape, 0.1f);
            world.Run(1);
        }
        for (var i = 0; i < 5; i++)
        {
            world.Run(0.7f);
            world.KeepPicture($"shop-6bought{i}.png");
        }
        world.Run(1);
        world.Tap(nameof(ShopOfferButton));
        world.Run(0.4f);
        world.KeepPicture("shop-7soon.png");
        foreach (var group in new[] { ShopManager2.Coins, ShopManager2.Stars, ShopManager2.Misc })
        {
            Scenes.Find<ShopManager2>()!.FocusGroup(group);
            world.Run(2);
            world.KeepPicture($"shop-8group{group}.png");
        }
        Scenes.Load(Constants.StageSelection);
        world.Run(1);
        MainMenu.Instance!.MainMenuNavigator.FocusPage(MainMenu.ShopPage);
        world.Run(1);
        foreach (var good in new[] { nameof(ShopVideoButton), nameof(ShopBoosterButton), nameof(ShopConsumableButton) })
        {
            // The tooltip buttons share one name, so the right one is told by its parent, which
            // bears the name of the good's class. First throws when there is no such button.
            Scenes.Find<ShopManager2>()!.Node.AllBelow<Button>().First(button => button.Node is { Name: "_btnTooltip", Parent.Name: var name } && name == good).Fire();
            world.Run(0.5f);
            world.KeepPicture($"shop-9{good}.png");
            world.Tap("Title"); // anywhere
            world.Run(0.5f);
        }
    }

    /// <summary>The map opens one zone after the other, a mission pays, and its chest is opened.</summary>
    public static void Journey(World world)
    {
        Manager.Instance.Init();
        (GamePrefs.Coin, GamePrefs.Gem, GamePrefs.MissionChestKey) = (900, 500, MissionConfig.Instance.ChestKey - 1);
        for (var zone = 1; zone <= Configs.ZoneCount; zone++)
        {
            StageDataManager.UnlockToStage(zone, Configs.MaxStage);
            // Clears the stage announced for the zone before, so that UnlockNextStage starts from
            // "nothing new" in each round.
            GamePrefs.SetNewUnlockStage(-1, -1);
            StageDataManager.UnlockNextStage();
            // Loaded afresh for each zone, so that the map finds the new unlocking when it opens;
            // eight pictures then follow over 4 s.
            Scenes.Load(Constants.StageSelection);
            world.Run(0.1f);
            for (var moment = 1; moment <= 8; moment++)
            {
                world.Run(0.5f);
                world.KeepPicture($"zone{zone}-{moment}.png");
            }
        }
        // The keys were set to one fewer than ChestKey at the start. The mission completed here
        // thus leaves a single key to be gained before the chest is tapped.
        MissionManager.CurrentMission!.ForceComplete();
        Scenes.Load(Constants.StageSelection);
        for (var moment = 1; moment <= 12; moment++)
        {
            world.Run(0.5f);
            world.KeepPicture($"mission-{moment:00}.png");
        }
        world.Tap(nameof(MissionChest));
        for (var moment = 1; moment <= 12; moment++)
        {
            world.Run(0.25f);
            world.KeepPicture($"chest-{moment:00}.png");
        }
    }

    /// <summary>The last fight: each phase for a while, and its end.</summary>
    public static void BossWizard(World world)
    {
        EnterArena(world, 5);
        // The boss may appear later than the arena, so he is awaited before he is fetched.
        world.RunUntil(static () => MainGame.Boss != null, 2);
        var (hero, wizard) = (MainGame.MainPlayer!, MainGame.Boss!);
        for (var second = 0; second < 140; second += 2)
        {
            world.Run(2);
            // Refilled every 2 s, as the hero only stands there and is to outlast the phases.
            hero.HPCmp.Count = hero.TotalHp;
            // True at 38, 78 and 118 s. With 300 points in total a blow takes 300 / 3 + 10 = 110,
            // so two leave him alive with 80 and the third, 330 in sum, is enough to fell him.
            if (second % 40 == 38) wizard.OnDamaged(hero, wizard.TotalHp / 3 + 10, 0, HDirection.Right); // on to the next phase
            world.KeepPicture($"wizard-{second:000}.png");
        }
    }

    /// <summary>A look at each screenful of the first stages.</summary>
    public static void Tour(World world)
    {
        Manager.Instance.Init();
        foreach (var stage in new[] { "Stage1_1", "Stage1_4", "Stage1_5", "Stage2_3", "Stage4_6" })
        {
            Scenes.Load(stage);
            world.Run(0.5f);
            var camera = CameraManager.Instance!;
            // Locked, so that the camera stays where the loops below put it instead of going after
            // the hero.
            camera.Lock();
            var file = Stages.Read(stage);
            // The areas lie side by side, so the width is the sum of their first numbers, turned
            // from tiles into world units; the height comes from the stage line.
            var (width, height) = (file.Areas.Sum(static a => a.Numbers[0]) * Configs.TileWidth, file.Stage.Get<int>("height") * Configs.TileHeight);
            var number = 0;
            // Steps by a full screen height, from a centre half a screen up, so the rows meet
            // without a gap. The inner loop does the same across; its last picture may reach past
            // the stage's right end.
            for (var y = Camera.UsualHalfHeight; y <= height; y += 2 * Camera.UsualHalfHeight)
                for (var x = CameraManager.OrthographicWidth; x < width; x += 2 * CameraManager.OrthographicWidth)
                {
                    // Keeps the view inside the height. With a half height of 5 and a stage of 16
                    // the rows would be centred at 5 and 15, and the second is pulled back to 11.
                    // In a stage lower than the screen Max keeps the centre at 5.
                    camera.Node.SetPositionXY(x, Math.Min(y, Math.Max(Camera.UsualHalfHeight, height - Camera.UsualHalfHeight)));
                    // The camera has leapt, so the background layers are brought into line with it
                    // by hand before time runs and the picture is kept.
                    foreach (var layer in Scenes.Roots.SelectMany(static root => root.AllBelow<Parallax>())) layer.OnUpdate();
                    world.Run(0.1f);
                    world.KeepPicture($"{stage}-{++number}.png");
                }
        }
    }

    /// <summary>A walk past every piece that a stage can hold.</summary>
    public static void Gallery(World world)
    {
        Manager.Instance.Init();
        Scenes.Load(Stages.Gallery);
        world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 5);
        var (hero, lastX) = (MainGame.MainPlayer!, 0f);
        for (var moment = 1; moment <= 150 && !MainGame.Instance!.IsFinished; moment++)
        {
            // Full health in each round, so that no piece on the way can end the walk by wearing
            // him down.
            hero.HPCmp.Count = hero.TotalHp;
            world.Hold(KeyCode.Right, 0.7f);
            // In 0.7 s of walking he should gain at least 1. When he does not, he jumps in even
            // rounds and strikes in odd ones, so an obstacle that one of them does not clear meets
            // the other in the next round.
            if (hero.Node.Position.X - lastX < 1) // something is in the way
            {
                // Right stays down through the jump or strike and 0.3 s beyond, which carries him
                // forward over the obstacle.
                world.Press(KeyCode.Right);
                world.Hold(moment % 2 == 0 ? KeyCode.Space : KeyCode.J, 0.3f);
                world.Run(0.3f);
                world.Release(KeyCode.Right);
            }
            lastX = hero.Node.Position.X;
            world.KeepPicture($"gallery-{moment:000}.png");
        }
    }

    /// <summary>The hero visits every animal, a nest and the birds, each in its own pen.</summary>
    public static void Animals(World world)
    {
        // Every pen is equally wide, so pen i begins at tile i * 20, and places written for the
        // first pen can be moved by that amount.
        const float pen = 20; // tiles
        var pens = new (string Name, string Pieces)[]
        {
            ("snail", "snail 10 2 right walks"), ("worm", "worm 10 4 top=7 thread=4.6"), ("bombworm", "bombworm 10 4 top=7 thread=4.6"), ("spider", "spider 10 2.6 thread=3.5"), ("nest", "nest 10 9"), ("chicken", "chicken 14 2"),
            ("chameleon", "chameleon 13 2 back=2 ahead=2"), ("bird", "bird 14 7"), ("bomber", "bird 14 7 level=3"),
        };
        // Defined before it is loaded further down. The builder runs when the scene is asked for
        // and writes a stage file as lines of text, which StageFile reads like any other.
        Scenes.Define(nameof(Animals), () =>
        {
            List<string> lines = ["stage look=Meadow skipDeploy height=12", $"area {pen * pens.Length}", "  hero 5 2", $"  ground 0 2 {pen * pens.Length} 2"];
            for (var i = 0; i < pens.Length; i++)
            {
                var words = pens[i].Pieces.Split(' ');
                // The second word is the place across. It is moved into its pen: the chicken at 14
                // in pen 5 goes to 14 + 100 = 114. It must be a whole number, or int.Parse throws.
                words[1] = $"{int.Parse(words[1]) + i * pen}";
                // The nest and the bombworm are placed straight in the area. The others get a wave
                // of their own, indented below it, whose start lies 7 tiles into the pen.
                lines.AddRange(words[0] is "nest" or "bombworm" ? ["  " + string.Join(' ', words)] : ["  wave", $"    start {i * pen + 7} 12 2 12", "    " + string.Join(' ', words)]);
            }
            // A separate last area holds a wolf with delay=9999, so one enemy is still to come
            // after the pens, which take 9 * 20 * 0.3 = 54 s together.
            return StageBuilder.Build(StageFile.Read([.. lines, "area 10", "  ground 0 2 10 2", "  wave", "    wolf 5 2 delay=9999"]));
        });
        Manager.Instance.Init();
        Scenes.Load(nameof(Animals));
        world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 5);
        var hero = MainGame.MainPlayer!;
        for (var i = 0; i < pens.Length; i++)
        {
            // Puts him 9 tiles into the pen, 2 beyond the start of its wave, so he need not walk
            // there.
            hero.Node.SetPositionX((i * pen + 9) * Configs.TileWidth);
            for (var moment = 1; moment <= 20; moment++)
            {
                hero.HPCmp.Count = hero.TotalHp;
                // A light blow of 10 at moment 13 shows how the animal takes a hit, and 1000 at
                // moment 17 how it dies. Both come before the run and the picture, so the same
                // round shows the effect.
                if (moment is 13 or 17)
                    foreach (var enemy in MainGame.GetEnemiesInScreen().ToArray()) enemy.OnDamaged(hero, moment == 13 ? 10 : 1000, 1, HDirection.Right);
                world.Run(0.3f);
                world.KeepPicture($"{i + 1}{pens[i].Name}-{moment:00}.png");
            }
        }
    }

    /// <summary>Rows, columns and frames that no stage has placed so far, before hills that go on for ever.</summary>
    public static void Strips(World world)
    {
        Scenes.Define(nameof(Strips), static () =>
        {
            // Made ahead of the list, because the looping hills need the camera that they are to
            // follow.
            var camera = new Camera();
            // Builds a node at the given place and adds the parts in the order in which they are
            // named.
            static Node At(float x, float y, params Component[] parts)
            {
                var node = new Node(at: new(x, y, 0));
                foreach (var part in parts) node.Add(part);
                return node;
            }
            return
            [
                new("Camera") { camera },
                At(0, Camera.UsualHalfHeight, new HLoopingSprite(camera, Art.Layer3Middle, orderInLayer: -3)),
                At(0, -1, new HTiledSprite { Sprite = Art.Bush1, Space = 0.3f, Bottom = 2, Pivot = Pivot.Left, Order = -2 }, new RecycleHTiledSprite()),
                At(-8.5f, -2.7f, new GroundMesh { Column = 7, PlaneType = PlaneType.LeftRight, Column1 = 3, Column2 = 2, Body = Art.GroundTop, Border = Art.GroundTopCap }),
                At(-1, -2.7f, new IITiledSprite { Sprite = Art.GroundSide, Row = 2, Column = 3, Is2x = true, Pivot = Pivot.TopLeft }),
                At(3, 0, new VTiledBorderSprite { Body = Art.Pole, Border = Art.PoleTop, BorderOffset = new(Art.Pole.Size.X / 2, 0), Count = 3 }),
                At(4.5f, 1, new UTiledBorder { Sprite = Art.PanelDark, Row = 2, Column = 3, Pivot = Pivot.TopLeft }),
                At(-7, 2, new IITiledBorder { Sprite = Art.PanelDark, Row = 2, Column = 3, Row1 = 2, ExtraRow2 = 0.5f, Pivot = Pivot.TopLeft }),
                At(-2, 1.5f, new HTiledBorderSprite2 { Count = 3 }, new HTiledBorderSpriteAdapter(spriteType: 3)),
            ];
        });
        Scenes.Load(nameof(Strips));
        world.Run(0.1f);
        world.KeepPicture("strips-1.png");
        // The camera goes 3 to the right without any hero, so the second picture shows whether the
        // hills and rows carry on.
        Camera.Main!.Node.SetPositionX(3);
        world.Run(0.1f);
        world.KeepPicture("strips-2.png");
    }

    /// <summary>Beats the rhino: keeps out of his reach, jumps over his charge, and strikes while he sits at the wall.</summary>
    public static void BossRhino(World world) => FightRhino(world, 1);

    /// <summary>Beats his brother in armour, who comes by lift.</summary>
    public static void BossKnight(World world) => FightRhino(world, 4);

    private static void FightRhino(World world, int zone)
    {
        EnterArena(world, zone);
        // EnterArena returns when the control buttons vanish; they come back when the introduction
        // is over, and until then a picture is kept every 0.5 s.
        for (var moment = 0; !MainGameUI.Instance!.ShowingControlButtons; moment++)
        {
            world.KeepPicture($"rhino-begin{moment:00}.png");
            world.Run(0.5f);
        }
        // Fetched after the introduction; the cast demands that the boss of this zone is a Rhino,
        // for zone 1 as for zone 4.
        var (hero, rhino) = (MainGame.MainPlayer!, (Rhino)MainGame.Boss!);
        // Bounded by rounds, not by time, since a round lasts as long as the action it chose.
        // Unlike the other boss fights it does not refill the hero's health, so he has to keep out
        // of harm.
        for (var moment = 0; moment < 1500 && !MainGame.Instance!.IsFinished; moment++)
        {
            if (moment % 10 == 0) world.KeepPicture($"rhino-{moment / 10:000}.png");
            // Positive when the rhino is to the right; the helpers take their direction from this
            // sign.
            var way = rhino.Node.Position.X - hero.Node.Position.X;
            var (clip, distance) = (rhino.Animator!.Clip!.Name, Math.Abs(way));
            // The order is the tactic: a charge within 5 is jumped first, then a minion within 1.3
            // is struck, then the stunned boss. He keeps away from the rhino only when none of
            // these holds, and otherwise waits 0.1 s.
            if (clip == "CrawlAttack" && distance < 5) JumpOver(world, way);
            else if (MainGame.GetEnemiesInScreen(enemy => enemy != rhino && Math.Abs(enemy.Node.Position.X - hero.Node.Position.X) < 1.3f) is [var minion, ..]) Strike(world, hero, minion);
            else if (clip == "Stun") Strike(world, hero, rhino);
            else if (clip != "CrawlAttack" && distance < 4.5f) Leave(world, hero, way);
            else world.Run(0.1f);
        }
        world.Run(2);
        world.KeepPicture("rhino-falls.png");
        world.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 20);
        world.Run(1);
        world.KeepPicture("rhino-end.png");
    }

    // Away from him, or over him when a wall is in the way.
    private static void Leave(World world, Player hero, float wayToFoe)
    {
        var before = hero.Node.Position.X;
        world.Hold(wayToFoe > 0 ? KeyCode.Left : KeyCode.Right, 0.1f);
        // He held the key for 0.1 s and yet moved less than 0.1, so a wall is behind him, and the
        // way out is over the foe. In the air he would not be able to jump, so nothing is done
        // there.
        if (hero.IsGround && Math.Abs(hero.Node.Position.X - before) < 0.1f) JumpOver(world, wayToFoe);
    }

    private static void JumpOver(World world, float wayToFoe)
    {
        // Toward the foe, opposite to the key that Leave holds.
        var key = wayToFoe > 0 ? KeyCode.Right : KeyCode.Left;
        world.Press(key);
        // The direction stays down for 0.6 s, during the press on Space and 0.3 s after it, so
        // that he comes down on the far side.
        world.Hold(KeyCode.Space, 0.3f);
        world.Run(0.3f);
        world.Release(key);
    }

    /// <summary>Beats the gorilla: jumps over his boomerang, runs from under him and the stones, and strikes while he is stunned.</summary>
    public static void BossGorilla(World world)
    {
        EnterArena(world, 2);
        for (var moment = 0; !MainGameUI.Instance!.ShowingControlButtons; moment++)
        {
            world.KeepPicture($"gorilla-begin{moment:00}.png");
            world.Run(0.25f);
        }
        var (hero, gorilla) = (MainGame.MainPlayer!, (Gorilla)MainGame.Boss!);
        for (var moment = 0; moment < 1500 && !MainGame.Instance!.IsFinished; moment++)
        {
            if (moment % 10 == 0) world.KeepPicture($"gorilla-{moment / 10:000}.png");
            hero.HPCmp.Count = hero.TotalHp;
            // Distance across only; height is left out, so a boomerang high above counts as near.
            float DistanceTo(Component thing) => Math.Abs(thing.Node.Position.X - hero.Node.Position.X);
            var clip = gorilla.Animator!.Clip!.Name;
            // The boomerang comes before everything else, even before a stunned gorilla. After it
            // the boss is struck while his clip is "Hit" or "Stand", then minions within 1.5, and
            // failing that the hero walks out from under him.
            if (Scenes.Find<Boomerang>() is { } boomerang && DistanceTo(boomerang) < 2.5f) world.Hold(KeyCode.Space, 0.1f);
            else if (clip is "Hit" or "Stand") Strike(world, hero, gorilla);
            else if (MainGame.GetEnemiesInScreen(enemy => enemy != gorilla && DistanceTo(enemy) < 1.5f) is [var minion, ..]) Strike(world, hero, minion);
            else if (DistanceTo(gorilla) < 4) world.Hold(gorilla.Node.Position.X > hero.Node.Position.X ? KeyCode.Left : KeyCode.Right, 0.1f);
            else world.Run(0.1f);
        }
        // Eight more seconds in pictures show the fall, whether the loop ended by victory or by
        // its 1500 rounds.
        for (var moment = 0; moment < 8; moment++)
        {
            world.KeepPicture($"gorilla-end{moment}.png");
            world.Run(1);
        }
    }

    /// <summary>Beats the cat: steps aside when she drops, strikes as long as she sits on the ground, and fells the minions that come near.</summary>
    public static void BossCat(World world)
    {
        EnterArena(world, 3);
        var hero = MainGame.MainPlayer!;
        for (var moment = 0; moment < 1500 && !MainGame.Instance!.IsFinished; moment++)
        {
            if (moment % 10 == 0) world.KeepPicture($"cat-{moment / 10:000}.png");
            hero.HPCmp.Count = hero.TotalHp;
            var (place, cat) = (hero.Node.Position, Cat.Instance.Node.Position);
            // She counts as down when she is less than 2.2 above the hero, measured from his own
            // height and not from the ground.
            var isDown = cat.Y - place.Y < 2.2f;
            // Neither down nor at her flying height means that she is between the two, as in a
            // drop. If she is also within 2 to the side, he steps away from her for 0.2 s.
            if (!isDown && cat.Y - place.Y < Cat.FlyHeight - 0.1f && Math.Abs(cat.X - place.X) < 2) world.Hold(cat.X > place.X ? KeyCode.Left : KeyCode.Right, 0.2f);
            else if (isDown) Strike(world, hero, Cat.Instance);
            else if (MainGame.GetEnemiesInScreen(enemy => enemy is not Cat && Math.Abs(enemy.Node.Position.X - place.X) < 3) is [var minion, ..]) Strike(world, hero, minion);
            else world.Run(0.1f);
        }
        world.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 20);
        world.KeepPicture("cat-end.png");
    }

    // Goes up to him first.
    private static void Strike(World world, Player hero, Enemy enemy)
    {
        var way = enemy.Node.Position.X - hero.Node.Position.X;
        // Reach is counted from the enemy's middle: one that is 2 wide is near below 0.9 + 1 =
        // 1.9.
        var isNear = Math.Abs(way) < 0.9f + enemy.Collider.Width() / 2;
        // Does one step per call and relies on being called again. Too far away, he walks for 0.1
        // s; near but facing the wrong way, he taps the key for 0.04 s, just to turn round. The
        // blow falls in a later call, when both are right.
        if (!isNear || way < 0 != hero.Direction.IsLeft()) world.Hold(way < 0 ? KeyCode.Left : KeyCode.Right, isNear ? 0.04f : 0.1f);
        else
        {
            world.Hold(KeyCode.J, 0.05f);
            world.Run(0.1f);
        }
    }

    // On from the last post, and in to the boss.
    private static void EnterArena(World world, int zone)
    {
        Manager.Instance.Init();
        // Written before Enter loads the stage, so that he begins at the checkpoint. The levels
        // below grow with the zone: zone 5 gives 10, 5, 3 and 1, as the air attack stops at 3.
        StageDataManager.SetCheckpoint(zone, 8, 3, 0, 1, 1, 1, 1, 0, 0, false, -1, -1, PlayerType.Alex);
        (GamePrefs.PlayerLevel, GamePrefs.GroundAttackLevel, GamePrefs.AirAttackLevel, GamePrefs.DoubleJumpLevel) = (2 * zone, zone, Math.Min(zone, 3), 1);
        Enter(world, zone, 8);
        world.Press(KeyCode.Right);
        // Enter has waited for the buttons to show. He now walks right until they vanish, the sign
        // that the boss's introduction has begun, so callers start with the buttons hidden.
        world.RunUntil(static () => !MainGameUI.Instance!.ShowingControlButtons, 5);
        world.Release(KeyCode.Right);
    }
}
