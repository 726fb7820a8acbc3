/*
 * Builds and keeps the values that a soldier of a given kind, level and difficulty fights with. A
 * request looks in a cache first; on a miss, Make checks the kind and level, takes the base values
 * from Of and scales them into a new record. Of itself starts from one shared set, Common, and
 * overrides what differs for the kind. The results are shared by all who ask for the same
 * combination. Bird values take a shorter way, straight from a list by level.
 */
namespace WildFive;

/// <summary>
/// The values of all soldiers. Each kind is written down once, at its first level and of normal difficulty; levels multiply its health, and
/// a difficulty changes health, pauses and courage.
/// </summary>
public static class ConfigFactory
{
    /// <summary>
    /// Indexed by level - 1, so the level count that PieceKinds gives a soldier must not exceed
    /// this length. A wolf with 56 gets 56, 112 and 196 by level before the difficulty is applied.
    /// </summary>
    private static readonly float[] LevelHealth = [1, 2, 3.5f];
    /// <summary>
    /// Indexed by the numeric value of DifficultType, so the rows must stay in the order of that
    /// enum. Pause multiplies both ends of AttackRate: 2 to 3 becomes 1.4 to 2.1 with 0.7, so a
    /// smaller factor shortens it.
    /// </summary>
    private static readonly (float Health, float Pause)[] Difficulties = [(0.75f, 1.3f), (1, 1), (1.35f, 0.7f)];
    /// <summary>
    /// Holds null as well, for combinations that Make has refused, so these are not worked out
    /// again either.
    /// </summary>
    private static readonly Dictionary<(EnemyType, int, DifficultType), SoldierConfig?> Known = [];

    /// <summary>None for other kinds and levels.</summary>
    public static SoldierConfig? GetSoldierConfig(EnemyType enemyType, int level, DifficultType difficultType)
    {
        var key = (enemyType, level, difficultType);
        // Callers with the same key get the same object, so a change to it reaches every soldier
        // that uses it. Soldier.JumpId relies on this: it stores its result in the config, and the
        // next soldier of that kind finds it there.
        if (!Known.TryGetValue(key, out var config)) Known[key] = config = Make(enemyType, level, difficultType);
        return config;
    }

    /// <summary>
    /// Level 1 is the first entry. ElementAtOrDefault gives the default for an index below 0 or
    /// past the end, where an indexer would throw.
    /// </summary>
    public static BirdConfig? GetBirdConfig(int level) => BirdConfig.All.ElementAtOrDefault(level - 1);

    /// <summary>0 for all but soldiers and birds.</summary>
    public static int GetMaxLevel(EnemyType type) => type == EnemyType.Bird || type.IsSoldier() ? PieceKinds.All[type.ToString().ToLowerInvariant()].Levels : 0;

    /// <summary>
    /// Turns the base values into those of one level and difficulty; null tells the caller that
    /// there is no such soldier.
    /// </summary>
    private static SoldierConfig? Make(EnemyType type, int level, DifficultType difficulty)
    {
        // Must come before the next line: Of throws for a kind without an arm, and both Of and
        // LevelHealth index their arrays with level - 1. The upper limit is read from the
        // PieceKinds entry under the kind's name in lower case.
        if (!type.IsSoldier() || level < 1 || level > GetMaxLevel(type)) return null;
        var (soldier, (health, pause)) = (Of(type, level), Difficulties[(int)difficulty]);
        // The copy leaves the base record as it is. Health is multiplied as a float and cut off
        // only at the end: a wolf of level 2 with factor 1.35 has 56 * 2 * 1.35 = 151.2, so 151.
        // The chance is shifted by a fixed amount on Easy, 70 to 50 or the monkey's 60 to 40, but
        // on Hard it is 100 whatever the kind has.
        return soldier with
        {
            EnemyType = type,
            TotalHP = (int)(soldier.TotalHP * LevelHealth[level - 1] * health),
            AttackRate = new(soldier.AttackRate.Min * pause, soldier.AttackRate.Max * pause),
            ChaseAttackChance = difficulty switch
            {
                DifficultType.Easy => soldier.ChaseAttackChance - 20,
                DifficultType.Hard => 100,
                _ => soldier.ChaseAttackChance,
            },
        };
    }

    /// <summary>
    /// Level only picks the bullets and the item here; health and AttackRate are still unscaled,
    /// and Make does the rest. Each list given to Drop needs one entry per level of the kind:
    /// Drop(2, 5, 10) yields coins of (1, 2), (2, 1) and (2, 2), as kind and count. A new soldier
    /// kind needs an arm here, or the last one throws.
    /// </summary>
    private static SoldierConfig Of(EnemyType type, int level) => type switch
    {
        EnemyType.Wolf => Common with
        {
            TotalHP = 56,
            AttackRange = new(0, 1.5f, 1.6f, 0),
            ChaseParabola = new(3.6f, 3, 3.5f),
            AttackRate = new(1.5f, 2.5f),
            AttackAttackTime = new(0.6f),
            AttackBulletTime = 0.25f,
            AttackBullet = Templates.WolfBlow[level - 1],
            AttackBulletEffect = EnemyEffects.WolfSlash,
            Item = Drop(2, 5, 10)[level - 1],
        },
        EnemyType.Monkey => Common with
        {
            TotalHP = 38,
            AttackRange = new(0, 6.5f, 0.85f, 0),
            IdleDetectRange = MonkeySight,
            PatrolDetectRange = MonkeySight,
            SearchDetectRange = MonkeySight,
            ChaseParabola = new(3.6f, 3, 3),
            ChaseAttackChance = 60,
            AttackType = EnemyAttackType.Prepare,
            AttackRate = new(2, 3),
            AttackAttackTime = new(0.8f),
            AttackBulletTime = 0.3f,
            AttackSoundID = SoundID.MonkeyAttack,
            StunSoundID = SoundID.GunmanStun,
            AttackBullet = Templates.MonkeyShot[level - 1],
            AttackBulletEffect = EnemyEffects.MonkeyThrow,
            PrepareAttackData = new(SoundID.GunmanPrepareAttack),
            Item = Drop(2, 5, 10)[level - 1],
        },
        EnemyType.Puss => Common with
        {
            TotalHP = 96,
            AttackRange = new(0, 4, 1.6f, 0),
            PatrolSpeed = 1.5f,
            ChaseParabola = new(4.5f, 3.3f, 4),
            AttackType = EnemyAttackType.Walk,
            AttackRate = new(1.2f, 2),
            AttackAttackTime = new(0.6f),
            AttackBulletTime = 0.2f,
            AttackBullet = Templates.PussBlow[level - 1],
            AttackBulletEffect = EnemyEffects.PussSlash,
            Item = Drop(5, 10)[level - 1],
            WalkAttackData = new()
            {
                Distance = 0.9f,
                Speed = 4,
                JumpParabola = new(3.6f, 1.8f, 5),
                JumpPrepareTime = new(0.3f, 0.5f),
                JumpRate = new(3, 5),
                JumpBullet = Templates.PussPounce[level - 1],
                JumpBulletEffect = EnemyEffects.PussPounce,
                JumpChance = 50,
            },
        },
        EnemyType.Fox => Common with
        {
            TotalHP = 108,
            AttackRange = new(0, 5, 0.85f, -0.8f), // up to a step and into a pit he can't roll, but jump
            IdleDetectRange = FoxSight,
            PatrolDetectRange = FoxSight,
            SearchDetectRange = FoxSight,
            PatrolSpeed = 1.8f,
            ChaseParabola = new(4.5f, 3.3f, 4.2f),
            AttackType = EnemyAttackType.Roll,
            AttackRate = new(1.2f, 2),
            AttackAttackTime = new(0.6f),
            AttackBulletTime = 0.2f,
            AttackBullet = Templates.FoxBlow[level - 1],
            AttackBulletEffect = EnemyEffects.FoxSlash,
            Item = Drop(10, 15)[level - 1],
            RollAttackData = new()
            {
                PrepareTime = new(0.5f, 0.8f),
                RollDistance = 4.5f,
                RollSpeed = 8,
                RollRate = new(3, 5),
                RollBullet = Templates.FoxRoll[level - 1],
                RollBulletEffect = EnemyEffects.RollDust,
            },
        },
        EnemyType.CrimsonBull => Common with
        {
            TotalHP = 240,
            AttackRange = new(0, 5, 1.9f, 0),
            IdleDetectRange = FoxSight,
            PatrolDetectRange = FoxSight,
            SearchDetectRange = FoxSight,
            ChaseDetectRange = new(10, 10, 3.6f, 7.2f),
            ChaseParabola = new(3.6f, 3, 3),
            ChaseAttackChance = 80,
            AttackType = EnemyAttackType.Walk,
            AttackRate = new(2, 3),
            AttackAttackTime = new(1),
            AttackBulletTime = 0.45f,
            AttackSoundID = SoundID.GunmanAttack,
            AttackBullet = Templates.CrimsonBullBlow[level - 1],
            AttackBulletEffect = EnemyEffects.CrimsonBullSlash,
            Item = Drop(20, 40)[level - 1],
            WalkAttackData = new() { Distance = 0.6f, Speed = 2.5f, DashDistance = 3.6f, DashSpeed = 7, DashRate = new(3, 5), DashChance = 70 },
        },
        _ => throw new NotSupportedException($"{type} has no values here"),
    };

    /// <summary>
    /// Static fields are set in the order of the text, and Common reads Sight while it is being
    /// made, so this line must stay above it. The other two are read only when Of runs.
    /// </summary>
    private static readonly DetectRange Sight = new(6, 2, 2.7f, 6.3f), MonkeySight = new(8, 3, 2.7f, 6.3f), FoxSight = new(7, 2, 2.7f, 6.3f);

    /// <summary>
    /// Has no TotalHP, AttackRange, ChaseParabola, AttackRate, AttackBullet or Item, among others:
    /// each arm of Of must set these itself. A change here reaches every kind that doesn't override
    /// the value.
    /// </summary>
    private static readonly SoldierConfig Common = new()
    {
        IdleDetectRange = Sight,
        IdleStandTime = new(1.5f, 3),
        PatrolDetectRange = Sight,
        PatrolWidth = new(2.7f, 5.4f),
        PatrolSpeed = 1.2f,
        ChaseDetectRange = new(10, 10, 5.4f, 7.2f),
        ChaseAttackChance = 70,
        AttackSoundID = SoundID._SwordsmanAttack,
        StunSoundID = SoundID._SwordsmanStun,
        SearchDetectRange = Sight,
        SearchTime = new(1.5f, 2.5f),
        SearchJokeChance = 30,
        JokeTime = new(1, 2),
        JokeWidth = new(0.9f, 1.8f),
        StunTime = 0.5f,
        StandUpDelayTime = 0.8f,
        FallDownParabola = new(1.8f, 1.2f, 4),
        FallDownSlideDistance = 0.9f,
    };

    // By level, as coins of the fewest pieces.
    private static EnemyItem[] Drop(params int[] coins) => [.. coins.Select(static worth => worth switch
    {
        2 => new EnemyItem(ItemType.Coin, 1, 2),
        5 or 10 or 15 => new EnemyItem(ItemType.Coin, 2, worth / 5),
        _ => new EnemyItem(ItemType.Coin, 3, worth / 20),
    })];
}
