using System.Numerics;

namespace WildFive;

/// <summary>All about the cat. Units, units per second and seconds.</summary>
public sealed partial record CatConfig
{
    public enum CatAction { Summon, ShootRocket, Bombing, AutoGun, SmashDown }

    /// <summary>The phase before the first one; a later one leaves out the entrance.</summary>
    public Cat.Phase StartPhase { get; init; }
    public bool StartLeft { get; init; } = true;
    public int TotalHP { get; init; } = 10;
    public float ArenaWidth { get; init; } = 15; // between the two places where she hovers
    public int BodyDamage { get; init; }
    public int BodyFoce { get; init; }
    public Template? HitEffect { get; init; }

    // Percent of her health below which a phase ends
    public float Phase2HealthTrigger { get; init; } = 50;
    public float Phase3HealthTrigger { get; init; } = 100;

    // Stay with her, and only once
    public Template? Phase2Effect { get; init; }
    public Template? Phase3Effect { get; init; }
    public Template? Phase2BeginEffect { get; init; }
    public Template? Phase3BeginEffect { get; init; }

    // What she does in turn, at least one thing in each phase
    public PhaseAction[] Phase1Actions { get; init; } = [];
    public PhaseAction[] Phase2Actions { get; init; } = [];
    public PhaseAction[] Phase3Actions { get; init; } = [];

    public Template? SummonBullet { get; init; } // thrown after each minion
    public required SummonConfig P1Summon { get; init; }
    public required SummonConfig P2Summon { get; init; }

    public float RocketInitLength { get; init; } // straight on, before it turns
    public Vector3 RocketBezierControlPoint { get; init; }
    public required Template RocketTemplate { get; init; } // as all that she throws: its place is the muzzle, seen from her
    public required Template RocketAimTemplate { get; init; }
    public required Template RocketShootEffect { get; init; }
    public float RocketSpeed { get; init; }
    public int RocketDamage { get; init; }
    public int RocketForce { get; init; }
    public float RocketDamageRadius { get; init; }
    public required ShootRocketConfig P1ShootRocket { get; init; }
    public required ShootRocketConfig P2ShootRocket { get; init; }

    public required Template BombTemplate { get; init; }
    public float BombFallSpeed { get; init; }
    public int BombDamage { get; init; }
    public int BombForce { get; init; }
    public float BombDamageRadius { get; init; }
    public required BombingConfig P2Bombing { get; init; } // also in the first phase
    public required BombingConfig P3Bombing { get; init; }

    public required Template AutoBulletTemplate { get; init; }
    public int AutoBulletDamage { get; init; }
    public int AutoBulletForce { get; init; }
    public float AutoBulletDamageRadius { get; init; }
    public float AutoBulletSpeed { get; init; }
    public required AutoGunConfig P2AutoGun { get; init; } // also in the first phase
    public required AutoGunConfig P3AutoGun { get; init; }

    public required AttackRange SmashDownDetectRange { get; init; } // where the hero must be for her to drop
    public required Template SmashDownBullet { get; init; }
    public Template? SmashDownFallEffect { get; init; }
    public Template? SmashDownEffect { get; init; }
    public required Template SmashDownStunEffect { get; init; }
    public required SmashDownConfig P3SmashDown { get; init; } // in every phase

    public Template? DieEffect { get; init; }
    public required Template DieTemplate { get; init; } // what is left of her
    public float DieTotalDuration { get; init; } = 10;  // that the screen of the win waits
    public float DieFlashDelay { get; init; } = 3;
    public float DieRuinSpawnDelay { get; init; } = 3.2f;

    public readonly record struct PhaseAction(float Delay, CatAction Action);

    public sealed record SummonConfig
    {
        public required Template SummonLaserEffect { get; init; }
        public required Template SummonBottomEffect { get; init; }
        public int MaxSummon { get; init; } // with more of them alive she calls nobody
        public float MoveSpeed { get; init; }
        public required float[] SpawnPoints { get; init; } // from the middle of the arena, from left to right; a single one counts as the middle
        public required EnemySpawnInfo[] SpawnInfos { get; init; }
    }

    /// <param name="ShootRate">Seconds for each rocket.</param>
    public sealed record ShootRocketConfig(int NumRocket, float ShootRate);

    /// <param name="StartPadding">How far she flies before the bombs.</param>
    /// <param name="BombingLength">The way over which she spreads them.</param>
    public sealed record BombingConfig(int NumBomb, float Speed, float StartPadding, float BombingLength);

    public sealed record AutoGunConfig
    {
        public Vector3 FlyStartPos { get; init; } // from the middle of the arena, for a flight to the right
        public float FireRate { get; init; } // seconds between two shots
        public float FireAngle { get; init; }
        public float FlyXRange { get; init; }
        public float FlyYRange { get; init; } // how deep she dives
        public float FlyDuration { get; init; }
        public required Curve FlyCurve { get; init; } // 0 lowest, 1 as high as she began
    }

    /// <param name="SmashDelay">From the sign to the fall.</param>
    /// <param name="SmashSpeed">In units per second².</param>
    /// <param name="StunDuration">How long she stays on the ground.</param>
    public sealed record SmashDownConfig(float ChaseSpeed, float SmashDelay, float SmashSpeed, float StunDuration);

    public sealed record StandConfig(float Duration);
}
