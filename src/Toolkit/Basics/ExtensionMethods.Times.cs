namespace WildFive;

// Durations in seconds, rounded up to whole ones, and dates as the saved game keeps them.
public static partial class ExtensionMethods
{
    private const int Minute = 60, Hour = 3600;

    /// <summary>Hours are not wrapped at 24.</summary>
    public static void GetTime(this float seconds, out int hours, out int mins, out int secs)
    {
        var n = WholeSeconds(seconds);
        (hours, mins, secs) = (n / Hour, n / Minute % 60, n % 60);
    }

    public static void GetTime2(this float seconds, out int days, out int hours, out int mins, out int secs)
    {
        seconds.GetTime(out hours, out mins, out secs);
        days = hours / 24;
        hours %= 24;
    }

    /// <summary>From the largest to the smallest unit that is not 0: "1d 0h 5m".</summary>
    public static string ToTimeString(this float seconds)
    {
        seconds.GetTime2(out var days, out var hours, out var mins, out var secs);
        (int Value, char Unit)[] parts = [(days, 'd'), (hours, 'h'), (mins, 'm'), (secs, 's')];
        var first = Array.FindIndex(parts, part => part.Value != 0);
        var last = Array.FindLastIndex(parts, part => part.Value != 0);
        return first < 0 ? "0s" : string.Join(' ', parts[first..(last + 1)].Select(part => $"{part.Value}{part.Unit}"));
    }

    public static string ToShortTimeString(this float seconds)
    {
        seconds.GetTime(out var hours, out var mins, out var secs);
        return hours > 0 ? $"{hours}h {mins}m" : mins > 0 ? $"{mins}m {secs}s" : $"{secs}s";
    }

    public static string ToHHMMSSString(this float seconds)
    {
        seconds.GetTime(out var hours, out var mins, out var secs);
        return $"{hours:00}:{mins:00}:{secs:00}";
    }

    /// <summary>A local time is kept as its instant and read back in the time zone of the moment.</summary>
    public static string ToSaveString(this DateTime dateTime) => $"{dateTime.ToBinary()}";

    /// <summary>The zero date for a text that holds none, also for a number beyond the calendar.</summary>
    public static DateTime ToDateTime(this string? text)
    {
        try
        {
            return DateTime.FromBinary(text.ToLong(0));
        }
        catch (ArgumentException)
        {
            return default;
        }
    }

    /// <summary>Between the instants, so that a change of the clocks does not count.</summary>
    public static float GetTotalSeconds(this DateTime to, DateTime from) => (float)(to.ToUniversalTime() - from.ToUniversalTime()).TotalSeconds;

    /// <summary>Of an animation clip; 0 when there is none.</summary>
    public static float GetLength(this ClipPlayer? animator, string clipName) => animator?.LengthOf(clipName) ?? 0;

    private static int WholeSeconds(float seconds) => Math.Max(0, (int)MathF.Ceiling(seconds));
}
