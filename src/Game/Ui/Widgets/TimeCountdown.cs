namespace WildFive;

/// <summary>Counts seconds down, and calls once when none are left.</summary>
public sealed class TimeCountdown(Label txtTime) : Component
{
    private float _remainingTime; // s
    private int _shown = -1;

    public Action? OnTimeOut { get; set; }

    public float RemainingTime
    {
        get => _remainingTime;
        set
        {
            value = Math.Max(0, value);
            if (value == _remainingTime) return;
            _remainingTime = value;
            var seconds = (int)MathF.Ceiling(value);
            if (seconds == _shown) return;
            _shown = seconds;
            txtTime.Text = value.ToShortTimeString();
        }
    }

    public void Construct(float time) => RemainingTime = time;

    protected override void Frame()
    {
        if (_remainingTime <= 0) return;
        RemainingTime -= Clock.Delta;
        if (_remainingTime <= 0) OnTimeOut?.Invoke();
    }
}
