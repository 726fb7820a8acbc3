using System.Diagnostics;
using System.Numerics;

namespace WildFive.Engine;

/// <summary>Lines and letters over the world that show developers what is not seen. Components draw theirs in <see cref="Component.ShowShapes"/>.
/// In a release nothing of it is left.</summary>
public static class Shapes
{
    private const float Thickness = 0.03f; // world units

    private static readonly List<Line> Drawn = [], Lasting = [];
    private static readonly List<(char Letter, Vector2 At, float Size, Colour Colour)> Letters = [];
    private static readonly Lettering Pen = new();

    private readonly record struct Line(Vector2 From, Vector2 To, Colour Colour, double Until);

    /// <summary>Whether the picture shows them.</summary>
    public static bool Shown { get; set; }

    /// <summary>Of what follows.</summary>
    public static Colour Colour { get; set; } = Colour.White;

    [Conditional("DEBUG")]
    public static void DrawLine(Vector2 from, Vector2 to) => Drawn.Add(new(from, to, Colour, 0));

    /// <param name="at">Its lower left corner.</param>
    /// <param name="size">From line to line.</param>
    [Conditional("DEBUG")]
    public static void DrawLetter(char letter, Vector2 at, float size) => Letters.Add((letter, at, size, Colour));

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
        Letters.Clear();
        showAll();
        foreach (var line in Drawn) Draw(list, line);
        foreach (var line in Lasting)
            if (line.Until >= Clock.RealNow) Draw(list, line);
        foreach (var (letter, at, size, colour) in Letters)
        {
            (Pen.Text, Pen.Size) = (letter.ToString(), size);
            Pen.Draw(list, Matrix3x2.CreateTranslation(at), default, colour);
        }
    }

    private static void Draw(DrawList list, Line line)
    {
        var way = line.To - line.From;
        var turned = Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X)) * Matrix3x2.CreateTranslation(line.From);
        list.Plain(turned, new(-Thickness / 2, -Thickness / 2, way.Length() + Thickness / 2, Thickness / 2), line.Colour);
    }
}
