/*
 * Cycles a node through shown, blinking and hidden phases by means of a countdown and a delegate
 * that holds the next phase. Frame lowers the countdown and calls the delegate once it runs out;
 * the phase method then adds its own length and names its successor. Blinking leaves the collider
 * on, so the ground bears until Hide.
 */
namespace WildFive;

/// <summary>Comes and goes in a rhythm, with a warning before it goes. What is left of one phase belongs to the next, so the rhythm holds.</summary>
public sealed class BlinkScript : TweenBehaviour
{
    private const float ShowFade = 1f / 3, BlinkFade = 1f / 12, BlinkAlpha = 0.616f; // s

    private ContactBox? _collider;
    private ColorController _colorController = null!; // set when started
    private Callback _next = Statics.DefaultCallback;
    private float _time;

    // Seconds
    public float DelayTime { get; init; } = 1;
    public float ShowTime { get; init; } = 1;
    public float BlinkTime { get; init; } = 1;
    public float HideTime { get; init; } = 1;

    protected override void Started()
    {
        _collider = Node.Get<ContactBox>();
        _colorController = Node.GetColorController();
        _colorController.SetAlpha(0);
        if (DelayTime <= 0)
        {
            Show();
            return;
        }
        SetSolid(false);
        (_time, _next) = (DelayTime, Show);
    }

    protected override void Frame()
    {
        _time -= Clock.Delta;
        if (_time <= 0) _next();
    }

    private void Show()
    {
        SetSolid(true);
        if (Node.Get<Platform>() is { } platform) EffectManager.PlayAppearEffect(platform);
        PlayTween(Node.Lerp(0, 1, ShowFade, _colorController.SetAlpha));
        // Adding instead of assigning keeps the overshoot: at -0.02 s, a phase of 1 s starts with
        // 0.98 s.
        _time += ShowTime;
        _next = Blink;
    }

    private void Blink()
    {
        PlayTween(Node.Lerp(1, BlinkAlpha, BlinkFade, _colorController.SetAlpha).Looped(Tween.Endless, Loop.BackAndForth));
        _time += BlinkTime;
        _next = Hide;
    }

    private void Hide()
    {
        SetSolid(false);
        // The blink tween is endless and would go on writing alpha over the 0 set next.
        StopTween();
        _colorController.SetAlpha(0);
        _time += HideTime;
        _next = Show;
    }

    private void SetSolid(bool solid)
    {
        if (_collider != null) _collider.Enabled = solid;
    }
}
