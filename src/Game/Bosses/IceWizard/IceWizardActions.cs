namespace WildFive;

public enum IceWizardActionType { Summon, SimpleAttack, WaterSpell, PillarAttack, ChangePosition, MultiPillarAttack }

/// <summary>What the wizard does in a phase, and how long he rests before and after it. Times in seconds, lengths in units.</summary>
public record IceWizardActionConfig
{
    [InspectorLine] public float DelayBeforeAction { get; init; }
    public float DelayAfterAction { get; init; }
    public virtual IceWizardActionType ActionType => IceWizardActionType.Summon;
}

/// <summary>Calls minions.</summary>
public sealed record IceWizardActionSummon : IceWizardActionConfig
{
    public float SummonDuration { get; init; } // the whole action
    public float SummonTime { get; init; }
    public Sound? SummonSound { get; init; }
}

/// <summary>Shoots bullets of ice at the hero, one by one.</summary>
public sealed record IceWizardActionSimpleAttack : IceWizardActionConfig
{
    public int NumAttack { get; init; }
    public float AttackDuration { get; init; } // of one shot
    public float AttackTime { get; init; }     // until the bullet leaves
    public float DelayBetweenAttacks { get; init; }
    public Template? AttackEffect { get; init; }
    public Template? ChargeAttackEffect { get; init; }
    public Sound? AttackSound { get; init; }
    public required Template BulletTemplate { get; init; }
    public float BulletSpeed { get; init; }
    public int BulletDamage { get; init; }
    public int BulletForce { get; init; }
    public Template? BulletHitEffect { get; init; }

    public override IceWizardActionType ActionType => IceWizardActionType.SimpleAttack;
}

/// <summary>Floods the hall. Some of the rafts that would carry the hero stay away.</summary>
public sealed record IceWizardActionWaterSpell : IceWizardActionConfig
{
    public float PrepareDuration { get; init; } = 2;
    public float MoveUpSpeed { get; init; } = 4;
    public float HoldDuration { get; init; }
    public float MoveDownDelay { get; init; } = 0.3f;
    public float MoveDownSpeed { get; init; } = 8;
    public Template? CastEffect { get; init; }
    public Template? ChargeEffect { get; init; }
    public Template? ShakeEffect { get; init; }
    public int NumPlatformHiden { get; init; }
    public Sound? SoundBegin { get; init; }
    public Sound? SoundDown { get; init; }
    public Template? WarningEffect { get; init; }
    public float WarningEffectDuration { get; init; } = 2; // of real time
    public float WaterHeight { get; init; }
    public float WoodenPlatformDownDelay { get; init; } = 1;
    public float WoodenPlatformDownSpeed { get; init; } = 5;

    public override IceWizardActionType ActionType => IceWizardActionType.WaterSpell;
}

/// <summary>A row of ice pillars around the hero, in any order.</summary>
public sealed record IceWizardActionPillarAttack : IceWizardActionConfig
{
    public int NumPillar { get; init; }
    public float Range { get; init; } // width of the row
    public float DelayBetween { get; init; }
    public float EndDuration { get; init; }
    public float MinSize { get; init; }
    public float MaxSize { get; init; }
    public Sound? AttackSound { get; init; }
    public required IceWizardPillarConfig PillarConfig { get; init; }

    public override IceWizardActionType ActionType => IceWizardActionType.PillarAttack;

    public sealed record IceWizardPillarConfig
    {
        public required Template Template { get; init; }
        public int Damage { get; init; }
        public int Force { get; init; }
        public float Height { get; init; } // to which its box rises
        public float Delay { get; init; }  // until it does
        public float HoldDuration { get; init; }
        public Sound? Sound { get; init; }
    }
}

/// <summary>Flies to his next place, behind a shield.</summary>
public sealed record IceWizardActionChangePosition : IceWizardActionConfig
{
    public float MoveSpeed { get; init; } = 5;
    public float DelayBefore { get; init; } = 1;
    public float DelayAfter { get; init; } = 1;

    public override IceWizardActionType ActionType => IceWizardActionType.ChangePosition;
}

/// <summary>Pillars all over the hall, each at its place and time.</summary>
public sealed record IceWizardActionMultiPillarAttack : IceWizardActionConfig
{
    public required PillarAttack[] PillarAttacks { get; init; } // at least one
    public float AttackEndDuration { get; init; }
    public Sound? AttackSound { get; init; }
    public required IceWizardActionPillarAttack.IceWizardPillarConfig PillarConfig { get; init; }

    public override IceWizardActionType ActionType => IceWizardActionType.MultiPillarAttack;

    /// <param name="Delay">Since the action began.</param>
    /// <param name="XPos">From the middle of the hall.</param>
    /// <param name="Size">A negative one is mirrored.</param>
    public readonly record struct PillarAttack(float Delay = 0, float XPos = 0, float Size = 1) : IComparable<PillarAttack>
    {
        public int CompareTo(PillarAttack other) => Delay.CompareTo(other.Delay);
    }
}
