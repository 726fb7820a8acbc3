/*
 * Strikes entirely within Construct: it lays the node's box at the given position, tests it
 * against the main player alone and hands over the damage in the same call.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A blow: everything in its box, at one moment. Never copied, the template itself strikes.</summary>
public sealed class EnemyStaticBullet : EnemyBullet
{
    public override bool IsStatic => true;

    public void Construct(Vector3 position, Entity owner, HDirection direction, bool forceDamage)
    {
        if (MainGame.MainPlayer is not { Damageable: true } player) return;
        // Whatever isn't left counts as right for the box, while the damage data gets the
        // direction as it was given.
        var area = BulletHelper.GetAABB(Node, position, direction.IsLeft() ? HDirection.Left : HDirection.Right);
        if (!player.IsOverlap(area.Left, area.Bottom, area.Right, area.Top)) return;
        var data = GetDamageData(owner, direction);
        data.SetForceDamage(forceDamage);
        if (CollisionEffect != null)
        {
            data.SetEffectTemplate(CollisionEffect);
            data.SetAABB(area.Left, area.Bottom, area.Right, area.Top);
        }
        player.OnDamaged2(data);
    }
}
