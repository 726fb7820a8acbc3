using System.Numerics;

namespace WildFive;

/// <summary>In an arc, and on down until something stops it.</summary>
public sealed class EnemyParabolaBullet : EnemyDynamicBullet
{
    private const float Below = 16.2f, Aside = 30; // how far out of the picture it is forgotten

    private float _curY, _prevY;

    public float Height { get; init; } = 1;
    public float SpeedX { get; set; } = 1;
    public float SpeedY { get; init; } = 1; // of the arc's parameter, which is half the height at the top
    public Template? DisappearEffect { get; init; }

    public override void Construct(Template template, Entity owner, HDirection direction)
    {
        if (direction.IsLeft()) SpeedX = -SpeedX;
        base.Construct(template, owner, direction);
    }

    protected override void Frame()
    {
        _curY += SpeedY * Clock.Delta;
        var share = _curY / Height;
        var height = 4 * Height * share * (1 - share);
        Node.Position += new Vector3(SpeedX * Clock.Delta, height - _prevY, 0);
        _prevY = height;
        if (!CameraManager.IsInCamera(Node, Aside, Below)) End();
    }

    protected override void OnCancelled()
    {
        PlayEffect(DisappearEffect);
        base.OnCancelled();
    }
}
