/*
 * Gives Flex his numbers, sounds, gun and smash in one shared record. The throw, the held jump and
 * the skill are worked out from it when they are read, so they follow its Damage.
 */
using WildFive.HeroStates;

namespace WildFive;

public sealed record FlexConfig : HeroConfig
{
    /// <summary>
    /// SmashDownData is set here once with its own forces, 99 for Force and 12 for BulletForce, and
    /// is not passed through Of as the held jump and the skill are.
    /// </summary>
    public static readonly FlexConfig Values = new()
    {
        Hp = 70,
        Damage = 38,
        Effects = FlexEffects.Blows,
        SpinSound = Sounds.FlexSpin,
        GroundAttackSounds = [Sounds.FlexHit1, Sounds.FlexHit2, Sounds.FlexHit3, Sounds.FlexHit4, Sounds.FlexHit5],
        BGCloth = Art.QuiltFlex,
        GunData = Guns.Flex,
        SmashDownData = new()
        {
            Time = new(Bullet: 0.45f, Ready: 0.8f, Attack: 1),
            MoveCurve = new(1.8f, 0.4f),
            Force = 99,
            BulletForce = 12,
            Collider = Templates.SmashFeeler,
            Bullet = Templates.SmashWave,
            GrabSound = Sounds.FlexGrab,
            DamageSound = Sounds.FlexSlam,
            GrabEffect = FlexEffects.SmashGrab,
            AttackEffect = FlexEffects.Smash,
            DamageEffect = FlexEffects.SmashHit,
        },
    };

    /// <summary>
    /// Asks for two rolls, where a ThrowDataAdapter has one unless told otherwise.
    /// </summary>
    [InspectorLine] public ThrowDataAdapter ThrowData => MakeThrow(rollCount: 2);

    /// <summary>
    /// Made anew at each read; keep the result if several values must come from the same object.
    /// </summary>
    public HoldJumpData HoldJumpData => new HoldJumpData
    {
        EnemyBullet = Templates.RamBlow,
        EndBullet = Templates.RamWave,
        EndAttackSound = Sounds.FlexSlam,
        EndAttackEffect = FlexEffects.Ram,
        DamageEffect = FlexEffects.RamHit,
    }.Of(Damage);

    /// <summary>One of the two whirlwinds of his skill, as the hero page shows it.</summary>
    public Template SpecialSkillPreview => Templates.FlexTornadoPreview;

    /// <summary>
    /// The fade distance is half the width, 2.25 of 4.5, so look at both when the tornado changes
    /// size.
    /// </summary>
    [InspectorLine] public FlexSkillData SkillData => new FlexSkillData
    {
        Sound = Sounds.FlexSkill,
        Tornado = Templates.Tornado,
        TornadoWidth = 4.5f, // where people stand
        TornadoFadeDistance = 2.25f, // it is wider above
        AttackEffect = FlexEffects.Whirlwind,
        DamageEffect = FlexEffects.WhirlwindHit,
        StunEffect = FlexEffects.Dizzy,
    }.Of(Damage);
}
