namespace WildFive;

public static partial class Templates
{
    /// <summary>A price on a blue button.</summary>
    public static readonly Template ShopBuyButton = new(static () => BuyButton("ShopBuyButton", 0, 0, 370, 126, 54));

    internal static Widget BuyButton(string name, float x, float y, float width, float height, float size)
    {
        var (icon, text) = (new Image(Art.IconGem) { TakesHits = false }, Kit.Light("", size));
        var price = new Widget("Price", Anchor.Fill) { new Row(12), new Widget("Icon", size: new(1.3f * size, 1.3f * size)) { icon }, new Widget("Text") { text } };
        var button = Kit.Button(name, Art.ButtonBlue, x, y, width, height, new(), price);
        button.Add(new ShopBuyButton(icon, text));
        return button;
    }
}
