/*
 * Plays a list of sprites in two ways. AnimationSprite counts time itself in Frame: it first waits
 * out the delay, then steps through the frames and ends after its loops. AnimationSpriteUI leaves
 * the timing to a repeating tween, which it kills when it is destroyed. Both do nothing when the
 * list is empty.
 */
namespace WildFive;

/// <summary>Shows sprites one after another, once or several times, and then goes.</summary>
public sealed class AnimationSprite(params Sprite[] sprites) : AutoDestroyBehaviour
{
    private SpriteView? _spriteRenderer;
    private int _currentFrame, _remainLoopCount;
    private float _time;
    private bool _isWaiting;

    public float FrameDuration { get; init; } = 0.02f; // s
    public float Delay { get; init; }                  // s
    public int LoopCount { get; init; } = 1;           // negative: for ever

    /// <summary>One frame at a time at most; what is left of a long update is dropped.</summary>
    public bool FixTime { get; init; } = true;

    public bool DestroyObject { get; init; } = true;

    protected override void Started()
    {
        _spriteRenderer = Node.Below<SpriteView>();
        (_remainLoopCount, _time, _isWaiting) = (LoopCount, Delay, Delay > 0);
        // During a delay the view is emptied, so that the sprite it had before does not show.
        if (sprites.Length > 0) Show(_isWaiting ? null : sprites[0]);
    }

    protected override void Frame()
    {
        if (sprites.Length == 0) return;
        if (_isWaiting) Wait();
        else Play();
    }

    private void Wait()
    {
        _time -= Clock.Delta;
        // Here _time runs down from Delay; without FixTime the overshoot counts for the first
        // frame, so -0.005 starts it with 0.005 s used.
        if (_time > 0) return;
        (_time, _isWaiting) = (FixTime ? 0 : -_time, false);
        Show(sprites[0]);
    }

    private void Play()
    {
        _time += Clock.Delta;
        while (_time >= FrameDuration)
        {
            // Loops are counted only on the last frame, and a negative LoopCount skips the
            // countdown. With 2, the first pass leaves 1 and wraps, the second leaves 0 and ends;
            // 0 also plays once.
            if (_currentFrame + 1 == sprites.Length && LoopCount >= 0 && --_remainLoopCount <= 0)
            {
                End();
                return;
            }
            _currentFrame = (_currentFrame + 1) % sprites.Length;
            Show(sprites[_currentFrame]);
            // Without FixTime the loop catches up: 0.05 s at 0.02 s a frame advances two frames
            // and keeps 0.01. A duration of 0 or less must leave here, because subtracting it
            // would never end an endless animation's loop.
            if (FixTime || FrameDuration <= 0)
            {
                _time = 0;
                return;
            }
            _time -= FrameDuration;
        }
    }

    private void End()
    {
        // Only OnFinish invokes Callback; removing just this component tells nobody.
        if (DestroyObject) OnFinish();
        else Remove();
    }

    private void Show(Sprite? sprite)
    {
        if (_spriteRenderer != null) _spriteRenderer.Sprite = sprite;
    }
}

/// <summary>The same on a screen, for ever and in real time.</summary>
public sealed class AnimationSpriteUI(params Sprite[] sprites) : Component
{
    private Tween? _animTween;
    private int _frameIndex;

    public bool StartRandom { get; init; } = true;
    public float FrameDuration { get; init; } = 0.1f; // s

    protected override void Created()
    {
        if (sprites.Length == 0) return;
        if (StartRandom) _frameIndex = Chance.Whole(0, Math.Max(1, sprites.Length - 1));
        _animTween = Node.Every(FrameDuration, ShowNext).InRealTime();
    }

    protected override void Destroyed() => _animTween.SafeKill();

    private void ShowNext()
    {
        Node.Get<Image>()!.Sprite = sprites[_frameIndex];
        _frameIndex = (_frameIndex + 1) % sprites.Length;
    }
}
