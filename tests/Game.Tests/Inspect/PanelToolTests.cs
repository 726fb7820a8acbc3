/*
 * Drives the debug panel helpers with simulated keys, taps and time. Show hangs a Shower into the
 * tree, which runs the test's controls whenever the panel is drawn; the test then presses, taps or
 * runs the world and looks at what the controls recorded in captured locals. The world has to
 * exist before Show is called.
 */
using System.Numerics;
using WildFive.DebugPanels;

namespace WildFive.Tests;

public sealed class PanelToolTests
{
    /// <summary>
    /// A number is reported when typing rests or when its third digit arrives. So "12" is still
    /// pending after 0.3 s, while "1234" has already given 123 and its 4 waits as the start of the
    /// next number.
    /// </summary>
    [Theory]
    [InlineData("7", 0.5f, new[] { 7 })]
    [InlineData("07", 0.5f, new[] { 7 })]
    [InlineData("0", 0.5f, new[] { 0 })]
    [InlineData("12", 0.3f, new int[0])]
    [InlineData("1234", 0.3f, new[] { 123 })]
    public void A_typed_number_counts_after_half_a_second_or_with_its_last_digit(string keys, float wait, int[] expected)
    {
        using var world = new World();
        var (typed, inPanel) = (new List<int>(), new List<int>());
        // The same keys go to two inputs, one fed by panel events and one asked once a frame, and
        // both must report the same numbers.
        NumberInput input = new(typed.Add), panelInput = new(inPanel.Add);
        Show(() => panelInput.Update(Panel.Event));
        world.Framed += () => input.Update();
        foreach (var key in keys) world.Hold((KeyCode)key, 0.02f);
        world.Run(wait);
        Assert.Equal(expected, typed);
        Assert.Equal(expected, inPanel);
    }

    [Theory]
    [InlineData(0.3f, true)]
    [InlineData(0.4f, false)]
    public void Two_quick_taps_into_the_corner_show_a_hidden_panel(float between, bool expected)
    {
        using var world = new World();
        var (isShown, draws) = (false, 0);
        Show(() => GUIHelper.ToggleDebug(ref isShown, () => draws++));
        Tap(world, new(50, 50));
        // Two frames of 1/60 s are taken off the wait, so 0.3 runs for about 0.267 s and 0.4 for
        // about 0.367 s.
        world.Run(between - 2 / 60f);
        Tap(world, new(50, 50));
        Assert.Equal(expected, isShown);
        Assert.Equal(expected, draws > 0);
    }

    [Fact]
    public void One_list_is_open_at_a_time_and_closes_with_a_choice()
    {
        using var world = new World();
        ComboBox left = new("", "{0}", 3), right = new("", "{0}", 3);
        int inLeft = 0, inRight = 0, changes = 0;
        Show(() =>
        {
            Panel.In(new(0, 0, 500, 500), () => changes += left.OnGUI(ref inLeft) ? 1 : 0);
            Panel.In(new(500, 0, 500, 500), () => changes += right.OnGUI(ref inRight) ? 1 : 0);
        });
        // Both boxes have the same layout, 500 pixels apart, so adding aside turns a place in the
        // left one into the same place in the right one.
        Vector2 button = new(15, 10), thirdItem = new(15, 95), aside = new(500, 0);
        Tap(world, button);
        Tap(world, button + aside);
        Tap(world, thirdItem); // closed by now
        Assert.Equal(0, changes);
        Tap(world, button + aside);
        Tap(world, thirdItem + aside);
        // The tap before this one chose index 2 and closed the list, so the same place now changes
        // nothing and the count stays at 1.
        Tap(world, thirdItem + aside);
        Assert.Equal((0, 2, 1), (inLeft, inRight, changes));
    }

    [Fact]
    public void Who_uses_a_key_keeps_it_from_the_next_one()
    {
        using var world = new World();
        var heard = new List<string>();
        Show(() =>
        {
            if (GUIEvent.isKeyA) heard.Add("A");
            if (GUIEvent.isKeyShiftA) heard.Add("Shift+A");
            if (GUIEvent.useFKey is var key and not GUIEvent.FKey.None) heard.Add(key.ToString());
            if (GUIEvent.usesArrowKey is var arrow and not GUIEvent.ArrowKey.None) heard.Add(arrow.ToString());
            // This question must come after the two above: it would hear F3 or a command if they
            // had not used up the key.
            if (GUIEvent.isF3 || GUIEvent.useCommand != GUIEvent.Command.None) heard.Add("used before");
            if (GUIEvent.isReturn) heard.Add("Return");
        });
        foreach (var key in new[] { KeyCode.A, KeyCode.F3, KeyCode.Left, KeyCode.KeypadEnter, KeyCode.LeftShift, KeyCode.A })
        {
            world.Press(key);
            world.Frame();
            // Shift stays down, so the last A is pressed together with it and is heard both as "A"
            // and as "Shift+A".
            if (key != KeyCode.LeftShift) world.Release(key);
            world.Frame();
        }
        Assert.Equal(["A", "F3", "Left", "Return", "A", "Shift+A"], heard);
    }

    [Fact]
    public void The_frame_rate_nears_the_true_one_and_rests_in_a_pause()
    {
        using var world = new World();
        var display = new FPSDisplay();
        new Node { display }.Attach(null);
        world.Frame();
        Assert.Equal(600, display.FrameRate);
        world.Run(2);
        Assert.Equal(60, display.FrameRate);
        Clock.Scale = 0.5f;
        world.Run(2);
        // The rate is counted in scaled time: at half speed a frame of 1/60 s lasts 1/120 s. At
        // scale 0 no time passes, and the last value stays.
        Assert.Equal(120, display.FrameRate);
        Clock.Scale = 0;
        world.Run(1);
        Assert.Equal(120, display.FrameRate);
    }

    private static void Show(Action controls) => new Node { new Shower(controls) }.Attach(null);

    private static void Tap(World world, Vector2 pixel)
    {
        world.Press(pixel);
        world.Lift();
    }

    private sealed class Shower(Action controls) : Component
    {
        protected override void ShowPanel() => controls();
    }
}
