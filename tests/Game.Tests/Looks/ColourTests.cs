/*
 * Checks how opacity and drawing order are changed on single nodes and on whole trees. Sprite
 * builds the small nodes that adapters, fades and lifts work on, and results are read back from
 * the views' tints and orders.
 */
namespace WildFive.Tests;

public sealed class ColourTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    private static Node Sprite(float alpha, int order = 0, FlagType flags = FlagType.None) =>
        new() { new Flags(flags), new SpriteView { Tint = Colour.White with { A = alpha }, Order = order } };

    /// <summary>
    /// A factor of 0.5 gives 0.8 * 0.5 = 0.4 from the first opacity, or 0.5 * 0.5 = 0.25 from the
    /// present one.
    /// </summary>
    [Theory]
    [InlineData(FlagType.None, 0.4f)]                     // counts from the first opacity
    [InlineData(FlagType.AlphaChangedByAnimation, 0.25f)] // counts from the present one
    public void A_factor_changes_the_opacity(FlagType flags, float alpha)
    {
        var node = Sprite(0.8f, flags: flags);
        // The adapter is fetched before SetAlpha, while the opacity is still 0.8.
        var adapter = ColorAdapter.Get(node);
        node.SetAlpha(0.5f);
        adapter.SetAlphaFactor(0.5f);
        Assert.Equal(alpha, adapter.GetAlpha());
    }

    [Fact]
    public void A_node_that_draws_nothing_fades_what_hangs_below_it()
    {
        var node = new Node { Sprite(0.8f), Sprite(0.6f) };
        node.Attach(null);
        node.PlayAction(FadeAction.RecursiveFadeTo(0, 0.5f));
        _world.Run(0.25f);
        // Half way both children are near 0.4, half of the first one's 0.8, although the second
        // began at 0.6: the fade gives them one common opacity.
        Assert.All(node.Children, child => Assert.Equal(0.4f, child.Get<SpriteView>()!.Tint.A, 0.03f));
        _world.Run(0.3f);
        Assert.All(node.Children, child => Assert.Equal(0, child.Get<SpriteView>()!.Tint.A));
    }

    [Fact]
    public void A_panel_with_a_canvas_of_its_own_fades_with_its_picture()
    {
        var panel = new Widget("Panel") { new Canvas(), new Image(Art.Pixel) };
        ColorAdapter.Get(panel).SetAlphaFactor(0.5f);
        Assert.Equal(0.5f, panel.Get<Image>()!.Tint.A);
    }

    [Fact]
    public void A_tree_is_lifted_as_a_whole_and_put_back()
    {
        var node = new Node { Sprite(1, 3), Sprite(1, 7), new Node { new SortGroup { Order = 5 }, Sprite(1, 99) } };
        int[] Orders() => [node.Children[0].Get<SpriteView>()!.Order, node.Children[1].Get<SpriteView>()!.Order, node.Children[2].Get<SortGroup>()!.Order];
        var lift = new RendererAdapterReserver(node);
        lift.SetSortingOrder(20);
        // The highest order, 7, becomes 20 and the others move by the same 13. The 99 inside the
        // group does not count, since the group's own 5 stands for it.
        Assert.Equal([16, 20, 18], Orders());
        lift.ResetSortingOrder();
        Assert.Equal([3, 7, 5], Orders());
    }
}
