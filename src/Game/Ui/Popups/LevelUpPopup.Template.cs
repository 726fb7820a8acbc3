/*
 * Builds the tree of the popup and fills the fields that its other half animates. Build first
 * makes the parts that must be reached later, then the tree that holds them, with Star and Bar for
 * the repeated pieces. The charging star stands beside _rootLevelUp, not in it, so the result can
 * stay hidden while the star plays.
 */
using System.Numerics;

namespace WildFive;

public sealed partial class LevelUpPopup
{
    private ClipPlayer _starAppearAnimator = null!; // all set by the template
    private Image _imgFlash = null!, _imgNewUpgrade = null!;
    private Widget _rootLevelUp = null!, _rootInfoBar = null!, _glowTransform = null!;
    private InfoBar _hpBar = null!, _manaBar = null!, _dmgBar = null!;
    private Label _txtHP = null!, _txtMana = null!, _txtDmg = null!, _txtBonusCoin = null!;
    private Label[] _txtLevels = [];

    internal static Node Build()
    {
        var popup = new LevelUpPopup();
        // The first label goes on the charging star and the second on the badge of the result.
        // ShowLevel writes both, so the number stays the same when one replaces the other.
        popup._txtLevels = [Kit.Light("", 120), Kit.Light("", 120)];
        // OnPopupShow asks for the length of this clip by its name, so both must change together.
        // The scale runs from 0.4 to 1.2 and overshoots on the way.
        popup._starAppearAnimator = new(new(new Clip("LevelStarAppear", 1.2f)
        {
            Moves = static (node, share) => node.Scale = new Vector2(0.4f + 0.8f * Eases.OutBack(share)),
        })) { InRealTime = true };
        // Starts transparent on a node that is off; OnPopupShow has to switch the node on as well
        // as fade the image.
        popup._imgFlash = new() { Tint = Colour.White with { A = 0 }, TakesHits = false };
        popup._imgNewUpgrade = Kit.Shown();
        popup._txtBonusCoin = new("", 64, Kit.Gold, Kit.Ink);
        popup._glowTransform = Glow.Of("Glow", new(0, 180), 1500, Glow.Gold);
        popup._rootInfoBar = new("Bars", 690, 540, 540, 260)
        {
            popup.Bar(0, Art.StatHealth, Art.BarHealth, out popup._hpBar, out popup._txtHP),
            popup.Bar(1, Art.StatMana, Art.BarMana, out popup._manaBar, out popup._txtMana),
            popup.Bar(2, Art.StatDamage, Art.BarProgress, out popup._dmgBar, out popup._txtDmg),
        };
        popup._rootLevelUp = new("LevelUp", Anchor.Fill)
        {
            popup._glowTransform, Star("Badge", popup._txtLevels[1]), popup._rootInfoBar,
            Kit.Picture("Coins", Art.PackCoin1, 760, 830, 150, 150), new Widget("Bonus", 920, 850, 300, 110) { popup._txtBonusCoin },
            new Widget("Skill", 1300, 560, 220, 220) { popup._imgNewUpgrade },
        };
        var star = Star("Star", popup._txtLevels[0]);
        // The animator sits on the star's own node, so switching that node off hides the star and
        // its number.
        star.Add(popup._starAppearAnimator);
        return new Widget("LevelUpPopup", Anchor.Fill)
        {
            popup,
            new Group(),
            star,
            popup._rootLevelUp,
            new Widget("Flash", Anchor.Fill, active: false) { popup._imgFlash },
        };
    }

    /// <summary>
    /// Both stars get the same place and size, so the badge appears just where the charging star
    /// vanished.
    /// </summary>
    private static Widget Star(string name, Label level) => new(name, 760, 160, 400, 400)
    {
        Kit.Shown(Art.IconStar),
        Kit.Words(level, y: -24),
    };

    private Widget Bar(int row, Sprite icon, Sprite filling, out InfoBar bar, out Label plus)
    {
        plus = new("", 44, Kit.Gain, Kit.Ink);
        var widget = Templates.InfoBar(80, 90 * row, icon, filling, out bar);
        widget.Add(new Widget("Plus", 425, 0, 120, 60) { plus });
        return widget;
    }
}

public static partial class Templates
{
    public static readonly Template LevelUpPopup = new(WildFive.LevelUpPopup.Build);
}
