using System.Numerics;

namespace WildFive;

/// <summary>How strong a rhino is and how he fights. Units and seconds.</summary>
public sealed partial record RhinoConfig
{
    public required EnemyType EnemyType { get; init; }
    public int TotalHp { get; init; } = 1;

    // Of his body when it hits somebody, and of a blow that he turns back
    public int Force { get; init; } = 1;
    public int Damage { get; init; } = 1;

    /// <summary>Else he can also be hurt while he walks and strikes.</summary>
    public bool OnlyDamagedWhenStun { get; init; } = true;

    // From the middle of his ring to where a wall stops him, and from there to the wall
    public float DistancePointRight { get; init; } = 10;
    public float DistancePointLeft { get; init; } = 10;
    public float WallRoom { get; init; }

    public float SummonRate { get; init; } = 5; // of walking
    public float MoveSpeed { get; init; } = 1.7f;
    public float AttackDuration { get; init; } = 2;
    public float AttackBulletTime { get; init; } = 0.8f;

    public float CrawlAttackStartSpeed { get; init; } = 2;
    public float CrawlAttackAccSpeed { get; init; } = 0.5f; // more with every frame
    public float CrawlAttackMaxSpeed { get; init; } = 10;

    public DetectRange AttackRange { get; init; } = new(3, 0, 1.4f, 0);
    public DetectRange AttackRangeUp { get; init; } = new(3, 0, 3.4f, -1.4f);

    public float StunDuration { get; init; } = 4;
    public float StandDuration { get; init; } = 1;

    public required Template CrawlPrepareBullet { get; init; }
    public required Template AttackBullet { get; init; }
    public required Template AttackUpBullet { get; init; }

    // Boxes stand on his feet
    public Vector2 StandColliderSize { get; init; } = new(0.9f, 2.7f);
    public Vector2 StandColliderOffset { get; init; } = new(0.15f, 0);
    public Vector2 CrawlColliderSize { get; init; } = new(2.7f, 0.9f);
    public Vector2 CrawlColliderOffset { get; init; } = new(1, 0);
}
