/*
 * Opens the social page or the app store and reports it to the missions. Both static entry points
 * go through Praise, so they also work without this component.
 */
namespace WildFive;

/// <summary>Two ways to say that one likes the game, and which version of it this is.</summary>
public sealed class MenuSettings(Button btnLikeUs, Button btnRateUs, Label txtVersion) : Component
{
    public static void LikeUs() => Praise("like_us", MissionManager.OnLikeSocialPage, static () => Device.Open(Configs.SocialPageUrl));
    public static void RateUs() => Praise("rate_us", MissionManager.OnRateGame, Helper.OpenAppStore);

    protected override void Created()
    {
        btnLikeUs.Clicked += LikeUs;
        btnRateUs.Clicked += RateUs;
        txtVersion.Text = $"Version {Device.Version}";
    }

    private static void Praise(string eventName, Action tellMission, Action open)
    {
        // Checked first, because offline nothing may count: no event is logged and no mission
        // advances for a page that cannot load.
        if (!Helper.IsOnline())
        {
            Manager.ShowMessage(Configs.TextInternetError, null);
            return;
        }
        Manager.LogEvent(eventName);
        tellMission();
        open();
    }
}
