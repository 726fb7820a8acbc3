namespace WildFive;

/// <summary>Runs an action on its node, frame by frame.</summary>
public sealed class ActionScript : Component
{
    private BaseAction _action = NullAction.Instance;
    private Callback? _callback;
    private bool _isSelfDestroy, _isPaused, _isFinished = true;

    /// <summary>A factor on the time of the game.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Tells the runners of one node apart.</summary>
    public string? Name { get; set; }

    /// <param name="callback">Called once when the action finishes by itself.</param>
    /// <param name="selfDestroy">Whether this component goes when the action ends.</param>
    public void Play(BaseAction action, Callback? callback = null, bool selfDestroy = false)
    {
        (_action, _callback, _isSelfDestroy) = (action, callback, selfDestroy);
        action.Play(Node);
        Began();
        if (_isFinished) Finish();
    }

    public void Replay(bool reset)
    {
        _action.Replay(Node, reset);
        Began();
    }

    public void Pause() => _isPaused = true;
    public void Resume() => _isPaused = false;

    public void Stop(bool forceEnd = false)
    {
        if (_isFinished) return;
        _action.Stop(forceEnd);
        _isFinished = true;
        if (_isSelfDestroy) RemoveNow();
    }

    protected override void Frame()
    {
        if (_isFinished || _isPaused || !_action.Update(Clock.Delta * Speed)) return;
        _isFinished = true;
        Finish();
    }

    private void Began()
    {
        _isPaused = false;
        _isFinished = _action.IsFinished();
    }

    private void Finish()
    {
        _callback?.Invoke();
        if (_isSelfDestroy) RemoveNow(); // unless the callback played something else here
    }
}
