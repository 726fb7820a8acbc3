/*
 * Reads and checks the stage files of the content folder side by side, and copies them to the
 * output only if none of them has a fault.
 */
namespace WildFive.Content;

/// <summary>Checks the stages; they are shipped as they are written.</summary>
public static class StageBuild
{
    public static IReadOnlyCollection<Fault> Run(string contentFolder, string outputFolder)
    {
        var files = Directory.GetFiles(Path.Combine(contentFolder, "Stages"), "*.stage").Order().ToList();
        var faults = files.AsParallel().AsOrdered().SelectMany(FaultsOf).ToList();
        if (faults.Count == 0) Output.Copy(files, Path.Combine(outputFolder, "Stages"));
        return faults;
    }

    private static IEnumerable<Fault> FaultsOf(string file)
    {
        var stage = StageFile.Read(File.ReadLines(file));
        // The plan is checked only when reading found no fault, so a file reports one sort of
        // fault at a time.
        return (stage.Faults.Count > 0 ? stage.Faults : StagePlan.FaultsOf(stage)).Select(fault => new Fault(file, fault.Line, fault.Text));
    }
}
