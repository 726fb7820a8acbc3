namespace WildFive;

/// <summary>
/// Counts what in the shop wants attention, by urgency: rewards and offers, skills that can be paid for, and skills that have just opened.
/// Recounted only when asked.
/// </summary>
public static class ShopNotificationManager
{
    static ShopNotificationManager() =>
        World.Cleared += static () => (IsAlex, NumNotificationLow, NumNotificationNormal, NumNotificationHigh) = (false, 0, 0, 0);

    /// <summary>Only his skills are bought level by level.</summary>
    public static bool IsAlex { get; private set; }

    public static int NumNotificationLow { get; private set; }
    public static int NumNotificationNormal { get; private set; }
    public static int NumNotificationHigh { get; private set; }

    public static void Update()
    {
        NumNotificationLow = CheckNotificationLow();
        NumNotificationHigh = CheckNotificationHigh();
        UpdateNotificationNormal();
    }

    public static void UpdateCharacter(PlayerType characterIndex)
    {
        IsAlex = characterIndex == PlayerType.Alex;
        Messenger.Broadcast(EventID.ShopNotificationUpdated);
    }

    public static void UpdateNotificationNormal()
    {
        NumNotificationNormal = CheckNotificationNormal();
        Messenger.Broadcast(EventID.ShopNotificationUpdated);
    }

    /// <summary>The player sees them all before him: until there is more to buy, they are no news.</summary>
    public static void PointOutSkills()
    {
        if (!IsAlex) return;
        foreach (var skill in OwnedSkills.ForSale)
        {
            if (!skill.UpgradeableNotified()) skill.SetNotifyState(true);
            if (!skill.UnlockNewShowed()) skill.SetUnlockNewShowed();
        }
    }

    public static int CheckNotificationLow() => (ShopDailyRewardButton.IsDailyRewardReady() ? 1 : 0) + (GamePrefs.OfferState < 0 ? 1 : 0);
    public static int CheckNotificationNormal() => OwnedSkills.ForSale.Count(static skill => !skill.UpgradeableNotified());
    public static int CheckNotificationHigh() => OwnedSkills.ForSale.Count(static skill => !skill.UnlockNewShowed());
}
