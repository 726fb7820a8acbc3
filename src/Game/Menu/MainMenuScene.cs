/*
 * Assembles the menu as a tree of nodes and wires its parts by hand. The pages are built first,
 * then the tabs, the page selection and the navigator that refer to them, and at the end the
 * screen that holds it all. Parts that need each other are joined by setting a property or an
 * event once both exist, so the order of the statements matters.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The main menu: its pages in a row, the tabs at the left edge, the counters above.</summary>
public static class MainMenuScene
{
    public static Node[] Build()
    {
        var lockPanel = new IgnoreRaycast();
        var drag = new DragDetectPanel();
        var pages = new Widget("Pages", Anchor.TopLeft, default, Canvas.PictureSize, new(0, 1)) { new Row() };
        var navigator = new PageNavigatior { PageRoot = pages, DragDetectPanel = drag };
        var (map, stageManager) = StageSelectionPage.Build(navigator);
        var offer = Templates.ShopOfferButton.Copy(null);
        var (shop, shopManager) = ShopPage.Build((Widget)offer);
        var heroes = HeroPage.Build();
        // The order has to match the page numbers in MainMenu: shop 0, heroes 1, map 2.
        pages.Add(shop);
        pages.Add(heroes.Page);
        pages.Add(map);
        // Looked up at each upgrade, and nothing happens when the shop has no booster below it.
        heroes.SkillManager.OnUpgradeSkill += skill => shop.Below<ShopBooster>()?.OnUpgradeSkill(skill);

        // One object in two places: it goes to the page selection, which switches it off while
        // pages move, and into the content, which it governs.
        var group = new Group();
        // Has no picture yet; the page selection fills it with the avatar of the chosen hero.
        var heroIcon = Kit.Shown();
        // The index of a tab is the number of its page, so this order must follow that of the
        // pages.
        Widget[] tabs =
        [
            Tab("ShopPage", Kit.Icon(Art.IconShop, 92, x: 6), Templates.ShopNotifyMisc),
            Tab("HeroPage", new Widget("Icon", Anchor.Centre, new(4, 0), new(84, 84)) { heroIcon }, Templates.ShopNotifyCostume),
            Tab("MapPage", Kit.Icon(Art.IconMap, 92, x: 6)),
        ];
        var tabRow = new Widget("TabRow", -10, 236, 186, 530) { new Column(12) { Align = Anchor.TopLeft } };
        foreach (var tab in tabs) tabRow.Add(tab);

        var selectPage = new MainMenuSelectPage(tabs, navigator, group, heroIcon);
        // Keeps the picture on the hero tab in step with the choice on the hero page.
        heroes.HeroManager.OnChooseCharacter += selectPage.OnChooseCharacter;
        var menuNavigator = new MainMenuNavigator
        {
            MenuSelectPage = selectPage, ShopManager = shopManager, StageManager = stageManager,
            HeroSelectHero = heroes.SelectHero, HeroManager = heroes.HeroManager, HeroSelectTab = heroes.SelectTab, HeroCostumeManager = heroes.CostumeManager,
        };
        // Can only be set now: the shop is built around the offer, and the navigator needs the
        // shop's manager.
        offer.Get<ShopOfferButton>()!.MainMenuNavigator = menuNavigator;
        stageManager.SelectPage = selectPage;

        var popups = new Canvas(order: 10);
        // The tabs, settings and counters stand beside the content and not in it, so they stay
        // outside the group and a tab can still be touched while the pages move.
        var screen = new Widget("Screen")
        {
            new Canvas(), menuNavigator, selectPage, new MainMenuLevelUp(),
            new Widget("Menu", Anchor.Fill)
            {
                lockPanel,
                new Widget("Content", Anchor.Fill)
                {
                    group,
                    new Widget("Navigator", Anchor.TopLeft, default, Canvas.PictureSize, new(0, 1))
                    {
                        navigator, drag, new Image { Tint = Colour.Clear }, pages,
                    },
                },
                tabRow,
                Kit.Button("Settings", Art.ButtonBlue, 26, 22, 112, 104, new(static () => PopupHelper.Open<SettingsPopup>(Templates.SettingsPopup)),
                    Kit.Icon(Art.IconSettings, 70)),
                new Widget("Bars", Anchor.Fill) { new MainMenuBars(menuNavigator) },
            },
            new Widget("Popups", Anchor.Fill) { popups, new IgnoreRaycast() },
        };
        // Takes the popup canvas, which it makes the main canvas of the game when it awakes.
        screen.Add(new MainMenu(popups, menuNavigator, selectPage));
        return [new("Camera") { new Camera(), screen }, new("Music") { new SceneMusic(Songs.Map) }];
    }

    private static Widget Tab(string name, Widget icon, Template? news = null)
    {
        // The page selection looks for the image, the quick button and a child called Icon on each
        // tab.
        var tab = new Widget(name, size: new(156, 150)) { new Image(Art.Tab, Fill.Sliced), new Button(), new ButtonQuick(), icon };
        // Without news the tab has no such child, and the page selection allows for that.
        if (news != null) tab.Add(new Widget(MainMenuSelectPage.News, Anchor.TopRight, new(-22, -14)) { news.Copy(null) });
        return tab;
    }
}
