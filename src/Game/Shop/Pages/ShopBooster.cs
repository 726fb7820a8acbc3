/*
 * Fills the booster section of the shop and handles what its buttons report. Construct places a
 * gift or a video button first and then one button for each booster, whose events lead back here
 * to log and grant a purchase or to show a tooltip. The mana button is kept, because a hero unlock
 * or a special skill upgrade can end its lock; both simply construct it again.
 */
namespace WildFive;

/// <summary>A gift, and the three boosters.</summary>
public sealed class ShopBooster : ShopGroup
{
    private ShopBoosterButton? _manaButton;

    public override string GroupTitle => "BOOSTERS";

    public override void Construct(Node root)
    {
        // The gift is shown when it is ready or when no video rewards remain. Otherwise the video
        // button comes first, and the gift follows once that reports that it has run out.
        if (ShopDailyRewardButton.IsDailyRewardReady() || ShopVideoButton.GetRewardRemain() <= 0) ConstructDailyRewardButton(root);
        else Templates.ShopVideoButton.Copy(root).Get<ShopVideoButton>()!.OnOutOfReward += () => ConstructDailyRewardButton(root);
        for (var i = 0; i < BoosterHelper.NumBooster; i++)
        {
            var button = Templates.ShopBoosterButton.Copy(root).Get<ShopBoosterButton>()!;
            button.Construct((Booster)i);
            button.OnBuyBooster += OnBuyBooster;
            button.OnClickTooltip += OnClickTooltip;
            if ((Booster)i == Booster.Mana) _manaButton = button;
        }
    }

    /// <summary>
    /// Index 0 puts the gift ahead of the boosters, which are already in the grid when
    /// OnOutOfReward calls this.
    /// </summary>
    public void ConstructDailyRewardButton(Node root) => Templates.ShopDailyRewardButton.Copy(root).Index = 0;

    public void OnBuyBooster(ShopBoosterButton button, bool success)
    {
        // Failed purchases are logged as well; only a successful one adds a booster.
        Manager.LogEventBuyBooster(button.BoosterType, success);
        if (success) Manager.AddBoosterDirect(1, button.BoosterType);
    }

    public void OnClickTooltip(ShopBoosterButton button) => InspectBooster(button.BoosterType, button.TooltipButtonTransform);

    public void InspectBooster(Booster type, Node target)
    {
        // The hero may be null, in which case the base values of PCInfo stand in for his own.
        var (hero, booster) = (HeroConfig.Of(GamePrefs.PlayerType), BoosterConfig.Instance);
        switch (type)
        {
            case Booster.Mana:
                Show("Mana Booster", Configs.TextBoosterManaInspectorFormat, booster.ManaAmount,
                    Row(ShopInspectorStatsType.Mana, hero?.Mana ?? PCInfo.ManaInfo.Base, booster.ManaAmount));
                break;
            case Booster.Shield:
                Show("Shield Booster", Configs.TextBoosterShieldInspectorFormat, booster.ShieldAmount, null);
                break;
            case Booster.Damage:
                // Starts from the damage of the hero's last ground hit. AddBonus then works out
                // the gain, so Delta may be read only after it.
                var last = new BonusInfo(hero?.GroundAttackHits[^1].Damage ?? PCInfo.CriticalInfo.Base);
                last.AddBonus(booster.DamageCritical);
                Show("Damage Booster", Configs.TextBoosterDamageInspectorFormat, last.Delta, Row(ShopInspectorStatsType.Critical, last.Base, last.Delta));
                break;
            default:
                TooltipPanel.ShowTooltip("", "", target);
                break;
        }

        void Show(string title, string format, int amount, Node? stats) => TooltipPanel.ShowTooltip(title, string.Format(null, format, amount), target, stats);
    }

    protected override void Created()
    {
        Messenger.AddListener<PlayerType>(EventID.ShopHeroUnlocked, OnHeroUnlocked);
    }

    protected override void Destroyed()
    {
        Messenger.RemoveListener<PlayerType>(EventID.ShopHeroUnlocked, OnHeroUnlocked);
    }

    /// <summary>
    /// The row is made without a parent and handed to the tooltip panel.
    /// </summary>
    private static Node Row(ShopInspectorStatsType type, int number, int plus)
    {
        var row = Templates.ShopTooltipStats.Copy(null);
        row.Get<ShopInspectorStats>()!.Construct(type, number, plus);
        return row;
    }

    /// <summary>Told by the skill page.</summary>
    public void OnUpgradeSkill(SkillType skill)
    {
        // Other skills have no say in whether mana is locked. Before Construct there is no button
        // yet, and nothing happens.
        if (skill == SkillType.SpecialSkill) _manaButton?.Construct(Booster.Mana);
    }

    private void OnHeroUnlocked(PlayerType hero) => _manaButton?.Construct(Booster.Mana);
}
