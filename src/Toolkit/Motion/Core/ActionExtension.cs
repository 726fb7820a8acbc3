namespace WildFive.Core;

public enum TimeType { Scaled, Unscaled, UnscaledIfGreaterThanZero }

public static class ActionExtension
{
    /// <summary>Plays an action on a node; its updater, or the whole node, goes when the action has finished.</summary>
    public static void PlayAction(this Node node, Action action, UpdateType updateType, TimeType timeType, bool destroyObject = false)
    {
        var updater = UpdateBehaviour.AddComponent(node, updateType)!;
        updater.Callback = () =>
        {
            if (timeType == TimeType.UnscaledIfGreaterThanZero && Clock.Scale <= 0) return;
            action.Update(timeType == TimeType.Scaled ? Clock.Delta : Clock.RealDelta);
            if (!action.Finished) return;
            if (destroyObject) node.Destroy();
            else updater.RemoveNow();
        };
        action.Play();
    }
}
