/*
 * Builds the tree of the win screen and offers it as Templates.WinTruckUI, which MainGameUI copies
 * after a win. Build makes the component with the parts that are needed first; Middle, Top and
 * Bottom set the remaining fields while they make their widgets. The three clips scale the child
 * "Middle" and fade the child "Scenery", both found by name under the root. WinGameUI plays them
 * and takes the lengths of Arrive and Leave as the time its states last.
 */
using System.Numerics;

namespace WildFive;

public sealed partial class WinGameUI
{
    private ClipPlayer _animator = null!; // all set by the template
    private Group _canvasGroup = null!;
    private Widget _topUI = null!, _bottomUI = null!, _shopButtonRoot = null!, _hpBonusStartTarget = null!, _manaBonusStartTarget = null!,
        _coinAdsStartTarget = null!;
    private StarBar _starBar = null!;
    private InfoBar _hpBar = null!, _manaBar = null!;
    private Label _txtBonusCoin = null!;
    private TruckButton _truckAdsButton = null!;
    private Button _btnRestart = null!, _btnNextStage = null!;
    private Widget[] _starAppears = [];
    private Node[] _starAppearParticles = [];

    internal static Node Build()
    {
        // Made before the widgets, because Middle and Bottom hang up its bonus label, buttons and
        // shop root. The group starts locked, and OnBottomShown unlocks it.
        var screen = new WinGameUI
        {
            _canvasGroup = new() { Interactable = false },
            _btnRestart = new(),
            _btnNextStage = new(),
            _txtBonusCoin = new("0", 52, Kit.Gold, Kit.Ink) { Align = Anchor.Left },
            _shopButtonRoot = new("_shopButtonRoot", 1734, 812, 156, 156),
        };
        // The second value is the scenery's alpha. On arrival 4 * share reaches 1 after a quarter
        // of the clip, 0.2 s of 0.8; on leaving 2 - 2 * share stays at 1 or more for the first
        // half, 0.25 s, and then falls to 0.
        screen._animator = new(new(
            Stands("Arrive", 0.8f, static share => (Eases.OutBack(share), 4 * share)),
            Stands("AfterGetStars", 0.4f, static _ => (1, 1)),
            Stands("Leave", 0.5f, static share => (1 - Eases.InBack(share), 2 - 2 * share))),
            new(new ClipState("Arrive"), new("AfterGetStars"), new("Leave")));
        return new Widget("WinTruckUI", Anchor.Fill)
        {
            screen, screen._animator, screen._canvasGroup,
            new Widget("Scenery", Anchor.Fill)
            {
                new Group(),
                Glow.Of("Glow", new(0, 260), 2600, Glow.Win, speed: 6),
                Templates.EndFloor(),
                Kit.Picture("Shadow", Art.Shadow, 230, 980, 270, 44),
                Kit.Figure("Hero", PlayerSkinConfig.Figure(GamePrefs.PlayerType), "cheer", -630, -460, 2.6f),
                Kit.Confetti(),
            },
            screen.Middle(), screen.Top(), screen.Bottom(),
        };
    }

    private static Clip Stands(string name, float length, Func<float, (float Size, float Scenery)> at) => new(name, length)
    {
        Moves = (node, share) =>
        {
            var (size, scenery) = at(share);
            node.Child("Middle")!.Scale = new Vector2(size);
            // Capping the upper end lets a clip hand in more than 1 and so fade in only a part of
            // its time.
            node.Child("Scenery")!.Get<Group>()!.Alpha = Math.Min(1, scenery);
        },
    };

    private Widget Middle()
    {
        const float row = 82;
        // The panel is 210 high with the mana row and 128 without.
        var height = MainGame.MainPlayer is { TotalMana: > 0 } ? 128 + row : 128; // no row for a bar that he doesn't have
        var bars = new Widget("Bars", 588, 484, 750, height) { new Image(Art.Panel, Fill.Sliced) { TakesHits = false } };
        bars.Add(Templates.InfoBar(30, 22, Art.PotionHealth, Art.BarHealth, out _hpBar));
        // Made even for a hero without mana, so that the field is set; InitUI then switches the
        // bar off.
        bars.Add(Templates.InfoBar(30, 22 + row, Art.PotionMana, Art.BarMana, out _manaBar));
        (_hpBonusStartTarget, _manaBonusStartTarget) = (new("HP", 220, 40, 40, 40), new("Mana", 220, 40 + row, 40, 40));
        // This box and the next show nothing. They mark where the bonus coins start to fly in
        // EnterPlusBonus.
        bars.Add(_hpBonusStartTarget);
        bars.Add(_manaBonusStartTarget);
        // Placed from the panel's middle, so it follows the height: y is 22 for 128 and 63 for
        // 210.
        bars.Add(_coinAdsStartTarget = Kit.Picture("Coin", Art.IconCoin, 438, height / 2 - 42, 76, 76));
        bars.Add(new Widget("Bonus", 526, height / 2 - 46, 200, 84) { _txtBonusCoin });

        var middle = new Widget("Middle", Anchor.Fill) { bars, Kit.Ribbon("Title", new Label("STAGE CLEAR!", 72), 496, 326, 928, 138) };
        // The order is the order of winning: InitUI and EnterPlusStar use the number of stars as
        // an index here.
        _starAppears = [StarAt(630, 162, 190, 12), StarAt(846, 92, 230, 0), StarAt(1100, 162, 190, -12)];
        // One burst for each star, at the same index and place, because EnterPlusStar pairs them
        // by index.
        _starAppearParticles =
        [
            .. _starAppears.Select(static star => (Node)new Widget("Burst", star.Anchor, star.Place)
            {
                new Node(scale: new(Kit.WorldUnit)) { new Emitter(Fx.Stars.Of(10, (2, 5), 0.7f, (0.2f, 0.4f), Fx.Gold)) },
            }),
        ];
        // Three passes, so that all sockets lie below all stars and the bursts on top. The sockets
        // stay visible as empty places while a star still has scale 0.
        foreach (var star in _starAppears)
        {
            var socket = new Widget("Socket", star.Anchor, star.Place, star.Size) { new Image(Art.IconStarEmpty) { TakesHits = false } };
            socket.LocalAngle = star.LocalAngle;
            middle.Add(socket);
        }
        foreach (var star in _starAppears) middle.Add(star);
        foreach (var burst in _starAppearParticles) middle.Add(burst);
        return middle;
    }

    private static Widget StarAt(float x, float y, float size, float angle)
    {
        var star = Kit.Picture("Star", Art.IconStar, x, y, size, size);
        star.LocalAngle = angle;
        return star;
    }

    private Widget Top()
    {
        var level = Kit.Light("", 40);
        var stars = Kit.Light("", 30);
        var fill = new Image(Art.BarProgress, Fill.Horizontal) { TakesHits = false };
        var glow = new Image(Art.PanelDark, Fill.Sliced) { Tint = Kit.Gold, TakesHits = false };
        // Two labels and two images go in by position. A swapped pair would still compile, but
        // show the level where the stars belong, or fill the glow instead of the bar.
        _starBar = new(level, stars, fill, glow);
        // The order is from back to front: plate, glow, bar, fill, text, badge. The fill lies 7
        // units inside the bar on each side: x is 84 + 7 = 91 and the width 336 - 14 = 322.
        return _topUI = new("_topUI", 740, 14, 440, 100)
        {
            new Widget("_starBar", 0, 0, 440, 100)
            {
                _starBar, Kit.Picture("Plate", Art.PanelDark, 40, 16, 396, 68, Fill.Sliced), new Widget("_imgBarBG", 40, 16, 396, 68) { glow },
                Kit.Picture("Bar", Art.Bar, 84, 28, 336, 44, Fill.Sliced),
                new Widget("_imgBar", 91, 35, 322, 30) { fill },
                new Widget("_txtStar", 84, 28, 336, 44) { stars },
                Kit.Picture("Badge", Art.BadgeLevel, 0, 0, 99, 99), new Widget("_txtLevel", 0, 16, 99, 90) { level },
            },
        };
    }

    private Widget Bottom()
    {
        var (icon, button) = (new Image(Art.IconVideo) { TakesHits = false }, new Button());
        // The truck button holds the same icon and button that are hung in the tree below, so what
        // it switches is what the player sees.
        _truckAdsButton = new(icon) { Button = button };
        // One widget holds all the buttons, so WinGameUI can slide and hide them together.
        // Restart, Next and shop stand 24 units apart; the shop root is still empty and gets its
        // button in InitUI.
        return _bottomUI = new("_bottomUI", Anchor.Fill)
        {
            Templates.Truck("_truckAdsButton", 862, 0.55f, button, _truckAdsButton, Kit.Picture("Coin", Art.IconCoin, 50, 88, 66, 66),
                new Widget("Words", 118, 88, 80, 66) { Kit.Light("x2", 56) }, new Widget("Video", 198, 89, 65, 65) { icon }),
            Kit.Button("_btnNextStage", Art.ButtonGreen, 1290, 812, 420, 156, _btnNextStage, Kit.Words(Kit.Light("Next", 80), x: -38),
                Kit.Icon(Art.IconNext, 84, x: 106)),
            Kit.Button("_btnRestart", Art.ButtonBlue, 1110, 812, 156, 156, _btnRestart, Kit.Icon(Art.IconRestart, 90)), _shopButtonRoot,
        };
    }
}

public static partial class Templates
{
    public static readonly Template WinTruckUI = new(WinGameUI.Build);
}
