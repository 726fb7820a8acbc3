/*
 * Carries the hero through a jump or double jump, with a series of blows when the double jump is
 * of the attacking kind. Height, Speed, DoubleJump and PlaySound must be set before OnEnter, which
 * reads them. OnUpdate then runs the clocks for clinging and blows, and in the first step on the
 * way down it looks once at the remembered button. The attack data are taken once, in OnStart.
 */
namespace WildFive.HeroStates;

/// <summary>Jumps off the ground, and once more in the air. What was pressed on the way up is done at the top.</summary>
public sealed class JumpUp : Jump
{
    private const float AttackTimeStep = 0.1f; // s between two blows of a double jump
    /// <summary>
    /// Any value below 0 means that he does not cling; 0 and above is the time he has clung.
    /// </summary>
    private const float NotSticking = -1;

    private readonly List<ContactBox> _damagedColliders = [];
    private readonly Func<ContactBox, bool> _isNew;
    private readonly Callback<ContactBox> _remember;
    private DoubleJumpAttackData? _data;
    private DamageData3? _damageData;
    private Node? _attackEffect;
    private float _stickTime, _remainBulletTime, _remainAttackTime, _attackTime; // s
    private bool _isAtTop;

    /// <summary>
    /// Both delegates are made once and work on the same list, which must therefore be cleared and
    /// not replaced.
    /// </summary>
    public JumpUp() => (_isNew, _remember) = (box => !_damagedColliders.Contains(box), _damagedColliders.Add);

    public override PlayerState State => PlayerState.JumpUp;
    public override bool IsDoubleJump => DoubleJump;

    public float Height { private get; set; }
    public float Speed { private get; set; }
    public bool DoubleJump { private get; set; }
    public bool PlaySound { private get; set; }

    public override void OnEnter()
    {
        // A state can be entered again without OnExit, so what the jump before left is removed
        // here: its effect, and the list that would spare those already hit.
        OnEnd();
        // Must come before base.OnEnter, which compares the held button with the direction he
        // faces.
        Player.UpdateDirection(); // spikes and water throw him up in the midst of a dive
        base.OnEnter();
        if (PlaySound) SoundManager.PlaySound(SoundID.PlayerJump);
        (_stickTime, _remainBulletTime, _remainAttackTime, _isAtTop) = (NotSticking, 0, 0, false);
        if (DoubleJump && Player.DoubleJumpType == DoubleJumpType.Attack && _data != null)
        {
            _attackEffect = Player.CreateChild(_data.AttackEffectTemplate);
            // Starts the attack. It has to be above 0, because UpdateAttack takes 0 for no
            // countdown.
            _remainBulletTime = _data.BulletTime;
        }
        else if (DoubleJump) EffectManager.PlayLandingEffect(Player.Node);
        Player.JumpUp(Height, Speed, DoubleJump);
    }

    public override void OnUpdate()
    {
        if (_stickTime >= 0) _stickTime += Clock.Delta;
        UpdateAttack();
        if (_isAtTop || !Player.MovingDown) return;
        // Set before the moves below, as entering this state again clears it for the new jump.
        _isAtTop = true;
        var pending = Player.ActionButtonType;
        if (pending.IsJump() && !DoubleJump && Player.DoubleJumpable && Player.JumpEnabled)
        {
            // Cleared first, so that the same press is not taken up again by what follows.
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
        // The first contact only starts the clock, which OnUpdate advances; a later contact past
        // the limit lets him drop.
        if (_stickTime < 0) _stickTime = 0;
        else if (_stickTime >= Config.StickPlatformMaxTime)
        {
            _stickTime = NotSticking;
            Player.JumpDown();
        }
    }

    protected override void OnStart()
    {
        if (Player.DoubleJumpType != DoubleJumpType.Attack) return;
        _data = Player.DoubleJumpAttackData;
        _damageData = DamageData3.Create(Player, _data.Damage, _data.Force);
        _damageData.SetDestroyEnemyBullet(Player.IsDoubleJumpAttackDestroyEnemyBullet);
        _damageData.SetEffectTemplate(Player.GroundAttackDamageEffect.First);
    }

    private void UpdateAttack()
    {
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
            // The end of the window gives a last blow even between two beats. With a window of
            // 0.25 and steps of 0.06, blows fall in steps 2, 4 and 5, after the one that opened
            // it.
            if (_remainAttackTime > 0 && _attackTime < AttackTimeStep) return;
            // Keeps the surplus, so 0.12 leaves 0.02 for the next beat and the rhythm does not
            // drift with the step length.
            _attackTime -= AttackTimeStep;
            Hit();
        }
    }

    // Everybody once in a jump.
    private void Hit()
    {
        // The mission counts a blow only when CreateBullet returns true.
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
