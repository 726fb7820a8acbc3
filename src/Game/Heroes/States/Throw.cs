/*
 * Supplies the pull and the throw to BaseThrow, which takes its three times from the data. The
 * pull moves the enemy up beside the player, with the sound and the swing half way through; at its
 * end he is turned, and doneCallback reports to the caller.
 */
using System.Numerics;

namespace WildFive.HeroStates;

/// <summary>Swings him up and flings him away.</summary>
public sealed class Throw(ThrowDataAdapter data) : BaseThrow(data.BulletTime, data.ReadyTime, data.Time)
{
    protected override bool OnPull(Enemy enemy, Callback doneCallback)
    {
        // Mirrors the swing: +PullOffsetX for a throw to the left, -PullOffsetX for one to the
        // right.
        var back = Player.ThrowDirection.IsLeft() ? PullOffsetX : -PullOffsetX;
        enemy.DetachPlatform();
        enemy.Node.PlayAction(ParallelAction.ParallelAll(
            MoveAction.MoveTo(Player.Node.Position + new Vector3(back, data.Parabola.Height, 0), PullDuration),
            SequenceAction.Create(DelayAction.Create(PullDuration / 2), CallFuncAction.Create(() =>
            {
                SoundManager.PlaySound(data.Sound);
                Player.PlayAttackEffect(data.AttackEffectTemplate, Player.ThrowDirection);
                enemy.OnPreThrowed();
            }))), () =>
            {
                Turn(enemy);
                doneCallback();
            });
        return true;
    }

    protected override void OnThrow()
    {
        base.OnThrow();
        Player.ThrowEnemy(data);
    }
}
