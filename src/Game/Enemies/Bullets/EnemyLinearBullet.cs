/*
 * Moves the shot along X at a constant Speed and ends it through OnCancelled, with its
 * DisappearEffect, once the way summed in _length reaches MaxLength.
 */
namespace WildFive;

/// <summary>Straight ahead.</summary>
public sealed class EnemyLinearBullet : EnemyDynamicBullet
{
    private float _length;

    public float Speed { get; set; } = 5;
    public float MaxLength { get; init; } = 30;
    public Template? DisappearEffect { get; init; }

    public override void Construct(Template template, Entity owner, HDirection direction)
    {
        // The sign carries the direction: 5 becomes -5 to the left, and Frame sums absolute steps
        // so that _length still grows.
        if (direction.IsLeft()) Speed = -Speed;
        base.Construct(template, owner, direction);
    }

    protected override void Frame()
    {
        var way = Speed * Clock.Delta;
        Node.TranslateX(way);
        _length += Math.Abs(way);
        if (_length >= MaxLength) OnCancelled();
    }

    protected override void OnCancelled()
    {
        PlayEffect(DisappearEffect);
        base.OnCancelled();
    }
}
