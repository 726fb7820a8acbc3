using System.Numerics;

namespace WildFive;

/// <summary>Shows where a box on its way from one place to another first touches an obstacle.</summary>
/// <param name="box">The obstacle.</param>
/// <param name="box1">Where the way begins.</param>
/// <param name="box2">The box itself, at the end of its way.</param>
/// <param name="box3">Is laid where it touches.</param>
/// <param name="box4">The same, by the side that was hit, and a little away from it.</param>
public sealed class TestCollision(ContactBox box, ContactBox box1, ContactBox box2, ContactBox box3, ContactBox box4) : Component
{
    private const float Padding = 0.1f, Radius = 0.1f;

    private Direction _direction = Direction.None;

    protected override void AfterFrame()
    {
        Vector3 from = box1.Node.Position, to = box2.Node.Position;
        box3.Node.Position = ColliderHelper.GetCollisionPosition(box, from, to, box2, out _direction);
        box4.Node.Position = ColliderHelper.GetCollisionPosition(box2, box, ColliderHelper.GetCollisionDirection(box2, box, from), Padding);
    }

    protected override void ShowShapes()
    {
        Vector3 from = box1.Node.Position, to = box2.Node.Position, contact = box3.Node.Position;
        var isBetween = contact.X >= Math.Min(from.X, to.X) && contact.X <= Math.Max(from.X, to.X);
        GizmosHelper.DrawLine(to, isBetween ? from : contact, Colour.White);
        GizmosHelper.DrawCircle(from, Radius, color: MyColor.Lime);
        GizmosHelper.DrawCircle(to, Radius, color: MyColor.Blue);
        GizmosHelper.DrawCircle(contact, Radius, color: MyColor.Boundary);
        GizmosHelper.DrawCircle(box4.Node.Position, Radius, color: MyColor.Cyan);
    }

    protected override void ShowPanel() => GUIHelper.LayoutTopLeft(() => Panel.Label($"Direction: {_direction}"));
}
