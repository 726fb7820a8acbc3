/*
 * Checks how a boss calls minions to the summon points of a small arena that is built from text. A
 * test fills in the limit and the list of minions, calls Summon, lets the world run so that they
 * can appear, and then counts them. The arena is disposed with the test, and BossSummon.Instance
 * is read only after it was built.
 */
namespace WildFive.Tests;

public sealed class BossSummonTests
{
    private const string Points = "hero 8 2\nground 0 2 40 2\nsummoner 20 2 most={0} minions={1}\n"
        + "summonpoint 18 2\nsummonpoint 22 2\nsummonpoint 26 2 only=Monkey";

    [Theory]
    [InlineData(5, false, 3)] // one at each place
    [InlineData(2, false, 2)]
    [InlineData(0, false, 0)]
    [InlineData(0, true, 1)]
    public void A_call_fills_the_places_up_to_the_limit_and_a_forced_one_brings_one(int most, bool force, int expected)
    {
        using var arena = new Arena(string.Format(null, Points, most, "Monkey:1x1"));
        BossSummon.Instance!.Summon(force);
        arena.World.Run(1);
        Assert.Equal(expected, BossSummon.Instance.NumSummoned());
    }

    [Fact]
    public void Places_of_another_kind_stay_empty_and_all_kinds_have_their_turn()
    {
        // The point at 26 takes only a Monkey, so two places are left and both go to Wolf, whose
        // count is 2. The forced call then brings the Puss.
        using var arena = new Arena(string.Format(null, Points, 9, "Wolf:1x2,Puss:1x1"));
        BossSummon.Instance!.Summon(false);
        arena.World.Run(1);
        Assert.Equal(2, BossSummon.Instance.NumSummoned());
        BossSummon.Instance.Summon(true);
        arena.World.Run(1);
        Assert.Equal([EnemyType.Wolf, EnemyType.Wolf, EnemyType.Puss], Arena.Enemies.Select(static enemy => enemy.EnemyType).OrderBy(static type => type));
    }

    [Fact]
    public void With_their_master_all_of_them_fall()
    {
        using var arena = new Arena(string.Format(null, Points, 5, "Monkey:1x1"));
        BossSummon.Instance!.Summon(false);
        arena.World.Run(1);
        BossSummon.Instance.Summon(true);
        // No time passes after the forced call, so KillAll has to deal with one that was only just
        // called too.
        BossSummon.Instance.KillAll();
        arena.World.Run(2);
        Assert.Equal(0, BossSummon.Instance.NumSummoned());
        Assert.Empty(Arena.Enemies);
    }
}
