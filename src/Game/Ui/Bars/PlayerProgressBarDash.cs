namespace WildFive;

/// <summary>Thin marks across a bar, one after every so many points, never at its end.</summary>
public sealed class PlayerProgressBarDash : Component
{
    public const float DashWidth = 2;

    public void Construct(int totalCount, int numCountPerDash)
    {
        var widget = (Widget)Node;
        widget.DestroyChildren();
        if (numCountPerDash <= 0) return;
        for (var count = numCountPerDash; count < totalCount; count += numCountPerDash)
            BarLineUI.Line(widget, DashWidth, widget.Size.X * ((float)count / totalCount - 0.5f));
    }
}
