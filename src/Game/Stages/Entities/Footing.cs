namespace WildFive;

/// <summary>A box still holds its owner when both his feet are beside the ground. Then his figure stands a little nearer to it.</summary>
public sealed class Footing : Component
{
    private const float Reach = 0.05f, Speed = 3; // world units that his middle may be beyond the edge; units a second

    private Entity? _owner; // a mere likeness has none

    protected override void Created() => _owner = Node.Parent!.Get<Entity>();

    protected override void AfterFrame()
    {
        if (!_owner.Exists()) return;
        var step = Speed * Clock.Delta;
        _owner.FigureShift += Math.Clamp(Missing(_owner) - _owner.FigureShift, -step, step);
        Node.SetPositionX(_owner.Node.Position.X + _owner.FigureShift);
    }

    private static float Missing(Entity owner)
    {
        if (owner.Platform is not { } ground || owner.MovedX != 0) return 0; // walking over an edge he would falter
        var (x, y) = (owner.Node.Position.X, owner.Node.Position.Y);
        var way = Math.Clamp(x, ground.Left() - Reach, ground.Right() + Reach) - x;
        return way == 0 || Entity.GetPlatform(new(x, y + Reach), new(x, y - Reach)) != null ? 0 : way;
    }
}
