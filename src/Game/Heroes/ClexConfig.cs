using WildFive.HeroStates;

namespace WildFive;

// The four others in values. Colours and clips of their effects stand with the effects themselves.

public sealed record ClexConfig : HeroConfig
{
    private const string Colour = "#3FE0CC";

    public static readonly ClexConfig Values = new()
    {
        Hp = 80,
        Damage = 40,
        Effects = PlayerEffectConfig.Of(Colour, "attack1", "attack2", "attack3", "clex_attack4", "clex_attack5"),
        SpinSound = Sounds.ClexSpin,
        GroundAttackSounds = [Sounds.ClexHit1, Sounds.ClexHit2, Sounds.ClexHit3, Sounds.ClexHit4, Sounds.ClexHit5],
        BGCloth = Art.QuiltClex,
        GunData = Guns.Clex,
    };

    [InspectorLine] public ClexThrowData ThrowData => new ClexThrowData
    {
        DamageFactor = 3,
        Force = 99,
        Bullet = Templates.ThrowBlow,
        Sound = Sounds.ClexThrow,
        DamageEffect = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Colour), Fx.Clip(Art.FxShock, "Shock", 0.3f, Colour)),
    }.Of(Damage);

    [InspectorLine] public ClexSkillData SkillData => new ClexSkillData
    {
        DamageFactor = 3,
        Sound = Sounds.ClexSkill,
        Bullet = Templates.ClexLaser,
        LaserPreview = Templates.ClexLaserPreview,
        DamageEffect = Fx.Lasting(Fx.Clip(Art.FxShock, "Shocked", 0, Colour).At(0, 0.8f)),
        AttackEffect = Fx.Effect(((FxPart)(Fx.Sparks.Of(24, 1.2f, 1.9f, (0.3f, 0.5f), Colour) with
        {
            Start = -1.6f,
            Pull = 0,
            Brake = 0,
            Glows = true,
        })).At(0, 0.8f), ((FxPart)(Fx.Glow.Of(2, 1.4f, Colour) with { Glows = true })).At(0, 0.8f)),
        SecondDamageEffect = Fx.Effect(Fx.Clip(Art.FxBoom, "Explode", 0.62f, scale: 0.7f), Fx.Clip(Art.FxHit, "HitBig", 0.22f, Colour, 1.3f)),
    }.Of(Damage);

    public override int ThrowDamage => ThrowData.Damage;
}
