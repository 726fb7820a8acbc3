/*
 * Checks helpers for nodes, widgets and singletons, mostly by placing something and reading its
 * world position. Puff is the shared template: its own offset of 1, 2 and mirrored scale of -2
 * show what a copy keeps. The world is made with each test's instance and ended by Dispose, since
 * nodes attach to it.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class SceneObjectTests : IDisposable
{
    private static readonly Template Puff = new(() => new Node("Puff", at: new(1, 2, 0), scale: new(-2, 1)));

    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Create sets the sign of the scale from the direction, and None makes it 0. CreateWithLocal
    /// multiplies instead: right keeps -2, left turns it to 2 and the offset to -1, so 10 becomes
    /// 9. There None counts as right.
    /// </summary>
    [Theory]
    [InlineData(HDirection.Left, -2, 2, 9)]
    [InlineData(HDirection.Right, 2, -2, 11)]
    [InlineData(HDirection.None, 0, -2, 11)]
    public void A_copy_faces_its_way_and_stands_off_to_that_side(HDirection direction, float scale, float scaleWithLocal, float xWithLocal)
    {
        Assert.Equal(scale, Puff.Create(new(10, 0, 0), direction).Scale.X);
        var beside = Puff.CreateWithLocal(new(10, 0, 0), direction);
        Assert.Equal((scaleWithLocal, new Vector3(xWithLocal, 2, 0)), (beside.Scale.X, beside.Position));
    }

    [Fact]
    public void A_sibling_stands_beside_a_node_that_faces_left()
    {
        var parent = new Node("Parent", at: new(5, 0, 0), scale: new(-1, 1));
        var hero = new Node("Hero", at: new(2, 1, 0));
        parent.Add(hero);
        parent.Attach(null);
        var effect = Puff.CreateSibling(hero, flip: true);
        // In the parent's space the effect is at 2 + 1 = 3, and the mirrored parent puts that at 5
        // - 3 = 2. The flip turns -2 into 2.
        Assert.Equal((parent, new Vector3(2, 3, 0), 2f), (effect.Parent, effect.Position, effect.Scale.X));
    }

    [Fact]
    public void What_was_destroyed_is_not_counted_any_more()
    {
        var parent = new Node("Parent") { new Node("Last") };
        parent.Attach(null);
        parent.DestroyChild("Last");
        // Called in the same frame as the destruction, so the child must already count as gone.
        parent.SelfDestroyIfEmpty();
        _world.Frame();
        Assert.False(parent.Exists());
    }

    [Fact]
    public void Edges_are_mirrored_with_the_node()
    {
        var node = new Node(at: new(10, 5, 0));
        // The arguments run left, top, right, bottom from the node. Mirrored, the 3 reaches left
        // to 7 and the -1 right to 11.
        Assert.Equal(new Bounds(9, 5, 13, 7), node.GetAABB(-1, 2, 3, 0));
        node.SetFlipX(true);
        Assert.Equal(new Bounds(7, 5, 11, 7), node.GetAABB(-1, 2, 3, 0));
    }

    [Fact]
    public void A_walk_does_not_enter_what_is_hidden()
    {
        var node = new Node { new Node(active: false) { new Node { new Timer() } }, new Node { new Timer() } };
        var found = 0;
        // The callback counts and returns false each time; only the timer under the active node is
        // reached.
        node.TraverseComponentsInChildren<Timer>(_ => ++found < 0, includeInactive: false);
        Assert.Equal(1, found);
    }

    [Fact]
    public void A_point_of_a_widget_is_put_at_a_place()
    {
        var widget = new Widget(size: new(100, 50));
        widget.SetBottomLeft(10, 20);
        // The pivot is in the middle, so Place is 10 + 50, 20 + 25.
        Assert.Equal((new Vector2(60, 45), 110f, 70f), (widget.Place, widget.GetRight(), widget.GetTop()));
    }

    private sealed class Owner : Singleton<Owner>
    {
        public int Awakened;
        protected override void OnAwake() => Awakened++;
    }

    [Fact]
    public void One_manager_is_made_when_asked_for_and_outlives_scenes_and_rivals()
    {
        var first = Owner.Instance;
        Scenes.Define("Next", () => [new Node("Rival") { new Owner() }]);
        Scenes.Load("Next");
        _world.Run(0.1f);
        Assert.Same(first, Owner.Instance);
        Assert.Equal(1, first.Awakened);
        // The first owner's node is still there after the load, and the rival is gone with its
        // node.
        Assert.Equal(["Owner"], Scenes.Roots.Select(r => r.Name));
    }
}
