/*
 * Compares the version number stored in a record with the current one and runs the steps that lie
 * between. UpdateLocalData and UpdateCloudData wrap their record in an IDataController and hand it
 * to UpdateData, which makes it the current one in a static field. The steps then change it
 * through Add, Edit and Remove. As that field is shared, two updates must not run at the same
 * time.
 */
namespace WildFive;

/// <summary>Brings records of older versions up to date, step by step, and knows those that are too new.</summary>
public static class VersionHandler
{
    /// <summary>
    /// When raising it, add an entry to _steps if saved keys or values change their form.
    /// </summary>
    public const int Version = 5;

    /// <summary>Each makes one version out of the one before. A version without a step changes nothing but its number.</summary>
    private static readonly Dictionary<(int Version, int Major), Action> _steps = new() { [(1, 0)] = UpdateDataTo1_0 };

    /// <summary>
    /// Begins as an empty record, so the step helpers have a target before the first update; what
    /// they write then reaches no saved record.
    /// </summary>
    private static IDataController _dataController = new LocalDataController(new()); // the record that is being changed

    /// <summary>A record, wherever it is kept.</summary>
    public interface IDataController
    {
        bool HasKey(string key);
        void RemoveKey(string key);
        bool GetBool(string key, bool missing);
        void SetBool(string key, bool value);
        int GetInt(string key, int missing);
        void SetInt(string key, int value);
        long GetLong(string key, long missing);
        void SetLong(string key, long value);
        float GetFloat(string key, float missing);
        void SetFloat(string key, float value);
        string? GetString(string key, string? missing);
        void SetString(string key, string? value);
    }

    public static int Major => GetMajor(Version);
    public static string LatestVersion => JoinVersion(Version, Major);

    /// <summary>
    /// 0 for every version, so Major is 0 and LatestVersion is "5".
    /// </summary>
    public static int GetMajor(int version) => 0;

    public static bool IsUnknownVersion(ICloud cloud)
    {
        // A cloud without a version counts as 0 and so is not too new.
        var (version, major) = SplitVersion(cloud.GetString(Keys.GameVersion, null));
        return version > Version || (version == Version && major > Major);
    }

    public static bool UpdateLocalData(KeyValueList keyValues) => UpdateData(new LocalDataController(keyValues));
    public static bool UpdateCloudData(ICloud cloud) => UpdateData(new CloudDataController(cloud));

    public static bool IsOldVersion(int version, int major) => version < Version || (version == Version && major < Major);

    /// <summary>
    /// The second number is left out when it is 0: 5 and 0 give "5", 5 and 2 give "5.2".
    /// </summary>
    public static string JoinVersion(int version, int major) => major <= 0 ? $"{version}" : $"{version}.{major}";

    /// <summary>0 for what is no number.</summary>
    public static (int Version, int Major) SplitVersion(string? text)
    {
        // "1.2" is cut at 1 into 1 and 2. "5" has no point and gives 5 and 0, and so matches what
        // JoinVersion writes.
        var point = text?.IndexOf('.') ?? -1;
        return point > 0 ? (text![..point].ToInt(0), text[(point + 1)..].ToInt(0)) : (text.ToInt(0), 0);
    }

    // For the steps

    public static void Add(string key, string value) => _dataController.SetString(key, value);
    public static void Add(string key, int value) => _dataController.SetInt(key, value);
    public static void Add(string key, float value) => _dataController.SetFloat(key, value);

    public static void Edit(string key, string? oldValue, string newValue)
    {
        // The old value comes from the caller and is not read from the record. Equal values cause
        // no write.
        if (!oldValue.IsEquals(newValue)) Add(key, newValue);
    }

    public static void Edit(string key, int oldValue, int newValue)
    {
        if (oldValue != newValue) Add(key, newValue);
    }

    public static void Edit(string key, float oldValue, float newValue)
    {
        if (oldValue != newValue) Add(key, newValue);
    }

    public static void Remove(string key) => _dataController.RemoveKey(key);

    public static void UpdateDataTo1_0()
    {
        Remove(Keys._NewUnlockShop);
        Remove(Keys._NewUpgradeShop);
    }

    /// <summary>
    /// Tells whether the record was changed, so that the caller knows if it needs saving.
    /// </summary>
    private static bool UpdateData(IDataController data)
    {
        // Has to come before the steps, which reach the record only through this field.
        _dataController = data;
        // With neither key there is nothing to convert: the record just gets the current number.
        // If only DataVersion is there, the version reads as 0 and the steps run.
        if (!data.HasKey(Keys.GameVersion) && !data.HasKey(Keys.DataVersion))
        {
            data.SetString(Keys.GameVersion, LatestVersion);
            return true;
        }
        var text = data.GetString(Keys.GameVersion, null);
        var old = SplitVersion(text);
        // Also false for a record that is newer than this program; nothing is changed in it.
        if (!IsOldVersion(old.Version, old.Major)) return false;
        // Pairs compare by version first, then by major, and a dictionary promises no order, hence
        // the sorting. A record at 0 gets step (1, 0); one at 3 is past it and gets only the new
        // number.
        foreach (var (step, update) in _steps.OrderBy(static step => step.Key))
            if (step.CompareTo(old) > 0 && step.CompareTo((Version, Major)) <= 0) update();
        // Written last: if a step throws, the old number stays and the steps are due again next
        // time.
        Edit(Keys.GameVersion, text, LatestVersion);
        return true;
    }

    /// <summary>
    /// Passes the calls on to a KeyValueList. It works on the caller's own list and not on a copy,
    /// so the changes show there at once.
    /// </summary>
    public sealed class LocalDataController(KeyValueList keyValues) : IDataController
    {
        public bool HasKey(string key) => keyValues.HasKey(key);
        public void RemoveKey(string key) => keyValues.Remove(key);
        public bool GetBool(string key, bool missing) => keyValues.GetBool(key, missing);
        public void SetBool(string key, bool value) => keyValues.SetBool(key, value);
        public int GetInt(string key, int missing) => keyValues.GetInt(key, missing);
        public void SetInt(string key, int value) => keyValues.SetInt(key, value);
        public long GetLong(string key, long missing) => keyValues.GetLong(key, missing);
        public void SetLong(string key, long value) => keyValues.SetLong(key, value);
        public float GetFloat(string key, float missing) => keyValues.GetFloat(key, missing);
        public void SetFloat(string key, float value) => keyValues.SetFloat(key, value);
        public string? GetString(string key, string? missing) => keyValues.GetString(key, missing);
        public void SetString(string key, string? value) => keyValues.SetString(key, value);

        public override string ToString() => $"Local ({keyValues.GetString(Keys.UserID, "")})";
    }

    /// <summary>
    /// Passes the calls on to the cloud. Flags are kept there as whole numbers, with anything above
    /// 0 read as true.
    /// </summary>
    public sealed class CloudDataController(ICloud cloud) : IDataController
    {
        public bool HasKey(string key) => cloud.HasKey(key);
        public void RemoveKey(string key) => cloud.RemoveKey(key);
        public bool GetBool(string key, bool missing) => cloud.GetInt(key, missing ? 1 : 0) > 0;
        public void SetBool(string key, bool value) => cloud.SetInt(key, value ? 1 : 0);
        public int GetInt(string key, int missing) => cloud.GetInt(key, missing);
        public void SetInt(string key, int value) => cloud.SetInt(key, value);
        public long GetLong(string key, long missing) => cloud.GetLong(key, missing);
        public void SetLong(string key, long value) => cloud.SetLong(key, value);
        public float GetFloat(string key, float missing) => cloud.GetFloat(key, missing);
        public void SetFloat(string key, float value) => cloud.SetFloat(key, value);
        public string? GetString(string key, string? missing) => cloud.GetString(key, missing);
        public void SetString(string key, string? value) => cloud.SetString(key, value);

        public override string ToString() => $"Cloud ({cloud.GetString(Keys.UserID, "")})";
    }
}
