/*
 * Runs real popups in a small scene by simulated seconds, keys and taps, and checks what the
 * player gets: answers, coins, level figures. The constructor loads the content, defines a scene
 * around _screen, starts the manager and only then loads the scene, with the game clock stopped. A
 * test opens a popup, lets _world run and asserts between the steps, so the waits are part of what
 * is tested.
 */
namespace WildFive.Tests;

public sealed class PopupTests : IDisposable
{
    private readonly World _world = new();
    private readonly Widget _screen = new("Screen") { new Canvas(), new IgnoreRaycast() };

    public PopupTests()
    {
        BuiltContent.Load();
        // The scene gets the very node of the field, so that a test can look for popups among its
        // children.
        Scenes.Define("Screen", () => [new("Camera") { new Camera(), _screen }]);
        Manager.Instance.Init();
        Scenes.Load("Screen");
        _world.Run(0.1f);
        Clock.Scale = 0; // as in a pause
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void The_back_key_closes_the_newest_popup_once_it_is_there_and_nothing_stays_behind()
    {
        var closed = new List<string>();
        MessagePopup.CreateMessage("below", null).OnClosed += () => closed.Add("below");
        _world.Run(0.4f);
        MessagePopup.CreateMessage("above", null).OnClosed += () => closed.Add("above");
        _world.Hold(KeyCode.Escape, 0.1f); // too early
        // Both popups still stand half a second later: the early key was neither obeyed nor kept
        // for later.
        _world.Run(0.5f);
        Assert.Equal(2, PopupBehaviour.PopupCount);

        _world.Hold(KeyCode.Escape, 0.1f);
        // Closing takes time: right after the key the popup still counts, and OnClosed comes
        // within the next 0.4 seconds.
        Assert.Equal(2, PopupBehaviour.PopupCount);
        _world.Run(0.4f);
        Assert.Equal(["above"], closed);

        _world.Hold(KeyCode.Escape, 0.1f);
        _world.Run(0.4f);
        Assert.Equal(["above", "below"], closed);
        Assert.Equal(0, PopupBehaviour.PopupCount);
        Assert.Empty(_screen.Children);
    }

    [Theory]
    [InlineData("ButtonYes", true)]
    [InlineData("ButtonNo", false)]
    [InlineData("BG", false)]
    public void A_question_is_answered_once_however_often_it_is_tapped(string tapped, bool expected)
    {
        // A list, not a flag, so that a second answer would show.
        var answers = new List<bool>();
        MessagePopup.CreateConfirm("?", answers.Add, isPriorityOK: true);
        _world.Run(0.1f);
        TapTwice();
        Assert.Empty(answers); // it is still coming
        _world.Run(0.4f);
        TapTwice();
        _world.Run(0.5f);
        Assert.Equal([expected], answers);

        void TapTwice()
        {
            var place = tapped == "BG" ? new(20, 20) : _world.PixelOf(tapped); // it moves away
            for (var i = 0; i < 2; i++)
            {
                _world.Press(place);
                _world.Lift();
            }
        }
    }

    [Theory]
    [InlineData(3, 41, 0)]
    [InlineData(2, 0, 2)] // 40 coins' worth: there is nothing to offer
    public void Missing_coins_can_be_had_for_gems(int gems, int coinsLater, int gemsLater)
    {
        (GamePrefs.Coin, GamePrefs.Gem) = (0, gems);
        var closed = false;
        MessagePopup.CreateBuyMissingCoin(41, null, () => closed = true);
        _world.Run(0.4f);
        // Two gems are worth 40 coins, so 41 need three. With two the popup closes by itself; with
        // three it waits for the button and adds 41 coins, not 60.
        Assert.Equal(coinsLater == 0, closed);
        if (!closed) _world.Tap("ShopBuyButton");
        _world.Run(0.5f);
        Assert.Equal((coinsLater, gemsLater, true), (GamePrefs.Coin, GamePrefs.Gem, closed));
    }

    [Fact]
    public void A_new_level_is_added_up_by_the_first_tap_and_left_by_the_second()
    {
        Clock.Scale = 1;
        GamePrefs.SpecialSkillLevel = 0;
        var closed = false;
        LevelUpPopup2.Create(3, flyIn: true).OnClosed += () => closed = true;
        _world.Run(4);
        var health = _screen.Below<LevelUpStats>()!.Node.Child("_txtBase")!.Get<Label>()!;
        // Four seconds alone add nothing: the old level's health stands until the first tap.
        Assert.Equal($"{PlayerLevelConfig.Instance.GetHP(2)}", health.Text);

        Tap();
        _world.Run(1);
        Assert.Equal($"{PlayerLevelConfig.Instance.GetHP(3)}", health.Text);
        // The health is final by now, yet this tap must not close the popup; the one a second
        // later does.
        Tap(); // still adding
        _world.Run(1);
        Assert.False(closed);
        Tap();
        _world.Run(0.5f);
        Assert.True(closed);

        void Tap()
        {
            _world.Press(_world.PixelOf("LevelUpPopup2/Panel"));
            _world.Lift();
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Both_the_old_level_and_the_new_one_are_seen(bool flyIn)
    {
        // The clock is still stopped here, so both badges must have their full size even in a
        // pause.
        var badge = LevelUpPopup2.Create(3, flyIn).Node.Child("_levelUpAnimator")!;
        _world.Run(2);
        Assert.Equal((System.Numerics.Vector2.One, System.Numerics.Vector2.One), (badge.Child("Old")!.Scale, badge.Child("New")!.Scale));
    }
}
