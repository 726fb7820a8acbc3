using System.Globalization;

namespace WildFive;

/// <summary>Small questions to the machine, and colours from numbers.</summary>
public static class Helper
{
    private const float OneDiv255 = 1 / 255f, TabletDiagonal = 6.5f, PhoneDotsPerInch = 160; // inches
    private static bool? _isTablet;

    static Helper() => World.Cleared += () => _isTablet = null;

    public static Colour TransparentColor => new(0, 0, 0, 0);

    /// <summary>Asked once: a window that is resized keeps its layout.</summary>
    public static bool IsTablet() => _isTablet ??= Screen.Size.Length() / Screen.DotsPerInch > TabletDiagonal;

    /// <summary>A length of a phone's screen in pixels of this one, never less than it was.</summary>
    public static float GetValueByDpi(float value) => Math.Max(value, value * Screen.DotsPerInch / PhoneDotsPerInch);

    public static int GetAndroidSDKLevel() => Device.ApiLevel;
    public static bool IsOnline() => Device.IsOnline;
    public static bool IsMobile() => true;
    public static void QuitApp() => Device.Quit();
    public static DateTime CurrentTime() => Device.Now;
    public static bool IsWeekend() => CurrentTime().DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;

    /// <summary>Real time, also in slow motion.</summary>
    public static float UnscaledDeltaTime() => Clock.RealDelta;

    /// <summary>How much real time a step of the slowed game takes.</summary>
    public static float UnscaledStep() => Clock.Scale > 0 ? Clock.Delta / Clock.Scale : Clock.Delta;

    public static Colour GetColor(int r, int g, int b) => new(r * OneDiv255, g * OneDiv255, b * OneDiv255);
    public static Colour GetColor(uint rgba) =>
        GetColor((int)(rgba >> 24), (int)(rgba >> 16 & 255), (int)(rgba >> 8 & 255)) with { A = (rgba & 255) * OneDiv255 };

    /// <summary>Reads "#E5483F" or "#E54", with or without opacity, and names such as "red".</summary>
    public static bool GetColor(string? s, out Colour colour)
    {
        var named = System.Drawing.Color.FromName(s ?? "");
        colour = GetColor(named.R, named.G, named.B);
        if (s is not ['#', .. var digits]) return named is { IsKnownColor: true, IsSystemColor: false };
        if (digits.Length is 3 or 4) digits = string.Concat(digits.Select(digit => $"{digit}{digit}"));
        if (digits.Length is not (6 or 8) || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out _)) return false;
        colour = Colour.Of($"#{digits}");
        return true;
    }

    public static string ToString(Colour colour) => $"#{Byte(colour.R):X2}{Byte(colour.G):X2}{Byte(colour.B):X2}{Byte(colour.A):X2}";

    public static int GetEnumCount<T>() where T : struct, Enum => Enum.GetNames<T>().Length;

    public static Picture CreateTexture(int width, int height, Colour? colour = null) => new(width, height, colour ?? TransparentColor);
    public static Picture CreateTexture(Sprite sprite) => Picture.Of(sprite);

    /// <summary>A copy in which the background is see-through; without a colour, the first pixel tells it.</summary>
    public static Picture CreateTexture(Picture texture, Colour? background = null)
    {
        var clear = background ?? texture[0, 0];
        var copy = new Picture(texture.Width, texture.Height);
        for (var y = 0; y < copy.Height; y++)
            for (var x = 0; x < copy.Width; x++) copy[x, y] = texture[x, y] == clear ? TransparentColor : texture[x, y];
        return copy;
    }

    private static int Byte(float share) => (int)MathF.Round(Math.Clamp(share, 0, 1) * 255);
}
