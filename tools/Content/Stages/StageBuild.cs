namespace WildFive.Content;

/// <summary>Checks the stages; they are shipped as they are written.</summary>
public static class StageBuild
{
    public static IEnumerable<Fault> Check(string contentFolder) =>
        from path in Directory.EnumerateFiles(Path.Combine(contentFolder, "Stages"), "*.stage").Order()
        from fault in StageFile.Read(File.ReadLines(path)).Faults
        select new Fault(path, fault.Line, fault.Text);
}
