namespace WildFive;

public static class ScrollViewHelper
{
    /// <summary>Brings a place of the content to the lower edge of its window.</summary>
    /// <param name="posY">Below the upper edge of the content, so less than 0.</param>
    /// <param name="speed">Shares of the whole way a second.</param>
    public static Tween ScrollY(ScrollView scrollView, float posY, float speed)
    {
        var (seen, all) = (scrollView.Widget.Size.Y, scrollView.Content.Size.Y);
        var to = all > seen ? 1 - Math.Clamp((-posY - seen) / (all - seen), 0, 1) : 1;
        var from = scrollView.Position;
        return Tween.Value(from, to, Math.Abs(to - from) / speed, position => scrollView.Position = position).OwnedBy(scrollView.Node);
    }
}
