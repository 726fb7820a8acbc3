using WildFive.Content;

switch (args)
{
    case ["build", var contentFolder, ..]:
        var faults = StageBuild.Check(contentFolder).ToList();
        faults.ForEach(Console.Error.WriteLine);
        return faults.Count == 0 ? 0 : 1;
    case ["show", var stage]:
        StageDrawing.Show(stage, Console.Out);
        return 0;
    case ["editor"]:
        StageEditorFiles.Write("tools/StageEditor");
        return 0;
    default:
        Console.Error.WriteLine("build <content folder> <output folder> | show <stage> | editor");
        return 2;
}
