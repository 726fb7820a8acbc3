/*
 * Checks how UserTracker counts playing time and adds a session to the stored totals, by calling
 * its start, pause, resume and quit in the order of a real run while simulated time passes.
 */
namespace WildFive.Tests;

public sealed class UserTrackerTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(1)] // in the menu time goes on while the player is away
    [InlineData(0)] // in a stage it stands still
    public void Time_away_from_the_game_is_not_played(float scaleWhileAway)
    {
        UserTracker.OnApplicationStart();
        _world.Run(3);
        UserTracker.OnApplicationPause();
        Clock.Scale = scaleWhileAway;
        _world.Run(5);
        Clock.Scale = 1;
        UserTracker.OnApplicationResume();
        _world.Run(1);
        // 3 s before the pause and 1 s after it; the 5 s between them must not count at either
        // scale.
        Assert.Equal(4, UserTracker.CurrentPlayedTime, 0.1f);
    }

    [Fact]
    public void Sessions_add_up()
    {
        GamePrefs.SetFloat(UserTracker.KeyTotalPlayedTime, 100);
        GamePrefs.SetFloat(UserTracker.KeySessionAverageTime, 100);
        GamePrefs.SetInt(UserTracker.KeySessionCount, 1);
        GamePrefs.SetInt(UserTracker.KeyUsedCoin, 30);
        UserTracker.OnApplicationStart();
        UserTracker.UseCoin(20);
        _world.Run(12);
        UserTracker.OnApplicationQuit();
        // The stored 100 s and this session's 12 make 112, and the 30 coins and 20 more make 50.
        Assert.Equal((112, 2, 50), (GamePrefs.GetFloat(UserTracker.KeyTotalPlayedTime, 0), GamePrefs.GetInt(UserTracker.KeySessionCount, 0),
            GamePrefs.GetInt(UserTracker.KeyUsedCoin, 0)));
        // The new total shared by both sessions: 112 / 2 = 56.
        Assert.Equal(56, GamePrefs.GetFloat(UserTracker.KeySessionAverageTime, 0), 0.1f);
    }
}
