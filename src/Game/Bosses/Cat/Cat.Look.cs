/*
 * Keeps trails, dust, shadow, colours and phase looks in line with what her states do. InitLook
 * has to run first: it finds the figure and reads the clip lengths by which other states time
 * themselves. AfterFrame then places dust and shadow from her height above the arena's middle,
 * while the states call ShowTrail, EnableGroundFX and CreateHere as they need them.
 */
using System.Numerics;

namespace WildFive;

// Everything around her that only shows what she does.
public sealed partial class Cat
{
    public const float GroundActiveFX = 5, HitFXDuration = 0.4f, ShadowY = 0, ShadowMaxHeight = 6, ShadowMinHeight = 4; // units above the ground, and s

    private static readonly int _phaseParameter = Names.Hash("Phase");

    private readonly ColorComponent _color = new();
    private RigView _figure = null!; // set when she starts
    private float _summonAnimLength, _shootRocketAnimLength, _appearAnimLength; // s
    private Tween? _hitTween;
    private Node? _phaseFX;

    public required Emitter FlyFXHorizontal { get; init; }
    public required Emitter FlyFXVertical { get; init; }
    public required Emitter FlyFXIdle { get; init; }
    public required Node AutoGunFX { get; init; }
    public required Emitter[] GroundFX { get; init; }
    public required SpriteView ShadowRenderer { get; init; }

    private float Height => Node.Position.Y - _centerPos.Y;

    /// <summary>After whatever has moved her in this frame.</summary>
    protected override void AfterFrame()
    {
        UpdateGroundFX();
        ShadowRenderer.Node.Position = new(Node.Position.X, _centerPos.Y + ShadowY, ShadowRenderer.Node.Position.Z);
        // Stays level even while the sweep of the gun tilts her.
        ShadowRenderer.Node.Angle = 0;
        // Full up to a height of 4, half at 5, gone from 6 on, which is the height she usually
        // flies at.
        ShadowRenderer.SetAlpha(Math.Clamp((ShadowMaxHeight - Height) / (ShadowMaxHeight - ShadowMinHeight), 0, 1));
    }

    private void InitLook()
    {
        _figure = Node.Below<RigView>()!;
        _color.Construct(_figure.Node);
        _summonAnimLength = Animator!.LengthOf("P1_Summon");
        _shootRocketAnimLength = Animator.LengthOf("P1_Rocket");
        _appearAnimLength = Animator.LengthOf("P0_Appear");
        GroundFX[0].Node.Attach(null); // dust does not fly with her
    }

    // Where something of hers is, seen from her as she flies now.
    private Vector3 PointOf(Template template) => new(Node.ToWorld(new(template.Prototype.LocalPosition.X, template.Prototype.LocalPosition.Y)), 0);

    private void CreateHere(Template? effect) => effect?.Create(PointOf(effect), Direction);

    /// <summary>
    /// At most one trail emits at a time; null stops all three.
    /// </summary>
    private void ShowTrail(Emitter? trail)
    {
        FlyFXHorizontal.Emits = trail == FlyFXHorizontal;
        FlyFXVertical.Emits = trail == FlyFXVertical;
        FlyFXIdle.Emits = trail == FlyFXIdle;
    }

    private void UpdateGroundFX()
    {
        var isLow = Height < GroundActiveFX;
        foreach (var dust in GroundFX) dust.Emits = isLow;
        // Detached from her, the first dust has to be led along by hand, and it keeps to the
        // ground.
        if (isLow) GroundFX[0].Node.Position = Node.Position with { Y = _centerPos.Y };
    }

    /// <summary>
    /// Only the first one, which does not hang on her and so is not switched with her node.
    /// </summary>
    private void EnableGroundFX(bool enable) => GroundFX[0].Node.Active = enable;

    // From the second phase on she wears another, more battered machine.
    private void DressFor(Phase phase)
    {
        // P1 gives 1, P2 gives 2; the same number picks the clips and the drawing.
        var number = phase - Phase.P1 + 1;
        Animator!.Set(_phaseParameter, number);
        _figure.Drawing = number == 1 ? Art.Cat : new Sprite($"{Art.Cat.Name}.Phase{number}");
    }

    private void PlayPhaseFX()
    {
        // The effect hangs on her figure, so the one of the phase before would otherwise stay
        // beside the new one.
        if (_phaseFX.Exists()) _phaseFX.Destroy();
        if ((_phase == Phase.P2 ? Config.Phase2Effect : Config.Phase3Effect) is { } effect) _phaseFX = effect.Create(_figure.Node, PointOf(effect));
        CreateHere(PhaseBeginEffect);
    }

    private Template? PhaseBeginEffect => _phase == Phase.P2 ? Config.Phase2BeginEffect : Config.Phase3BeginEffect;

    private void PlayHitEffect()
    {
        // Two tweens would fight over the same colour. A new hit starts again from white: 0.2 s to
        // the damage colour and 0.2 s back.
        _hitTween.SafeKill();
        _hitTween = Node.Lerp(0, 1, HitFXDuration / 2,
            weight => _color.SetRGBOnly(Colour.Mix(Colour.White, EffectConfig.Instance.DamagedColor, weight))).Looped(2, Loop.BackAndForth);
    }
}
