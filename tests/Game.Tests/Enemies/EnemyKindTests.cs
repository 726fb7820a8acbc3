/*
 * Checks the tables of enemy kinds against the running game: the theory spawns each soldier, bird
 * and animal in a small arena, hurts it and kills it, and the fact loads the built stages and
 * counts each type where its row says it is met.
 */
namespace WildFive.Tests;

public sealed class EnemyKindTests
{
    public static TheoryData<EnemyType> Kinds =>
        [.. Enum.GetValues<EnemyType>().Where(static type => type.Row().Rank is EnemyRank.Soldier or EnemyRank.Bird or EnemyRank.Animal)];

    [Theory, MemberData(nameof(Kinds))]
    public void Every_kind_has_its_word_in_stages_and_a_clip_for_all_that_it_does(EnemyType type)
    {
        // Stage text names a kind by its enum name in lower case, so a new value needs a line in
        // PieceKinds under that spelling.
        var word = $"{type}".ToLowerInvariant();
        Assert.True(PieceKinds.All.TryGetValue(word, out var kind), $"{type} has no line in PieceKinds");
        using var arena = new Arena($"hero 8 2\nground 0 2 40 2\nwave\n  {word} 12 2 level={kind.Levels}");
        arena.World.Run(6);
        var enemy = Arena.Enemies.Single();
        // Force 0 and 99 take him through a light hit and a heavy one, each with time to play.
        foreach (var force in new[] { 0, 99 })
        {
            enemy.OnDamaged(arena.Hero, 1, force, HDirection.Right);
            arena.World.Run(3);
        }
        enemy.OnDie(HDirection.Right);
        arena.World.Run(5);
        Assert.Empty(Arena.Enemies);
    }

    [Fact]
    public void Every_enemy_can_be_met_in_the_stage_from_which_on_missions_ask_for_him()
    {
        using var world = new World();
        BuiltContent.Load();
        StageInfo.LoadAll();
        Assert.All(Enum.GetValues<EnemyType>().Where(static type => type != EnemyType.None), static type =>
        {
            var (zone, stage) = type.Row().Met;
            Assert.True(StageInfo.Get(zone, stage)!.GetEnemyCount(type) > 0, $"{type} is not met in {zone}-{stage}");
        });
    }
}
