namespace WildFive;

/// <summary>Calls back at most once a frame, when enough time has passed; what is left over is dropped.</summary>
public sealed class FixedUpdater(Callback updateCallback, float fixedTime = Clock.StepLength)
{
    private bool _isPlaying;
    private float _time; // s

    public FixedUpdater(float fixedTime = Clock.StepLength) : this(Statics.DefaultCallback, fixedTime) { }

    public Callback UpdateCallback { private get; set; } = updateCallback;

    public void Play() => _isPlaying = true;
    public void Stop() => _isPlaying = false;

    public void Update()
    {
        if (!_isPlaying) return;
        _time += Clock.Delta;
        if (_time < fixedTime) return;
        _time = 0;
        UpdateCallback();
    }
}
