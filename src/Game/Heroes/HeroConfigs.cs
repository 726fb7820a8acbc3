/*
 * Gives four heroes their health, damage, sounds, effects and attack data on top of what
 * HeroConfig holds. Each record fills one static Values when its type is initialised. Throws,
 * skills and held attacks are properties instead: a read runs the whole expression again and
 * either hands the instance's current Damage to Of or calls the inherited MakeThrow. A copy made
 * with another Damage therefore passes its own number on. The bullets and previews named here are
 * entries of Templates.
 */
using WildFive.HeroStates;

namespace WildFive;

// The four others in values. Colours and clips of their effects stand with the effects themselves.

public sealed record ClexConfig : HeroConfig
{
    /// <summary>
    /// A constant, so it is ready when the static Values is filled, wherever the two are declared.
    /// </summary>
    private const string Colour = "#3FE0CC";

    /// <summary>
    /// Only strokes four and five name clips of their own; the first three share their names with
    /// DlexConfig.
    /// </summary>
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

    /// <summary>
    /// Has a data type with its own Bullet, where the other three configs call MakeThrow. The
    /// initialiser sets a factor but no damage; the base comes in through Of, so that call has to
    /// stay at the end.
    /// </summary>
    [InspectorLine] public ClexThrowData ThrowData => new ClexThrowData
    {
        DamageFactor = 3,
        Force = 99,
        Bullet = Templates.ThrowBlow,
        Sound = Sounds.ClexThrow,
        DamageEffect = Fx.Effect(Fx.Clip(Art.FxHit, "HitBig", 0.22f, Colour), Fx.Clip(Art.FxShock, "Shock", 0.3f, Colour)),
    }.Of(Damage);

    /// <summary>
    /// The parentheses around each "with" matter, because a cast binds tighter: the spray is
    /// changed first, then turned into an FxPart, and only then placed by At. Clips under
    /// Fx.Lasting are given 0 as their length, those under Fx.Effect a positive number; keep to
    /// that when you swap one for the other.
    /// </summary>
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

    /// <summary>
    /// Builds the complete throw data to read one number from it, so keep the result if you need it
    /// often.
    /// </summary>
    public override int ThrowDamage => ThrowData.Damage;
}

/// <summary>
/// The most health and the least damage of the four, 90 and 34. It alone fills DefendData.
/// </summary>
public sealed record DlexConfig : HeroConfig
{
    private const string Colour = "#8FD06A", StoneColour = "#A79C88";

    /// <summary>
    /// ShieldEffect is a lasting effect with a clip length of 0, while HitEffect is a short one for
    /// a single block, with sparks moved to (0.6, 0.9).
    /// </summary>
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

    /// <summary>
    /// Debris takes two calls: the first Of picks the sprite, the second gives the numbers and the
    /// colour. The stones have two effects of different length, Drop with 0.62 and Rise with 1.02.
    /// </summary>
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

/// <summary>
/// The least health of the four, 64, with the same 40 damage as ClexConfig.
/// </summary>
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

    /// <summary>
    /// Sets no DamageFactor, so Of works with the one that HoldAttackData starts with, whereas
    /// SkillData sets 3. The splash needs no cast to FxPart, since it goes straight into Fx.Effect
    /// without an At.
    /// </summary>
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

    /// <summary>
    /// Only the ring follows Colour. The hit clip and the stars have colours written out, so they
    /// stay as they are when Colour changes.
    /// </summary>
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

public sealed record FlexConfig : HeroConfig
{
    private const string Colour = "#B57BEA", StoneColour = "#A79C88";

    /// <summary>
    /// SmashDownData belongs to Values, so it is built once and does not pass through Of(Damage)
    /// here. A copy with another Damage keeps the same smash data.
    /// </summary>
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

    /// <summary>
    /// The only one of the three MakeThrow calls that replaces a default.
    /// </summary>
    [InspectorLine] public ThrowDataAdapter ThrowData => MakeThrow(rollCount: 2);

    /// <summary>
    /// The two bullets cover different areas: RamBlow is 1.6 wide and shifted 0.45 forward, RamWave
    /// is 5.4 wide around the hero and so reaches 2.7 to both sides.
    /// </summary>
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

    /// <summary>
    /// The two parts of AttackEffect build their nodes in static functions, which can capture
    /// nothing from this record. Their closing numbers leave room after the emitters' Duration of
    /// 1: 1.4 is more than 1 + 0.35 and 1.5 more than 1 + 0.45, the third numbers of their streams.
    /// Raise them too if you lengthen either.
    /// </summary>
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
