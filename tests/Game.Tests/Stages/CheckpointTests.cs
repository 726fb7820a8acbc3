/*
 * Checks what a checkpoint stores and what a hero gets back from it. Two tests work on
 * CheckpointData alone, its text form and its percentages; the others play in an arena with a
 * post, where passing it saves the state through StageDataManager and loading the scene again
 * restores it. Stars, ammunition and mana are compared after such a start, and the last tests ask
 * who triggers a post at all.
 */
namespace WildFive.Tests;

public sealed class CheckpointTests
{
    private const string Post = "hero 7 2\nground 0 2 40 2\ncheckpoint 12 2";

    /// <summary>
    /// The first row leaves out most fields, which are then written with their defaults, such as
    /// 100 for f. The second shows the limit on e: 999999999 becomes 100, while the 40 of g stays.
    /// </summary>
    [Theory]
    [InlineData("[a:2,b:5,c:3]", "[a:2,b:5,c:3,d:-1,e:-1,f:100,g:-1,h:0,i:0,j:0,k:-1,l:-1,m:0,n:0,o:-1]")]
    [InlineData("[a:1,b:2,c:3,d:7,e:999999999,f:0,g:40,h:2,i:1,j:1,k:24,l:3,m:1,n:0,o:4]", "[a:1,b:2,c:3,d:7,e:100,f:0,g:40,h:2,i:1,j:1,k:24,l:3,m:1,n:0,o:4]")]
    public void The_record_of_a_post_is_read_and_written_as_text(string text, string expected) =>
        Assert.Equal(expected, CheckpointData.Deserialize(text).Serialize());

    [Fact]
    public void A_post_keeps_shares_and_never_a_dead_hero()
    {
        var record = new CheckpointData();
        // Health of 1 out of 120 would be 0 percent and is raised to 1, mana of 2 out of 3 becomes
        // 66, and ammunition of 0 out of 0 gives 0 without a division error. Read back, 1 percent
        // of 36 is still one point of health, and 66 percent of 3 is 2.
        record.SetCheckpoint(1, 2, 3, 0, 1, 120, 2, 3, 0, 0, false, -1, -1, PlayerType.Alex);
        Assert.Equal((1, 66, 0), (record.HpPercent, record.ManaPercent, record.AmmoPercent));
        Assert.Equal((1, 2, 0), (record.GetHP(36), record.GetMana(3), record.GetAmmo(20)));
    }

    [Fact]
    public void Whoever_goes_on_at_a_post_has_the_stars_and_the_ammunition_that_he_had_there()
    {
        using var arena = new Arena(Post, prepare: static () => GamePrefs.ShootingAttackLevel = 1);
        Star.InitStarFlag(StarFlag.None, StarFlag.Star2);
        arena.Hero.Ammo = arena.Hero.TotalAmmo / 2;
        var (before, ammo) = (arena.Hero, arena.Hero.Ammo);
        arena.World.Hold(KeyCode.Right, 2);
        // Wipes the star after the post has been passed, so that it can only come back from the
        // record.
        Star.InitStarFlag(StarFlag.None, StarFlag.None);
        Scenes.Load("Arena");
        // Waits for a hero other than the one before, since the old one could still be found while
        // the scene loads.
        arena.World.RunUntil(() => MainGame.MainPlayer is { IsGround: true } hero && hero != before, 4);
        Assert.Equal(StarFlag.Star2, Star.CollectedStarFlag);
        Assert.InRange(arena.Hero.Ammo, ammo - 1, ammo + 1); // it is saved in percent
    }

    [Fact]
    public void Whoever_goes_on_at_a_post_without_mana_sees_what_he_finds_later()
    {
        using var arena = new Arena(Post, prepare: static () =>
        {
            GamePrefs.SpecialSkillLevel = 1;
            StageDataManager.SetCheckpoint(1, 1, 1, 0, 36, 36, 0, 36, 0, 0, false, -1, -1, PlayerType.Alex);
        });
        var bar = MainGameUI.Instance!.PlayerInfoRoot.Child("_manaBar")!;
        // Without mana the bar is hidden at the start, and it must appear as soon as some is
        // gained.
        Assert.Equal((0, false), (arena.Hero.Mana, bar.Active));
        arena.Hero.AddMana(6);
        Assert.True(bar.Active);
    }

    /// <summary>
    /// The ledge ends one tile before the post and sets how high above it the hero comes past:
    /// level with it, or 3 or 9 tiles higher.
    /// </summary>
    [Theory]
    [InlineData(2)]
    [InlineData(5)]
    [InlineData(11)]
    public void A_post_also_saves_who_jumps_over_it(int ledge)
    {
        using var arena = new Arena($"hero 7 {ledge}\nground 0 {ledge} 11 {ledge}\nground 11 2 29 2\ncheckpoint 12 2");
        arena.World.Press(KeyCode.Right);
        arena.World.Run(0.5f);
        arena.World.Hold(KeyCode.Space, 0.3f);
        arena.World.Run(1);
        Assert.NotNull(StageDataManager.GetCurrentCheckpoint());
    }

    [Fact]
    public void A_post_saves_nobody_who_is_flung_past_it_dead()
    {
        using var arena = new Arena(Post);
        arena.Hero.OnDamaged(1000, 0, HDirection.Right);
        // Puts the dead hero exactly at the post, 12 tiles in, so that only his death can keep it
        // from saving.
        arena.Hero.Node.SetPositionX(12 * Configs.TileWidth);
        arena.World.Run(0.5f);
        Assert.Null(StageDataManager.GetCurrentCheckpoint());
    }
}
