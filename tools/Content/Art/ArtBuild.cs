/*
 * Turns the SVG drawings into atlas pages with their index, and copies the clip files beside them.
 * Run reads all drawings, makes entries of them, checks the clips against the bones found, draws
 * the pictures and only then writes the atlas. Faults are gathered in one bag that parallel steps
 * share, and Run stops after a stage that found some, so one build reports many slips but writes
 * no atlas from them.
 */
using System.Collections.Concurrent;
using System.Xml;

namespace WildFive.Content.Art;

/// <summary>From drawings to the atlas that the game reads: pages of pictures, and an index that says where each one lies.</summary>
public static class ArtBuild
{
    public static IReadOnlyCollection<Fault> Run(string contentFolder, string outputFolder)
    {
        var faults = new ConcurrentBag<Fault>();
        var drawings = ReadDrawings(Path.Combine(contentFolder, "Art"), faults);
        // All drawings must be read before this, as a costume looks up its body among them.
        // AsOrdered keeps the order of names, so the same drawings give the same order of entries.
        var entries = drawings.Values.AsParallel().AsOrdered().Select(drawing => Try(drawing.File, faults, () => Entry.Of(drawing, drawings)))
            .OfType<Entry>().ToList();
        if (!faults.IsEmpty) return faults;

        var (clips, bones) = (Directory.GetFiles(Path.Combine(contentFolder, "Art"), "*.clips.json", SearchOption.AllDirectories), Bones(entries));
        foreach (var fault in clips.SelectMany(file => ClipCheck.Of(file, bones))) faults.Add(fault);
        if (!faults.IsEmpty) return faults;

        var drawn = new Drawn(Path.Combine(outputFolder, "Drawn"));
        drawn.Add(entries.SelectMany(entry => entry.Cuts));
        foreach (var entry in entries)
            foreach (var cut in entry.Cuts)
                if (cut.HasPicture && drawn.Measure(cut).Width == 0)
                    faults.Add(new(entry.File, cut.Line, $"nothing is to be seen of {cut.Name}; it needs a colour, and a place inside the viewBox"));
        if (!faults.IsEmpty) return faults;

        new AtlasFiles(outputFolder).Write(entries, drawn);
        Output.Copy(clips, Path.Combine(outputFolder, "Art", "Clips"));
        // Comes last and only after success: the pages are made from these pictures, and a faulty
        // build should not cost the others their stored ones.
        drawn.Tidy();
        return [];
    }

    private static SortedDictionary<string, Drawing> ReadDrawings(string folder, ConcurrentBag<Fault> faults)
    {
        var files = Directory.EnumerateFiles(folder, "*.svg", SearchOption.AllDirectories);
        var drawings = new SortedDictionary<string, Drawing>(StringComparer.Ordinal);
        // Parallel reading ends in any order; sorting by path settles which of two drawings with
        // one name stays and which is reported.
        foreach (var drawing in files.AsParallel().Select(file => Try(file, faults, () => Drawing.Read(file))).OfType<Drawing>()
            .OrderBy(drawing => drawing.File, StringComparer.Ordinal).ToList())
            if (!drawings.TryAdd(drawing.Name, drawing))
                faults.Add(new(drawing.File, 1, $"there is another {drawing.Name} in {drawings[drawing.Name].Folder}; a name exists once in all folders"));
        return drawings;
    }

    // What a clip can move: parts, and bones that numbered drawings share.
    private static HashSet<string> Bones(IEnumerable<Entry> entries)
    {
        const string shared = "pick=";
        var parts = entries.Where(entry => entry.Title != null).SelectMany(entry => entry.Cuts).ToList();
        var marks = parts.SelectMany(part => part.Marks.Split(' ')).Where(mark => mark.StartsWith(shared, StringComparison.Ordinal));
        // A part 'Wolf/arm_r' gives 'arm_r', and a mark 'pick=hand' gives 'hand'.
        return [.. parts.Select(part => part.Name[(part.Name.IndexOf('/') + 1)..]), .. marks.Select(mark => mark[shared.Length..])];
    }

    /// <summary>
    /// Null means that the fault is already in the bag, and callers drop it with OfType. Other
    /// exceptions than these two end the build.
    /// </summary>
    private static T? Try<T>(string file, ConcurrentBag<Fault> faults, Func<T> read) where T : class
    {
        try
        {
            return read();
        }
        catch (DrawingException e)
        {
            faults.Add(new(file, e.Line, e.Message));
        }
        catch (XmlException e)
        {
            faults.Add(new(file, e.LineNumber, e.Message));
        }
        return null;
    }
}
