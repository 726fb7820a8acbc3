/*
 * Plays one stage in a simulated world and sums it up as a Result. Play sets the world up once,
 * then starts life after life with Begin and advances each by Frame until the stage is finished or
 * time runs out. Eyes, mind and hands are made anew for each life, while wounds, time and deaths
 * add up over all of them.
 */
namespace WildFive.Play;

/// <summary>One person plays one stage by keys, from the last post again whenever he has fallen.</summary>
public sealed class Run(string stage, Person person, int seed = 1)
{
    private const float MaxSeconds = 900, Look = 1 / 8f;
    private const int Stretch = 10; // tiles whose wounds count as one place

    private readonly Dictionary<string, int> _wounds = [];
    private World _world = null!; // set by Play
    private Eyes _eyes = null!; // set for each life
    private Mind _mind = null!;
    private Hands _hands = null!;
    private double _nextLook;
    private int _lastHp;

    public Result Play(int maxDeaths = 10)
    {
        var (zone, number) = (stage["Stage".Length] - '0', stage[^1] - '0');
        BuiltContent.Load();
        using var world = _world = new(seed);
        var latePages = new PagesReadLate(world).Names;
        Stages.Define();
        Manager.Instance.Init();
        world.Frame();
        StageDataManager.UnlockToStage(zone, number);
        GamePrefs.SetCurrentStage(zone, number);
        Growth.Grow(zone, number, person.Skilled);
        var (deaths, seconds, coins, won) = (0, 0f, 0, false);
        // Deaths goes up after a won life too, which the result takes off again. With maxDeaths 10
        // he gets up to 11 lives, and the seconds are shared by them all.
        for (; !won && deaths <= maxDeaths && seconds < MaxSeconds; deaths++)
        {
            Begin(deaths);
            while (!MainGame.Instance!.IsFinished && seconds < MaxSeconds)
            {
                Frame();
                seconds += 1 / 60f;
            }
            coins = MainGame.CollectedCoin;
            // A stage can also be finished with him dead, so both are checked.
            won = MainGame.MainPlayer is { Died: false } && MainGame.Instance.IsFinished;
        }
        _hands.Rest();
        Input.ReleaseAll();
        var health = MainGame.MainPlayer is { } hero ? (float)hero.Hp / hero.TotalHp : 0;
        return new(stage, won, won ? deaths - 1 : deaths, seconds, health, coins, _wounds, latePages,
            $"{Place()}: {_mind.Thought}{(won ? "" : "\n" + _mind.Sight)}");
    }

    private static string Place() => MainGame.MainPlayer is { } hero
        ? $"{hero.Node.Position.X / Configs.TileWidth:0.0} {hero.Node.Position.Y / Configs.TileHeight:0.0}" : "nowhere";

    private void Begin(int life)
    {
        Input.ReleaseAll();
        Scenes.Load(stage);
        // Mixes seed and life so that each life has its own chance but can be repeated: seed 2,
        // life 3 gives 203.
        _world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 12);
        (_eyes, _hands) = (new(person.Looks), new(person, new(seed * 100 + life)));
        _mind = new(_eyes, _hands, person);
        _lastHp = MainGame.MainPlayer!.Hp;
    }

    /// <summary>A sixtieth of a second.</summary>
    public void Frame()
    {
        // He decides eight times a second, though keys and world move every frame. A clock more
        // than a second behind the next look has been set back, and without this check he would
        // wait for it to catch up.
        if (Clock.RealNow >= _nextLook || Clock.RealNow < _nextLook - 1)
        {
            _nextLook = Clock.RealNow + Look;
            _eyes.Look();
            if (PopupBehaviour.PopupCount > 0) _hands.Tap(KeyCode.Escape);
            else if (MainGameUI.Instance!.ShowingControlButtons) _mind.Decide();
            else _hands.Rest();
        }
        _hands.Move(Clock.RealNow);
        _world.Frame();
        NoteWound();
    }

    private void NoteWound()
    {
        if (MainGame.MainPlayer is not { } hero) return;
        if (hero.Hp < _lastHp)
        {
            var by = hero.DamageSender switch
            {
                Enemy enemy => $"{enemy.EnemyType}",
                ObstacleBehaviour obstacle => $"{obstacle.ObstacleType}",
                var other => $"{other?.Node.Name}",
            };
            // Rounded to the nearest ten tiles: a wound at tile 47 counts under 50.
            var where = $"{by} at {Math.Round(hero.Node.Position.X / Configs.TileWidth / Stretch) * Stretch}";
            _wounds[where] = _wounds.GetValueOrDefault(where) + _lastHp - hero.Hp;
        }
        // Also follows healing, so that the next loss is measured from the health he really had.
        _lastHp = hero.Hp;
    }
}
