namespace WildFive;

/// <summary>Keeps the running game together.</summary>
public static partial class Manager
{
    /// <summary>For the statistics of how the game is played.</summary>
    public static void LogEvent(string name) { }
    public static void LogEventUseSkill(SkillType skill) => LogEvent($"use_skill_{skill}");
}
