/*
 * Gathers the figures and templates that tell one kind of bird from another; the bird's states and
 * its hover read them as they run. The properties can be set only while a config is being built,
 * so several birds can share one without disturbing each other. Of builds a level from common
 * figures, in which little but health, damage, coins and the attack effect differs, and All keeps
 * the results by level, so that index 0 is level 1.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A kind of bird. Units and seconds.</summary>
public sealed record BirdConfig
{
    public int TotalHealth { get; init; } = 4;
    public int Weight { get; init; } = 1;
    public Parabola2 FallParabola { get; init; } = new(1.5f, 1.5f, 2.5f);
    /// <summary>
    /// Limits x and y separately, so the picture hovers within a square: with 0.25 it can be 0.25
    /// off on both axes at once.
    /// </summary>
    public float FlyRadius { get; init; } = 2;
    public float FlySpeed { get; init; } = 1;

    public float WanderSpeed { get; init; }
    public DetectRange WanderDetectRange { get; init; } = new();
    /// <summary>
    /// Full width and height around the place where wandering begins: 4 by 1.2 lets it go 2 to
    /// either side and 0.6 up or down.
    /// </summary>
    public Vector2 WanderArea { get; init; }
    public float WanderIdleTime { get; init; }

    public float ChaseSpeed { get; init; }
    public float ChaseIdle { get; init; }       // after a detour
    public float ChaseGiveUpTime { get; init; } // when there is no way
    /// <summary>
    /// Gap left between the bird's box and a platform's edges when Chase picks a corner to fly
    /// round.
    /// </summary>
    public float ChasePadding { get; init; }

    public float EngageSpeed { get; init; }
    /// <summary>
    /// Offset from the hero's position; Engage mirrors X to the side it chooses, while Y stays
    /// upward.
    /// </summary>
    public Vector2 EngagePadding { get; init; }

    public Template? AttackFx { get; init; }
    /// <summary>
    /// Counted from entering Attack. It has to be shorter than the Attack clip, or the state ends
    /// before the shot.
    /// </summary>
    public float AttackTime { get; init; } = 0.5f;
    public float AttackRate { get; init; }
    public Template? BulletTemplate { get; init; }
    public AttackRange AttackRange { get; init; } = new();

    public bool CarryBomb { get; init; }
    public int CarryWeight { get; init; }
    public float CarryBombSpeed { get; init; }
    /// <summary>
    /// Has to be above zero, since Bombing also divides by it to speed up the wings.
    /// </summary>
    public float LockTime { get; init; } // of the hero below it
    public DetectRange BombingDetectRange { get; init; } = new();
    public Sprite? BombSprite { get; init; }
    /// <summary>
    /// Least and greatest height over the hero while aiming; within it the bird keeps the height it
    /// has.
    /// </summary>
    public RangedFloat BombingHeightRange { get; init; }
    public Template? DropFakeBullet { get; init; }
    public Template? DropBullet { get; init; }
    public Template? DropEffect { get; init; }
    public Vector3 DropPadding { get; init; }
    public float DropIdle { get; init; }

    /// <summary>
    /// At zero or less a thrown bird lies down where it lands, without the slide on its back.
    /// </summary>
    public float SlideDistance { get; init; } = 1;
    public Vector3 GrabbedPadding { get; init; }
    public float GrabbedSpeed { get; init; }
    public float StandUpDelay { get; init; }
    public float StandUpVulnerableDelay { get; init; }
    public float StunDuration { get; init; }
    public float JokeChance { get; init; } = 0.3f;
    public EnemyItem Item { get; init; } = EnemyItem.Default;

    /// <summary>By level: the third one carries a bomb.</summary>
    public static BirdConfig[] All { get; } = [Of(1, 36, 4, 2), Of(2, 72, 7, 5), Of(3, 120, 9, 10) with { CarryBomb = true }];

    /// <summary>Shows developers how far it sees and shoots.</summary>
    public void DrawGizmos(Node bird)
    {
        GizmosHelper.DrawDetectRange(bird, WanderDetectRange, MyColor.Detect);
        GizmosHelper.DrawAttackRange(bird, AttackRange, MyColor.Attack);
    }

    /// <summary>
    /// The level counts from 1, as it picks the attack effect at level - 1. Level 3 splits its
    /// coins: 10 become the pair 2 and 5, where level 2 has 1 and 5.
    /// </summary>
    private static BirdConfig Of(int level, int health, int damage, int coins) => new()
    {
        TotalHealth = health,
        Weight = 4,
        FlyRadius = 0.25f,
        FlySpeed = 0.6f,
        WanderSpeed = 2,
        WanderDetectRange = new(9, 6, 4, 6),
        WanderArea = new(4, 1.2f),
        WanderIdleTime = 0.8f,
        ChaseSpeed = 4,
        ChaseIdle = 0.3f,
        ChaseGiveUpTime = 1,
        ChasePadding = 0.3f,
        EngageSpeed = 4.5f,
        EngagePadding = new(3.4f, 1.6f),
        AttackTime = 0.3f,
        AttackFx = EnemyEffects.BirdAttack[level - 1],
        AttackRate = 3.6f,
        BulletTemplate = Templates.BirdShot(damage),
        AttackRange = new(0.5f, 3.4f, 0.8f, 2.6f),
        CarryBombSpeed = 3,
        LockTime = 0.7f,
        BombingDetectRange = new(0.8f, 0.8f, 0, 8),
        BombSprite = Art.FxBirdBomb,
        BombingHeightRange = new(3, 4.5f),
        DropBullet = Templates.BirdBomb(damage),
        DropPadding = new(0, -0.2f, 0),
        DropEffect = EnemyEffects.BirdDrop,
        DropIdle = 0.5f,
        SlideDistance = 0.9f,
        StandUpDelay = 0.5f,
        StandUpVulnerableDelay = 0.2f,
        StunDuration = 0.5f,
        Item = new(ItemType.Coin, level == 3 ? 2 : 1, coins / (level == 3 ? 2 : 1)),
    };
}
