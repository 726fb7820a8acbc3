/*
 * Gives a random reward for a watched video while charges remain. ConstructReward counts the
 * charges and either shows the next reward or destroys the cell; OnWatched spends one, pays what
 * was shown and calls it again. The saved state is a count and a start time, from which
 * GetRewardRemain works out what has grown since.
 */
using System.Globalization;

namespace WildFive;

/// <summary>A gift for a video, as long as there are any: one more comes with every hour.</summary>
public sealed class ShopVideoButton(Label txtCount, Label txtValue, Image icon, Button btnTooltip, Widget buttonRoot) : ShopBaseButton
{
    private const float PulseScale = 1.1f, PulseDuration = 0.5f; // s

    private DailyReward _reward = ShopHelper.Config.VideoRewards[0];

    /// <summary>Just before it goes.</summary>
    public event Callback? OnOutOfReward;

    private static int Capacity => ShopHelper.Config.VideoRewardCapacity;

    /// <summary>Those that have grown since are counted anew each time.</summary>
    public static int GetRewardRemain()
    {
        if (GamePrefs.VideoRewardRemain >= Capacity) return GamePrefs.VideoRewardRemain = Capacity;
        var start = GamePrefs.VideoRewardTime ??= Helper.CurrentTime();
        // With 1 stored, 3600 s per charge and 2.5 hours gone, total is 1 + 2 = 3. The sum is not
        // stored below capacity, so spending may take the stored number below zero while the grown
        // charges still make up for it.
        var total = GamePrefs.VideoRewardRemain + (int)Math.Floor((Helper.CurrentTime() - start).TotalSeconds / ShopHelper.Config.VideoRewardSec);
        if (total >= Capacity) GamePrefs.VideoRewardRemain = Capacity;
        return Math.Clamp(total, 0, Capacity);
    }

    protected override void Created()
    {
        btnTooltip.Clicked += () => TooltipPanel.ShowTooltip(Configs.TextVideoRewardTitle, Configs.TextVideoRewardContent, btnTooltip.Node.Children[0]);
        Pay(buttonRoot, new(BuyType.Video), OnWatched);
        txtCount.Node.Parent!.ScaleTo(PulseScale, PulseDuration).Eased(Eases.Linear).Looped(Tween.Endless, Loop.BackAndForth);
        ConstructReward();
    }

    private void ConstructReward()
    {
        var charges = GetRewardRemain();
        if (charges <= 0)
        {
            OnOutOfReward?.Invoke();
            Node.Destroy();
            return;
        }
        _reward = ShopHelper.Config.RandomVideoReward;
        icon.ShowWhole(_reward.Icon);
        (txtCount.Text, txtValue.Text) = ($"{charges}", $"{_reward.Value}");
        txtValue.Node.Active = _reward.ShowsValue;
    }

    private void OnWatched(bool success)
    {
        if (!success) return;
        // Must precede the decrement: growth starts anew when a full stock is broken, otherwise
        // the time spent at capacity would count as new charges.
        if (GamePrefs.VideoRewardRemain >= Capacity) GamePrefs.VideoRewardTime = Helper.CurrentTime();
        GamePrefs.VideoRewardRemain--;
        _reward.Pay(icon.Node.Position);
        ConstructReward();
    }
}
