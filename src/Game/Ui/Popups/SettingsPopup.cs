namespace WildFive;

/// <summary>Sound, music, and two ways to say that one likes the game.</summary>
public sealed class SettingsPopup(Button btnLikeUs, Button btnRateUs, Button btnClose, Label txtVersion) : PopupBehaviour
{
    public static void LikeUs() => Praise("like_us", MissionManager.OnLikeFacebook, static () => Device.Open(Configs.FacebookURL));
    public static void RateUs() => Praise("rate_us", MissionManager.OnRateGame, Helper.OpenAppStore);

    protected override void Created()
    {
        base.Created();
        btnLikeUs.Clicked += LikeUs;
        btnRateUs.Clicked += RateUs;
        btnClose.Clicked += Close;
        txtVersion.Text = $"Version {Device.Version}";
    }

    private static void Praise(string eventName, Action tellMission, Action open)
    {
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
