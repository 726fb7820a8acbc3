/*
 * Implements the cloud interface directly on the local preferences. There is no sign-in and
 * nothing to fetch, so those calls succeed at once.
 */
namespace WildFive;

/// <summary>A record among the preferences of this device, always at hand.</summary>
public sealed class DefaultCloud : ICloud
{
    public void Init() { }
    public bool Authenticated() => true;
    public void Authenticate(Callback<bool> callback) => callback(true);
    public string? UserID() => null;
    public void Load(Callback<bool>? callback) => callback?.Invoke(true);
    /// <summary>
    /// The setters have already written to Preferences, so there is nothing left to send.
    /// </summary>
    public void Save(Callback<bool>? callback) => callback?.Invoke(true);
    public bool HasKey(string key) => Preferences.Has(key);
    public void RemoveKey(string key) => Preferences.Delete(key);
    /// <summary>
    /// Deletes all preferences, not only the keys written through this class.
    /// </summary>
    public void Clear() => Preferences.DeleteAll();
    public int GetInt(string key, int missing) => Preferences.Get(key, missing);
    public void SetInt(string key, int value) => Preferences.Set(key, value);
    public long GetLong(string key, long missing) => Preferences.Get(key, "").ToLong(missing);
    /// <summary>
    /// Stored as text and parsed again by GetLong.
    /// </summary>
    public void SetLong(string key, long value) => Preferences.Set(key, $"{value}");
    public float GetFloat(string key, float missing) => Preferences.Get(key, missing);
    public void SetFloat(string key, float value) => Preferences.Set(key, value);
    /// <summary>
    /// Only an absent key gives the missing value. A null that was set is stored as empty text and
    /// comes back as that.
    /// </summary>
    public string? GetString(string key, string? missing) => Preferences.Has(key) ? Preferences.Get(key, "") : missing;
    public void SetString(string key, string? value) => Preferences.Set(key, value ?? "");
}
