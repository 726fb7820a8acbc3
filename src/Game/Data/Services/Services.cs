using System.Globalization;

namespace WildFive;

/// <summary>The one place where services from outside are chosen. Here nobody is signed in, there is no advertising, and no settings come from afar.</summary>
public static class Services
{
    private const string SettingsFile = "services.txt"; // name=value, a line each

    private static Dictionary<string, string>? _settings;

    static Services() => World.Cleared += static () =>
    {
        (Games, Remote, Ads, Social) = (new(), new(), new(), new());
        _settings = null;
    };

    public static GameService Games { get; set; } = new();
    public static RemoteSettings Remote { get; set; } = new();
    public static AdService Ads { get; set; } = new();
    public static SocialService Social { get; set; } = new();

    /// <summary>Of this installation: keys, unit ids, addresses. Empty where nobody has set one.</summary>
    public static string Setting(string name)
    {
        _settings ??= (Folder.Content.ReadText(SettingsFile) ?? "").Split('\n').Select(static line => line.Split('=', 2, StringSplitOptions.TrimEntries)).Where(static parts => parts.Length == 2).ToDictionary(static parts => parts[0], static parts => parts[1]);
        return _settings.GetValueOrDefault(name, "");
    }
}

/// <summary>The player's account, and one saved game in it.</summary>
public class GameService
{
    public virtual bool SignedIn => false;
    public virtual string? PlayerId => null;

    public virtual void Begin(bool savedGames) { }
    public virtual void SignIn(Callback<bool> callback) => callback(false);
    public virtual void SignOut() { }

    /// <param name="callback">Gets null when it cannot be read.</param>
    public virtual void Read(string name, Callback<byte[]?> callback) => callback(null);
    public virtual void Write(string name, byte[] bytes, Callback<bool> callback) => callback(false);
}

/// <summary>Settings that change without a new version of the game.</summary>
public class RemoteSettings
{
    private IReadOnlyDictionary<string, object> _defaults = new Dictionary<string, object>();

    public void SetDefaults(IReadOnlyDictionary<string, object> defaults) => _defaults = defaults;

    /// <summary>May answer on any thread.</summary>
    public virtual void Fetch(Callback<bool> callback) => callback(false);

    /// <summary>From now on the fetched ones are read.</summary>
    public virtual void Activate() { }

    public double GetNumber(string key) => Convert.ToDouble(Value(key), CultureInfo.InvariantCulture);
    public long GetWhole(string key) => Convert.ToInt64(Value(key), CultureInfo.InvariantCulture);
    public string GetText(string key) => Convert.ToString(Value(key), CultureInfo.InvariantCulture) ?? "";

    /// <summary>Null for one that was not fetched.</summary>
    protected virtual object? Fetched(string key) => null;

    private object Value(string key) => Fetched(key) ?? _defaults[key];
}

/// <summary>Where friends of the game meet.</summary>
public class SocialService
{
    public bool Started { get; private set; }

    /// <param name="shown">Told when the service's own screens cover the game, and when it is seen again.</param>
    public virtual void Start(Callback started, Callback<bool>? shown)
    {
        Started = true;
        started();
    }

    public virtual void ActivateApp() { }
}
