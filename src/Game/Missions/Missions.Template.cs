/*
 * Builds the widget trees for the mission cards, the notification, the chest and its opening
 * effect, and puts chest and mission panel on the map. A template first makes the icons, labels
 * and buttons that its component works with, then hands the same instances to the component's
 * constructor and to the tree, so the two must stay in step. Way and Bar build the pieces that
 * several templates share. StageSelectionMission creates the chest and the panel on demand, and
 * keeps the menu disabled while a completed mission plays out.
 */
namespace WildFive;

public static partial class Templates
{
    public static readonly Template MiniMissionPanel = new(static () =>
    {
        var (icon, progress, key) = (new Image { TakesHits = false }, Kit.Dark("", 32), Kit.Dark("", 38));
        return new Widget("MiniMissionPanel", 232, 18, 210, 152)
        {
            new Image(Art.Cell, Fill.Sliced),
            new MiniMissionPanel(icon, progress, key),
            new Widget("_icon", 8, 18, 104, 104) { icon },
            new Widget("_progress", 110, 18, 88, 50) { progress },
            Kit.Picture("Key", Art.IconKey, 112, 78, 54, 54),
            new Widget("_rewardKey", 160, 80, 40, 50) { key },
        };
    });

    public static readonly Template FullMissionPanel = new(static () =>
    {
        var icon = new Image { TakesHits = false };
        var text = Kit.Dark("", 46, Anchor.Left);
        var coin = Kit.Dark("", 40, Anchor.Left);
        var key = Kit.Dark("", 40, Anchor.Left);
        var price = Kit.Light("", 38);
        var gems = Kit.Light("", 38);
        // Made ahead of the tree because the panel's constructor takes these two widgets as well,
        // besides the labels with the amounts.
        var (coinPlace, keyPlace) = (Kit.Picture("_spawnCoin", Art.IconCoin, 540, 120, 64, 64), Kit.Picture("_spawnKey", Art.IconKey, 712, 120, 64, 64));
        // The out argument sets progress while the tuple is built; progress then goes to the
        // panel's constructor, and bar, the widget around it, into the tree.
        var (byCoin, byVideo, finish, bar) = (new Button(), new Button(), new Button(), Bar(150, 130, 370, out var progress));
        text.Wraps = true;
        // The three buttons fill the width exactly: margins of 30, widths of 256 and gaps of 16
        // make 30 + 3 * 256 + 2 * 16 + 30 = 860. A change to one of them moves the others.
        return new Widget("FullMissionPanel", 206, -196, 860, 380)
        {
            new Image(Art.Panel, Fill.Sliced), new FullMissionPanel(icon, text, progress, coin, coinPlace, key, keyPlace, price, byCoin, byVideo, gems, finish),
            new Widget("_icon", 26, 30, 120, 120) { icon },
            new Widget("_desc", 160, 26, 660, 96) { text },
            bar,
            coinPlace,
            new Widget("_rewardCoin", 612, 124, 90, 56) { coin },
            keyPlace,
            new Widget("_rewardKey", 784, 124, 60, 56) { key },
            Kit.Button("_replaceByCoin", Art.ButtonBlue, 30, 226, 256, 116, byCoin, Way(Art.IconRestart, Art.IconCoin, price)),
            Kit.Button("_replaceByVideo", Art.ButtonBlue, 302, 226, 256, 116, byVideo, Way(Art.IconRestart, Art.IconVideo)),
            Kit.Button("_finish", Art.ButtonGreen, 574, 226, 256, 116, finish, Way(Art.IconTick, Art.IconGem, gems)),
        };
    });

    public static readonly Template MissionNotification = new(static () =>
    {
        var (icon, bar) = (new Image { TakesHits = false }, Bar(110, 24, 380, out var progress));
        return new Widget("MissionNotification", Anchor.Top, size: new(520, 92), pivot: new(0.5f, 1))
        {
            new Image(Art.PanelDark, Fill.Sliced),
            new MissionNotification(icon, progress),
            new Widget("_icon", 16, 5, 82, 82) { icon },
            bar,
        };
    });

    public static readonly Template MissionChest = new(static () =>
    {
        var (back, chest, time) = (new Image(Art.PanelDark, Fill.Sliced), new Image(Art.Chest) { TakesHits = false }, Kit.Light("", 27));
        // Shares the foot of the card with the bar: this text covers 126 to 170 in height and the
        // bar 128 to 172, so they overlap when both are visible. MissionChest receives this widget
        // and the bar's progress.
        var open = new Widget("_openText", 34, 126, 150, 44) { Kit.Light("Open!", 40) };
        var bar = Bar(24, 128, 150, out var progress);
        var key = Kit.Picture("_keyTransform", Art.IconKey, -4, 112, 60, 60);
        // Works on the time label, so the label is made first. The countdown goes into the tree
        // and also to MissionChest.
        var countDown = new TimeCountdown(time);
        return new Widget("MissionChest", 14, 8, 190, 176)
        {
            back,
            new Button(),
            new ButtonShake(),
            new Widget("_chest", 27, 12, 140, 116) { chest },
            open,
            bar,
            new Widget("Time", 50, 128, 136, 42) { countDown, new Widget("Text", Anchor.Fill) { time } },
            key,
            new MissionChest(back, open, chest, countDown, progress, key),
        };
    });

    /// <summary>Placed about the middle of the open chest.</summary>
    public static readonly Template EffectOpenChest = new(static () =>
    {
        // Back, treasure and front are added in this order so that the treasure lies between the
        // two halves of the chest.
        var opened = new Widget("Opened", Anchor.Centre)
        {
            Kit.Picture("Back", Art.ChestOpenBack, -278, -189, 556, 289),
        };
        // Each entry gives the middle of a picture and its size, while Kit.Picture takes a corner.
        // The first coin, at -179, 26 with size 130, therefore gets the corner -244, -39.
        foreach (var (picture, x, y, size) in new[] { (Art.IconCoin, -179, 26, 130), (Art.IconCoin, 181, 26, 130), (Art.IconCoin, -63, 19, 130),
            (Art.IconCoin, 69, 19, 130), (Art.IconGem, -96, -18, 160), (Art.IconGem, 95, -18, 160), (Art.IconCoin, -171, -23, 132), (Art.IconCoin,
                146, -32, 132), (Art.IconStar, 0, -60, 160), (Art.IconCoin, 0, 56, 130) })
            opened.Add(Kit.Picture("Treasure", picture, x - size / 2f, y - size / 2f, size, size));
        opened.Add(Kit.Picture("Front", Art.ChestOpenFront, -269, 35, 538, 306));
        // Both are centred by hand: the closed chest runs from -232 to 232 and the row for the
        // items from -450 to 450. That row covers -510 to -240 in height and so stays clear of the
        // chest's back, which begins at -189.
        var (closed, items) = (Kit.Picture("Closed", Art.Chest, -232, -59, 464, 400), new Widget("_parentItemBonus", -450, -510, 900, 270));
        var (glow, hint) = (Glow.Of("_glow", new(0, 60), 2600, Glow.Gold), Kit.GoOn(0, -372));
        // The root measures 1 by 1, so the offsets of its parts count practically from a single
        // point and not from the corner of a card.
        return new Widget("EffectOpenChest", Anchor.Centre, new(0, -120), new(1, 1))
        {
            new EffectOpenChest(Mission2.Chest.Reward.MissionChestRewardConfig.Values, closed, opened, items, glow, hint),
            glow,
            closed,
            opened,
            Kit.Confetti(),
            items,
            hint,
        };
    });

    public static readonly Template ItemBonusUI = new(static () =>
    {
        var (icon, text) = (new Image { TakesHits = false }, Kit.Light("", 76));
        text.Raised = true;
        return new Widget("ItemBonusUI", Anchor.Centre, size: new(260, 270))
        {
            new ItemBonusUI(icon, text),
            Glow.Shine("Shine", new(0, 23), 380, Colour.Of("#FFE9A8")),
            new Widget("_icon", 12, 8, 235, 196) { icon }, new Widget("_txtBonus", 0, 202, 260, 72) { text },
        };
    });

    // What a button does, and for what.
    private static Widget Way(Sprite action, Sprite currency, Label? amount = null)
    {
        // Without an amount the row holds just the two icons, as on the button that replaces a
        // mission by video.
        var way = new Widget("Way", Anchor.Fill) { new Row(12), Kit.Icon(action, 56), Kit.Icon(currency, 54) };
        if (amount != null) way.Add(new Widget("Text") { amount });
        return way;
    }

    /// <summary>
    /// Returns the widget for the tree and passes out the component that the caller gives to its
    /// panel. The fill is 12 narrower and 12 lower than the frame, which leaves an edge of 6 all
    /// round: a width of 150 gives a fill of 138 by 32.
    /// </summary>
    private static Widget Bar(float x, float y, float width, out ProgressBar progress)
    {
        var (bar, text) = (new Image(Art.BarProgress, Fill.Horizontal) { TakesHits = false }, Kit.Light("", 28));
        progress = new() { Bar = bar, Progress = text };
        return new Widget("_progressBar", x, y, width, 44)
        {
            new Image(Art.Bar, Fill.Sliced) { TakesHits = false },
            progress,
            new Widget("Fill", Anchor.Left, new(6, 0), new(width - 12, 32), new(0, 0.5f)) { bar }, // grows to the right
            new Widget("Text", Anchor.Fill) { text },
        };
    }
}

/// <summary>Chest and mission on the map.</summary>
public sealed class StageSelectionMission(PageNavigatior mainMenuNavigator) : Component
{
    /// <summary>
    /// Null until LazyInit has found a current mission.
    /// </summary>
    private MissionPanel? _missionPanel;

    /// <summary>
    /// Disables the menu before asking the panel. If CheckComplete returns false the menu is
    /// enabled again at once; if it returns true that is left to the callback. Without a panel or a
    /// menu nothing is touched.
    /// </summary>
    public void CheckMissionComplete()
    {
        // Tried again here because there may have been no current mission when the component
        // started.
        LazyInit();
        if (_missionPanel == null || MainMenu.Instance is not { } menu) return;
        menu.EnableUI(false);
        if (!_missionPanel.CheckComplete(() => menu.EnableUI(true))) menu.EnableUI(true);
    }

    protected override void Started()
    {
        MissionNotification.Init();
        LazyInit();
    }

    /// <summary>
    /// Can be called repeatedly: an existing panel ends it at once, and an existing chest is not
    /// made twice. The chest comes before the test for a mission, so it appears even when there is
    /// none.
    /// </summary>
    private void LazyInit()
    {
        if (_missionPanel != null) return;
        if (MissionChest.Instance == null) MissionChest.Create(Node);
        if (MissionManager.CurrentMission is not { } mission) return;
        _missionPanel = MissionPanel.Create(Node);
        _missionPanel.PageNavigator = mainMenuNavigator;
        // Both handlers look the menu up when they run, so they hold no reference to it and do
        // nothing if it is gone. They are set before Construct hands over the mission.
        _missionPanel.OnStartComplete = static () => MainMenu.Instance?.EnableUI(false);
        _missionPanel.OnDidComplete = static () => MainMenu.Instance?.EnableUI(true);
        _missionPanel.Construct(mission);
    }
}
