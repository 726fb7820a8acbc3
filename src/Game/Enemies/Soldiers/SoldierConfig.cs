/*
 * Holds the tuning values of a soldier and turns them into behaviour. The Create methods build a
 * new state agent and bind it to its owner through Make; the state then reads its times, distances
 * and templates back from here. The Random properties turn the percent chances into yes or no.
 * Three smaller records carry the values of the attacks that lead up to a blow. The values are
 * fixed once the record is built, except JumpId, which can be filled in later.
 */
using WildFive.SoldierStates;

namespace WildFive;

/// <summary>
/// Normal comes first, so a config that names no attack type gets the plain blow. Prepare matters
/// twice: CreateAttack picks PrepareAttack for it, and Attack.Fire asks for it again before
/// throwing a bomb at a remembered place.
/// </summary>
public enum EnemyAttackType { Normal, Prepare, Walk, Roll }

/// <summary>What a kind of soldier is like at one level and difficulty. Units and seconds; chances in percent.</summary>
public sealed record SoldierConfig
{
    /// <summary>How everybody drops from where he stood.</summary>
    public static readonly Parabola2 FallParabola = new(3, 3, 4);

    public EnemyType EnemyType { get; init; } = EnemyType.None;
    public int TotalHP { get; init; } = 1;
    public int Weight { get; init; } = 1; // only a stronger blow knocks him down
    public AttackRange AttackRange { get; init; } = new();

    public DetectRange IdleDetectRange { get; init; } = new();
    public RangedFloat IdleStandTime { get; init; } = new(1);

    public DetectRange PatrolDetectRange { get; init; } = new();
    public RangedFloat PatrolWidth { get; init; } = new(1);
    public float PatrolSpeed { get; init; } = 1;
    public float PatrolSearchChance { get; init; } = 50;

    public DetectRange ChaseDetectRange { get; init; } = new();
    public Parabola2 ChaseParabola { get; init; } = new();
    public float ChaseJumpChance { get; init; } = 100;
    public float ChaseAttackChance { get; init; } = 100;

    public EnemyAttackType AttackType { get; init; }
    /// <summary>
    /// Drawn anew after a shot. Attack.IsReady stays false until it has run down.
    /// </summary>
    public RangedFloat AttackRate { get; init; } = new(1); // pause between two attacks
    /// <summary>
    /// Length of the whole attack, drawn on entry; when it is over the soldier resets.
    /// </summary>
    public RangedFloat AttackAttackTime { get; init; } = new(1);
    /// <summary>
    /// Counted from the start of the attack, so with 0.1 the blow lands a tenth of a second into
    /// the swing.
    /// </summary>
    public float AttackBulletTime { get; init; } = 0.1f;
    public SoundID AttackSoundID { get; init; } = SoundID.None;
    /// <summary>
    /// When null, the attack still plays its sound and animation and starts its pause, but nothing
    /// is fired.
    /// </summary>
    public Template? AttackBullet { get; init; }
    public Template? AttackBulletEffect { get; init; }
    public PrepareAttackData PrepareAttackData { get; init; } = new();
    public WalkAttackData WalkAttackData { get; init; } = new();
    public RollAttackData RollAttackData { get; init; } = new();

    public DetectRange SearchDetectRange { get; init; } = new();
    public RangedFloat SearchTime { get; init; } = new(1);
    public float SearchJokeChance { get; init; } = 50;

    public RangedFloat JokeTime { get; init; } = new(1);
    public RangedFloat JokeWidth { get; init; } = new(1);
    public float JokeSpeed { get; init; } = 1;
    public float JokeIdleChance { get; init; } = 50;

    public float StunTime { get; init; } = 1;
    public SoundID StunSoundID { get; init; } = SoundID.None;
    public Parabola2 FallDownParabola { get; init; } = new();
    public float FallDownSlideDistance { get; init; } = 1;
    public float FallDownSlideSpeed { get; init; } = 3;
    public float StandUpDelayTime { get; init; } = 1;
    public float ResetAttackChance { get; init; } = 50;
    public EnemyItem Item { get; init; } = EnemyItem.Default;

    /// <summary>Under which his jumps are remembered; found by the first who needs it.</summary>
    public int JumpId { get; set; }

    /// <summary>
    /// Rolls again at each read, so two reads within one decision can disagree. Read it once and
    /// keep the answer. The same goes for the five below.
    /// </summary>
    public bool PatrolRandomSearch => PatrolSearchChance.Random();
    public bool ChaseRandomJump => ChaseJumpChance.Random();
    public bool ChaseRandomAttack => ChaseAttackChance.Random();
    public bool SearchRandomJoke => SearchJokeChance.Random();
    public bool JokeRandomIdle => JokeIdleChance.Random();
    public bool ResetRandomAttack => ResetAttackChance.Random();

    /// <summary>
    /// A state keeps timers and flags of its one owner, so each call builds a new agent and none is
    /// shared between soldiers.
    /// </summary>
    public Agent CreateIdle(Soldier owner) => Make(new Idle(), owner);
    public Agent CreatePatrol(Soldier owner) => Make(new Patrol(), owner);
    public Agent CreateChase(Soldier owner) => Make(new Chase(), owner);
    public Agent CreateSearch(Soldier owner) => Make(new Search(), owner);
    public Agent CreateJoke(Soldier owner) => Make(new Joke(), owner);
    public Agent CreateStun(Soldier owner) => Make(new Stun(), owner);
    public Agent CreateFall(Soldier owner) => Make(new Fall(), owner);
    public Agent CreateFallDown(Soldier owner) => Make(new FallDown(), owner);
    public Agent CreateStandUp(Soldier owner) => Make(new StandUp(), owner);
    public Agent CreateDie(Soldier owner) => Make(new Die(), owner);
    public Agent CreateGrabbed(Soldier owner) => Make(new Grabbed(), owner);
    public Agent CreateThrowed(Soldier owner) => Make(new Throwed(), owner);
    /// <summary>
    /// Returns the concrete type, because BurnTime has to be set on it before the state is entered.
    /// </summary>
    public Burned CreateBurned(Soldier owner) => Make(new Burned(), owner);

    /// <summary>The blow itself, which the other attacks lead up to.</summary>
    public Attack CreateNormalAttack(Soldier owner) => Make(new Attack(), owner);

    /// <summary>
    /// Normal falls through to the default arm. The other three build their own blow with
    /// CreateNormalAttack, so the attack values above apply to them as well.
    /// </summary>
    public Agent CreateAttack(Soldier owner) => AttackType switch
    {
        EnemyAttackType.Prepare => Make(new PrepareAttack(), owner),
        EnemyAttackType.Walk => Make(new WalkAttack(), owner),
        EnemyAttackType.Roll => Make(new RollAttack(), owner),
        _ => CreateNormalAttack(owner),
    };

    /// <summary>
    /// Generic so that the concrete type survives for CreateBurned and CreateNormalAttack.
    /// </summary>
    private static T Make<T>(T agent, Soldier owner) where T : Agent
    {
        // Binds the owner before the agent is handed out, since states use Owner as soon as they
        // are entered.
        agent.Construct(owner);
        return agent;
    }
}

/// <summary>An attack that begins with a sign.</summary>
public sealed record PrepareAttackData(SoundID SoundID = SoundID.None, float AttackChance = 50);

/// <summary>An attack that goes to the hero: on foot, in a dash or with a jump.</summary>
public sealed record WalkAttackData
{
    public SoundID SoundID { get; init; } = SoundID.None;
    public float Distance { get; init; } = 1; // reach before the body
    public float Speed { get; init; } = 1;

    /// <summary>
    /// Needed in full: WalkAttack.CanDash refuses when the platform ends sooner.
    /// </summary>
    public float DashDistance { get; init; } = 3 * Configs.TileWidth;
    public float DashSpeed { get; init; } = 5;
    /// <summary>
    /// Drawn when the dash starts, not when it ends.
    /// </summary>
    public RangedFloat DashRate { get; init; } = new(1);
    public float DashChance { get; init; }

    public Parabola2 JumpParabola { get; init; } = new();
    /// <summary>
    /// A drawn time of zero or less means he jumps at once, without the crouch.
    /// </summary>
    public RangedFloat JumpPrepareTime { get; init; }
    public RangedFloat JumpRate { get; init; } = new(1);
    /// <summary>
    /// Not spawned: Strike reads the box, damage and force from its prototype while he is in the
    /// air.
    /// </summary>
    public Template? JumpBullet { get; init; }
    public Template? JumpBulletEffect { get; init; }
    public float JumpChance { get; init; }
}

/// <summary>An attack that rolls over the hero.</summary>
public sealed record RollAttackData
{
    public float AttackDistance { get; init; } = Configs.TileWidth; // reach before the body
    public RangedFloat PrepareTime { get; init; }
    /// <summary>
    /// An upper limit. With three tiles set and two left to the border, he rolls two.
    /// </summary>
    public float RollDistance { get; init; } = 3 * Configs.TileWidth;
    public float RollSpeed { get; init; } = 5;
    /// <summary>
    /// Drawn at the start of a roll, and once before the first, so he does not begin with a roll
    /// ready.
    /// </summary>
    public RangedFloat RollRate { get; init; } = new(1);
    public Template? RollBullet { get; init; }
    public Template? RollBulletEffect { get; init; }
}
