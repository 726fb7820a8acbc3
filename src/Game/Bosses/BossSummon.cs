using System.Numerics;

namespace WildFive;

/// <summary>Calls the minions of a boss. The spawners below its node are the places where they come in.</summary>
public sealed class BossSummon : Component
{
    private const int Deadly = 9999;

    private static BossSummon? _instance;

    private readonly List<EnemySummonPoint> _summonPoints = [];
    private readonly List<Enemy> _enemySummoned = [];
    private readonly List<int> _freePoints = []; // of one call
    private MessengerListener? _onEnemyDied;

    public static BossSummon? Instance => _instance.OrNone();

    /// <summary>How many may live at a time.</summary>
    public int MaxSummon { get; set; } = 3;
    public EnemySummon[] EnemySummon { get; set; } = [];
    public bool CanSummon => NumSummoned() <= MaxSummon;

    public int NumSummoned() => _enemySummoned.Count;

    /// <param name="forceSummon">Exactly one, however many there are.</param>
    public void Summon(bool forceSummon)
    {
        var count = forceSummon ? 1 : Math.Min(_summonPoints.Count, MaxSummon - NumSummoned());
        _freePoints.Clear();
        for (var i = 0; i < _summonPoints.Count; i++) _freePoints.Add(i);
        _freePoints.Shuffle();
        for (; count > 0 && _freePoints.Count > 0; count--)
            if (GetRandomEnemy() is { } enemy && TakePointFor(enemy.Type) is { } point)
            {
                enemy.Summon();
                (point.EnemySpawner.EnemyType, point.EnemySpawner.EnemyLevel) = (enemy.Type, enemy.Level);
                point.EnemySpawner.OnStart();
            }
    }

    /// <summary>Moves the first place before it calls.</summary>
    public void Summon(Vector3 position, bool forceSummon)
    {
        if (_summonPoints.Count == 0) return;
        _summonPoints[0].EnemySpawner.Node.Position = position;
        Summon(forceSummon);
    }

    /// <summary>Just this one, whatever the table says.</summary>
    public void Summon(Vector3 position, EnemyType type, int level, DifficultType difficultType)
    {
        if (_summonPoints.Count == 0) return;
        var spawner = _summonPoints[0].EnemySpawner;
        spawner.Node.Position = position;
        (spawner.EnemyType, spawner.EnemyLevel, spawner.DifficultType) = (type, level, difficultType);
        spawner.OnStart();
    }

    public void KillAll()
    {
        foreach (var point in _summonPoints) point.EnemySpawner.Stop();
        for (var i = _enemySummoned.Count - 1; i >= 0; i--) // each death takes one off the list
            if (!_enemySummoned[i].Died) _enemySummoned[i].OnDamaged(MainGame.MainPlayer, Deadly, Deadly, HDirection.Left);
    }

    /// <summary>For whoever arranges an arena: one more place, open to all kinds.</summary>
    public void AddSpawnPoint()
    {
        var name = $"SpawnPoint-{Node.Children.Count}";
        DebugFactory.EnemySpawner.Copy(Node).Name = name;
    }

    protected override void Created()
    {
        if (Instance != null) return;
        _instance = this;
        MessengerListener.Add<Enemy>(ref _onEnemyDied, EventID.EnemyDied, enemy => _enemySummoned.Remove(enemy));
        foreach (var spawner in Node.AllBelow<EnemySpawner>())
        {
            _summonPoints.Add(new(spawner, spawner.EnemyType));
            spawner.SpawnCallback = (_, enemy) => _enemySummoned.Add(enemy);
        }
    }

    protected override void Destroyed()
    {
        MessengerListener.Remove(ref _onEnemyDied);
        if (_instance == this) _instance = null;
    }

    // Who comes next; once all kinds have had their turn they begin anew.
    private EnemySummon? GetRandomEnemy()
    {
        var available = EnemySummon.Sum(static row => row.NumAvailable);
        if (available <= 0)
        {
            foreach (var row in EnemySummon) row.Reset();
            available = EnemySummon.Sum(static row => row.NumAvailable);
        }
        if (available <= 0) return null;
        var ticket = Chance.Whole(1, available + 1);
        return EnemySummon.First(row => (ticket -= row.NumAvailable) <= 0);
    }

    // Places of its own are better than places for all, which others may need.
    private EnemySummonPoint? TakePointFor(EnemyType type)
    {
        var fits = _summonPoints[_freePoints[0]].IsFor(type);
        var chosen = _freePoints.FindIndex(1, i => fits ? _summonPoints[i].EnemyType == type : _summonPoints[i].IsFor(type));
        if (chosen < 0 && !fits) return null;
        chosen = Math.Max(chosen, 0);
        var point = _summonPoints[_freePoints[chosen]];
        _freePoints.RemoveAt(chosen);
        return point;
    }
}
