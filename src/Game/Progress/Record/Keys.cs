/*
 * Gives each saved value the short key under which the local record and the cloud hold it, and can
 * turn such a key back into the constant's name. GetName builds its table by reflection on the
 * first call and keeps it in _names for later ones.
 */
using System.Reflection;

namespace WildFive;

/// <summary>What the values are called in a saved record. Never change one: players have them on their disks.</summary>
public static class Keys
{
    public const string GameVersion = "a1", DataVersion = "a2", UserID = "id";
    public const string FirstTime = "b1", Coin = "b2", Gem = "b4", FreeGem = "b51", FreeGemSpawnTime = "b52";
    /// <summary>
    /// Some keys begin with others, as "c10" does with "c1", so a search in raw text has to check
    /// what follows a match.
    /// </summary>
    public const string PlayerLevel = "c1", Star = "c2", GroundAttackLevel = "c3", AirAttackLevel = "c4", DoubleJumpLevel = "c5",
        HoldThrowLevel = "c6", SpecialSkillLevel = "c7", ShootingAttackLevel = "c8", RunAttackLevel = "c81", CurrentHat = "c9",
        CurrentShirt = "c10", PlayerType = "c11";
    public const string Stars = "d1", Checkpoint = "d2", CurrentStage = "d3", NewUnlockStage = "d4", SeenZoneUnlockNotify = "d5",
        ManaUnlocked = "d6", ComingSoonZone = "d7", StageKeys = "d8";
    /// <summary>
    /// VersionHandler removes the two keys with an underscore from records older than version 1.
    /// </summary>
    public const string UnlockShop = "e1", _NewUnlockShop = "e2", _NewUpgradeShop = "e3", TotalBoosterMana = "e4",
        TotalBoosterShield = "e5", TotalBoosterDamage = "e6", Hats = "e7", Shirts = "e8", DailyRewardIndex = "e9",
        DailyRewardTime = "e10", OfferIndex = "e11", OfferTime = "e12", OfferBought = "e13", OfferState = "e131",
        HardOfferIndex = "e132", NoVideoAdsChest = "e14", NoEnforcedAds = "e15", DoubleCoin = "e16", FreeContinue = "e17",
        SkillNotificationFlags = "e18", SkillUnlockNewFlags = "e19", CharacterTypeFlags = "e20", AdvertNewCharacter = "e21",
        VideoRewardRemain = "e22", VideoRewardTime = "e23";
    public const string MissionMaxLevel = "f1", MissionSelectedIndices = "f2", MissionJson = "f3", MissionStartNextIndex = "f31",
        MissionChestId = "f4", MissionChestCount = "f5", MissionChestKey = "f6", MissionChestUnlockTime = "f7", RatedGame = "f8",
        LikedSocialPage = "f9";
    public const string SoundEnabled = "g1", MusicEnabled = "g2";

    private static Dictionary<string, string>? _names;

    /// <summary>For people; the key itself when nobody knows it.</summary>
    public static string GetName(string key)
    {
        // Private fields such as _names are not picked up. The public ones must all be constants
        // with different values: GetRawConstantValue throws on any other field, and ToDictionary
        // on a repeated key.
        _names ??= typeof(Keys).GetFields(BindingFlags.Public | BindingFlags.Static)
            .ToDictionary(static field => (string)field.GetRawConstantValue()!, static field => field.Name);
        return _names.GetValueOrDefault(key, key);
    }
}
