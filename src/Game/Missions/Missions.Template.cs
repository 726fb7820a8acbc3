namespace WildFive;

public static partial class Templates
{
    public static readonly Template MiniMissionPanel = new(static () =>
    {
        var (icon, progress, key) = (new Image { TakesHits = false }, Kit.Dark("", 38), Kit.Dark("", 38));
        return new Widget("MiniMissionPanel", 232, 18, 210, 152) { new Image(Art.Cell, Fill.Sliced), new MiniMissionPanel(icon, progress, key), new Widget("_icon", 8, 18, 104, 104) { icon }, new Widget("_progress", 110, 18, 94, 50) { progress }, Kit.Picture("Key", Art.IconKey, 112, 78, 54, 54), new Widget("_rewardKey", 160, 80, 40, 50) { key } };
    });

    public static readonly Template FullMissionPanel = new(static () =>
    {
        var (icon, text, coin, key, price, gems) = (new Image { TakesHits = false }, Kit.Dark("", 46, Anchor.Left), Kit.Dark("", 40, Anchor.Left), Kit.Dark("", 40, Anchor.Left), Kit.Light("", 38), Kit.Light("", 38));
        var (coinPlace, keyPlace) = (Kit.Picture("_spawnCoin", Art.IconCoin, 540, 130, 64, 64), Kit.Picture("_spawnKey", Art.IconKey, 700, 130, 64, 64));
        var (byCoin, byVideo, finish, bar) = (new Button(), new Button(), new Button(), Bar(150, 130, 370, out var progress));
        text.Wraps = true;
        return new Widget("FullMissionPanel", 0, -200, 860, 380)
        {
            new Image(Art.Panel, Fill.Sliced), new FullMissionPanel(icon, text, progress, coin, coinPlace, key, keyPlace, price, byCoin, byVideo, gems, finish),
            new Widget("_icon", 26, 30, 120, 120) { icon }, new Widget("_desc", 160, 26, 660, 96) { text }, bar, coinPlace, new Widget("_rewardCoin", 612, 134, 90, 56) { coin }, keyPlace, new Widget("_rewardKey", 772, 134, 60, 56) { key },
            Kit.Button("_replaceByCoin", Art.ButtonBlue, 30, 226, 256, 116, byCoin, Kit.Icon(Art.IconRestart, 56, x: -84), Kit.Icon(Art.IconCoin, 52, x: -20), Kit.Words(price, x: 58)),
            Kit.Button("_replaceByVideo", Art.ButtonBlue, 302, 226, 256, 116, byVideo, Kit.Icon(Art.IconRestart, 56, x: -50), Kit.Icon(Art.IconVideo, 60, x: 40)),
            Kit.Button("_finish", Art.ButtonGreen, 574, 226, 256, 116, finish, Kit.Icon(Art.IconTick, 56, x: -84), Kit.Icon(Art.IconGem, 52, x: -20), Kit.Words(gems, x: 54)),
        };
    });

    public static readonly Template MissionNotification = new(static () =>
    {
        var (icon, bar) = (new Image { TakesHits = false }, Bar(110, 32, 380, out var progress));
        return new Widget("MissionNotification", Anchor.Top, size: new(520, 110), pivot: new(0.5f, 1)) { new Image(Art.PanelDark, Fill.Sliced), new MissionNotification(icon, progress), new Widget("_icon", 14, 8, 92, 92) { icon }, bar };
    });

    public static readonly Template MissionChest = new(static () =>
    {
        var (back, chest, time) = (new Image(Art.PanelDark, Fill.Sliced), new Image(Art.Chest) { TakesHits = false }, Kit.Light("", 34));
        var (open, bar, key) = (new Widget("_openText", 0, 126, 190, 44) { Kit.Light("Open!", 40) }, Bar(24, 128, 150, out var progress), Kit.Picture("_keyTransform", Art.IconKey, -4, 112, 60, 60));
        var countDown = new TimeCountdown(time);
        return new Widget("MissionChest", 14, 8, 190, 176)
        {
            back, new Button(), new ButtonShake(), new Widget("_chest", 27, 12, 140, 116) { chest }, open, bar, new Widget("Time", 0, 128, 190, 42) { countDown, new Widget("Text", Anchor.Fill) { time } }, key, new MissionChest(back, open, chest, countDown, progress, key),
        };
    });

    public static readonly Template EffectOpenChest = new(static () =>
    {
        var (closed, opened) = (Kit.Picture("Closed", Art.Chest, -130, -110, 260, 220), new Widget("Opened", -170, -200, 340, 310) { Kit.Picture("Back", Art.ChestOpenBack, 0, 0, 340, 310), Kit.Picture("Front", Art.ChestOpenFront, 0, 0, 340, 310) });
        var (items, glow) = (new Widget("_parentItemBonus", -450, -380, 900, 200), new Widget("_glow", Anchor.Centre, size: new(1000, 1000)) { new Image(Art.FxRays) { TakesHits = false, Tint = new(1, 0.95f, 0.7f, 0.6f) } });
        return new Widget("EffectOpenChest", Anchor.Centre, new(0, -120), new(1, 1)) { new EffectOpenChest(Mission2.Chest.Reward.MissionChestRewardConfig.Values, closed, opened, items, glow), glow, closed, opened, items };
    });

    public static readonly Template ItemBonusUI = new(static () =>
    {
        var (icon, text) = (new Image { TakesHits = false }, Kit.Light("", 60));
        return new Widget("ItemBonusUI", Anchor.Centre, size: new(200, 200)) { new ItemBonusUI(icon, text), new Widget("_icon", 10, 0, 180, 150) { icon }, new Widget("_txtBonus", 0, 140, 200, 60) { text } };
    });

    private static Widget Bar(float x, float y, float width, out ProgressBar progress)
    {
        var (bar, text) = (new Image(Art.BarProgress, Fill.Horizontal) { TakesHits = false }, Kit.Light("", 28));
        progress = new() { Bar = bar, Progress = text };
        return new Widget("_progressBar", x, y, width, 44) { new Image(Art.Bar, Fill.Sliced) { TakesHits = false }, progress, new Widget("Fill", Anchor.Fill, size: new(-12, -12)) { bar }, new Widget("Text", Anchor.Fill) { text } };
    }
}

/// <summary>Chest and mission on the map.</summary>
public sealed class StageSelectionMission(PageNavigatior mainMenuNavigator) : Component
{
    private MissionPanel? _missionPanel;

    public void CheckMissionComplete()
    {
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

    private void LazyInit()
    {
        if (_missionPanel != null) return;
        if (MissionChest.Instance == null) MissionChest.Create(Node);
        if (MissionManager.CurrentMission is not { } mission) return;
        _missionPanel = MissionPanel.Create(Node);
        _missionPanel.PageNavigator = mainMenuNavigator;
        _missionPanel.OnStartComplete = static () => MainMenu.Instance?.EnableUI(false);
        _missionPanel.OnDidComplete = static () => MainMenu.Instance?.EnableUI(true);
        _missionPanel.Construct(mission);
    }
}
