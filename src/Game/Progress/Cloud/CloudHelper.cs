/*
 * Gives the whole game one access to the cloud record and tracks unsent changes. Reads go straight
 * to the current ICloud; writes pass through Change, which marks the record dirty, and Save sends
 * it only then. Call Init, then Authenticate and Load, before relying on the values.
 */
namespace WildFive;

/// <summary>The cloud's record, for the whole game. Remembers whether there is anything to send.</summary>
public static class CloudHelper
{
    /// <summary>
    /// Puts in a fresh cloud that still needs Init. Changes is not reset and goes on counting.
    /// </summary>
    static CloudHelper() => World.Cleared += static () => (Cloud, IsDirty) = (new AndroidCloud(), false);

    public static ICloud Cloud { get; private set; } = new AndroidCloud();
    public static string? UserID => Cloud.UserID();

    /// <summary>Something was written that the account does not have yet.</summary>
    public static bool IsDirty { get; private set; }

    /// <summary>Counts what was written since the start of the game.</summary>
    public static int Changes { get; private set; }

    public static void Init()
    {
        // A new object, so whatever the former one had loaded is gone and Load is needed again.
        Cloud = new AndroidCloud();
        Cloud.Init();
    }

    public static bool Authenticated() => Cloud.Authenticated();
    public static void Authenticate(Callback<bool> callback) => Cloud.Authenticate(callback);
    public static void Load(Callback<bool> callback) => Cloud.Load(callback);

    /// <summary>What could not be sent goes with the next one.</summary>
    public static void Save(Callback callback)
    {
        // With nothing to send the callback runs at once, before Save returns.
        if (!IsDirty)
        {
            callback();
            return;
        }
        Cloud.Save(success =>
        {
            // A failure leaves the mark, so the next Save tries again. The callback runs either
            // way; IsDirty tells the caller how it went.
            IsDirty = !success;
            callback();
        });
    }

    public static bool HasKey(string key) => Cloud.HasKey(key);
    public static void RemoveKey(string key) => Change(() => Cloud.RemoveKey(key));
    public static void Clear() => Change(Cloud.Clear);

    public static int GetInt(string key, int missing) => Cloud.GetInt(key, missing);
    public static long GetLong(string key, long missing) => Cloud.GetLong(key, missing);
    public static float GetFloat(string key, float missing) => Cloud.GetFloat(key, missing);
    public static string? GetString(string key, string? missing) => Cloud.GetString(key, missing);
    /// <summary>
    /// Kept as a number: anything above 0 is true, and a missing true is passed on as 1.
    /// </summary>
    public static bool GetBool(string key, bool missing) => Cloud.GetInt(key, missing ? 1 : 0) > 0;
    /// <summary>
    /// An absent or empty text gives null, which fits SetDateTime, where null removes the key.
    /// </summary>
    public static DateTime? GetDateTime(string key) => GetString(key, null) is { Length: > 0 } text ? text.ToDateTime() : null;

    public static void SetInt(string key, int value) => Change(() => Cloud.SetInt(key, value));
    public static void SetLong(string key, long value) => Change(() => Cloud.SetLong(key, value));
    public static void SetFloat(string key, float value) => Change(() => Cloud.SetFloat(key, value));
    public static void SetString(string key, string? value) => Change(() => Cloud.SetString(key, value));
    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    public static void SetDateTime(string key, DateTime? value)
    {
        if (value is { } time) SetString(key, time.ToSaveString());
        else RemoveKey(key);
    }

    /// <summary>
    /// Marks only after the change has gone through. Writing the same value again counts too, and
    /// SetBool counts once, since it goes through SetInt.
    /// </summary>
    private static void Change(Action change)
    {
        change();
        IsDirty = true;
        Changes++;
    }
}
