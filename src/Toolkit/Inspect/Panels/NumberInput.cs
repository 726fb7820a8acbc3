namespace WildFive;

/// <summary>Hears a number that is typed on the digit keys. It is complete after a short wait, or with its last possible digit.</summary>
public sealed class NumberInput(Callback<int> callback, int length = 3)
{
    private const float DelayTime = 0.5f; // s

    private int _number, _count;
    private float _time; // s, until what was typed counts

    /// <summary>Once a frame. Tells whether a digit was typed.</summary>
    public bool Update()
    {
        CountDown();
        for (var key = KeyCode.Digit0; key <= KeyCode.Digit9; key++)
            if (Input.WentDown(key)) return Push(key);
        return false;
    }

    /// <summary>In every pass of a panel. Time passes once a frame, with the pass for the picture.</summary>
    public bool Update(PanelEvent evt)
    {
        if (evt.Kind == PanelEventKind.Picture) CountDown();
        if (evt is not { Kind: PanelEventKind.KeyDown, Key: >= KeyCode.Digit0 and <= KeyCode.Digit9 }) return false;
        evt.Use();
        return Push(evt.Key);
    }

    private void CountDown()
    {
        if (_time <= 0) return;
        _time -= Clock.Delta;
        if (_time <= 0) Commit();
    }

    // A leading zero does not count as a digit.
    private bool Push(KeyCode key)
    {
        if (_number == 0) _count = 0;
        _number = 10 * _number + (key - KeyCode.Digit0);
        _time = ++_count < length ? DelayTime : 0;
        if (_time == 0) Commit();
        return true;
    }

    private void Commit()
    {
        var number = _number;
        (_number, _count) = (0, 0);
        callback(number);
    }
}
