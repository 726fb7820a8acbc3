namespace WildFive;

/// <summary>Leads a value from a start to an end, once, in a loop or there and back. Each leg ends exactly on its end.</summary>
public sealed class LerpHelper<T>
{
    private readonly IMathHelper<T> _mathHelper = MathHelper.GetHelper<T>()!;
    private T _end = default!, _delta = default!;
    private bool _isRelative, _isFinished = true;
    private Easer _easer = Easers.Linear;
    private LerpDirection _direction;
    private float _duration, _time; // s; the time is negative on the way back

    public LerpHelper() { }

    public LerpHelper(T value) => Value = value;

    public LerpHelper(T start, T end, float duration, Easer? easer = null, LerpDirection direction = LerpDirection.Forward) =>
        Construct(start, end, duration, easer, direction);

    public T Start { get; set; } = default!;
    public T Value { get; private set; } = default!;

    /// <summary>Where a run comes to rest: a loop or a way back rests at its start.</summary>
    public T End
    {
        get => _direction == LerpDirection.Forward ? Target : Start;
        set => _end = value;
    }

    private T Target => _isRelative ? _mathHelper.Add(Start, _end) : _end;

    /// <summary>Runs from the next update on.</summary>
    public void Construct(T start, T end, float duration, Easer? easer, LerpDirection direction)
    {
        Construct(end, _isRelative, duration, easer, direction);
        Start = Value = start;
        _delta = _mathHelper.Subtract(end, start);
        _time = 0;
        _isFinished = false;
    }

    /// <summary>The start comes later; <see cref="Play"/> begins.</summary>
    public void Construct(T end, bool isRelative, float duration, Easer? easer, LerpDirection direction) =>
        (_end, _isRelative, _duration, _easer, _direction) = (end, isRelative, duration, easer ?? Easers.Linear, direction);

    public void Play()
    {
        _delta = _isRelative ? _end : _mathHelper.Subtract(_end, Start);
        _time = 0;
        _isFinished = false;
        Value = Start;
    }

    public void Stop() => _isFinished = true;

    public bool IsFinished() => _isFinished;

    public T Update(float deltaTime)
    {
        if (!_isFinished) Value = _time < 0 ? GoBack(deltaTime) : GoOn(deltaTime);
        return Value;
    }

    private T GoOn(float deltaTime)
    {
        _time += deltaTime;
        if (_time < _duration) return At(_easer(_time / _duration));
        _isFinished = _direction == LerpDirection.Forward;
        _time = _direction switch
        {
            LerpDirection.Forward => _time,
            LerpDirection.ForwardLoop => 0,
            _ => -float.Epsilon,
        };
        return Target;
    }

    private T GoBack(float deltaTime)
    {
        _time -= deltaTime;
        if (-_time < _duration) return At(1 - _easer(-_time / _duration));
        _isFinished = _direction == LerpDirection.PingPong;
        _time = 0;
        return Start;
    }

    private T At(float share) => _mathHelper.Lerp2(Start, _delta, share);
}
