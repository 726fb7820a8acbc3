/*
 * Starts timed actions on a node and replays, pauses, resumes or stops them later. PlayAction adds
 * an ActionScript to the node for every action; the other calls find it again through node.Get, by
 * name through GetAction, or all together through ForAllActions. Where no runner is found nothing
 * happens, and only ReplayAction tells the caller so.
 */
namespace WildFive;

// Runners of timed actions. A node may have many; a request without a name means the one that was added first.
public static partial class ExtensionMethods
{
    /// <summary>
    /// A second call does not replace the first: both runners stay side by side. The runner is
    /// added before it plays, so it already has its node when the action begins.
    /// </summary>
    public static ActionScript PlayAction(this Node node, BaseAction action, Callback? callback = null, bool selfDestroy = true)
    {
        var runner = new ActionScript();
        node.Add(runner);
        runner.Play(action, callback, selfDestroy);
        return runner;
    }

    /// <summary>
    /// Of several with the same name the first is taken.
    /// </summary>
    public static ActionScript? GetAction(this Node node, string? name) => node.All<ActionScript>().FirstOrDefault(runner => runner.Name == name);

    /// <summary>False when there is none.</summary>
    public static bool ReplayAction(this Node node, bool reset = true) => Replay(node.Get<ActionScript>(), reset);
    public static bool ReplayAction(this Node node, string name, bool reset = true) => Replay(node.GetAction(name), reset);

    public static void PauseAction(this Node node) => node.Get<ActionScript>()?.Pause();
    public static void PauseAction(this Node node, string name) => node.GetAction(name)?.Pause();
    public static void PauseAllActions(this Node node) => node.ForAllActions(static runner => runner.Pause());
    public static void ResumeAction(this Node node) => node.Get<ActionScript>()?.Resume();
    public static void ResumeAction(this Node node, string name) => node.GetAction(name)?.Resume();
    public static void ResumeAllActions(this Node node) => node.ForAllActions(static runner => runner.Resume());
    public static void StopAction(this Node node, bool forceEnd = false) => node.Get<ActionScript>()?.Stop(forceEnd);
    public static void StopAction(this Node node, string name, bool forceEnd = false) => node.GetAction(name)?.Stop(forceEnd);
    public static void StopAllActions(this Node node, bool forceEnd = false) => node.ForAllActions(runner => runner.Stop(forceEnd));

    /// <summary>
    /// The result says that a runner was there, not how its action went.
    /// </summary>
    private static bool Replay(ActionScript? runner, bool reset)
    {
        runner?.Replay(reset);
        return runner != null;
    }

    private static void ForAllActions(this Node node, Action<ActionScript> call)
    {
        foreach (var runner in node.All<ActionScript>().ToArray()) call(runner); // a stopped one may go
    }
}
