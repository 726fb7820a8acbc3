/*
 * Measures the time left against a stored end moment, so time that passes between frames, however
 * long, counts too. Setting RemainingTime starts the count, and Frame carries it on until it calls
 * OnTimeOut.
 */
namespace WildFive;

/// <summary>Counts seconds down by the machine's clock, and calls once when none are left.</summary>
public sealed class TimeCountdown(Label txtTime) : Component
{
    private DateTime _end;
    private float _remainingTime; // s
    private int _shown = -1;

    public Action? OnTimeOut { get; set; }

    public float RemainingTime
    {
        get => _remainingTime;
        // A value of 0 or less stops the count without OnTimeOut, because Frame then returns at
        // once.
        set
        {
            _end = Helper.CurrentTime().AddSeconds(value);
            Show(value);
        }
    }

    public void Construct(float time) => RemainingTime = time;

    protected override void Frame()
    {
        if (_remainingTime <= 0) return;
        var time = (float)(_end - Helper.CurrentTime()).TotalSeconds;
        // With 30 s left and the clock put back by 60, the difference would be 90. Setting the old
        // value again moves the end to 30 s from now.
        if (time > _remainingTime) RemainingTime = _remainingTime; // the clock was set back
        else Show(time);
        if (_remainingTime <= 0) OnTimeOut?.Invoke();
    }

    private void Show(float time)
    {
        time = Math.Max(0, time);
        if (time == _remainingTime) return;
        _remainingTime = time;
        // Rounded up, 2.9 and 2.3 are both second 3, so the text is not rewritten between them,
        // and 0 comes only at the end.
        var seconds = (int)MathF.Ceiling(time);
        if (seconds == _shown) return;
        _shown = seconds;
        txtTime.Text = time.ToShortTimeString();
    }
}
