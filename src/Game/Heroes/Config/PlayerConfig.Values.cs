/*
 * Fills in the first hero's moments, areas, sounds and effects, while numbers not set here keep
 * their defaults. The lists for a combo run parallel, because PlayerConfig takes the moment, area
 * and sound of a blow by one index. Shorter combos use only the first entries. The dash curve is
 * public because HeroConfig gives it to the other heroes too.
 */
namespace WildFive;

public sealed partial record PlayerConfig : IPackaged<PlayerConfig>
{
    public static string Folder => "Configs";

    /// <summary>Quick at first.</summary>
    public static AnimationCurveData DashCurve { get; } = new(3 * Configs.TileWidth, 0.45f) { Curve = Curve.Straight((0, 0), (0.4f, 0.65f), (1, 1)) };

    /// <summary>
    /// Damage stays 0 here; GetRunAttackDataAdapter applies PCInfo.Damage through Of when the dash
    /// is asked for.
    /// </summary>
    private static RunAttackData Dash => new()
    {
        MoveCurve = DashCurve,
        Bullet = Templates.DashFeeler,
        BulletStartTime = 0.05f,
        BulletEndTime = 0.4f,
        AttackSound = Sounds.AlexDash,
    };

    /// <summary>
    /// RunAttackDatas begins at level 2, since level 1 only runs: level 2 takes the plain dash,
    /// level 3 the one with factor 1.5. JumpSpeed is also the speed of falling, through FallSpeed.
    /// </summary>
    public static PlayerConfig Values => new()
    {
        JumpSpeed = 3.7f, // a jump of three quarters of a second: 4 tiles far when walking
        AttackConfig = new()
        {
            AttackTimes =
            [
                new(Bullet: 0.1f, Ready: 0.25f, Attack: 0.45f),
                new(Bullet: 0.1f, Ready: 0.25f, Attack: 0.45f),
                new(Bullet: 0.15f, Ready: 0.25f, Attack: 0.6f),
                new(Bullet: 0.1f, Ready: 0.25f, Attack: 0.6f),
                new(Bullet: 0.15f, Ready: 0.3f, Attack: 0.6f),
            ],
            GunConfigs = Guns.Alex,
        },
        RunAttackDatas = [Dash, Dash with { DamageFactor = 1.5f }],

        GroundBullets = [Templates.Blow1, Templates.Blow1, Templates.Blow1, Templates.Blow1, Templates.LastBlow],
        PlayerAirBulletTemplate = Templates.DiveFeeler,
        AirBullets = [Templates.Dive, Templates.Dive],
        DoubleJumpBulletTemplate = Templates.Whirl,
        ReviveBulletTemplate = Templates.ReviveBlast,

        GroundAttackSounds = [Sounds._GroundAttackHit1, Sounds._GroundAttackHit2, Sounds._GroundAttackHit3, Sounds._GroundAttackHit4, Sounds._GroundAttackHit5],
        AirAttackSounds = [Sounds.PlayerAirAttack, Sounds.PlayerAirAttack],
        DoubleJumpAttackSound = Sounds.AlexSpin,

        RunData = new() { DustEffect = Templates.RunDust, GunDustEffect = Templates.GunDust, WindEffect = Templates.RunWind },
        ReviveEffectTemplate = Templates.ReviveLight,
        AttackDamageTemplate = PlayerEffectConfig.FireHit,
    };
}
