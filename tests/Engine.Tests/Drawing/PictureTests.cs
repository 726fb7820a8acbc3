/*
 * Draws sprites, masks, meshes and cameras into a DrawList and checks the corners, runs and
 * buffers that come out. The constructor loads the test atlas and shows a camera; tests then add
 * parts with Show. Drawn runs a frame, draws it and returns the bounds of all vertices, while
 * _list stays open to closer inspection.
 */
using System.Numerics;

namespace WildFive.Engine.Tests;

public sealed class PictureTests : IDisposable
{
    private readonly World _world = new();
    private readonly DrawList _list = new();

    public PictureTests()
    {
        TestAtlas.Load();
        Show(new Camera());
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_picture_lies_with_its_pivot_on_the_node_in_its_own_size_or_a_given_one()
    {
        var coin = new SpriteView(new("Coin"));
        Show(coin).Scale = new(-2, 1);
        // Unscaled, the coin reaches from 0 to 2 across and from 0 to 1 up. The scale of -2
        // mirrors and doubles its width about the pivot, which gives -4 to 0.
        Assert.Equal(new(-4, 0, 0, 1), Drawn());
        coin.Size = new(1, 3);
        // The given size replaces the picture's own and the node's scale still applies: 1 wide
        // becomes -2 to 0.
        Assert.Equal(new(-2, 0, 0, 3), Drawn());
    }

    [Fact]
    public void A_part_of_a_figure_is_as_large_alone_as_it_is_on_the_figure() => Assert.Equal(new(0.5f, 0.25f), new Sprite("Thrower/stone").Size);

    /// <summary>
    /// The second value is the number of quads, four vertices each: one stretched, three by three
    /// sliced, or four tiles.
    /// </summary>
    [Theory]
    [InlineData(Fill.Stretched, 1)]
    [InlineData(Fill.Sliced, 9)]
    [InlineData(Fill.Tiled, 4)]
    public void A_rectangle_is_filled_to_its_edges(Fill fill, int quads)
    {
        Show(new SpriteView(new("Panel")) { Size = new(6, 5), Fill = fill });
        Assert.Equal(new(-3, -2.5f, 3, 2.5f), Drawn());
        Assert.Equal(4 * quads, _list.Vertices.Length);
    }

    [Fact]
    public void Corners_keep_their_size_or_at_least_their_shape()
    {
        var panel = new SpriteView(new("Panel")) { Size = new(6, 5), Fill = Fill.Sliced };
        Show(panel);
        Drawn();
        // The outer corner is at -3, 2.5, so a border of 1 puts the inner one at -2, 1.5.
        Assert.Contains(_list.Vertices.ToArray(), v => IsAt(v, -2, 1.5f));
        panel.Size = new(1, 5);
        Drawn();
        // Two borders of 1 do not fit into a width of 1. They shrink to a half in both directions,
        // so the inner corner is at -0.5 + 0.5 = 0 and 2.5 - 0.5 = 2.
        Assert.Contains(_list.Vertices.ToArray(), v => IsAt(v, 0, 2));

        static bool IsAt(Vertex corner, float x, float y) => Vector2.Distance(new(corner.X, corner.Y), new(x, y)) < 0.001f;
    }

    [Fact]
    public void What_lies_on_one_page_is_drawn_at_once_and_plain_colours_join_in()
    {
        Show(new SpriteView(new("Panel")));
        Show(new Plain());
        Show(new SpriteView(new("Panel")));
        Drawn();
        // The plain view lies between two pictures of one page and does not break the run.
        Assert.Equal(1, _list.Runs.Length);

        Show(new SpriteView(new("Coin")));
        Drawn();
        // The coin lies on another page and so needs a run of its own.
        Assert.Equal(["A.qoi", "B.qoi"], _list.Runs.ToArray().Select(run => ((AtlasPage)run.Texture!).File));
        Assert.Equal(_list.Indices.Length, _list.Runs.ToArray().Sum(run => run.Indices));
    }

    [Fact]
    public void Masks_come_before_everything_and_only_let_through_what_asks_for_them()
    {
        Show(new SpriteView(new("Panel")));
        Show(new SpriteView(new("Panel")) { OnlyInMasks = true });
        // The mask is shown last and still has to be drawn first, as the masked run depends on it.
        Show(new Mask(new("Panel")));
        Drawn();
        Assert.Equal([Shade.Mask, Shade.Picture, Shade.Masked], _list.Runs.ToArray().Select(run => run.Shade));
    }

    [Fact]
    public void What_lies_outside_the_picture_costs_nothing()
    {
        var mesh = new MeshView();
        mesh.Show([new(0, 0), new(0, 1), new(1, 0)], [default, default, default], [0, 1, 2]);
        var (ground, coin) = (Show(mesh), Show(new SpriteView(new("Coin"))));
        Drawn();
        // Three vertices and three indices of the triangle plus four and six of the coin.
        Assert.Equal((7, 9), (_list.Vertices.Length, _list.Indices.Length));
        ground.Position = coin.Position = new(0, -7, 0);
        Drawn();
        Assert.Equal((0, 0, 0), (_list.Vertices.Length, _list.Indices.Length, _list.Runs.Length));
    }

    [Fact]
    public void A_crowd_goes_on_in_a_second_buffer()
    {
        const int crowd = 20_000;
        Show(new Plain(crowd));
        Drawn();
        Assert.Equal([0, 1], _list.Runs.ToArray().Select(run => run.Buffer));
        // The crowd needs 80,000 vertices, and none may be lost or doubled where the buffers
        // change.
        Assert.Equal(4 * crowd, _list.VerticesOf(0).Length + _list.VerticesOf(1).Length);
        Assert.Equal(6 * crowd, _list.IndicesOf(0).Length + _list.IndicesOf(1).Length);
        // Indices start again from zero in the second buffer, so the highest one there is its
        // vertex count less one.
        Assert.Equal(_list.VerticesOf(1).Length - 1, _list.IndicesOf(1).ToArray().Max());
    }

    [Fact]
    public void The_overlay_camera_shows_its_layer_wherever_the_main_one_is()
    {
        Camera.Main!.Node.Position = new(50, 0, 0);
        Camera.Main.HalfHeight = 10.8f;
        var wipe = new Node(at: new(-7, 0, 0)) { new Camera { IsOverlay = true }, new Plain { SortLayer = SortLayers.Overlay } };
        wipe.Attach(null);
        // The square lies at the centre of its own camera at -7, so it appears at the centre of
        // the main one at 50. It is also enlarged, from 2 to 4 across, to suit the main camera's
        // greater height.
        Assert.Equal(new(48, -2, 52, 2), Drawn());

        // Without its camera the overlay layer is not drawn at all.
        wipe.Get<Camera>()!.Enabled = false;
        Drawn();
        Assert.Equal(0, _list.Vertices.Length);
    }

    [Fact]
    public void A_steady_picture_makes_no_garbage()
    {
        for (var i = 0; i < 10; i++) Show(new SpriteView(new("Panel")) { Size = new(6, 5), Fill = (Fill)(i % 4), Material = new(Look.Flash) });
        Show(new Emitter(new(new("Coin")) { Rate = 100, Life = 0.2f }));
        Show(new TextView("12"));
        Show(new Trail(0.2f, 1)).Add(new Runner());
        // Lets lists grow and particles and trail reach a steady state, so that only lasting costs
        // are measured.
        for (var i = 0; i < 60; i++) Drawn(_world, _list);

        Assert.Equal(0, Garbage.Of(() => Drawn(_world, _list)));

        // Takes the place of the class's own Drawn within this test, since that one copies the
        // vertices to an array and would itself make garbage.
        static void Drawn(World world, DrawList list)
        {
            world.Frame();
            world.Draw(list);
        }
    }

    private Bounds Drawn()
    {
        _world.Frame();
        _world.Draw(_list);
        var corners = _list.Vertices.ToArray();
        // An empty picture gives the default bounds, because Min and Max throw on an empty array.
        return corners.Length == 0 ? default : new(corners.Min(v => v.X), corners.Min(v => v.Y), corners.Max(v => v.X), corners.Max(v => v.Y));
    }

    private static Node Show(Component part)
    {
        var node = new Node { part };
        node.Attach(null);
        return node;
    }

    private sealed class Runner : Component
    {
        /// <summary>
        /// Keeps the node swinging between -5 and 5, so the trail has movement to follow.
        /// </summary>
        protected override void Frame() => Node.Position = new(5 * MathF.Sin((float)Clock.Now), 0, 0);
    }

    private sealed class Plain(int times = 1) : View
    {
        /// <summary>
        /// Adds squares of 2 by 2 around the node, all on the same spot, as only their number
        /// matters to the crowd.
        /// </summary>
        public override void Draw(DrawList list)
        {
            for (var i = 0; i < times; i++) list.Plain(Node.Matrix, new(-1, -1, 1, 1), Colour.White);
        }
    }
}
