/*
 * Checks that an asset is loaded once per world and shared by those who ask. The nested Tuning
 * supplies its folder and its starting values itself.
 */
namespace WildFive.Engine.Tests;

public class AssetTests
{
    private sealed record Tuning : IPackaged<Tuning>
    {
        public static string Folder => "Configs";
        public static Tuning Values => new() { Speed = 3 };

        public float Speed { get; set; }
    }

    [Fact]
    public void An_asset_is_one_object_for_the_whole_run_and_new_in_the_next()
    {
        using (var world = new World())
        {
            var answers = new List<Tuning?>();
            Assets.Load<Tuning>("Configs", answers.Add);
            Assets.Load<Tuning>("Nowhere", answers.Add);
            // Answers arrive in the next frame, not inside the call; an unknown folder is answered
            // with null.
            Assert.Empty(answers);
            world.Frame();
            Assert.Equal([Assets.Get<Tuning>(), null], answers);
            Assert.Same(answers[0], Assets.Get<Tuning>());
            // Changes the shared object, so the 3 below shows that the next world made a new one.
            Assets.Get<Tuning>().Speed = 9;
        }
        using var next = new World();
        Assert.Equal(3, Assets.Get<Tuning>().Speed);
    }
}
