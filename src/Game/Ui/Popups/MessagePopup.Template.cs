/*
 * Holds the building blocks of the message popups: a panel with an empty content widget, several
 * layouts to fill it, and the answer buttons. Each layout makes its labels first, hands them to
 * its viewer component and places the same objects in its tree, so what the viewer writes is what
 * is seen. Each also gives its viewer an empty row from Answers for the buttons.
 */
using System.Numerics;

namespace WildFive;

public static partial class Templates
{
    /// <summary>
    /// Two answers and the gap of 60 fill the row exactly: 370 + 60 + 370 = 800. A third, or a
    /// wider one, would need other measures.
    /// </summary>
    private static readonly Vector2 AnswerSize = new(370, 126);

    public static readonly Template MessagePopup = new(() =>
    {
        // MessagePopup gets the same widget that lies on the panel, so what is added to it appears
        // there.
        var content = new Widget("Content", Anchor.Fill);
        return new Widget("MessagePopup", Anchor.Centre, new(0, 10), new(960, 600))
        {
            new MessagePopup(content),
            new Group(),
            new Image(Art.Panel, Fill.Sliced),
            content,
        };
    });

    public static readonly Template ViewerText = new(() =>
    {
        var (text, buttons) = (Kit.Dark("", 50), Answers());
        text.Wraps = true;
        // The text may wrap down to 80 + 300 = 380, which leaves 30 above the buttons at 410.
        return new Widget("ViewerText", Anchor.Fill) { new ViewerText(text, buttons), new Widget("Text", 80, 80, 800, 300) { text }, buttons };
    });

    public static readonly Template ViewerTitle = new(() =>
    {
        var (title, message, buttons) = (new Label("", 60), Kit.Dark("", 50), Answers());
        message.Wraps = true;
        return new Widget("ViewerTitle", Anchor.Fill)
        {
            new ViewerTitle(title, message, buttons),
            Kit.Ribbon("_txtTitle", title, 90, -40, 780),
            new Widget("_txtMsg", 80, 130, 800, 250) { message },
            buttons,
        };
    });

    public static readonly Template ViewerTextIcon = new(() =>
    {
        var (title, content, icon, buttons) = (new Label("", 60), Kit.Dark("", 46, Anchor.Left), Kit.Shown(), Answers());
        content.Wraps = true;
        return new Widget("ViewerTextIcon", Anchor.Fill)
        {
            new ViewerTextIcon(title, content, icon, buttons), Kit.Ribbon("_txtTitle", title, 144, -40, 672),
            new Widget("_icon", 76, 156, 196, 196) { icon }, new Widget("_txtContent", 320, 160, 530, 190) { content }, buttons,
        };
    });

    public static readonly Template ViewerBuyMissingCoin = new(() =>
    {
        // Uses ViewerText for the amount alone; the question is fixed in the tree. The row sits 36
        // higher than the usual 410, still 44 below the coins, which end at 330.
        var (text, buttons) = (Kit.Dark("", 72), Answers(374)); // above the prices in the truck's shop: a second click there must not pay here
        return new Widget("ViewerBuyMissingCoin", Anchor.Fill)
        {
            new ViewerText(text, buttons),
            new Widget("Need", 80, 90, 800, 80) { Kit.Dark("Buy the missing coins?", 50) },
            new Widget("Coins", 80, 210, 800, 120) { new Row(20), Kit.Icon(Art.IconCoin, 120), new Widget("Text") { text } },
            buttons,
        };
    });

    public static readonly Template ButtonYes = Answer("ButtonYes", "Yes", Art.ButtonGreen), ButtonNo = Answer("ButtonNo", "No", Art.ButtonBlue),
        ButtonYesText = Answer("ButtonYesText", "", Art.ButtonGreen);

    private static Template Answer(string name, string text, Sprite face) =>
        new(() => Kit.Button(name, face, 0, 0, AnswerSize.X, AnswerSize.Y, new(), Kit.Words(Kit.Light(text, 62))));

    /// <summary>
    /// At 410 the row ends at 536, within the 600 of the panel, and 80 stays free on both sides of
    /// its 960.
    /// </summary>
    private static Widget Answers(float y = 410) => new("_buttonRoot", 80, y, 800, 126) { new Row(60) };
}
