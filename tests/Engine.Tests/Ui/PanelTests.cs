/*
 * Checks panels that are declared anew in each pass. A Shower runs a test's delegate from
 * ShowPanel, and the delegate reads Panel.Event or draws a button. The tests press pixels or keys
 * and look at the clicks and the kinds of pass that came of it.
 */
using System.Numerics;

namespace WildFive.Engine.Tests;

public class PanelTests
{
    /// <summary>
    /// The delegate runs once per pass, so several times in a frame; what it counts must depend on
    /// the event.
    /// </summary>
    private sealed class Shower(Action show) : Component
    {
        protected override void ShowPanel() => show();
    }

    [Fact]
    public void A_button_is_clicked_where_the_layout_put_it()
    {
        using var world = new World();
        var clicks = 0;
        var style = PanelStyle.Button with { Width = 100, Height = 30, Margin = Vector2.Zero };
        new Node { new Shower(() => Panel.In(new(10, 10, 500, 300), () =>
        {
            Panel.Gap();
            Panel.Row(() =>
            {
                Panel.Gap();
                if (Panel.Button("Play", style)) clicks++;
                Panel.Gap(20);
            });
        })) }.Attach(null);

        Click(new(400, 290)); // 500 + 10 - 20 - 100 is its left edge, 300 + 10 - 30 its upper one
        Assert.Equal(1, clicks);
        // Ten pixels left of the button's edge at 390, and then ten above its edge at 280.
        Click(new(380, 290));
        Click(new(400, 270));
        Assert.Equal(1, clicks);

        void Click(Vector2 pixel)
        {
            world.Press(pixel);
            world.Lift();
        }
    }

    [Fact]
    public void Each_pass_is_about_one_thing_that_can_be_used_up()
    {
        using var world = new World();
        var (first, second) = (new List<PanelEventKind>(), new List<PanelEventKind>());
        new Node
        {
            new Shower(() =>
            {
                // Noted before Use, so this list holds KeyDown where the second Shower, which
                // comes later in the same pass, finds Used.
                first.Add(Panel.Event.Kind);
                if (Panel.Event is { Kind: PanelEventKind.KeyDown, Key: KeyCode.A, Shift: true }) Panel.Event.Use();
            }),
            new Shower(() => second.Add(Panel.Event.Kind)),
        }.Attach(null);
        world.Press(KeyCode.LeftShift);
        world.Frame();
        // Drops the passes that Shift brought about; Shift itself stays held for the A.
        first.Clear();
        second.Clear();
        world.Press(KeyCode.A);
        world.Frame();
        Assert.Equal([PanelEventKind.Layout, PanelEventKind.KeyDown, PanelEventKind.Layout, PanelEventKind.Picture], first);
        Assert.Equal([PanelEventKind.Layout, PanelEventKind.Used, PanelEventKind.Layout, PanelEventKind.Picture], second);
    }
}
