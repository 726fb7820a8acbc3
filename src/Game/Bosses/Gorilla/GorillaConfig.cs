using System.Numerics;

namespace WildFive;

/// <summary>How the gorilla fights. Seconds and world units.</summary>
public sealed partial record GorillaConfig
{
    public int TotalHp { get; init; } = 10;
    public float ArenaWidth { get; init; } = 15; // from one of his places to the other
    public int BodyDamage { get; init; }
    public int BodyForce { get; init; }

    /// <summary>Shoves away whoever stands beside him.</summary>
    public required Template PushOutBullet { get; init; }

    public RangedFloat StandRange { get; init; } // from the hero; for one who walks
    public float WalkSpeed { get; init; } = 2;
    public float StandTime { get; init; } = 2; // in all, before he first does something
    public float JokeChance { get; init; }     // 0 to 1

    // Blows
    public float MeleeRate { get; init; } = 8; // from one to the next
    public required AttackRange MeleeRange { get; init; }
    public required AttackRange MeleeUpRange { get; init; }
    public float MeleeDelayTime { get; init; } // he draws back
    public float MeleeHoldTime { get; init; }  // and stays a moment after it
    public float MeleeBulletTime { get; init; }
    public float MeleeUpBulletTime { get; init; }
    public required Template MeleeBullet { get; init; }
    public required Template MeleeUpBullet { get; init; }

    // The boomerang
    public required Template BoomerangTemplate { get; init; }
    public int RangedDamage { get; init; }
    public int RangedForce { get; init; }
    public float DownSlideDistance { get; init; } = 2;
    public float RangedReadyTime { get; init; }
    public float RangedBulletTime { get; init; } = 0.18f;
    public float BoomerangCatchMoment { get; init; } = 0.9f; // share of the way back
    public Vector3 BoomerangOffset { get; init; }            // his hand
    public float BoomerangDurationIn { get; init; } = 1;     // the way out
    public float BoomerangDurationOut { get; init; } = 1;    // the way back
    public Ease BoomerangEaseIn { get; init; } = Eases.Linear;
    public Ease BoomerangEaseOut { get; init; } = Eases.Linear;
    public float BoomerangDistance { get; init; }

    // What it leaves behind in the air
    public float GhostRate { get; init; } = 0.15f;
    public float GhostDuration { get; init; } = 0.8f; // opacity lost in a second
    public float StartAlpha { get; init; } = 0.576f;
    public int NumGhostSprite { get; init; } = 10;
    public required Sprite GhostSprite { get; init; }

    // The stones, and the one that comes down on himself
    public float CallStoneDelay { get; init; } = 1;
    public float CallStoneDuration { get; init; } = 4;
    public float PushOutRate { get; init; } = 0.7f;
    public required Template StoneTemplate { get; init; }
    public Vector3 StoneHitPos { get; init; } = new(0.5f, 2, 0);
    public required float StoneFallSpeed { get; init; } // above 0
    public float StunTime { get; init; }

    // The jump
    public required Curve JumpCurveX { get; init; }
    public required Curve JumpCurveY { get; init; } // up to 1 and down again
    public float JumpHeight { get; init; } = 8;
    public float JumpDuration { get; init; } = 2;
    public float PreJumpDuration { get; init; } = 0.5f; // above 0
    public float StartLandingDelay { get; init; } = 1;
    public float LandingDuration { get; init; } = 0.5f;

    public float DieDuration { get; init; } = 3; // until the win screen

    /// <summary>In turn, again and again.</summary>
    public required GorillaPhaseAction[] Phase1Action { get; init; }

    /// <summary>How far he reaches, for developers.</summary>
    public void DrawGizmos(Node gorilla)
    {
        GizmosHelper.DrawAttackRange(gorilla, MeleeRange, MyColor.Detect);
        GizmosHelper.DrawAttackRange(gorilla, MeleeUpRange, MyColor.Detect);
    }
}
