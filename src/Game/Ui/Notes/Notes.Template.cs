/*
 * Builds the node trees of a cursor, a tooltip, a short message, a dark cover and a moving
 * backdrop. Each template holds a function that makes a new tree. Parts that a component drives
 * are made first, then handed to its constructor and also hung in the tree, so both hold the same
 * object.
 */
using System.Numerics;

namespace WildFive;

public static partial class Templates
{
    /// <summary>
    /// RepeatBackground jumps back 425 along the diagonal, about 300 on each axis: one QuiltSize
    /// and half an IconDistance. It keeps its own 600 for the icons, so a change here has to be
    /// made there too.
    /// </summary>
    private const float IconDistance = 600, QuiltSize = 300;

    public static readonly Template ShopCursorObj =
        new(static () => new Widget("ShopCursorObj", Anchor.Fill) { Kit.Shown(Art.CellChosen, Fill.Sliced) });

    public static readonly Template TooltipPanel = new(static () =>
    {
        var (title, content, stats) = (Kit.Dark("", 40), Kit.Dark("", 28), new Widget("_statsRoot", 30, 132, 400, 80) { new Column(8) });
        content.Wraps = true;
        // The pivot in the middle of the lower edge lets the panel stand on the point where
        // TooltipPanel puts it.
        return new Widget("TooltipPanel", Anchor.Centre, size: new(460, 230), pivot: new(0.5f, 0))
        {
            new TooltipPanel(title, content, stats), new Image(Art.Panel, Fill.Sliced), // whoever clicks on it presses nothing behind it
            new Widget("_txtTitle", 30, 24, 400, 50) { title }, new Widget("_txtContent", 30, 82, 400, 112) { content }, stats,
        };
    });

    public static readonly Template UINotificationText = new(static () =>
    {
        var (text, canvas) = (Kit.Light("", 46), new Canvas());
        // The event sits at the very end of the clip and carries the name that ClipReached
        // compares, so the message removes itself after 1.6 s.
        var appear = new Clip("Appear", 1.6f) { Events = [new(1.6f, nameof(WildFive.UINotificationText.DestroySelf))], Moves = Appear };
        var player = new ClipPlayer(new(appear)) { InRealTime = true };
        return new Widget("UINotificationText", Anchor.Centre, new(0, 350), new(900, 110)) // over titles, not over what they name
        {
            canvas,
            player,
            new Group(),
            Kit.Shown(Art.PanelDark, Fill.Sliced),
            new UINotificationText(text, player, canvas),
            new Widget("_txtMessage", Anchor.Fill) { text },
        };

        static void Appear(Node node, float share)
        {
            // Full size is reached after a sixth of the clip, about 0.27 s.
            node.Scale = new Vector2(Eases.OutBack(Math.Min(1, share * 6)));
            // Opaque until share 0.8, then it fades: at 0.9 the alpha is 0.5.
            node.Get<Group>()!.Alpha = Math.Min(1, (1 - share) * 5);
        }
    });

    public static readonly Template OverlayUI = new(static () =>
    {
        var overlay = new Image(Art.Pixel) { Tint = Kit.Shade with { A = 0 } };
        return new Widget("OverlayUI", Anchor.Fill) { new OverlayUI(overlay), overlay };
    });

    /// <summary>The dark behind the end of a stage.</summary>
    public static readonly Template CoverBG =
        new(static () => new Widget("CoverBG", Anchor.Fill) { new Image(Art.Pixel) { Tint = Kit.Shade with { A = 0 } } });

    // Two grids, one between the icons of the other: the cloth jumps by half their distance, and nobody sees it.
    public static readonly Template RepeatBG = new(static () =>
    {
        // Four quilts more than the picture leave 600 to spare on each side, beyond the 425 that
        // the cloth may wander from the middle.
        var cloth = new Widget("_bgIconRoot", Anchor.Centre, size: Canvas.PictureSize + new Vector2(4 * QuiltSize))
        {
            Kit.Shown(Art.QuiltLevelUp, Fill.Tiled),
            Icons(0),
            Icons(IconDistance / 2),
        };
        var move = new Widget("_moveTransform", Anchor.Centre, size: cloth.Size) { cloth };
        var flare = Glow.Of("_flareTransform", new(-560, -20), 2600, Glow.LevelUp);
        // RepeatBackground fades the Group of this very node without a check for null, so it has
        // to stay here.
        return new Widget("RepeatBG", Anchor.Fill)
        {
            new Group(),
            new RepeatBackground(move, flare, cloth),
            move,
            flare,
            new Widget("Touch", Anchor.Fill) { new Image { Tint = Colour.Clear }, new TouchPanel { Enabled = false } },
        };
    });

    private static Widget Icons(float shift)
    {
        const int columns = 6, rows = 4;
        // A cell of 90 and a gap of 510 make a step of 600, so the grid measures 3600 by 2400. The
        // shift goes both right and along the other axis, which puts the second grid between the
        // icons of the first.
        var grid = new Widget("Icons", Anchor.Centre, new(shift, shift), new(columns * IconDistance, rows * IconDistance))
        {
            new Grid(new(90, 90), new(IconDistance - 90, IconDistance - 90)),
        };
        for (var i = 0; i < columns * rows; i++)
            grid.Add(new Widget($"Icon{i}", size: new(90, 90)) { new Image(Art.FxPaw) { Tint = new(1, 1, 1, 0.12f), TakesHits = false } });
        return grid;
    }
}
