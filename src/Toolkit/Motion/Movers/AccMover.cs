namespace WildFive;

/// <summary>Slides along an angle, faster or slower with every step; it stands still while its speed is not above 0.</summary>
public sealed class AccMover : BaseMover
{
    private float _acc, _sin, _cos;

    public override float Speed { get; set; }

    /// <param name="angle">Degrees.</param>
    public void Move(float angle, float speed, float acc)
    {
        (Speed, _acc) = (speed, acc);
        var way = VectorHelper.DegreeToVector2(angle);
        (_cos, _sin) = (Math.Abs(way.X), way.Y);
        Construct(way.X.ToHDirection());
    }

    protected override void OnUpdate(float deltaTime)
    {
        Speed += _acc;
        if (Speed <= 0) return;
        DeltaX = Speed * DirX * _cos * deltaTime;
        DeltaY = Speed * _sin * deltaTime;
    }
}
