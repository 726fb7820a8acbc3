namespace WildFive.Content;

/// <summary>Checks the stages; they are shipped as they are written.</summary>
public static class StageBuild
{
    /// <returns>What is wrong, each as "file(line): error: what, and what would be right".</returns>
    public static IEnumerable<string> Check(string contentFolder) =>
        from path in Directory.EnumerateFiles(Path.Combine(contentFolder, "Stages"), "*.stage").Order()
        from fault in StageFile.Read(File.ReadLines(path)).Faults
        select $"{path}({fault.Line}): error: {fault.Text}";
}
