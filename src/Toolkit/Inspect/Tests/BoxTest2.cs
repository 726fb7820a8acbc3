/*
 * Draws a node's contact box as a debug shape and turns contact messages into its look: Touched
 * changes the outline colour, Touching adds a cross, and Parted undoes both.
 */
namespace WildFive;

/// <summary>A box that shows when something touches it.</summary>
public sealed class BoxTest2 : Component
{
    private ContactBox? _collider;
    private Colour _borderColor;
    private bool _isStaying;

    public Colour Color { get; init; } = MyColor.Blue;

    protected override void Created() => (_collider, _borderColor) = (Node.Get<ContactBox>(), Color);

    /// <summary>
    /// Each channel is taken from 1 and the opacity is kept, so (0.2, 0.5, 1) becomes (0.8, 0.5,
    /// 0).
    /// </summary>
    protected override void Touched(ContactBox other) => _borderColor = new(1 - Color.R, 1 - Color.G, 1 - Color.B, Color.A);
    protected override void Touching(ContactBox other) => _isStaying = true;
    protected override void Parted(ContactBox other) => (_isStaying, _borderColor) = (false, Color);

    protected override void ShowShapes()
    {
        if (_collider == null) return;
        GizmosHelper.DrawCollider(_collider, _borderColor);
        if (_isStaying) GizmosHelper.DrawCrossCollider(_collider, Color);
    }
}
