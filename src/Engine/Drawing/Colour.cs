using System.Globalization;

namespace WildFive.Engine;

/// <summary>Shares of red, green, blue and opacity. Opacity above 1 is kept and draws as 1, so a pulse may overshoot.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static Colour White => new(1, 1, 1);
    public static Colour Black => new(0, 0, 0);
    public static Colour Clear => new(1, 1, 1, 0);

    public static Colour Mix(Colour from, Colour to, float share) =>
        new(float.Lerp(from.R, to.R, share), float.Lerp(from.G, to.G, share), float.Lerp(from.B, to.B, share), float.Lerp(from.A, to.A, share));

    public static Colour operator *(Colour a, Colour b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>The eight or six hex digits of a drawing: "#E5483F".</summary>
    public static Colour Of(string code)
    {
        var value = uint.Parse(code.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        if (code.Length == 7) value = value << 8 | 0xFF;
        return new((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
    }

    /// <summary>Four bytes in the order in which the graphics card reads them.</summary>
    internal uint Packed => Byte(R) | Byte(G) << 8 | Byte(B) << 16 | Byte(A) << 24;

    private static uint Byte(float share) => (uint)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}
