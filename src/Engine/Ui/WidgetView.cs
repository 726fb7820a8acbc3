namespace WildFive.Engine;

/// <summary>What a widget shows. Its canvas draws it in the order of the tree, so layer and order of its own do not count.</summary>
public abstract class WidgetView : View
{
    /// <summary>Whether a pointer can hit it; then nothing behind it is hit.</summary>
    public bool TakesHits { get; set; }

    protected Bounds Rectangle => Node is Widget widget ? widget.Rectangle : default;

    public sealed override void Draw(DrawList list) => Draw(list, 1);

    internal abstract override void Draw(DrawList list, float alpha);

    protected override void SwitchedOn() { }
    protected override void SwitchedOff() { }
}
