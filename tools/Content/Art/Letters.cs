/*
 * Turns each path of an SVG into a cut whose picture tells how near each texel lies to the drawn
 * line. Cuts measures the outlines as it is enumerated and gives each cut a delegate; the field is
 * computed only when that runs. Field then gets straight strokes from Strokes, which flattens
 * curves through OnCurve and Mix, and asks Distance for the nearest one.
 */
using System.Xml.Linq;
using SkiaSharp;

namespace WildFive.Content.Art;

/// <summary>The game's own letters as fields of distances to their lines: sharp at any size, with lines and outlines of any width.</summary>
internal static class Letters
{
    private const int TexelsPerUnit = 4; // 28 units are the type size
    private const int Reach = 7;         // units: farther away the field is 0
    private const int StepsPerCurve = 12;

    /// <summary>A glyph for each path. Its pivot is the pen, at the height of the capitals.</summary>
    public static IEnumerable<Cut> Cuts(XElement svg)
    {
        foreach (var path in svg.Descendants().Where(e => e.Name.LocalName == "path"))
        {
            var name = $"Letters/{path.Attribute("id")?.Value}";
            var marks = Marks.ForIndex(path.Attributes(), "char");
            var line = path.Attribute("d")?.Value ?? "";
            if (line == "")
            {
                // Without a line there is nothing to measure, so this cut carries only its name
                // and marks.
                yield return new(name) { Marks = marks };
                continue;
            }
            using var shape = SKPath.ParseSvgPathData(line) ?? throw new DrawingException(path, $"'{line}' is no path");
            var box = shape.TightBounds;
            // Rounded outwards to whole units, then widened by Reach so that the field has room to
            // fade: a box from 2.3 to 10.2 gives left -5 and width 23, so 92 texels with the pivot
            // 20 texels in.
            int left = (int)MathF.Floor(box.Left) - Reach, top = (int)MathF.Floor(box.Top) - Reach;
            int width = (int)MathF.Ceiling(box.Right) + Reach - left, height = (int)MathF.Ceiling(box.Bottom) + Reach - top;
            // The delegate holds the text and the box but not the shape, which is disposed when
            // the enumeration goes on.
            yield return new(name, path.Line(), $"distances {line}", () => Field(line, left, top, width, height))
            {
                Area = width * height,
                PixelsPerUnit = TexelsPerUnit,
                Pivot = (-left * TexelsPerUnit, -top * TexelsPerUnit),
                Marks = marks,
            };
        }
    }

    private static Picture Field(string line, int left, int top, int width, int height)
    {
        var strokes = Strokes(line);
        var field = new Picture(width * TexelsPerUnit, height * TexelsPerUnit, new uint[width * height * TexelsPerUnit * TexelsPerUnit]);
        for (var y = 0; y < field.Height; y++)
            for (var x = 0; x < field.Width; x++)
            {
                var point = new SKPoint(left + (x + 0.5f) / TexelsPerUnit, top + (y + 0.5f) / TexelsPerUnit);
                var distance = strokes.Min(stroke => Distance(point, stroke.From, stroke.To));
                // On a line this gives 255, at 3.5 units 128, from 7 units on 0; the product puts
                // the same value into red, green and blue.
                field.Row(y)[x] = 0xFF000000 | 0x010101 * (uint)MathF.Round(255 * Math.Max(0, 1 - distance / Reach));
            }
        return field;
    }

    private static List<(SKPoint From, SKPoint To)> Strokes(string line)
    {
        using var path = SKPath.ParseSvgPathData(line);
        using var pieces = path.CreateRawIterator();
        var strokes = new List<(SKPoint, SKPoint)>();
        var points = new SKPoint[4];
        SKPoint start = default, pen = default;
        for (var verb = pieces.Next(points); verb != SKPathVerb.Done; verb = pieces.Next(points))
        {
            // The start is kept because closing draws back to it; a move itself leaves no stroke.
            if (verb == SKPathVerb.Move) start = pen = points[0];
            else if (verb == SKPathVerb.Close) Draw(start);
            else if (verb == SKPathVerb.Line) Draw(points[1]);
            else
            {
                var weight = pieces.ConicWeight();
                for (var step = 1; step <= StepsPerCurve; step++) Draw(OnCurve(verb, points, weight, step / (float)StepsPerCurve));
            }
        }
        return strokes;

        void Draw(SKPoint to)
        {
            strokes.Add((pen, to));
            pen = to;
        }
    }

    private static SKPoint OnCurve(SKPathVerb verb, SKPoint[] p, float weight, float t)
    {
        var s = 1 - t;
        if (verb == SKPathVerb.Cubic) return Mix((p[0], s * s * s), (p[1], 3 * s * s * t), (p[2], 3 * s * t * t), (p[3], t * t * t));
        return Mix((p[0], s * s), (p[1], 2 * s * t * (verb == SKPathVerb.Conic ? weight : 1)), (p[2], t * t));
    }

    private static SKPoint Mix(params ReadOnlySpan<(SKPoint Point, float Share)> points)
    {
        float x = 0, y = 0, all = 0;
        foreach (var (point, share) in points) (x, y, all) = (x + point.X * share, y + point.Y * share, all + share);
        // The shares of quadratic and cubic curves add up to 1, but those of a weighted conic need
        // not, so they are divided by their sum.
        return new(x / all, y / all);
    }

    private static float Distance(SKPoint point, SKPoint from, SKPoint to)
    {
        var (line, way) = (to - from, point - from);
        // Clamped to the ends of the stroke: from (0, 0) to (10, 0), the point (13, 4) gives 1.3,
        // so 1, and a distance of 5. The lower bound keeps a stroke of no length from dividing by
        // 0.
        var along = Math.Clamp((way.X * line.X + way.Y * line.Y) / Math.Max(line.LengthSquared, 1e-9f), 0, 1);
        return SKPoint.Distance(point, new(from.X + line.X * along, from.Y + line.Y * along));
    }
}
