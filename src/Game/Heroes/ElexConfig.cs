/*
 * Gives Elex her numbers, sounds, gun and yoyo blows in one shared record, and derives the data of
 * her throw, held attack and skill from it on demand.
 */
using WildFive.HeroStates;

namespace WildFive;

public sealed record ElexConfig : HeroConfig
{
    public static readonly ElexConfig Values = new()
    {
        Hp = 64,
        Damage = 40,
        Effects = ElexEffects.Blows,
        SpinSound = Sounds.ElexSpin,
        GroundAttackSounds = [Sounds.ElexHit1, Sounds.ElexHit2, Sounds.ElexHit3, Sounds.ElexHit4, Sounds.ElexHit5],
        GroundBlows = (Templates.YoyoBlow, Templates.LastYoyoBlow),
        BGCloth = Art.QuiltElex,
        GunData = Guns.Elex,
    };

    [InspectorLine] public ThrowDataAdapter ThrowData => MakeThrow();

    /// <summary>
    /// The moments rise from Bullet at 0.15 through Ready at 0.35 to Attack at 0.6. Damage is
    /// passed in at each read, so it follows the record's.
    /// </summary>
    public HoldAttackData HoldAttackData => new HoldAttackData
    {
        Time = new(Bullet: 0.15f, Ready: 0.35f, Attack: 0.6f),
        Force = 1,
        Mana = 4,
        Sound = Sounds.ElexHold,
        AttackEffect = ElexEffects.HoldBlow,
        DamageEffect = ElexEffects.HoldHit,
        RegenEffect = Templates.ManaDrops,
    }.Of(Damage);

    /// <summary>
    /// Takes its strength from Damage by Of, like the held attack.
    /// </summary>
    [InspectorLine] public ElexSkillData SkillData => new ElexSkillData
    {
        Sound = Sounds.ElexSkill,
        Bullet = Templates.RingYoyo,
        PreviewEffect = Templates.ElexRingPreview,
        AttackEffect = ElexEffects.SkillRing,
        DamageEffect = ElexEffects.SkillHit,
    }.Of(Damage);
}
