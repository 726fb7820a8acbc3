namespace WildFive.Tests;

/// <summary>Settings that come from afar, on another thread as real ones do.</summary>
internal sealed class Fetching(Dictionary<string, object> settings) : RemoteSettings
{
    public override void Fetch(Callback<bool> callback) => Task.Run(() => callback(true)).Wait();

    protected override object? Fetched(string key) => settings.GetValueOrDefault(key);
}
