/*
 * Shows the wizard's effects and those of the pillars, grouped into five rows. Build only lists
 * them: Row opens a row, and the Show calls that follow it belong to it, so moving a line past a
 * Row call moves its effect to another row.
 */
namespace WildFive.Look;

/// <summary>Water, frost and ice of the last fight.</summary>
public sealed class IceEffectsSketch : EffectsSketch
{
    /// <summary>
    /// One factor for the whole picture; the numbers in Build needn't change with it.
    /// </summary>
    protected override float Scale => 0.46f;

    public override void Build()
    {
        Row(3);
        Show(EffectFactory.WizardAppearWater, 0.9f, 3.8f, 0.2f);
        Show(EffectFactory.WizardAppear, 2.1f, 2.6f, 1.2f);

        Row(5.2f);
        Show(EffectFactory.WizardPhaseTransition, 0.8f, 6.4f, 1.4f);

        Row(4.2f);
        Show(EffectFactory.WizardDie, 0.9f, 5.4f, 2.2f);
        Show(EffectFactory.WizardShieldHit, 0.5f, 2, 1.2f);

        Row(3.4f);
        Show(EffectFactory.WizardCast, 0.8f, 3.2f, 0.2f);
        Show(EffectFactory.WizardChargeAttack, 0.5f, 2.6f);
        Show(EffectFactory.WizardAttack, 0.35f, 2.6f);

        Row(2.6f);
        Show(EffectFactory.WizardBulletHit, 0.5f, 1.8f, 1.2f);
        Show(EffectFactory.PillarBegin, 1, 2, 0.3f);
        Show(EffectFactory.PillarAppear, 0.6f, 3, 0.3f);
    }
}
