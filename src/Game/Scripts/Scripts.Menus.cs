/*
 * Leads a player through the map, the shop and the hero page, and keeps a picture at each step.
 * Most scripts here prepare the saved values first, then load the stage selection, let it run so
 * that MainMenu.Instance exists, and turn to a page with FocusPage. Buttons are tapped by node
 * name, or fired directly where they are picked out by type or parent. The runs between the steps
 * give animations time, so shortening one changes what the next picture shows or whether the next
 * tap finds its button.
 */
using System.Numerics;

namespace WildFive;

// Everything outside a stage.
public static partial class Scripts
{
    /// <summary>A player who has won four stages looks around in the menu.</summary>
    public static void Map(World world)
    {
        // Waits for the wipe to end as well as for the scene, because TransitionManager ignores a
        // change asked for while another is running. The LoadStageSelection below would otherwise
        // be lost.
        world.RunUntil(static () => Scenes.Current == Constants.Story && !TransitionManager.IsRunning, 20);
        StageDataManager.UnlockToStage(1, 4);
        // Stage 3 gets the value 3, which lacks the third flag, and the others get 7 with all
        // three, so that the map shows both cases.
        for (var stage = 1; stage <= 4; stage++) StageDataManager.SetStar(1, stage, (StarFlag)(stage == 3 ? 3 : 7));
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
        // Counts down so that the menu of zone 1 comes last. That one is not closed, and the tap
        // on _btnContinue after the loop starts stage 5 of zone 1 from it.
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
        // Coins and gems are set before the scene is loaded, so the page opens with enough to pay
        // for both the skill and the hero.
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
        // The hat is looked up by its type and number and its button fired directly, without
        // depending on a node name as Tap does.
        Scenes.Find<HeroSelectionCostumeManager>()!.GetButton(HeroSelectionCostumeManager.Type.Hat, (int)CostumeType.Panda).Node.Get<Button>()!.Fire();
        world.Run(0.5f);
        world.KeepPicture("page-4hat.png");
        world.Tap("Skill");
        world.Run(0.3f);
        var cell = Scenes.Find<HeroSelectionSkillManager>()!.Node.Below<HeroSelectionSkillButton>()!;
        // Fires the buy button inside the skill's cell, not the cell itself, which would only
        // select the skill as in Skills.
        cell.Node.Below<ShopBuyButton>()!.Node.Get<Button>()!.Fire();
        // Six pictures over three seconds follow the purchase from start to end.
        for (var moment = 1; moment <= 6; moment++)
        {
            world.Run(0.5f);
            world.KeepPicture($"page-5buy{moment}.png");
        }
        // The key is held for 0.1 seconds so that the game has frames in which to see it, and two
        // more seconds pass before the page is used again.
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
        // The path names the parent too, which tells this button root from others of the same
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
            // Negative values of the enum are not heroes and have no button to tap. The others are
            // tapped by their enum name, so the nodes must carry the same names.
            if (type < 0) continue;
            world.Tap($"{type}");
            world.Run(0.5f);
            foreach (var cell in Scenes.Find<HeroSelectionSkillManager>()!.Node.AllBelow<HeroSelectionSkillButton>())
            {
                cell.Node.Get<Button>()!.Fire();
                // Together with the first wait in the loop, the six pictures fall between 1.3 and
                // 3.3 seconds after the skill was chosen.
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
        // One counter goes through both lists, the hard offers first. With 2 hard and 3 other
        // offers, i = 1 gives the indices 1 and -1, and i = 2 gives 2 and 0: the hard index is
        // then past its end and the other list begins.
        for (var i = 0; i < ShopHelper.Config.HardOfferCombos.Length + ShopHelper.Config.OfferCombos.Length; i++)
        {
            (GamePrefs.HardOfferIndex, GamePrefs.OfferIndex) = (i, i - ShopHelper.Config.HardOfferCombos.Length);
            // Changing the indices alone does not redraw the button; it has to be told.
            offer.UpdateOffer();
            world.Run(0.7f);
            world.KeepPicture($"shop-3offer{i}.png");
        }
        // Goes back to a hard offer, as the loop has left its index past the end. This is the one
        // that is bought.
        GamePrefs.HardOfferIndex = 1;
        offer.UpdateOffer();
        world.Run(0.3f);
        world.Tap(nameof(ShopOfferButton));
        world.Run(0.8f);
        world.KeepPicture("shop-4confirm.png");
        world.Tap("_shopBuyButton");
        world.Run(4);
        world.KeepPicture("shop-5levelup.png");
        // The purchase may open several popups in turn. Each pass closes one with Escape and waits
        // a second for the next, until none is left.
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
        // Loads the scene afresh, so the tooltips are photographed from a shop that has not been
        // scrolled.
        Scenes.Load(Constants.StageSelection);
        world.Run(1);
        MainMenu.Instance!.MainMenuNavigator.FocusPage(MainMenu.ShopPage);
        world.Run(1);
        foreach (var good in new[] { nameof(ShopVideoButton), nameof(ShopBoosterButton), nameof(ShopConsumableButton) })
        {
            // The tooltip buttons share one name, so the right one is found by its parent, which
            // is named after its class. First throws if there is none.
            Scenes.Find<ShopManager2>()!.Node.AllBelow<Button>()
                .First(button => button.Node is { Name: "_btnTooltip", Parent.Name: var name } && name == good).Fire();
            world.Run(0.5f);
            world.KeepPicture($"shop-9{good}.png");
            // This Press takes a point and belongs to the pointer, so it is ended by Lift and not
            // by Release.
            world.Press(Vector2.One); // anywhere
            world.Lift();
            world.Run(0.5f);
        }
    }

    /// <summary>The map opens one zone after the other, a mission pays, and its chest is opened.</summary>
    public static void Journey(World world)
    {
        // The keys start one short of what the chest needs, so that the single mission completed
        // below is enough to open it.
        Manager.Instance.Init();
        (GamePrefs.Coin, GamePrefs.Gem, GamePrefs.MissionChestKey) = (900, 500, MissionConfig.Instance.ChestKey - 1);
        for (var zone = 1; zone <= Configs.ZoneCount; zone++)
        {
            StageDataManager.UnlockToStage(zone, Configs.MaxStage);
            // Clears the mark of a newly unlocked stage before UnlockNextStage runs, so that each
            // round shows its own unlocking and not one left from the zone before.
            GamePrefs.SetNewUnlockStage(-1, -1);
            StageDataManager.UnlockNextStage();
            Scenes.Load(Constants.StageSelection);
            world.Run(0.1f);
            for (var moment = 1; moment <= 8; moment++)
            {
                world.Run(0.5f);
                world.KeepPicture($"zone{zone}-{moment}.png");
            }
        }
        // The mission is completed before the scene is loaded, so the map finds it done and the
        // six seconds of pictures show the reward.
        MissionManager.CurrentMission!.ForceComplete();
        Scenes.Load(Constants.StageSelection);
        for (var moment = 1; moment <= 12; moment++)
        {
            world.Run(0.5f);
            world.KeepPicture($"mission-{moment:00}.png");
        }
        world.Tap(nameof(MissionChest));
        // The chest is filmed twice as often as the mission, for three seconds, since it moves
        // faster.
        for (var moment = 1; moment <= 12; moment++)
        {
            world.Run(0.25f);
            world.KeepPicture($"chest-{moment:00}.png");
        }
    }
}
