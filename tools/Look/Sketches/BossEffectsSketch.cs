/*
 * Arranges twelve effects in six rows of two. The order of calls is the layout: Row moves down and
 * back to the left edge, and each Show continues to the right, so a Row must come before the first
 * Show.
 */
namespace WildFive.Look;

/// <summary>What the great ones stir up.</summary>
public sealed class BossEffectsSketch : EffectsSketch
{
    /// <summary>
    /// The widest rows need 7.3 * 5 moments * 0.52 = 18.98 units, plus gaps.
    /// </summary>
    protected override float Scale => 0.52f;

    public override void Build()
    {
        Row(3);
        Show(EffectFactory.StandAttack, 0.7f, 4.2f, 0.2f);
        Show(EffectFactory.StandAttackUp, 0.2f, 3, 0.2f);

        Row(2.6f);
        Show(EffectFactory.JumpEffect, 0.6f, 3.5f, 0.2f);
        Show(EffectFactory.LandingEffect, 0.7f, 3.8f, 0.2f);

        Row(2.6f);
        Show(EffectFactory.CallStone, 0.7f, 3.5f, 0.2f);
        Show(EffectFactory.StoneHitEffect, 0.7f, 3.5f, 1.2f);

        Row(3);
        Show(EffectFactory.RhinoAttack, 0.6f, 4.5f, 0.2f);
        Show(EffectFactory.RhinoAttackUp, 0.2f, 2.8f, 0.2f);

        Row(3);
        Show(EffectFactory.RhinoCrawlAttackPrepare, 0.7f, 4, 0.2f);
        Show(EffectFactory.RhinoCrawlAttackHit, 0.7f, 3.3f, 1.3f);

        Row(2.6f);
        Show(EffectFactory.RhinoDie, 0.9f, 4.6f, 0.2f);
        Show(EffectFactory.RhinoStun, 1, 1.6f, 1);
    }
}
