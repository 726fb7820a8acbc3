/*
 * Checks the strips that build rows, columns and grids from repeated parts of a picture. Each case
 * is attached, drawn for a frame and turned by Shown into a text with one entry for each visible
 * quad: where it lies, then which part of the atlas page it shows. The constructor loads a small
 * atlas made for this, which replaces the static current one, so Dispose loads again. Two further
 * tests cover changes that must reach the same or the next frame, and rows that follow the camera.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class StripTests : IDisposable
{
    // All lie side by side on one page, so a place on it tells the picture: Tile begins at 0, Wide at 1, Cap at 2, Frame at 3.
    private static readonly Sprite Tile = new("Tile"), Wide = new("Wide"), Cap = new("Cap"), Frame = new("Frame");

    private readonly World _world = new();
    /// <summary>
    /// It hangs in the tree just in the test of the endless rows; the other strips are drawn
    /// without it.
    /// </summary>
    private readonly Camera _camera = new();

    /// <summary>
    /// The page is 1000 pixels wide and a picture 100, so U * 10 counts pictures. Wide has
    /// 55.555556 pixels to a unit and is thus 1.8 wide, two tiles of 0.9, while Tile and Cap
    /// measure 1.
    /// </summary>
    public StripTests() => LoadAtlas("page A.qoi 1000 100", "Tile 0 0 0 100 100 100 50 50", "Wide 0 100 0 100 100 55.555556 50 50", "Cap 0 200 0 100 100 100 50 50",
        "Frame 0 300 0 100 100 100 50 50 slice=20,0,20,20");

    public void Dispose()
    {
        _world.Dispose();
        LoadAtlas(); // other tests read the real one
    }

    // From where to where it reaches, and which part of the page it shows there; mirrored parts run backwards.
    public static TheoryData<string, MeshBehaviour2, string> Rows => new()
    {
        { "a copy covers two tiles", new HTiledBorderSprite2 { Count = 3, Body = Wide, Is2x = true, Pivot = Pivot.Left }, "0 1.8: 1 2, 1.8 2.7: 1 1.5" },
        { "begins in the middle of a copy", new HTiledBorderSprite2 { Count = 4, Body = Wide, Is2x = true, IsOdd = true, Pivot = Pivot.Left }, "0 0.9: 1.5 2, 0.9 2.7: 1 2, 2.7 3.6: 1 1.5" },
        { "the right cap is mirrored", new HTiledBorderSprite2 { Count = 2, Body = Tile, Border = Cap, Pivot = Pivot.TopRight }, "-2 -1: 0 1, -1 0: 0 1, -2.5 -1.5: 2 3, 0.5 -0.5: 2 3" },
        { "one cap without a body", new HTiledBorderSprite2 { Count = 2, Border = Cap, BorderLeft = false }, "1.4 0.4: 2 3" },
        { "moved body and caps", new HTiledBorderSprite { Column = 2, Body = Tile, Border = Cap, BodyOffset = new(0.1f, 0), BorderOffset = new(0.2f, 0), BorderRight = false }, "-0.9 0.1: 0 1, 0.1 1.1: 0 1, -1.2 -0.2: 2 3" },
        { "left stretch of a surface", new PlaneSprite { PlaneType = PlaneType.Left, Column = 5, Column1 = 3, Body = Wide, Border = Cap, BorderLeft = false }, "0 1.8: 1 2, 1.8 2.7: 1 1.5, 3.2 2.2: 2 3" },
        { "middle of a surface", new GroundMesh { PlaneType = PlaneType.Center, Column = 6, Column1 = 2, Column2 = 1, Body = Wide, Border = Cap }, "1.8 3.6: 1 2, 3.6 4.5: 1 1.5, 1.3 2.3: 2 3, 5 4: 2 3" },
        { "a surface with something on it", new PlaneSprite { Column = 8, Covered = [(2, 3), (5, 8)], Body = Wide, Border = Cap }, "0 1.8: 1 2, -0.5 0.5: 2 3, 2.7 3.6: 1.5 2, 3.6 4.5: 1 1.5" },
        { "copies at a distance", new TiledSprite { Sprite = Tile, Column = 2, TileWidth = 3 }, "-2 -1: 0 1, 1 2: 0 1" },
        { "a grid of half copies", new TiledSprite2 { Sprite = Wide, Column = 2, Row = 1, Is2x = true, IsColumnOdd = true, Pivot = Pivot.TopLeft }, "0 0.9: 1.5 2, 0.9 1.8: 1 1.5" },
        { "whole copies in the middle of an odd grid", new TiledSprite2 { Sprite = Wide, Column = 3, Row = 2, Is2x = true, IsCentred = true, Pivot = Pivot.TopLeft },
            "0 0.45: 1.75 2, 0.45 2.25: 1 2, 2.25 2.7: 1 1.25" },
        { "runs along", new HAnimatedSprite { Sprite = Tile, Width = 2.5f, Offset = -0.25f, Pivot = Pivot.Left }, "0 0.75: 0.25 1, 0.75 1.75: 0 1, 1.75 2.5: 0 0.75" },
        { "has run far", new HAnimatedSprite { Sprite = Tile, Width = 1, Offset = 1000.5f, Pivot = Pivot.Left }, "0 0.5: 0.5 1, 0.5 1: 0 0.5" },
        { "shorter than a copy", new HAnimatedSprite { Sprite = Tile, Width = 0.3f, Offset = -0.5f, Pivot = Pivot.Left }, "0 0.3: 0.5 0.8" },
        { "gaps, and a colour below", new HTiledSprite { Sprite = Tile, Count = 2, Space = 0.5f, Bottom = 1, Pivot = Pivot.Left }, "0 1: 0 1, 1.5 2.5: 0 1, 0 2.5: 0 0.01" },
        { "a frame's bottom and sides", new UTiledBorder { Sprite = Frame, Row = 1, Column = 1, ExtraColumn = 0.5f, Pivot = Pivot.BottomLeft }, "0 0.6: 3.2 3.8, 0.6 0.9: 3.2 3.5, -0.18 0: 3 3.18, -0.18 0: 3 3.18, 0.9 1.08: 3.82 4, 0.9 1.08: 3.82 4" },
        { "no tiles", new HTiledBorderSprite2 { Count = 0, Body = Tile, Border = Cap }, "" },
    };

    // From top to bottom; on the page 0 is the upper edge.
    public static TheoryData<string, MeshBehaviour2, string> Columns => new()
    {
        { "walls of two lengths", new IITiledBorder2 { Sprite = Wide, Row = 3, Row1 = 7, Row2 = 1, Is2x = true }, "0 -1.8: 0 1, -1.8 -2.7: 0 0.5, 0 -0.9: 0 0.5" },
        { "one wall left out", new IITiledBorder2 { Sprite = Wide, Row = 3, Row1 = 0, Is2x = true, Odd = true }, "0 -0.9: 0.5 1, -0.9 -2.7: 0 1" },
        { "both walls left out", new IITiledSprite { Sprite = Tile, Row1 = 0, Row2 = 0 }, "" },
        { "cut from one column", new VTiledSegmentSprite { Sprite = Wide, Row = 6, Is2x = true, Segments = [new(1, 2), new(4), new(7, 3)], Pivot = Pivot.Bottom }, "5.4 4.5: 0.5 1, 4.5 3.6: 0 0.5, 2.7 0.9: 0 1" },
        { "a pole without a head", new VTiledBorderSprite2 { Body = Tile, Bottom = Cap, Count = 2, Pivot = Pivot.TopLeft }, "0 -1: 0 1, -1 -2: 0 1, -1.5 -2.5: 0 1" },
        { "the lower cap is mirrored", new VTiledBorderSprite { Body = Tile, Border = Cap, Count = 2 }, "0.5 -0.5: 0 1, -0.5 -1.5: 0 1, 0.5 -0.5: 0 1, -1.5 -0.5: 0 1" },
        { "a pillar rises", new VAnimatedSprite { Sprite = Tile, Height = 1.5f, Offset = -0.25f, Pivot = Pivot.Bottom }, "0.75 0: 0 0.75, 1.5 0.75: 0.25 1" },
        { "half a tile of a frame's side", new IITiledBorder { Sprite = Frame, Row1 = 0, Row2 = 0, ExtraRow2 = 0.5f, Pivot = Pivot.TopLeft }, "0 -0.4: 0.4 0.8" },
    };

    /// <summary>
    /// An entry "1.8 2.7: 1 1.5" is a quad from X 1.8 to 2.7 that shows the left half of Wide. It
    /// ends the first case: of three tiles of 0.9, one copy covers two and the third gets half a
    /// copy. A cap given as "0.5 -0.5: 2 3" is mirrored, as its picture's left edge lies on the
    /// right. The case's name stands on both sides, so that a failure shows it.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rows))]
    public void A_row_is_made_of_parts(string what, MeshBehaviour2 strip, string parts) =>
        Assert.Equal($"{what}: {parts}", $"{what}: {Shown(strip, static (a, b) => Part(a.X, b.X, a.U * 10, b.U * 10))}");

    /// <summary>
    /// Pictures fill the height of the page, so V needs no factor. Y falls from top to bottom: "0
    /// -1.8: 0 1" is a whole copy of Wide. In the first case Row1 = 7 gives no more than the 3 rows
    /// of the strip, 2.7 in all, and Row2 = 1 gives 0.9 with the upper half of a copy.
    /// </summary>
    [Theory]
    [MemberData(nameof(Columns))]
    public void A_column_is_made_of_parts(string what, MeshBehaviour2 strip, string parts) =>
        Assert.Equal($"{what}: {parts}", $"{what}: {Shown(strip, static (a, b) => Part(a.Y, b.Y, a.V, b.V))}");

    [Fact]
    public void A_change_shows_in_the_next_frame()
    {
        var strip = new HTiledBorderSprite2 { Body = Tile, Pivot = Pivot.Left };
        string Now() => Shown(strip, static (a, b) => Part(a.X, b.X, a.U * 10, b.U * 10));
        // This drawing is not compared. It attaches the strip and builds it once, so that the next
        // calls see a change to a strip already drawn.
        Now();
        strip.Count = 0;
        Assert.Equal("", Now());
        (strip.Count, strip.Body) = (1, Cap);
        // Count and Body changed together, and one frame must show both: one tile from 0 to 1 with
        // Cap, which begins at 2 on the page.
        Assert.Equal("0 1: 2 3", Now());
    }

    [Fact]
    public void What_is_switched_on_late_in_a_frame_is_drawn_in_it()
    {
        // The node is attached while inactive, so its strip has had no turn before the tween
        // switches it on.
        var node = new Node(active: false) { new HTiledBorderSprite2 { Count = 1, Body = Tile } };
        node.Attach(null);
        // The wait is shorter than the frame, so the switch happens within that frame. The draw
        // follows without another frame, and the strip must have its vertices by then.
        Tween.Wait(0.01f).OnDone(() => node.Active = true);
        _world.Frame();
        var list = new DrawList();
        _world.Draw(list);
        Assert.Equal((true, false), (node.Active, list.Vertices.IsEmpty));
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(-7)]
    [InlineData(250)]
    public void Rows_without_end_fill_the_view_wherever_the_camera_goes(float x)
    {
        new Node("Camera") { _camera }.Attach(null);
        var (copies, row) = (new HLoopingSprite(_camera, Wide), new HTiledSprite { Sprite = Tile, Space = 0.2f, Pivot = Pivot.Left });
        new Node("Copies") { copies }.Attach(null);
        new Node("Row") { row, new RecycleHTiledSprite() }.Attach(null);
        // The first frame lays the rows out around the camera's starting place; the move after it
        // makes them follow. A jump to 250 passes many copies at once, and -7 goes the other way.
        _world.Frame();
        _camera.Node.SetPositionX(x);
        _world.Frame();

        var places = copies.Node.Children.Select(static child => child.Position.X).Order().ToArray();
        // Positions are the middles of copies 1.8 wide, so 0.9 less is the left edge of the first.
        // It must reach the view's left edge, but start no more than one copy before it; 0.01 is
        // allowed for rounding.
        Assert.InRange(places[0] - 0.9f, _camera.GetLeft() - 1.81f, _camera.GetLeft() + 0.001f);
        // Neighbours exactly one width apart leave neither gaps nor overlaps.
        Assert.All(places.Zip(places.Skip(1)), static pair => Assert.Equal(1.8f, pair.Second - pair.First, 0.001f));
        Assert.True(places[^1] + 0.9f >= _camera.GetRight());
        // The pivot is on the left, so the position is the row's left edge. It may not lie right
        // of the view's left edge, nor so far left that position plus width falls short of the
        // right edge.
        Assert.InRange(row.Node.Position.X, _camera.GetRight() - row.Width - 0.001f, _camera.GetLeft() + 0.001f);
    }

    /// <summary>
    /// Everything the world draws is read, so a test shows one strip at a time. Corners 1 and 2 lie
    /// diagonally opposite and give both ends of a quad in X and in Y; a quad without width or
    /// height is left out.
    /// </summary>
    private string Shown(MeshBehaviour2 strip, Func<Vertex, Vertex, string> part)
    {
        // A strip is attached on its first call and keeps its node on later ones, so a test can
        // change it and look again.
        if (strip.Node == null) new Node { strip }.Attach(null);
        _world.Frame();
        var list = new DrawList();
        _world.Draw(list);
        // A quad's corners: lower left, upper left, lower right, upper right.
        return string.Join(", ", list.Vertices.ToArray().Chunk(4).Where(static quad => quad[1].X != quad[2].X && quad[1].Y != quad[2].Y).Select(quad => part(quad[1], quad[2])));
    }

    private static string Part(float from, float to, float shownFrom, float shownTo) => $"{Rounded(from)} {Rounded(to)}: {Rounded(shownFrom)} {Rounded(shownTo)}";

    /// <summary>
    /// Two digits hide float errors such as those of 100 / 55.555556. A negative zero would be
    /// written "-0" and fail the comparison; adding 0 turns it into a plain one.
    /// </summary>
    private static float Rounded(float value) => MathF.Round(value, 2) + 0f; // no negative zero

    /// <summary>
    /// Each argument is a line of the index, and no arguments give an empty one. The file is
    /// deleted as soon as Load returns, so Load must have finished reading it by then.
    /// </summary>
    private static void LoadAtlas(params string[] lines)
    {
        var index = Path.GetTempFileName();
        File.WriteAllLines(index, lines);
        Atlas.Load(index);
        File.Delete(index);
    }
}
