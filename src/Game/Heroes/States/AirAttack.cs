/*
 * Runs the player's dive attack and the hop that follows it. AirAttack.OnEnter counts the dive and
 * switches on a separate collider, which OnUpdate keeps at the player's place. When that collider
 * touches something it can ram, it calls back OnHitEnemy, which deals the damage through a bullet,
 * switches the collider off and asks the player for the hop. AirBackward then moves the player
 * back for a set time and ends in a fall. The dive count lasts from one dive to the next until
 * Reset is called.
 */
namespace WildFive.HeroStates;

/// <summary>Dives at a foe, hits whatever is there at the first touch, and hops off it. A jump has only so many dives.</summary>
public sealed class AirAttack : PlayerAgent
{
    private AirAttackHit[] _hits = [];
    private DoubleSceneObject _damageEffectTemplate = null!; // set when constructed
    private Node _attackCollider = null!;
    private Node? _attackEffect;
    private int _criticalBonusDamage, _hitCount; // dives since he last stood

    public override PlayerState State => PlayerState.AirAttack;

    /// <summary>
    /// The count runs from 1, the array from 0. Read it only after OnEnter has counted a dive,
    /// since after Reset the index would be -1.
    /// </summary>
    private AirAttackHit Hit => _hits[_hitCount - 1];

    public bool CanAttack() => _hitCount < _hits.Length;
    public void Reset() => _hitCount = 0;
    /// <summary>
    /// Stops at the last hit: with 3 hits, 0 becomes 1 and 3 stays 3.
    /// </summary>
    public int GetNextHit(int hit) => Math.Min(hit + 1, _hits.Length);
    public bool IsLastHit(int hit) => hit == _hits.Length;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        _hitCount = GetNextHit(_hitCount);
        // Placed before it is switched on, so that it does not feel for enemies where the last
        // dive ended.
        _attackCollider.CopyPositionFlipX(Player.Node);
        SetShowColliderAndEffect(true);
        SoundManager.PlaySound(Hit.Sound);
        Player.AnimationTrigger = TriggerHelper.AirAttack;
        Player.MoveForward(Player.AirAttackMove);
    }

    public override void OnUpdate() => _attackCollider.Position = Player.Node.Position;

    public override void OnExit()
    {
        SetShowColliderAndEffect(false);
        base.OnExit();
    }

    public void SetShowColliderAndEffect(bool show)
    {
        _attackCollider.Active = show;
        // The old effect goes in both cases, so showing twice does not leave two of them.
        Player.DestroyEffect(_attackEffect);
        _attackEffect = show ? Player.CreateChild(Player.AirAttackEffectTemplate) : null;
    }

    protected override void OnStart()
    {
        _hits = Player.AirAttackHits;
        // Worked out from the last hit's damage, and added to that hit only.
        _criticalBonusDamage = GameManager.EnableBoosterDamage ? BoosterConfig.Instance.GetBonusDamage(_hits[^1].Damage) : 0;
        _damageEffectTemplate = Player.AirAttackDamageEffectTemplate;
        _attackCollider = Player.AirAttackColliderTemplate.Copy();
        _attackCollider.Get<AirAttackCollider>()!.Construct(OnHitEnemy);
        _attackCollider.Active = false;
    }

    private void OnHitEnemy()
    {
        var isLast = IsLastHit(_hitCount);
        // The touch itself does no damage. The bullet does, and its count decides about the shake
        // and the mission.
        var count = Player.CreateBullet(Hit.Bullet, Hit.Damage + (isLast ? _criticalBonusDamage : 0), Hit.Force,
            isLast ? _damageEffectTemplate.Last : _damageEffectTemplate.First, isForceDamage: false, isSpecialSkill: false, isLast);
        if (count > 0)
        {
            if (isLast) Player.PlayShake();
            MissionManager.OnPlayerAttack(count == 1 ? SkillTarget.AirAttack : SkillTarget.AirAttackDoubleHit);
        }
        SetShowColliderAndEffect(false);
        // The hit may have changed the player's state by now, and a hop would then override a
        // stun, a fall or the state that followed.
        if (!Player.Stunning && !Player.FallingDown && !IsExited) Player.OnAirBackward();
    }
}

/// <summary>The box before a diving hero that feels for somebody to hit.</summary>
public sealed class AirAttackCollider : Component
{
    private Callback? _hitCallback;

    public void Construct(Callback hitCallback) => _hitCallback = hitCallback;

    protected override void Touched(ContactBox other)
    {
        if (BulletHelper.CanRam(other)) _hitCallback?.Invoke();
    }

    protected override void ShowShapes() => GizmosHelper.FillCollider(Node.Get<ContactBox>(), MyColor.Collider with { A = 0.1f });
}

/// <summary>Hops back and up from whomever he hit.</summary>
public sealed class AirBackward : PlayerAgent
{
    private float _time; // s left

    public override PlayerState State => PlayerState.AirBackward;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        Player.AnimationTrigger = TriggerHelper.Jump;
        _time = Player.AirBackwardTime;
        Player.MoveBackward(Player.AirBackwardMove);
    }

    public override void OnUpdate()
    {
        _time -= Clock.Delta;
        // Time alone ends the hop; the fall takes over from there.
        if (_time <= 0) Player.OnFall();
    }
}
