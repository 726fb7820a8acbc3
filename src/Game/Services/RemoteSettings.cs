using System.Globalization;

namespace WildFive;

/// <summary>Settings that change without a new version of the game.</summary>
public class RemoteSettings
{
    private IReadOnlyDictionary<string, object> _defaults = new Dictionary<string, object>();

    public void SetDefaults(IReadOnlyDictionary<string, object> defaults) => _defaults = defaults;

    /// <summary>May answer on any thread.</summary>
    public virtual void Fetch(Callback<bool> callback) => callback(false);

    /// <summary>From now on the fetched ones are read.</summary>
    public virtual void Activate() { }

    // A slip of whoever sets them from afar must not keep anybody from playing: what is no number counts as not fetched.
    public double GetNumber(string key) =>
        double.TryParse(GetText(key), CultureInfo.InvariantCulture, out var value) && double.IsFinite(value) ? value
            : Convert.ToDouble(_defaults[key], CultureInfo.InvariantCulture);
    public long GetWhole(string key) =>
        long.TryParse(GetText(key), CultureInfo.InvariantCulture, out var value) ? value : Convert.ToInt64(_defaults[key], CultureInfo.InvariantCulture);
    public string GetText(string key) => Convert.ToString(Fetched(key) ?? _defaults[key], CultureInfo.InvariantCulture) ?? "";

    /// <summary>Null for one that was not fetched.</summary>
    protected virtual object? Fetched(string key) => null;
}
