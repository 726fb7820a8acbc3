/*
 * Runs a laser as a state machine and draws its flickering parts. LaserController keeps what is
 * asked for in _state, which OnActive and OnDeactive change, and how far it has come in _phase;
 * Frame compares the two and moves on through the Enter and Update methods. Construct must come
 * first, with an ObstacleBehaviour above the node, because it takes the collider from there; until
 * then the phase is None and Frame does nothing. LaserDiode and LaserRay build on Flicker, which
 * picks the next picture and hands it to their Show.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Switches a laser on and off. It lights its diodes first, then its ray, and hurts only when all is lit.</summary>
public sealed class LaserController : Component, IActiveListener
{
    private const float DiodeOffset = 0.3f, TransitionDuration = 0.1f; // units, s
    private const float W = Configs.TileWidth, H = Configs.TileHeight;

    private readonly LaserRay _ray;
    private readonly LaserDiode _diode1, _diode2;
    private ContactBox _collider = null!; // set by Construct
    private LaserState _state, _prevState = LaserState.Off;
    private Phase _phase;
    private float _time, _alpha, _alphaGoal;
    private bool _isDelayed; // the ray comes later than the diodes

    private enum Phase { None, Off, Show, RayDelay, RayFadeIn, On, Hide }

    public LaserController(LaserRay ray, LaserDiode diode1, LaserDiode diode2) => (_ray, _diode1, _diode2) = (ray, diode1, diode2);

    // Seconds
    public float FrameDuration { get; init; } = 0.08f;
    public float OffDuration { get; init; } = 1;
    public float RayDelay { get; init; } = 1;
    public float OnDuration { get; init; } = 1;

    public void Construct(LaserState state, float length, bool isHorizontal, int sortingOrder)
    {
        _state = state;
        _ray.Node.LocalPosition = new(W / 2, -H / 2, 0);
        _diode1.Node.LocalPosition = isHorizontal ? new(DiodeOffset, -H / 2, 0) : new(W / 2, -DiodeOffset, 0);
        _diode2.Node.LocalPosition = isHorizontal ? new(length - DiodeOffset, -H / 2, 0) : new(W / 2, DiodeOffset - length, 0);
        // The ray runs from the middle of the first tile to the middle of the last: a laser of 3
        // tiles gets a ray of 2.
        _ray.Construct(length - W, FrameDuration, sortingOrder);
        _diode1.Construct(FrameDuration, sortingOrder + 1);
        _diode2.Construct(FrameDuration, sortingOrder + 1);
        if (!isHorizontal) _ray.Node.LocalAngle = _diode1.Node.LocalAngle = _diode2.Node.LocalAngle = -90;
        _collider = Node.Above<ObstacleBehaviour>()!.Collider;
        // EnterOff leaves the collider alone, so it has to be off before.
        _collider.Enabled = false;
        // A laser that starts as On skips the fade and hurts at once; OnOff begins with its dark
        // spell.
        if (state == LaserState.On)
        {
            SetAlpha(1, 1);
            Show(true, true);
            EnterOn();
        }
        else EnterOff();
    }

    public void OnActive()
    {
        // A laser built as Off has no earlier state and comes on for good; one that was OnOff goes
        // back to its rhythm.
        if (_state == LaserState.Off) _state = _prevState == LaserState.Off ? LaserState.On : _prevState;
    }

    public void OnDeactive()
    {
        // The check keeps a second call from overwriting the remembered state with Off.
        if (_state != LaserState.Off) (_prevState, _state) = (_state, LaserState.Off);
    }

    /// <summary>Dark and harmless at once.</summary>
    public void ForceDeactive()
    {
        if (_state == LaserState.Off) return;
        OnDeactive();
        _collider.Enabled = false;
        EnterOff();
    }

    protected override void Frame()
    {
        switch (_phase)
        {
            case Phase.Off: UpdateOff(); break;
            case Phase.Show: UpdateShow(); break;
            case Phase.RayDelay or Phase.RayFadeIn: UpdateRay(); break;
            case Phase.On: UpdateOn(); break;
            case Phase.Hide: UpdateHide(); break;
        }
    }

    private void EnterOff()
    {
        SetAlpha(0, 0);
        Show(false, false);
        Enter(Phase.Off);
    }

    private void UpdateOff()
    {
        // Passed runs only while the state is OnOff, so time spent switched off does not shorten
        // the wait. With the default times a round takes about 3.3 s: 1 dark, 0.1 fading in, 1
        // with diodes alone, 0.1 for the ray, 1 lit, 0.1 fading out.
        if (_state == LaserState.On) EnterShow(isDelayed: false);
        else if (_state == LaserState.OnOff && Passed(OffDuration)) EnterShow(isDelayed: RayDelay > 0);
    }

    private void EnterShow(bool isDelayed)
    {
        _isDelayed = isDelayed;
        Show(true, !isDelayed);
        // _alpha stays as it is, so a laser caught at 0.4 while hiding brightens from 0.4.
        _alphaGoal = 1;
        Enter(Phase.Show);
    }

    private void UpdateShow()
    {
        if (_state == LaserState.Off) EnterHide();
        else if (_isDelayed && _state == LaserState.On) EnterShow(isDelayed: false);
        else if (!Fade(_isDelayed ? 0 : 1, 1)) return;
        else if (_isDelayed) Enter(Phase.RayDelay);
        else EnterOn();
    }

    private void UpdateRay()
    {
        if (_state == LaserState.On) EnterShow(isDelayed: false);
        else if (_state == LaserState.Off) EnterHide();
        else if (_phase == Phase.RayDelay && Passed(RayDelay))
        {
            Show(true, true);
            _ray.SetAlpha(0);
            Enter(Phase.RayFadeIn);
        }
        else if (_phase == Phase.RayFadeIn)
        {
            // Passed also moves _time on, so it has to run before the strength is worked out: 0.05
            // s in, the ray is at half.
            var isLit = Passed(TransitionDuration);
            _ray.SetAlpha(Math.Min(1, _time / TransitionDuration));
            if (isLit) EnterOn();
        }
    }

    private void EnterOn()
    {
        // This class switches the collider on only here, and EnterHide switches it off before the
        // fade, so a half-lit laser does no harm.
        _collider.Enabled = true;
        Enter(Phase.On);
    }

    private void UpdateOn()
    {
        if (_state == LaserState.Off || (_state == LaserState.OnOff && Passed(OnDuration))) EnterHide();
    }

    private void EnterHide()
    {
        _collider.Enabled = false;
        _alphaGoal = 0;
        Enter(Phase.Hide);
    }

    private void UpdateHide()
    {
        // Only On turns a fading laser round; OnOff lets it go dark and then waits out
        // OffDuration.
        if (_state == LaserState.On) EnterShow(isDelayed: false);
        else if (Fade(1, 1)) EnterOff();
    }

    private void Enter(Phase phase) => (_time, _phase) = (0, phase);

    /// <summary>
    /// Adds the frame's time as well as testing it, so it may run only once a frame.
    /// </summary>
    private bool Passed(float seconds) => (_time += Clock.Delta) >= seconds;

    // Towards the goal, from wherever it is.
    private bool Fade(float ray, float diodes)
    {
        // A frame of 0.02 s moves the fade by 0.2.
        var step = Clock.Delta / TransitionDuration;
        var alpha = _alpha < _alphaGoal ? Math.Min(_alphaGoal, _alpha + step) : Math.Max(_alphaGoal, _alpha - step);
        SetAlpha(alpha * ray, alpha * diodes);
        // Min and Max return the goal itself once it is reached, so the exact comparison holds.
        return alpha == _alphaGoal;
    }

    private void SetAlpha(float ray, float diodes)
    {
        // The next fade step starts from here, so Fade needs 1 for diodes; a smaller factor would
        // shrink its own starting point in every frame.
        _alpha = diodes;
        _ray.SetAlpha(ray);
        _diode1.SetAlpha(diodes);
        _diode2.SetAlpha(diodes);
    }

    private void Show(bool diodes, bool ray)
    {
        // Only the glow goes; the body of the diode stays.
        _diode1.SetShowOn(diodes);
        _diode2.SetShowOn(diodes);
        _ray.Node.Active = ray;
    }
}

/// <summary>Shows pictures in a shuffled order, each for the same time.</summary>
public abstract class Flicker : Component
{
    private RandomHelper? _indexHelper;
    private float _frameDuration, _frameRemainTime; // s

    protected abstract Sprite[] Sprites { get; }

    protected abstract void Show(Sprite sprite);

    protected void Begin(float frameDuration)
    {
        _frameDuration = frameDuration;
        ShowNext();
    }

    protected override void Frame()
    {
        _frameRemainTime -= Clock.Delta;
        if (_frameRemainTime <= 0) ShowNext();
    }

    private void ShowNext()
    {
        // Nothing changes without a positive duration, nor before Begin has set one.
        if (_frameDuration <= 0) return;
        // Time that ran over is dropped: at 0.03 s a frame, a picture due for 0.08 s stays for
        // 0.09 s.
        _frameRemainTime = _frameDuration;
        Show(Sprites[(_indexHelper ??= new(Sprites.Length)).GetStep()]);
    }
}

/// <summary>One end of a laser, with a glow that comes and goes.</summary>
public sealed class LaserDiode(SpriteView body, SpriteView on, Sprite[] ons) : Flicker
{
    protected override Sprite[] Sprites => ons;

    public float GetAlpha => on.Tint.A;

    public void Construct(float frameDuration, int sortingOrder)
    {
        (body.Order, on.Order) = (sortingOrder, sortingOrder + 2);
        Begin(frameDuration);
        SetShowOn(false);
    }

    public void SetShowOn(bool show) => on.Node.Active = show;
    public void SetAlpha(float a) => on.SetAlpha(a);

    protected override void Show(Sprite sprite) => on.Sprite = sprite;
}

/// <summary>The ray between them, as long as it has to be.</summary>
public sealed class LaserRay(SpriteView view, Sprite[] segments) : Flicker
{
    private float _length;

    protected override Sprite[] Sprites => segments;

    public void Construct(float length, float frameDuration, int sortingOrder)
    {
        (_length, view.Order) = (length, sortingOrder);
        // Comes after the length is set, because Begin shows a picture at once and SetSprite sizes
        // it by _length.
        Begin(frameDuration);
    }

    public void SetSprite(Sprite sprite) => (view.Sprite, view.Size) = (sprite, new(_length, sprite.Size.Y));
    public void SetAlpha(float a) => view.SetAlpha(a);

    protected override void Show(Sprite sprite) => SetSprite(sprite);
}
