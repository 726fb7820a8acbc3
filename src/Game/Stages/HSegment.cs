namespace WildFive;

/// <summary>A level line of a stage, from its node to the right.</summary>
public sealed class HSegment(float length = 1) : Component
{
    public HSegmentElement Data2 => new(Node.Position.Y, Node.Position.X, Node.Position.X + length);
}

/// <summary>Holds the lines below it until the stage begins.</summary>
/// <param name="baseY">The answer where there is no line.</param>
public sealed class HSegmentListInspector(float baseY) : Component
{
    public HSegmentList2 GetSegmentList(bool ascending)
    {
        var list = new HSegmentList2 { BaseY = baseY };
        list.Construct(Node.Children.Where(c => c.ActiveInTree).Select(c => c.Get<HSegment>()?.Data2).OfType<HSegmentElement>().ToList(), ascending);
        return list;
    }
}

public sealed record HSegmentElement(float Y, float X1, float X2)
{
    public bool Contains(float x) => x >= X1 && x <= X2;

    /// <summary>For developers, as all lines of the camera.</summary>
    public void Draw(Colour colour) => GizmosHelper.DrawHLines(Y - GizmosHelper.LineStep, X1, X2, count: 3, colour);
}
