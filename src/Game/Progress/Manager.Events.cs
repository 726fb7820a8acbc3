/*
 * Turns what happens in play into event names and text values for the analytics service. Callers
 * use the typed methods, which build the strings and hand them to the LogEvent overloads, and
 * these end in Services.Analytics.Log. Details go either into the event name itself or into a
 * value under a named parameter. No state is kept here, but a few methods read GameManager,
 * GamePrefs or a skill's level at the moment of the call, so it matters when they are called.
 */
namespace WildFive;

// What is told to whoever counts how the game is played. Names and values stay as they are.
public sealed partial class Manager
{
    /// <summary>
    /// An event without details passes null for both parameter and value.
    /// </summary>
    public static void LogEvent(string name) => Services.Analytics.Log(name, null, null);
    public static void LogEvent(string name, string parameter, string value) => Services.Analytics.Log(name, parameter, value);
    public static void LogEvent(string name, string parameter, int value) => LogEvent(name, parameter, $"{value}");
    /// <summary>
    /// Sent as "1" or "0", in the same form as the success marks in the event names.
    /// </summary>
    public static void LogEvent(string name, string parameter, bool value) => LogEvent(name, parameter, Digit(value));

    /// <summary>
    /// Zone 2, stage 5 gives "25", with nothing between the two numbers.
    /// </summary>
    public static string GetStageName(int zone, int stage) => $"{zone}{stage}";

    /// <param name="area">That of the checkpoint, or 0.</param>
    public static void LogEventStageStart(int zone, int stage, int area)
    {
        (bool Enabled, string Name)[] all =
            [(GameManager.EnableBoosterDamage, "damage"), (GameManager.EnableBoosterShield, "shield"), (GameManager.EnableBoosterMana, "mana")];
        // The array fixes the order, so one set of boosters has one spelling: damage and mana give
        // "damage_mana", never the reverse.
        var boosters = string.Join('_', all.Where(static booster => booster.Enabled).Select(static booster => booster.Name));
        // The last part is never left blank: zone 2, stage 5, area 0 without boosters gives
        // "25_0_none".
        LogEvent("stage_start", "stage_area_boosters", $"{GetStageName(zone, stage)}_{area}_{(boosters.Length > 0 ? boosters : "none")}");
    }

    /// <summary>
    /// Quit, lose and revive share one value format, such as "25_3", so they can be compared by
    /// place.
    /// </summary>
    public static void LogEventStageQuit(int zone, int stage, int area) => LogEvent("stage_quit", "stage_area", $"{GetStageName(zone, stage)}_{area}");
    public static void LogEventStageLose(int zone, int stage, int area) => LogEvent("stage_lose", "stage_area", $"{GetStageName(zone, stage)}_{area}");
    public static void LogEventStageRevive(int zone, int stage, int area) => LogEvent("stage_revive", "stage_area", $"{GetStageName(zone, stage)}_{area}");
    /// <summary>
    /// The last number is stars here, not the area, hence another parameter name.
    /// </summary>
    public static void LogEventStageWin(int zone, int stage, int stars) => LogEvent("stage_win", "stage_star", $"{GetStageName(zone, stage)}_{stars}");

    /// <summary>
    /// The price is part of the name, so each price counts as an event of its own: 50 gives
    /// "buy_checkpoint_50".
    /// </summary>
    public static void LogEventBuyCheckpoint(int coins) => LogEvent($"buy_checkpoint_{coins}");
    /// <summary>
    /// Failed attempts are told too: zone 3 gives "buy_zone_3_1" when bought and "buy_zone_3_0"
    /// when not.
    /// </summary>
    public static void LogEventBuyZone(int zone, bool success) => LogEvent($"buy_zone_{zone}_{Digit(success)}");
    public static void LogEventGetVideoBag(bool success) => LogEvent($"get_video_bag_{Digit(success)}");
    public static void LogEventGetInterstitialBag(bool success) => LogEvent($"get_interstitial_bag_{Digit(success)}");
    public static void LogEventGetAdsTV() => LogEvent("get_ads_tv");
    public static void LogEventUseSkill(SkillType skill) => LogEvent($"use_skill_{skill}");
    /// <summary>
    /// The level is looked up during the call, so logging before or after a level change can give
    /// different values.
    /// </summary>
    public static void LogEventBuySkill(SkillType skill, bool success) =>
        LogEvent("skill_buy", "type_level_success", $"{skill}_{skill.GetLevel(1)}_{Digit(success)}");
    public static void LogEventBuyHat(CostumeType costume, bool success) => LogEvent($"buy_hat_{costume}_{Digit(success)}");
    public static void LogEventBuyShirt(CostumeType costume, bool success) => LogEvent($"buy_shirt_{costume}_{Digit(success)}");
    public static void LogEventBuyCombo(CostumeType costume, bool success) => LogEvent($"buy_combo_{costume}_{Digit(success)}");
    public static void LogEventGetDailyReward() => LogEvent("get_daily_reward");
    public static void LogEventBuyBooster(Booster booster, bool success) => LogEvent($"buy_booster_{booster}_{Digit(success)}");
    /// <summary>
    /// Spaces in the title become underscores, other characters stay: "Big Pack" bought gives
    /// "buy_misc_Big_Pack_1". The title must not be null.
    /// </summary>
    public static void LogEventBuyMisc(string title, bool success) => LogEvent($"buy_misc_{title.Replace(' ', '_')}_{Digit(success)}");
    public static void LogEventBuyCoin(int coins, bool success) => LogEvent($"buy_coin_{coins}_{Digit(success)}");
    public static void LogEventBuyStar(int stars, bool success) => LogEvent($"buy_star_{stars}_{Digit(success)}");
    /// <summary>
    /// The index is read now and not passed in, so log before moving on to another offer.
    /// </summary>
    public static void LogEventBuyOffer(bool success) => LogEvent($"buy_offer_{GamePrefs.OfferIndex}_{Digit(success)}");
    public static void LogEventBuyHardOffer(bool success) => LogEvent($"buy_hardOffer_{GamePrefs.HardOfferIndex}_{Digit(success)}");
    public static void LogEventReplaceMissionByCoin(bool success) => LogEvent($"mission_replace_coin_{Digit(success)}");
    public static void LogEventReplaceMissionByVideo(bool success) => LogEvent($"mission_replace_video_{Digit(success)}");
    public static void LogEventForceFinishMission(bool success) => LogEvent($"mission_force_finish_{Digit(success)}");
    public static void LogEventOpenMissionChest() => LogEvent("mission_chest_open");
    public static void LogEventInterstitialStart() => LogEvent("interstitial_start");
    public static void LogEventRewardedVideoStart() => LogEvent("rewarded_video_start");
    public static void LogEventRewardedVideoSkip() => LogEvent("rewarded_video_skip");
    public static void LogEventRewardedVideoComplete() => LogEvent("rewarded_video_complete");

    private static string Digit(bool value) => value ? "1" : "0";
}
