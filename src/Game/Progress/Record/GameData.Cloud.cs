namespace WildFive;

// The record and the one in the cloud, which other devices write too. A counter tells who wrote last.
public sealed partial class GameData
{
    private const long NeverSent = -1;

    static GameData() => World.Cleared += static () => (LocalDataVersion, CloudDataVersion) = (0, 0);

    /// <summary>Both counters when the last merge began.</summary>
    public static long LocalDataVersion { get; set; }
    public static long CloudDataVersion { get; set; }
    public static bool LocalLatest => LocalDataVersion >= CloudDataVersion;

    /// <summary>Another device has written since.</summary>
    public bool DataVersionChanged => DataVersion.Value != DataVersion.CloudValue;

    private IEnumerable<PropertyController> Shared => _propertyControllers.Where(static property => !property.LocalOnly);

    public static bool SyncBoolTrue(bool local, bool cloud) => true;
    public static bool SyncBoolFalse(bool local, bool cloud) => false;
    public static int SyncIntMax(int local, int cloud) => Math.Max(local, cloud);
    public static int SyncIntMin(int local, int cloud) => Math.Min(local, cloud);
    public static int SyncFlags(int local, int cloud) => local | cloud;
    public static long SyncLongMax(long local, long cloud) => Math.Max(local, cloud);
    public static long SyncLongMin(long local, long cloud) => Math.Min(local, cloud);
    public static float SyncFloatMax(float local, float cloud) => Math.Max(local, cloud);
    public static float SyncFloatMin(float local, float cloud) => Math.Min(local, cloud);
    public static T SyncLatest<T>(T local, T cloud) => LocalLatest ? local : cloud;

    public void ReadCloud(Callback<SyncResult> callback)
    {
        if (!Prepare())
        {
            callback(SyncResult.UnknownVersion);
            return;
        }
        foreach (var property in Shared) property.ReadCloud();
        Dirty = false;
        CloudHelper.Save(() => callback(SyncResult.None));
    }

    public void WriteCloud(Callback<SyncResult> callback)
    {
        if (!Prepare())
        {
            callback(SyncResult.UnknownVersion);
            return;
        }
        if (DataVersion.Value == NeverSent) DataVersion.Value = 0;
        foreach (var property in Shared) property.WriteCloud();
        Send(NeverSent, () => callback(SyncResult.None));
    }

    /// <summary>Only what differs.</summary>
    public void WriteCloud2(Callback<SyncResult> callback)
    {
        if (!Prepare())
        {
            callback(SyncResult.UnknownVersion);
            return;
        }
        var seen = DataVersion.CloudValue;
        if (Shared.Count(static property => property.WriteCloud2()) > 0) RaiseDataVersion();
        Send(seen, () => callback(SyncResult.None));
    }

    /// <param name="callback">Gets the result and whether anything has changed here.</param>
    public void SyncCloud(Callback<SyncResult, bool> callback)
    {
        if (!Prepare())
        {
            callback(SyncResult.UnknownVersion, false);
            return;
        }
        (LocalDataVersion, CloudDataVersion) = (DataVersion.Value, DataVersion.CloudValue);
        var changesBefore = CloudHelper.Changes;
        var changed = Shared.Count(static property => property.SyncCloud()) > 0;
        // Also when only the cloud got something: the other devices must notice.
        if (changed || CloudHelper.Changes != changesBefore) RaiseDataVersion();
        Send(CloudDataVersion, () => callback(SyncResult.None, changed));
    }

    // The newer side has all of them.
    private static bool SyncLatest(PropertyController group)
    {
        if (LocalLatest) group.WriteCloud();
        else group.ReadCloud();
        return !LocalLatest;
    }

    // Bits of the stars that were won; without a result there are none.
    private static int SyncStars(int local, int cloud) => local >= 0 && cloud >= 0 ? local | cloud : Math.Max(local, cloud);

    // Whoever is at a later chest has all of it.
    private bool SyncMissionChest(PropertyController group)
    {
        var (local, cloud) = (MissionChestId.Value, MissionChestId.CloudValue);
        if (local == cloud) return MissionChestCount.SyncCloud() | MissionChestKey.SyncCloud();
        if (local < cloud) group.ReadCloud();
        else group.WriteCloud();
        return local < cloud;
    }

    private static bool Prepare()
    {
        if (VersionHandler.IsUnknownVersion(CloudHelper.Cloud)) return false;
        VersionHandler.UpdateCloudData(CloudHelper.Cloud);
        return true;
    }

    // Ahead of a cloud that refused, the counter would meet the next save of another device and take it for its own.
    private void Send(long seen, Callback callback) => CloudHelper.Save(() =>
    {
        if (CloudHelper.IsDirty) DataVersion.Value = seen;
        callback();
    });

    private void RaiseDataVersion()
    {
        DataVersion.Value++;
        DataVersion.WriteCloud();
    }
}
