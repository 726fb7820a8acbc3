/*
 * Checks the random numbers of Chance: the limits of whole numbers, the even spread of points, and
 * that a world's seed settles a whole run.
 */
namespace WildFive.Engine.Tests;

public class ChanceTests
{
    [Fact]
    public void Whole_numbers_leave_out_the_upper_end_unless_it_is_the_only_one()
    {
        using var world = new World();
        Assert.All(Enumerable.Range(0, 100), _ => Assert.Equal(4, Chance.Whole(4, 4)));
        Assert.Equal([4, 5], Enumerable.Range(0, 100).Select(_ => Chance.Whole(4, 6)).Distinct().Order());
    }

    [Fact]
    public void Points_fill_the_circle_and_the_sphere_evenly()
    {
        using var world = new World();
        const int tries = 20_000;
        // Half the radius holds a quarter of a circle's area (0.25) and an eighth of a sphere's
        // volume (0.125). Picking the radius evenly would give about 0.5 in both and crowd the
        // middle.
        Assert.InRange(Enumerable.Range(0, tries).Count(_ => Chance.InCircle().Length() < 0.5f) / (float)tries, 0.23f, 0.27f);
        Assert.InRange(Enumerable.Range(0, tries).Count(_ => Chance.InSphere().Length() < 0.5f) / (float)tries, 0.11f, 0.14f);
    }

    [Fact]
    public void The_same_seed_and_frames_give_the_same_run()
    {
        Assert.Equal(Run(7), Run(7));
        Assert.NotEqual(Run(7), Run(8));

        // Each run has its own world, disposed before the next begins, so only the seed can tell
        // two runs apart.
        static float[] Run(int seed)
        {
            using var world = new World(seed);
            var node = new Node { new Wanderer() };
            node.Attach(null);
            return [.. Enumerable.Range(0, 200).Select(_ =>
            {
                world.Frame();
                return node.Position.X;
            })];
        }
    }

    private sealed class Wanderer : Component
    {
        protected override void Step() => Node.Position += new System.Numerics.Vector3(Chance.Between(-1, 1), 0, 0);
    }
}
