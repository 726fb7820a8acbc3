/*
 * Checks the skill demonstrations on the hero page: that they repeat, clean up after themselves,
 * and move the enemy as the skill should. The constructor brings up the stage selection, in which
 * the preview lives. Tests start a demonstration through a skill button or PreviewSkill, run
 * simulated time to a chosen moment, and look at the nodes around the preview.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class SkillPreviewTests : IDisposable
{
    /// <summary>
    /// Running this long plus 1.7 s, 8.2 s in all, takes even the longest demonstration past its
    /// end and into its second round.
    /// </summary>
    private const float LongestLoop = 6.5f; // s

    private readonly World _world = new();

    public SkillPreviewTests()
    {
        BuiltContent.Load();
        AllScenes.Define();
        Manager.Instance.Init();
        Scenes.Load(Constants.StageSelection);
        _world.Run(0.5f);
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Looked up on each use, so nothing is held from a scene that has gone.
    /// </summary>
    private static HeroSelectionPreviewSkill Preview => Scenes.Find<HeroSelectionPreviewSkill>()!;
    private static Node Stage => Preview.Node.Parent!;
    private static Node Hero => Scenes.Find<HeroSelectionPreviewHero>()!.PlayerPreview!.SceneObject;

    [Theory]
    [InlineData(PlayerType.Alex, 7)]
    [InlineData(PlayerType.Clex, 7)]
    [InlineData(PlayerType.Dlex, 8)]
    [InlineData(PlayerType.Elex, 8)]
    [InlineData(PlayerType.Flex, 7)]
    public void A_hero_shows_each_skill_again_and_again_and_leaves_nothing_behind(PlayerType type, int skills)
    {
        Scenes.Find<HeroSelectionSelectHero>()!.SelectCharacter((int)type);
        _world.Run(0.5f);
        // Counted after the hero has settled. The count must differ while a skill is shown and
        // come back exactly once the menu loses focus, which shows that nothing was left over.
        var atRest = CountNodes();
        var cells = Scenes.Find<HeroSelectionSkillManager>()!.Node.AllBelow<HeroSelectionSkillButton>();
        Assert.Equal(skills, cells.Count);
        foreach (var cell in cells)
        {
            cell.Node.Get<Button>()!.Fire();
            _world.Run(LongestLoop + 1.7f); // in the middle of the next time
            Assert.NotEqual(atRest, CountNodes());
        }
        Messenger.Broadcast(EventID.MainMenuUnfocus);
        _world.Run(0.1f);
        Assert.Equal(atRest, CountNodes());
        Assert.Equal(Vector3.Zero, Hero.LocalPosition);

        // The scene changes in the middle of a demonstration. Nothing is asserted afterwards; the
        // run itself must get through without an exception.
        cells[^1].Node.Get<Button>()!.Fire();
        _world.Run(1.5f);
        Scenes.Load(Stages.NameOf(1, 1));
        _world.Run(2);
    }

    [Fact]
    public void Whoever_was_thrown_stands_again_as_soon_as_it_begins_anew()
    {
        var wolf = Preview.Node.Child("Wolf1")!;
        Preview.PreviewSkill(PlayerType.Alex, SkillType.HoldThrow, level: 1);
        // To the right of 0 the wolf has been thrown, and half a second later it lies at about a
        // right angle. When it is left of 0 again the next round has begun, and it must be nearly
        // upright.
        _world.RunUntil(() => wolf.LocalPosition.X > 0, 3);
        _world.Run(0.5f);
        Assert.InRange(Math.Abs(Lean()), 60, 120);
        _world.RunUntil(() => wolf.LocalPosition.X < 0, 2);
        Assert.InRange(Math.Abs(Lean()), 0, 20);

        float Lean() => wolf.Below<RigView>()!.Turn("torso");
    }

    [Theory]
    [InlineData("TabRow/MapPage", SoundID.ButtonClick)]
    [InlineData("HeroPage/Tabs/Clex", SoundID.ButtonClick)]
    [InlineData("ShopSkillButton/Lock", SoundID.ButtonLock)]
    public void What_ends_a_demonstration_and_its_sounds_is_heard_itself(string button, SoundID sound)
    {
        SoundManager.Instance.Init();
        MainMenu.Instance!.MainMenuNavigator.FocusPage(MainMenu.HeroPage);
        _world.Run(1);
        _world.Tap("ShopSkillButton/_icon");
        _world.Run(0.5f);
        _world.Tap(button);
        // No time passes after the tap, so the sound must still be playing although the tap has
        // just ended the demonstration.
        Assert.False(SoundManager.IsSoundFinished(sound));
    }

    [Fact]
    public void A_demonstration_keeps_what_it_shows_when_another_ran_before_it()
    {
        Scenes.Find<HeroSelectionSelectHero>()!.SelectCharacter((int)PlayerType.Elex);
        Preview.PreviewSkill(PlayerType.Elex, SkillType.HoldThrow, 1);
        _world.Run(1);
        // Starts while the other skill is still running, so anything the first one clears late
        // would hit this one. The bar is read at the start and must have risen 3.15 s later.
        Preview.PreviewSkill(PlayerType.Elex, SkillType.HoldAction, 1);
        var mana = Stage.Below<PlayerProgressBar>()!;
        var before = mana.Bar.Amount;
        _world.Run(3.15f);
        Assert.True(mana.Bar.Amount > before);
    }

    /// <summary>
    /// Each row gives a moment in seconds and the place of the wolf then, with 40 to either side
    /// allowed. A level 1 ground attack has it between 60 and 140 after 1.6 s and between 260 and
    /// 340 after 2.3 s; the special skill sends it the other way.
    /// </summary>
    [Theory]
    [InlineData(SkillType.GroundAttack, 1, 1.6f, 100)]
    [InlineData(SkillType.GroundAttack, 1, 2.3f, 300)]
    [InlineData(SkillType.AirAttack, 1, 2.1f, 300)]
    [InlineData(SkillType.AirAttack, 3, 1.7f, 100)] // two dives, and he flies only from the second
    [InlineData(SkillType.HoldThrow, 1, 2.1f, 50)]
    [InlineData(SkillType.HoldThrow, 2, 2.6f, 200)]
    [InlineData(SkillType.Shooting, 1, 1.9f, 120)]
    [InlineData(SkillType.Shooting, 1, 2.7f, 300)]
    [InlineData(SkillType.RunAttack, 2, 2.5f, 350)]
    [InlineData(SkillType.SpecialSkill, 1, 2.3f, -400)]
    public void The_enemy_is_where_the_skill_has_thrown_him(SkillType skill, int level, float moment, float x)
    {
        Preview.PreviewSkill(PlayerType.Alex, skill, level);
        _world.Run(moment);
        Assert.Equal(x, Preview.Node.Child("Wolf1")!.LocalPosition.X, 40f);
    }

    // What is seen: pooled buttons wait inactive.
    private static int CountNodes() => Stage.AllBelow<View>().Count;
}
