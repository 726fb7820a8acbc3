/*
 * Places the three counters at the top of the menu and connects them with the saved amounts, the
 * messages that change them and the ways into the shop. Each bar is copied and placed by Build
 * first, then given its values and its click, and coins and gems are then told which messages to
 * listen to. Stars are heard by this component itself.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Coins, gems and stars above all pages. A counter leads to where there is more.</summary>
public sealed class MainMenuBars(MainMenuNavigator navigator) : Component
{
    private const float PlusRoom = 54; // units; in a stage nothing can be bought

    private CurrencyBar _coinBar = null!, _gemBar = null!; // set when created
    private ExpBar _expBar = null!;

    public void OnClickCoinBar() => navigator.FocusShopCoin();
    public void OnClickGemBar() => navigator.FocusShopGem();
    public void OnClickExpBar() => navigator.FocusShopStar();

    protected override void Created()
    {
        _expBar = Build<ExpBar>(Templates.ExpBar, 960);
        _coinBar = Build<CurrencyBar>(Templates.CoinBar, 1290, PlusRoom);
        _gemBar = Build<CurrencyBar>(Templates.GemBar, 1630, PlusRoom);
        _coinBar.Construct(GamePrefs.Coin, OnClickCoinBar);
        _gemBar.Construct(GamePrefs.Gem, OnClickGemBar);
        _expBar.Construct(PCInfo.Level, PCInfo.Exp, OnClickExpBar);
        _coinBar.Listen(EventID.AddCoinDirect, EventID.AddCoinPos);
        _gemBar.Listen(EventID.AddGemDirect, EventID.AddGemPos);
        Messenger.AddListener<int>(EventID.ExpChanged, UpdateExp);
    }

    /// <summary>
    /// The listener is removed with the component, or the messenger would go on calling a menu that
    /// is gone.
    /// </summary>
    protected override void Destroyed() => Messenger.RemoveListener<int>(EventID.ExpChanged, UpdateExp);

    private void UpdateExp(int stars) => _expBar.UpdateExpBar();

    private T Build<T>(Template template, float x, float longer = 0) where T : Component
    {
        const float top = 28;
        var bar = (Widget)template.Copy(Node);
        // Plate and glow are widened with the bar, so all three keep the same right edge.
        foreach (var part in new[] { bar, (Widget)bar.Child("Plate")!, (Widget)bar.Child("Glow")! }) part.UpperRight += new Vector2(longer, 0);
        (bar.Anchor, bar.Place) = (Anchor.TopLeft, new(x + bar.Size.X / 2, -top - bar.Size.Y / 2));
        return bar.Get<T>()!;
    }
}
