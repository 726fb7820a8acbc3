/*
 * Touches the control buttons of a stage with numbered fingers and checks what the hero does and
 * which messages the buttons send. The constructor lets the buttons arrive and then listens,
 * writing a press as +, a release as - and a cancel as x into one list, so tests can compare the
 * exact order. Touch moves a finger to the middle of the action and runs a frame, and never lifts
 * it: a finger stays down until a test releases it.
 */
namespace WildFive.Tests;

/// <summary>Fingers on the buttons of a stage.</summary>
public sealed class ControlTests : IDisposable
{
    private const int Left = 1, Right = 2; // thumbs

    private readonly Arena _arena = new("hero 8 2\nground 0 2 40 2");
    private readonly List<string> _heard = [];

    public ControlTests()
    {
        World.Run(0.5f); // the buttons slide in
        Messenger.AddListener<ControlButtonType>(EventID.ControlButtonPressed, type => _heard.Add($"+{type}"));
        Messenger.AddListener<ControlButtonType>(EventID.ControlButtonReleased, type => _heard.Add($"-{type}"));
        Messenger.AddListener<ControlButtonType>(EventID.ControlButtonCanceled, type => _heard.Add($"x{type}"));
    }

    private World World => _arena.World;
    private Player Hero => _arena.Hero;

    public void Dispose() => _arena.Dispose();

    /// <summary>
    /// Finds the button on the screen by its name. With slides the finger must already be down: it
    /// moves across without a new press. The frame at the end gives the buttons a chance to notice.
    /// </summary>
    private void Touch(int finger, ControlButtonType button, bool slides = false)
    {
        Input.Move(finger, World.PixelOf($"{button}"));
        if (!slides) Input.Press(finger);
        World.Frame();
    }

    [Fact]
    public void One_thumb_walks_while_the_other_jumps_at_once()
    {
        var begin = Hero.Node.Position;
        Touch(Left, ControlButtonType.Right);
        World.Run(0.2f);
        Touch(Right, ControlButtonType.Jump);
        // Only the one frame run by Touch has passed, so the jump may not wait for anything.
        Assert.Equal(HeroStates.PlayerState.JumpUp, Hero.CurrentState);
        World.Run(0.3f);
        Assert.True(Hero.Node.Position.X > begin.X + 2 && Hero.Node.Position.Y > begin.Y + 1);
    }

    [Fact]
    public void Of_each_group_one_button_is_held()
    {
        Touch(Left, ControlButtonType.Left);
        Touch(Left, ControlButtonType.Right, slides: true);
        Touch(Right, ControlButtonType.Attack);
        Touch(3, ControlButtonType.Jump);
        // Sliding from Left to Right releases the one and presses the other. A third finger on
        // Jump cancels Attack, since those two share a group, but leaves Right held.
        Assert.Equal(["+Left", "-Left", "+Right", "+Attack", "xAttack", "+Jump"], _heard);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // keys run, the mouse strikes
    public void Buttons_fade_only_for_who_plays_by_keys_alone(bool clicksThem)
    {
        // The group above the buttons carries their common transparency.
        var look = Scenes.Find<ControlButton>()!.Node.Parent!.Get<Group>()!;
        if (clicksThem) Touch(Input.Mouse, ControlButtonType.Attack);
        // Done in both cases, so that they differ only in whether the mouse has touched a button.
        Input.Release(Input.Mouse);
        World.Hold(KeyCode.D, 0.1f);
        Assert.Equal(clicksThem, look.Alpha == 1);
    }

    [Fact]
    public void A_direction_held_since_before_the_stage_counts_as_soon_as_he_has_arrived()
    {
        // The key goes down before the arena exists, so the hero's controls cannot see the moment
        // of the press, only that it is held.
        using var arena = new Arena("hero 8 2\nground 0 2 40 2", prepare: static () => Input.Press(KeyCode.Right), byTruck: true);
        var x = arena.Hero.Node.Position.X;
        arena.World.Run(1);
        Assert.True(arena.Hero.Node.Position.X > x + 3);
    }

    [Fact]
    public void Thrown_up_by_spikes_out_of_a_dive_he_looks_where_he_is_steered()
    {
        // He leaves a high step over a long bed of spikes, so the dive is bound to end on them.
        using var arena = new Arena("hero 6 6\nground 0 6 7 6\nspikes 7 3 12\nground 7 2 33 2");
        arena.World.Press(KeyCode.Right);
        arena.World.RunUntil(() => arena.Hero.Node.Position.X > 8 * Configs.TileWidth, 2);
        arena.World.Hold(KeyCode.J, 0.05f);
        Assert.Equal(HeroStates.PlayerState.AirAttack, arena.Hero.CurrentState);
        arena.World.Release(KeyCode.Right);
        // The direction changes while he dives; it must show only after the spikes have thrown him
        // up again.
        arena.World.Press(KeyCode.Left);
        arena.World.RunUntil(() => arena.Hero.CurrentState == HeroStates.PlayerState.JumpUp, 2);
        arena.World.Run(0.1f);
        Assert.Equal(HDirection.Left, arena.Hero.Direction);
    }

    [Fact]
    public void Buttons_that_would_come_in_a_pause_come_after_it()
    {
        using var arena = new Arena("hero 8 2\nground 0 2 40 2", prepare: static () => GamePrefs.SpecialSkillLevel = 1);
        arena.Hero.ForceStand();
        arena.World.Hold(KeyCode.Escape, 0.05f);
        // This comes while the game is paused, so whatever it brings back has to wait for the
        // pause to end.
        arena.Hero.Resume();
        arena.World.Run(1);
        arena.World.Hold(KeyCode.Return, 0.05f); // "Resume"
        arena.World.Run(0.5f);
        // The skill is available at level 1 and Return also starts it, so the second value shows
        // that closing the pause did not set it off.
        Assert.Equal((true, false), (MainGameUI.Instance!.ShowingControlButtons, arena.Hero.Skilling));
    }

    [Fact]
    public void A_direction_held_over_a_break_counts_anew()
    {
        Touch(Left, ControlButtonType.Right);
        // The thumb stays on the button throughout. Switching off cancels the press, and switching
        // on has to report it a second time without a new touch.
        PlayerController.Instance.SetActive(false);
        World.Run(0.5f);
        Assert.True(Hero.Standing);
        PlayerController.Instance.SetActive(true);
        World.Run(0.1f);
        Assert.True(Hero.Walking);
        Assert.Equal(["+Right", "xRight", "+Right"], _heard);
    }
}
