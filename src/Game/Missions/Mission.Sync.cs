namespace WildFive;

/// <summary>One small task for the player: "[id:3,a:1,b:2,c:20,d:7,e:1]".</summary>
public static partial class Mission
{
    private const string IdKey = "id", ProgressKey = "d";

    /// <summary>Of two devices with the same task, the larger progress counts.</summary>
    /// <param name="localLatest">Which side's task it is when they differ.</param>
    public static string Sync(string localJson, string cloudJson, bool localLatest)
    {
        var chosen = localLatest ? localJson : cloudJson;
        var (local, cloud) = (JsonHelper.GetInt(localJson, ProgressKey, 0), JsonHelper.GetInt(cloudJson, ProgressKey, 0));
        if (JsonHelper.GetInt(localJson, IdKey, 0) != JsonHelper.GetInt(cloudJson, IdKey, 0) || local == cloud) return chosen;
        var start = chosen.IndexOf($",{ProgressKey}:", StringComparison.Ordinal);
        if (start < 0) return chosen;
        start += ProgressKey.Length + 2;
        var end = chosen.IndexOf(',', start);
        return $"{chosen[..start]}{Math.Max(local, cloud)}{(end < 0 ? "]" : chosen[end..])}";
    }
}
