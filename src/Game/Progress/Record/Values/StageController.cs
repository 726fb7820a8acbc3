/*
 * Keeps a pair of numbers as one text with a dash, and reads it back through GetStage. Both
 * SetStage methods end in the same comparison, so Dirty is raised only when one of the numbers
 * changes.
 */
namespace WildFive;

/// <summary>A zone and one of its stages: "2-5".</summary>
public sealed class StageController(string key, int defaultValue) : TextController(key)
{
    private readonly int _defaultValue = defaultValue;

    public int Zone { get; private set; } = defaultValue;
    public int Stage { get; private set; } = defaultValue;

    public override string JsonValue => $"{Zone}-{Stage}";

    public void SetStage(int zone, int stage)
    {
        if ((Zone, Stage) == (zone, stage)) return;
        (Zone, Stage) = (zone, stage);
        Dirty = true;
    }

    public void SetStage(string? text)
    {
        GetStage(text, out var zone, out var stage);
        SetStage(zone, stage);
    }

    /// <summary>
    /// Only parses and changes nothing here. "2-5" gives 2 and 5; null, a text without a dash or
    /// one that begins with it gives the default for both.
    /// </summary>
    public void GetStage(string? text, out int zone, out int stage)
    {
        (zone, stage) = (_defaultValue, _defaultValue);
        if (text?.IndexOf('-') is not > 0) return;
        var at = text.IndexOf('-');
        (zone, stage) = (text[..at].ToInt(_defaultValue), text[(at + 1)..].ToInt(_defaultValue));
    }

    public override void SetDefault() => SetStage(_defaultValue, _defaultValue);

    protected override void Read(string? text) => SetStage(text);
}
