/*
 * Passes everything on to the wrapped action, whose state is the only one there is, and adds the
 * callback in Update.
 */
namespace WildFive;

/// <summary>Calls back after every step of another action.</summary>
public sealed class ParasiteAction(BaseAction action, Callback callback) : BaseAction
{
    public static ParasiteAction Create(BaseAction action, Callback callback) => new(action, callback);

    public override void Play(Node target) => action.Play(target);
    public override void Reset() => action.Reset();
    public override void Stop(bool forceEnd) => action.Stop(forceEnd);
    public override bool IsFinished() => action.IsFinished();

    public override bool Update(float deltaTime)
    {
        // No step, no call: the step that finishes the action still calls back, later ones do not.
        if (action.IsFinished()) return true;
        action.Update(deltaTime);
        callback();
        return action.IsFinished();
    }
}
