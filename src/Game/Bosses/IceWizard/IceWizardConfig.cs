using System.Numerics;

namespace WildFive;

/// <summary>The fight against the ice wizard. Places and heights are counted from the middle of his hall's floor, in units.</summary>
public sealed partial record IceWizardConfig
{
    /// <summary>Where he fights from, one after another.</summary>
    public enum Position { Left, Middle, Right }

    public int TotalHP { get; init; } = 10000;
    [Element(typeof(Position))] public Vector3[] Positions { private get; init; } = new Vector3[3];
    public Template? ShieldEffect { get; init; }
    public float GunDamageMultiple { get; init; } = 1;
    public Position PhaseStartPosition { get; init; } = Position.Left;

    // The hero comes in: all but the width in s
    public float CameraBeforeFocusDuration { get; init; } = 0.5f;
    public float CameraFocusDelay { get; init; } = 0.5f;
    public float CameraFocusDuration { get; init; } = 1.5f;
    public float CameraWidth { get; init; } = 21.6f;
    public float CameraZoomDelay { get; init; } = 1;

    // He rises, talks and drains the hall: one after another, in s
    public float BossAppearDelay { get; init; } = 1;
    public float BossAppearDuration { get; init; } = 1;
    public float BossTalkDelay { get; init; } = 0.5f;
    public float BossTalkDuration { get; init; } = 1;
    public float BossWaterDownDelay { get; init; } = 0.5f;
    public float BossFightDelay { get; init; } = 1;
    public Curve? BossAppearSpeedCurve { get; init; } // how far he has risen, 0 to 1, over the share of the time
    public Vector3 AppearStartPosition { get; init; }
    public Vector3 AppearEndPosition { get; init; }
    public Template? AppearWaterEffect { get; init; }
    public Template? AppearBossEffect { get; init; }
    public Template? AppearShakeEffect { get; init; }
    public float AppearWaterDownSpeed { get; init; } = 5; // units per second
    public float WaterStartHeight { get; init; } = 5.4f;

    // His end: moments since it began, in s
    public float DieTotalDuration { get; init; } = 4; // until the screen of the win
    public float DieSlowMotionScale { get; init; } = 0.3f;
    public float DieSlowMotionDelay { get; init; } = 0.3f;
    public float DieSlowMotionDuration { get; init; } = 1.2f;
    public float DieEffectDelay { get; init; } = 0.4f;
    public float DieFlashDelay { get; init; } = 1;
    public float DieLayOnGroundDelay { get; init; } = 1.1f;
    public float DieFlashFadeOutDuration { get; init; } = 0.5f;
    public Template? DieEffect { get; init; }
    public Sound? DieSound { get; init; }

    // Behind his shield
    public Vector2 ShieldColliderSize { get; init; }
    public Vector2 ShieldColliderOffset { get; init; }
    public Template? ShieldHitEffect { get; init; }

    public IceWizard.Phase StartPhase { get; init; } = IceWizard.Phase.P1;

    // From one phase to the next: moments since it began, in s
    public float PhaseTransitionDuration { get; init; } = 1;
    public float PhaseTranstionEffectDelay { get; init; } = 0.5f;
    public float PhaseTransitionBulletDelay { get; init; } = 0.8f;
    public Template? PhaseTransitionBullet { get; init; }
    public Template? PhaseTransitionEffect { get; init; }
    public Sound? PhaseTransitionSound { get; init; }

    // Percent of his health below which the phase before ends
    public float Phase2HealthTrigger { get; init; } = 50;
    public float Phase3HealthTrigger { get; init; } = 100;

    // Round and round, at least one each
    public IceWizardActionConfig[] Phase1Actions { get; init; } = [];
    public IceWizardActionConfig[] Phase2Actions { get; init; } = [];
    public IceWizardActionConfig[] Phase3Actions { get; init; } = [];

    public Vector3 GetPosition(Position position) => Positions[(int)position];
}
