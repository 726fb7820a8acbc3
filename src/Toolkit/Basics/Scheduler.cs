namespace WildFive;

/// <summary>What a stage does after each frame. Whoever is added while it runs has his turn after the next frame.</summary>
public sealed class Scheduler
{
    private Callback? _lateUpdate, _autoRemoveLateUpdate;

    public void AddLateUpdate(Callback update, bool autoRemove = false)
    {
        if (autoRemove) _autoRemoveLateUpdate += update;
        else _lateUpdate += update;
    }

    public void RemoveLateUpdate(Callback update) => _lateUpdate -= update;

    public void OnLateUpdate()
    {
        var once = _autoRemoveLateUpdate;
        _autoRemoveLateUpdate = null;
        once?.Invoke();
        _lateUpdate?.Invoke();
    }

    public void Clear() => _lateUpdate = _autoRemoveLateUpdate = null;
}
