/*
 * Counts dead enemies of one type towards a mission. The target is translated to an EnemyType
 * once, and each EnemyDied message is compared with it. Mission adds the listener on creation and
 * removes it on completion.
 */
namespace WildFive;

public sealed class DefeatMission(DefeatTarget target) : Mission
{
    private readonly EnemyType _enemyType = target.ToEnemyType();

    public override MissionAction Action => MissionAction.Defeat;
    public override int TargetId => (int)target;
    protected override string TargetName => Nearest<DefeatTarget>();

    public override string GetDescription() => $"Defeat {Total} {target.GetName(Total)}";
    public override void AddEventListener() => Messenger.AddListener<Enemy>(EventID.EnemyDied, OnEnemyDied, permanent: true);
    public override void RemoveEventListener() => Messenger.RemoveListener<Enemy>(EventID.EnemyDied, OnEnemyDied, permanent: true);

    private void OnEnemyDied(Enemy enemy)
    {
        if (enemy.EnemyType == _enemyType) Count++;
    }
}
