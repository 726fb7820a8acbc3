namespace WildFive;

/// <summary>Shows developers a contact box: the one it is given, or its neighbour.</summary>
public sealed class ColliderDrawer(ContactBox? collider = null) : Component
{
    private ContactBox? _collider = collider;

    public Colour Color { get; set; } = MyColor.Collider;

    protected override void ShowShapes()
    {
        if ((_collider ??= Node.Get<ContactBox>()) is { } box) GizmosHelper.DrawBounds(box.GetAABB(), Color);
    }
}
