/*
 * Builds the widgets of the world map: templates for the zones, the stage buttons and their parts,
 * and the page that holds them all. Build makes one navigator for the zone pictures and another,
 * linked to it, for the groups of stage buttons. The managers, the notice and the mission receive
 * what they work on through their constructors, and StageSelectionManager joins them. Each of them
 * is also placed in the page, so an object made here usually has two uses: as an argument and as a
 * part of the tree.
 */
using System.Numerics;

namespace WildFive;

public static partial class Templates
{
    /// <summary>In the order of play.</summary>
    public static readonly Template[] Zones =
    [
        Zone(Art.MapMeadow1, Art.MapMeadow2, Art.MapMeadow3, Art.MapMeadow4),
        Zone(Art.MapDesert1, Art.MapDesert2, Art.MapDesert3, Art.MapDesert4),
        Zone(Art.MapHeights1, Art.MapHeights2, Art.MapHeights3, Art.MapHeights4),
        Zone(Art.MapSwamp1, Art.MapSwamp2, Art.MapSwamp3, Art.MapSwamp4), Zone(Art.MapIce1, Art.MapIce2, Art.MapIce3, Art.MapIce4),
    ];

    /// <summary>
    /// Made by Zone like the others, so it has the same four layers and components.
    /// </summary>
    public static readonly Template ZoneComingSoon = Zone(Art.MapSoon1, Art.MapSoon2, Art.MapSoon3, Art.MapSoon4);
    public static readonly Template ComingSoon = new(static () => Kit.Picture("ComingSoon", Art.MapSoonSign, 580, 460, 760, 230));
    public static readonly Template LockZoneButton = new(static () => Kit.Figure("LockZoneButton", new RigView(Art.FxUnlock), "Locked", 0, -208, 1.4f));
    public static readonly Template UnlockZoneButton = new(static () => BuyButton("UnlockZoneButton", 784, 874, 352, 128, 66));

    public static readonly Template StageButtonGroup =
        new(static () => new Widget("StageButtonGroup", Anchor.Left, new(Canvas.PictureSize.X / 2, -227), new(Canvas.PictureSize.X, 150)));

    public static readonly Template StageButton = new(static () =>
    {
        // Made beforehand, since the widget holds all three and StageButton works on the same
        // three.
        var (button, face, drag) = (new Button(), new Image(Art.Stage), new PassDrag());
        return new Widget("StageButton", Anchor.Left, size: new(150, 150)) { face, button, new ButtonZoom(), drag, new StageButton(button, face, drag) };
    });

    /// <summary>
    /// Left empty here; StageButton.ShowNumber writes the number.
    /// </summary>
    public static readonly Template StageButtonText = new(static () => new Widget("Number", Anchor.Centre, new(0, 4)) { Kit.Light("", 74) });

    public static readonly Template StageButtonStars = new(static () =>
    {
        // The Group gives the three stars one common alpha, which StageButton.ShowParts fades.
        var stars = new Widget("Stars", 8, 114, 134, 60) { new Group() };
        for (var i = 0; i < 3; i++)
        {
            // The places begin at 0, 41 and 82, and the last ends at 82 + 52 = 134, the width of
            // the row. The middle one is offset by 8.
            var place = Kit.Picture("Place", Art.IconStarEmpty, 41 * i, i == 1 ? 8 : 0, 52, 52);
            // StageButton.ShowStars finds this star as Children[i].Children[0], so it has to stay
            // the first child of its place, and the places have to stay in order.
            place.Add(Kit.Picture("Star", Art.IconStar, 0, 0, 52, 52));
            stars.Add(place);
        }
        return stars;
    });

    /// <summary>
    /// StageButton.UpdateUI copies it when a checkpoint appears and destroys the copy when there is
    /// none.
    /// </summary>
    public static readonly Template StageButtonCheckpoint = new(static () => Kit.Picture("Checkpoint", Art.IconFlag, 105, -32, 76, 76));

    // Each layer is wider than the picture by what it runs ahead.
    private static Template Zone(params Sprite[] pictures) => new(() =>
    {
        // One entry for each picture, by index: the first layer gets -30, the fourth -220. A fifth
        // picture would run past the end of the array.
        float[] ahead = [30, 70, 130, 220];
        var layers = pictures
            .Select((picture, i) => new StageSelectionZoneParallax.Layer(new($"Layer{i + 1}") { Kit.Shown(picture) }, -ahead[i])).ToArray();
        var parallax = new StageSelectionZoneParallax(layers);
        var render = new StageSelectionZoneLayerRender(parallax);
        var page = new Widget("Zone", size: Canvas.PictureSize) { parallax };
        // The parallax and its render know the layers as objects; here their nodes become children
        // of the page, in the order of the pictures.
        foreach (var layer in layers) page.Add(layer.Transform);
        page.Add(render);
        page.Add(new StageSelectionZone(render));
        return page;
    });
}

/// <summary>The menu's page with the world map.</summary>
public static class StageSelectionPage
{
    /// <summary>
    /// The manager is a part of the page as well; returning it spares the caller a search through
    /// the tree.
    /// </summary>
    public static (Widget Page, StageSelectionManager Manager) Build(PageNavigatior mainMenuNavigator)
    {
        // Given to the zones' navigator and also placed in the "Zones" widget below; both have to
        // be the same panel.
        var drag = new DragDetectPanel();
        var zones = new PageNavigatior { PageRoot = Pages(new Row()), DragDetectPanel = drag };
        // Has no drag panel of its own and is tied to the zones' navigator instead, so that stages
        // and zones can turn together.
        var groups = new PageNavigatior { PageRoot = Pages(null), LinkedPageNavigator = zones };
        // The price label goes to the notice and is shown in the bubble, so what the notice writes
        // appears there.
        var (zoneManager, buttonManager, price) = (new StageSelectionZoneManager(zones), new StageSelectionStageButtonManager(groups), Kit.Dark("", 48));
        var notice = new StageSelectionUnlockZoneNotify(zones, price);
        var mission = new StageSelectionMission(mainMenuNavigator);
        var manager = new StageSelectionManager(buttonManager, zoneManager, notice, mission);
        var page = new Widget("MapPage", size: Canvas.PictureSize)
        {
            new ScrollView(), // nothing of it shows on the other pages
            new Widget("Colour", Anchor.Fill) { Kit.Shown(Art.Pixel), new StageSelectionBackgroundColor(zones) },
            new Widget("Sky", Anchor.Fill) { Kit.Shown(Art.MapSky) },
            Whole("Zones", zones, drag, new Image { Tint = Colour.Clear }, zoneManager),
            Whole("Stages", groups, buttonManager),
            Arrows(zones),
            ZoneBubble("_unlockZoneNotify", notice, price),
            new Widget("_mission", 26, 872, 456, 188) { new Image(Art.PanelDark, Fill.Sliced), mission }, manager,
        };
        // Looked up by name, so these strings have to match the ones given to Whole above.
        page.Child("Zones")!.Add(zones.PageRoot);
        page.Child("Stages")!.Add(groups.PageRoot);
        return (page, manager);
    }

    /// <summary>
    /// The caller passes in the notice and the label that it holds, so the bubble shows the same
    /// objects. With the pivot on the right edge, the offset of -10 leaves a gap of 10 to the
    /// parent's right side.
    /// </summary>
    public static Widget ZoneBubble(string name, ZoneNotice notice, Label price) => new(name, Anchor.TopRight, new(-10, -535), new(240, 190), new(1, 0.5f))
    {
        new Image(Art.Bubble),
        new Button(),
        new ButtonSound(),
        notice,
        Kit.Picture("Lock", Art.IconLock, 66, 18, 68, 68),
        new Widget("Price", 0, 90, 200, 61) { new Row(10), Kit.Icon(Art.IconGem, 58), new Widget("_txtPrice") { price } },
    };

    private static Widget Arrows(PageNavigatior zones)
    {
        // ZoneArrows gets the very widgets that are shown, so that it can act on them.
        var (back, next) = (Arrow("Back", Art.IconBack, 190), Arrow("Next", Art.IconNext, 1740));
        return new("Arrows", Anchor.Fill) { new ZoneArrows(zones, back, next), back, next };

        // Above the bubble with the next zone's price.
        static Widget Arrow(string name, Sprite icon, float x) => Kit.Button(name, Art.ButtonBlue, x, 300, 104, 104, new(), Kit.Icon(icon, 58));
    }

    /// <summary>
    /// With a row the pages are laid out side by side; with null they stay where they are put, as
    /// the stage groups do.
    /// </summary>
    private static Widget Pages(Row? row)
    {
        var pages = new Widget("Pages", Anchor.TopLeft, default, Canvas.PictureSize, new(0, 1));
        if (row != null) pages.Add(row);
        return pages;
    }

    /// <summary>
    /// Pinned by its top left corner and as large as the picture, so the layers of the page made
    /// with it lie exactly over each other.
    /// </summary>
    private static Widget Whole(string name, params ReadOnlySpan<Component> parts)
    {
        var widget = new Widget(name, Anchor.TopLeft, default, Canvas.PictureSize, new(0, 1));
        foreach (var part in parts) widget.Add(part);
        return widget;
    }
}
