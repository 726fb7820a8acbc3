/*
 * Listens for EnemyDied from its start until it is destroyed, and hands each dead enemy's position
 * and item to ItemSpread.
 */
namespace WildFive;

/// <summary>Drops what dead enemies carried.</summary>
public sealed class SpawnItem : Component
{
    private MessengerListener? _onEnemyDied;

    protected override void Started() =>
        MessengerListener.Add<Enemy>(ref _onEnemyDied, EventID.EnemyDied, static enemy => ItemSpread.SpreadItem(enemy.Node.Position, enemy.Item));
    protected override void Destroyed() => MessengerListener.Remove(ref _onEnemyDied);
}
