/*
 * Keeps the damage factors and knocks of the first hero's blows, mostly by skill level, and
 * multiplies the factors by PCInfo.Damage when asked. GetDamage and GetForce go through Find,
 * which gives null where a blow has no entry, and each then chooses its own fallback. The methods
 * ending in Data hand out the entries unscaled, so that HeroConfig can apply another hero's damage
 * to them. Levels count from 1 and arrays from 0, hence the - 1 in the lookups. Values fills the
 * tables.
 */
namespace WildFive;

/// <summary>The kinds of blows of the first hero.</summary>
public enum PlayerBulletType
{
    /// <summary>
    /// The five ground attacks must stay adjacent and in order, because Find subtracts the first to
    /// get the index of the blow: GroundAttack3 gives 2.
    /// </summary>
    None, GroundAttack1, GroundAttack2, GroundAttack3, GroundAttack4, GroundAttack5, HoldAndThrow, AirAttack, AirAttack2, DoubleJump, SpecialSkill,
}

/// <summary>How hard the first hero hits at each level of each skill.</summary>
public sealed partial record PlayerBulletConfig : SingletonAsset<PlayerBulletConfig>
{
    private const int SpecialForce = 1000;

    /// <summary>A combo for each level of the ground attack.</summary>
    public required BulletData[][] GroundAttacks { get; init; }

    /// <summary>Three levels, and the second dive of the last.</summary>
    public required BulletData[] AirAttacks { get; init; }
    public required BulletData[] DoubleJumps { get; init; }
    public required BulletData[] SpecialSkills { get; init; }
    public required BulletData[] HoldThrows { get; init; }

    /// <summary>What a thrown enemy does to others.</summary>
    public required BulletData[] HoldThrowBullets { get; init; }
    public required BulletData Revive { get; init; }

    /// <param name="level">0 for the saved one.</param>
    public int GetDamage(PlayerBulletType type, int level = 0) => Find(type, level) switch
    {
        { } data => data.GetDamage(PCInfo.Damage),
        null => type switch
        {
            PlayerBulletType.None => 1,
            PlayerBulletType.HoldAndThrow or PlayerBulletType.DoubleJump or PlayerBulletType.SpecialSkill => 0, // not owned yet
            _ => PCInfo.Damage,
        },
    };

    /// <summary>
    /// The special skill knocks with 1000 whatever its table says, even before it is owned. Other
    /// blows use the saved level and fall back to 1.
    /// </summary>
    public int GetForce(PlayerBulletType type) => type == PlayerBulletType.SpecialSkill ? SpecialForce : Find(type, 0)?.Force ?? 1;

    /// <summary>
    /// Heroes with fixed strength pass the highest level here, so that their combo does not depend
    /// on the saved one.
    /// </summary>
    public BulletData[] GetGroundAttackData(int level) => GroundAttacks.Get((level == 0 ? GamePrefs.GroundAttackLevel : level) - 1)!;

    /// <summary>
    /// The length of the result is the number of dives. Unlike in the ground version, 0 means the
    /// first level here, not the saved one.
    /// </summary>
    public BulletData[] GetAirAttackData(int level) => level switch
    {
        <= 1 => [AirAttacks[0]],
        2 => [AirAttacks[1]],
        _ => [AirAttacks[2], AirAttacks[3]],
    };

    /// <summary>
    /// The level must be an owned one, from 1, as 0 would ask for index -1. PlayerConfig.ThrowData
    /// returns null before it gets that far.
    /// </summary>
    public BulletData GetHoldThrowData(int level) => HoldThrows.Get(level - 1)!;
    public BulletData GetSpecialAttackData(int level) => SpecialSkills.Get(level - 1)!;
    public BulletData GetDoubleJumpAttackData(int level) => DoubleJumps.Get(level - 1)!;

    /// <summary>
    /// Needs a saved throw level of at least 1. At level 2 with a damage of 40, the thrown enemy
    /// takes 100 and those he hits take 60.
    /// </summary>
    public void GetHoldThrowDamage(out int damage, out int force, out int bulletDamage, out int bulletForce)
    {
        var (hit, bullet) = (GetHoldThrowData(GamePrefs.HoldThrowLevel), HoldThrowBullets.Get(GamePrefs.HoldThrowLevel - 1)!);
        (damage, force, bulletDamage, bulletForce) = (hit.GetDamage(PCInfo.Damage), hit.Force, bullet.GetDamage(PCInfo.Damage), bullet.Force);
    }

    public void GetReviveBullet(out int damage, out int force) => (damage, force) = (Revive.GetDamage(PCInfo.Damage), Revive.Force);

    /// <summary>Of a whole combo.</summary>
    public int GetDamageByTotalHitGA(int level) => (int)GetGroundAttackData(level).Sum(static hit => hit.DamageFactor * PCInfo.Damage);

    /// <summary>
    /// Ground blows ignore the level given and look in the saved combo. In the three blows of level
    /// 1, GroundAttack4 finds nothing, and GetDamage then gives the plain PCInfo.Damage. AirAttack
    /// indexes directly, so its level must come out as 1 or more.
    /// </summary>
    private BulletData? Find(PlayerBulletType type, int level) => type switch
    {
        >= PlayerBulletType.GroundAttack1 and <= PlayerBulletType.GroundAttack5 =>
            GetGroundAttackData(0).ElementAtOrDefault(type - PlayerBulletType.GroundAttack1),
        PlayerBulletType.HoldAndThrow => Owned(HoldThrows, level, GamePrefs.HoldThrowLevel),
        PlayerBulletType.DoubleJump => Owned(DoubleJumps, level, GamePrefs.DoubleJumpLevel),
        PlayerBulletType.SpecialSkill => Owned(SpecialSkills, level, GamePrefs.SpecialSkillLevel),
        PlayerBulletType.AirAttack => AirAttacks[(level == 0 ? GamePrefs.AirAttackLevel : level) - 1],
        PlayerBulletType.AirAttack2 => AirAttacks[3],
        _ => null,
    };

    /// <summary>
    /// Level 0 is replaced by the saved level; if that is 0 too, the skill is not owned and the
    /// result is null, which GetDamage turns into 0.
    /// </summary>
    private static BulletData? Owned(BulletData[] levels, int level, int saved) =>
        (level == 0 ? saved : level) is > 0 and var owned ? levels.Get(owned - 1) : null;
}

public sealed partial record PlayerBulletConfig : IPackaged<PlayerBulletConfig>
{
    private const int LastForce = 12, ThrowForce = 99;

    public static string Folder => "Configs";

    /// <summary>
    /// The combos have 3, 4, 4, 5 and 5 blows. None may be longer than the lists of moments, areas
    /// and sounds in PlayerConfig, which hold five. HoldThrows and HoldThrowBullets are read with
    /// the same level and must stay equally long.
    /// </summary>
    public static PlayerBulletConfig Values => new()
    {
        GroundAttacks =
        [
            Combo(1, 1, 1.5f),
            Combo(1, 1, 1.1f, 1.6f),
            Combo(1.1f, 1.1f, 1.2f, 1.7f),
            Combo(1.1f, 1.1f, 1.2f, 1.2f, 1.8f),
            Combo(1.2f, 1.2f, 1.3f, 1.3f, 2),
        ],
        AirAttacks = [new(1.2f, 1), new(1.5f, 5), new(1.5f, 1), new(2, 12)], // who still has a dive left keeps the foe on his feet
        DoubleJumps = [new(0, 0), new(2, 5), new(3, 5)], // at first it only lifts him
        SpecialSkills = [new(3), new(3.5f), new(4), new(4.5f), new(6)],
        HoldThrows = [new(2, ThrowForce), new(2.5f, ThrowForce), new(3, ThrowForce)],
        HoldThrowBullets = [new(1, 2), new(1.5f, 5), new(2, 12)],
        Revive = new(3, ThrowForce),
    };

    // Only the last blow knocks down.
    private static BulletData[] Combo(params float[] factors) =>
    [
        .. factors.Select((factor, i) => new BulletData(factor, i == factors.Length - 1 ? LastForce : 1)),
    ];
}
