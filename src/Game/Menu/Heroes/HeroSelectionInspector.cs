/*
 * Turns the hero, skill or costume that is looked at into a short list of stat rows. The Inspect
 * methods clear the list, pick a source for the figures and end in NewRow, which takes a view from
 * the pool and gives it the next index. Heroes with a HeroConfig have fixed figures; without one
 * they are worked out from the player's level, skill levels and costumes, and the rows can carry a
 * gain. When the menu loses focus, the list returns to the hero on show.
 */
namespace WildFive;

/// <summary>The numbers below the hero: of himself, of a skill at some level, or of a costume that he tries on.</summary>
public sealed class HeroSelectionInspector(Widget statsRoot, HeroSelectionSelectHero selectHero) : Component
{
    /// <summary>Of the special skill; the last level clears the screen.</summary>
    public static readonly int[] SpecialSkillCombo = [1, 2, 3, 4, 1];

    private const string On = "On", Off = "Off", Clear = "Clear";

    /// <summary>
    /// Runs parallel to the stats array in ShowCostume and to InOrder of a costume's bonuses: one
    /// index must mean the same stat in all three, or a bonus lands in the wrong row.
    /// </summary>
    private static readonly ShopInspectorStatsType[] _costumeRows = [ShopInspectorStatsType.HP, ShopInspectorStatsType.Mana,
        ShopInspectorStatsType.Damage, ShopInspectorStatsType.Critical, ShopInspectorStatsType.GunDamage, ShopInspectorStatsType.Ammo];

    private static PlayerBulletConfig Blows => PlayerBulletConfig.Instance;
    private static CostumeComboItemData Hat => Costume(GamePrefs.PlayerHatIndex);
    private static CostumeComboItemData Shirt => Costume(GamePrefs.PlayerShirtIndex);

    private readonly BasePool _inspectorStatsPool = new(Templates.ShopInspectorStats);
    private int _rows; // in use

    public void InspectCharacter(PlayerType type)
    {
        // Without a config the figures depend on the player's progress, so they are built from his
        // level and the worn hat and shirt, with nothing tried on.
        if (HeroConfig.Of(type) is not { } hero)
        {
            ShowCostume([Hat.HatBonusData, Shirt.ShirtBonusData], []);
            return;
        }
        ClearRows();
        Row(ShopInspectorStatsType.HP, hero.Hp);
        Row(ShopInspectorStatsType.Mana, hero.Mana);
        Row(ShopInspectorStatsType.Damage, hero.GroundAttackHits[0].Damage);
        // The last blow of the ground combo serves as the critical figure. This and the row above
        // need at least one hit in the array.
        Row(ShopInspectorStatsType.Critical, hero.GroundAttackHits[^1].Damage);
        Row(ShopInspectorStatsType.GunDamage, BulletOf(hero.GunData)?.Damage ?? 0);
        Row(ShopInspectorStatsType.Ammo, hero.GunData.Ammo);
    }

    public void OnSelectCostume(HeroSelectionCostumeManager.Type kind, int comboID)
    {
        // Whatever is neither hat nor shirt is treated as a whole combo.
        if (kind == HeroSelectionCostumeManager.Type.Hat) InspectCostumeHat(comboID);
        else if (kind == HeroSelectionCostumeManager.Type.Shirt) InspectCostumeShirt(comboID);
        else InspectCostumeCombo(comboID);
    }

    // The slot that is tried on is left out of what it is compared with.
    public void InspectCostumeHat(int comboID) => ShowCostume([Shirt.ShirtBonusData], [Costume(comboID).HatBonusData]);
    public void InspectCostumeShirt(int comboID) => ShowCostume([Hat.HatBonusData], [Costume(comboID).ShirtBonusData]);
    /// <summary>
    /// A combo fills both slots, so nothing worn can stay in the base; combo 0 takes its place in
    /// both.
    /// </summary>
    public void InspectCostumeCombo(int comboID) =>
        ShowCostume([Costume(0).ShirtBonusData, Costume(0).HatBonusData], [Costume(comboID).HatBonusData, Costume(comboID).ShirtBonusData]);

    public void InspectSkill(PlayerType hero, SkillType skill, int level)
    {
        // A skill not yet bought has level 0 and is shown as level 1. Clamp throws if the maximum
        // is below 1.
        level = Math.Clamp(level, 1, skill.GetMaxLevel());
        ClearRows();
        // A config holds one set of figures per skill, so the level counts in the other branch
        // alone.
        if (HeroConfig.Of(hero) is { } config) ShowHeroSkill(config, skill);
        else ShowSkill(skill, skill.GetLevel(), level);
    }

    protected override void Created() => Messenger.AddListener(EventID.MainMenuUnfocus, OnUnfocus);
    protected override void Destroyed() => Messenger.RemoveListener(EventID.MainMenuUnfocus, OnUnfocus);

    /// <summary>
    /// The normal bullet wins when a gun has both; null means no gun, or a gun with neither.
    /// </summary>
    private static GunBulletData? BulletOf(GunData? gun) => gun?.NormalBullet ?? gun?.SpecialBullet;

    private void OnUnfocus() => InspectCharacter(selectHero.PlayerType);

    private static CostumeComboItemData Costume(int comboID) => ShopConfig.Instance.CostumeConfig.GetCombo(comboID);

    private void ClearRows()
    {
        // Hiding the rows and restarting the count belong together: otherwise the next list would
        // go on from the old index.
        statsRoot.SetActiveChildren(false);
        _rows = 0;
    }

    private ShopInspectorStats NewRow()
    {
        var row = _inspectorStatsPool.GetObject();
        row.Attach(statsRoot, keepPlace: false);
        // The order of the Row calls sets the order of the list: the first after ClearRows gets
        // index 0, the next 1.
        row.Index = _rows++;
        return row.Get<ShopInspectorStats>()!;
    }

    private void Row(ShopInspectorStatsType type, int number, int plus = 0) => NewRow().Construct(type, number, plus);
    private void Row(ShopInspectorStatsType type, string message, bool isBetter = false) => NewRow().Construct(type, message, isBetter);

    private void ShowCostume(CostumeBonusData[] worn, CostumeBonusData[] tried)
    {
        ClearRows();
        // The gun can be null here. Its two stats then become 0, and their rows are locked further
        // down.
        var (level, gun) = (PlayerLevelConfig.Instance.GetLevelData(GamePrefs.PlayerLevel), PlayerConfig.Instance.GetGunData(GamePrefs.ShootingAttackLevel));
        // Bare figures, before any costume. The critical one is the last ground blow at the owned
        // level, worked out from the level's damage.
        int[] stats =
        [
            level.Hp,
            level.Mana,
            level.Damage,
            Blows.GetGroundAttackData(GamePrefs.GroundAttackLevel)[^1].GetDamage(level.Damage),
            BulletOf(gun)?.Damage ?? 0,
            gun?.Ammo ?? 0,
        ];
        for (var i = 0; i < stats.Length; i++)
        {
            // Indices 4 and 5 are gun damage and ammo, which mean nothing without a gun. Elsewhere
            // the gain is what the tried pieces add to the bare stat, apart from the worn ones: if
            // the stat is 100, the worn pieces make it 110 and the tried ones alone make it 105,
            // the row gets 110 and plus 5.
            if (gun == null && i >= 4) NewRow().ConstructLock(_costumeRows[i]);
            else Row(_costumeRows[i], With(stats[i], worn, i), With(stats[i], tried, i) - stats[i]);
        }
    }

    private static int With(int stat, CostumeBonusData[] pieces, int row)
    {
        // The pieces go into one BonusInfo and the result is read once at the end, so how bonuses
        // combine is decided there. A piece needs an entry for the row, and no pieces at all are
        // allowed.
        var info = new BonusInfo(stat);
        foreach (var piece in pieces) info.AddBonus(piece.InOrder[row]);
        return info.FinalBonus;
    }

    private void ShowHeroSkill(HeroConfig hero, SkillType skill)
    {
        switch (skill)
        {
            case SkillType.GroundAttack:
                ShowCombo(hero.GroundAttackHits[0].Damage, hero.GroundAttackHits[^1].Damage, hero.GroundAttackHits.Length);
                break;
            case SkillType.AirAttack:
                ShowCombo(hero.AirAttackHits[0].Damage, hero.AirAttackHits[^1].Damage, hero.AirAttackHits.Length);
                break;
            case SkillType.SpecialSkill:
                // The four configs keep this damage in SkillData of their own, so the type has to
                // be matched; another config shows 0.
                Row(ShopInspectorStatsType.Damage,
                    hero switch { ClexConfig clex => clex.SkillData.Damage, DlexConfig dlex =>
                        dlex.SkillData.Damage, ElexConfig elex => elex.SkillData.Damage, FlexConfig flex => flex.SkillData.Damage, _ => 0 });
                Row(ShopInspectorStatsType.Combo, Clear);
                break;
            case SkillType.HoldThrow:
                Row(ShopInspectorStatsType.Damage, hero.ThrowDamage);
                break;
            case SkillType.Shooting:
                var bullet = BulletOf(hero.GunData);
                Row(ShopInspectorStatsType.Damage, bullet?.Damage ?? 0);
                Row(ShopInspectorStatsType.Auto, hero.GunData.Automatic ? On : Off);
                Row(ShopInspectorStatsType.Ammo, hero.GunData.Ammo);
                Row(ShopInspectorStatsType.Piercing, bullet?.PassThrough == true ? On : Off);
                break;
            case SkillType.DoubleJump:
                Row(ShopInspectorStatsType.Damage, hero.DoubleJumpAttackData.Damage);
                Row(ShopInspectorStatsType.DoubleJump, On);
                break;
            case SkillType.RunAttack:
                Row(ShopInspectorStatsType.Damage, hero.RunAttackDataAdapter.Data.Damage);
                Row(ShopInspectorStatsType.Run, On);
                break;
            // The guard matters: the held action of a hero who is not an ElexConfig falls to the
            // default and is shown as a shield.
            case SkillType.HoldAction when hero is ElexConfig elex:
                Row(ShopInspectorStatsType.Damage, elex.HoldAttackData.Damage);
                Row(ShopInspectorStatsType.ManaSteal, elex.HoldAttackData.Mana);
                break;
            default:
                Row(ShopInspectorStatsType.Shield, On);
                break;
        }
    }

    private void ShowCombo(int first, int last, int hits)
    {
        Row(ShopInspectorStatsType.Damage, first);
        Row(ShopInspectorStatsType.Critical, last);
        Row(ShopInspectorStatsType.Combo, hits);
    }

    /// <param name="owned">The level that he has; compared with the one on show when that is higher.</param>
    private void ShowSkill(SkillType skill, int owned, int level)
    {
        var (isHigher, damage) = (owned < level, PCInfo.Damage);
        switch (skill)
        {
            case SkillType.GroundAttack:
                // Takes the player's damage as it is, whatever level is viewed, so this row has no
                // gain.
                Row(ShopInspectorStatsType.Damage, damage);
                Compare(ShopInspectorStatsType.Critical, PCInfo.Critical, Critical(Blows.GetGroundAttackData(level)[^1]), isHigher);
                Compare(ShopInspectorStatsType.Combo, Configs.GetGroundAttackMaxHit(owned), Configs.GetGroundAttackMaxHit(level), isHigher);
                break;
            case SkillType.AirAttack:
                var (before, after) = (Blows.GetAirAttackData(owned), Blows.GetAirAttackData(level));
                Compare(ShopInspectorStatsType.Damage, before[0].GetDamage(damage), after[0].GetDamage(damage), isHigher);
                Compare(ShopInspectorStatsType.Critical, Critical(before[^1]), Critical(after[^1]), isHigher);
                Compare(ShopInspectorStatsType.Combo, before.Length, after.Length, isHigher);
                break;
            case SkillType.SpecialSkill:
                // Owned level 0 counts as 0 damage without a look-up, so the whole damage of the
                // viewed level appears as gain.
                Compare(ShopInspectorStatsType.Damage, owned == 0 ? 0 : Blows.GetSpecialAttackData(owned).GetDamage(damage),
                    Blows.GetSpecialAttackData(level).GetDamage(damage), isHigher: true);
                ShowSpecialCombo(owned, level, isHigher);
                break;
            case SkillType.HoldThrow:
                CompareShown(Blows.GetHoldThrowData);
                break;
            case SkillType.Shooting:
                ShowGun(PlayerConfig.Instance.GetGunData(owned), PlayerConfig.Instance.GetGunData(level), isHigher);
                break;
            case SkillType.DoubleJump:
                CompareShown(Blows.GetDoubleJumpAttackData);
                // Marked as better for the first purchase alone; from level 1 on he can already do
                // it.
                Row(ShopInspectorStatsType.DoubleJump, On, isHigher && owned == 0);
                break;
            case SkillType.RunAttack:
                Compare(ShopInspectorStatsType.Damage, RunDamage(owned), RunDamage(level), isHigher);
                Row(ShopInspectorStatsType.Run, On, isHigher && owned == 0);
                break;
            default:
                Row(ShopInspectorStatsType.Shield, On);
                break;
        }

        // Of these two, a level below his own shows its own damage.
        void CompareShown(Func<int, BulletData> blowOf)
        {
            // Owned 2 and viewed 3 give the damage of 2 plus the difference. Owned 0 gives 0 plus
            // the whole damage. Owned 3 and viewed 2 give the damage of 2 with no gain.
            var shown = blowOf(level).GetDamage(damage);
            Compare(ShopInspectorStatsType.Damage, !isHigher ? shown : owned == 0 ? 0 : blowOf(owned).GetDamage(damage), shown, isHigher);
        }

        // Starts from the base damage, not from the damage that the other rows use, and
        // CriticalInfo makes the final figure of it.
        static int Critical(BulletData blow) => PCInfo.CriticalInfo.GetFinal(blow.GetDamage(PCInfo.BaseDamage));
        static int RunDamage(int level) => PlayerConfig.Instance.GetRunAttackDataAdapter(level)?.Data.Damage ?? 0;
    }

    /// <summary>
    /// With 20 before and 26 after, a higher level gives 20 and plus 6, an equal or lower one 20
    /// and plus 0.
    /// </summary>
    private void Compare(ShopInspectorStatsType type, int before, int after, bool isHigher) => Row(type, before, isHigher ? after - before : 0);

    private void ShowSpecialCombo(int owned, int level, bool isHigher)
    {
        // The table starts at level 1, so a level is found at its number less one. Owned 0 is
        // caught first, and the viewed level arrives clamped to at least 1. The table must reach
        // the skill's highest level.
        var (before, after) = (owned == 0 ? 0 : SpecialSkillCombo[owned - 1], SpecialSkillCombo[level - 1]);
        var isBelowMax = owned < SkillType.SpecialSkill.GetMaxLevel();
        // A drop in the table tells of the level that clears the screen. Owned 2 and viewed 3 give
        // 2 plus 1; owned 4 and viewed 5 would fall from 4 to 1, so Clear is shown and marked as
        // better. Once he owns the highest level, Clear stays without the mark.
        if (isBelowMax && (!isHigher || after >= before)) Row(ShopInspectorStatsType.Combo, before, isHigher ? after - before : 0);
        else Row(ShopInspectorStatsType.Combo, Clear, isHigher && isBelowMax);
    }

    private void ShowGun(GunData? before, GunData? after, bool isHigher)
    {
        // Either gun may be null, which counts as 0 for the numbers and as Off for the switches.
        Compare(ShopInspectorStatsType.Damage, Damage(before), Damage(after), isHigher);
        Switch(ShopInspectorStatsType.Auto, before?.Automatic == true, after?.Automatic == true);
        Compare(ShopInspectorStatsType.Ammo, before?.Ammo ?? 0, after?.Ammo ?? 0, isHigher);
        Switch(ShopInspectorStatsType.Piercing, BulletOf(before)?.PassThrough == true, BulletOf(after)?.PassThrough == true);

        // What he has stays On at whatever level he looks. What he lacks turns On, with the mark,
        // when a higher level brings it.
        void Switch(ShopInspectorStatsType type, bool had, bool has) => Row(type, had || (isHigher && has) ? On : Off, isHigher && has && !had);

        static int Damage(GunData? gun) => BulletOf(gun) is { } bullet ? PCInfo.GunDamageInfo.GetFinal(bullet.Damage) : 0;
    }
}
