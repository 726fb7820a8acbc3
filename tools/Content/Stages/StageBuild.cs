namespace WildFive.Content;

/// <summary>Checks the stages; they are shipped as they are written.</summary>
public static class StageBuild
{
    public static IEnumerable<Fault> Check(string contentFolder) =>
        from path in Directory.EnumerateFiles(Path.Combine(contentFolder, "Stages"), "*.stage").Order().AsParallel().AsOrdered()
        let stage = StageFile.Read(File.ReadLines(path))
        from fault in stage.Faults.Count > 0 ? stage.Faults : StagePlan.FaultsOf(stage)
        select new Fault(path, fault.Line, fault.Text);
}
