/*
 * Builds the panel, badge, prizes and hints of the popup, and the row template for its stats.
 * Build calls one helper for each piece, and the helpers fill the fields that the other half of
 * the class uses. The panel starts without rows: they are copied into _root from
 * Templates.LevelUpStats as stats turn out to have grown. Names matter in the badge, where the
 * clips find their two children by name.
 */
using System.Numerics;

namespace WildFive;

public sealed partial class LevelUpPopup2
{
    private ClipPlayer _levelUpAnimator = null!; // all set by the template
    private Label _txtPreviousLevel = null!, _txtLevel = null!;
    private LevelUpStats _bonusCoin = null!;
    private Widget _unlockedPlace = null!, _unlockedRoot = null!, _root = null!;
    private Image _unlockedIcon = null!;
    /// <summary>
    /// Both hints share one place, so PlusBack switches the first off before the second comes on.
    /// </summary>
    private readonly Widget _addUp = Kit.GoOn(360, -489, "Click to add it up"), _goOn = Kit.GoOn(360, -489);

    internal static Node Build()
    {
        var popup = new LevelUpPopup2();
        return new Widget("LevelUpPopup2", Anchor.Fill)
        {
            popup, new Group(), Kit.Untouchable(), Kit.Confetti(), Hero(),
            new Widget("Panel", 900, 250, 840, 740)
            {
                new Image(Art.Panel, Fill.Sliced), Kit.Ribbon("Title", new Label("LEVEL UP!", 76), -67, -54, 974, 139),
                popup.Rows(),
                new Widget("Prizes", 60, 440, 720, 250) { new Row(20), popup.Bonus(), popup.Unlocked() },
            },
            popup.Badge(), popup._addUp, popup._goOn,
        };
    }

    /// <summary>
    /// Makes a clip that scales the children "Old" and "New" of the animator's node, so both must
    /// exist under these names. The function turns the eased share into the two sizes.
    /// </summary>
    private static Clip Springs(string name, float length, Func<float, (float Old, float New)> at) => new(name, length)
    {
        Moves = (node, share) =>
        {
            // The last step gives exactly 1, so the badges end at full size whatever the rounding
            // of the easing.
            var (old, now) = at(share < 1 ? Eases.OutBack(share) : 1);
            (node.Child("Old")!.Scale, node.Child("New")!.Scale) = (new(old), new(now));
        },
    };

    // Beside the panel, and as glad as the player. Only he grows.
    private static Node Hero() => Kit.Figure("Hero", PlayerSkinConfig.Figure(PlayerType.Alex), "cheer", -420, -355, 3.4f);

    // The old level gives way to the new one.
    private Widget Badge()
    {
        // Appear ends at sizes (1, 0), just where LevelUp begins, so the change between them shows
        // no jump. Next leads from one to the other, 0.5 + 0.6 = 1.1 s in all. Construct asks for
        // these lengths by name to time the rows.
        _levelUpAnimator = new ClipPlayer(new(Springs("Appear", 0.5f, static size => (size, 0)), Springs("LevelUp", 0.6f, static size => (1, size))),
            new(new ClipState("Appear") { Next = "LevelUp" }, new("LevelUp"))) { InRealTime = true };
        (_txtPreviousLevel, _txtLevel) = (Kit.Light("", 57), Kit.Light("", 84));
        var level = new Widget("New", 171, 0, 198, 198) { new Image(Art.BadgeLevelMax), Kit.Words(_txtLevel, y: -13) };
        return new Widget("_levelUpAnimator", 1122, 8, 400, 200)
        {
            _levelUpAnimator,
            new Widget("Old", 0, 50, 135, 135) { new Image(Art.BadgeLevelOld), Kit.Words(_txtPreviousLevel, y: -10) },
            Kit.Picture("Arrow", Art.IconNext, 122, 84, 72, 72),
            Glow.Shine("Shine", new(70, 1), 330, Kit.Gold),
            level,
        };
    }

    // What is won ends on what there was: rows stand so far right of their root's pivot.
    private Widget Rows()
    {
        // Three rows of 92 and two gaps of 12 fill the height of 300 exactly; a fourth stat would
        // not fit.
        _root = new Widget("_root", 60, 116, 720, 300) { new Column(12) };
        return _root;
    }

    private Widget Bonus()
    {
        var amount = new Label("+0", 64, Kit.Gold, Kit.Ink);
        // ConstructSpecial writes only the amount, so the other parts are in no tree. This one is
        // not in _stats either, so PlusBack does not run on it.
        _bonusCoin = new LevelUpStats(new Widget(), new(), amount, new());
        // The Group is needed: the amount fades in through the Group on the node of its
        // LevelUpStats.
        return new Widget("_bonusCoin", size: new(350, 250))
        {
            _bonusCoin, new Group(), new Image(Art.Cell, Fill.Sliced), Kit.Picture("Coins", Art.PackCoin1, 83, 18, 184, 153), Kit.Words(amount, y: -72),
        };
    }

    private Widget Unlocked()
    {
        _unlockedIcon = Kit.Shown();
        _unlockedRoot = new Widget("_unlockedRoot", Anchor.Fill)
        {
            new Image(Art.CellChosen, Fill.Sliced), Glow.Shine("Shine", default, 300, Kit.Gold with { A = 0.5f }),
            new Widget("Icon", 97, 22, 156, 156) { _unlockedIcon },
            new Widget("Text", 20, 184, 310, 44) { Kit.Dark("Now for sale", 36) },
        };
        // The outer widget is the place in the row of prizes, and the inner one is what appears
        // later. With 350 + 20 + 350 = 720 the two prizes fill the row.
        return _unlockedPlace = new Widget("Unlocked", size: new(350, 250)) { _unlockedRoot };
    }
}

public static partial class Templates
{
    public static readonly Template LevelUpPopup2 = new(WildFive.LevelUpPopup2.Build);

    /// <summary>
    /// Both kinds of row differ only in their measures.
    /// </summary>
    public static readonly Template LevelUpStats = new(static () => StatsCell(720, 92, 470)), HeroStats = new(static () => StatsCell(500, 110, 370));

    private static Widget StatsCell(float width, float height, float valueX)
    {
        const float lip = 6; // below the face of a cell
        // Centres the icon of 70 on the face without the lip: at a height of 92 it starts at 86 /
        // 2 - 35 = 8, with 8 left below it.
        var icon = new Widget("_iconRoot", 24, (height - lip) / 2 - 35, 70, 70);
        var title = Kit.Dark("", 46, Anchor.Left);
        var value = Kit.Dark("0", 54);
        var plus = new Label("", 50, Kit.Gain);
        return new("LevelUpStats", size: new(width, height))
        {
            new LevelUpStats(icon, title, value, plus),
            new Group(),
            new Image(Art.Cell, Fill.Sliced),
            icon,
            new Widget("_txtTitle", 118, 0, valueX - 140, height - lip) { title },
            new Widget("_txtBase", valueX, 0, 120, height - lip) { value }, new Widget("_txtPlus", valueX + 130, 0, 110, height - lip) { plus },
        };
    }
}
