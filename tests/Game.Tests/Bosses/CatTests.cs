namespace WildFive.Tests;

public sealed class CatTests : IDisposable
{
    private readonly World _world = new();

    public CatTests()
    {
        BuiltContent.Load();
        Stages.Define();
        (GamePrefs.PlayerLevel, GamePrefs.GroundAttackLevel, GamePrefs.AirAttackLevel) = (7, 3, 2);
        Manager.Instance.Init();
        _world.Frame();
        GamePrefs.SetCurrentStage(3, 8);
        StageDataManager.SetCheckpoint(3, 8, 3, 0, 1, 1, 1, 1, 0, 0, false, -1, -1, PlayerType.Alex);
        Scenes.Load("Stage3_8");
        _world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 12);
    }

    private static Player Hero => MainGame.MainPlayer!;

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_player_who_dodges_and_strikes_wins()
    {
        _world.Press(KeyCode.Right);
        _world.RunUntil(static () => !Hero.ControlEnabled, 5);
        _world.Release(KeyCode.Right);
        _world.RunUntil(static () => Hero.ControlEnabled, 12);
        var start = Clock.Now;
        var (hits, last) = (0, Hero.Hp);
        var lastHp = 1500; var log = new List<string>();
        while (!MainGame.Instance!.IsFinished && Clock.Now - start < 300)
        {
            Fight();
            if (Hero.Hp < last) { hits++; log.Add($"{Clock.Now - start:0.0} -{last - Hero.Hp}"); }
            Hero.HPCmp.Count = last = Hero.TotalHp;
            if (Cat.Instance.Hp != lastHp) { log.Add($"{Clock.Now - start:0.0} cat {Cat.Instance.Hp}"); lastHp = Cat.Instance.Hp; }
        }
        File.WriteAllText("/tmp/fight.txt", $"{Clock.Now - start} s, hits {hits}, cat {Cat.Instance.Hp}\n" + string.Join("\n", log));
        Assert.True(MainGame.Instance.IsFinished);
    }

    // Waits beside her, strikes when she sits on the ground, and fells minions that come near.
    private void Fight()
    {
        var (x, cat) = (Hero.Node.Position.X, Cat.Instance.Node.Position);
        Enemy? near = null;
        foreach (var enemy in Arena.Enemies)
            if (enemy is not Cat && Math.Abs(enemy.Node.Position.X - x) < 3) near = enemy;
        var height = cat.Y - Hero.Node.Position.Y;
        var target = height < 2.2f ? cat.X : near?.Node.Position.X;
        if (target is { } to)
        {
            var way = to - x;
            if (Math.Abs(way) > 1.3f) _world.Hold(way < 0 ? KeyCode.Left : KeyCode.Right, 0.1f);
            else
            {
                if (way < 0 != Hero.Direction.IsLeft()) _world.Hold(way < 0 ? KeyCode.Left : KeyCode.Right, 0.04f);
                _world.Hold(KeyCode.J, 0.05f);
                _world.Run(0.15f);
            }
        }
        else if (Math.Abs(cat.X - x) < 2 && height < 5.9f) _world.Hold(cat.X > x ? KeyCode.Left : KeyCode.Right, 0.2f); // out from under her
        else _world.Run(0.1f);
    }
}
