/*
 * Holds the colours that the drawing helpers and other developer displays use. Named turns a web
 * colour into the game's Colour through RGB, and the colours for a purpose, such as Collider or
 * Patrol, are built from these. Changing a purpose colour therefore changes what its users draw
 * but leaves the plain colour alone.
 */
using Web = System.Drawing.Color;

namespace WildFive;

/// <summary>Colours for developers. The first ones are those that web pages know by the same name: Green is dark, Lime is the full one.</summary>
public static class MyColor
{
    /// <summary>
    /// Static fields are set in the order they are written, so these must stay ahead of the purpose
    /// colours and of Colors, which read them; moved below, they would still hold default values
    /// when read.
    /// </summary>
    public static readonly Colour
        Aqua = Named(Web.Aqua), Azure = Named(Web.Azure), Black = Named(Web.Black), Blue = Named(Web.Blue), BlueViolet = Named(Web.BlueViolet),
        Brown = Named(Web.Brown), BurlyWood = Named(Web.BurlyWood), Chocolate = Named(Web.Chocolate), Coral = Named(Web.Coral), Cyan = Named(Web.Cyan),
        DarkBlue = Named(Web.DarkBlue), DarkCyan = Named(Web.DarkCyan), DarkGray = Named(Web.DarkGray), DarkGreen = Named(Web.DarkGreen),
        DarkMagenta = Named(Web.DarkMagenta),
        DarkOrange = Named(Web.DarkOrange), DarkRed = Named(Web.DarkRed), DarkViolet = Named(Web.DarkViolet), ForestGreen = Named(Web.ForestGreen),
        Gold = Named(Web.Gold),
        Gray = Named(Web.Gray), Green = Named(Web.Green), GreenYellow = Named(Web.GreenYellow), HotPink = Named(Web.HotPink), Lime = Named(Web.Lime),
        LimeGreen = Named(Web.LimeGreen), Magenta = Named(Web.Magenta), Maroon = Named(Web.Maroon), Navy = Named(Web.Navy), Olive = Named(Web.Olive),
        Orange = Named(Web.Orange), Pink = Named(Web.Pink), Purple = Named(Web.Purple), Red = Named(Web.Red), Silver = Named(Web.Silver),
        Teal = Named(Web.Teal), Tomato = Named(Web.Tomato), Violet = Named(Web.Violet), White = Named(Web.White), Yellow = Named(Web.Yellow);

    // What a shape stands for
    public static readonly Colour Collider = Lime, Boundary = RGB(255, 235, 4), SecretArea = Magenta with { A = 0.1f },
        SecretItem = Blue with { A = 0.1f }, Start = Lime, Fight = Red with { A = 0.1f },
        Patrol = Blue, Chase = Lime, Detect = Magenta, Attack = Red, Min = Blue, Max = Green,
        IdleDetect = Yellow, PatrolDetect = Purple, ChaseDetect = Cyan, SearchDetect = Silver, ChaseAttack = Magenta;

    /// <summary>For things that only need to differ.</summary>
    public static readonly Colour[] Colors = [Red, Lime, Blue, Boundary, Magenta, Cyan, new(0.5f, 0.5f, 0.5f), Black];

    /// <summary>
    /// Takes parts from 0 to 255 and does not clamp them. The f matters, as whole division would
    /// turn 235 / 255 into 0 instead of 0.92.
    /// </summary>
    public static Colour RGB(int r, int g, int b) => new(r / 255f, g / 255f, b / 255f);

    /// <summary>
    /// Alpha is not passed on.
    /// </summary>
    private static Colour Named(Web colour) => RGB(colour.R, colour.G, colour.B);
}
