/*
 * Builds the stage menu and its smaller parts in code. Build first makes a StageMenu whose fields
 * hold the labels, buttons and widgets, then arranges these into a tree and returns its root, with
 * the menu itself as one of the root's components. The menu's methods later change the objects
 * through the fields, so each has to be both assigned and added to the tree. The templates at the
 * end wrap Build and make the info item and the booster button, whose components are handed the
 * parts they switch.
 */
namespace WildFive;

public sealed partial class StageMenu
{
    private Label _txtStage = null!, _txtContinuePrice = null!, _txtAmmo = null!; // all set by the template
    private Button _btnRestart = null!, _btnContinue = null!, _btnContinueAds = null!, _btnContinuePurchase = null!, _btnClose = null!;
    private Widget _boosterButtonRoot = null!, _boosterRoot = null!, _checkpointRoot = null!, _stageInfoContainer = null!, _rootBottom = null!,
        _ammoRoot = null!, _characterRoot = null!, _characterShadow = null!, _scenery = null!, _popupRoot = null!;
    /// <summary>
    /// _boosterIcons is looked up by (int)Booster, so its order in Build (Damage, Shield, Mana) has
    /// to be that of the enum.
    /// </summary>
    private Widget[] _stars = [], _boosterIcons = [];
    /// <summary>
    /// Filled through the out arguments of FightBar while the root is put together, so nothing may
    /// use them before that.
    /// </summary>
    private PlayerProgressBar _hpBar = null!, _shieldBar = null!, _manaBar = null!, _extraManaBar = null!;

    internal static Node Build()
    {
        // Holds what needs no other field of the menu. Parts that contain another field's object
        // are put together afterwards, when menu can be named.
        var menu = new StageMenu
        {
            _txtStage = new("", 64), _txtContinuePrice = Kit.Light("", 64), _txtAmmo = Kit.Light("", 40, Anchor.Left),
            _btnRestart = new(), _btnContinue = new(), _btnContinueAds = new(), _btnContinuePurchase = new(), _btnClose = new(),
            _stars =
            [
                Kit.Picture("Star1", Art.IconStar, 549, 17, 130, 130),
                Kit.Picture("Star2", Art.IconStar, 670, -32, 160, 160),
                Kit.Picture("Star3", Art.IconStar, 821, 17, 130, 130),
            ],
            _boosterIcons = [BoosterIcon(Booster.Damage, 432), BoosterIcon(Booster.Shield, 534), BoosterIcon(Booster.Mana, 636)],
            _boosterButtonRoot = new("_boosterButtonRoot", Anchor.Fill) { new Row(14) { Align = Anchor.TopLeft } },
            _boosterRoot = new("_boosterRoot", 656, 440, 796, 330), _checkpointRoot = new("_checkpointRoot", 656, 300, 796, 400),
            _stageInfoContainer = new("_stageInfoContainer", 0, -180, 796, 150) { new Row(14) { Align = Anchor.TopLeft } },
            _characterRoot = new("_characterRoot", 330, 746, 10, 10) { Scale = new(1.13f) },
            _characterShadow = Kit.Picture("_characterShadow", Art.Shadow, 205, 722, 250, 48),
            _scenery = Scenery(),
            _popupRoot = new("_popupRoot", Anchor.Centre, size: 2 * Canvas.PictureSize),
            _rootBottom = new("_rootBottom", 30, 806, 1440, 160),
        };
        // Lies above the booster buttons: at 440 - 180 = 260 and 150 high it ends at 410, which
        // leaves 30 before they begin.
        menu._boosterRoot.Add(menu._stageInfoContainer);
        menu._boosterRoot.Add(menu._boosterButtonRoot);
        // The checkpoint's root reaches from 300 to 700 and the booster root begins at 440 in the
        // same columns, so the two would cover each other if shown together.
        menu._checkpointRoot.Add(Kit.Figure("Flag", new(Art.CheckpointPost), "Bouncing", -250, -130, 1.5f));
        menu._checkpointRoot.Add(new Widget("Text", 330, 120, 440, 160)
        {
            new Label("Your game is saved here", 54, Kit.Ink) { Align = Anchor.Left, Wraps = true },
        });
        // Made here because it contains _txtAmmo, which cannot be reached inside the initialiser
        // above.
        menu._ammoRoot = new("_ammoRoot", 66, 396, 200, 56)
        {
            Kit.Picture("Icon", Art.IconGun, 0, 0, 56, 56),
            new Widget("Text", 66, 0, 130, 56) { menu._txtAmmo },
        };

        // the cell without its rim, whose corners are as much rounder
        var window = new Node("Window", at: new(0, 2, 0), scale: new(Kit.WorldUnit * 5 / 6))
        {
            new Mask(Art.Cell) { Size = new(6.72f, 7.03f), Fill = Fill.Sliced },
        };
        // The zone leaves a rim of 19 all round: (570 - 532) / 2 across and (600 - 562) / 2 down.
        var view = new Widget("View", 43, 241, 570, 600)
        {
            new Image(Art.Cell, Fill.Sliced),
            window,
            new Widget("Zone", Anchor.Centre, size: new(532, 562)) { menu._scenery },
        };
        // The three empty stars repeat the places and sizes given to _stars, so that a star
        // switched off leaves its empty place to be seen. Change both together.
        var root = new Widget("StageMenu", 210, 40, 1500, 1000)
        {
            menu, new Group(), new Widget("Panel", 0, 156, 1500, 730) { new Image(Art.Panel, Fill.Sliced) },
            Empty(549, 17, 130), Empty(670, -32, 160), Empty(821, 17, 130), menu._stars[0], menu._stars[1], menu._stars[2],
            Kit.Ribbon("_txtStage", menu._txtStage, 350, 92, 800, 134), view, menu._characterShadow, menu._characterRoot,
            Kit.Picture("Health", Art.StatHealth, 66, 262, 52, 52),
            Templates.FightBar("_hpBar", 128, 266, 330, 46, Art.BarHealth, out menu._hpBar),
            Templates.FightBar("_shieldBar", 466, 270, 130, 38, Art.BarShield, out menu._shieldBar, marked: false),
            Templates.FightBar("_manaBar", 128, 322, 300, 40, Art.BarMana, out menu._manaBar),
            Templates.FightBar("_extraManaBar", 436, 324, 130, 36, Art.BarMana, out menu._extraManaBar, marked: false),
            menu._ammoRoot, menu._boosterIcons[0], menu._boosterIcons[1], menu._boosterIcons[2], menu._boosterRoot, menu._checkpointRoot, menu._rootBottom,
            Kit.Button("_btnClose", Art.ButtonRed, 1410, 116, 112, 106, menu._btnClose, Kit.Icon(Art.IconClose, 64)), menu._popupRoot,
        };
        // A child of the bar, so that it disappears with it for a hero without mana. Its x of 128
        // - 62 = 66 puts it in line with the health picture, which stands by itself because that
        // bar is not hidden.
        menu._manaBar.Node.Add(Kit.Picture("Mana", Art.StatMana, -62, -6, 52, 52));
        // Spans 764 to 1284 and so overlaps the two other ways to continue; shown together with
        // them, it would cover them.
        menu._rootBottom.Add(Kit.Button("_btnContinue", Art.ButtonGreen, 764, 0, 520, 160, menu._btnContinue,
            Kit.Words(Kit.Light("Play", 85), x: -49), Kit.Icon(Art.IconNext, 88, x: 94)));
        menu._rootBottom.Add(Kit.Button("_btnRestart", Art.ButtonBlue, 0, 16, 420, 140, menu._btnRestart, Kit.Icon(Art.IconRestart, 64, x: -107),
            Kit.Words(Kit.Light("Restart", 54), x: 30)));
        // Restart, this one and the purchase fill the row of 1440 exactly: 0 to 420, 450 to 930
        // and 960 to 1440, with gaps of 30.
        menu._rootBottom.Add(Kit.Button("_btnContinueAds", Art.ButtonGreen, 450, 16, 480, 140, menu._btnContinueAds,
            Kit.Icon(Art.IconVideo, 72, x: -121), Kit.Words(Kit.Light("Continue", 54), x: 40)));
        // The label is empty until the price is written to _txtContinuePrice.
        menu._rootBottom.Add(Kit.Button("_btnContinuePurchase", Art.ButtonBlue, 960, 16, 480, 140, menu._btnContinuePurchase,
            Kit.Icon(Art.IconCoin, 76, x: -44), Kit.Words(menu._txtContinuePrice, x: 50)));
        return root;
    }

    private static Widget Empty(float x, float y, float size) => Kit.Picture("Empty", Art.IconStarEmpty, x, y, size, size);
    /// <summary>
    /// The heights given in Build, 432, 534 and 636, leave 10 between icons that are 92 high.
    /// </summary>
    private static Widget BoosterIcon(Booster type, float y) => Kit.Picture($"{type}", SpriteFactory.IconBooster(type), 496, y, 92, 92);

    // The same place as on the hero page, from further away. Each part is named after its picture, which every zone has of its own.
    private static Widget Scenery()
    {
        // The four layers share their left edge and their bottom: -107 + 720, 126 + 487, 186 + 427
        // and 206 + 407 all give 613. A layer of another height needs its y changed to match. The
        // ground begins at 423 and so overlaps their lower ends.
        return new("_scenery", Anchor.Fill)
        {
            Part(Art.Layer1Sky, -634, -107, 1280, 720),
            Part(Art.Layer2Far, -634, 126, 1280, 487),
            Part(Art.Layer3Middle, -634, 186, 1280, 427),
            Part(Art.Layer4Near, -634, 206, 1280, 407),
            Part(Art.GroundBody, -14, 486, 720, 180, Fill.Tiled), Part(Art.GroundTop, -14, 423, 720, 126, Fill.Tiled), Part(Art.Bush1, -2, 412, 158, 86),
        };

        // Takes no hits, so it cannot catch clicks meant for the menu, and shows only within the
        // mask of the window. The ground's pictures are tiled, which repeats them over the width
        // instead of stretching them.
        static Widget Part(Sprite picture, float x, float y, float width, float height, Fill fill = Fill.Stretched) =>
            new(picture.Name, x, y, width, height) { new Image(picture, fill) { TakesHits = false, OnlyInMasks = true } };
    }
}

public static partial class Templates
{
    /// <summary>
    /// The full name is needed, because StageMenu alone means this field here.
    /// </summary>
    public static readonly Template StageMenu = new(WildFive.StageMenu.Build);

    public static readonly Template StageInfoItem = new(static () =>
    {
        var (icon, text) = (Kit.Shown(), Kit.Dark("", 54, Anchor.Right)); // three digits, beside their picture
        // Three of these with two gaps of 14 make 3 * 256 + 28 = 796, the width of their
        // container. The icon and the text have widgets of their own, so that
        // StageInfoItem.Construct can move the one and hide the other.
        return new Widget("StageInfoItem", size: new(256, 140))
        {
            new StageInfoItem(icon, text),
            Kit.Shown(Art.Cell, Fill.Sliced),
            new Widget("_icon", 18, 18, 96, 96) { icon },
            new Widget("_text", 120, 18, 110, 96) { text },
        };
    });

    public static readonly Template BoosterButton = new(static () =>
    {
        // The count is shown in the amount and also given to BoosterBar, which therefore has the
        // label that the player sees.
        var (icon, count) = (Kit.Shown(), Kit.Light("", 38));
        var picture = new Widget("_icon", 48, 56, 160, 160) { icon };
        var amount = new Widget("_rootAmount", 140, 236, 92, 56) { Kit.Shown(Art.PanelDark, Fill.Sliced), Kit.Words(count) };
        // Centred on the picture: 8 + 120 = 48 + 80 across and 16 + 120 = 56 + 80 down.
        var glow = new Widget("Glow", 8, 16, 240, 240) { new Image(Art.FxGlow) { TakesHits = false, Tint = Kit.Gold } };
        // Holds all that marks a selection, so that BoosterButton switches the frame, the glow and
        // the tick with one node.
        var chosen = new Widget("_selectObj", Anchor.Fill)
        {
            Kit.Shown(Art.CellChosen, Fill.Sliced),
            glow,
            Kit.Picture("Tick", Art.IconTick, 176, 20, 72, 72),
        };
        // Overlaps the amount in the lower right corner; UpdateUI shows only one of the two,
        // depending on the stock.
        var plus = Kit.Picture("_plusIcon", Art.IconPlus, 172, 226, 68, 68);
        // Button and BoosterBar have to sit on this same widget, because BoosterButton.Created
        // fetches them from its own node. The width is that of the info items, so three buttons
        // also fill 796.
        return new Widget("BoosterButton", size: new(256, 330))
        {
            new Image(Art.Cell, Fill.Sliced),
            new Button(),
            new ButtonZoom(),
            new BoosterBar { TxtResource = count, IconTransform = picture, AddTarget = picture },
            new BoosterButton(icon, amount, chosen, plus),
            chosen,
            picture,
            amount,
            plus,
        };
    });
}
