/*
 * Tests the shop truck that stands in a stage, in small arenas described by a few lines of text.
 * The hero walks right until the truck takes him over and ShopInGamePopup opens; from there the
 * tests tap or call its price buttons and compare coins, gems and what the hero still lacks in
 * health and mana. Losses are inflicted before the walk, so that the potions have something to
 * heal. The last test ends the stage between the arrival and the popup.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class TruckShopTests
{
    [Fact]
    public void A_potion_from_the_truck_is_paid_once_heals_before_the_players_eyes_and_the_stage_goes_on()
    {
        using var arena = new Arena("hero 4 2\nground 0 2 40 2\nshop 12 2", prepare: static () => GamePrefs.Coin = 150);
        var (world, hero, panel) = (arena.World, arena.Hero, MainGameUI.Instance!.PlayerInfoRoot);
        hero.Hp -= 15;
        world.Press(KeyCode.Right);
        world.RunUntil(static () => Scenes.Find<ShopInGamePopup>() != null, 8);
        world.Release(KeyCode.Right);
        world.Run(0.5f);

        world.Tap("_price");
        // The potion costs 70 of the 150 coins. The 80 that are left would pay for a second one,
        // so only the button itself can prevent the second tap below from charging again.
        Assert.Equal(80, GamePrefs.Coin);
        // The panel swells while the health is refilled, which shows that the player sees it
        // happen. Of the 15 points lost the potion gives back 12, so 3 remain.
        world.RunUntil(() => panel.Scale.X > 1, 2);
        world.Run(0.5f);
        Assert.Equal(3, hero.LostHp);
        world.Tap("_price");
        Assert.Equal(80, GamePrefs.Coin);

        world.Tap("_btnClose");
        world.Run(0.5f);
        // After closing, the hero must obey again and the pause button must answer, so the popup
        // has given back control.
        var x = hero.Node.Position.X;
        world.Hold(KeyCode.Left, 0.5f);
        Assert.True(hero.Node.Position.X < x - 1);
        world.Tap("_btnPause");
        Assert.True(MainGame.Instance!.Paused);
    }

    [Fact]
    public void Nobody_leaves_the_truck_before_he_has_all_that_he_paid_for()
    {
        using var arena = new Arena("hero 4 2\nground 0 2 40 2\nshop 12 2", prepare: static () => (GamePrefs.Coin, GamePrefs.SpecialSkillLevel) = (500, 1));
        var (world, hero) = (arena.World, arena.Hero);
        (hero.Hp, hero.Mana) = (hero.Hp - 12, hero.Mana - 12);
        world.Press(KeyCode.Right);
        world.RunUntil(static () => Scenes.Find<ShopInGamePopup>() != null, 8);
        var popup = Scenes.Find<ShopInGamePopup>()!;
        foreach (var price in popup.Node.AllBelow<ShopBuyButton>().Where(static price => price.BuyData!.Type == BuyType.Coin))
        {
            price.Buy();
            world.Run(0.7f);
        }
        // At this moment the health has arrived but the 12 points of paid mana are still on their
        // way. Closing now must not lose them, and a second later none are missing.
        Assert.Equal((0, 12), (hero.LostHp, hero.LostMana));
        popup.Close();
        world.Run(1);
        Assert.Equal(0, hero.LostMana);
    }

    [Fact]
    public void A_second_click_anywhere_on_a_price_that_is_too_high_does_not_pay_with_gems_for_the_coins_that_are_missing()
    {
        using var arena = new Arena("hero 4 2\nground 0 2 40 2\nshop 12 2", prepare: static () => (GamePrefs.Coin, GamePrefs.Gem, GamePrefs.SpecialSkillLevel) = (5, 50, 1));
        var (world, hero) = (arena.World, arena.Hero);
        (hero.Hp, hero.Mana) = (hero.Hp - 12, hero.Mana - 12);
        world.Press(KeyCode.Right);
        world.RunUntil(static () => Scenes.Find<ShopInGamePopup>() != null, 8);
        world.Run(1);
        var prices = Scenes.Find<ShopInGamePopup>()!.Node.AllBelow<ShopBuyButton>().Where(static price => price.BuyData!.Type == BuyType.Coin);
        // The widgets are collected into an array before the first click, so that what the clicks
        // open or close cannot disturb the loop.
        foreach (var price in prices.Select(static price => (Widget)price.Node).ToArray())
        {
            var (face, camera) = (price.Rectangle, Camera.Main!);
            // Two spots just inside the upper corners of the price, since what opens after the
            // first click may cover one side of it and not the other.
            foreach (var corner in new Vector2[] { new(face.Left + 12, face.Top - 4), new(face.Right - 12, face.Top - 4) })
            {
                var place = camera.ToPixel(price.ToWorld(corner));
                // The first click is refused for want of coins. The second falls on whatever has
                // opened at that spot, and the 50 gems must survive it.
                for (var click = 0; click < 2; click++)
                {
                    world.Press(place);
                    world.Lift();
                    world.Run(0.5f);
                }
                Assert.Equal(50, GamePrefs.Gem);
                Scenes.Find<MessagePopup>()?.Close();
                world.Run(0.5f);
            }
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_truck_opens_for_nobody_whose_stage_ends_before_and_lets_him_go(bool isWon)
    {
        using var arena = new Arena("hero 4 2\nground 0 2 40 2\nshop 12 2");
        var (world, hero) = (arena.World, arena.Hero);
        world.Press(KeyCode.Right);
        // Losing control marks the arrival at the truck, before its popup is there. The stage has
        // to end in just this gap.
        world.RunUntil(() => !hero.ControlEnabled, 8);
        world.Release(KeyCode.Right);
        if (isWon) Messenger.Broadcast(EventID.StageFinished);
        else hero.OnDie(HDirection.Left);
        world.Run(3.5f);
        Assert.Null(Scenes.Find<ShopInGamePopup>());
        // A fallen hero must be revived before he can obey again; after a win control has to
        // return without help.
        if (!isWon) MainGame.Instance!.OnRevive();
        world.RunUntil(() => hero.ControlEnabled, 3);
    }
}
