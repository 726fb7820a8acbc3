namespace WildFive;

/// <summary>When a wave begins: with its area, at a touch of its zone "Start", or after another wave.</summary>
public enum WaveCondition { None, Trigger, Follow }

/// <summary>Enemies that come together. It is over when all have died that count; animals don't.</summary>
public sealed class Wave : Component
{
    private MessengerListener? _onWaveFinished, _onEnemyDied;
    private Node? _start, _children;
    private int _totalEnemy, _firstEnemies; // that still live; that came
    private bool _isTarget;

    public WaveCondition Condition { get; set; }
    public Wave? FollowWave { get; set; }

    /// <summary>One of its enemies has been seen.</summary>
    public bool IsAppeared { get; set; }

    /// <summary>They no longer wait for the hero: half of them have died, or he stands before the closed way on and has left them behind.</summary>
    public bool IsRoused { get; private set; }

    /// <summary>Whose death ended it.</summary>
    public Enemy? LastDiedEnemy { get; private set; }

    /// <summary>Its end, or that of a wave that follows it, ends the area.</summary>
    public bool IsTarget
    {
        get => _isTarget;
        set
        {
            _isTarget = value;
            if (!value) return;
            for (var wave = this; wave is { Condition: WaveCondition.Follow, FollowWave._isTarget: false }; wave = wave.FollowWave)
                wave.FollowWave._isTarget = true;
        }
    }

    private IEnumerable<EnemySpawner> Spawners =>
        _children?.Children.Where(static c => c.Active).Select(static c => c.Get<EnemySpawner>()).OfType<EnemySpawner>().ToArray() ?? [];

    public void OnEnter()
    {
        _children = Node.GetChild("Children");
        _children.SetShow(false);
        if (Condition == WaveCondition.Follow && FollowWave != null) MessengerListener.Add<Wave>(ref _onWaveFinished, EventID.WaveFinished, OnOtherFinished);
        else if (Condition == WaveCondition.Trigger && (_start = Node.GetChild("Start")) != null)
        {
            _start.Active = true;
            _start.GetOrAddComponent<PlayerTrigger>().EnterCallback = _ => OnStart();
        }
        else OnStart();
    }

    public void OnSkip()
    {
        Node.DestroyChild("Start");
        if (Node.GetChild("Children") is { } children)
        {
            foreach (var spawner in children.AllBelow<EnemySpawner>(inactive: true).ToArray())
            {
                spawner.Stop();
                spawner.Node.SelfDestroy();
            }
            children.SelfDestroyIfEmpty();
        }
        Node.SelfDestroyIfEmpty();
    }

    public bool HasBoss() => Node.GetChild("Children")?.Children.Any(static c => c.Get<EnemySpawner>()?.EnemyType.IsBoss() == true) ?? false;

    public override string ToString() => Node.Above<Area>() is { } area ? $"{area.Node.Name}->{Node.Name}" : Node.Name;

    protected override void Frame() => IsRoused |= _totalEnemy > 0 && (_totalEnemy * 2 <= _firstEnemies || MainGame.IsHeroHeldUp);

    protected override void Destroyed()
    {
        MessengerListener.Remove(ref _onWaveFinished);
        MessengerListener.Remove(ref _onEnemyDied);
    }

    private void OnOtherFinished(Wave wave)
    {
        if (wave == FollowWave) OnStart();
    }

    private void OnStart()
    {
        _start.SetShow(false);
        _children.SetShow(true);
        Messenger.Broadcast(EventID.WaveStarted, this);
        var spawners = Spawners;
        _totalEnemy = _firstEnemies = spawners.Count(static s => !s.EnemyType.IsAnimal());
        if (_totalEnemy == 0) Run(EndWithThisFrame());
        else MessengerListener.Add<Enemy>(ref _onEnemyDied, EventID.EnemyDied, OnEnemyDied);
        foreach (var spawner in spawners)
        {
            if (!spawner.EnemyType.IsAnimal()) (spawner.Wave, spawner.IsTarget) = (this, _isTarget);
            spawner.OnStart();
        }
    }

    private IEnumerable<Wait> EndWithThisFrame()
    {
        yield return Wait.FrameEnd;
        OnFinished();
    }

    private void OnEnemyDied(Enemy enemy)
    {
        if (enemy.Wave != this || --_totalEnemy != 0) return;
        LastDiedEnemy = enemy;
        OnFinished();
    }

    private void OnFinished() => Messenger.Broadcast(EventID.WaveFinished, this);
}
