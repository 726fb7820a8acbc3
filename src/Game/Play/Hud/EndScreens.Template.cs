using System.Numerics;

namespace WildFive;

// What the screens of a won and a lost stage share.
public static partial class Templates
{
    private const float Floor = 1000; // units from above, as a drawing measures them

    /// <summary>A truck whose side shows an offer. It stands on the floor.</summary>
    /// <param name="x">Its middle.</param>
    /// <param name="size">1 for 820 units of length; below 0 it comes from the right.</param>
    internal static Widget Truck(string name, float x, float size, Button button, TruckButton truck, params ReadOnlySpan<Node> offer)
    {
        float width = 820 * Math.Abs(size), height = 545 * Math.Abs(size);
        var drawing = new RigView(Art.Truck);
        drawing.Wear("sign1", null); // the offer takes its place
        var figure = Kit.Figure("Truck", drawing, "Idle", 0, -height / 2, 2.5f * Math.Abs(size));
        if (size < 0) figure.Scale *= new Vector2(-1, 1);
        var widget = new Widget(name, x - width / 2, Floor - height, width, height)
        {
            Touch(0.13f, 0.33f, 0), Touch(0, 0.8f, 0.13f), Touch(0.8f, 0.2f, 0.38f), // luggage, cabin, bonnet; not the sky beside them
            button, truck, new ButtonZoom(),
            Kit.Picture("Shadow", Art.Shadow, 0, height - 20, width, 40), figure,
        };
        foreach (var node in offer) widget.Add(node);
        return widget;

        // All in shares of the whole
        Widget Touch(float back, float length, float top) =>
            new("Touch", (size > 0 ? back : 1 - back - length) * width, top * height, length * width, (1 - top) * height) { new Image { Tint = Colour.Clear } };
    }

    /// <summary>A strip of meadow along the lower edge.</summary>
    internal static Widget EndFloor() => new("Floor", Anchor.Fill)
    {
        Kit.Picture("Earth", Art.GroundBody, 0, Floor, 1920, 80, Fill.Tiled), Kit.Picture("Grass", Art.GroundTop, 0, Floor - 81, 1920, 126, Fill.Tiled),
        Kit.Picture("Bush", Art.Bush1, 0, 918, 170, 90), Kit.Picture("Bush", Art.Bush2, 1757, 932, 130, 72),
    };
}
