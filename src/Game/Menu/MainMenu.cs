namespace WildFive;

/// <summary>The root of the main menu: shop, heroes and world map beside each other.</summary>
public sealed class MainMenu(Canvas popupCanvas, MainMenuNavigator navigator, MainMenuSelectPage selectPage) : SceneBehaviour
{
    public const int ShopPage = 0, HeroPage = 1, MapPage = 2;

    private static MainMenu? _instance;

    private int _shows; // that keep the menu locked

    static MainMenu() => World.Cleared += static () => OpenShop = false;

    /// <summary>None in the other scenes.</summary>
    public static MainMenu? Instance => _instance.Exists() ? _instance : _instance = Scenes.Find<MainMenu>();

    /// <summary>The next visit begins in the shop.</summary>
    public static bool OpenShop { get; set; }

    public static void LoadShop()
    {
        OpenShop = true;
        TransitionManager.LoadStageSelection();
    }

    public MainMenuNavigator MainMenuNavigator => navigator;

    /// <summary>Whether the menu hears the pointer; popups always do. Shows may overlap: it hears again when the last of them is over.</summary>
    public void EnableUI(bool enabled)
    {
        _shows = Math.Max(0, _shows + (enabled ? -1 : 1));
        UIEnabled = _shows == 0;
    }

    protected override void OnAwake()
    {
        _instance = this;
        GameManager.MainCanvas = popupCanvas;
        GamePrefs.UnlockShop = 1;
    }

    protected override void Started() => Run(ShowFirstPage());

    protected override void Destroyed()
    {
        base.Destroyed();
        _instance = null;
    }

    private IEnumerable<Wait> ShowFirstPage()
    {
        yield return Wait.FrameEnd;
        selectPage.SelectPage(OpenShop ? ShopPage : MapPage)?.Complete();
        if (OpenShop) navigator.ShopManager.SalesPause.Begin();
        OpenShop = false;
        GameDataManager.TellLate();
        PCInfo.AddStar(0); // for stars whose show was cut off
    }
}
