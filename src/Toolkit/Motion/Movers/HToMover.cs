namespace WildFive;

/// <summary>Walks to a place. Heading away from it, it never arrives; carried past it, it has.</summary>
public sealed class HToMover : BaseMover
{
    private float _end;
    private int _side; // of the start, on which the end lies

    public Node Owner { private get; set; } = null!; // set by its maker
    public override float Speed { get; set; }

    public void MoveTo(float end, float speed, HDirection direction)
    {
        Construct(direction);
        (_end, Speed) = (end, speed);
        _side = Math.Sign(end - Owner.Position.X);
        Finished = Owner.Position.X.IsAbout(end);
    }

    protected override void OnUpdate(float deltaTime)
    {
        var step = DirX * Speed * deltaTime;
        var remaining = _end - Owner.Position.X;
        var passed = Math.Sign(remaining) != _side;
        Finished = passed || (remaining < 0 ? remaining >= step : remaining <= step);
        DeltaX = passed ? 0 : Finished ? remaining : step;
    }
}
