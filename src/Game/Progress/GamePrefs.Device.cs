/*
 * Reads and writes single values by key in Preferences, apart from the saved record. A bool is
 * kept as 0 or 1 and a time as text, so both are converted on the way. Reset deletes them all.
 */
namespace WildFive;

// Small values of this device, which belong to no saved game.
public static partial class GamePrefs
{
    public static bool GetBool(string key, bool missing) => Preferences.Get(key, missing ? 1 : 0) > 0;
    public static void SetBool(string key, bool value) => Preferences.Set(key, value ? 1 : 0);
    public static int GetInt(string key, int missing) => Preferences.Get(key, missing);
    public static void SetInt(string key, int value) => Preferences.Set(key, value);
    public static float GetFloat(string key, float missing) => Preferences.Get(key, missing);
    public static void SetFloat(string key, float value) => Preferences.Set(key, value);
    public static string GetString(string key, string missing) => Preferences.Get(key, missing);
    public static void SetString(string key, string value) => Preferences.Set(key, value);

    /// <summary>
    /// Has is asked first, so that a missing key gives null and no empty text is parsed.
    /// </summary>
    public static DateTime? GetDateTime(string key) => Preferences.Has(key) ? Preferences.Get(key, "").ToDateTime() : null;
    public static DateTime GetDateTime(string key, DateTime missing) => GetDateTime(key) ?? missing;
    /// <summary>
    /// The current time is returned but not stored; the next call asks the clock anew.
    /// </summary>
    public static DateTime GetDateTimeOrCurrentTime(string key) => GetDateTime(key) ?? Helper.CurrentTime();

    public static void SetDateTime(string key, DateTime value) => Preferences.Set(key, value.ToSaveString());

    public static void SetDateTime(string key, DateTime? value)
    {
        // The unwrapped time picks the DateTime overload; passing value itself would call this
        // method again without end.
        if (value is { } time) SetDateTime(key, time);
        else Preferences.Delete(key);
    }
}
