namespace WildFive;

/// <summary>
/// A change of a node over time. It keeps the state of its last run and can be played again.
/// Time left over when it finishes is dropped. Stopped by force, it ends as it would have; else it stays where it is.
/// </summary>
public class BaseAction
{
    public virtual void Play(Node target) { }

    /// <summary>Puts the target back to where it was when the action was played.</summary>
    public virtual void Reset() { }

    public virtual void Replay(Node target, bool reset)
    {
        if (reset) Reset();
        Play(target);
    }

    public virtual void Stop(bool forceEnd) { }

    public virtual bool IsFinished() => true;

    /// <returns>Whether it is finished after this step.</returns>
    public virtual bool Update(float deltaTime) => true;
}
