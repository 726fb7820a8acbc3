/*
 * Draws each matching clip of a figure as a row of six copies, stopped at evenly spaced moments.
 * Build measures the figure with Extent, picks the number of columns that allows the largest
 * Scale, and adds a title, a floor and the copies for each clip. Every copy has its own
 * ClipPlayer, which Until halts at its moment.
 */
using System.Globalization;
using System.Numerics;

namespace WildFive.Look;

/// <summary>
/// A figure's clips, six moments of each, those with some text in their name. Hair and scarves swing as in play, for each clip really runs up to
/// its moment.
/// </summary>
internal sealed class ClipsSketch(Sprite drawing, string text) : Sketch
{
    private const int Moments = 6;
    private const float Height = 2 * Camera.UsualHalfHeight, Width = Height * Camera.Aspect;

    public override void Build()
    {
        var set = ClipSet.Of(drawing);
        var clips = set.AllNames.Where(name => name.Contains(text)).DistinctBy(set.Find).ToArray(); // a borrowed clip has two names
        var size = Extent();
        // Of equally good counts MaxBy keeps the first, so the fewest columns.
        var columns = Enumerable.Range(1, 4).MaxBy(count => Scale(size, clips.Length, count));
        var (rows, scale) = ((clips.Length + columns - 1) / columns, Scale(size, clips.Length, columns));
        for (var i = 0; i < clips.Length; i++)
        {
            // Clips fill a column downwards before the next begins: with 4 rows, clip 5 stands in
            // column 1, row 1.
            var (left, top) = (Width * (i / rows) / columns - Width / 2, Height / 2 - Height * (i % rows) / rows);
            // Bottom is zero or less, so subtracting it lifts the floor until the lowest part fits
            // into the row.
            var floor = top - 0.94f * Height / rows - size.Bottom * scale;
            Add(new Node(clips[i], at: new(left + Width / columns / 2, top - 0.12f, 0))
            {
                new TextView($"{clips[i]} {set.Find(clips[i])!.Length:0.00}", 0.2f, Colour.Of("#22213A")) { Order = 1000 },
            });
            Add(new Node("Floor", at: new(left + Width / columns / 2, floor, 0)) { new Plate(new(Width / columns, 0.04f), "#8FB98B") });
            // Dividing by Moments - 1 includes both ends: a clip of 1 s is shown at 0, 0.2, 0.4,
            // 0.6, 0.8 and 1.
            for (var moment = 0; moment < Moments; moment++)
                Add(Figure(clips[i], set.Find(clips[i])!.Length * moment / (Moments - 1),
                    new(left + (moment + 0.5f) * Width / columns / Moments, floor, 0), scale));
        }
    }

    private Node Figure(string clip, float moment, Vector3 at, float scale)
    {
        var player = new ClipPlayer { First = clip };
        return new(clip, at: at, scale: new(scale, scale)) { new RigView(drawing), player, new Until(player, moment) };
    }

    private static float Scale(Bounds size, int clips, int columns)
    {
        var rows = (clips + columns - 1) / columns;
        var height = size.Top - size.Bottom;
        return Math.Min(Width / columns / Moments / Math.Max(size.Right - size.Left, height * 0.9f), Height / rows / height * 0.8f); // some clips lie down
    }

    // At rest, with room for what it does with its arms.
    private Bounds Extent()
    {
        var rig = Atlas.Current.Rig(drawing.Name)!;
        var unit = 1 / float.Parse(rig.Mark("scale") ?? "250", CultureInfo.InvariantCulture);
        // Starting from 0 keeps the figure's origin within the bounds.
        float left = 0, bottom = 0, right = 0, top = 0;
        foreach (var part in rig.Parts)
        {
            if (part.Page < 0 || part.Mark("hidden") != null || part.Mark("pivot")?.Split(',') is not [var x, var y]) continue;
            // Y runs downwards in the rig and is negated below.
            var at = new Vector2(float.Parse(x, CultureInfo.InvariantCulture), float.Parse(y, CultureInfo.InvariantCulture)) - part.Pivot / part.PixelsPerUnit;
            (left, right) = (Math.Min(left, at.X), Math.Max(right, at.X + part.Width / part.PixelsPerUnit));
            (top, bottom) = (Math.Max(top, -at.Y), Math.Min(bottom, -at.Y - part.Height / part.PixelsPerUnit));
        }
        return new(left * unit, bottom * unit, right * unit, top * unit);
    }

    private sealed class Until(ClipPlayer player, float moment) : Component
    {
        /// <summary>
        /// The last step is shortened to end on the moment: with 0.01 s left and a frame of 0.02 s
        /// the speed is 0.5, and after that 0.
        /// </summary>
        protected override void Frame() => player.Speed = Math.Clamp((moment - player.Time) / Clock.Delta, 0, 1);
    }
}
