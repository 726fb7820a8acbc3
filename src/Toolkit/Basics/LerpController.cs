namespace WildFive;

/// <summary>A number on the screen that counts to its new value: fast at first, whole steps at the end.</summary>
public sealed class LerpController
{
    public const float TimeSmooth = 20; // share of the gap that is closed in a second

    private Label _text = null!; // set by Construct
    private Callback _startCallback = Statics.DefaultCallback, _endCallback = Statics.DefaultCallback;
    private int _count;
    private double _uiCount; // a float would never arrive at large numbers

    public bool Interpolating { get; private set; }

    /// <summary>Shown at once.</summary>
    public int Count
    {
        set
        {
            _uiCount = _count = Math.Max(0, value);
            Show(_count);
            SetInterpolating(false);
        }
    }

    /// <summary>Counted to.</summary>
    public int NextCount
    {
        set
        {
            value = Math.Max(0, value);
            if (value == _count) return;
            _count = value;
            SetInterpolating(true);
        }
    }

    public void Construct(Label text, Callback? startCallback, Callback? endCallback) =>
        (_text, _startCallback, _endCallback) = (text, startCallback ?? Statics.DefaultCallback, endCallback ?? Statics.DefaultCallback);

    public void Add(int count) => NextCount = _count + count;

    public void Update()
    {
        if (!Interpolating) return;
        if (Math.Abs(_count - _uiCount) >= 0.01)
        {
            _uiCount += (_count - _uiCount) * Math.Min(1, Clock.Delta * TimeSmooth);
            Show((int)Math.Floor(_uiCount));
        }
        else Count = _count;
    }

    private void Show(int number) => _text.Text = $"{number}";

    private void SetInterpolating(bool interpolating)
    {
        if (Interpolating == interpolating) return;
        Interpolating = interpolating;
        (interpolating ? _startCallback : _endCallback)();
    }
}
