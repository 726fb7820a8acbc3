/*
 * Holds the settings that AdsManager reads for its cool-down, network and banner, together with
 * the required version. They start from the defaults; Init registers those with Services.Remote,
 * fetches, and on success activates and copies the new values into the properties. When offline or
 * after a failed fetch, just RequiredVersion is read from Preferences and the others keep their
 * values. World.Cleared brings the defaults back.
 */
namespace WildFive;

/// <summary>The few settings that the makers can change without a new version: how often there are advertisements, and which version may still run.</summary>
public static class RemoteConfig
{
    public const string KeyRequiredVersion = "required_version";
    /// <summary>
    /// With these, AdsManager waits 1200 s at one open stage, 900 at two, 300 at four, and from
    /// five on the minimum of 60.
    /// </summary>
    public const float DefaultStartCoolDown = 1200, DefaultStageUnlockMinus = 300, DefaultMinCoolDown = 60, DefaultAdsBannerChance = 0; // s; percent
    public const string DefaultAdsNetwork = "main";
    public const int DefaultRequiredVersion = 1;

    private const string KeyStartCoolDown = "ads_startCoolDown", KeyStageUnlockMinus = "ads_stageUnlockMinus", KeyMinCoolDown = "ads_minCoolDown",
        KeyAdsNetwork = "ads_network", KeyAdsBannerChance = "ads_bannerChance";

    static RemoteConfig()
    {
        SetDefault();
        World.Cleared += SetDefault;
    }

    public static float StartCoolDown { get; private set; }
    public static float StageUnlockMinus { get; private set; }
    public static float MinCoolDown { get; private set; }
    public static float AdsBannerChance { get; private set; }
    public static string AdsNetwork { get; private set; } = DefaultAdsNetwork;
    public static int RequiredVersion { get; private set; }

    /// <param name="handler">Whether new settings have come.</param>
    public static void Init(Callback<bool>? handler)
    {
        // Every key read in UpdateProperties needs an entry, because RemoteSettings looks here
        // when nothing usable was fetched and throws if the key is missing.
        Services.Remote.SetDefaults(new Dictionary<string, object>
        {
            [KeyStartCoolDown] = DefaultStartCoolDown, [KeyStageUnlockMinus] = DefaultStageUnlockMinus, [KeyMinCoolDown] = DefaultMinCoolDown,
            [KeyAdsNetwork] = DefaultAdsNetwork, [KeyAdsBannerChance] = DefaultAdsBannerChance, [KeyRequiredVersion] = DefaultRequiredVersion,
        });
        // Offline the handler is called before Init returns, otherwise later.
        if (!Helper.IsOnline())
        {
            OnFetchFailed();
            handler?.Invoke(false);
            return;
        }
        // Fetch may answer on any thread, so the properties and the handler are left to
        // Outside.Post.
        Services.Remote.Fetch(success => Outside.Post(() =>
        {
            if (success)
            {
                // Must precede UpdateProperties, as fetched values are read only after activation.
                Services.Remote.Activate();
                UpdateProperties();
            }
            else OnFetchFailed();
            handler?.Invoke(success);
        }));
    }

    // A version that was locked out stays so without a network.
    private static void OnFetchFailed() => RequiredVersion = Preferences.Get(KeyRequiredVersion, DefaultRequiredVersion);

    private static void UpdateProperties()
    {
        StartCoolDown = GetFloat(KeyStartCoolDown);
        MinCoolDown = GetFloat(KeyMinCoolDown);
        StageUnlockMinus = GetFloat(KeyStageUnlockMinus);
        AdsNetwork = Services.Remote.GetText(KeyAdsNetwork);
        AdsBannerChance = GetFloat(KeyAdsBannerChance);
        // A number too big for an int keeps its low 32 bits and does not throw: 4294967297 becomes
        // 1.
        RequiredVersion = unchecked((int)Services.Remote.GetWhole(KeyRequiredVersion));
        // Stored for OnFetchFailed, which falls back on it in later runs.
        Preferences.Set(KeyRequiredVersion, RequiredVersion);
    }

    private static float GetFloat(string key) => (float)Services.Remote.GetNumber(key);

    /// <summary>
    /// Both tuples must keep the same order; two floats swapped would still compile.
    /// </summary>
    private static void SetDefault() => (StartCoolDown, StageUnlockMinus, MinCoolDown, AdsNetwork, AdsBannerChance, RequiredVersion) =
        (DefaultStartCoolDown, DefaultStageUnlockMinus, DefaultMinCoolDown, DefaultAdsNetwork, DefaultAdsBannerChance, DefaultRequiredVersion);
}
