/*
 * Shows a value as a bar, with a second one behind it that follows losses slowly. InitInfoBar has
 * to come first, as it sets maximum, width and marks. ChangeValue moves the front bar at once;
 * after a loss Frame waits for FollowDelay and then lowers the virtual value until it meets the
 * real one. Started switches Frame off, ChangeValue switches it on, and Frame switches itself off
 * when a sinking bar arrives.
 */
namespace WildFive;

/// <summary>One value of a hero. The bar is as long as its maximum allows, and a paler one behind it shows for a moment what was lost.</summary>
public sealed class InfoBar : Component
{
    public const float FollowDelay = 1; // s
    public const float FollowSpeed = 10; // points a second

    private const int LineWidth = 2;

    /// <summary>
    /// _virtualValue is what the paler bar shows; it never lies below _value.
    /// </summary>
    private float _value, _virtualValue, _maxValue, _delayTimeCD;
    /// <summary>
    /// True from a loss until the paler bar has caught up. A further loss meanwhile does not start
    /// the delay anew.
    /// </summary>
    private bool _isRunning;

    public float MinBarWidth { get; init; } = 200;
    public float MaxBarWidth { get; init; } = 340;
    public float SeedWidth { get; init; } = 65;
    public required Widget BarRoot { get; init; }
    public required Widget LineRoot { get; init; }
    public required Image Bar { get; init; }
    public required Image VirtualBar { get; init; }
    public Label? TxtValue { get; init; }

    /// <param name="hardLine">How many portions to mark; -1 for one of <paramref name="valuePerSeed"/> each.</param>
    public void InitInfoBar(float value, float maxValue, float valuePerSeed, int hardLine)
    {
        (_value, _virtualValue, _maxValue, _isRunning) = (value, value, maxValue, false);
        // A maximum of 100 at 25 per portion makes 4 portions of 65, so 260 wide, within the
        // default limits.
        BarRoot.Size = BarRoot.Size with { X = Math.Clamp(maxValue / valuePerSeed * SeedWidth, MinBarWidth, MaxBarWidth) };
        BarLineUI.CreateLine(LineRoot, hardLine == -1 ? maxValue / valuePerSeed : hardLine, LineWidth);
        Show();
        SetVirtualValue(value);
    }

    public void ChangeValue(float newValue)
    {
        // The maximum is 0 until InitInfoBar has run, and changes are ignored till then.
        if (_maxValue == 0) return;
        newValue = Math.Clamp(newValue, 0, _maxValue);
        if (newValue > _value)
        {
            // A gain ends the following at once, and both bars jump to the new value.
            _isRunning = false;
            _delayTimeCD = 0;
            SetVirtualValue(_virtualValue = newValue);
        }
        else if (!_isRunning) (_isRunning, _delayTimeCD) = (true, FollowDelay);
        _value = newValue;
        Show();
        Enabled = true;
    }

    public void SetVirtualValue(float value) => VirtualBar.Amount = ShareOf(Math.Clamp(value, 0, _maxValue));

    protected override void Started() => Enabled = false;

    protected override void Frame()
    {
        if (_delayTimeCD > 0)
        {
            _delayTimeCD -= Clock.Delta;
            return;
        }
        if (_value >= _virtualValue) return;
        // The Max stops it exactly at the value. A fall from 80 to 50 takes 3 s after the delay of
        // 1 s.
        _virtualValue = Math.Max(_value, _virtualValue - FollowSpeed * Clock.Delta);
        if (_virtualValue <= _value) Enabled = _isRunning = false;
        SetVirtualValue(_virtualValue);
    }

    /// <summary>
    /// Without a maximum the bar is empty instead of dividing by zero.
    /// </summary>
    private float ShareOf(float value) => _maxValue > 0 ? value / _maxValue : 0;

    private void Show()
    {
        Bar.Amount = ShareOf(_value);
        TxtValue?.Text = $"{_value:0}/{_maxValue:0}";
    }
}
