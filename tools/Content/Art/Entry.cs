namespace WildFive.Content.Art;

/// <summary>What the index says of one drawing: a figure's title, then a line for each picture or bone.</summary>
internal sealed record Entry(string File, string Group, string? Title, IReadOnlyList<Cut> Cuts)
{
    /// <summary>Figures that menus and the story show larger than stages do, with their costumes.</summary>
    public const string CloseUps = "CloseUps";

    private static readonly string[] SeenClosely = ["Alex", "Clex", "Dlex", "Elex", "Flex", "Truck", "Professor", "Machine", "Storywolf"];
    private static readonly string[] Zones = ["Desert", "Heights", "Swamp", "Ice", "Evening"]; // the meadow lies with what all zones share

    public static Entry Of(Drawing drawing, IReadOnlyDictionary<string, Drawing> others)
    {
        if (drawing.Folder == "Lettering") return new(drawing.File, "Letters", null, Letters.Cuts(drawing.Root).ToList());
        if (drawing.CostumeOf is not { } name) return drawing.IsFigure ? Of(drawing, drawing.Folder, Figure.Of(drawing)) : new(drawing.File, GroupOf(drawing), null, [drawing.WholePicture()]);
        if (others.TryGetValue(name, out var body) && body.IsFigure) return Of(drawing, "Costumes", Figure.Of(drawing, body));
        throw new DrawingException(drawing.Root, $"there is no figure {name} that could wear it");
    }

    private static Entry Of(Drawing drawing, string group, Figure figure) =>
        new(drawing.File, SeenClosely.Contains(drawing.Name.Split('.')[0]) ? CloseUps : group, figure.Title, figure.Cuts().ToList());

    private static string GroupOf(Drawing drawing) =>
        drawing.Folder == "World" && Zones.FirstOrDefault(zone => drawing.Name.StartsWith(zone, StringComparison.Ordinal)) is { } zone ? zone : drawing.Folder;
}
