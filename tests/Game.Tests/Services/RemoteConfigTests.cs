/*
 * Feeds settings to RemoteConfig through a fetch on another thread and checks what holds
 * afterwards, with bad values or without a network.
 */
namespace WildFive.Tests;

public sealed class RemoteConfigTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    private bool Fetch(Dictionary<string, object> settings)
    {
        Services.Remote = new Fetching(settings);
        bool? answer = null;
        RemoteConfig.Init(success => answer = success);
        // The answer is handed over in a frame, not by the fetching thread, so it can be read only
        // after this.
        _world.Frame();
        return answer!.Value;
    }

    [Fact]
    public void A_version_that_was_locked_out_stays_so_without_a_network()
    {
        Assert.True(Fetch(new() { ["required_version"] = 2L, ["ads_network"] = "other" }));
        Assert.Equal((2, "other", 1200), (RemoteConfig.RequiredVersion, RemoteConfig.AdsNetwork, RemoteConfig.StartCoolDown));
        Device.Network = false;
        Assert.False(Fetch([]));
        // The failed fetch must leave the earlier 2 in force.
        Assert.Equal(2, RemoteConfig.RequiredVersion);
    }

    [Fact]
    public void A_slip_in_the_settings_keeps_nobody_from_playing()
    {
        // "NaN" can be read as a float, so parsing alone would let it through; the default of 60
        // must stand.
        Assert.True(Fetch(new() { ["required_version"] = "two", ["ads_minCoolDown"] = "NaN" }));
        Assert.Equal((1, 60), (RemoteConfig.RequiredVersion, RemoteConfig.MinCoolDown));
    }
}
