namespace WildFive.Engine;

/// <summary>Plays a clip, when told to. Time is real time: slow motion slows the game, not the sound.
/// It counts for itself how long a clip lasts, so that all answers are the same without loudspeakers. Switched off, it stops.</summary>
public sealed class SoundSource(Sound? clip = null) : Component
{
    private readonly List<Sound> _begun = []; // in the frame of that number
    private int _frame;
    private TimeSpan _start, _end; // on the real clock; equal when nothing plays
    private TimeSpan? _pausedAt;
    private bool _looping, _waits;

    /// <summary>Who makes it audible; without one the game plays on in silence.</summary>
    public static ISoundPlayer? Player { get; set; }

    public Sound? Clip
    {
        get => clip;
        set
        {
            if (clip == value) return;
            Stop();
            clip = value;
        }
    }

    /// <summary>A loop that is told to end plays its last round.</summary>
    public bool Looping
    {
        get => _looping;
        set
        {
            if (_looping == value) return;
            if (!IsUnderWay) Stop(); // what is over does not begin again
            else if (!value) EndWithThisRound();
            _looping = value;
        }
    }

    /// <summary>Also while it waits for a delayed beginning; not while paused.</summary>
    public bool IsPlaying => _pausedAt == null && IsUnderWay;

    private bool IsUnderWay => _end > _start && (_looping || Now < _end);

    // Stands still while paused.
    private TimeSpan Now => _pausedAt ?? Clock.RealTime;

    /// <summary>From the start, after that many seconds of real time. Cuts off what it played.</summary>
    public void Play(float delay = 0)
    {
        Stop();
        if (!IsOn || clip == null || clip.Length == TimeSpan.Zero) return;
        _start = Now + TimeSpan.FromSeconds(delay);
        _end = _start + clip.Length;
        _waits = true;
        Frame();
    }

    /// <summary>Its own or another clip, once, on top of what it plays.</summary>
    public void PlayOnTop(Sound? other = null)
    {
        var sound = other ?? clip;
        if (!IsOn || sound == null || sound.Length == TimeSpan.Zero) return;
        if (!IsUnderWay)
        {
            Stop();
            _start = _end = Now;
        }
        if (Now + sound.Length is var end && end > _end) _end = end;
        Begin(sound);
    }

    public void Stop()
    {
        _end = _start;
        _pausedAt = null;
        _waits = false;
        _begun.Clear();
        Player?.Stop(this);
    }

    public void Pause()
    {
        if (!IsPlaying) return;
        _pausedAt = Now;
        Player?.Pause(this);
    }

    /// <summary>Goes on where it was paused.</summary>
    public void Resume()
    {
        if (_pausedAt is not { } pausedAt) return;
        _pausedAt = null;
        _start += Now - pausedAt;
        _end += Now - pausedAt;
        Player?.Resume(this);
    }

    internal static void Reset() => Player = null;

    protected override void SwitchedOff() => Stop();

    protected override void Frame()
    {
        if (!_waits || _pausedAt != null || Now < _start) return;
        _waits = false;
        Begin(clip!);
    }

    // Once a frame: three pellets that hit together are not three times as loud.
    private void Begin(Sound sound)
    {
        if (_frame != Clock.FrameCount) _begun.Clear();
        _frame = Clock.FrameCount;
        if (_begun.Contains(sound)) return;
        _begun.Add(sound);
        Player?.Play(this, sound);
    }

    private void EndWithThisRound()
    {
        var rounds = Math.Floor((Now - _start) / clip!.Length) + 1;
        _end = _start + rounds * clip.Length;
    }
}
