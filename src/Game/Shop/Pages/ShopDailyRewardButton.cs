/*
 * Offers a timed gift and pays it out. GamePrefs keeps the index of the drawn reward and the time
 * of the draw; an index outside the list asks UpdateReward for a new draw and a new wait.
 * Collecting pays, sets the index to -1 and updates, after which Tick counts down and updates once
 * more when the time is over.
 */
using System.Globalization;

namespace WildFive;

/// <summary>A gift for each day. The next one is drawn when the last was taken, and stays a secret until its time.</summary>
public sealed class ShopDailyRewardButton(Image icon, Node collectRoot, Node countDownRoot, Label txtValue, Button btnTooltip, Node freeObj, Label txtCountDown)
    : Component
{
    private float _remainTime; // s

    private static DailyReward[] Rewards => ShopHelper.Config.DailyRewards;
    private static DailyReward Reward => Rewards[GamePrefs.CurrentDailyRewardIndex];

    public static bool IsDailyRewardReady() => RemainingTime() <= 0;

    public void OnClickCollect()
    {
        Manager.LogEventGetDailyReward();
        // Has to come before the index is reset, because Reward looks itself up by that index.
        Reward.Pay(icon.Node.Position);
        GamePrefs.CurrentDailyRewardIndex = -1;
        UpdateReward();
        MissionManager.OnGetDailyReward();
    }

    public void OnClickTooltip()
    {
        // While waiting, the text gives nothing away about the reward. The last argument is a
        // plural ending: a value of 1 gets none, 2 gets an s.
        var content = _remainTime > 0 ? Configs.TextDailyRewardContentWait
            : string.Format(CultureInfo.InvariantCulture, Configs.TextDailyRewardContentFormat, Reward.Value, Reward.Type, Reward.Value >= 2 ? "s" : "");
        TooltipPanel.ShowTooltip(Configs.TextDailyRewardTitle, content, btnTooltip.Node.Children[0]);
    }

    protected override void Created()
    {
        btnTooltip.Clicked += OnClickTooltip;
        // Searches inactive nodes too, since either the collect part or the countdown may be
        // hidden at this point.
        collectRoot.Below<Button>(inactive: true)!.Clicked += OnClickCollect;
        countDownRoot.Below<UIClock>(inactive: true)!.OnTick += Tick;
        UpdateReward();
    }

    private static float RemainingTime()
    {
        // With no saved time, Configs.DailyRewardTime counts as already elapsed, which sets the
        // wait for the very first gift.
        var elapsed = GamePrefs.DailyRewardTime is { } start ? (Helper.CurrentTime() - start).TotalSeconds : Configs.DailyRewardTime;
        return (float)Math.Round(ShopMiscConfig.DailyRewardSec - elapsed);
    }

    // Mana only for those who can use it.
    private static int Draw()
    {
        var hasSkill = Configs.IsSkillUnlockUse(GamePrefs.SpecialSkillLevel);
        // At least one reward other than mana has to be configured, or the list is empty for a
        // player without the skill and the lookup below throws.
        var indexes = Enumerable.Range(0, Rewards.Length).Where(i => hasSkill || Rewards[i].Type != DailyReward.RewardType.BoosterMana).ToList();
        indexes.Shuffle();
        return indexes[0];
    }

    private void UpdateReward()
    {
        // Catches the -1 after collecting as well as a saved index that is too high for the
        // present list. The time is stored before RemainingTime reads it.
        if (GamePrefs.CurrentDailyRewardIndex < 0 || GamePrefs.CurrentDailyRewardIndex >= Rewards.Length)
        {
            GamePrefs.DailyRewardTime = Helper.CurrentTime();
            GamePrefs.CurrentDailyRewardIndex = Draw();
        }
        _remainTime = RemainingTime();
        var waits = _remainTime > 0;
        icon.ShowWhole(waits ? SpriteFactory.IconRandom : Reward.Icon);
        txtValue.Text = $"{Reward.Value}";
        txtValue.Node.Active = !waits && Reward.ShowsValue;
        (countDownRoot.Active, collectRoot.Active, freeObj.Active) = (waits, !waits, !waits);
        txtCountDown.Text = _remainTime.ToShortTimeString();
    }

    private void Tick()
    {
        // Once the gift is ready there is nothing to count, and it waits until it is collected.
        if (_remainTime <= 0) return;
        _remainTime = RemainingTime();
        if (_remainTime <= 0) UpdateReward();
        else txtCountDown.Text = _remainTime.ToShortTimeString();
    }
}
