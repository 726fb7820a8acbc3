namespace WildFive;

/// <summary>The root of the main menu: shop, heroes and world map beside each other.</summary>
public sealed class MainMenu(Canvas popupCanvas, MainMenuNavigator navigator, MainMenuSelectPage selectPage) : SceneBehaviour
{
    public const int ShopPage = 0, HeroPage = 1, MapPage = 2;

    private static MainMenu? _instance;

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

    /// <summary>Whether the menu hears the pointer.</summary>
    public void EnableUI(bool enabled) => UIEnabled = enabled;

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
        OpenShop = false;
        GameDataManager.TellLate();
    }
}
