/*
 * Lets CloudHelper work with a remote or a local record alike: sign in, load, read and write by
 * key, then save.
 */
namespace WildFive;

/// <summary>The player's record that he has on all his devices, by keys.</summary>
public interface ICloud
{
    void Init();
    bool Authenticated();
    void Authenticate(Callback<bool> callback);
    string? UserID();
    /// <summary>
    /// The callback gets whether it succeeded; null is allowed when nobody waits for the answer.
    /// </summary>
    void Load(Callback<bool>? callback);
    void Save(Callback<bool>? callback);
    bool HasKey(string key);
    void RemoveKey(string key);
    void Clear();
    int GetInt(string key, int missing);
    void SetInt(string key, int value);
    long GetLong(string key, long missing);
    void SetLong(string key, long value);
    float GetFloat(string key, float missing);
    void SetFloat(string key, float value);
    string? GetString(string key, string? missing);
    void SetString(string key, string? value);
}
