/*
 * Fills in the two steps of BaseThrow: OnPull moves the enemy to the throw side and turns both
 * halfway through, OnThrow lets him go and makes the bullet.
 */
using System.Numerics;

namespace WildFive.HeroStates;

/// <summary>Turns him round and strikes him away.</summary>
public sealed class ClexThrow(ClexThrowData data) : BaseThrow(data.BulletTime, data.ReadyTime, data.Time)
{
    protected override bool OnPull(Enemy enemy, Callback doneCallback)
    {
        // A throw straight ahead needs no pull; false lets the clock of BaseThrow start at once.
        if (Player.ThrowDirection == Player.Direction) return false;
        var ahead = Player.ThrowDirection.IsLeft() ? -PullOffsetX : PullOffsetX;
        enemy.Node.PlayAction(ParallelAction.ParallelAll(
            MoveAction.MoveTo(Player.Node.Position + new Vector3(ahead, 0, 0), PullDuration),
            SequenceAction.Create(DelayAction.Create(PullDuration / 2), CallFuncAction.Create(() => Turn(enemy)))), doneCallback);
        return true;
    }

    protected override void OnThrow()
    {
        // The base call reports the attack to MissionManager.
        base.OnThrow();
        Player.ReleaseEnemy(false);
        SoundManager.PlaySound(data.Sound);
        Player.CreateBullet(data.Bullet, data.Damage, data.Force, data.DamageEffect, isForceDamage: false, isSpecialSkill: false, isCritical: false);
    }
}
