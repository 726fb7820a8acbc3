namespace WildFive.Play;

/// <summary>His fingers: a little early, a little late, and now and then on no key at all.</summary>
public sealed class Hands(Person person, Dice dice)
{
    private readonly List<(double Time, KeyCode Key, bool Down)> _coming = [];
    private KeyCode? _side; // the direction that he means to hold

    /// <summary>Holds one direction, or none.</summary>
    public void Go(int side)
    {
        KeyCode? key = side < 0 ? KeyCode.Left : side > 0 ? KeyCode.Right : null;
        if (key == _side) return;
        if (_side is { } old) Plan(old, down: false, 0);
        if (key is { } next) Plan(next, down: true, 0);
        _side = key;
    }

    public void Tap(KeyCode key, float after = 0)
    {
        if (dice.Share() < person.Wrong) return;
        var time = Plan(key, down: true, after);
        _coming.Add((time + 0.07, key, false));
    }

    public void Rest()
    {
        Go(0);
        _coming.RemoveAll(static key => key.Down);
    }

    /// <summary>Once a frame.</summary>
    public void Move(double now)
    {
        for (var i = 0; i < _coming.Count; i++)
        {
            var (time, key, down) = _coming[i];
            if (time > now) continue;
            if (down) Input.Press(key);
            else Input.Release(key);
            _coming.RemoveAt(i--);
        }
    }

    private double Plan(KeyCode key, bool down, float after)
    {
        var time = Clock.RealNow + after + dice.Between(0, person.Unsteady * 2);
        // One finger: what he does next with a key comes after what he did before.
        foreach (var other in _coming)
            if (other.Key == key) time = Math.Max(time, other.Time + 0.001);
        _coming.Add((time, key, down));
        return time;
    }
}
