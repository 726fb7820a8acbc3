using WildFive.HeroStates;

namespace WildFive;

public sealed record FlexConfig : HeroConfig
{
    private const string Colour = "#B57BEA", StoneColour = "#A79C88";

    public static readonly FlexConfig Values = new()
    {
        Hp = 70,
        Damage = 38,
        Effects = PlayerEffectConfig.Of(Colour, "flex_attack1", "flex_attack2", "flex_attack3", "flex_attack4", "flex_attack5"),
        SpinSound = Sounds.FlexSpin,
        GroundAttackSounds = [Sounds.FlexHit1, Sounds.FlexHit2, Sounds.FlexHit3, Sounds.FlexHit4, Sounds.FlexHit5],
        BGCloth = Art.QuiltFlex,
        GunData = Guns.Flex,
        SmashDownData = new()
        {
            MoveCurve = new(1.8f, 0.4f), Collider = Templates.SmashFeeler, Time = new(0.45f, 0.8f, 1), Bullet = Templates.SmashWave, Force = 99,
            BulletForce = 12, GrabSound = Sounds.FlexGrab, DamageSound = Sounds.FlexSlam,
            GrabEffect = Fx.Effect(Fx.Clip(Art.FxPuffs, "Poof", 0.4f, Fx.Cream)),
            AttackEffect = Fx.Effect(Fx.Clip(Art.FxSlash, "slam", 0.2f, Colour), Fx.Clip(Art.FxPuffs, "Slam", 0.6f, Fx.Cream, 0.7f)),
            DamageEffect = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Colour, 1.2f)),
        },
    };

    [InspectorLine] public ThrowDataAdapter ThrowData => MakeThrow(rollCount: 2);

    public HoldJumpData HoldJumpData => new HoldJumpData
    {
        EnemyBullet = Templates.RamBlow,
        EndBullet = Templates.RamWave,
        EndAttackSound = Sounds.FlexSlam,
        DamageEffect = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Colour)),
        EndAttackEffect = Fx.Effect(Fx.Clip(Art.FxSlash, "slam", 0.2f, Colour, 1.2f), Fx.Clip(Art.FxPuffs, "Slam", 0.6f, Fx.Cream, 1.4f),
            Fx.Debris.Of(Art.FxChip).Of(12, (3, 6), 0.7f, (0.16f, 0.3f), StoneColour)),
    }.Of(Damage);

    /// <summary>One of the two whirlwinds of his skill, as the hero page shows it.</summary>
    public Template SpecialSkillPreview => Templates.FlexTornadoPreview;

    [InspectorLine] public FlexSkillData SkillData => new FlexSkillData
    {
        DamageFactor = 3, Force = 99, Sound = Sounds.FlexSkill, Tornado = Templates.Tornado, StunEffect = Fx.Lasting(Fx.Clip(Art.FxDizzy, "Dizzy", 0)),
        DamageEffect = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Colour), Fx.Wind.Of(6, (2, 3.5f), 0.3f, (0.5f, 0.8f)) with { Fan = 360 }),
        AttackEffect = Fx.Effect(new FxPart(static () => new Node(at: new(0, 0.9f, 0))
        {
            new Emitter(Fx.Wind.Stream(26, (1.5f, 3), 0.35f, (0.8f, 1.4f)).Over(1.6f, 1.6f) with { Duration = 1 }),
        }, 1.4f),
            new FxPart(static () => new Node
            {
                new Emitter(Fx.Puff.Stream(12, (0.6f, 1.4f), 0.45f, (0.2f, 0.4f), Fx.Cream).Over(1.4f, 0.1f) with { Duration = 1 }),
            }, 1.5f)),
    }.Of(Damage);
}
