namespace WildFive;

/// <summary>A number on its way, which also tells how much it has just changed.</summary>
public abstract class FloatController2
{
    private float _value;

    public float DeltaValue { get; protected set; }
    public bool Finished { get; private set; } = true;

    public float Value
    {
        get => _value;
        set
        {
            DeltaValue = value - _value;
            _value = value;
        }
    }

    public void Play(float value, bool finished) => (_value, DeltaValue, Finished) = (value, 0, finished);

    public bool Update(float deltaTime)
    {
        if (!Finished) Finished = OnUpdate(deltaTime);
        return Finished;
    }

    protected abstract bool OnUpdate(float deltaTime);
}

/// <summary>Goes to its end at a speed; the way follows from start and end.</summary>
public sealed class SpeedFloatController2 : FloatController2
{
    private float _end;

    public float Speed { get; set; } // per second

    public void Play(float start, float end)
    {
        _end = end;
        Play(start, start == end);
    }

    protected override bool OnUpdate(float deltaTime)
    {
        var step = Speed * deltaTime;
        Value = Value < _end ? Math.Min(Value + step, _end) : Math.Max(Value - step, _end);
        return Value == _end;
    }
}
