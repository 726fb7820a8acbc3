namespace WildFive;

/// <summary>The gems that stages may drop. Their store fills up again in real time, also while the game is closed.</summary>
public static class FreeGemSpawner
{
    private static int _max, _count;
    private static float _spawnTime, _time; // s for one gem; s towards the next one

    static FreeGemSpawner() => World.Cleared += static () => (_max, _count, _spawnTime, _time) = (0, 0, 0, 0);

    public static int Count
    {
        get => _count;
        set
        {
            value = Math.Clamp(value, 0, _max);
            if (value == _count) return;
            if (value < _count && GamePrefs.FreeGemSpawnTime == null) GamePrefs.FreeGemSpawnTime = Device.Now;
            GamePrefs.FreeGem = _count = value;
        }
    }

    public static void Init()
    {
        (_max, _spawnTime, _time) = (EconomicConfig.Instance.FreeGemMax, EconomicConfig.Instance.FreeGemSpawnTime, 0);
        _count = Math.Min(GamePrefs.FreeGem, _max);
        if (GamePrefs.FreeGem != _count) GamePrefs.FreeGem = _count;
        if (GamePrefs.FreeGemSpawnTime is { } start) _time = Math.Max(0, (float)(Device.Now - start).TotalSeconds);
        else if (_count < _max) GamePrefs.FreeGemSpawnTime = Device.Now;
        if (_time >= _spawnTime) AddGems();
    }

    /// <summary>Once a frame.</summary>
    public static void Update()
    {
        if (_count >= _max) return;
        _time += Clock.RealDelta;
        if (_time >= _spawnTime) AddGems();
    }

    private static void AddGems()
    {
        var gems = (int)(_time / _spawnTime);
        Count += gems;
        _time = _count < _max ? _time - gems * _spawnTime : 0;
        GamePrefs.FreeGemSpawnTime = _count < _max ? Device.Now.AddSeconds(-_time) : null;
    }
}
