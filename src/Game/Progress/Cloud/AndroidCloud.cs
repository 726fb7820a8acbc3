/*
 * Works on a copy of the saved game in memory. Load fetches the text and parses it, the getters
 * and setters touch only that copy, and Save sends it back as a whole. A successful Load has to
 * come before any write that is to last.
 */
namespace WildFive;

/// <summary>Keeps the record of the game service in memory: loaded whole, changed key by key, sent whole.</summary>
public sealed class AndroidCloud : ICloud
{
    private KeyValueList? _keyValues;

    /// <summary>
    /// Without a loaded record each call gets a new empty list: reads return the missing value, and
    /// writes are not kept.
    /// </summary>
    private KeyValueList Values => _keyValues ?? new();

    public void Init() => SavedGameHelper.Initialize();
    public bool Authenticated() => SavedGameHelper.Authenticated;
    public void Authenticate(Callback<bool> callback) => SavedGameHelper.Authenticate(callback);
    public string? UserID() => SavedGameHelper.UserID;

    public void Load(Callback<bool>? callback) => SavedGameHelper.LoadGameData((success, text) =>
    {
        // Set before the callback, which can therefore read the values at once. A failed load also
        // drops the record held before.
        _keyValues = success ? KeyValueList.Deserialize(text) : null;
        callback?.Invoke(success);
    });

    public void Save(Callback<bool>? callback)
    {
        // With nothing loaded nothing is sent, so an empty record cannot replace the account's;
        // the caller hears false.
        if (_keyValues != null) SavedGameHelper.SaveGameData(_keyValues.Serialize(), callback);
        else callback?.Invoke(false);
    }

    public bool HasKey(string key) => Values.HasKey(key);
    public void RemoveKey(string key) => Values.Remove(key);
    public void Clear() => Values.Clear();
    public int GetInt(string key, int missing) => Values.GetInt(key, missing);
    public void SetInt(string key, int value) => Values.SetInt(key, value);
    public long GetLong(string key, long missing) => Values.GetLong(key, missing);
    public void SetLong(string key, long value) => Values.SetLong(key, value);
    public float GetFloat(string key, float missing) => Values.GetFloat(key, missing);
    public void SetFloat(string key, float value) => Values.SetFloat(key, value);
    public string? GetString(string key, string? missing) => Values.GetString(key, missing);
    public void SetString(string key, string? value) => Values.SetString(key, value);
}
