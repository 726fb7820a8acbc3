/*
 * Turns stored numbers into mission targets, and targets into the game's own types and the words
 * shown to the player. Numbers out of range are pulled to the nearest target, whereas undefined
 * targets give None or a null name.
 */
namespace WildFive;

/// <summary>What missions ask for, and what they call it.</summary>
public static class Targets
{
    public static DefeatTarget ToDefeatTarget(this int value) => ToTarget<DefeatTarget>(value);
    public static CollectionTarget ToCollectionTarget(this int value) => ToTarget<CollectionTarget>(value);
    public static SkillTarget ToSkillTarget(this int value) => ToTarget<SkillTarget>(value);
    public static DiscoveryTarget ToDiscoveryTarget(this int value) => ToTarget<DiscoveryTarget>(value);
    public static MiscTarget ToMiscTarget(this int value) => ToTarget<MiscTarget>(value);

    /// <summary>
    /// Matches by name, so a defeat target needs an enemy type spelled the same. IsDefined is
    /// needed because an undefined value such as 99 becomes the text "99", which TryParse accepts
    /// as a number.
    /// </summary>
    public static EnemyType ToEnemyType(this DefeatTarget target) =>
        Enum.TryParse<EnemyType>($"{target}", out var type) && Enum.IsDefined(target) ? type : EnemyType.None;

    public static ItemType ToItemType(this CollectionTarget target) => target switch
    {
        CollectionTarget.Coin => ItemType.Coin,
        CollectionTarget.Hp => ItemType.Hp,
        CollectionTarget.Mana => ItemType.Mana,
        CollectionTarget.Gun => ItemType.Gun,
        CollectionTarget.Gem => ItemType.Gem,
        _ => ItemType.None,
    };

    /// <summary>
    /// Both air attacks belong to one skill, so the way back from a skill to a target is not
    /// unique.
    /// </summary>
    public static SkillType ToSkillType(this SkillTarget target) => target switch
    {
        SkillTarget.AirAttack or SkillTarget.AirAttackDoubleHit => SkillType.AirAttack,
        SkillTarget.DoubleJumpAttack => SkillType.DoubleJump,
        SkillTarget.HoldThrow => SkillType.HoldThrow,
        SkillTarget.SpecialSkill => SkillType.SpecialSkill,
        SkillTarget.Shoot => SkillType.Shooting,
        _ => SkillType.None,
    };

    /// <summary>
    /// Counts of 1 and below, 0 included, give the singular. With 2, Fox becomes "foxes" and Wolf
    /// "wolves"; a new target with an irregular plural needs its own case.
    /// </summary>
    public static string? GetName(this DefeatTarget target, int count)
    {
        if (!Enum.IsDefined(target)) return null;
        var one = target.ToString().ToDisplayName().ToLowerInvariant();
        return count <= 1 ? one : target switch
        {
            DefeatTarget.Wolf => "wolves",
            DefeatTarget.Puss or DefeatTarget.Fox => one + "es",
            _ => one + "s",
        };
    }

    /// <summary>
    /// Only adds an "s" above 1: Gem gives "gem" for 1 and "gems" for 2.
    /// </summary>
    public static string? GetName(this CollectionTarget target, int count) =>
        !Enum.IsDefined(target) ? null : target.ToString().ToLowerInvariant() + (count > 1 ? "s" : "");

    public static string? GetName(this SkillTarget target) => target switch
    {
        SkillTarget.AirAttack => "Kick down",
        SkillTarget.AirAttackDoubleHit => "Kick down multi hit",
        SkillTarget.DoubleJumpAttack => "Kick up",
        SkillTarget.HoldThrow => "Grab n' throw",
        SkillTarget.SpecialSkill => "Ultimate power",
        SkillTarget.Shoot => "Shoot",
        _ => null,
    };

    public static string? GetName(this DiscoveryTarget target) => target switch
    {
        DiscoveryTarget.SecretArea => "secret area",
        DiscoveryTarget.SecretItem => "secret item",
        _ => null,
    };

    /// <summary>
    /// The value is a position among the enum's sorted values, which equals the member's number
    /// only while they run from 0 without gaps. For the six skill targets, -1 gives AirAttack and 9
    /// gives Shoot.
    /// </summary>
    private static T ToTarget<T>(int value) where T : struct, Enum
    {
        var targets = Enum.GetValues<T>();
        return targets[Math.Clamp(value, 0, targets.Length - 1)];
    }
}
