/*
 * Plays the first stage in a simulated world and watches its areas, waves and messages. Begin
 * loads a stage and waits until the control buttons show, since keys are meant to count only from
 * then on; PlayOn then steers the hero through the waves.
 */
namespace WildFive.Tests;

public sealed class StageTests : IDisposable
{
    private readonly World _world = new();

    public StageTests()
    {
        BuiltContent.Load();
        Stages.Define();
    }

    public void Dispose() => _world.Dispose();

    private Player Begin(string stage)
    {
        Manager.Instance.Init();
        _world.Frame();
        Scenes.Load(stage);
        _world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 12);
        return MainGame.MainPlayer!;
    }

    // Runs to the right, jumps when something is in the way, and fells whoever stands near.
    private void PlayOn(Player hero, float seconds)
    {
        var lastX = hero.Node.Position.X;
        for (var time = 0f; time < seconds; time += 0.1f)
        {
            _world.Press(KeyCode.Right);
            _world.Run(0.1f);
            // Less than 0.1 gained in 0.1 seconds on the ground counts as being blocked, so he
            // jumps.
            if (hero.IsGround && hero.Node.Position.X - lastX < 0.1f) _world.Hold(KeyCode.Space, 0.05f);
            lastX = hero.Node.Position.X;
            // The array is a snapshot, so a blow that changes the enemies cannot disturb the loop.
            foreach (var enemy in MainGame.GetEnemiesInScreen().ToArray()) enemy.OnDamaged(hero, 1000, 0, HDirection.Right);
        }
    }

    [Fact]
    public void Nobody_passes_an_area_before_its_last_wave_is_beaten()
    {
        var hero = Begin("Stage1_1");
        hero.Node.SetPositionX(25 * Configs.TileWidth);
        _world.Press(KeyCode.Right);
        _world.Run(2);
        // Put down at tile 25, he is stopped with his right side at tile 26, although the key
        // stays pressed for two seconds.
        Assert.Equal(26 * Configs.TileWidth, hero.ColliderRight, 0.1f);
    }

    [Fact]
    public void Beaten_waves_open_one_area_after_another_up_to_the_end()
    {
        var hero = Begin("Stage1_1");
        var (areas, ends, coins) = (new List<int>(), 0, 0);
        Messenger.AddListener<Area>(EventID.AreaFinished, area => areas.Add(area.Id));
        Messenger.AddListener(EventID.StageFinished, () => ends++);
        Messenger.AddListener<ItemObject>(EventID.ItemCollected, item => coins += item.Value);
        PlayOn(hero, 60);
        Assert.Equal([1, 2, 3], areas);
        Assert.Equal(1, ends);
        Assert.InRange(coins, 10, 80);
    }
}
