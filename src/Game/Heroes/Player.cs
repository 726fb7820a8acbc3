/*
 * Sets up the first hero and answers what he can do. The virtual members read his figures from
 * Config, PCInfo and the skill levels in GamePrefs, while some questions about damage go to the
 * current state. Created makes the agents; OnStart then dresses him, builds gun and mana, connects
 * the collision helper's callbacks to the landing and leaving methods, gives each agent its owner,
 * and only then stands him up and loads a checkpoint. Destroyed takes the gun and the listening
 * down again.
 */
using System.Numerics;
using WildFive.HeroStates;

namespace WildFive;

/// <summary>
/// The hero: one state at a time says what he does (<see cref="PlayerAgent"/>). This class plays the first of the five; the others answer the virtual
/// members in their own way. In each step he moves, and after the contacts he lands, minds the buttons, and lets his state act.
/// </summary>
public partial class Player : Entity
{
    private readonly CollisionHelper _collisionHelper = new();
    private readonly MoveHelper _moveHelper = new();
    /// <summary>
    /// Null until OnStart, and after it for a hero whose node has no such component;
    /// HasAttackEffect rests on that.
    /// </summary>
    private PlayerSkinComponent? _skins; // the first hero's alone
    private float _moveSpeed, _jumpHeight, _jumpSpeed; // of an ordinary jump

    public override ObjectType Type => ObjectType.Player;
    public override bool IsPlayer => true;
    public override bool HasShadow => true;
    public override MoveHelper MoveHelper => _moveHelper;
    public PlayerConfig Config { get; } = PlayerConfig.Instance;
    public ContactBox? SlipCollider { get; private set; }
    public bool HasAttackEffect => _skins != null;

    // What the first hero can do grows with the skills that the player has bought.
    public virtual PlayerType PlayerType => PlayerType.Alex;
    public override int ConfigHp => PCInfo.HP;
    public virtual int ConfigMana => PCInfo.Mana;
    public virtual int ConfigSkillMana => Config.SkillMana;
    public virtual int ConfigWeight => PCInfo.Weight;
    public virtual bool IsGroundAttackDestroyEnemyBullet => false;
    public virtual bool IsDoubleJumpAttackDestroyEnemyBullet => false;
    public virtual GroundAttackHit[] GroundAttackHits => Config.GroundAttackHits;
    public virtual DoubleSceneObject GroundAttackDamageEffect => Config.Effects.GroundAttackDamage;
    public virtual AirAttackHit[] AirAttackHits => Config.AirAttackHits;
    public virtual MoveData AirAttackMove => Config.AirAttackMove;
    public virtual float AirAttackMinHeight => Config.AirAttackMinHeight;
    public virtual float AirAttackMinTime => Config.AirAttackMinTime;
    public virtual Template AirAttackEffectTemplate => Config.Effects.AirAttack;
    /// <summary>
    /// Levels count from 1 and the effects from 0: level 2 takes index 1.
    /// </summary>
    public virtual DoubleSceneObject AirAttackDamageEffectTemplate => Config.Effects.AirAttackDamages.Get(GamePrefs.AirAttackLevel - 1)!;
    public virtual Template AirAttackColliderTemplate => Config.PlayerAirBulletTemplate;
    public virtual MoveData AirBackwardMove => Config.AirBackwardMove;
    public virtual float AirBackwardTime => Config.AirBackwardTime;
    /// <summary>
    /// The level is the enum's number, held within 0 to 2: a saved 3 counts as 2.
    /// </summary>
    public virtual DoubleJumpType DoubleJumpType => (DoubleJumpType)Math.Clamp(GamePrefs.DoubleJumpLevel, 0, 2);
    public virtual DoubleJumpAttackData DoubleJumpAttackData => Config.DoubleJumpAttackData;
    public virtual bool RunEnabled => GamePrefs.RunAttackLevel > 0;
    /// <summary>
    /// One level opens both: 1 lets him run, 2 adds the attack.
    /// </summary>
    public virtual bool RunAttackEnabled => GamePrefs.RunAttackLevel > 1;
    public virtual RunData RunData => Config.RunData;
    public virtual DefendData? DefendData => null;
    public virtual GrabData? GrabData => GamePrefs.HoldThrowLevel > 0 ? Config.GrabData : null;
    public virtual RunAttackDataAdapter? RunAttackDataAdapter => Config.RunAttackDataAdapter;
    public virtual bool IsRunAttackDestroyEnemyBullet => false;
    public virtual bool HoldJumpEnabled => false;
    public virtual bool SmashDownEnabled => false;
    public virtual HeroConfig? HeroConfig => null;
    public virtual bool CanDoSpecialSkill => GamePrefs.SpecialSkillLevel > 0;

    public override bool CanDamagedBy(ObjectType type) => type == ObjectType.Enemy;
    public override bool CanDamagedBy(BulletType type) => type.IsEnemyBullet();
    public override bool CanBeDamagedBy(DamageData3 data) => _agent.CanBeDamagedBy(data);

    // Between it and a foe he leaves it and comes back in every other step: that is one touch.
    public override bool CanBeDamagedByObstacle(ObstacleBehaviour obstacle) => !(Stunning && IsGround && DamageSender == obstacle);

    public override bool Damageable => _agent.Damageable;
    public override bool Fallable => _immortalTime == 0;
    /// <summary>
    /// A box without an Enemy gives null here, and null != true holds, so it stops him unless
    /// CanOverlapEnemy.
    /// </summary>
    public override bool IsStoppedBy(ContactBox enemy) => !CanOverlapEnemy && enemy.Node.Get<Enemy>()?.EnableToOverlap(this) != true;

    public void ShowAnimation(int trigger, bool standing)
    {
        AnimationTrigger = trigger;
        Animator?.Set(TriggerHelper.Standing, standing ? 1 : 0);
    }

    protected override HPComponent BuildHPComponent() => new ExtraHPComponent();

    /// <summary>
    /// Null means that he has no such move, here when the config holds no throw data. Of these
    /// agents only the skill must exist.
    /// </summary>
    protected virtual BaseThrow? CreateThrowAgent() => Config.ThrowData is { } data ? new Throw(data) : null;
    protected virtual HoldAttack? CreateHoldAttackAgent() => null;
    protected virtual HoldJump? CreateHoldJumpAgent() => null;
    protected virtual SmashDown? CreateSmashDownAgent() => null;
    protected virtual BaseSkill CreateSkillAgent() => new Skill(Config);

    protected override void Created()
    {
        base.Created();
        // Made here because OnStart goes through AllAgents to construct them.
        CreateAgents();
    }

    protected override void OnStart()
    {
        _skins = Node.Get<PlayerSkinComponent>();
        _skins?.ResetSkin();
        ConstructBoosters();
        base.OnStart();
        Weight = ConfigWeight;
        (_moveSpeed, _jumpHeight, _jumpSpeed) = (Config.WalkSpeed, Config.JumpHeight, Config.JumpSpeed);
        _moveHelper.Owner = Node;
        ConstructGun();
        ConstructMana();
        ListenToControls();
        _collisionHelper.Construct(this);
        _collisionHelper.OnStart(Platform);
        _collisionHelper.OnLandingPlatform = OnLandingPlatform;
        _collisionHelper.OnForwardPlatform = OnForwardPlatform;
        // The lambdas read _agent when a report comes, so the state of that moment hears of it,
        // not the one at the start.
        _collisionHelper.OnStickPlatform = _ => _agent.OnStickPlatform();
        _collisionHelper.OnOutOfPlatform = _ => LeavePlatform(_agent.OnOutOfPlatform);
        _collisionHelper.OnLostPlatform = _ => LeavePlatform(_agent.OnLostPlatform);
        Grabber?.Construct(this);
        // Each agent needs its owner before OnStand below puts one to work.
        foreach (var agent in AllAgents()) agent.Construct(this);
        InputEnabled = true;
        // Gives him a place to return to before his first landing, if he starts on a static
        // platform.
        SaveGroundInfo();
        OnStand();
        // Comes after the fresh values and the first state, so that nothing set above overwrites
        // what the checkpoint brings.
        if (StageDataManager.GetCurrentCheckpoint() is { } checkpoint) Load(checkpoint);
        MainGameUI.Instance?.ConstructPlayerInfoUI();
    }

    protected override void Destroyed()
    {
        GunController.DestroyGun();
        // The counterpart of ListenToControls in OnStart: a destroyed hero must not go on
        // answering the buttons.
        StopListening();
        base.Destroyed();
    }
}
