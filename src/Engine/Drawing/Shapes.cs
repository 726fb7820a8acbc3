using System.Diagnostics;
using System.Numerics;

namespace WildFive.Engine;

/// <summary>Lines and icons over the world that show developers what is not seen. Components draw theirs in <see cref="Component.ShowShapes"/>.
/// In a release nothing of it is left.</summary>
public static class Shapes
{
    private const float Thickness = 0.03f; // world units

    private static readonly List<Line> Drawn = [], Lasting = [];
    private static readonly List<(Sprite Icon, Vector2 At)> Icons = [];

    private readonly record struct Line(Vector2 From, Vector2 To, Colour Colour, double Until);

    /// <summary>Whether the picture shows them.</summary>
    public static bool Shown { get; set; }

    /// <summary>Of the lines that follow.</summary>
    public static Colour Colour { get; set; } = Colour.White;

    [Conditional("DEBUG")]
    public static void DrawLine(Vector2 from, Vector2 to) => Drawn.Add(new(from, to, Colour, 0));

    /// <summary>Nothing, when there is no picture of that name.</summary>
    [Conditional("DEBUG")]
    public static void DrawIcon(string name, Vector2 at) => Icons.Add((new(name), at));

    /// <summary>Stays for that much real time; from any callback. A line to itself is a point.</summary>
    [Conditional("DEBUG")]
    public static void Mark(Vector2 from, Vector2 to, Colour colour, float seconds)
    {
        Lasting.RemoveAll(static line => line.Until < Clock.RealNow);
        Lasting.Add(new(from, to, colour, Clock.RealNow + seconds));
    }

    internal static void Reset()
    {
        Lasting.Clear();
        (Shown, Colour) = (false, Colour.White);
    }

    internal static void Draw(DrawList list, Action showAll)
    {
        Drawn.Clear();
        Icons.Clear();
        showAll();
        foreach (var line in Drawn) Draw(list, line);
        foreach (var line in Lasting)
            if (line.Until >= Clock.RealNow) Draw(list, line);
        foreach (var (icon, at) in Icons) list.Picture(icon, Matrix3x2.CreateTranslation(at), Bounds.Around(default, icon.Size), Colour.White);
    }

    private static void Draw(DrawList list, Line line)
    {
        var way = line.To - line.From;
        var turned = Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X)) * Matrix3x2.CreateTranslation(line.From);
        list.Plain(turned, new(-Thickness / 2, -Thickness / 2, way.Length() + Thickness / 2, Thickness / 2), line.Colour);
    }
}
