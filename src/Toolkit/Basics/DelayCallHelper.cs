namespace WildFive;

/// <summary>Calls back with 0, 1, 2 …, each time after a longer or shorter wait. A long frame does not catch up.</summary>
public sealed class DelayCallHelper
{
    private Action<int> _callback = Statics.Ignore;
    private int _total, _count;
    private float _delayFactor, _maxTime, _nextDelay, _nextTime, _time; // s

    public bool IsFinished => _count >= _total;

    /// <param name="maxTime">Seconds after which all that are left come at once; 0 for no limit.</param>
    public void Play(int total, float delay, float delayFactor, float maxTime, Action<int> callback)
    {
        (_total, _delayFactor, _maxTime, _callback) = (total, delayFactor, maxTime, callback);
        _nextDelay = _nextTime = delay;
        _time = 0;
        _count = 1;
        _callback(0);
    }

    public void Update(float deltaTime)
    {
        if (IsFinished) return;
        _time += deltaTime;
        if (_time < _nextTime) return;
        _nextDelay *= _delayFactor;
        _nextTime += _nextDelay;
        Next();
        if (_maxTime > 0 && _time >= _maxTime)
            for (; !IsFinished; _count++) _callback(_count);
    }

    /// <summary>Also for a callback that has nothing to do and passes its turn on.</summary>
    public void Next()
    {
        if (!IsFinished) _callback(_count++);
    }

    public void Stop(bool forceEnd = false)
    {
        var next = _count;
        _count = Math.Max(_count, _total);
        if (!forceEnd) return;
        for (; next < _total; next++) _callback(next);
    }
}
