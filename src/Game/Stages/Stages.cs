namespace WildFive;

/// <summary>All stages, as scenes of the name of their file: "Stage1_1".</summary>
public static class Stages
{
    /// <summary>Every piece that a stage can hold, for whoever changes one. No map leads there.</summary>
    public const string Gallery = "Gallery";

    public static IReadOnlyList<string> All { get; } =
    [
        .. from zone in Enumerable.Range(1, Configs.ZoneCount) from stage in Enumerable.Range(1, Configs.MaxStage) select NameOf(zone, stage),
    ];

    public static string NameOf(int zone, int stage) => $"Stage{zone}_{stage}";

    public static bool Exists(string name) => Folder.Content.Exists(FileOf(name));

    /// <summary>Once, when the game begins. A file is read when its stage is.</summary>
    public static void Define()
    {
        foreach (var name in All.Append(Gallery)) Scenes.Define(name, () => StageBuilder.Build(Read(name)));
    }

    public static StageFile Read(string name) => StageFile.Read(File.ReadLines(Folder.Content.PathOf(FileOf(name))));

    private static string FileOf(string name) => $"Stages/{name}.stage";
}
