namespace WildFive;

/// <summary>Hides and shows something in a rhythm: hidden in the first half of each period. It always ends shown.</summary>
public sealed class BlinkAction
{
    private Callback<bool> _callback = static _ => { };
    private int _count;
    private float _duration, _time; // s
    private bool _loop, _show = true, _finished = true;

    /// <param name="count">Blinks in the duration.</param>
    public void Construct(int count, float duration, Callback<bool> callback, bool loop = false)
    {
        (_count, _duration, _callback, _loop) = (count, duration, callback, loop);
        (_time, _show, _finished) = (0, true, duration <= 0);
        callback(true);
    }

    /// <returns>Whether it is over.</returns>
    public bool Update(float deltaTime)
    {
        if (_finished) return true;
        _time += deltaTime;
        if (_loop) _time %= _duration;
        if (_time >= _duration)
        {
            Stop();
            return true;
        }
        var period = 1f / _count;
        Show(_time / _duration % period > period / 2);
        return false;
    }

    public void Stop()
    {
        if (_finished) return;
        _finished = true;
        Show(true);
    }

    private void Show(bool show)
    {
        if (_show == show) return;
        _show = show;
        _callback(show);
    }
}
