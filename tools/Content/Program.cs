/*
 * Picks a command by the shape of the arguments and returns its exit code: 0 when it worked, 1 for
 * faults or a song that could not be measured, 2 when no command matches.
 */
using WildFive.Content;
using WildFive.Content.Art;
using WildFive.Engine;

return args switch
{
    ["build", var content, var output] => Build(content, output),
    ["levels", var song] => Levels.Print($"content/Sounds/{song}.song", Console.Out) ? 0 : 1,
    ["show", var stage] => Do(() => StageDrawing.Show(stage, Console.Out)),
    ["editor"] => Do(static () => StageEditorFiles.Write("tools/StageEditor")),
    _ => Help(),
};

static int Build(string content, string output)
{
    // All three builds run even if the first finds faults, so that one run reports everything.
    IReadOnlyCollection<Fault> faults = [.. ArtBuild.Run(content, output), .. SoundBuild.Run(content, output), .. StageBuild.Run(content, output)];
    foreach (var fault in faults.OrderBy(f => f.File).ThenBy(f => f.Line)) Console.Error.WriteLine(fault);
    if (faults.Count > 0) return 1;
    // Comes last and only without faults, so a failed build leaves the sums as they were.
    FileSums.Write(output, "Art", "Sounds", "Stages");
    return 0;
}

static int Do(Action work)
{
    work();
    return 0;
}

static int Help()
{
    Console.Error.WriteLine("""
        build <content folder> <output folder>   draws the atlas, renders the sounds, checks the stages; lists all that the game ships
        levels <song>                            how loud each of its instruments is
        show <stage file>                        draws its areas in letters
        editor                                   tells the stage editor which pieces there are
        """);
    return 2;
}
