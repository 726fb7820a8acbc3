/*
 * Attaches a callback to a node so that it runs at a chosen moment of the frame. AddComponent
 * creates the kind that belongs to an UpdateType and adds it to the node; each kind overrides one
 * hook, which leads to OnUpdate and so to the current Callback.
 */
using System.Diagnostics.CodeAnalysis;

namespace WildFive.Core;

/// <summary>The moment of a frame at which something is advanced.</summary>
public enum UpdateType { Update, FixedUpdate, LateFixedUpdate, LateUpdate }

/// <summary>Calls back at one moment of the frame; which one, its kinds say.</summary>
public abstract class UpdateBehaviour : Component
{
    private Callback _callback = Statics.DefaultCallback;

    /// <summary>
    /// Setting null restores the default callback, so the getter gives no null and OnUpdate needs
    /// no check.
    /// </summary>
    [AllowNull]
    public Callback Callback
    {
        get => _callback;
        set => _callback = value ?? Statics.DefaultCallback;
    }

    public void OnUpdate() => _callback();

    /// <summary>
    /// A value outside the enum gives null and leaves the node unchanged.
    /// </summary>
    public static UpdateBehaviour? AddComponent(Node node, UpdateType type)
    {
        UpdateBehaviour? updater = type switch
        {
            UpdateType.Update => new UpdateCallback(),
            UpdateType.FixedUpdate => new FixedUpdateCallback(),
            UpdateType.LateFixedUpdate => new LateFixedUpdateCallback(),
            UpdateType.LateUpdate => new LateUpdateCallback(),
            _ => null,
        };
        if (updater != null) node.Add(updater);
        return updater;
    }

    public sealed class UpdateCallback : UpdateBehaviour
    {
        protected override void Frame() => OnUpdate();
    }

    public sealed class FixedUpdateCallback : UpdateBehaviour
    {
        protected override void Step() => OnUpdate();
    }

    /// <summary>Once, after the contacts of the next step.</summary>
    public sealed class LateFixedUpdateCallback : UpdateBehaviour
    {
        /// <summary>
        /// Passes OnUpdate and not the callback itself, so a callback that is set after the
        /// component was added still counts.
        /// </summary>
        protected override void Started() => Run(WaitRoutines.WaitFixedStep(OnUpdate));
    }

    public sealed class LateUpdateCallback : UpdateBehaviour
    {
        protected override void AfterFrame() => OnUpdate();
    }
}
