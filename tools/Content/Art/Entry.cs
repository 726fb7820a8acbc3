namespace WildFive.Content.Art;

/// <summary>What the index says of one drawing: a figure's title, then a line for each picture or bone.</summary>
internal sealed record Entry(string File, string Group, string? Title, IReadOnlyList<Cut> Cuts)
{
    /// <summary>What the game's first picture shows but for ground, sky and letters: the less it has to read, the sooner it stands.</summary>
    public const string Opening = "Opening";

    /// <summary>Figures that menus and the story show larger than stages do: the five with their costumes and their truck, and whoever is only there.</summary>
    public const string Heroes = "Heroes", CloseUps = "CloseUps";

    private static readonly string[] HeroNames = ["Alex", "Clex", "Dlex", "Elex", "Flex"], SeenClosely = ["Professor", "Machine", "Storywolf"];
    private static readonly string[] SeenFirst = [.. HeroNames, "Monkey", "Wolf", "Bar", "BarProgress", "Bush1", "Bush2", "FxGlow"];
    private static readonly string[] OfBosses = ["Cat", "Elevator", "Gorilla", "Ice", "Rhino"]; // names begin so; a fifth of the stages needs them
    private static readonly string[] Zones = ["Desert", "Heights", "Swamp", "Ice", "Evening"]; // the meadow lies with what all zones share

    public static Entry Of(Drawing drawing, IReadOnlyDictionary<string, Drawing> others)
    {
        if (drawing.Folder == "Lettering") return new(drawing.File, "Letters", null, Letters.Cuts(drawing.Root).ToList());
        if (drawing.CostumeOf is not { } name)
            return drawing.IsFigure ? Of(drawing, drawing.Folder, Figure.Of(drawing)) : new(drawing.File, GroupOf(drawing), null, [drawing.WholePicture()]);
        if (others.TryGetValue(name, out var body) && body.IsFigure) return Of(drawing, "Costumes", Figure.Of(drawing, body));
        throw new DrawingException(drawing.Root, $"there is no figure {name} that could wear it");
    }

    private static Entry Of(Drawing drawing, string group, Figure figure) =>
        new(drawing.File, GroupOfFigure(drawing) ?? group, figure.Title, figure.Cuts().ToList());

    private static string? GroupOfFigure(Drawing drawing) => drawing.Name.Split('.')[0] switch
    {
        _ when SeenFirst.Contains(drawing.Name) => Opening,
        "Truck" => Heroes,
        var name when HeroNames.Contains(name) => Heroes,
        var name when SeenClosely.Contains(name) => CloseUps,
        var name when OfBosses.Any(boss => name.StartsWith(boss, StringComparison.Ordinal)) => "Bosses",
        _ => null,
    };

    private static string GroupOf(Drawing drawing) => drawing.Folder switch
    {
        _ when SeenFirst.Contains(drawing.Name) => Opening,
        "World" when drawing.Name.StartsWith("Potion", StringComparison.Ordinal) => Heroes, // the truck sells them
        "World" => Zones.FirstOrDefault(zone => drawing.Name.StartsWith(zone, StringComparison.Ordinal)) ?? drawing.Folder,
        "Interface" when drawing.Name.StartsWith("Offer", StringComparison.Ordinal) => "Offers", // the shop's posters, larger than all else together
        _ => drawing.Folder,
    };
}
