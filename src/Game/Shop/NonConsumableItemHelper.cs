/*
 * Ties each lasting purchase to its saved flag in GamePrefs and to its texts. IsPurchased reads
 * the flag that SetPurchased writes, so a new item needs the same pair in both, and its texts in
 * GetTitle and GetContent.
 */
namespace WildFive;

/// <summary>What is bought once and stays.</summary>
public enum NonComsumableItem { None = -1, FreeContinueCheckpoint, RemoveAdsChest, DoubleCoinEndGame, RemoveEnforcedAds }

public static class NonConsumableItemHelper
{
    /// <summary>
    /// Five names less None make 4, so the items are numbered 0 to 3.
    /// </summary>
    public static int NumItem { get; } = Enum.GetValues<NonComsumableItem>().Length - 1; // without None

    /// <summary>
    /// None and unknown numbers count as not bought.
    /// </summary>
    public static bool IsPurchased(NonComsumableItem item) => item switch
    {
        NonComsumableItem.FreeContinueCheckpoint => GamePrefs.FreeContinue,
        NonComsumableItem.RemoveAdsChest => GamePrefs.NoVideoAdsChest,
        NonComsumableItem.DoubleCoinEndGame => GamePrefs.DoubleCoin,
        NonComsumableItem.RemoveEnforcedAds => GamePrefs.NoEnforcedAds,
        _ => false,
    };

    /// <summary>
    /// False takes the item away again; None and unknown numbers change nothing.
    /// </summary>
    public static void SetPurchased(NonComsumableItem item, bool value)
    {
        if (item == NonComsumableItem.FreeContinueCheckpoint) GamePrefs.FreeContinue = value;
        if (item == NonComsumableItem.RemoveAdsChest) GamePrefs.NoVideoAdsChest = value;
        if (item == NonComsumableItem.DoubleCoinEndGame) GamePrefs.DoubleCoin = value;
        if (item == NonComsumableItem.RemoveEnforcedAds) GamePrefs.NoEnforcedAds = value;
    }

    public static string GetTitle(NonComsumableItem item) => item switch
    {
        NonComsumableItem.FreeContinueCheckpoint => Configs.TextInspectFreeCheckpointTitle,
        NonComsumableItem.RemoveAdsChest => Configs.TextInspectRemoveAdsChestTitle,
        NonComsumableItem.DoubleCoinEndGame => Configs.TextInspectDoubleCoinTitle,
        NonComsumableItem.RemoveEnforcedAds => Configs.TextInspectRemoveEnforceAdsTitle,
        _ => "",
    };

    public static string GetContent(NonComsumableItem item) => item switch
    {
        NonComsumableItem.FreeContinueCheckpoint => Configs.TextInspectFreeCheckpointContent,
        NonComsumableItem.RemoveAdsChest => Configs.TextInspectRemoveAdsChestContent,
        NonComsumableItem.DoubleCoinEndGame => Configs.TextInspectDoubleCoinContent,
        NonComsumableItem.RemoveEnforcedAds => Configs.TextInspectRemoveEnforceAdsContent,
        _ => "",
    };

    /// <summary>
    /// The name must match exactly: "RemoveAdsChest" gives 1, while an unknown name and "None" give
    /// -1. This holds as long as the enum counts up from 0 without gaps.
    /// </summary>
    public static int GetPermanentIndex(string name) =>
        Enumerable.Range(0, NumItem).Select(static i => ((NonComsumableItem)i).ToString()).ToList().IndexOf(name);
}
