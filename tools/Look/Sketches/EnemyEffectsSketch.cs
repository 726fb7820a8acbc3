/*
 * Arranges the enemies' effects in seven rows, small ones up to four abreast. As each Show starts
 * where the one before ended, and Row begins a new line, moving a call moves its picture.
 */
namespace WildFive.Look;

/// <summary>What enemies stir up.</summary>
public sealed class EnemyEffectsSketch : EffectsSketch
{
    /// <summary>
    /// The widest rows take 4.2 * 5 moments * 0.66 = 13.86 units, plus gaps; all seven together go
    /// down 13 * 0.66 + 7 * 0.22 = 10.12 units.
    /// </summary>
    protected override float Scale => 0.66f;

    public override void Build()
    {
        Row(2.2f);
        Show(EnemyEffects.WolfSlash, 0.41f, 1.9f, 0.2f);
        Show(EnemyEffects.PussSlash, 0.36f, 2.3f, 0.2f);

        Row(2);
        Show(EnemyEffects.FoxSlash, 0.36f, 1.9f, 0.2f);
        Show(EnemyEffects.PussPounce, 0.6f, 2, 0.2f);

        Row(2.4f);
        Show(EnemyEffects.CrimsonBullSlash, 0.65f, 3, 0.2f);
        Show(EnemyEffects.MonkeyThrow, 0.5f, 1, 0.2f);

        Row(1.4f);
        Show(EnemyEffects.Collision, 0.35f, 1.2f, 0.6f);
        Show(EnemyEffects.HitObstacle, 0.45f, 1.2f, 0.4f);
        Show(EnemyEffects.Disappear, 0.4f, 0.7f, 0.4f);
        Show(EnemyEffects.Collide, 0.22f, 0.9f, 0.6f);

        Row(2);
        Show(EnemyEffects.Explosion, 0.62f, 2.2f, 0.8f);
        // Only the first of the array is shown, and its title keeps the index, since it is made
        // from the argument's text.
        Show(EnemyEffects.BirdAttack[0], 0.6f, 1.2f, 0.8f);
        Show(EnemyEffects.BirdDrop, 0.25f, 0.8f, 0.8f);

        Row(1.5f);
        Show(EnemyEffects.SpiderBite, 0.22f, 0.9f, 0.7f);
        Show(EnemyEffects.SpiderDie, 0.5f, 1.5f, 0.5f);
        Show(EnemyEffects.ChickenPeck, 0.6f, 1.2f, 0.5f);

        Row(1.5f);
        Show(EnemyEffects.ChameleonLick, 0.4f, 1.2f, 0.6f);
        Show(EnemyEffects.ChameleonDie, 0.6f, 1.7f, 0.5f);
    }
}
