/*
 * Builds the node tree that lies over a running stage: the control buttons, the hero's panel, the
 * coin and gem bars, the pause button, the go sign and the roots for shop and popups. Build runs
 * at the start of Created, because the PlayerController is handed the five control buttons right
 * afterwards. BuildControls and BuildPlayerInfo set their fields and return a widget, which Build
 * then adds in the order of its list. The clips of the hero's panel find the booster pictures by
 * node name, so those strings tie animation and tree together.
 */
using System.Numerics;

namespace WildFive;

// What it is made of, measured on the picture of a stage.
public sealed partial class MainGameUI
{
    private const float MaxWordSize = 22;

    private static readonly Vector2 ControlSize = new(180, 180), ActionSize = new(198, 198), SkillSize = new(162, 162);

    private ControlButton _leftButton = null!, _rightButton = null!, _attackButton = null!, _jumpButton = null!, _skillButton = null!; // all set by Build
    private Widget _playerInfoRoot = null!, _coinBarRoot = null!, _gemBarRoot = null!, _popupRoot = null!, _shopInGameRoot = null!;
    private Button _btnPause = null!;
    private GoGoUI _gogoUI = null!;
    private ClipPlayer _playerInfoAnimator = null!;
    private PlayerProgressBar _hpBar = null!, _manaBar = null!, _shieldBar = null!, _extraManaBar = null!;
    private Widget _boosterDamage = null!, _boosterShield = null!, _boosterMana = null!, _ammoRoot = null!;
    private Image _imgAvatar = null!, _imgFrame = null!, _imgLevel = null!;
    private Label _txtLevel = null!, _ammoText = null!;

    private void Build()
    {
        _coinBarRoot = new("_coinBarRoot", 1250, 28, 240, 72);
        _gemBarRoot = new("_gemBarRoot", 1520, 28, 190, 72);
        // A click and the back key both end in OnClickPause, which checks for itself that this
        // button is active and interactable.
        _btnPause = new(OnClickPause);
        _popupRoot = new("_popupRoot", Anchor.Fill);
        _shopInGameRoot = new("_shopInGameRoot", Anchor.Fill);
        // GoGoUI gets the same two pictures that are hung in the tree below, so it holds what is
        // really seen.
        var (go, arrow) = (new Image(Art.HighlightGo) { TakesHits = false }, new Image(Art.IconNext) { TakesHits = false });
        _gogoUI = new(go, arrow);
        // Later children lie over earlier ones, so the popup root comes last. FixBarPos counts on
        // this order: it gives the coin and gem bars the pause button's index in normal play, and
        // the child count to lift them over a popup.
        Node[] parts =
        [
            BuildControls(),
            BuildPlayerInfo(),
            _coinBarRoot,
            _gemBarRoot,
            Kit.Button("_btnPause", Art.ButtonBlue, 1776, 22, 118, 106, _btnPause, Kit.Icon(Art.IconPause, 66)),
            new Widget("_gogoUI", 1440, 125, 340, 200) // high: it leads into what comes next
            {
                _gogoUI,
                new Widget("Words", Anchor.Centre, size: new(212, 104)) { go }, // one picture: letters would show through each other as they fade
                new Widget("Arrow", Anchor.Right, size: new(180, 180)) { arrow },
            },
            _shopInGameRoot, _popupRoot,
        ];
        foreach (var part in parts) Node.Add(part);
    }

    private Widget BuildControls()
    {
        var buttons = new Widget("Controls", Anchor.Fill) { new Group() };
        // Makes one button and hangs it under Controls. The visible picture lets hits through; the
        // clear image in Touch keeps the default and can receive them. The key's caption is offset
        // by 0.42 of the height, which is -83.16 for a size of 198. Left and Right pass no key, so
        // their caption is empty.
        ControlButton Add(ControlButtonType type, Anchor anchor, Vector2 size, string key = "")
        {
            var button = new ControlButton();
            buttons.Add(new Widget(type.ToString(), anchor, size: size)
            {
                new Image(SpriteFactory.GetControlButton(type)) { TakesHits = false },
                button,
                new Widget("Touch") { new Image { Tint = Colour.Clear } },
                Kit.Words(Kit.Light(key, 34), y: -0.42f * size.Y),
            });
            return button;
        }
        _leftButton = Add(ControlButtonType.Left, Anchor.BottomLeft, ControlSize);
        _rightButton = Add(ControlButtonType.Right, Anchor.BottomLeft, ControlSize);
        _attackButton = Add(ControlButtonType.Attack, Anchor.BottomRight, ActionSize, "J");
        _jumpButton = Add(ControlButtonType.Jump, Anchor.BottomRight, ActionSize, "Space");
        _skillButton = Add(ControlButtonType.Skill, Anchor.BottomRight, SkillSize, "Return");
        return buttons;
    }

    private Widget BuildPlayerInfo()
    {
        _imgAvatar = new Image { TakesHits = false };
        _imgFrame = new Image(Art.FrameAvatar) { TakesHits = false };
        _imgLevel = new Image(Art.BadgeLevel) { TakesHits = false };
        (_txtLevel, _ammoText) = (Kit.Light("", 36), Kit.Light("", 30));
        _boosterDamage = Booster("_boosterDamage", Art.IconBoosterDamage, 0);
        _boosterShield = Booster("_boosterShield", Art.IconBoosterShield, 1);
        _boosterMana = Booster("_boosterMana", Art.IconBoosterMana, 2);
        _ammoRoot = new("_ammoRoot", 172, 118, 168, 50)
        {
            Kit.Picture("Plate", Art.PanelDark, 18, 2, 150, 46, Fill.Sliced),
            Kit.Picture("Gun", Art.IconGun, 0, 0, 50, 50),
            new Widget("Text", 56, 2, 108, 46) { _ammoText },
        };
        // The boosters must stay direct children of the panel under exactly these names, since
        // each clip looks its picture up there and takes for granted that it is found. The idle
        // clip moves nothing.
        _playerInfoAnimator = new(new(new Clip("idle", 1), Appears("ShieldAppear", "_boosterShield"), Appears("ExtraManaAppear", "_boosterMana"),
            Appears("DamageAppear", "_boosterDamage"),
            Breaks("ShieldBreak", "_boosterShield"), Breaks("ExtraManaRunOut", "_boosterMana"))) { InRealTime = true };
        // The bar fields are filled through out parameters while this list is evaluated. Level
        // stands last so that its badge lies over the corner of the avatar.
        return _playerInfoRoot = new("_playerInfoRoot", 8, 22, 510, 190)
        {
            _playerInfoAnimator,
            new Widget("Avatar", 18, 0, 150, 150) { _imgFrame, new Widget("Icon", 18, 18, 114, 114) { _imgAvatar } },
            Templates.FightBar("_hpBar", 174, 14, 330, 50, Art.BarHealth, out _hpBar),
            Templates.FightBar("_manaBar", 174, 70, 300, 42, Art.BarMana, out _manaBar),
            Templates.FightBar("_shieldBar", 510, 18, 170, 42, Art.BarShield, out _shieldBar, marked: false),
            Templates.FightBar("_extraManaBar", 480, 70, 150, 42, Art.BarMana, out _extraManaBar, marked: false),
            _ammoRoot, _boosterDamage, _boosterShield, _boosterMana,
            new Widget("Level", 0, 86, 85, 85) { _imgLevel, Kit.Words(_txtLevel, y: -10) },
        };
    }

    /// <summary>
    /// Places count from 0 and are 58 apart: x is 350, 408 and 466, which leaves 4 units between
    /// pictures 54 wide.
    /// </summary>
    private static Widget Booster(string name, Sprite picture, int place) => Kit.Picture(name, picture, 350 + 58 * place, 116, 54, 54);

    /// <summary>
    /// Drops the picture in from 2.5 times its size: at share 0 the bounce is 0, so the scale is 1
    /// + 1.5. The test on share makes the clip end on exactly 1.
    /// </summary>
    private static Clip Appears(string name, string booster) => new(name, 0.7f)
    {
        Moves = (panel, share) => panel.Child(booster)!.Scale = new Vector2(share < 1 ? 1 + 1.5f * (1 - Eases.OutBounce(share)) : 1),
    };

    /// <summary>
    /// InBack first dips below 0, so the picture swells a little before it shrinks away. At share 1
    /// the scale is back at 1, ready for the next time; hiding the picture is no part of the clip.
    /// </summary>
    private static Clip Breaks(string name, string booster) => new(name, 0.5f)
    {
        Moves = (panel, share) => panel.Child(booster)!.Scale = new Vector2(share < 1 ? 1 - Eases.InBack(share) : 1),
    };
}
