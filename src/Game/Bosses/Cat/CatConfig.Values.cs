/*
 * Holds the numbers with which the cat is really played, in place of the defaults of the record.
 * Values puts them together, with small helpers for what repeats: Diving follows each attack with
 * a smash, Call fills in what both summonings share, and Sweep describes a gun flight from 15.5
 * units left of the middle to 15.5 right, diving from height 7 to 2.5. What is not set here keeps
 * its default, such as the arena width of 15 or the blast radius of 0 for gun bullets, which then
 * hurt only by a direct hit.
 */
using System.Numerics;

namespace WildFive;

public sealed partial record CatConfig
{
    /// <summary>
    /// Also sets how long the stars of CatStun play, so they last as long as she lies on the
    /// ground.
    /// </summary>
    internal const float StunDuration = 3;

    /// <summary>
    /// CatSmash and CatCan carry their own damage of 8 and do not follow a change made here. Half
    /// of it, 4, goes to each gun bullet.
    /// </summary>
    private const int Damage = 8, Knock = Templates.Knock;

    /// <summary>
    /// Makes a new record with new arrays at each read, so keep the one you got. Phase 1 becomes
    /// six actions: rocket, smash, summon, smash, bombs, smash, with 0.6 s before each.
    /// </summary>
    public static CatConfig Values => new()
    {
        StartLeft = false,
        TotalHP = 1500,
        Phase2HealthTrigger = 66,
        Phase3HealthTrigger = 33,
        HitEffect = Templates.CatHit,
        Phase2Effect = Templates.CatSmoke,
        Phase3Effect = Templates.CatFire,
        Phase2BeginEffect = Templates.CatBlast,
        Phase3BeginEffect = Templates.CatBlast,
        Phase1Actions = Diving(0.6f, CatAction.ShootRocket, CatAction.Summon, CatAction.Bombing),
        Phase2Actions = Diving(0.4f, CatAction.Bombing, CatAction.AutoGun, CatAction.ShootRocket, CatAction.Summon),
        Phase3Actions = Diving(0.3f, CatAction.AutoGun, CatAction.Bombing, CatAction.ShootRocket),

        SummonBullet = Templates.CatCan,
        P1Summon = Call([-3, 3], new(1, EnemyType.Wolf, 2, DifficultType.Normal), new(1, EnemyType.Monkey, 2, DifficultType.Normal)),
        P2Summon = Call([-4, 0, 4], new(2, EnemyType.Wolf, 2, DifficultType.Normal), new(1, EnemyType.Monkey, 2, DifficultType.Normal)),

        RocketInitLength = 1,
        RocketBezierControlPoint = new(3, 1, 0),
        RocketTemplate = Templates.CatRocket,
        RocketAimTemplate = Templates.CatAim,
        RocketShootEffect = Templates.CatRocketSmoke,
        RocketSpeed = 8,
        RocketDamage = Damage,
        RocketForce = Knock,
        RocketDamageRadius = 1,
        P1ShootRocket = new(3, 1),
        P2ShootRocket = new(4, 0.8f),

        BombTemplate = Templates.CatBomb,
        BombFallSpeed = 7,
        BombDamage = Damage,
        BombForce = Knock,
        BombDamageRadius = 1,
        P2Bombing = new(6, 9, 1.5f, 15.7f),
        P3Bombing = new(7, 10, 1.2f, 16),

        AutoBulletTemplate = Templates.CatBullet,
        AutoBulletDamage = Damage / 2,
        AutoBulletForce = 1,
        AutoBulletSpeed = 9,
        P2AutoGun = Sweep(0.22f, 3.1f),
        P3AutoGun = Sweep(0.18f, 2.7f),

        SmashDownDetectRange = new(-0.5f, 1, 0, 8),
        SmashDownBullet = Templates.CatSmash,
        SmashDownFallEffect = Templates.CatWind,
        SmashDownEffect = Templates.CatSlam,
        SmashDownStunEffect = Templates.CatStun,
        P3SmashDown = new(5, 0.55f, 45, StunDuration),

        DieEffect = Templates.CatBurst,
        DieTemplate = Templates.CatRuin,
        DieTotalDuration = 0.5f,
    };

    // After each attack she comes down, or the hero could not reach her.
    private static PhaseAction[] Diving(float delay, params CatAction[] attacks) =>
    [
        .. attacks.SelectMany(attack => new PhaseAction[] { new(delay, attack), new(delay, CatAction.SmashDown) }),
    ];

    /// <summary>
    /// The places are distances from the middle and must rise from left to right. At speed 8, the 6
    /// units between -3 and 3 take 0.75 s.
    /// </summary>
    private static SummonConfig Call(float[] places, params EnemySpawnInfo[] minions) =>
        new()
        {
            SummonLaserEffect = Templates.CatBeam,
            SummonBottomEffect = Templates.CatGlow,
            MaxSummon = 1,
            MoveSpeed = 8,
            SpawnPoints = places,
            SpawnInfos = minions,
        };

    // From beyond one end of the picture to beyond the other. She dives only where she is seen, and so low that a jump reaches her.
    private static AutoGunConfig Sweep(float rate, float duration) => new()
    {
        FlyStartPos = new(-15.5f, 7, 0),
        FireRate = rate,
        FlyXRange = 31,
        FlyYRange = 4.5f,
        FlyDuration = duration,
        FlyCurve = new(new(0.3f, 1), new(0.45f, 0), new(0.55f, 0), new(0.7f, 1)),
    };
}
