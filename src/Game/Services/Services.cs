namespace WildFive;

/// <summary>The one place where services from outside are chosen. Here nobody is signed in, there is no advertising, and no settings come from afar.</summary>
public static class Services
{
    private const string SettingsFile = "services.txt"; // name=value, a line each

    private static Dictionary<string, string>? _settings;

    static Services() => World.Cleared += static () =>
    {
        (Games, Remote, Ads, Analytics, Social) = (new(), new(), new(), new(), new());
        _settings = null;
    };

    public static GameService Games { get; set; } = new();
    public static RemoteSettings Remote { get; set; } = new();
    public static AdService Ads { get; set; } = new();
    public static AnalyticsService Analytics { get; set; } = new();
    public static SocialService Social { get; set; } = new();

    /// <summary>Of this installation: keys, unit ids, addresses. Empty where nobody has set one.</summary>
    public static string Setting(string name)
    {
        _settings ??= ReadSettings();
        return _settings.GetValueOrDefault(name, "");
    }

    private static Dictionary<string, string> ReadSettings()
    {
        var settings = new Dictionary<string, string>();
        foreach (var line in (Folder.Content.ReadText(SettingsFile) ?? "").Split('\n'))
            if (line.Split('=', 2, StringSplitOptions.TrimEntries) is [var name, var value]) settings[name] = value;
        return settings;
    }
}
