/*
 * Holds one object for each state the hero can be in and moves him between them. The On... methods
 * choose a state, put its values into the object and call SetAgent, which tells the gun button,
 * settles what happens to a held enemy, exits the old state and enters the new one. OnStand is
 * where moves come to rest, and where runs and jumps ordered by the stage are started or ended.
 * CreateAgents must have run before _skillAgent or AllAgents is used; states that he lacks stay
 * null.
 */
using WildFive.HeroStates;

namespace WildFive;

// Which state he is in, and how he gets into another.
public partial class Player
{
    /// <summary>
    /// These objects are used again and again, so whatever is put into one stays there until it is
    /// overwritten.
    /// </summary>
    private readonly Stand _standAgent = new();
    private readonly Walk _walkAgent = new();
    private readonly Run _runAgent = new();
    private readonly JumpUp _jumpUpAgent = new();
    private readonly JumpDown _jumpDownAgent = new();
    private readonly Fall _fallAgent = new();
    private readonly Stun _stunAgent = new();
    private readonly GroundAttack _groundAttackAgent = new();
    private readonly AirAttack _airAttackAgent = new();
    private readonly AirBackward _airBackwardAgent = new();
    private readonly FallDown _fallDownAgent = new();
    private readonly Slip _slipAgent = new();
    private readonly Die _dieAgent = new();
    private readonly AutoRun _autoRunAgent = new();
    private readonly AutoJump _autoJumpAgent = new();
    private readonly RunAttack _runAttackAgent = new();
    private readonly PlayerGroundShooting _groundShootingAgent = new();
    private BaseSkill _skillAgent = null!; // made when he is created, as are those that not every hero has
    private Hold? _holdAgent;
    private BaseThrow? _throwAgent;
    private HoldAttack? _holdAttack;
    private HoldJump? _holdJumpAgent;
    private SmashDown? _smashDownAgent;
    private Defend? _defend;
    /// <summary>
    /// Never null from the start, so the first SetAgent can exit it like any other state.
    /// </summary>
    private PlayerAgent _agent = PlayerAgent.Null;
    private bool _isAutoRun, _isAutoJump;

    public PlayerAgent? PrevAgent { get; private set; }
    public PlayerState PrevState => PrevAgent?.State ?? PlayerState.None;
    public PlayerState CurrentState => _agent.State;
    public bool Standing => _agent.State == PlayerState.Stand;
    public bool Walking => _agent.State == PlayerState.Walk;
    public bool Running => _agent.State is PlayerState.Run or PlayerState.RunAttack;
    public bool GroundAttacking => _agent.State == PlayerState.GroundAttack;
    public bool HoldAttacking => _agent.State == PlayerState.HoldAttack;
    public bool RunAttacking => _agent.State == PlayerState.RunAttack;
    public bool Skilling => _agent.State == PlayerState.Skill;
    public bool Attacking => _agent.State is PlayerState.GroundAttack or PlayerState.AirAttack or PlayerState.HoldAttack or PlayerState.Skill;
    public override bool Stunning => _agent.State == PlayerState.Stun;
    public bool FallingDown => _agent.State == PlayerState.FallDown;
    public bool Falling => _agent.State == PlayerState.Fall;
    public bool PrevJumpRunning => PrevAgent is Jump { Running: true };
    public bool Visible => _agent.Visible;
    public bool CanOverlapEnemy => _agent.CanOverlapEnemy;

    /// <summary>To rest: on the ground he stands, in the air he falls.</summary>
    public void OnStand()
    {
        if (IsAir)
        {
            // OnGround is skipped here: a fall gives back neither the dive nor the double jump.
            SetAgent(_fallAgent);
            return;
        }
        OnGround();
        // A run ordered by the stage isn't over until its flag is cleared, so coming to rest
        // begins it again instead of standing.
        if (_isAutoRun) SetAgent(_autoRunAgent);
        else if (!_isAutoJump) SetAgent(_standAgent);
        else if (_agent != _autoJumpAgent) SetAgent(_autoJumpAgent);
        else
        {
            var done = _autoJumpAgent.Callback;
            SetAgent(_standAgent);
            // Called only when he already stands, so that whatever it starts isn't overwritten by
            // standing. It is also what clears _isAutoJump.
            done?.Invoke();
        }
    }

    /// <summary>He may dive and jump twice again.</summary>
    public void OnGround()
    {
        DeltaY = 0;
        ResetAirAttack();
        DoubleJumpEnabled = true;
    }

    /// <summary>In the air he falls.</summary>
    public void OnWalk() => SetAgent(IsAir ? _fallAgent : _walkAgent);

    public void OnRun()
    {
        _walkAgent.RunStartTime = (float)Clock.Now;
        SetAgent(_runAgent);
    }

    public void OnRunAttack() => SetAgent(_runAttackAgent);

    public void OnJumpUp() => OnJumpUp(_jumpHeight, _jumpSpeed);

    /// <summary>
    /// All four values are written on each jump, since the object is shared: a plain jump after a
    /// double one would otherwise still count as double. They must be in place before SetAgent,
    /// which enters the state at once.
    /// </summary>
    public void OnJumpUp(float height, float speed, bool doubleJump = false, bool playSound = true)
    {
        (_jumpUpAgent.Height, _jumpUpAgent.Speed, _jumpUpAgent.DoubleJump, _jumpUpAgent.PlaySound) = (height, speed, doubleJump, playSound);
        SetAgent(_jumpUpAgent);
    }

    public void OnDoubleJump()
    {
        Manager.LogEventUseSkill(SkillType.DoubleJump);
        // Stays off until OnGround, so he gets one double jump between two landings.
        DoubleJumpEnabled = false;
        OnJumpUp(_jumpHeight, _jumpSpeed, doubleJump: true);
    }

    public void OnJumpDown() => SetAgent(_jumpDownAgent);
    public void OnFall() => SetAgent(_fallAgent);

    public void OnStun()
    {
        ResetAirAttack();
        SetAgent(_stunAgent);
    }

    public void OnFallDown(float slideDistance)
    {
        ResetAirAttack();
        _fallDownAgent.SlideDistance = slideDistance;
        SetAgent(_fallDownAgent);
    }

    public void OnGroundAttack() => SetAgent(_groundAttackAgent);

    public void OnAirAttack()
    {
        Manager.LogEventUseSkill(SkillType.AirAttack);
        // Ends the wait after a hop, so UpdateController doesn't set off a second dive.
        _airAttackTime = NoTime;
        SetAgent(_airAttackAgent);
    }

    public void OnAirBackward()
    {
        // Zero starts the wait, and from here UpdateController counts up to the earliest moment
        // for a dive.
        _airAttackTime = 0;
        SetAgent(_airBackwardAgent);
    }

    /// <summary>
    /// Only for a hero with DefendData; the others have no such state. The hold attack and the hold
    /// jump below likewise need a hero who has them.
    /// </summary>
    public void OnDefend() => SetAgent(_defend!);
    public void OnHoldAttack() => SetAgent(_holdAttack!);
    public void OnHoldJump() => SetAgent(_holdJumpAgent!);

    /// <summary>First he settles his feet: a shot leaves only a hero who stands or walks.</summary>
    public void OnGroundShootingAttack()
    {
        // A hero who can't attack while running shoots right away, and so does one who is already
        // shooting.
        if (RunAttackEnabled && _agent != _groundShootingAgent)
        {
            var holds = !HoldingNavigationButtonType.IsNone();
            // With a direction held he is put into the walk and shoots in the same call. Without
            // one he is brought to a stand and the call ends there, with no shot.
            if (holds && !Walking) SetAgent(_walkAgent);
            if (!holds && !Standing)
            {
                OnStand();
                return;
            }
        }
        SetAgent(_groundShootingAgent);
    }

    public void OnSpecialSkill()
    {
        Manager.LogEventUseSkill(SkillType.SpecialSkill);
        SetAgent(_skillAgent);
    }

    /// <summary>Without a throw he lets go.</summary>
    public void OnThrow(HDirection direction)
    {
        if (_throwAgent == null)
        {
            // Going from the hold to standing releases the enemy and leaves the Grabber free to
            // seize him again.
            OnStand();
            return;
        }
        Manager.LogEventUseSkill(SkillType.HoldThrow);
        // Set first, because the throw state is entered within SetAgent and can read it there.
        ThrowDirection = direction;
        SetAgent(_throwAgent);
    }

    public void SmashDown(Enemy enemy, SmashDownData data)
    {
        // The target must be set before the state is entered, and the hero must be one with a
        // smash down.
        _smashDownAgent!.Construct(enemy, data);
        SetAgent(_smashDownAgent);
    }

    public void OnSlip(ContactBox collider)
    {
        SlipCollider = collider;
        SetAgent(_slipAgent);
    }

    protected override void OnStun(HDirection direction) => OnStun();
    protected override void OnFall(HDirection direction, float downSlideDistance) => OnFallDown(downSlideDistance);

    /// <summary>The only way into another state.</summary>
    protected void SetAgent(PlayerAgent agent)
    {
        // Goes by the state to come, not the present one. Without ammo nothing is told.
        if (Ammo > 0) SetShootable(IsGround && agent.Shootable);
        // Compares the present state with the next, so it has to run while _agent is still the old
        // one.
        MindEnemy(agent);
        if (agent != _agent)
        {
            // A state entered again isn't exited and PrevAgent stays, but OnEnter below still
            // runs: that is how a state restarts itself.
            _agent.OnExit();
            // The start time outlives a walk only into standing or running; after a jump or a blow
            // it is gone.
            if (_agent == _walkAgent && agent.State is not (PlayerState.Stand or PlayerState.Run)) _walkAgent.RunStartTime = NoTime;
            // Only a jump from standing, walking or running notes the ground he leaves; a double
            // jump or a jump out of an attack keeps what was noted before.
            if (agent == _jumpUpAgent && _agent.State is PlayerState.Stand or PlayerState.Walk or PlayerState.Run or PlayerState.RunAttack) SaveGroundInfo();
            (PrevAgent, _agent) = (_agent, agent);
        }
        // Comes last, since a state may change to another one from within it, and _agent and
        // PrevAgent must be right by then.
        _agent.OnEnter();
    }

    /// <summary>
    /// A new state has to be added here as well. Those that this hero lacks are null and are
    /// dropped by OfType.
    /// </summary>
    private IEnumerable<PlayerAgent> AllAgents() =>
    [
        _standAgent, _walkAgent, _runAgent, _jumpUpAgent, _jumpDownAgent, _fallAgent, _stunAgent, _groundAttackAgent, _airAttackAgent,
        _airBackwardAgent, _fallDownAgent, _slipAgent, _dieAgent,
        _autoRunAgent, _autoJumpAgent, _runAttackAgent, _groundShootingAgent, _skillAgent,
        .. new PlayerAgent?[] { _holdAgent, _throwAgent, _holdAttack, _holdJumpAgent, _smashDownAgent, _defend }.OfType<PlayerAgent>(),
    ];

    private void CreateAgents()
    {
        // Made as a pair, so whoever is in the hold can count on a Grabber.
        if (GrabData is { } grab) (_holdAgent, Grabber) = (new(), new(grab));
        if (DefendData != null) _defend = new();
        _throwAgent = CreateThrowAgent();
        _holdAttack = CreateHoldAttackAgent();
        _holdJumpAgent = CreateHoldJumpAgent();
        _smashDownAgent = CreateSmashDownAgent();
        _skillAgent = CreateSkillAgent();
    }
}
