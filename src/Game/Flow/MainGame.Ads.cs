namespace WildFive;

// Advertisements in a stage. There is nobody who shows any yet.
public sealed partial class MainGame
{
    public static bool IsVideoLoaded => false;
    public static bool IsInterstitialLoaded => false;

    /// <param name="callback">Whether it was seen to its end.</param>
    public static void ShowRewardedVideo(Callback<bool> callback) => callback(false);
    public static void ShowRewardedVideo2(Callback<bool> callback) => callback(false);
    public static void ShowRewardedInterstitial(Callback<bool> callback) => callback(false);
    public static void ShowInterstitial(Callback callback) => callback();
}
