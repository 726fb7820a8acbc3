/*
 * Supplies the fixed settings of one hero, which HeroConfig.Of hands out for PlayerType.Clex.
 * Throw and skill data are built anew at each read and scaled from Damage.
 */
using WildFive.HeroStates;

namespace WildFive;

public sealed record ClexConfig : HeroConfig
{
    public static readonly ClexConfig Values = new()
    {
        Hp = 80,
        Damage = 40,
        Effects = ClexEffects.Blows,
        SpinSound = Sounds.ClexSpin,
        GroundAttackSounds = [Sounds.ClexHit1, Sounds.ClexHit2, Sounds.ClexHit3, Sounds.ClexHit4, Sounds.ClexHit5],
        BGCloth = Art.QuiltClex,
        GunData = Guns.Clex,
    };

    /// <summary>
    /// The closing Of is what sets Damage, which would otherwise stay 0: the throw's factor of 3
    /// turns 40 into 120.
    /// </summary>
    [InspectorLine] public ClexThrowData ThrowData => new ClexThrowData
    {
        Bullet = Templates.ThrowBlow,
        Sound = Sounds.ClexThrow,
        DamageEffect = ClexEffects.ThrowHit,
    }.Of(Damage);

    [InspectorLine] public ClexSkillData SkillData => new ClexSkillData
    {
        Sound = Sounds.ClexSkill,
        Bullet = Templates.ClexLaser,
        LaserPreview = Templates.ClexLaserPreview,
        AttackEffect = ClexEffects.SkillCharge,
        DamageEffect = ClexEffects.SkillHit,
        SecondDamageEffect = ClexEffects.SkillLastHit,
    }.Of(Damage);

    /// <summary>
    /// Read from the throw itself, so this number follows its factor.
    /// </summary>
    public override int ThrowDamage => ThrowData.Damage;
}
