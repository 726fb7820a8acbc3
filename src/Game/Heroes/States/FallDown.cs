/*
 * Takes the hero through flight, lying and getting up, on top of Knocked. OnEnter starts the
 * flight, Down counts the lying time, and StandUp counts on to OnStand. _time starts again with
 * lying and with getting up, and until _isReady is set in the last phase the buttons do nothing.
 */
namespace WildFive.HeroStates;

/// <summary>Knocked down; he lies for a while and gets up.</summary>
public sealed class FallDown : Knocked
{
    private float _time; // s of the present phase
    private bool _isReady;

    public override PlayerState State => PlayerState.FallDown;
    public string CurrentState => Phase.ToString().ToDisplayName();

    /// <summary>Not above 0 for the usual one.</summary>
    public float SlideDistance { private get; set; } = -1;
    protected override float WayOfSlide => SlideDistance > 0 ? SlideDistance : Config.DownSlideDistance;

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(SoundID.PlayerStun);
        _isReady = false;
        FlyUp();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        if (_isReady) Player.OnWalk();
    }

    public override bool OnActionButtonPressed(ControlButtonType type) => _isReady && Player.ExecActionButton(type);

    public override void OnLostPlatform()
    {
        if (Phase == KnockedPhase.StandUp) Player.OnFall();
        else base.OnLostPlatform();
    }

    protected override void Down()
    {
        base.Down();
        _time = 0;
        UpdateWith(() =>
        {
            _time += Clock.Delta;
            if (_time >= Config.DownTime) StandUp();
        });
    }

    private void StandUp()
    {
        _time = 0;
        Begin(KnockedPhase.StandUp, TriggerHelper.StandUp, () =>
        {
            _time += Clock.Delta;
            // The flag lets GetReady run only once. If it returns true, something else has begun,
            // and OnStand must not follow.
            if (!_isReady && _time >= Config.StandUpReadyTime && GetReady()) return;
            if (_time >= Config.StandUpTime) Player.OnStand();
        });
    }

    private bool GetReady()
    {
        _isReady = true;
        Player.UpdateDirection();
        Messenger.Broadcast(EventID.PlayerStandUp, Player);
        // Listeners to the broadcast may have changed the state; then the buttons must not be
        // tried as well.
        return IsExited || Player.ExecActionButton() || Player.ExecNavigationButton();
    }
}
