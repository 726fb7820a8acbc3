/*
 * Holds the wording of messages, titles and tooltips as constants, so they are fixed at compile
 * time and need no loading. Those with numbered places are patterns: the caller must fill them
 * with as many arguments, in that order, before they are shown. The others go out as they stand.
 */
namespace WildFive;

// Every message, title and tooltip that the game shows from code. {0}, {1} are filled in; colour tags belong to the text.
public static partial class Configs
{
    public const string TextNewOfferComingSoon = "New offer coming soon!";
    public const string TextWarning = "Warning";
    /// <summary>
    /// Takes two arguments, joined by a dash: 2 and 5 read as "stage 2-5".
    /// </summary>
    public const string TextOverwriteCheckpointDataFormat = "Save data at stage {0}-{1} will be lost";
    public const string TextResetCheckpoint = "Your checkpoint data will be lost";
    public const string TextNotifyBuyBooster = "Buy booster in shop";
    public const string TextInternetError = "No internet connection!";
    public const string TextAdsNotReady = "Video not ready, come back late!";
    public const string ConfirmReplaceMission = "Do you want to replace mission?";
    public const string ConfirmFinishMission = "Do you want to finish mission?";
    public const string TextBoosterDamageInspectorFormat = "Increase {0} damage";
    /// <summary>
    /// The number lands inside the colour tags, so only it is tinted; the caller passes it bare,
    /// without tags of its own.
    /// </summary>
    public const string TextBoosterManaInspectorFormat = "Give extra <color=#00ABFF>{0}</color> mana";
    public const string TextBoosterShieldInspectorFormat = "Create a shield block <color=#00CA12FF>{0}</color> damage";
    /// <summary>
    /// The colour is the one in ColorGemString, written out again: a change there doesn't reach
    /// this text.
    /// </summary>
    public const string TextGemPackInspectorFormat = "Add {0} <color=#00CA12FF>Gems</color>";
    /// <summary>
    /// Likewise repeats the value of ColorCoinString, as the star texts below do.
    /// </summary>
    public const string TextCoinPackInspectorFormat = "Add {0} <color=#A1B200FF>Coins</color>";
    /// <summary>
    /// Has no place to fill in, since the number is part of the text; the plural form below takes
    /// the count, so the caller has to choose between them by whether it is 1.
    /// </summary>
    public const string TextStarPackInspectorSingular = "Add 1 <color=#A1B200FF>Star</color>";
    public const string TextStarPackInspectorPluralFormat = "Add {0} <color=#A1B200FF>Stars</color>";
    public const string TextInspectRemoveEnforceAdsTitle = "Remove Ads";
    public const string TextInspectRemoveEnforceAdsContent = "All enforce Ads will be removed";
    public const string TextInspectRemoveAdsChestTitle = "Remove chest Ads";
    public const string TextInspectRemoveAdsChestContent = "You won't have to watch ads to get rewards in chest";
    public const string TextInspectDoubleCoinTitle = "Double coin";
    public const string TextInspectDoubleCoinContent = "X2 your coin reward at the end of stage";
    public const string TextInspectFreeCheckpointTitle = "Continue for free";
    public const string TextInspectFreeCheckpointContent = "Free resume game at check point!";
    public const string TextDailyRewardTitle = "Daily Reward";
    public const string TextDailyRewardContentWait = "Come back every day to collect your reward";
    /// <summary>
    /// No space stands between the last two places, so the third can be an ending: 5, "Coin" and
    /// "s" give "Add 5 Coins". If nothing is to follow, an empty third argument is still needed.
    /// </summary>
    public const string TextDailyRewardContentFormat = "Add {0} {1}{2}";
    public const string TextVideoRewardTitle = "Video Reward";
    public const string TextVideoRewardContent = "Watch a short ads video to get reward";
    public const string TextRunsTwice = "Wild Five is running already.";
    /// <summary>
    /// Takes the name of what can't be used, at the start of the sentence.
    /// </summary>
    public const string TextDamaged = "{0} is missing or damaged. Please install Wild Five again.";
    public const string TextNotRead = "Your saved game can't be read now. You can play, but nothing will be saved.";
    public const string TextNotSaved = "Your progress can't be saved: the disk is full, or the folder can't be written.";

    public const string TextCloudUnknownVersionTitle = "Unknown version";
    public const string TextCloudUnknownVersionMessage = "You need to update to backup data";
    public const string TextCloudDataChangedTitle = "Sync data";
    public const string TextCloudDataChangedMessage = "Data changed";
    public const string TextCloudAccountChangedTitle = "Sync data";
    public const string TextCloudAccountChangedMessage = "Account changed";
    public const string TextCloudReloadButton = "Reload";
    public const string TextUpdateVersion = "You need to update new version to continue!";
}
