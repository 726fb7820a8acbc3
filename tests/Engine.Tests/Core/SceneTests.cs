/*
 * Loads scenes in a fresh world and checks the order in which the old one goes and the new one
 * comes, and what survives the change. Scenes.Define takes a function that builds the root nodes,
 * and Scenes.Load only asks for the change, which the next _world.Frame carries out. Callbacks and
 * routines write to _log, whose order is then compared.
 */
namespace WildFive.Engine.Tests;

public sealed class SceneTests : IDisposable
{
    /// <summary>
    /// Set by a Manager when created and cleared when destroyed. Were the new one created before
    /// the old one is destroyed, this would end as null.
    /// </summary>
    private static Component? _registered;

    private readonly World _world = new();
    private readonly List<string> _log = [];

    public void Dispose() => _world.Dispose();

    private sealed class Manager(List<string> log) : Component
    {
        protected override void Created()
        {
            log.Add("created");
            _registered = this;
        }

        protected override void Destroyed()
        {
            log.Add("destroyed");
            _registered = null;
        }
    }

    [Fact]
    public void The_old_scene_ends_before_the_new_one_begins()
    {
        Scenes.Define("Stage", () => [new Node("Root") { new Manager(_log) }]);
        Scenes.Unloaded += name => _log.Add($"end of '{name}'");
        Scenes.Load("Stage");
        _world.Frame();
        var load = Scenes.Load("Stage");
        // An unknown name gives null and leaves the load asked for before it in place.
        Assert.Null(Scenes.Load("Nowhere"));
        Assert.False(load!.Done);
        _world.Frame();
        Assert.True(load.Done);
        Assert.Equal(["end of ''", "created", "destroyed", "end of 'Stage'", "created"], _log);
        Assert.Same(Scenes.Find<Manager>(), _registered);
    }

    [Fact]
    public void All_of_a_scene_hangs_together_before_the_first_callback()
    {
        var seen = 0;
        Scenes.Define("Stage", () =>
        [
            new Node("First")
            {
                // During the first callback this looks into the second root and counts its
                // children; 1 is found only if that whole tree is already joined.
                new Recorder(_log, "first") { On = ("created", _ => seen = Scenes.Roots[1].Below<Recorder>() is { } last ? last.Node.Children.Count : 0) },
            },
            new Node("Second") { new Recorder(_log, "second"), new Node("Child") },
        ]);
        Scenes.Load("Stage");
        _world.Frame();
        Assert.Equal(1, seen);
        Assert.Equal(["first created", "first on", "second created", "second on", "first started", "second started"], _log);
    }

    [Fact]
    public void Lasting_nodes_and_their_routines_outlive_the_scene()
    {
        Scenes.Define("Stage", () => []);
        var lasting = new Recorder([]);
        var passing = new Recorder([]);
        new Node { lasting }.Keep();
        new Node { passing }.Attach(null);
        // Both waits take 0.1 and the world later runs 0.2, so a routine that was still alive
        // would have logged its name.
        lasting.Run(Tick("lasting"));
        passing.Run(Tick("passing"));
        Scenes.Load("Stage");
        _world.Frame();
        Assert.False(passing.Exists());
        _world.Run(0.2f);
        Assert.Equal(["lasting"], _log);

        IEnumerable<Wait> Tick(string name)
        {
            yield return Wait.Seconds(0.1f);
            _log.Add(name);
        }
    }
}
