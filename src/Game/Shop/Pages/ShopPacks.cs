/*
 * Chooses which coin, gem and star packs the shop offers and handles their purchase and tooltips.
 * Each subclass builds a list of indexes into Packs: first those that cover a concrete need, found
 * with FirstWith and joined by Add, then FillUp tops the list up to four. Show sorts it, makes one
 * cell per index and routes the cell's events back with that index. The choice relies on Packs
 * being in ascending order of Value, since a higher index is taken to mean a larger pack.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Four packs of a kind, chosen by what the player could buy next.</summary>
public abstract class ShopPacks : ShopGroup
{
    private const int Shown = 4;

    protected abstract ShopProduct[] Packs { get; }

    /// <summary>The largest pack closes the row.</summary>
    protected virtual bool EndsWithLargest => true;

    public abstract void OnBuyPack(int packIndex, Vector3 position, bool success);

    public void OnClickTooltip(int packIndex, Node target) =>
        TooltipPanel.ShowTooltip(Packs[packIndex].Name, Describe(Packs[packIndex].Value), target);

    protected void Show(Node root, List<int> indexes)
    {
        indexes.Sort();
        // After sorting, the last entry is the highest, so putting the largest pack in its place
        // cannot create a duplicate: of six packs, 0, 2, 3, 4 becomes 0, 2, 3, 5. The list must
        // not be empty here.
        if (EndsWithLargest) indexes[^1] = Packs.Length - 1;
        foreach (var index in indexes)
        {
            var button = Templates.ShopConsumableButton.Copy(root).Get<ShopConsumableButton>()!;
            Fill(button, Packs[index]);
            button.OnBuy += success => OnBuyPack(index, button.Node.Position, success);
            button.OnClickTooltip += target => OnClickTooltip(index, target);
        }
    }

    protected virtual void Fill(ShopConsumableButton button, ShopProduct pack) => button.Construct(pack.Icon, pack.Value.ToPriceString(), pack.BuyData);

    protected abstract string Describe(int value);

    /// <summary>The first one that is large enough.</summary>
    protected int FirstWith(Func<ShopProduct, bool> isEnough) =>
        Array.FindIndex(Packs, pack => isEnough(pack)) is >= 0 and var index ? index : Packs.Length - 1;

    /// <summary>
    /// Two needs met by the same pack take one place, which leaves more for FillUp.
    /// </summary>
    protected static void Add(List<int> chosen, int index)
    {
        if (!chosen.Contains(index)) chosen.Add(index);
    }

    /// <summary>At random, until there are enough.</summary>
    protected void FillUp(List<int> chosen, Func<int, bool> holds)
    {
        // A full list is left alone, so calls can be chained from the strictest condition to the
        // loosest.
        if (chosen.Count >= Shown) return;
        var rest = Enumerable.Range(0, Packs.Length).Where(i => !chosen.Contains(i) && holds(i)).ToList();
        rest.Shuffle();
        chosen.AddRange(rest.Take(Shown - chosen.Count));
    }

    protected bool IsAffordable(int index) => Packs[index].BuyData.GemValue <= GamePrefs.Gem;
}

public sealed class ShopCoin : ShopPacks
{
    public override string GroupTitle => "COINS";
    protected override ShopProduct[] Packs => ShopHelper.Config.CoinPacks;

    public override void Construct(Node root) => Show(root, GetCoinPackIndexes());

    /// <summary>
    /// With packs of 100, 500 and 1000, a need of 300 gives index 1; a need of 2000 exceeds them
    /// all and gives the last, 2.
    /// </summary>
    public int GetCoinPack(int coinValue) => FirstWith(pack => pack.Value >= coinValue);

    public List<int> GetCoinPackIndexes()
    {
        var (skill, costume, chosen) = (ShopHelper.CheapestSkill(), ShopHelper.CheapestCostume(), new List<int>());
        // Negative prices are passed over: with skill at -1 and costume at 300, first is 300. When
        // both are negative the cheapest booster steps in; otherwise first repeats one of the two
        // and adds no pack of its own.
        var first = skill < 0 && costume < 0 ? ShopHelper.CheapestBooster() : skill < 0 ? costume : costume < 0 ? skill : Math.Min(skill, costume);
        foreach (var target in new[] { first, skill, costume, ShopHelper.CheapestCostumeCombo() })
            if (target > 0) Add(chosen, GetCoinPack(target));
        FillUp(chosen, IsAffordable);
        FillUp(chosen, static _ => true);
        return chosen;
    }

    public override void OnBuyPack(int packIndex, Vector3 position, bool success)
    {
        Manager.LogEventBuyCoin(Packs[packIndex].Value, success);
        if (success) Manager.AddCoinPos(Packs[packIndex].Value, position);
    }

    protected override string Describe(int value) => string.Format(null, Configs.TextCoinPackInspectorFormat, value);
}

public sealed class ShopGem : ShopPacks
{
    public override string GroupTitle => "GEMS";
    protected override ShopProduct[] Packs => ShopHelper.Config.GemPacks;
    protected override bool EndsWithLargest => false;

    public override void Construct(Node root) => Show(root, GetGemPackIndexes());

    /// <summary>
    /// Gems are compared by their worth in coins: at 50 coins a gem, a pack of 20 just covers 1000.
    /// </summary>
    public int GetGemPack(int coinValue) => FirstWith(pack => pack.Value * Configs.CoinsPerGem >= coinValue);

    public List<int> GetGemPackIndexes()
    {
        var (chosen, cheapest, dearest) = (new List<int>(), ShopHelper.CheapestCostumeCombo(), ShopHelper.MostExpensiveCostumeCombo());
        // Yields two or three targets, so at least one of the four places is left to chance.
        int[] targets =
        [
            .. cheapest > 0 ? new[] { cheapest } : [ShopHelper.CheapestSkill(), ShopHelper.MostExpensiveSkill()],
            dearest > 0 ? dearest : ShopHelper.TotalSkillPrice(),
        ];
        foreach (var target in targets)
            if (target > 0) Add(chosen, GetGemPack(target));
        FillUp(chosen, static _ => true);
        return chosen;
    }

    public override void OnBuyPack(int packIndex, Vector3 position, bool success)
    {
        if (success) Manager.AddGemPos(Packs[packIndex].Value, position);
    }

    // He would pay more gems than he gets.
    protected override void Fill(ShopConsumableButton button, ShopProduct pack)
    {
        base.Fill(button, pack);
        // Comes after base.Fill, as the lookup relies on the cell having its ShopBuyButton by
        // then.
        button.Node.Below<ShopBuyButton>()!.TakesGemsForCoins = false;
    }

    protected override string Describe(int value) => string.Format(null, Configs.TextGemPackInspectorFormat, value);
}

/// <summary>At the highest level stars are of no more use.</summary>
public sealed class ShopStar : ShopPacks
{
    private const int Levels = 4, Largest = 4;

    private Node _root = null!; // set when constructed

    public override string GroupTitle => "STARS";
    protected override ShopProduct[] Packs => ShopHelper.Config.StarPacks;

    public int GetStarPack(int star) => FirstWith(pack => pack.Value >= star);

    public override void Construct(Node root)
    {
        _root = root;
        Show(root, GetStarPackIndexes());
    }

    public List<int> GetStarPackIndexes()
    {
        var chosen = new List<int>();
        for (var levels = 1; levels <= Levels; levels++) Add(chosen, GetStarPack(PCInfo.TotalStarToLevelUp(levels)));
        var last = chosen[^1];
        // Packs beyond the one added last get the free places first, if the player has the gems
        // for them.
        FillUp(chosen, i => i >= last && IsAffordable(i));
        // Of the packs still left, only the four largest may fill the gaps: with eight packs and
        // 0, 1, 5 chosen, one of 3, 4, 6, 7 is drawn. Three is the most that can be missing,
        // because the loop above adds at least one.
        var rest = Enumerable.Range(0, Packs.Length).Where(i => !chosen.Contains(i)).TakeLast(Largest).ToList();
        FillUp(chosen, rest.Contains);
        return chosen;
    }

    public override void OnBuyPack(int packIndex, Vector3 position, bool success)
    {
        Manager.LogEventBuyStar(Packs[packIndex].Value, success);
        if (success) PCInfo.AddStar(Packs[packIndex].Value);
    }

    public void OnPlayerLevelChanged(int level)
    {
        // Reaching the top level needs _root below, so Construct has to run before that is
        // announced.
        if (level < Configs.PlayerMaxLevel) return;
        foreach (var cell in _root.Children) cell.Get<ShopConsumableButton>()!.ConstructMaxUI(null, "");
    }

    protected override void Created() => Messenger.AddListener<int>(EventID.PlayerLevelChanged, OnPlayerLevelChanged);
    protected override void Destroyed() => Messenger.RemoveListener<int>(EventID.PlayerLevelChanged, OnPlayerLevelChanged);

    protected override void Fill(ShopConsumableButton button, ShopProduct pack)
    {
        if (PCInfo.IsMaxLevel) button.ConstructMaxUI(pack.Icon, pack.Value.ToPriceString());
        else base.Fill(button, pack);
    }

    protected override string Describe(int value) =>
        value == 1 ? Configs.TextStarPackInspectorSingular : string.Format(null, Configs.TextStarPackInspectorPluralFormat, value);
}
