/*
 * Packs the cuts of each group into pages, then writes the page pictures and the index. Write
 * numbers the pages by their place in one list across all groups, and the index names a page by
 * that number, so both must come from the same list. A page is drawn only if its key is missing
 * from the last build's pages.txt or one of its files is gone.
 */
using WildFive.Engine;

namespace WildFive.Content.Art;

/// <summary>The folder Art beside the game. Only what has changed is written, so that only that is copied.</summary>
internal sealed class AtlasFiles(string outputFolder)
{
    private const string Index = "index.txt";

    private static readonly string[] StripEnds = ["Cap", "Top", "Bottom"];

    private readonly string _folder = Path.Combine(outputFolder, "Art");
    private readonly string _keys = Path.Combine(outputFolder, "pages.txt"); // what each page was made of

    public void Write(IReadOnlyList<Entry> entries, Drawn drawn)
    {
        // The lists are made at once, because WriteIndex later looks for these same Page objects;
        // packing again would make others.
        var groups = entries.GroupBy(entry => entry.Group).Select(group => Packed(group, drawn)).ToList();
        var pages = groups.SelectMany(group => group.Pages).ToList();
        WritePages(pages);
        WriteIndex(entries, groups, pages, drawn);
    }

    private static Group Packed(IGrouping<string, Entry> entries, Drawn drawn)
    {
        var group = new Group(entries.Key, drawn, TraitsOf(entries.Key));
        var names = entries.Select(entry => entry.Cuts[0].Name).ToHashSet();
        // What is handed over as one strip holds all cuts of its entries, so a figure's parts go
        // together too.
        group.Pack(entries.GroupBy(entry => StripOf(entry.Cuts[0].Name, names)).Select(strip => strip.SelectMany(entry => entry.Cuts)));
        return group;
    }

    /// <summary>
    /// A new group gets Page.Half unless it is named here.
    /// </summary>
    private static string[] TraitsOf(string group) => group switch
    {
        "Letters" => ["glyphs"],
        Entry.Opening or Entry.Heroes or Entry.CloseUps => [],
        _ => [Page.Half],
    };

    // The game draws a strip from one texture: its ends, called after it, lie on the same page.
    private static string StripOf(string name, HashSet<string> names)
    {
        // 'BarCap' becomes 'Bar' if this group has a 'Bar', and otherwise keeps its name. An end
        // in another group is not joined, since names holds one group only.
        foreach (var end in StripEnds)
            if (name.EndsWith(end, StringComparison.Ordinal) && names.Contains(name[..^end.Length])) return name[..^end.Length];
        return name;
    }

    private void WritePages(List<Page> pages)
    {
        Directory.CreateDirectory(_folder);
        // Without the file no page is known, and all are drawn.
        var known = File.Exists(_keys) ? File.ReadAllLines(_keys).ToHashSet() : [];
        var keys = pages.ConvertAll(page => $"{page.File} {page.Key}");
        Parallel.For(0, pages.Count, i =>
        {
            if (!known.Contains(keys[i]) || !FilesOf(pages[i]).All(file => File.Exists(Path.Combine(_folder, file)))) WritePage(pages[i]);
        });
        // Written after the pages, so that a build stopped halfway does not list pages it has not
        // drawn.
        File.WriteAllLines(_keys, keys);
        Output.Keep(_folder, pages.SelectMany(FilesOf).Append(Index));
    }

    private void WritePage(Page page)
    {
        var picture = page.Draw();
        File.WriteAllBytes(Path.Combine(_folder, page.File), QoiWriter.Write(picture));
        if (page.HalfFile is { } half) File.WriteAllBytes(Path.Combine(_folder, half), QoiWriter.Write(picture.Halved()));
    }

    private static IEnumerable<string> FilesOf(Page page) => page.HalfFile is { } half ? [page.File, half] : [page.File];

    private void WriteIndex(IEnumerable<Entry> entries, List<Group> groups, List<Page> pages, Drawn drawn)
    {
        var pageOf = groups.SelectMany(group => group.PageOf).ToDictionary();
        // The page lines come first, in the order of their numbers.
        var lines = pages.ConvertAll(page => page.IndexLine);
        foreach (var entry in entries)
        {
            if (entry.Title != null) lines.Add(entry.Title);
            // A cut on no page, such as a bone, gets page -1, no place or size, one pixel per unit
            // and a pivot of 0 0, so each line has equally many numbers before its marks.
            foreach (var cut in entry.Cuts)
                lines.Add($"{cut.Name} {(pageOf.TryGetValue(cut, out var page) ? $"{pages.IndexOf(page)} {Place(cut, page, drawn.Measure(cut))}"
                    : "-1 0 0 0 0 1 0 0")} {cut.Marks}".TrimEnd());
        }
        Output.WriteIfNew(Path.Combine(_folder, Index), string.Join('\n', lines) + '\n');
    }

    private static string Place(Cut cut, Page page, Drawn.Measures size)
    {
        var (x, y) = page.PlaceOf(cut);
        // The pivot was measured before trimming: at 50, with 30 pixels cut off on the left, it is
        // written as 20. It may lie outside the picture.
        var pivot = (X: Names.Number(cut.Pivot.X - size.Left), Y: Names.Number(cut.Pivot.Y - size.Top));
        return $"{x} {y} {size.Width} {size.Height} {Names.Number(cut.PixelsPerUnit)} {pivot.X} {pivot.Y}";
    }
}
