namespace WildFive;

/// <summary>What a zone's country shows behind a stage: another hour of the day has another landmark.</summary>
public enum StageView
{
    Early, Late,
}
