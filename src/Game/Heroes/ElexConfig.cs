using WildFive.HeroStates;

namespace WildFive;

public sealed record ElexConfig : HeroConfig
{
    private const string Colour = "#FF7FA6", ManaColour = "#5DB2FF";

    public static readonly ElexConfig Values = new()
    {
        Hp = 64,
        Damage = 40,
        Effects = PlayerEffectConfig.Of(Colour, "elex_attack1", "elex_attack2", "elex_attack3", "elex_attack4", "elex_attack5"),
        SpinSound = Sounds.ElexSpin,
        GroundAttackSounds = [Sounds.ElexHit1, Sounds.ElexHit2, Sounds.ElexHit3, Sounds.ElexHit4, Sounds.ElexHit5],
        BGCloth = Art.QuiltElex,
        GunData = Guns.Elex,
    };

    [InspectorLine] public ThrowDataAdapter ThrowData => MakeThrow();

    public HoldAttackData HoldAttackData => new HoldAttackData
    {
        Time = new(0.15f, 0.35f, 0.6f),
        Mana = 4,
        Force = 1,
        Sound = Sounds.ElexHold,
        AttackEffect = Fx.Lasting(Fx.Clip(Art.FxSlash, "double_jump_attack", 0, Colour, 0.7f)),
        RegenEffect = Templates.ManaDrops,
        DamageEffect = Fx.Effect(Fx.Clip(Art.FxHit, "Hit", 0.22f, Colour),
            Fx.Splash.Of(5, (2, 3), 0.4f, (0.13f, 0.2f), ManaColour) with { Fan = 360, Pull = 5 }),
    }.Of(Damage);

    [InspectorLine] public ElexSkillData SkillData => new ElexSkillData
    {
        DamageFactor = 3,
        Force = 1,
        Sound = Sounds.ElexSkill,
        Bullet = Templates.RingYoyo,
        PreviewEffect = Templates.ElexRingPreview,
        DamageEffect = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, "#5FE3DA")),
        AttackEffect = Fx.Effect(((FxPart)(Fx.Ring.Of(0.6f, 1.8f, Colour) with { Glows = true })).At(0, 0.9f),
            ((FxPart)(Fx.Stars.Of(Art.FxGlint).Of(14, (0.8f, 1.6f), 0.9f, (0.3f, 0.5f), "#C9FBF6") with { Start = 0.9f })).At(0, 0.9f)),
    }.Of(Damage);
}
