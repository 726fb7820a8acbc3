namespace WildFive;

/// <summary>What the first hero's skills change level by level: when his blows hit, his guns, how far the thrown slide, what the special one costs.</summary>
public sealed record AttackDataConfig
{
    public required GunData[] GunConfigs { get; init; }

    /// <summary>Moments of the blows, by their number. Alike in all combos, but the last blow of one takes longer to follow up.</summary>
    public required BRATime[] AttackTimes { get; init; }
    public float LastReadyTime { get; init; } = 0.3f;
    public float[] ThrowFallSlideDistances { get; init; } = [0, 2 * Configs.TileWidth, 3 * Configs.TileWidth];
    public int[] ManaUses { get; init; } = [12, 12, 12, 12, 12];

    /// <summary>None before the first and after the last level.</summary>
    public GunData? GetGunData(int level) => GunConfigs.ElementAtOrDefault(level - 1);
    public GunData GetGunDataShop(int level) => GetGunData(level) ?? GunConfigs[0];

    /// <summary>The moments of the blows of a combo.</summary>
    /// <param name="level">0 for the saved one.</param>
    public BRATime[] GetAttackDatas(int level)
    {
        var times = AttackTimes[..PlayerBulletConfig.Instance.GetGroundAttackData(level).Length];
        times[^1] = times[^1] with { Ready = LastReadyTime };
        return times;
    }

    /// <summary>One of them, from 1, at the level that the hero page is showing.</summary>
    public BRATime GetHit(int hit) => GetAttackDatas(GamePrefs.PreviewSkillLevel)[hit - 1];

    /// <param name="holdThrowLevel">Below 1 for the saved one.</param>
    public float GetThrowFallSlideDistance(int holdThrowLevel) =>
        ThrowFallSlideDistances[(holdThrowLevel < 1 ? GamePrefs.HoldThrowLevel : holdThrowLevel) - 1];

    /// <summary>At the saved level; nothing before the skill is owned.</summary>
    public int GetManaUseSpecialSkill() => GamePrefs.SpecialSkillLevel > 0 ? ManaUses[GamePrefs.SpecialSkillLevel - 1] : 0;
}
