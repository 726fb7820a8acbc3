/*
 * Checks the order in which views are drawn, bottom first, and what happens to faults and
 * materials. Logged views write their names to _drawn instead of painting, so the list is the
 * drawing order. Show puts a view on a node of its own in the world, and Drawn runs a frame and
 * returns the names.
 */
namespace WildFive.Engine.Tests;

public sealed class OrderTests
{
    private readonly List<string> _drawn = [];

    [Fact]
    public void Higher_layer_then_higher_order_then_later_creation_is_on_top()
    {
        using var world = new World();
        // Order -4 still lies above order 9 because the layer is compared first.
        Show(View("last", SortLayers.Character, -4));
        Show(View("first", SortLayers.Default, 9));
        Show(View("latest", SortLayers.Character, -4));

        Assert.Equal(["first", "last", "latest"], Drawn(world));
    }

    [Fact]
    public void A_group_is_sorted_as_one()
    {
        using var world = new World();
        Show(View("beside", order: 3));
        var upper = View("upper", order: 50);
        // Outside, the group counts with its own order 2, below beside with 3; the orders 50 and
        // -50 only rank the views within it.
        var group = new Node("Group") { new SortGroup(order: 2), new Node { upper }, new Node { View("lower", order: -50) } };
        group.Attach(null);
        Assert.Equal(["lower", "upper", "beside"], Drawn(world));

        group.Get<SortGroup>()!.Order = 4;
        Assert.Equal(["beside", "lower", "upper"], Drawn(world));

        // Out of the group the view counts with its own 50, above the group's 4. With 0 it then
        // falls below beside.
        upper.Node.Attach(null);
        Assert.Equal(["beside", "lower", "upper"], Drawn(world));
        upper.Order = 0;
        Assert.Equal(["upper", "beside", "lower"], Drawn(world));
    }

    [Fact]
    public void On_a_screen_the_tree_counts_and_below_a_group_the_order()
    {
        using var world = new World();
        // Below the group the layer decides before the order, so back comes first with order 5.
        // Outside it, first keeps its place in the tree despite order 9.
        var stage = new Node { new SortGroup(), new Node { View("front", SortLayers.Character) }, new Node { View("back", order: 5) } };
        Screens.Canvas(new Widget { new Node { View("first", order: 9) }, stage, new Node { View("last") } });
        Assert.Equal(["first", "back", "front", "last"], Drawn(world));
    }

    [Fact]
    public void A_broken_view_is_named_and_the_next_one_is_seen()
    {
        using var world = new World();
        var lines = new List<string>();
        (Log.FaultsAreFatal, Log.Writer) = (false, lines.Add);
        Screens.Canvas(new Widget("shield") { new Broken() }, new Widget { View("next") });
        Assert.Equal(["next"], Drawn(world));
        // One line is logged, with the path from the node to the view that threw.
        Assert.Contains("shield/Broken", Assert.Single(lines));
    }

    [Fact]
    public void Views_keep_their_own_tint_unless_their_material_is_shared()
    {
        var mine = new Material(Look.Tinted);
        Logged one = View("one"), other = View("other");
        // Both views are given the same material, yet a change made through one is not seen
        // through the other. Only the shared material below carries a change across.
        one.Material = other.Material = mine;
        one.Material!.Set(Material.TintColour, Colour.Black);
        Assert.Equal(Colour.White, other.Material!.GetColour(Material.TintColour));

        one.Material = other.Material = new Material(Look.Flash, shared: true);
        one.Material.Set(Material.FlashAmount, 0.5f);
        Assert.Equal(0.5f, other.Material.GetNumber(Material.FlashAmount));
    }

    /// <summary>
    /// Returns the list the views write to, not a copy, so a result holds only until the next call.
    /// </summary>
    private List<string> Drawn(World world)
    {
        world.Frame();
        _drawn.Clear();
        world.Draw(new DrawList());
        return _drawn;
    }

    private static void Show(Logged view) => new Node { view }.Attach(null);

    private Logged View(string name, string layer = SortLayers.Default, int order = 0) => new(name, _drawn) { SortLayer = layer, Order = order };

    private sealed class Logged(string name, List<string> log) : View
    {
        public override void Draw(DrawList list) => log.Add(name);
    }

    private sealed class Broken : View
    {
        public override void Draw(DrawList list) => throw new InvalidOperationException("no page");
    }
}
