namespace WildFive.Engine;

public sealed class Image : WidgetView
{
    public Image(Sprite? sprite = null)
    {
        Sprite = sprite;
        TakesHits = true;
    }

    public Sprite? Sprite { get; set; }

    internal override void Draw(DrawList list, float alpha) { }
}
