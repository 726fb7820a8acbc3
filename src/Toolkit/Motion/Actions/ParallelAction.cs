/*
 * Plays several actions on one target and gives each of them every step until AreFinished settles
 * the end, which is then remembered in _isFinished.
 */
namespace WildFive;

/// <summary>All together; over when all have finished, or when any one has.</summary>
public sealed class ParallelAction(BaseAction[] actions, bool isAll) : BaseAction
{
    private bool _isFinished;

    public static ParallelAction Create(BaseAction[] actions, bool isAll) => new(actions, isAll);
    public static ParallelAction ParallelAll(params BaseAction[] actions) => new(actions, true);
    public static ParallelAction ParallelOne(params BaseAction[] actions) => new(actions, false);

    public override void Play(Node target)
    {
        foreach (var action in actions) action.Play(target);
        // Actions may finish in Play itself. An empty array is finished here with isAll, and
        // without it only by Stop.
        _isFinished = AreFinished();
    }

    public override bool Update(float deltaTime)
    {
        if (_isFinished) return true;
        foreach (var action in actions) action.Update(deltaTime);
        return _isFinished = AreFinished();
    }

    public override void Stop(bool forceEnd)
    {
        if (_isFinished) return;
        foreach (var action in actions) action.Stop(forceEnd);
        _isFinished = true;
    }

    public override void Reset()
    {
        // Backwards, so that where two actions changed the same thing, the start taken first is
        // written last.
        for (var i = actions.Length - 1; i >= 0; i--) actions[i].Reset();
    }

    public override bool IsFinished() => _isFinished;

    private bool AreFinished()
    {
        // One action can settle it: an unfinished one gives false with isAll, a finished one gives
        // true without.
        foreach (var action in actions)
            if (action.IsFinished() != isAll) return !isAll;
        return isAll;
    }
}
