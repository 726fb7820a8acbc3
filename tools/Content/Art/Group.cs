namespace WildFive.Content.Art;

/// <summary>What is seen together lies together: drawings that share their pages.</summary>
internal sealed class Group(string name, Drawn drawn, params string[] traits)
{
    private const int Side = 2048; // of a page, in pixels

    private readonly List<Page> _pages = [];
    private readonly Dictionary<Cut, Page> _pageOf = [];
    private int _shared; // pages so far

    public IReadOnlyList<Page> Pages => _pages;

    public IReadOnlyDictionary<Cut, Page> PageOf => _pageOf;

    /// <summary>The cuts of one drawing stay on one page: then it is drawn at one go.</summary>
    public void Pack(IEnumerable<IEnumerable<Cut>> drawings)
    {
        var pictures = drawings.Select(cuts => cuts.Where(cut => cut.HasPicture && drawn.Measure(cut).Width > 0).ToList()).Where(cuts => cuts.Count > 0);
        foreach (var cuts in pictures.OrderByDescending(cuts => cuts.Max(cut => drawn.Measure(cut).Height))) Put(cuts);
    }

    private void Put(List<Cut> cuts)
    {
        var page = cuts[0].IsAlone ? null : _pages.Find(page => page.Add(cuts));
        page ??= NewPage(cuts);
        if (page != null) foreach (var cut in cuts) _pageOf[cut] = page;
        else if (cuts.Count == 1) throw new InvalidOperationException($"{cuts[0].Name} is larger than a page of {Side} pixels.");
        else foreach (var cut in cuts) Put([cut]);
    }

    private Page? NewPage(List<Cut> cuts)
    {
        var size = drawn.Measure(cuts[0]);
        var page = cuts[0].IsAlone ? new Page(cuts[0].Name, drawn, size.Width, size.Height, [.. TraitsOf(cuts[0])])
            : new Page($"{name}{_shared++}", drawn, Side, Side, traits);
        if (!page.Add(cuts)) return null;
        _pages.Add(page);
        return page;
    }

    private static IEnumerable<string> TraitsOf(Cut alone)
    {
        if (alone.Repeats) yield return "repeat";
        if (alone.IsFine) yield return Page.Half;
    }
}
