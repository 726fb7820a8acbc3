using WildFive.Content;
using WildFive.Content.Art;

return args switch
{
    ["build", var content, var output] => Build(content, output),
    ["levels", var song] => Levels.Print($"content/Sounds/{song}.song", Console.Out) ? 0 : 1,
    _ => Help(),
};

static int Build(string content, string output)
{
    IReadOnlyCollection<Fault> faults = [.. ArtBuild.Run(content, output), .. SoundBuild.Run(content, output)];
    foreach (var fault in faults.OrderBy(f => f.File).ThenBy(f => f.Line)) Console.Error.WriteLine(fault);
    return faults.Count == 0 ? 0 : 1;
}

static int Help()
{
    Console.Error.WriteLine("""
        build <content folder> <output folder>   draws the atlas and renders the sounds
        levels <song>                            how loud each of its instruments is
        """);
    return 2;
}
