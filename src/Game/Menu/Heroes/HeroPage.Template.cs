/*
 * Declares the templates for the hero page's cards and popups and builds the page itself. A
 * template's factory makes the widgets that a component drives as locals, hands them to its
 * constructor and puts the same instances into the tree. HeroPage.Build makes the hero picker
 * first, then the stage, skills, costumes, tabs and inspector, and joins them by events. After
 * that it stacks widgets and components into one page and returns it with five of the components.
 */
using System.Numerics;

namespace WildFive;

public static partial class Templates
{
    /// <summary>
    /// The label starts empty. HeroSelectionCostumeButton.Refresh takes a copy, finds the label
    /// with Below and the button on the root, so both must stay where those calls look.
    /// </summary>
    public static readonly Template ShopActionButton = new(static () => new Widget("ShopActionButton", Anchor.Fill)
    {
        new Image(Art.ButtonGreen, Fill.Sliced),
        new Button(),
        new ButtonZoom(),
        Kit.Words(Kit.Light("", 38), y: 6),
    });
    public static readonly Template ShopMaxLevelObj = new(static () => new Widget("Max", Anchor.Fill) { new Label("MAX", 46, Kit.Gold, Kit.Ink) });
    public static readonly Template SkillDot = new(static () => new Widget("Dot", size: new(26, 26)) { Kit.Shown(Art.Dot) });
    /// <summary>
    /// Three cards of 194 with two gaps of 12 take 606 of the 610 units, and a fourth would need
    /// 812. So a row has three cards, a number that HeroSelectionCostumeManager.ColumnCount repeats
    /// for the delays.
    /// </summary>
    public static readonly Template HeroSelectionButtonGroup =
        new(static () => new Widget("Group", size: new(610, 1290)) { new Grid(new(194, 248), new(12, 14)) { Align = Anchor.TopLeft } });
    public static readonly Template ShopComingSoonButton = new(static () => new Widget("ComingSoon", size: new(194, 248))
    {
        Kit.Shown(Art.Cell, Fill.Sliced),
        new ButtonAppear(),
        new Widget("Text", Anchor.Fill, size: new(-20, 0)) { new Label("Coming soon", 36, Kit.Quiet) { Wraps = true } },
    });

    public static readonly Template ShopSkillButton = new(static () =>
    {
        var icon = Kit.Shown();
        var frame = Kit.Shown();
        var level = Kit.Light("", 28);
        var pay = new Widget("_buttonRoot", 12, 172, 170, 66);
        return new Widget("ShopSkillButton", size: new(194, 248))
        {
            new Image(Art.Cell, Fill.Sliced), new Button(), new ButtonAppear(), new HeroSelectionSkillButton(icon, frame, level, pay),
            new Widget("_icon", 33, 21, 128, 128) { icon },
            new Widget("_frame", 20, 8, 154, 154) { frame },
            new Widget("Level", 91, 120, 92, 42) { Kit.Shown(Art.PanelDark, Fill.Sliced), Kit.Words(level) },
            pay,
        };
    });

    public static readonly Template ShopCostumeButton = new(static () =>
    {
        // The pay area stays empty until the card's UpdateUI puts a price or an equip button into
        // it. 12 + 170 + 12 makes the card's 194, so it is centred, and 172 + 66 ends 10 units
        // above the lower edge.
        var (icon, pay) = (Kit.Shown(), new Widget("_buttonRoot", 12, 172, 170, 66));
        return new Widget("ShopCostumeButton", size: new(194, 248))
        {
            new Image(Art.Cell, Fill.Sliced),
            new Button(),
            new ButtonSound(),
            new ButtonAppear(),
            new HeroSelectionCostumeButton(icon, pay),
            new Widget("_icon", 24, 14, 146, 146) { icon },
            pay,
        };
    });

    /// <summary>
    /// Later children lie in front: the flare is behind, the new frame covers the old one of the
    /// same size, and lock and hint are on top. A size of -66 on a filling widget is taken off its
    /// parent's, so an icon measures 334 within its frame of 400.
    /// </summary>
    public static readonly Template ShopUnlockPopup = new(static () =>
    {
        var before = Kit.Shown();
        var after = Kit.Shown();
        var frameBefore = Kit.Shown();
        var frameAfter = Kit.Shown();
        var (flare, hint) = (Flare(), Kit.GoOn(0, -236));
        var locked = Kit.Picture("_lockObj", Art.IconLock, 150, 260, 100, 100);
        return new Widget("ShopUnlockPopup", Anchor.Centre, size: new(400, 400))
        {
            new ShopUnlockPopup(flare, hint, locked, before, after, frameBefore, frameAfter), new Group(), flare,
            new Widget("_beforeFrame", Anchor.Fill) { frameBefore, new Widget("_beforeIcon", Anchor.Fill, size: new(-66, -66)) { before } },
            new Widget("_afterFrame", size: new(400, 400)) { frameAfter, new Widget("_afterIcon", Anchor.Fill, size: new(-66, -66)) { after } },
            locked, hint,
        };
    });

    public static readonly Template ShopCostumeUnlockPopup = new(static () =>
    {
        var (icon, flare, hint) = (Kit.Shown(), Flare(), Kit.GoOn(0, -236));
        return new Widget("ShopCostumeUnlockPopup", Anchor.Centre, size: new(400, 400))
        {
            new ShopUnlockCostumePopup(flare, hint, icon),
            new Group(),
            flare,
            new Widget("_icon", size: new(260, 260)) { icon },
            hint,
        };
    });

    public static readonly Template ClaimRewardPopup = new(static () =>
    {
        var (icon, ok) = (Kit.Shown(), new Button());
        return new Widget("ClaimRewardPopup", Anchor.Centre, size: new(700, 640))
        {
            new ClaimRewardPopup(icon, ok),
            new Group(),
            new Image(Art.Panel, Fill.Sliced),
            Kit.Ribbon("Title", new("FOR YOU", 60), 60, -40, 580),
            new Widget("_icon", 200, 120, 300, 300) { icon },
            Kit.Button("_btnOK", Art.ButtonGreen, 190, 470, 320, 120, ok, Kit.Words(Kit.Light("Great", 54))),
        };
    });

    public static readonly Template AdvertNewCharacterPopup = new(static () => new Widget("AdvertNewCharacterPopup", Anchor.Centre,
        size: new(900, 600))
        {
            new AdvertNewCharacterPopup(),
            new Group(),
            new Image(Art.Panel, Fill.Sliced),
            Kit.Ribbon("Title", new("NEW HEROES", 60), 110, -40, 680),
            new Widget("Text", 80, 120, 740, 400) { new Label("Five friends, five ways to fight. Look at the heroes' page!", 54, Kit.Ink) { Wraps = true } },
        });

    /// <summary>
    /// Stats stand at the left, the hero in the middle, two rows of skills at the right. Name, hero
    /// and shadow share the centre line x = 960, since 570 + 390 and 780 + 180 both give 960; move
    /// them together.
    /// </summary>
    public static readonly Template UnlockCharacterPopup = new(static () =>
    {
        var (title, unlocked, stats, hero, shadow) = (new Label("", 190, Colour.Of("#FFF3DC"), Kit.Ink) { Raised = true, Stroke = 5.4f },
            new Label("", 58), new Widget("_statsRoot", 70, 424, 500, 400) { new Column(16) { Align = Anchor.Top } },
            new Widget("_heroRoot", 960, 964, 0, 0) { new SortGroup() }, Kit.Picture("_shadowTransform", Art.Shadow, 780, 940, 360, 52));
        hero.Scale = new(2.75f);
        var name = new Widget("_imgTitle", 570, 30, 780, 320)
        {
            new Widget("Name", 0, 0, 780, 190) { title },
            Kit.Ribbon("_imgTitleUnlocked", unlocked, 0, 196, 780, 120),
        };
        // The two rows share a name, so the popup gets them by their position in this array: the
        // upper first, ending at 446 + 140 = 586, then the one at 612.
        Widget[] skills = [Skills(446), Skills(612)];
        var hint = Kit.GoOn(0, -494);
        return new Widget("UnlockCharacterPopup", Anchor.Fill)
        {
            new UnlockCharacterPopup(name, title, unlocked, stats, skills, hero, shadow, hint),
            new Group(),
            Kit.Untouchable(),
            Kit.Confetti(),
            stats,
            skills[0],
            skills[1],
            shadow,
            hero,
            name,
            hint,
        };

        static Widget Skills(float y) => new("_skillRoots", 1322, y, 548, 140) { new Row(12) { Align = Anchor.Left } };
    });

    private static Widget Flare() => Glow.Of("_flareTransform", default, 1300, Glow.Gold);
}

/// <summary>The menu's page with the heroes.</summary>
public static class HeroPage
{
    internal sealed record Parts(Widget Page, HeroSelectionSelectHero SelectHero, HeroSelectionHeroManager HeroManager,
        HeroSelectionSelectTab SelectTab, HeroSelectionCostumeManager CostumeManager, HeroSelectionSkillManager SkillManager);

    internal static Parts Build()
    {
        var faces = new Widget("Tabs", 200, 30, 680, 130) { new Row(18) { Align = Anchor.Left } };
        // A face's place in the row is its PlayerType number, and the index that OnSelectCharacter
        // passes is cast back to PlayerType below. Five faces of 118 with four gaps of 18 take 662
        // of the row's 680 units.
        for (var i = 0; i < Configs.NumCharacter; i++)
            faces.Add(new Widget($"{(PlayerType)i}", size: new(118, 118))
            {
                new Image(Art.Cell, Fill.Sliced),
                new Button(),
                new ButtonSound(),
                new Widget("Face", Anchor.Centre, new(0, 2), new(98, 98)) { Kit.Shown(SpriteFactory.GetCharacterAvatar((PlayerType)i)) },
            });
        var cursor = Kit.Picture("_cursor", Art.CellChosen, 0, 0, 128, 128, Fill.Sliced);
        var tick = new Widget("_cursorSelected", Anchor.Centre, size: new(112, 112)) { Kit.Picture("Tick", Art.IconTick, 72, 70, 50, 50) };
        var selectHero = new HeroSelectionSelectHero(faces, cursor, tick);
        var title = new Label("ALEX", 132, Colour.Of("#FFF3DC"), Kit.Ink) { Raised = true, Stroke = 5.4f };
        var name = new Widget("_heroTitle", 440, 250, 500, 130) { title };
        var stage = BuildStage(selectHero, title, out var preview, out var demonstration);
        var action = new Widget("_buttonRoot", 540, 806, 300, 96);
        var heroManager = new HeroSelectionHeroManager(action);

        var navigator = BuildNavigator(out var level);
        var grid = new Widget("Skills", 1252, 248, 610, 780) { new Grid(new(194, 248), new(12, 14)) { Align = Anchor.TopLeft } };
        var skills = new HeroSelectionSkillManager(grid, level);
        var scroll = new ScrollViewMultiTouchFix();
        var content = new Widget("Content", Anchor.Top, default, new(610, 100), new(0.5f, 1))
        {
            new Column(20) { Fits = true, Align = Anchor.TopLeft }, new Group(), new SalesPause(),
        };
        // The list shares its place with the skill grid, and the costume manager's OnSelectTab
        // switches it on only for the costume tab. The clear image draws nothing but gives touches
        // between the cards something to hit.
        var list = new Widget("Costumes", 1252, 246, 610, 790) { new Widget("List", -8, 90, 626, 692) { scroll, new Image { Tint = Colour.Clear }, content } };
        var costumes = new HeroSelectionCostumeManager(list, content, scroll);
        // Only now can the section tabs be added: they need the costume manager, and that needs
        // the list they go into.
        list.Add(SubTabs(new(scroll, costumes)));
        // Covers the join of the first tab and the panel. The tab spans x 1246 to 1552 and the
        // seam 1256 to 1542, 10 units in on both sides; its y from 212 to 227 covers the tab's
        // lower edge at 220.
        var seam = new Widget("Seam", 1256, 212, 286, 15) { new Image { Tint = Colour.Of("#FFF3DC"), TakesHits = false } };
        var tabs = new HeroSelectionSelectTab(seam);
        // Three columns of 310 with two gaps of 16 fill the 962 exactly; a fourth stat starts a
        // new row, and the grid's height follows.
        var stats = new Widget("_statsRoot", size: new(962, 54)) { new Grid(new(310, 54), new(16, 4)) { Align = Anchor.TopLeft, Fits = true } };
        var inspector = new HeroSelectionInspector(stats, selectHero);

        // Handlers run in the order they are added, so for a new hero the tabs react first and the
        // inspector last. Moving a line changes what the later ones find already done.
        selectHero.OnSelectCharacter += tabs.OnSelectCharacter;
        selectHero.OnSelectCharacter += heroManager.OnSelectCharacter;
        selectHero.OnSelectCharacter += preview.OnSelectCharacter;
        selectHero.OnSelectCharacter += skills.OnSelectCharacter;
        selectHero.OnSelectCharacter += demonstration.OnSelectCharacter;
        selectHero.OnSelectCharacter += index => inspector.InspectCharacter((PlayerType)index);
        tabs.OnSelectTab += preview.OnSelectTab;
        tabs.OnSelectTab += skills.OnSelectTab;
        tabs.OnSelectTab += costumes.OnSelectTab;
        tabs.OnSelectTab += demonstration.OnSelectTab;
        preview.OnPreviewNormal += () => Show(hero: true);
        preview.OnPreviewSkill += () => Show(hero: false); // the buttons to press take its place
        heroManager.OnChooseCharacter += selectHero.OnChooseCharacter;
        skills.OnSelectSkill += preview.OnSelectSkill;
        skills.OnSelectSkill += inspector.InspectSkill;
        skills.OnSelectSkill += demonstration.OnSelectSkill;
        costumes.OnSelectCostume += preview.OnSelectCostume;
        costumes.OnSelectCostume += inspector.OnSelectCostume;
        costumes.OnSelectCostume += demonstration.OnSelectCostume;
        // Drops both arguments and inspects Alex whichever hero is shown. EquipCostume raises the
        // event last, after the new indices are stored and PCInfo.UpdateBonus has run.
        costumes.OnEquipCostume += (_, _) => inspector.InspectCharacter(PlayerType.Alex);

        // Order is depth here. Unfocus covers the page just in front of the scenery, so it gets a
        // touch only where nothing later in the list takes it. The panel follows the tabs, and the
        // seam follows the panel to cover the join.
        var page = new Widget("HeroPage", size: Canvas.PictureSize)
        {
            Scenery(), new Widget("Unfocus", Anchor.Fill) { new Image { Tint = Colour.Clear }, new ClickDetectPanel(), new MainMenuUnfocusPanel() },
            name, stage, action,
            new Widget("Stats", Anchor.TopLeft, new(690, -918), new(988, 84), new(0.5f, 1))
            {
                Kit.Shown(Art.PanelDark, Fill.Sliced),
                new Column { Fits = true },
                Margin(),
                stats,
                Margin(),
            },
            navigator,
            Tabs(tabs), new Widget("Panel", 1217, 209, 678, 849) { new Image(Art.Panel, Fill.Sliced) }, seam, grid, list, cursor, faces,
            selectHero, heroManager, skills, costumes, inspector, new HeroSelectionManager(tabs, selectHero),
        };
        return new(page, selectHero, heroManager, tabs, costumes, skills);

        // Name and action button give way to the skill's buttons and come back with the normal
        // preview. Running tweens on the name are killed first, or two would set its scale at once
        // when the previews change within 0.17 s.
        void Show(bool hero)
        {
            heroManager.ShowButton(hero);
            name.KillTweens();
            name.ScaleTo(hero ? 1 : 0, 0.17f); // s, as long as the hero changes his size
        }

        static Widget Margin() => new(size: new(962, 14));
    }

    // Nothing of it shows on the other pages. Bullets fly before all actors.
    private static Widget BuildStage(HeroSelectionSelectHero selectHero, Label title, out HeroSelectionPreviewHero preview,
        out HeroSelectionPreviewSkill demonstration)
    {
        // The name (440 + 250), the action button (540 + 150), the level navigator (440 + 250) and
        // the stats are centred on this x too, so moving the stage alone would split them. The
        // ground lies 2 units below the upper edge of its picture at 790.
        const float x = 690, ground = 792;
        var (normal, skill, effects) = (new Node("_normalPoint"), new Node("_skillPoint"), new Node("_effectRoot"));
        var (bullets, buttons) = (new Widget("_bulletRoot", x, ground, 0, 0), new Widget("_actionButtonRoot", 440, 205, 500, 110) { new Row(14) });
        // The demonstration takes these by position, so the two wolves, the bird and the monkey
        // must keep their order.
        Node[] enemies =
        [
            Templates.PreviewActor("Wolf1", Art.Wolf),
            Templates.PreviewActor("Wolf2", Art.Wolf),
            Templates.PreviewActor("Bird", Art.Bird),
            Templates.PreviewActor("Monkey", Art.Monkey),
        ];
        preview = new(selectHero, title, normal, skill);
        demonstration = new(preview, bullets, effects, enemies[0], enemies[1], enemies[2], enemies[3], buttons);
        var actors = new Widget("Actors", x, ground, 0, 0) { new SortGroup(), normal, skill, demonstration };
        foreach (var enemy in enemies) actors.Add(enemy);
        actors.Add(new Node("Hero") { preview });
        actors.Add(effects);
        return new("Stage", Anchor.Fill) { new ScrollView(), new Widget("Show", Anchor.Fill) { actors, bullets, buttons } };
    }

    /// <summary>
    /// Painted from back to front. The two skies meet without a gap because -1051 + 2592 = 1541,
    /// where the second begins; the grass from 727 to 853 overlaps the top of the ground at 790 and
    /// hides its edge.
    /// </summary>
    private static Widget Scenery()
    {
        var glow = Kit.Picture("Glow", Art.FxGlow, 260, 130, 860, 860);
        glow.Get<Image>()!.Tint = Colour.Of("#FFF3CF");
        return new("Scenery", Anchor.Fill)
        {
            new ScrollView(), // nothing of it shows on the other pages
            new Widget("Layers", Anchor.Fill)
            {
                Kit.Picture("Sky", Art.Layer1Sky, -1051, 0, 2592, 1458), Kit.Picture("Sky", Art.Layer1Sky, 1541, 0, 2592, 1458),
                Kit.Picture("Far", Art.Layer2Far, -400, 350, 2400, 730, Fill.Tiled),
                Kit.Picture("Middle", Art.Layer3Middle, -560, 380, 2560, 640, Fill.Tiled),
                glow,
                Kit.Picture("Ground", Art.GroundBody, -90, 790, 2160, 360, Fill.Tiled), Kit.Picture("Grass", Art.GroundTop, -90, 727, 2160, 126, Fill.Tiled),
                Kit.Picture("Bush", Art.Bush1, 171, 696, 198, 108),
                Kit.Picture("Fern", Art.Bush2, 1047, 722, 126, 72),
                Kit.Picture("Fern", Art.Bush2, 956, 742, 88, 50),
            },
        };
    }

    private static Widget Tabs(HeroSelectionSelectTab tabs)
    {
        var row = new Widget("SkillCostume", 1246, 122, 626, 98) { new Row(10) { Align = Anchor.BottomLeft } };
        row.Add(Tab("Skill", Art.StatDamage));
        row.Add(Tab("Costume", Art.IconHero));
        row.Add(tabs);
        return row;

        // The pivot at the lower edge keeps the tab standing on the panel if its scale changes.
        static Widget Tab(string name, Sprite icon) => new(name, size: new(306, 98), pivot: new(0.5f, 0))
        {
            new Image(Art.TabTop, Fill.Sliced),
            new Button(),
            new ButtonSound(),
            Kit.Picture("Icon", icon, 24, 14, 64, 64),
            new Widget("Text", 92, 13, 204, 70) { Kit.Light(name, 44, Anchor.Left) },
        };
    }

    /// <summary>
    /// The order must be that of HeroSelectionCostumeManager.Type, since a tab's index is cast to
    /// it when the list scrolls. The icon must stay the first child widget, as UpdateTabSelected
    /// dims Children[0]. Three tabs of 200 with two gaps of 10 fill the 620.
    /// </summary>
    private static Widget SubTabs(HeroSelectionSelectCostumeTab tabs)
    {
        // The cast matters: in the sprite names below an enum value would be written as its name,
        // not its number.
        const int shown = (int)CostumeType.Panda;
        var row = new Widget("Sections", -6, -6, 620, 84) { new Row(10) };
        foreach (var (name, icon) in new[] { ("Hats", $"CostumeHat{shown}"), ("Shirts", $"CostumeShirt{shown}"), ("Combos", $"CostumeCombo{shown}") })
            row.Add(new Widget(name, size: new(200, 84))
            {
                new Image(Art.SubTab, Fill.Sliced),
                new Button(),
                new ButtonSound(),
                Kit.Picture("Icon", new(icon), 10, 8, 62, 62),
                new Widget("Text", 80, 0, 116, 78) { new Label(name.ToUpperInvariant(), 27) { Align = Anchor.Left } },
            });
        row.Add(tabs);
        return row;
    }

    /// <summary>
    /// The arrows mirror each other in the width of 500: 6 units remain outside either, as 398 + 96
    /// = 494. The plate comes before text, dots and cursor so that these are drawn on it.
    /// </summary>
    private static Widget BuildNavigator(out HeroSelectionSkillNavigator navigator)
    {
        var drag = new DragDetectPanel();
        var text = Kit.Light("", 38);
        var dots = new Widget("_dotRoot", 150, 58, 200, 28) { new Row(12) };
        var cursor = Kit.Picture("_cursor", Art.DotCursor, 0, 0, 40, 40);
        var left = Kit.Button("_buttonLeft", Art.ButtonBlue, 6, 4, 96, 92, new(), Kit.Icon(Art.IconBack, 56));
        var right = Kit.Button("_buttonRight", Art.ButtonBlue, 398, 4, 96, 92, new(), Kit.Icon(Art.IconNext, 56));
        navigator = new(drag, text, left, right, dots, cursor);
        return new Widget("Levels", 440, 806, 500, 104)
        {
            drag,
            navigator,
            new Image { Tint = Colour.Clear },
            Kit.Picture("Plate", Art.PanelDark, 116, 0, 268, 100, Fill.Sliced),
            new Widget("_txtLevel", 150, 6, 200, 44) { text },
            dots,
            cursor,
            left,
            right,
        };
    }
}
