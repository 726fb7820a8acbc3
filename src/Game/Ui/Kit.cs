namespace WildFive;

/// <summary>The pieces that every screen is sewn from. Places are measured as in a drawing: from the upper left corner of what they lie on.</summary>
public static class Kit
{
    public static readonly Colour Ink = Colour.Of("#22213A"), RibbonInk = Colour.Of("#8C2426"), Shade = Colour.Of("#2B2966"), Quiet = Colour.Of("#B79E78"),
        Gain = Colour.Of("#39A800"), Gold = Colour.Of("#F7C844");

    private const float LipHeight = 6; // a button's face lies that much higher than its middle

    /// <summary>For pictures, dark plates and coloured buttons.</summary>
    public static Label Light(string text, float size, Anchor? align = null) => new(text, size, Colour.White, Ink) { Align = align ?? Anchor.Centre };

    /// <summary>For paper.</summary>
    public static Label Dark(string text, float size, Anchor? align = null) => new(text, size, Ink) { Align = align ?? Anchor.Centre };

    /// <summary>A picture that takes no touch: what lies below it answers.</summary>
    public static Image Shown(Sprite? sprite = null, Fill fill = Fill.Stretched) => new(sprite, fill) { TakesHits = false };

    /// <summary>As high as its place, and as wide as it was drawn.</summary>
    public static void ShowWhole(this Image image, Sprite sprite)
    {
        var place = (Widget)image.Node;
        (image.Sprite, place.Size) = (sprite, sprite.Size * place.Size.Y / sprite.Size.Y);
    }

    /// <summary>For a popup that any tap closes, also one in its middle.</summary>
    public static IgnoreRaycast Untouchable() => new() { interactable = false };

    public static Widget Picture(string name, Sprite sprite, float x, float y, float width, float height, Fill fill = Fill.Stretched) =>
        new(name, x, y, width, height) { Shown(sprite, fill) };

    /// <summary>A text in the middle of its parent, or so far from it.</summary>
    public static Widget Words(Label label, float x = 0, float y = 0) => new("Text", Anchor.Centre, new(x, y)) { label };

    /// <summary>For a show that ends with a click anywhere; switched on when it waits for one.</summary>
    public static Widget GoOn(float x, float y, string words = "Click to go on") => new("_hint", Anchor.Centre, new(x, y), active: false) { Light(words, 44) };

    /// <summary>A title on cloth; it reaches beyond the panel below it.</summary>
    public static Widget Ribbon(string name, Label title, float x, float y, float width, float height = 132)
    {
        (title.Outline, title.Raised, title.Stroke) = (RibbonInk, true, 5.4f);
        return new(name, x, y, width, height) { Shown(Art.Ribbon, Fill.Sliced), Words(title, y: 15) };
    }

    /// <summary>A button that answers with a small jump. What it shows lies on its face.</summary>
    public static Widget Button(string name, Sprite face, float x, float y, float width, float height, Button button, params ReadOnlySpan<Node> shown)
    {
        var widget = new Widget(name, x, y, width, height) { new Image(face, Fill.Sliced), button, new ButtonZoom() };
        foreach (var node in shown)
        {
            node.LocalPosition += new System.Numerics.Vector3(0, LipHeight, 0);
            widget.Add(node);
        }
        return widget;
    }

    /// <summary>An icon around the middle of a button.</summary>
    public static Widget Icon(Sprite picture, float size, float x = 0, float y = 0) =>
        new("Icon", Anchor.Centre, new(x, y), new(size, size)) { Shown(picture) };

    /// <summary>A character among the widgets, its feet at that place. It moves while the game stands still.</summary>
    /// <param name="size">1 for as large as in a stage.</param>
    public static Node Figure(string name, RigView figure, string clip, float x, float y, float size) =>
        new(name, at: new(x, y, 0), scale: new(WorldUnit * size, WorldUnit * size)) { figure, new ClipPlayer { First = clip, InRealTime = true } };

    /// <summary>Falls over the whole screen.</summary>
    public static Node Confetti() => new("Confetti", at: new(0, 570, 0), scale: new(WorldUnit))
    {
        new Emitter(Fx.Confetti with { Rate = 18, Life = 4, Size = (0.2f, 0.28f), Area = new(19, 0.1f), Start = 0, Pull = 5, Colour = Fx.Paper }),
    };

    /// <summary>Lengths of a screen that a unit of the world takes up.</summary>
    public const float WorldUnit = 100;
}
