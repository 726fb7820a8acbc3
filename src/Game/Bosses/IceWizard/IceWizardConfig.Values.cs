/*
 * Builds the numbers of one ice wizard fight. Values fills the record and puts each phase's list
 * together from small builders, of which Shots, Pillars, Spell and Pattern take the one number
 * that varies between calls. Pillar serves both the row and the pattern, so a change there reaches
 * both. Pattern pairs its twelve pillars by integer division, from 9.9 on either side of the
 * middle in to 0.9. Everything is computed on each read, so two reads give separate objects.
 */
using System.Numerics;

namespace WildFive;

public sealed partial record IceWizardConfig
{
    /// <summary>
    /// Shared by the middle position and the spell's water height: the middle place lies at 3.0,
    /// just above the flood, while the side places at 0.4 are under it.
    /// </summary>
    private const float Flood = 2.7f; // three tiles: as high as the hero jumps

    /// <summary>
    /// Positions must keep the order of the Position enum, since GetPosition uses it as the index.
    /// Of 3300 health the triggers 67 and 34 leave 2211 and 1122. The rise goes from 1.1 to 5 and
    /// at 0.6 of its time has done 95 percent, about 4.8, which is just over the water at 4.7. What
    /// is not set here keeps the record's default.
    /// </summary>
    public static IceWizardConfig Values => new()
    {
        TotalHP = 3300,
        Positions = [new(-5.4f, 0.4f, 0), new(0, Flood + 0.3f, 0), new(5.4f, 0.4f, 0)],
        PhaseStartPosition = Position.Middle,
        Phase2HealthTrigger = 67,
        Phase3HealthTrigger = 34,
        CameraWidth = 22.5f,
        WaterStartHeight = 4.7f,
        AppearStartPosition = new(0, 1.1f, 0),
        AppearEndPosition = new(0, 5, 0),
        BossAppearSpeedCurve = Curve.Straight((0, 0), (0.6f, 0.95f), (1, 1)),
        ShieldEffect = Templates.IceWizardShield,
        ShieldColliderSize = new(2.4f, 2.9f),
        ShieldColliderOffset = new(0, 1.35f),
        ShieldHitEffect = EffectFactory.WizardShieldHit,
        AppearWaterEffect = EffectFactory.WizardAppearWater,
        AppearBossEffect = EffectFactory.WizardAppear,
        AppearShakeEffect = EffectFactory.WizardShake,
        PhaseTransitionBullet = Templates.IceWizardWave,
        PhaseTransitionEffect = EffectFactory.WizardPhaseTransition,
        PhaseTransitionSound = Sounds.IceWizardTransition,
        DieEffect = EffectFactory.WizardDie,
        DieSound = Sounds.IceWizardDie,
        Phase1Actions = [Shots(3), Move, Pillars(4), Move, Shots(3), Move, Spell(hidden: 0)],
        Phase2Actions = [Spell(hidden: 1), Move, Pillars(5), Shots(2), Move, Summon, Shots(3), Move, Pattern(0.35f)],
        Phase3Actions = [Spell(hidden: 2), Pattern(0.25f), Move, Shots(4), Move, Summon, Pillars(6), Move],
    };

    /// <summary>
    /// Delay is the hero's warning. HoldDuration only keeps the ice standing and adds no time in
    /// which it hurts.
    /// </summary>
    private static IceWizardActionPillarAttack.IceWizardPillarConfig Pillar => new()
    {
        Template = Templates.IceWizardPillar,
        Damage = 8,
        Force = 1,
        Height = 2.2f,
        Delay = 1,
        HoldDuration = 0.7f,
        Sound = Sounds.IceWizardPillarRise,
    };

    private static IceWizardActionSummon Summon => new()
    {
        DelayBeforeAction = 0.5f,
        SummonDuration = 1.6f,
        SummonTime = 0.5f,
        SummonSound = Sounds.IceWizardSummon,
    };

    private static IceWizardActionChangePosition Move => new();

    private static IceWizardActionSimpleAttack Shots(int count) => new()
    {
        DelayBeforeAction = 0.6f,
        DelayAfterAction = 0.6f,
        NumAttack = count,
        AttackDuration = 0.9f,
        AttackTime = 0.5f,
        DelayBetweenAttacks = 0.3f,
        AttackEffect = EffectFactory.WizardAttack,
        ChargeAttackEffect = EffectFactory.WizardChargeAttack,
        AttackSound = Sounds.IceWizardShot,
        BulletTemplate = Templates.IceWizardBullet,
        BulletSpeed = 7,
        BulletDamage = 7,
        BulletForce = 1,
        BulletHitEffect = EffectFactory.WizardBulletHit,
    };

    /// <summary>
    /// Range grows with the count, so a row keeps 1.3 units for each pillar: 4 take 5.2 and 6 take
    /// 7.8.
    /// </summary>
    private static IceWizardActionPillarAttack Pillars(int count) => new()
    {
        DelayBeforeAction = 0.5f,
        DelayAfterAction = 0.8f,
        NumPillar = count,
        Range = 1.3f * count,
        DelayBetween = 0.12f,
        EndDuration = 0.6f,
        MinSize = 0.75f,
        MaxSize = 1,
        AttackSound = Sounds.IceWizardPillarRow,
        PillarConfig = Pillar,
    };

    /// <summary>
    /// Each phase passes one more for hidden, 0, 1 and then 2, so fewer rafts are left to stand on.
    /// </summary>
    private static IceWizardActionWaterSpell Spell(int hidden) => new()
    {
        DelayBeforeAction = 0.8f,
        DelayAfterAction = 0.5f,
        HoldDuration = 3.5f,
        CastEffect = EffectFactory.WizardCast,
        ChargeEffect = EffectFactory.WizardCharge,
        ShakeEffect = EffectFactory.WizardShake,
        NumPlatformHiden = hidden,
        SoundBegin = Sounds.IceWizardWaterBegin,
        SoundDown = Sounds.IceWizardWaterFall,
        WarningEffect = EffectFactory.WizardWaterWarning,
        WaterHeight = Flood,
        WoodenPlatformDownDelay = 0, // rafts float as long as there is water
        WoodenPlatformDownSpeed = 8,
    };

    // From both walls to the middle: whoever waits there has time to run out between them.
    private static IceWizardActionMultiPillarAttack Pattern(float step) => new()
    {
        DelayBeforeAction = 0.5f,
        DelayAfterAction = 0.8f,
        AttackEndDuration = 1.8f,
        AttackSound = Sounds.IceWizardPillarPattern,
        PillarConfig = Pillar,
        PillarAttacks =
        [
            .. Enumerable.Range(0, 12).Select(i => new IceWizardActionMultiPillarAttack.PillarAttack(i / 2 * step,
                (i % 2 == 0 ? -1 : 1) * (9.9f - 1.8f * (i / 2)), i % 2 == 0 ? 0.9f : -0.9f)),
        ],
    };
}
