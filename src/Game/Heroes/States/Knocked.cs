/*
 * Moves a knocked-down hero through flight, slide and lying, as the common base for states that
 * add what happens on the ground. Contacts and the end of a slide only store the next phase;
 * OnUpdate starts it, so a phase never changes in the middle of a contact. A derived state starts
 * with FlyUp and continues from Down.
 */
namespace WildFive.HeroStates;

/// <summary>
/// Unknown is the default and holds until the first phase is set.
/// </summary>
public enum KnockedPhase { Unknown, Fall, Slide, SlideDown, Down, StandUp }

/// <summary>Flies up, comes down, slides; off an edge he falls and slides again.</summary>
public abstract class Knocked : PlayerAgent
{
    private Callback _updateCallback = Statics.DefaultCallback;
    private Callback? _eventCallback; // the next phase, with the next update

    protected HDirection DamagedDirection { get; private set; }
    protected KnockedPhase Phase { get; private set; }
    protected virtual float WayOfSlide => Config.DownSlideDistance;

    public override bool Damageable => false;

    public override void OnEnter()
    {
        base.OnEnter();
        DamagedDirection = Player.DamagedDirection;
        _eventCallback = null;
        _updateCallback = Statics.DefaultCallback;
    }

    public override void OnUpdate()
    {
        var next = _eventCallback;
        // Cleared before the call, so that a successor stored during it survives until the next
        // step.
        _eventCallback = null;
        next?.Invoke();
        _updateCallback();
    }

    public override void OnLanding()
    {
        // Any other phase ignores the landing, which in the base would make him stand.
        if (Phase is KnockedPhase.Fall or KnockedPhase.SlideDown) _eventCallback = Slide;
    }

    public override void OnOutOfPlatform()
    {
        if (Phase == KnockedPhase.Slide) _eventCallback = SlideDown;
    }

    /// <summary>Also from under one who lies.</summary>
    public override void OnLostPlatform()
    {
        // From Down too, and Begin then drops the update that Down had installed, so whatever it
        // was timing stops until he lies again.
        if (Phase is KnockedPhase.Slide or KnockedPhase.Down) _eventCallback = SlideDown;
    }

    protected void FlyUp()
    {
        Player.Direction = DamagedDirection.Reverse();
        Begin(KnockedPhase.Fall, TriggerHelper.Fall);
        Player.JumpUp(Config.FallHeight, Config.FallSpeedX, Config.FallSpeedY, DamagedDirection);
    }

    protected virtual void Down()
    {
        Phase = KnockedPhase.Down;
        Player.StopMove();
    }

    protected void Begin(KnockedPhase phase, int trigger, Callback? update = null)
    {
        (Phase, Player.AnimationTrigger) = (phase, trigger);
        _updateCallback = update ?? Statics.DefaultCallback;
    }

    protected void UpdateWith(Callback update) => _updateCallback = update;

    private void Slide()
    {
        Begin(KnockedPhase.Slide, TriggerHelper.Down);
        Player.SlideOnBack(WayOfSlide, Config.DownSpeedX, DamagedDirection, () => _eventCallback = Down);
    }

    private void SlideDown()
    {
        // The request is a step old by now, so the ground is checked anew. He slides the full way
        // again instead of falling.
        if (Player.IsGround) // other ground came under him as the first one ended
        {
            Slide();
            return;
        }
        Begin(KnockedPhase.SlideDown, TriggerHelper.Fall);
        Player.JumpDown(Config.DownHeight, Config.DownSpeedX, Config.DownSpeedY, DamagedDirection);
    }
}
