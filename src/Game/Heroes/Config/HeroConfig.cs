/*
 * Describes a hero whose strength does not depend on the player's progress, and turns his settings
 * into the hit records of his moves. Of picks the hero by player type. Damage is the base: combo
 * and dives multiply it by the factors that PlayerBulletConfig holds for the highest level, and
 * the moments of the combo come from PlayerConfig, while sounds and effects are the hero's own.
 * Hits, double jump and dash are built at the first read and then kept, so Damage, Effects and the
 * sounds must be final by then; a copy made with "with" after that read carries the kept values
 * along.
 */
using System.Numerics;

namespace WildFive;

/// <summary>What one of the other heroes can do: everything, from the beginning, with his own strength.</summary>
public abstract record HeroConfig
{
    /// <summary>None for the first hero, who grows with the player.</summary>
    public static HeroConfig? Of(PlayerType type) => type switch
    {
        PlayerType.Clex => ClexConfig.Values,
        PlayerType.Dlex => DlexConfig.Values,
        PlayerType.Elex => ElexConfig.Values,
        PlayerType.Flex => FlexConfig.Values,
        _ => null,
    };

    public int Hp { get; init; } = 36;
    public int Mana { get; init; } = 42;
    public int SkillMana { get; init; } = 12;
    public int Weight { get; init; } = 10;
    /// <summary>
    /// Factors are applied to this and the fraction is cut off: 36 at a factor of 1.2 is 43.2 and
    /// becomes 43.
    /// </summary>
    public int Damage { get; init; } = 36;
    public Vector2 ShadowScale { get; init; } = Vector2.One;

    // How he is announced
    public string Title => GetType().Name[..^"Config".Length].ToUpperInvariant();
    public string TitleUnlocked => "UNLOCKED!";
    public required Sprite BGCloth { get; init; }
    public Colour BGColor { get; init; } = Engine.Colour.White;
    public Sprite BGIcon { get; init; } = Art.FxPaw;
    public Colour BGIconColor { get; init; } = new(1, 1, 1, 0.12f);

    /// <summary>His slashes and hits in his colour.</summary>
    public required PlayerEffectConfig Effects { get; init; }
    /// <summary>
    /// One for each blow of the combo, in order. Its length also decides which blow gets the Last
    /// area, so it must match the number of blows.
    /// </summary>
    public required Sound[] GroundAttackSounds { get; init; }

    /// <summary>The areas that his blows hit.</summary>
    public (Template Usual, Template Last) GroundBlows { get; init; } = (Templates.Blow1, Templates.LastBlow);

    /// <summary>Of dive, dash and double jump.</summary>
    public required Sound SpinSound { get; init; }

    [InspectorLine] public MoveData AirAttackMove { get; init; } = new(40, 10, 0.3f);
    public float AirAttackMinHeight { get; init; } = 0.9f;
    public float AirAttackMinTime { get; init; } = 0.25f;
    public Template AirAttackCollider { get; init; } = Templates.DiveFeeler;
    public MoveData AirBackwardMove { get; init; } = new(15, 10, -0.8f);
    public float AirBackwardTime { get; init; } = 0.25f;
    [InspectorLine] public GrabData GrabData { get; init; } = new();
    /// <summary>
    /// Read from PlayerConfig, not set for each hero, so a change there reaches them all.
    /// </summary>
    public RunData RunData => PlayerConfig.Instance.RunData;
    public DefendData? DefendData { get; init; }
    public required GunData GunData { get; init; }
    /// <summary>
    /// If set, the dash looks for a victim at 0.1 s and begins to hit at 0.15 s instead of 0.05 s.
    /// Null puts the search at -1, which means never.
    /// </summary>
    public SmashDownData? SmashDownData { get; init; }

    /// <summary>
    /// Blow i takes entry i of the times, effects and sounds, so each of those lists needs at least
    /// as many entries as the combo has blows. A last blow with factor 2 does 80 for a hero with
    /// 40.
    /// </summary>
    public GroundAttackHit[] GroundAttackHits => field ??= [.. PlayerBulletConfig.Instance.GetGroundAttackData(Configs.GroundAttackMaxLevel)
        .Select((blow, i) => new GroundAttackHit(
        PlayerConfig.Instance.AttackConfig.AttackTimes[i],
        i == GroundAttackSounds.Length - 1 ? GroundBlows.Last : GroundBlows.Usual,
        blow.GetDamage(Damage), blow.Force, Effects.GroundAttacks[i], GroundAttackSounds[i]))];

    public float[] GroundAttackReadyTimes => [.. GroundAttackHits.Select(static hit => hit.Time.Ready)];
    public float[] GroundAttackBulletTimes => [.. GroundAttackHits.Select(static hit => hit.Time.Bullet)];

    /// <summary>
    /// From level 3 on the table gives two dives, with factors 1.5 and 2: 60 and 80 for a hero with
    /// 40. They share one area and one sound.
    /// </summary>
    public AirAttackHit[] AirAttackHits => field ??= [.. PlayerBulletConfig.Instance.GetAirAttackData(Configs.AirAttackMaxLevel)
        .Select(dive => new AirAttackHit(Templates.Dive, dive.GetDamage(Damage), dive.Force, SpinSound))];
    /// <summary>
    /// Uses no level table: the damage is twice the hero's, and the blows run from 0.1 s to 0.6 s.
    /// </summary>
    public DoubleJumpAttackData DoubleJumpAttackData => field ??= new(Templates.Whirl, 2 * Damage, 5, 0.1f, 0.5f, Effects.DoubleJumpAttack, SpinSound);

    /// <summary>Whoever smashes people down seizes the first one before the dash can knock him away.</summary>
    public RunAttackDataAdapter RunAttackDataAdapter => field ??= new(
        new RunAttackData
        {
            Bullet = Templates.DashFeeler,
            MoveCurve = PlayerConfig.DashCurve,
            BulletStartTime = SmashDownData == null ? 0.05f : 0.15f,
            BulletEndTime = 0.4f,
            AttackSound = SpinSound,
            SmashDownTime = SmashDownData == null ? -1 : 0.1f,
            SmashDownData = SmashDownData,
        }.Of(Damage),
        Effects.RunAttacks[0], Effects.AirAttackDamages[^1].Last);

    /// <summary>For the hero's page.</summary>
    public virtual int ThrowDamage => 3 * Damage;

    /// <summary>
    /// ThrowDamage is virtual, so a hero who overrides it changes this throw too. The thrown enemy
    /// takes that damage, while those he hits take only the plain Damage with a weak knock.
    /// </summary>
    protected ThrowDataAdapter MakeThrow(int rollCount = 1) => new(new ThrowData(Sounds.PlayerThrow))
    {
        FallSlideDistance = 3 * Configs.TileWidth,
        RollCount = rollCount,
        Damage = ThrowDamage,
        Force = 99,
        BulletDamage = Damage,
        BulletForce = 2,
        AttackEffectTemplate = Effects.ThrowAttacks[0],
        DamageEffectTemplate = Effects.AirAttackDamages[^1].Last.At(0.45f, 0.65f), // on his body, not at his feet
        BulletDamageEffectTemplate = Effects.GroundAttackDamage.First,
    };
}
