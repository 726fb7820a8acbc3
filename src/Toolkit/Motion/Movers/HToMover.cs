namespace WildFive;

/// <summary>Walks to a place. Heading away from it, it never arrives.</summary>
public sealed class HToMover : BaseMover
{
    private float _end;

    public Node Owner { private get; set; } = null!; // set by its maker
    public override float Speed { get; set; }

    public void MoveTo(float end, float speed, HDirection direction)
    {
        Construct(direction);
        (_end, Speed) = (end, speed);
        Finished = Owner.Position.X.IsAbout(end);
    }

    protected override void OnUpdate(float deltaTime)
    {
        var step = DirX * Speed * deltaTime;
        var remaining = _end - Owner.Position.X;
        Finished = remaining == 0 || (remaining < 0 ? remaining >= step : remaining <= step);
        DeltaX = Finished ? remaining : step;
    }
}
