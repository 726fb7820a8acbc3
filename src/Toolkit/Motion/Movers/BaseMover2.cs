/*
 * Turns elapsed time into a displacement, which the owner reads from DeltaX and DeltaY after
 * Update. Play starts a run; Stop halts it without marking it finished, while setting Finished to
 * true does both. HByMover2 covers a distance along x and finishes by itself.
 */
namespace WildFive;

/// <summary>A smaller mover, for an owner without collisions.</summary>
public class BaseMover2
{
    private static BaseMover2? _default;
    private bool _isFinished, _isPlaying;

    public static BaseMover2 Default => _default ??= new();

    public float DeltaX { get; set; }
    public float DeltaY { get; set; }

    public bool Finished
    {
        get => _isFinished;
        set
        {
            _isFinished = value;
            if (value) Stop();
        }
    }

    public void Play()
    {
        DeltaX = DeltaY = 0;
        (_isFinished, _isPlaying) = (false, true);
    }

    public void Stop() => _isPlaying = false;

    public bool Update(float deltaTime)
    {
        // The deltas keep the last step here, so only the result tells that nothing moved.
        if (!_isPlaying) return false;
        DeltaX = DeltaY = 0;
        OnUpdate(deltaTime);
        return DeltaX != 0 || DeltaY != 0;
    }

    protected virtual void OnUpdate(float deltaTime) { }
}

public sealed class HByMover2 : BaseMover2
{
    private float _distance, _speed, _currentDistance;

    /// <summary>The sign of the speed is the way.</summary>
    public void Play(float distance, float speed)
    {
        (_distance, _speed, _currentDistance) = (distance, speed, 0);
        Play();
        // Comes after Play, which would clear Finished again.
        if (distance <= 0) Finished = true;
    }

    public void Play(float start, float end, float speed) => Play(Math.Abs(end - start), start < end ? speed : -speed);

    protected override void OnUpdate(float deltaTime)
    {
        var step = _speed * deltaTime;
        _currentDistance += Math.Abs(step);
        if (step != 0 && _currentDistance >= _distance)
        {
            // Takes back the overshoot: for 10 in steps of 4, the third reaches 12 and is cut to
            // 2. Update still reports that last step as a move.
            step -= Math.Sign(step) * (_currentDistance - _distance);
            Finished = true;
        }
        DeltaX = step;
    }
}
