namespace WildFive;

/// <summary>Tells the social service that the game is played. Without a network it does nothing.</summary>
public static class SocialHelper
{
    public static void Init() => Begin(OnHideGame);
    public static void ActivateApp() => Begin(null);

    private static void Begin(Callback<bool>? onHideGame)
    {
        if (!Helper.IsOnline()) return;
        if (Services.Social.Started) ActivateAppCallback();
        else Services.Social.Start(ActivateAppCallback, onHideGame);
    }

    private static void ActivateAppCallback() => Services.Social.ActivateApp();

    // All waits stand still while the service's own screens cover the game.
    private static void OnHideGame(bool isGameShown) => Clock.Scale = isGameShown ? 1 : 0;
}
