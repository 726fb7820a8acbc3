namespace WildFive;

/// <summary>What there is still to buy, in coins: the packs of the shop are chosen by it. −1 when nothing is left.</summary>
public static class ShopHelper
{
    public static ShopMiscConfig Config => ShopConfig.Instance.MiscConfig;

    public static int CheapestSkill() => Skills().DefaultIfEmpty(-1).Min();
    public static int MostExpensiveSkill() => Skills().DefaultIfEmpty(-1).Max();
    public static int TotalSkillPrice() => Skills().Sum();
    public static int CheapestCostumeCombo() => Combos().DefaultIfEmpty(-1).Min();
    public static int MostExpensiveCostumeCombo() => Combos().DefaultIfEmpty(-1).Max();
    public static int CheapestBooster() => Config.BoosterBuyDatas.Min(static price => price.CoinValue);

    public static int CheapestCostume()
    {
        var combos = ShopConfig.Instance.CostumeConfig.Combos;
        var hats = combos.Where(static (_, i) => !GamePrefs.IsHatOwned(i)).Select(static combo => combo.HatBuyData.CoinValue);
        var shirts = combos.Where(static (_, i) => !GamePrefs.IsShirtOwned(i)).Select(static combo => combo.ShirtBuyData.CoinValue);
        return hats.Concat(shirts).DefaultIfEmpty(-1).Min();
    }

    private static IEnumerable<int> Skills() =>
        OwnedSkills.ForSale.Where(static skill => !skill.IsMaxLevel())
            .Select(static skill => ShopConfig.Instance.SkillConfig.GetSkillData(skill, skill.GetLevel())!.BuyData.CoinValue);

    private static IEnumerable<int> Combos() =>
        ShopConfig.Instance.CostumeConfig.Combos.Where(static (_, i) => !GamePrefs.IsComboOwned(i)).Select(static combo => combo.ComboBuyData.CoinValue);
}
