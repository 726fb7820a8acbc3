/*
 * Keeps play time, session and spending figures in memory and in GamePrefs. OnApplicationStart has
 * to come first, as it loads what the properties and the later calls build on. Pause and resume
 * work as a pair to take time away from the game off the current session, and OnApplicationQuit
 * writes the session into the saved totals. Spending is saved at once by UseCoin and UseMoney.
 * DrawOverlay shows the figures and can reset them.
 */
using System.Globalization;

namespace WildFive;

/// <summary>How long and how often somebody has played, and what he spent. Only for the makers: no rule of the game reads it.</summary>
public static class UserTracker
{
    public const string KeyInstallTime = "InstallTime", KeyQuitTime = "QuitTime", KeyTotalPlayedTime = "TotalPlayedTime",
        KeySessionCount = "SessionCount", KeySessionAverageTime = "SessionAverageTime", KeyUsedCoin = "UsedCoin", KeyUsedMoney = "UsedMoney";
    public const int ButtonHeight = 60; // px

    private const float ShowWidth = 250, HideWidth = 150, Margin = 10, Day = 86400; // px; s

    private static readonly PanelStyle _box = PanelStyle.Box with { Back = Colour.Black with { A = 0.5f } };

    private static DateTime _installTime, _pauseTime;
    /// <summary>
    /// _totalPlayedTime holds earlier sessions alone. The running one is added when TotalPlayedTime
    /// is read, so saving at quit counts it once.
    /// </summary>
    private static float _totalPlayedTime, _sessionAverageTime, _usedMoney, _sessionDeltaTime, _pausedTime, _passedAtPause; // s
    /// <summary>
    /// _sessionCount is the number of finished sessions; the running one joins it in the saved
    /// value at quit.
    /// </summary>
    private static int _sessionCount, _usedCoin;
    private static bool _isShowing;

    /// <summary>
    /// Statics outlast a world, so loaded figures are dropped when it is cleared. The saved ones
    /// stay, and OnApplicationStart must load them again.
    /// </summary>
    static UserTracker() => World.Cleared += static () => (_installTime, _pauseTime, _totalPlayedTime, _sessionAverageTime, _usedMoney,
        _sessionDeltaTime, _pausedTime, _sessionCount, _usedCoin, _isShowing) = (default, default, 0, 0, 0, 0, 0, 0, 0, false);

    // Seconds
    public static float PassedTime => (float)Clock.Now;
    public static float CurrentPlayedTime => PassedTime - _pausedTime;
    public static float TotalPlayedTime => _totalPlayedTime + CurrentPlayedTime;
    public static float SessionAverageTime => _sessionAverageTime;
    public static float SessionDeltaTime => _sessionDeltaTime;

    /// <summary>On an average day since the first one.</summary>
    public static float DailyPlayedTime
    {
        get
        {
            var seconds = Since(_installTime);
            // Less than a day counts as a whole one, or the first minutes would be blown up to a
            // huge average. 7200 s played over two days give 3600; 1800 s played within half a day
            // stay 1800.
            return seconds <= 0 ? 0 : TotalPlayedTime / Math.Max(1, seconds / Day);
        }
    }

    public static int UsedCoin => _usedCoin;
    public static float UsedMoney => _usedMoney;

    public static void OnApplicationStart()
    {
        // Without a saved install time this is the first start, and now is saved as the install
        // time.
        if (GamePrefs.GetDateTime(KeyInstallTime) is { } installed) _installTime = installed;
        else SetInstallTime();
        _totalPlayedTime = GamePrefs.GetFloat(KeyTotalPlayedTime, 0);
        _sessionCount = GamePrefs.GetInt(KeySessionCount, 0);
        _sessionAverageTime = GamePrefs.GetFloat(KeySessionAverageTime, 0);
        _usedCoin = GamePrefs.GetInt(KeyUsedCoin, 0);
        _usedMoney = GamePrefs.GetFloat(KeyUsedMoney, 0);
        // Time between the last quit and this start. It is 0 when no quit was saved, or when the
        // clock has been set back since.
        _sessionDeltaTime = GamePrefs.GetDateTime(KeyQuitTime) is { } quit ? Math.Max(0, Since(quit)) : 0;
        _pausedTime = 0;
    }

    /// <summary>
    /// Both clocks are noted: one tells how long the pause lasted, the other how much of it the
    /// game counted.
    /// </summary>
    public static void OnApplicationPause() => (_pauseTime, _passedAtPause) = (Helper.CurrentTime(), PassedTime);

    // In a stage the game stands still meanwhile: time that was never counted as played cannot be taken off.
    public static void OnApplicationResume() => _pausedTime += Math.Clamp(Since(_pauseTime), 0, PassedTime - _passedAtPause);

    public static void OnApplicationQuit()
    {
        // The fields stay as they were loaded, so a second call writes this session over itself
        // and does not add it twice.
        GamePrefs.SetFloat(KeyTotalPlayedTime, MathF.Round(TotalPlayedTime));
        GamePrefs.SetInt(KeySessionCount, _sessionCount + 1);
        // Weighs the old average by its sessions: three of 100 s and a present one of 200 s give
        // (300 + 200) / 4 = 125.
        GamePrefs.SetFloat(KeySessionAverageTime, (_sessionAverageTime * _sessionCount + CurrentPlayedTime) / (_sessionCount + 1));
        GamePrefs.SetDateTime(KeyQuitTime, Helper.CurrentTime());
    }

    public static void UseCoin(int coin)
    {
        _usedCoin += coin;
        GamePrefs.SetInt(KeyUsedCoin, _usedCoin);
    }

    public static void UseMoney(float money)
    {
        _usedMoney += money;
        GamePrefs.SetFloat(KeyUsedMoney, _usedMoney);
    }

    /// <summary>For a component's panel.</summary>
    public static void DrawOverlay()
    {
        var (width, height) = (Screen.Size.X, Screen.Size.Y);
        // A press takes effect within the same call: the panel is drawn below at once, while Hide
        // shows its effect from the next call on.
        if (!_isShowing && Panel.Button(AtBottom(ShowWidth), "Show Tracking", PanelStyle.Button)) _isShowing = true;
        if (!_isShowing) return;
        var area = new Engine.Area(0, 0, width, height - ButtonHeight - Margin);
        Panel.Box(area, _box);
        Panel.In(area, static () => Panel.Column(DrawValues));
        if (Panel.Button(AtBottom(HideWidth), "Hide", PanelStyle.Button)) _isShowing = false;

        Engine.Area AtBottom(float buttonWidth) => new((width - buttonWidth) / 2, height - ButtonHeight, buttonWidth, ButtonHeight);
    }

    private static void DrawValues()
    {
        Panel.Label(string.Create(CultureInfo.InvariantCulture, $"Install time: {_installTime}"));
        Panel.Row(static () =>
        {
            Panel.Label($"Total played time: {TotalPlayedTime.ToTimeString()}");
            Panel.Label($"Last: {_totalPlayedTime.ToTimeString()}");
            Panel.Label($"Current: {CurrentPlayedTime.ToTimeString()} (passed:{PassedTime.ToTimeString()}, paused:{_pausedTime.ToTimeString()})");
        });
        Panel.Label($"Daily played time: {DailyPlayedTime.ToTimeString()}");
        Panel.Label($"Session average time: {SessionAverageTime.ToTimeString()} ({_sessionCount})");
        Panel.Label($"Session delta time: {SessionDeltaTime.ToTimeString()}");
        Panel.Label($"Used coin: {UsedCoin}");
        Panel.Label(string.Create(CultureInfo.InvariantCulture, $"Used money: ${UsedMoney:0.00}"));
        Panel.Row(static () =>
        {
            if (Panel.Button("Reset")) Reset();
        });
    }

    private static void Reset()
    {
        // The install time is written anew, which is why its key is missing from those deleted
        // below.
        SetInstallTime();
        (_totalPlayedTime, _sessionAverageTime, _usedMoney, _sessionDeltaTime, _sessionCount, _usedCoin) = (0, 0, 0, 0, 0, 0);
        // CurrentPlayedTime is PassedTime less this, so it starts again from 0 although the clock
        // runs on.
        _pausedTime = PassedTime; // this session counts anew, too
        foreach (var key in new[] { KeyTotalPlayedTime, KeySessionCount, KeySessionAverageTime, KeyUsedCoin, KeyUsedMoney, KeyQuitTime })
            Preferences.Delete(key);
    }

    private static void SetInstallTime()
    {
        _installTime = Helper.CurrentTime();
        GamePrefs.SetDateTime(KeyInstallTime, _installTime);
    }

    /// <summary>
    /// Negative when the clock was set back after the given time; each caller bounds the result
    /// itself.
    /// </summary>
    private static float Since(DateTime time) => (float)(Helper.CurrentTime() - time).TotalSeconds;
}
