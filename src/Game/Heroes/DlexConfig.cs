/*
 * Gives Dlex his numbers, sounds, gun and shield in one shared record, and derives the data of his
 * throw and skill from it on demand.
 */
using WildFive.HeroStates;

namespace WildFive;

public sealed record DlexConfig : HeroConfig
{
    public static readonly DlexConfig Values = new()
    {
        Hp = 90,
        Damage = 34,
        Effects = DlexEffects.Blows,
        SpinSound = Sounds.DlexSpin,
        GroundAttackSounds = [Sounds.DlexHit1, Sounds.DlexHit2, Sounds.DlexHit3, Sounds.DlexHit4, Sounds.DlexHit5],
        BGCloth = Art.QuiltDlex,
        GunData = Guns.Dlex,
        DefendData = new(ShieldEffect: DlexEffects.Shield, HitEffect: DlexEffects.ShieldHit),
    };

    [InspectorLine] public ThrowDataAdapter ThrowData => MakeThrow();

    /// <summary>
    /// Built anew at each read and passed the current Damage, so a copy made with another Damage
    /// gets a skill to match.
    /// </summary>
    [InspectorLine] public DlexSkillData SkillData => new DlexSkillData
    {
        Sound = Sounds.DlexSkill,
        AttackEffect = DlexEffects.SkillStamp,
        AttackStoneEffect = DlexEffects.StonesRise,
        StoneEffect = DlexEffects.StoneFalls,
        DamageEffect = DlexEffects.SkillHit,
    }.Of(Damage);
}
