using WildFive.HeroStates;

namespace WildFive;

public sealed record DlexConfig : HeroConfig
{
    private const string Colour = "#8FD06A", StoneColour = "#A79C88";

    public static readonly DlexConfig Values = new()
    {
        Hp = 90, Damage = 34, Effects = PlayerEffectConfig.Of(Colour, "attack1", "attack2", "attack3", "dlex_attack4", "attack5"), SpinSound = Sounds.DlexSpin,
        GroundAttackSounds = [Sounds.DlexHit1, Sounds.DlexHit2, Sounds.DlexHit3, Sounds.DlexHit4, Sounds.DlexHit5],
        BGCloth = Art.QuiltDlex,
        GunData = Guns.Dlex,
        DefendData = new(ShieldEffect: Fx.Lasting(Fx.Clip(Art.FxGuard, "Guard", 0, Colour)), HitEffect: Fx.Effect(Fx.Clip(Art.FxGuard, "Block", 0.22f, Colour),
            ((FxPart)(Fx.Sparks.Of(6, (2.5f, 4), 0.35f, (0.25f, 0.45f), Fx.Gold) with { ShapeRotation = Fx.Towards(0), Fan = 150 })).At(0.6f, 0.9f))),
    };

    [InspectorLine] public ThrowDataAdapter ThrowData => MakeThrow();

    [InspectorLine] public DlexSkillData SkillData => new DlexSkillData
    {
        DamageFactor = 3,
        Force = 999,
        Sound = Sounds.DlexSkill,
        DamageEffect = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Fx.Gold)),
        StoneEffect = Fx.Effect(Fx.Clip(Art.FxStones, "Drop", 0.62f)),
        AttackEffect = Fx.Effect(Fx.Clip(Art.FxPuffs, "Slam", 0.6f, Fx.Cream, 0.5f),
            Fx.Debris.Of(Art.FxChip).Of(8, (3, 5.5f), 0.7f, (0.16f, 0.3f), StoneColour)),
        AttackStoneEffect = Fx.Effect(Fx.Clip(Art.FxStones, "Rise", 1.02f)),
    }.Of(Damage);
}
