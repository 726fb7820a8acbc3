namespace WildFive.Engine;

/// <summary>Fades a whole tree of widgets, or takes all its buttons out of use. They still take hits, so nothing falls through.</summary>
public sealed class Group : Component
{
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;
}
