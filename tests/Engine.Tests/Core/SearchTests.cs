/*
 * Builds one small tree and checks the order and reach of searches down, up and by path.
 */
namespace WildFive.Engine.Tests;

public class SearchTests
{
    [Fact]
    public void A_tree_is_searched_node_before_children_and_inactive_ones_on_request()
    {
        using var world = new World();
        Recorder top = new([], "top"), asleep = new([], "asleep"), child = new([], "child");
        var inner = new Node("Inner") { child, new Node("Leaf") };
        // The component top is added last and still comes first below, since a node's own
        // components precede those of its children.
        var tree = new Node("Top") { new Node("Asleep", active: false) { asleep }, inner, top };
        tree.Attach(null);
        Assert.Equal([top, child], tree.AllBelow<Recorder>());
        Assert.Equal([top, asleep, child], tree.AllBelow<Recorder>(inactive: true));
        Assert.Same(child, inner.Below<Component>());
        Assert.Same(child, tree.Child("Inner/Leaf")!.Above<Recorder>());
        Assert.Same(top, tree.Child("Asleep")!.Above<Recorder>());
        // Paths heed case: the node is called Inner.
        Assert.Null(tree.Child("inner"));
        Assert.True(tree.Child("Inner/Leaf")!.IsBelow(tree));
        Assert.Same(top, Scenes.Find<Recorder>());
    }
}
