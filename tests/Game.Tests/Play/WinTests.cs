/*
 * Checks the time from the last blow to the way out of a won stage: what is still collected, when
 * the result appears, and what clicks and keys do meanwhile. Nobody has to fight, because the
 * tests broadcast StageFinished in a small arena. They then wait with RunUntil, under a limit in
 * seconds, for the result screen, a video or a transition. Where a test has no Assert at its end,
 * getting through these waits is the check.
 */
namespace WildFive.Tests;

/// <summary>The screen of a won stage.</summary>
public sealed class WinTests
{
    private const string Fight = "hero 8 2\nground 0 2 40 2\nwave\n  wolf 10 2 idle";

    /// <summary>
    /// Returns once the result screen exists, though its buttons may still be on their way. The
    /// caller owns the arena and disposes it.
    /// </summary>
    private static Arena Won()
    {
        var arena = new Arena(Fight);
        Messenger.Broadcast(EventID.StageFinished);
        arena.World.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 20);
        return arena;
    }

    [Fact]
    public void The_truck_that_doubles_coins_hears_a_click_while_it_still_comes()
    {
        using var arena = Won();
        arena.World.RunUntil(static () => Scenes.Find<WinGameUI>()!.Node.Child("_bottomUI") is { ActiveInTree: true }, 10);
        arena.World.Run(0.2f);
        arena.World.Tap("_truckAdsButton");
        // The click is only remembered at first: the video must not start at once, but within the
        // next second.
        Assert.Null(Outside.Cover);
        arena.World.RunUntil(static () => Outside.Cover != null, 1);
    }

    [Fact]
    public void A_click_that_begins_before_the_truck_stands_shows_one_video_and_the_way_on_stays_open()
    {
        using var arena = Won();
        arena.World.RunUntil(static () => Scenes.Find<WinGameUI>()!.Node.Child("_bottomUI") is { ActiveInTree: true }, 10);
        arena.World.Run(0.2f);
        // Press and Lift are apart so that the click begins while the truck is coming and ends
        // when the way on can already be clicked.
        arena.World.Press("_truckAdsButton");
        arena.World.RunUntil(static () => Scenes.Find<WinGameUI>()!.WayOn.IsClickable, 1);
        arena.World.Lift();
        arena.World.RunUntil(static () => Outside.Cover != null, 1);
        arena.World.RunUntil(static () => Outside.Cover == null, 6);
        // The cover goes before the ad is settled, so the test waits for both before it taps on.
        arena.World.RunUntil(static () => !AdsManager.IsShowingAds, 3);
        arena.World.Tap("_btnNextStage");
        arena.World.RunUntil(static () => TransitionManager.IsRunning, 6);
    }

    [Fact]
    public void The_counter_ends_at_what_is_in_the_purse_also_when_he_drinks_after_the_win()
    {
        using var arena = new Arena(Fight);
        arena.Hero.Hp /= 2;
        Messenger.Broadcast(EventID.StageFinished);
        // Health is restored only after the win was announced, so what the screen shows in the end
        // must still agree with the purse.
        arena.Hero.Hp = arena.Hero.TotalHp;
        arena.World.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 20);
        arena.World.Run(8);
        Assert.Equal($"{GamePrefs.Coin}", MainGameUI.Instance!.CoinBar!.TxtResource.Text);
    }

    [Fact]
    public void Of_what_still_lies_about_he_gets_what_is_in_the_picture()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\ncoin 14 2\ncoin 30 2\nwave\n  wolf 10 2 idle");
        Messenger.Broadcast(EventID.StageFinished);
        arena.World.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 10);
        // The coin at 14 is near enough to the hero at 8 to be in the picture, the one at 30 is
        // not, so the value of one coin is expected.
        Assert.Equal(ItemConfig.Instance.GetCoinValue(1), MainGame.CollectedCoin);
    }

    [Fact]
    public void A_star_that_he_takes_after_the_last_blow_is_his()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2\nstar 6 2\nstar 10 2 index=1\nwave\n  wolf 30 2 idle");
        // The star at 6 is taken before the win and the one at 10 after it, while the hero can
        // still be steered.
        arena.World.Hold(KeyCode.Left, 0.5f);
        Messenger.Broadcast(EventID.StageFinished);
        arena.World.Hold(KeyCode.Right, 3);
        Assert.Equal((2, 2), (StageDataManager.StageStars(), PCInfo.Level)); // two stars make the second level
    }

    [Fact]
    public void Once_nobody_steers_the_hero_he_hears_no_key_at_all()
    {
        using var arena = new Arena(Fight);
        Messenger.Broadcast(EventID.StageFinished);
        arena.World.Press(KeyCode.Right);
        arena.World.RunUntil(() => !arena.Hero.InputEnabled, 10);
        // Right is still held from before and Space is new; neither may bring him out of Stand.
        arena.World.Press(KeyCode.Space);
        arena.World.Run(0.2f);
        Assert.Equal(HeroStates.PlayerState.Stand, arena.Hero.CurrentState);
    }

    [Fact]
    public void From_the_last_blow_to_the_result_there_are_eight_seconds_whatever_is_pressed()
    {
        using var arena = new Arena(Fight);
        var won = Clock.RealNow;
        Messenger.Broadcast(EventID.StageFinished);
        // Return is tried as a key that might skip ahead; it must not shorten the wait.
        arena.World.Hold(KeyCode.Return, 0.05f);
        arena.World.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 10);
        Assert.Equal(8, Clock.RealNow - won, 0.1);
    }

    [Fact]
    public void Who_is_brought_back_after_the_last_foe_fell_has_won_and_can_neither_pause_nor_die()
    {
        // The gems have to be there before the stage begins, as they pay for the revival below.
        using var arena = new Arena(Fight, prepare: static () => GamePrefs.Gem = 100);
        arena.Hero.OnDie(HDirection.Left);
        // Sent while he lies dead, so the win has to wait for the revival; the condition below
        // asks for both.
        Messenger.Broadcast(EventID.StageFinished);
        arena.World.Run(6);
        arena.World.Tap("_btnPurchaseRevive");
        arena.World.RunUntil(() => !arena.Hero.Died && MainGame.Instance!.IsFinished, 5);
        arena.World.Run(3);
        // The damage would kill him and Escape would open a popup, if the won stage still allowed
        // either.
        arena.Hero.OnDamaged(null, 1000, 0, HDirection.Left);
        arena.World.Hold(KeyCode.Escape, 0.05f);
        Assert.Equal((false, 0), (arena.Hero.Died, PopupBehaviour.PopupCount));
    }

    [Fact]
    public void Who_wants_to_leave_a_won_stage_just_before_a_video_pays_can_do_so_afterwards()
    {
        using var arena = Won();
        arena.World.Run(6);
        arena.World.Tap("_truckAdsButton");
        arena.World.RunUntil(static () => Outside.Cover != null, 1);
        arena.World.RunUntil(static () => Outside.Cover == null, 6);
        Assert.True(AdsManager.IsShowingAds); // the answer is on its way
        // This first Escape comes while the ad is still being settled. It may go unheard, but it
        // must not block the second one, which has to start the transition.
        arena.World.Hold(KeyCode.Escape, 0.05f);
        arena.World.Run(3);
        arena.World.Hold(KeyCode.Escape, 0.05f);
        arena.World.RunUntil(static () => TransitionManager.IsRunning, 3);
    }
}
