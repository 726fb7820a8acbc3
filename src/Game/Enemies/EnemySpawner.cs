namespace WildFive;

/// <summary>Brings one enemy into the stage when its wave says so.</summary>
public sealed class EnemySpawner(EnemyType enemyType = EnemyType.Wolf) : Component
{
    private Tween? _wait;

    public EnemyType EnemyType { get; set; } = enemyType;
    public int EnemyLevel { get; set; } = 1;
    public DifficultType DifficultType { get; set; } = DifficultType.Normal;
    public float DelayTime { get; init; } // s
    public EnemyAppearType AppearType { get; init; }
    public EnemyItem Item { get; init; } = EnemyItem.Default;
    public bool IsRight { get; set; }
    public Wave? Wave { get; set; }
    public bool IsTarget { get; set; }

    public void OnStart() => _wait = Node.DelayCall(DelayTime, Spawn);
    public void Stop() => _wait.SafeKill();

    private void Spawn()
    {
        if (TemplateFactory.GetEnemy(EnemyType) is not { } template) return;
        var node = template.Create(Node.Position);
        if (!IsRight) node.Scale *= new System.Numerics.Vector2(-1, 1);
        var enemy = node.Get<Enemy>()!;
        (enemy.Wave, enemy.IsTarget, enemy.Item) = (Wave, IsTarget, Item);
        Messenger.Broadcast(EventID.EnemySpawned, enemy);
        Node.Destroy();
    }
}
