namespace WildFive;

/// <summary>When something hidden appears.</summary>
public sealed record ActiveData(
    ActiveType ActiveType = ActiveType.None,
    [property: ConditionalShow(nameof(ActiveType), nameof(ActiveType.Time))] float Delay = 1,
    [property: ConditionalShow(nameof(ActiveType), nameof(ActiveType.Trigger))] Box Box = default);

/// <summary>Hides its node from the start, and leaves somebody behind who shows it again.</summary>
public sealed class DeactiveScript(ActiveData data) : Component
{
    protected override void Created()
    {
        Remove();
        if (data.ActiveType == ActiveType.None) return;
        var activator = new ActiveScript();
        var node = new Node($"{Node.Name}-Activator") { activator };
        node.Attach(Node.Parent);
        node.Position = Node.Position;
        if (data.ActiveType == ActiveType.Time) activator.Construct(Node, data.Delay);
        else activator.Construct(Node, data.Box);
        Node.Active = false;
    }
}
