using System.Buffers.Binary;
using System.Collections.Concurrent;
using WildFive.Engine;

namespace WildFive.Content.Art;

/// <summary>Keeps every picture that the present drawings ask for, so that only changed ones are drawn again.</summary>
internal sealed class Drawn(string folder)
{
    private const int PlaceSize = 2 * sizeof(int); // where it was cut out, before the picture itself

    private readonly ConcurrentDictionary<string, Measures> _measures = [];

    /// <summary>In pixels; left and top as in <see cref="Picture"/>.</summary>
    public readonly record struct Measures(int Width, int Height, int Left, int Top);

    /// <summary>Draws what is not there yet, on all cores.</summary>
    public void Add(IEnumerable<Cut> cuts)
    {
        Directory.CreateDirectory(folder);
        var largeFirst = cuts.Where(cut => cut.HasPicture).DistinctBy(cut => cut.Key).OrderByDescending(cut => cut.Area).ToList();
        Parallel.ForEach(Partitioner.Create(largeFirst, loadBalance: true),
            cut => _measures[cut.Key] = File.Exists(PathOf(cut)) ? ReadMeasures(cut) : Draw(cut));
    }

    public Measures Measure(Cut cut) => _measures[cut.Key];

    public Picture Read(Cut cut)
    {
        var size = Measure(cut);
        return new(size.Width, size.Height, Qoi.Read(File.ReadAllBytes(PathOf(cut)).AsSpan(PlaceSize)));
    }

    /// <summary>Lets go of what no drawing asks for any more.</summary>
    public void Tidy()
    {
        foreach (var file in Directory.EnumerateFiles(folder))
            if (!_measures.ContainsKey(Path.GetFileName(file))) File.Delete(file);
    }

    private Measures Draw(Cut cut)
    {
        var picture = cut.Draw();
        var place = new byte[PlaceSize];
        BinaryPrimitives.WriteInt32LittleEndian(place, picture.Left);
        BinaryPrimitives.WriteInt32LittleEndian(place.AsSpan(4), picture.Top);
        var unfinished = PathOf(cut) + ".new"; // a build may be stopped at any moment
        File.WriteAllBytes(unfinished, [.. place, .. QoiWriter.Write(picture)]);
        File.Move(unfinished, PathOf(cut), overwrite: true);
        return new(picture.Width, picture.Height, picture.Left, picture.Top);
    }

    private Measures ReadMeasures(Cut cut)
    {
        Span<byte> start = stackalloc byte[PlaceSize + QoiWriter.HeaderSize];
        using var file = File.OpenRead(PathOf(cut));
        file.ReadExactly(start);
        var (width, height) = QoiWriter.Size(start[PlaceSize..]);
        return new(width, height, BinaryPrimitives.ReadInt32LittleEndian(start), BinaryPrimitives.ReadInt32LittleEndian(start[4..]));
    }

    private string PathOf(Cut cut) => Path.Combine(folder, cut.Key);
}
