namespace WildFive.Play;

/// <summary>Picture pages that a scene neither shows in its first picture nor expects: the player would wait for them in the middle of his game.</summary>
internal sealed class PagesReadLate
{
    private const int BetweenPictures = 8; // frames; nothing is seen for less

    private readonly DrawList _list = new();
    private readonly HashSet<string> _ready = [];
    private int _frame;

    public PagesReadLate(World world)
    {
        Scenes.Unloaded += _ =>
        {
            _frame = 0;
            _ready.Clear();
            Names.Clear();
        };
        world.Framed += () =>
        {
            if (_frame++ % BetweenPictures == 0) Look(world);
        };
    }

    public SortedSet<string> Names { get; } = [];

    private void Look(World world)
    {
        world.Draw(_list);
        Atlas.Current.TakeExpected(Need);
        foreach (var run in _list.Runs)
            if (run.Texture is AtlasPage page) Need(page);
    }

    private void Need(AtlasPage page)
    {
        if (_ready.Add(page.File) && _frame > 1) Names.Add(page.File);
    }
}
