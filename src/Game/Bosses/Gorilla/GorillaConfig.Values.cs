/*
 * Holds the numbers and templates that tune the gorilla fight, which his template passes to him
 * and his states read. Properties not set here keep the record's defaults, such as ArenaWidth 15
 * and JumpDuration 2.
 */
namespace WildFive;

public sealed partial record GorillaConfig
{
    /// <summary>
    /// The falling stones take it too, through Templates.
    /// </summary>
    internal const int Damage = 11; // of all that he does

    /// <summary>
    /// Each read builds a new record. JumpCurveY reaches 1 at 0.5, so he is 3.9 units up after 1 s
    /// of the 2 s flight, just when the Fall step begins. ChangePosition comes twice in
    /// Phase1Action, so a full round leaves him at the end where he began it.
    /// </summary>
    public static GorillaConfig Values => new()
    {
        TotalHp = 1400,
        MeleeRate = 4,
        BodyDamage = Damage,
        BodyForce = Templates.Knock,
        PushOutBullet = Templates.GorillaPush,
        MeleeRange = new(0.5f, 2.2f, 1.6f, 0.5f),
        MeleeUpRange = new(-1.2f, 3, 4, -1.6f),
        MeleeDelayTime = 0.5f,
        MeleeHoldTime = 0.3f,
        MeleeBulletTime = 0.28f,
        MeleeUpBulletTime = 0.28f,
        MeleeBullet = Templates.GorillaBlow(Damage),
        MeleeUpBullet = Templates.GorillaBlowUp(Damage),
        BoomerangTemplate = Templates.GorillaBoomerang,
        GhostSprite = new("BoomerangGhost/boomerang"),
        RangedDamage = Damage,
        RangedForce = Templates.Knock,
        RangedReadyTime = 0.6f,
        BoomerangOffset = new(1.6f, 0.9f, 0),
        BoomerangDistance = 13,
        BoomerangDurationIn = 1.3f,
        BoomerangDurationOut = 1.3f,
        BoomerangEaseIn = Eases.OutQuad,
        BoomerangEaseOut = Eases.InQuad,
        StoneTemplate = Templates.GorillaStone,
        StoneFallSpeed = 12,
        StunTime = 6,
        JumpHeight = 3.9f,
        JumpCurveX = Curve.Straight((0, 0), (1, 1)),
        JumpCurveY = new(new(0, 0, 0, 4), new(0.5f, 1), new(1, 0, -4)),
        Phase1Action =
        [
            new(1.5f, GorillaAction.ThrowBoomerang), new(1, GorillaAction.ChangePosition), new(1, GorillaAction.SummonRock),
            new(2.5f, GorillaAction.SummonMinion), new(3, GorillaAction.ThrowBoomerang), new(1, GorillaAction.ChangePosition), new(1, GorillaAction.SummonRock),
        ],
    };
}
