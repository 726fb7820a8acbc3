/*
 * Takes button messages and turns them into changes of state. OnPressed offers a press to the
 * current state first; if that declines an action, it stays in ActionButtonType until the time
 * runs out in UpdateController or ExecActionButton uses it up. ExecAttack, ExecJump and ExecSkill
 * check whether the move is possible now and pick the state for it. Directions are kept apart from
 * actions: the last one pressed counts until that same one is released. The listeners are added by
 * ListenToControls and must be taken away by StopListening.
 */
namespace WildFive;

// What he makes of the buttons. A press that his state has no use for is remembered for a moment.
public partial class Player
{
    private const float NoTime = -1;

    private MessengerListener? _onEnemyDied, _onPressed, _onReleased, _onCanceled;
    private float _actionButtonTime = NoTime; // s that the press is still remembered
    private float _airAttackTime = NoTime;    // s since he hopped off a foe

    /// <summary>The direction pressed last and not let go.</summary>
    public ControlButtonType NavigationButtonType { get; private set; }

    /// <summary>The remembered press.</summary>
    public ControlButtonType ActionButtonType { get; private set; }

    public ControlButtonType HoldingNavigationButtonType => PlayerController.Instance.HoldingNavigationButtonType;
    public ControlButtonType HoldingActionButtonType => PlayerController.Instance.HoldingActionButtonType;
    public HDirection ControlDirection => NavigationButtonType.Direction();

    public bool InputEnabled { get; set; }
    public bool ControlEnabled => InputEnabled && !_isForceStand && MainGame.Instance is not { Paused: true };

    /// <summary>Taken away over a trampoline.</summary>
    public bool JumpEnabled { get; set; } = true;
    public bool DoubleJumpEnabled { get; set; }
    public bool DoubleJumpable => DoubleJumpEnabled && !DoubleJumpType.IsNone();

    // Then the attack button means the gun.
    private bool AimsGun => IsGround && Ammo > 0 && _agent.Shootable;

    /// <returns>Whether it was accepted.</returns>
    public bool ExecActionButton(ControlButtonType type) => type switch
    {
        ControlButtonType.Attack => ExecAttack(),
        ControlButtonType.Jump => ExecJump(),
        ControlButtonType.Skill => ExecSkill(),
        _ => false,
    };

    /// <summary>Does what was pressed before.</summary>
    /// <returns>Whether he does it now: a gun that isn't ready yet takes the press, and nothing follows.</returns>
    public bool ExecActionButton()
    {
        // Asked before the press is carried out, since a shot may change the state, the ammo and
        // the readiness on which the answer rests.
        var waits = ActionButtonType.IsAttack() && AimsGun && !ReadyToShoot;
        // A refused press isn't cleared, so it can still be used until its time is up.
        if (!ExecActionButton(ActionButtonType)) return false;
        ClearActionButton();
        return !waits;
    }

    /// <summary>Walks on, if a direction is held.</summary>
    public bool ExecNavigationButton()
    {
        if (NavigationButtonType.IsNone()) return false;
        OnWalk();
        return true;
    }

    /// <summary>Turns, and whatever moves him too.</summary>
    public void ExecNavigationButton(ControlButtonType type) => MoveDirection = Direction = type.Direction();

    /// <summary>Goes on with what is held or was pressed.</summary>
    public void OnReset()
    {
        StopMove();
        UpdateDirection();
        // The order is a ranking: a remembered action goes before a held direction, and standing
        // comes last. He has already turned by then, so the action goes the way that is held.
        if (!ExecActionButton() && !ExecNavigationButton()) OnStand();
    }

    /// <returns>Whether he turned.</returns>
    public bool UpdateDirection()
    {
        if (ControlDirection.IsNone() || ControlDirection == Direction) return false;
        Direction = ControlDirection;
        return true;
    }

    public void ClearActionButton() => (ActionButtonType, _actionButtonTime) = (ControlButtonType.None, NoTime);
    /// <summary>
    /// The time of the press may run on. When it ends it only sets None once more, and a newly
    /// remembered press starts its own time.
    /// </summary>
    public void ClearControlButtons() => NavigationButtonType = ActionButtonType = ControlButtonType.None;

    public void ResetAirAttack()
    {
        _airAttackTime = NoTime;
        _airAttackAgent.Reset();
    }

    /// <summary>
    /// A negative time means that he hasn't hopped off a foe, so no wait applies. Height comes last
    /// because it has to search for the ground below.
    /// </summary>
    public bool CanAirAttack() =>
        IsAir && (_airAttackTime < 0 || _airAttackTime >= AirAttackMinTime) && _airAttackAgent.CanAttack() && Height >= AirAttackMinHeight;

    private void ListenToControls()
    {
        MessengerListener.Add<Enemy>(ref _onEnemyDied, EventID.EnemyDied, OnEnemyDied);
        MessengerListener.Add<ControlButtonType>(ref _onPressed, EventID.ControlButtonPressed, OnPressed);
        MessengerListener.Add<ControlButtonType>(ref _onReleased, EventID.ControlButtonReleased, OnReleased);
        // A canceled button is treated just like a released one.
        MessengerListener.Add<ControlButtonType>(ref _onCanceled, EventID.ControlButtonCanceled, OnReleased);
    }

    private void StopListening()
    {
        MessengerListener.Remove(ref _onEnemyDied);
        MessengerListener.Remove(ref _onPressed);
        MessengerListener.Remove(ref _onReleased);
        MessengerListener.Remove(ref _onCanceled);
    }

    private void OnPressed(ControlButtonType type)
    {
        if (type.IsNavigation())
        {
            NavigationButtonType = type;
            _agent.OnNavigationButtonPressed(type);
            return;
        }
        // Stored before the state is asked, so that the state can already read it. If accepted it
        // is forgotten, otherwise its time starts.
        ActionButtonType = type;
        if (_agent.OnActionButtonPressed(type)) ActionButtonType = ControlButtonType.None;
        else _actionButtonTime = Config.ActionButtonCacheTime;
    }

    private void OnReleased(ControlButtonType type)
    {
        if (!type.IsNavigation()) _agent.OnActionButtonReleased(type);
        else if (type == NavigationButtonType)
        {
            NavigationButtonType = ControlButtonType.None;
            _agent.OnNavigationButtonReleased(type);
        }
    }

    private void UpdateController()
    {
        if (_actionButtonTime > 0)
        {
            _actionButtonTime -= Clock.Delta;
            if (_actionButtonTime <= 0) ActionButtonType = ControlButtonType.None;
        }
        // OnAirBackward sets this time to 0 and so starts the count; while it is negative there is
        // nothing to wait for.
        if (_airAttackTime < 0) return;
        _airAttackTime += Clock.Delta;
        // An attack pressed too early after the hop is carried out here as soon as the least time
        // has passed, provided that it is still remembered.
        if (_airAttackTime < AirAttackMinTime || !ActionButtonType.IsAttack() || !CanAirAttack()) return;
        // Forgotten first, or the same press could set off another attack.
        ClearActionButton();
        OnAirAttack();
    }

    private bool ExecAttack()
    {
        // The first case that fits wins: in the air only a dive is possible, and on the ground the
        // gun goes before the hold attack and that before the ordinary one.
        if (IsAir)
        {
            if (!CanAirAttack()) return false;
            OnAirAttack();
        }
        else if (AimsGun)
        {
            // A gun that isn't ready fires nothing, yet the press counts as accepted and no other
            // attack takes its place.
            if (ReadyToShoot) OnGroundShootingAttack();
        }
        else if (_holdAttack != null && _agent.CanHoldAttack) OnHoldAttack();
        else if (!_agent.CanGroundAttack) return false;
        else OnGroundAttack();
        return true;
    }

    private bool ExecJump()
    {
        // In the air he needs a double jump that is still unused and must be on his way down;
        // while he rises the press is refused.
        if (!JumpEnabled || (IsAir && !(DoubleJumpable && MovingDown))) return false;
        if (IsGround && _agent == _holdAgent && _holdJumpAgent != null) OnHoldJump();
        else if (IsGround) OnJumpUp();
        else OnDoubleJump();
        return true;
    }

    private bool ExecSkill()
    {
        if (TotalMana < 1 || IsAir || !_agent.SpecialSkillEnabled || !SpecialSkillActive || MainGame.Instance is { IsFinished: true }) return false;
        // Paid only once nothing can refuse the skill any more.
        Mana -= ConfigSkillMana;
        OnSpecialSkill();
        return true;
    }
}
