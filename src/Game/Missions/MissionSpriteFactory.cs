/*
 * Finds the picture of a mission from its action and target id. The action picks an array in a
 * table that is built once, and the id is the position in it, so both cards show the same sprite.
 */
namespace WildFive;

/// <summary>What a mission looks like.</summary>
public static class MissionSpriteFactory
{
    /// <summary>
    /// Positions must follow the numbers of the target enums: SkillTarget.HoldThrow is 3, and the
    /// fourth skill sprite is Art.MissionHoldThrow. The defeat row takes its portraits from the
    /// enum itself, in the order of its values.
    /// </summary>
    private static readonly Dictionary<MissionAction, Sprite[]> _icons = new()
    {
        [MissionAction.Defeat] = [.. Enum.GetValues<DefeatTarget>().Select(static target => target.ToEnemyType().Row().Portrait)],
        [MissionAction.Collect] = [Art.MissionCoin, Art.MissionHp, Art.MissionMana, Art.StatAmmo, Art.MissionStar, Art.MissionGem],
        [MissionAction.Skill] = [Art.MissionAirAttack, Art.MissionAirAttackDoubleHit, Art.MissionDoubleJumpAttack, Art.MissionHoldThrow,
            Art.MissionSpecialSkill, Art.MissionShoot],
        [MissionAction.Discover] = [Art.MissionSecretArea, Art.MissionSecretItem],
        [MissionAction.Misc] = [Art.MissionRateGame, Art.MissionLike, Art.MissionDailyReward, Art.MissionUpgradeSkill, Art.MissionUseBooster,
            Art.MissionCheckpoint],
    };

    /// <summary>
    /// An action without a row gives null instead of throwing.
    /// </summary>
    public static Sprite? GetIcon(MissionAction action, int targetId) => _icons.GetValueOrDefault(action)?.Get(targetId);

    /// <summary>The same drawing serves both cards.</summary>
    public static Sprite? GetMiniIcon(MissionAction action, int targetId) => GetIcon(action, targetId);
}
