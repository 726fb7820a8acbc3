/*
 * Runs the states of a hero who has been hit: a short push, a knockdown and death. In the latter
 * two, landings and edges do not change the phase at once; they store the next phase in a single
 * slot, and OnUpdate starts it in the next step and then runs the update of that phase. FallDown
 * goes from flight through slide and lying to getting up, while Die ends lying.
 * Player.DamagedDirection must be set before entry, since it gives the way of the push; without a
 * direction, Die goes down on the spot.
 */
namespace WildFive.HeroStates;

/// <summary>Pushed back a little.</summary>
public sealed class Stun : PlayerAgent
{
    private float _remainTime; // s after the push

    public override PlayerState State => PlayerState.Stun;
    public override bool Shootable => true;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        SoundManager.PlaySound(SoundID.PlayerStun);
        Player.AnimationTrigger = TriggerHelper.Stun;
        Player.Direction = Player.DamagedDirection.Reverse();
        // Stays 0 as long as the push lasts, which tells OnUpdate not to count yet; the callback
        // at the end of the push starts the clock. Cleared before the move, so that the rest of an
        // earlier stun cannot end this one halfway.
        _remainTime = 0;
        Player.HMoveBy(Config.StunDistance, Config.StunSpeed, Player.DamagedDirection, () => _remainTime = Config.StunDuration);
    }

    public override void OnUpdate()
    {
        if (_remainTime <= 0) return;
        _remainTime -= Clock.Delta;
        if (_remainTime > 0) return;
        Player.StopMove();
        Player.UpdateDirection();
        // A remembered press goes first; he stands only if no action came of it.
        if (!Player.ExecActionButton()) Player.OnStand();
    }
}

/// <summary>Flies up, comes down, slides; off an edge he falls and slides again.</summary>
public abstract class Knocked : PlayerAgent
{
    private Callback _updateCallback = Statics.DefaultCallback;
    private Callback? _eventCallback; // the next phase, with the next update

    protected HDirection DamagedDirection { get; private set; }
    protected string Phase { get; private set; } = "";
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
        // Emptied before the call, because the phase that starts here may store its own successor,
        // which clearing afterwards would lose. The update callback is read later still, so a new
        // phase gets its first update in this same step.
        _eventCallback = null;
        next?.Invoke();
        _updateCallback();
    }

    public override void OnLanding()
    {
        // Replaces the base answer, which would put him on his feet at once.
        if (Phase is "Fall" or "Slide Down") _eventCallback = Slide;
    }

    public override void OnOutOfPlatform()
    {
        if (Phase == "Slide") _eventCallback = SlideDown;
    }

    public override void OnLostPlatform() => OnOutOfPlatform();

    protected void FlyUp()
    {
        Player.Direction = DamagedDirection.Reverse();
        Begin("Fall", TriggerHelper.Fall);
        Player.JumpUp(Config.FallHeight, Config.FallSpeedX, Config.FallSpeedY, DamagedDirection);
    }

    /// <summary>
    /// Does without Begin, so the animation and the update stay those of the phase before, unless
    /// an override changes them.
    /// </summary>
    protected virtual void Down()
    {
        Phase = "Down";
        Player.StopMove();
    }

    protected void Begin(string phase, int trigger, Callback? update = null)
    {
        (Phase, Player.AnimationTrigger) = (phase, trigger);
        _updateCallback = update ?? Statics.DefaultCallback;
    }

    protected void UpdateWith(Callback update) => _updateCallback = update;

    private void Slide()
    {
        Begin("Slide", TriggerHelper.Down);
        // The end of the move only stores Down for the next update; as Down is virtual, the
        // version of the derived state runs.
        Player.HMoveBy(WayOfSlide, Config.DownSpeedX, DamagedDirection, () => _eventCallback = Down);
    }

    private void SlideDown()
    {
        Begin("Slide Down", TriggerHelper.Fall);
        Player.JumpDown(Config.DownHeight, Config.DownSpeedX, Config.DownSpeedY, DamagedDirection);
    }
}

/// <summary>Knocked down; he lies for a while and gets up.</summary>
public sealed class FallDown : Knocked
{
    private float _time; // s of the present phase
    /// <summary>
    /// False until he is far enough up to obey; until then action presses are answered with false.
    /// </summary>
    private bool _isReady;

    public override PlayerState State => PlayerState.FallDown;
    public string CurrentState => Phase == "" ? "Unknown" : Phase;

    /// <summary>Not above 0 for the usual one.</summary>
    public float SlideDistance { private get; set; } = -1;
    /// <summary>
    /// Only a distance above 0 counts: 2 gives 2, while 0 and -1 give the configured one.
    /// </summary>
    protected override float WayOfSlide => SlideDistance > 0 ? SlideDistance : Config.DownSlideDistance;

    public override void OnEnter()
    {
        base.OnEnter();
        _isReady = false;
        // Needs DamagedDirection, which base.OnEnter has just taken over.
        FlyUp();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        if (_isReady) Player.OnWalk();
    }

    public override bool OnActionButtonPressed(ControlButtonType type) => _isReady && Player.ExecActionButton(type);

    protected override void Down()
    {
        base.Down();
        _time = 0;
        UpdateWith(() =>
        {
            _time += Clock.Delta;
            // StandUp replaces this very callback while it runs; the new one has its first turn in
            // the next step.
            if (_time >= Config.DownTime) StandUp();
        });
    }

    private void StandUp()
    {
        _time = 0;
        Begin("Stand Up", TriggerHelper.StandUp, () =>
        {
            _time += Clock.Delta;
            // GetReady runs once. When it returns true, something else has begun and OnStand must
            // not follow. With a ready time of 0.3 and a stand-up time of 0.5, buttons count from
            // 0.3, and without any he stands at 0.5.
            if (!_isReady && _time >= Config.StandUpReadyTime && GetReady()) return;
            if (_time >= Config.StandUpTime) Player.OnStand();
        });
    }

    private bool GetReady()
    {
        _isReady = true;
        Player.UpdateDirection();
        Messenger.Broadcast(EventID.PlayerStandUp, Player);
        // The order matters: a listener to the broadcast may have switched the state, and then no
        // button may be run from here. An action goes before walking.
        return IsExited || Player.ExecActionButton() || Player.ExecNavigationButton();
    }
}

/// <summary>Dead, until somebody brings him back. In water he sinks to the ground.</summary>
public sealed class Die : Knocked
{
    /// <summary>
    /// Set only while he sinks.
    /// </summary>
    private FallHelper? _fallHelper;

    public override PlayerState State => PlayerState.Die;

    public override void OnEnter()
    {
        base.OnEnter();
        _fallHelper = null;
        // A sender that is no obstacle becomes null and is treated like dry ground.
        if (!DamagedDirection.IsNone()) FlyUp();
        else MeetObstacle(Player.DamageSender as ObstacleBehaviour);
    }

    public override void OnEnterObstacle(ContactBox collider)
    {
        if (!Player.Collider.IsHInside(collider) || collider.Node.Get<ObstacleBehaviour>() is not { } obstacle) return;
        Player.StopMove();
        if (Player.MovingDown) MeetObstacle(obstacle);
        else Down();
    }

    protected override void Down()
    {
        base.Down();
        SoundManager.PlaySound(SoundID.PlayerDie);
        UpdateWith(() =>
        {
            if (_fallHelper?.Update(Clock.Delta) == true) _fallHelper = null;
        });
    }

    private void MeetObstacle(ObstacleBehaviour? obstacle)
    {
        if (obstacle.Exists() && obstacle.ObstacleType.IsWater())
        {
            Player.AnimationTrigger = TriggerHelper.Fall;
            // One below the lowest order of the water: 5 there gives 4 for him.
            Player.SetSortingGroup(obstacle.SortingLayerID, obstacle.MinSortingOrder - 1);
            Player.SetShowShadow(false);
            _fallHelper = new(Player.Node, obstacle.Bottom, () => Player.AnimationTrigger = TriggerHelper.Down);
        }
        else Player.AnimationTrigger = TriggerHelper.Down;
        // Comes last, since the update that Down installs is what moves the helper.
        Down();
    }
}
