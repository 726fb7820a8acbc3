namespace WildFive;

/// <summary>Whoever counts how the game is played. Without a contract it is a file of this run, beside the saved game.</summary>
public class AnalyticsService
{
    public const string FileName = "events.log";

    private bool _begun;

    public virtual void Log(string name, string? parameter, string? value)
    {
        var line = $"{Helper.CurrentTime():s} {name}{(parameter == null ? "" : $" {parameter}={value}")}\n";
        if (_begun) Folder.Data.Append(FileName, line);
        else _begun = Folder.Data.Write(FileName, line);
    }
}
