namespace WildFive;

/// <summary>A hero's box still holds him when both his feet are beside the ground. Then his figure stands a little nearer to it.</summary>
public sealed class Footing : Component
{
    private const float Reach = 0.05f, Speed = 3; // world units that his middle may be beyond the edge; units a second

    private Entity Hero => field ??= Node.Parent!.Get<Entity>()!;

    protected override void AfterFrame()
    {
        var step = Speed * Clock.Delta;
        Hero.FigureShift += Math.Clamp(Missing() - Hero.FigureShift, -step, step);
        Node.SetPositionX(Hero.Node.Position.X + Hero.FigureShift);
    }

    private float Missing()
    {
        if (Hero.Platform is not { } ground || Hero.MovedX != 0) return 0; // walking over an edge he would falter
        var (x, y) = (Hero.Node.Position.X, Hero.Node.Position.Y);
        var way = Math.Clamp(x, ground.Left() - Reach, ground.Right() + Reach) - x;
        return way == 0 || Entity.GetPlatform(new(x, y + Reach), new(x, y - Reach)) != null ? 0 : way;
    }
}
