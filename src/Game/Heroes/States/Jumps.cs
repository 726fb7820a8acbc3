/*
 * Holds the ways in which the hero is in the air: a jump of his own, a step off an edge, a fall
 * and a jump to a given place. Jump keeps what the first two share, and its Running flag passes
 * from JumpDown to a following jump. JumpUp and AutoJump need their values set before they are
 * entered. Fall and AutoJump stand apart from Jump, so they neither broadcast a jump nor hand on a
 * run.
 */
namespace WildFive.HeroStates;

public abstract class Jump : PlayerAgent
{
    /// <summary>It began out of a run; then he runs on where he lands.</summary>
    public bool Running { get; private set; }

    public override bool CanGroundAttack => false;
    public override bool SpecialSkillEnabled => false;
    public virtual bool IsDoubleJump => false;

    public override void OnEnter()
    {
        base.OnEnter();
        // Stays false for a double jump, since only the other branch below can set it.
        Running = false;
        if (IsDoubleJump) Player.AnimationTrigger = Player.DoubleJumpType == DoubleJumpType.Attack ? TriggerHelper.DoubleJumpAttack : TriggerHelper.DoubleJump;
        else
        {
            Player.AnimationTrigger = TriggerHelper.Jump;
            // A button held against his direction, or none, ends the run even if he came from one.
            // Run, JumpDown and then JumpUp keep it, as JumpDown is asked for its own flag.
            if (Player.HoldingNavigationButtonType.Direction() == Player.Direction)
                Running = Player.PrevState == PlayerState.Run || Player.PrevAgent is JumpDown { Running: true };
        }
        // Sent before the derived state starts the movement, so listeners see the new animation
        // and Running but not yet the jump itself.
        Messenger.Broadcast(EventID.PlayerJump, Player);
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        // A new press on the way gives up the run, whichever direction it has.
        Running = false;
        Player.ExecNavigationButton(type);
    }

    public override void OnNavigationButtonReleased(ControlButtonType type)
    {
        // While he is moved automatically, letting go of a button must not stop him.
        if (!Player.AutoMoving) Player.MoveDirection = HDirection.None;
    }

    /// <summary>
    /// False leaves the press to be remembered, and JumpUp looks at it again at the top.
    /// </summary>
    public override bool OnActionButtonPressed(ControlButtonType type) => Player.ExecActionButton(type);
}

/// <summary>Jumps off the ground, and once more in the air. What was pressed on the way up is done at the top.</summary>
public sealed class JumpUp : Jump
{
    private const float AttackTimeStep = 0.1f; // s between two blows of a double jump
    private const float NotSticking = -1;

    private readonly List<ContactBox> _damagedColliders = [];
    private readonly Func<ContactBox, bool> _isNew;
    /// <summary>
    /// Called for the boxes a blow has reached, so that _isNew refuses them for the rest of the
    /// jump.
    /// </summary>
    private readonly Callback<ContactBox> _remember;
    private DoubleJumpAttackData? _data;
    private DamageData3? _damageData;
    /// <summary>
    /// Belongs to this jump and is destroyed by OnEnd, at the exit or at the next entry.
    /// </summary>
    private Node? _attackEffect;
    private float _stickTime, _remainBulletTime, _remainAttackTime, _attackTime; // s
    private bool _isAtTop;

    public JumpUp() => (_isNew, _remember) = (box => !_damagedColliders.Contains(box), _damagedColliders.Add);

    public override PlayerState State => PlayerState.JumpUp;
    public override bool IsDoubleJump => DoubleJump;

    public float Height { private get; set; }
    public float Speed { private get; set; }
    public bool DoubleJump { private get; set; }
    public bool PlaySound { private get; set; }

    public override void OnEnter()
    {
        // Needed here as well as in OnExit, because a second entry may come without an exit. On
        // the first entry there is no effect yet, and DestroyEffect gets null.
        OnEnd();
        base.OnEnter();
        if (PlaySound) SoundManager.PlaySound(SoundID.PlayerJump);
        (_stickTime, _remainBulletTime, _remainAttackTime, _isAtTop) = (NotSticking, 0, 0, false);
        // _data is null when the type was not Attack at the time of OnStart; the double jump then
        // shows only the landing effect. The blows later rely on this check.
        if (DoubleJump && Player.DoubleJumpType == DoubleJumpType.Attack && _data != null)
        {
            _attackEffect = Player.CreateChild(_data.AttackEffectTemplate);
            _remainBulletTime = _data.BulletTime;
        }
        else if (DoubleJump) EffectManager.PlayLandingEffect(Player.Node);
        Player.JumpUp(Height, Speed, DoubleJump);
    }

    public override void OnUpdate()
    {
        if (_stickTime >= 0) _stickTime += Clock.Delta;
        UpdateAttack();
        // What follows is decided once in a jump, in the first step in which he moves down.
        if (_isAtTop || !Player.MovingDown) return;
        _isAtTop = true;
        var pending = Player.ActionButtonType;
        // DoubleJump rules out a third jump; at the top of a second one only the air attack is
        // left.
        if (pending.IsJump() && !DoubleJump && Player.DoubleJumpable && Player.JumpEnabled)
        {
            Player.ClearActionButton();
            Player.OnDoubleJump();
        }
        else if (pending.IsAttack() && Player.CanAirAttack())
        {
            Player.ClearActionButton();
            Player.OnAirAttack();
        }
    }

    public override void OnExit()
    {
        OnEnd();
        base.OnExit();
    }

    // He clings under a ceiling for a moment.
    public override void OnStickPlatform()
    {
        // With a limit of 0.2 he hangs from the first contact until one that comes at 0.2 or
        // later, and then falls.
        if (_stickTime < 0) _stickTime = 0;
        else if (_stickTime >= Config.StickPlatformMaxTime)
        {
            _stickTime = NotSticking;
            Player.JumpDown();
        }
    }

    protected override void OnStart()
    {
        // Leaves both data fields null for other types, and no blow is ever started then.
        if (Player.DoubleJumpType != DoubleJumpType.Attack) return;
        _data = Player.DoubleJumpAttackData;
        _damageData = DamageData3.Create(Player, _data.Damage, _data.Force);
        _damageData.SetDestroyEnemyBullet(Player.IsDoubleJumpAttackDestroyEnemyBullet);
        _damageData.SetEffectTemplate(Player.GroundAttackDamageEffect.First);
    }

    private void UpdateAttack()
    {
        // The two countdowns follow each other: the delay before the first blow, then the window
        // for the others. Only one runs in a step.
        if (_remainBulletTime > 0)
        {
            _remainBulletTime -= Clock.Delta;
            if (_remainBulletTime > 0) return;
            (_remainAttackTime, _attackTime) = (_data!.AttackTime, 0);
            SoundManager.PlaySound(_data.Sound);
            Hit();
        }
        else if (_remainAttackTime > 0)
        {
            _remainAttackTime -= Clock.Delta;
            _attackTime += Clock.Delta;
            // Waits for the next beat, but not past the end of the window, where one more blow is
            // struck. At most one falls in a step, however long the step is.
            if (_remainAttackTime > 0 && _attackTime < AttackTimeStep) return;
            _attackTime -= AttackTimeStep;
            Hit();
        }
    }

    // Everybody once in a jump.
    private void Hit()
    {
        if (Player.CreateBullet(_data!.BulletTemplate, _damageData!, _isNew, _remember))
            MissionManager.OnPlayerAttack(SkillTarget.DoubleJumpAttack);
    }

    private void OnEnd()
    {
        _damagedColliders.Clear();
        Player.DestroyEffect(_attackEffect);
        _attackEffect = null;
    }
}

/// <summary>Stepped off an edge. For a moment he can still jump as if he stood on it.</summary>
public sealed class JumpDown : Jump
{
    /// <summary>
    /// Time since he left the edge; it decides whether a jump still counts as one from the ground.
    /// </summary>
    private float _jumpTime; // s

    public override PlayerState State => PlayerState.JumpDown;

    public override void OnEnter()
    {
        base.OnEnter();
        _jumpTime = 0;
        Player.JumpDown();
    }

    public override void OnUpdate() => _jumpTime += Clock.Delta;

    public override bool OnActionButtonPressed(ControlButtonType type)
    {
        // The limit itself is still in time: if it were 0.1, a press at 0.1 would jump from the
        // ground and one at 0.11 would go the usual way.
        if (!type.IsJump() || _jumpTime > Config.JumpMinTime) return base.OnActionButtonPressed(type);
        Player.OnJumpUp();
        return true;
    }
}

/// <summary>The ground went away under him.</summary>
public sealed class Fall : PlayerAgent
{
    public override PlayerState State => PlayerState.Fall;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.AnimationTrigger = TriggerHelper.Jump;
        // Turns him before he drops, as a button may be held against the way he faced.
        Player.UpdateDirection();
        Player.JumpDown();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type) => Player.ExecNavigationButton(type);
    public override void OnNavigationButtonReleased(ControlButtonType type) => Player.MoveDirection = HDirection.None;
    public override bool OnActionButtonPressed(ControlButtonType type) => Player.ExecActionButton(type);
}

/// <summary>Jumps to a place by itself.</summary>
public sealed class AutoJump : PlayerAgent
{
    private const float SpeedFactor = 1.5f, Top = 0.9f; // of a walk; units over the higher end

    private System.Numerics.Vector3 _endPos;

    public override PlayerState State => PlayerState.AutoJump;
    public override bool Damageable => false;
    /// <summary>
    /// Only kept here; this class does not call it.
    /// </summary>
    public Callback? Callback { get; private set; }

    /// <summary>
    /// Must be called before each entry with a new goal, as OnEnter jumps to the place stored last.
    /// </summary>
    public void Construct(System.Numerics.Vector3 endPos, Callback callback) => (_endPos, Callback) = (endPos, callback);

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(SoundID.PlayerJump);
        Player.ShowAnimation(TriggerHelper.Jump, standing: false);
        // A walking speed of 4 gives 6 here. Buttons have no effect meanwhile, since the base
        // handlers are not overridden.
        Player.JumpUp(_endPos, Config.WalkSpeed * SpeedFactor, Top);
    }
}
