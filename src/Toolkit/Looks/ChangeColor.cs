namespace WildFive;

/// <summary>Knows the colour that its tree had at first.</summary>
public sealed class ChangeColor : Component
{
    public Colour Color { get; private set; } = Colour.White;

    protected override void Created() => Color = Node.GetColorOfAll();
}
