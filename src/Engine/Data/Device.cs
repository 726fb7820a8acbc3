namespace WildFive.Engine;

/// <summary>The machine that a window runs on. Without one, <see cref="Device"/> gives the same answers everywhere.</summary>
public interface IMachine
{
    /// <summary>Local date and time.</summary>
    DateTime Now { get; }

    /// <summary>Whether some way into a network is up.</summary>
    bool IsOnline { get; }

    /// <summary>Shows a page of the web; false when there is nothing to show it with.</summary>
    bool Open(Uri page);
}

/// <summary>What the game may ask of the machine; whatever a test needs can be set.</summary>
public static class Device
{
    private static readonly DateTime FirstDay = new(2026, 1, 5, 12, 0, 0, DateTimeKind.Local);

    private static DateTime _launch = FirstDay;

    public static IMachine? Machine { get; set; }

    /// <summary>Local date and time. Without a machine it begins where it was set and runs with the world.</summary>
    public static DateTime Now
    {
        get => Machine?.Now ?? _launch + Clock.RealTime;
        set => _launch = value - Clock.RealTime;
    }

    /// <summary>Says for the machine whether it is online; null leaves the answer to it.</summary>
    public static bool? Network { get; set; }

    public static bool IsOnline => Network ?? Machine?.IsOnline ?? true;

    public static string Version => typeof(Device).Assembly.GetName().Version!.ToString(3);

    /// <summary>Of the operating system; only a phone has one.</summary>
    public static int ApiLevel => 0;

    /// <summary>The game runs already, and the player's files belong to that one.</summary>
    public static bool RunsTwice { get; set; }

    /// <summary>The game wants to end; whoever runs the frames does so after this one.</summary>
    public static bool HasQuit { get; private set; }

    public static void Quit() => HasQuit = true;

    /// <summary>Shows a page of the web in the player's browser; false when there is none to show.</summary>
    public static bool Open(string? link)
    {
        if (Uri.TryCreate(link, UriKind.Absolute, out var page) && (page.Scheme == Uri.UriSchemeHttp || page.Scheme == Uri.UriSchemeHttps)
            && Machine?.Open(page) != false) return true;
        Log.Warning($"Not opened: '{link}'.");
        return false;
    }

    internal static void Reset() => (Machine, Network, RunsTwice, HasQuit, _launch) = (null, null, false, false, FirstDay);
}
