/*
 * Opens the stage menu and a stage on saved data and checks that they start, and that a bought
 * star counts at once. The constructor loads content and defines the scenes; a test then calls
 * Init on the manager and lets a frame pass before it opens a scene.
 */
namespace WildFive.Tests;

public sealed class MenuTests : IDisposable
{
    private readonly World _world = new();

    public MenuTests()
    {
        BuiltContent.Load();
        AllScenes.Define();
    }

    public void Dispose() => _world.Dispose();

    private void Open(string scene)
    {
        Scenes.Load(scene);
        _world.Run(1);
    }

    [Theory]
    [InlineData(-7)]
    [InlineData(77)]
    [InlineData(int.MaxValue)]
    public void Whatever_number_another_device_has_saved_menu_and_stage_open(int number)
    {
        var record = new KeyValueList();
        // A fresh save supplies the keys; each gets the same number, say 77, except the version,
        // which stays the latest.
        KeyValueList.Deserialize(new GameData().Serialize()).Traverse((key, _) => record.Add(key, key == Keys.GameVersion ? VersionHandler.LatestVersion : $"{number}"));
        GameDataManager.GameData.Deserialize(record);
        Manager.Instance.Init();
        _world.Frame();
        Open(Constants.StageSelection);
        Open(Stages.NameOf(1, 1));
        Assert.True(MainGame.Active);
    }

    [Fact]
    public void Stars_bought_in_the_menu_make_the_hero_stronger_at_once()
    {
        Manager.Instance.Init();
        _world.Frame();
        Open(Constants.StageSelection);
        var damage = PCInfo.DamageInfo.Base;
        PCInfo.AddStar(PCInfo.ExpToNextLevel());
        Assert.Equal(2, PCInfo.Level);
        Assert.True(PCInfo.DamageInfo.Base > damage);
    }
}
