/*
 * Draws straight lines: single, thickened by parallel copies, or broken into dashes. The
 * horizontal, vertical and Vector3 overloads reduce to a few methods that end in Shapes.DrawLine,
 * and Z is dropped on the way. A method that draws several lines holds the colour in one Pen, and
 * its inner calls pass no colour, which keeps the one just set.
 */
using System.Numerics;

namespace WildFive;

// Plain, thick and dashed lines.
public static partial class GizmosHelper
{
    public static void DrawHLine(float y, float x1, float x2, Colour? color = null) => DrawLine(x1, y, x2, y, color);
    public static void DrawHLine(float y, float x1, float x2, float thickness, Colour? color = null) =>
        DrawThick(new(x1, y), new(x2, y), Vector2.UnitY, thickness, color);

    public static void DrawVLine(float x, float y1, float y2, Colour? color = null) => DrawLine(x, y1, x, y2, color);
    public static void DrawVLine(float x, float y1, float y2, float thickness, Colour? color = null) =>
        DrawThick(new(x, y1), new(x, y2), Vector2.UnitX, thickness, color);

    public static void DrawLine(float x1, float y1, float x2, float y2, Colour? color = null)
    {
        using var pen = new Pen(color);
        Shapes.DrawLine(new(x1, y1), new(x2, y2));
    }

    public static void DrawLine(float x1, float y1, float x2, float y2, float thickness, Colour? color = null)
    {
        // The unit vector at a right angle to the line, along which DrawThick spreads its copies.
        // From (0, 0) to (3, 4) it is (-4, 3) / 5 = (-0.8, 0.6). A line without length falls under
        // the first case, so Normalize never gets a zero vector, which would give NaN.
        var across = x1 == x2 ? Vector2.UnitX : y1 == y2 ? Vector2.UnitY : Vector2.Normalize(new(y1 - y2, x2 - x1));
        DrawThick(new(x1, y1), new(x2, y2), across, thickness, color);
    }

    public static void DrawLine(Vector3 from, Vector3 to, Colour? color = null) => DrawLine(from.X, from.Y, to.X, to.Y, color);
    public static void DrawLine(Vector3 from, Vector3 to, float thickness, Colour? color = null) => DrawLine(from.X, from.Y, to.X, to.Y, thickness, color);

    public static void DrawHDashLine(float y, float x1, float x2, Colour? color = null) => DrawDashLine(x1, y, x2, y, color);
    public static void DrawHDashLine(float y, float x1, float x2, float thickness, Colour? color = null) => DrawDashLine(x1, y, x2, y, thickness, color);
    public static void DrawVDashLine(float x, float y1, float y2, Colour? color = null) => DrawDashLine(x, y1, x, y2, color);
    public static void DrawVDashLine(float x, float y1, float y2, float thickness, Colour? color = null) => DrawDashLine(x, y1, x, y2, thickness, color);
    public static void DrawDashLine(float x1, float y1, float x2, float y2, Colour? color = null) => DrawDashLine(x1, y1, x2, y2, Thin, color);

    /// <summary>
    /// The second point spells out Vector3 because a bare new(...) could also stand for a float in
    /// overload resolution, and the call would then be ambiguous with the overload of four floats.
    /// </summary>
    public static void DrawDashLine(float x1, float y1, float x2, float y2, float thickness, Colour? color = null) =>
        DrawDashLine(new(x1, y1, 0), new Vector3(x2, y2, 0), DashSegment, DashGap, thickness, color);

    /// <param name="angle">Degrees.</param>
    public static void DrawDashLine(Vector3 from, float angle, float length, float segment = DashSegment, float gap = DashGap,
        float thickness = Thin, Colour? color = null) =>
        DrawDashLine(from, from + VectorHelper.DegreeToVector3(angle) * length, segment, gap, thickness, color);

    /// <summary>Begins and ends with a dash: the gaps become a little wider for that.</summary>
    public static void DrawDashLine(Vector3 from, Vector3 to, float segment = DashSegment, float gap = DashGap, float thickness = Thin, Colour? color = null)
    {
        using var pen = new Pen(color);
        var way = (to - from) with { Z = 0 };
        var length = way.Length();
        // How many pairs of dash and gap fit before the closing dash. For length 3, dash 0.4 and
        // gap 0.2 that is 2.6 / 0.6, cut to 4; the pitch becomes 2.6 / 4 = 0.65, so the gaps grow
        // to 0.25 and the last dash runs from 2.6 to 3.
        var gaps = segment + gap > 0 ? (int)((length - segment) / (segment + gap)) : 0;
        if (gaps > 0)
        {
            way /= length;
            var pitch = (length - segment) / gaps;
            for (var i = 0; i < gaps; i++) DrawLine(from + i * pitch * way, from + (i * pitch + segment) * way, thickness);
            from += gaps * pitch * way;
        }
        // The closing dash, or the whole line unbroken if no gap fits, as with the default sizes
        // for a length below 1.
        DrawLine(from, to, thickness);
    }

    /// <summary>So many lines beside each other, from y upward; downward for a negative count.</summary>
    public static void DrawHLines(float y, float x1, float x2, int count, Colour? color = null)
    {
        // A count of -3 gives y, y - 0.01 and y - 0.02; zero draws nothing.
        using var pen = new Pen(color);
        for (var i = 0; i < Math.Abs(count); i++) DrawHLine(y + Math.Sign(count) * i * LineStep, x1, x2);
    }

    /// <summary>The same from x to the right; to the left for a negative count.</summary>
    public static void DrawVLines(float x, float y1, float y2, int count, Colour? color = null)
    {
        using var pen = new Pen(color);
        for (var i = 0; i < Math.Abs(count); i++) DrawVLine(x + Math.Sign(count) * i * LineStep, y1, y2);
    }

    // Copies of the line side by side.
    private static void DrawThick(Vector2 from, Vector2 to, Vector2 across, float thickness, Colour? color)
    {
        using var pen = new Pen(color);
        if (thickness <= 0)
        {
            Shapes.DrawLine(from, to);
            return;
        }
        // The number of spaces between copies, one less than the copies: 0.05 gives 5 spaces and 6
        // lines.
        var gaps = (int)MathF.Round(thickness / LineStep);
        for (var i = 0; i <= gaps; i++)
        {
            // Runs from minus half the thickness to plus half, so the given line is the middle.
            // Max keeps the division from meeting zero when the thickness rounds to no space at
            // all.
            var aside = across * (i * thickness / Math.Max(gaps, 1) - thickness / 2);
            Shapes.DrawLine(from + aside, to + aside);
        }
    }
}
