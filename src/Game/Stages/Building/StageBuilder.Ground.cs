/*
 * Turns the lines of a stage into platforms, each with its box, strips and behaviour. Ground makes
 * the node and calls the maker it is given, such as Earth or Tower, which hangs its strips on the
 * node through Part and returns the platform. What a piece shows at its edges depends on its
 * neighbours: SeenRowsOf, Floats, IsJoinedBelow, LineCaves and CoveredOf compare its area with
 * those of the whole stage. They reckon in tiles with y upwards, while nodes and boxes are
 * measured with W and H.
 */
namespace WildFive;

// Everything that can be stood on.
public sealed partial class StageBuilder
{
    private const int OverCharacters = 50; // order of what hides them
    /// <summary>
    /// Edges are sums of floats, so two that meet may differ a little; anything nearer than this
    /// counts as touching.
    /// </summary>
    private const float Touching = 0.01f;  // tiles

    private Node Ground(StageLine piece, Func<StageLine, Node, Component> make)
    {
        var (column, row) = SizeOf(piece);
        var node = new Node(piece.Kind.Name, layer: Engine.Layers.Platform, at: Place(piece.Numbers[0], piece.Numbers[1]));
        // Its upper edge lies on the node: H / 4 high about -H / 8, it reaches from 0 down to -H /
        // 4. It has to be there before make is called, because Wall looks it up and resizes it.
        node.Add(new ContactBox(column * W, H / 4, column * W / 2, -H / 8)); // most kinds measure it themselves
        var platform = make(piece, node);
        // Size and layer are set before the platform joins the node, and before BringForward,
        // which adds to the layer and would otherwise be overwritten.
        if (platform is TiledBehaviour tiled) (tiled.Column, tiled.Row, tiled.Layer) = (column, row, piece.Get<int>("layer"));
        if (piece.Kind.IsGround && piece.Get<bool>("over")) BringForward(node, platform);
        node.Add(platform);
        return WithBehaviours(piece, node);
    }

    private static void BringForward(Node node, Component platform)
    {
        node.SetSortingLayer(SortLayers.Character);
        // Layers count in steps of PlatformLayerStep, so the order is divided by it. It is added
        // to the piece's own layer, and pieces in front keep their order among themselves.
        if (platform is TiledBehaviour tiled) tiled.Layer += OverCharacters / SortingOrders.PlatformLayerStep;
    }

    /// <summary>
    /// The cast cuts fractions off: a width of 3.7 gives three columns, whereas AreaOf keeps the
    /// 3.7.
    /// </summary>
    private static (int Column, int Row) SizeOf(StageLine piece) => ((int)SizeAt(piece.Numbers, 2), (int)SizeAt(piece.Numbers, 3));

    private HardPlatform Earth(StageLine piece, Node node)
    {
        // The rows seen from the top down on either side go to the borders as they are, and to
        // LineCaves as the row from which it looks for openings further down.
        var (left, right) = (SeenRowsOf(piece, isRight: false), SeenRowsOf(piece, isRight: true));
        LineCaves(piece, node, left, isRight: false);
        LineCaves(piece, node, right, isRight: true);
        return new(
            Part<TiledSprite2>(node, new() { Sprite = _look["GroundBody"], Is2x = true }),
            Part<IITiledBorder2>(node, new() { Sprite = _look["GroundSide"], Is2x = true }),
            Part<HTiledBorderSprite>(node, Strip("GroundUnder")),
            Part<PlaneSprite>(node, new() { Body = _look["GroundTop"], Border = _look["GroundTopCap"], Covered = CoveredOf(piece) }))
        {
            // An underside is drawn where the piece floats or the line asks for it. Its corners
            // are finished only where no neighbour carries it on, and the upper ones only where
            // some wall is seen and caps are wanted.
            OverCharacter = piece.Get<bool>("over"),
            BorderRow1 = left,
            BorderRow2 = right,
            HasBottom = Floats(piece) || piece.Get<bool>("bottom"),
            BottomLeft = !IsJoinedBelow(piece, isRight: false),
            BottomRight = !IsJoinedBelow(piece, isRight: true),
            TopLeft = left > 0 && piece.Get<bool>("caps"),
            TopRight = right > 0 && piece.Get<bool>("caps"),
            IsColumnOdd = IsOdd(_left + piece.Numbers[0]),
            IsRowOdd = IsOdd(piece.Numbers[1]),
        };
    }

    private OnewayPlatform Plank(StageLine piece, Node node) =>
        new(top: Part<HTiledBorderSprite>(node, Strip("Oneway"))) { OverCharacter = piece.Get<bool>("over") };

    private House House(StageLine piece, Node node)
    {
        var (front, caps) = (FrontOf(piece), piece.Get<bool>("caps"));
        return new(
            Part<TiledSprite2>(node, new() { Sprite = _look[$"{front}Body"], Is2x = true, IsCentred = true }),
            Part<IITiledBorder2>(node, new() { Sprite = _look[$"{front}Side"], Is2x = true }),
            Part<HTiledBorderSprite>(node, Strip($"{front}Under")),
            Part<HTiledBorderSprite>(node, Strip($"{front}Top")))
        {
            OverCharacter = piece.Get<bool>("over"), HasBottom = piece.Get<bool>("bottom"), BottomLeft = caps, BottomRight = caps,
        };
    }

    private BlockPlatform Block(StageLine piece, Node node)
    {
        var (body, left, right, bottom, top) = WallsOf(node, "Ground");
        return Finished(piece, new(body, left, right, bottom, top) { IsOneway = piece.Get<bool>("oneway"), OverCharacter = piece.Get<bool>("over") });
    }

    private BlockPlatform Scenery(StageLine piece, Node node)
    {
        var (body, left, right, bottom, top) = WallsOf(node, "Ground");
        // Each wall is one segment from row 0 down to the last row seen. Only pieces of the kind
        // ground hide it; other scenery beside it does not count.
        return Finished(piece, new Platform2(body, left, right, bottom, top)
        {
            IsOneway = piece.Get<bool>("oneway"), OverCharacter = piece.Get<bool>("over"), HasFloor = piece.Get<bool>("floor"),
            IsColumnOdd = IsOdd(_left + piece.Numbers[0]), IsRowOdd = IsOdd(piece.Numbers[1]),
            LeftSegments = [new(0, SeenRowsOf(piece, isRight: false))], RightSegments = [new(0, SeenRowsOf(piece, isRight: true))],
        });
    }

    private BlockPlatform Tower(StageLine piece, Node node)
    {
        var (body, left, right, bottom, top) = WallsOf(node, FrontOf(piece));
        return Finished(piece, new House2(body, left, right, bottom, top) { IsOneway = piece.Get<bool>("oneway"), OverCharacter = piece.Get<bool>("over") });
    }

    private static BlockPlatform Finished(StageLine piece, BlockPlatform block)
    {
        (block.Is2x, block.HasTop, block.HasBottom) = (true, piece.Get<bool>("top"), piece.Get<bool>("bottom"));
        block.TopLeft = block.TopRight = block.BottomLeft = block.BottomRight = piece.Get<bool>("caps");
        return block;
    }

    private static NineSlicesPlatform Slab(StageLine piece, Node node)
    {
        var (column, row) = SizeOf(piece);
        node.Add(new Node("Picture") { new SpriteView(Art.Slab) { Size = new(column * W, row * H), Fill = Fill.Sliced, Order = SortingOrders.PlatformTop } });
        return new()
        {
            Column = column, Row = row,
            Type = piece.Get<bool>("oneway") ? PlatformBehaviour.PlatformType.OnewayPlatform : PlatformBehaviour.PlatformType.Platform,
        };
    }

    private static HPlatform Beam(StageLine piece, Node node) =>
        new(Part<HTiledBorderSprite2>(node, new() { Body = Art.Beam, Border = Art.BeamCap, Pivot = Pivot.Left }))
        {
            IsOneway = true, OverCharacter = piece.Get<bool>("over"), LayerEnabled = piece.Get<bool>("layered"),
        };

    private static VPlatform Pole(StageLine piece, Node node) =>
        new(Part<VTiledBorderSprite2>(node, new() { Body = Art.Pole, Top = Art.PoleTop, Bottom = Art.PoleBottom, Pivot = Pivot.Top }))
        {
            IsOneway = true, OverCharacter = piece.Get<bool>("over"),
        };

    private static HTiledBehaviourMesh Ledge(StageLine piece, Node node)
    {
        // Set up by hand to be stood on from above: it carries the platform tag and collides at
        // its top only.
        node.Tag = Constants.Platform;
        node.Add(new CollidableObject(CollisionSide.Top));
        Part<HTiledBorderSprite2>(node, new() { Body = Art.Beam, Border = Art.BeamCap, Pivot = Pivot.Left, Count = SizeOf(piece).Column });
        return new();
    }

    private static ElasticPlatform Trampoline(StageLine piece, Node node)
    {
        var rig = new RigView(Art.Trampoline1);
        node.Add(new Node("Rig") { rig, new ClipPlayer() });
        return new(rig);
    }

    private static BreakPlatform Crumble(StageLine piece, Node node)
    {
        node.Add(new Node("Rig") { new RigView(Art.Crumble) { Order = SortingOrders.PlatformTop }, new ClipPlayer() });
        return new();
    }

    private static WoodenPlatform Wood(StageLine piece, Node node)
    {
        node.Add(new Node("Picture") { new SpriteView(Art.Raft) { Order = SortingOrders.PlatformTop } });
        return new() { BreakEffect = EffectFactory.WoodBreak };
    }

    // Nobody sees it.
    private static CollidableObject Wall(StageLine piece, Node node)
    {
        var (column, row) = SizeOf(piece);
        // Replaces the thin box from Ground by the full size. Two columns and three rows give 2W
        // by 3H about (W, -1.5H), which hangs from the upper left corner.
        node.Get<ContactBox>()!.Set(column * W, row * H, column * W / 2, -row * H / 2);
        // Enum.Parse also takes several names divided by commas, and throws on one it does not
        // know.
        return new(Enum.Parse<CollisionSide>(piece.Get<string>("sides")));
    }

    /// <summary>
    /// The order is body, left, right, bottom, top, as the constructors of the blocks take them.
    /// The right wall is the left one's picture flipped.
    /// </summary>
    private (TiledSprite2, VTiledSegmentSprite, VTiledSegmentSprite, HTiledBorderSprite2, HTiledBorderSprite2) WallsOf(Node node, string material) =>
    (
        Part<TiledSprite2>(node, new() { Sprite = _look[$"{material}Body"], Pivot = Pivot.TopLeft, IsCentred = material != "Ground" }),
        Part<VTiledSegmentSprite>(node, Side($"{material}Side", false)),
        Part<VTiledSegmentSprite>(node, Side($"{material}Side", true)),
        Part<HTiledBorderSprite2>(node, Edge($"{material}Under")),
        Part<HTiledBorderSprite2>(node, Edge($"{material}Top"))
    );

    // The second front has no windows: barns, temples and caves are no dwellings.
    private static string FrontOf(StageLine piece) => piece.Get<int>("look") == 2 ? "House2" : "House";

    private static T Part<T>(Node node, T strip) where T : MeshBehaviour2
    {
        // Each strip gets a child node of its own, named after its type, and is handed back so
        // that the platform can be given it.
        node.Add(new Node(typeof(T).Name) { strip });
        return strip;
    }

    private HTiledBorderSprite Strip(string name) => new() { Body = _look[name], Border = _look[$"{name}Cap"], Is2x = true, Pivot = Pivot.Left };
    private HTiledBorderSprite2 Edge(string name) => new() { Body = _look[name], Border = _look[$"{name}Cap"], Pivot = Pivot.Left };
    private VTiledSegmentSprite Side(string name, bool flip) => new() { Sprite = _look[name], Pivot = Pivot.Top, Flip = flip };

    // A copy of the earth covers two tiles. Counted through the whole stage, so that it goes on from one piece to the next.
    private static bool IsOdd(float tile) => (int)MathF.Round(tile) % 2 != 0;

    // How much of a wall is to be seen beside the neighbours.
    private int SeenRowsOf(StageLine piece, bool isRight)
    {
        var own = AreaOf(piece, _left);
        // Begins with the whole wall, or with none at the end of the stage. For a piece from 0 to
        // 5, a neighbour with its top at 3 leaves 5 - 3 = 2 rows, and one as high or higher leaves
        // 0.
        var seen = IsAtEnd(own, isRight) ? 0 : own.Height;
        foreach (var box in OtherGround(piece).Where(box => IsBeside(own, box, isRight) && box.Bottom < own.Top && box.Top > own.Bottom))
            seen = Math.Min(seen, Math.Max(0, own.Top - box.Top));
        // Has to follow the ground, since water brings rows back: with its bottom at 2, the same
        // wall is seen for 5 - 2 + 1 = 4 rows instead of 2. It is never more than the height.
        foreach (var water in AreasOf(static piece => piece.Kind.Name == "water").Where(water => IsBeside(own, water, isRight) && water.Top > own.Bottom))
            seen = Math.Max(seen, Math.Min(own.Height, own.Top - water.Bottom + 1)); // it is drawn a tile into its floor
        // A row seen in part is drawn whole: 1.5 becomes 2.
        return (int)MathF.Ceiling(seen);
    }

    // The sky is below it.
    private bool Floats(StageLine piece)
    {
        var own = AreaOf(piece, _left);
        // A piece resting on the bottom of the stage does not float. Elsewhere one support is
        // enough, however narrow: it must share some width, reach up to the underside and go on
        // below it.
        return own.Bottom > Touching && !OtherGround(piece, orCurtain: true)
            .Any(box => box.Left < own.Right && box.Right > own.Left && box.Top > own.Bottom - Touching && box.Bottom < own.Bottom);
    }

    /// <summary>
    /// Compares only the facing edges; whether the two also meet in height is for the caller to
    /// ask.
    /// </summary>
    private static bool IsBeside(Bounds ground, Bounds box, bool isRight) =>
        Math.Abs(isRight ? box.Left - ground.Right : box.Right - ground.Left) < Touching;

    // The land goes on beyond the picture.
    private bool IsAtEnd(Bounds ground, bool isRight) => isRight ? ground.Right >= Width - Touching : ground.Left <= Touching;

    // Its underside goes on below a neighbour, or ends at a wall that does.
    private bool IsJoinedBelow(StageLine piece, bool isRight)
    {
        var own = AreaOf(piece, _left);
        // A neighbour that ends level with this piece counts as joined, since its bottom is below
        // the tolerance. One whose top merely meets the underside does not.
        return IsAtEnd(own, isRight)
            || OtherGround(piece).Any(box => IsBeside(own, box, isRight) && box.Top > own.Bottom + Touching && box.Bottom < own.Bottom + Touching);
    }

    // A wall that has vanished behind a neighbour comes out again where that one roofs a cave.
    private void LineCaves(StageLine piece, Node node, int seen, bool isRight)
    {
        var (own, rows) = (AreaOf(piece, _left), SizeOf(piece).Row);
        if (IsAtEnd(own, isRight)) return;
        var beside = OtherGround(piece).Where(box => IsBeside(own, box, isRight)).ToArray();
        // With a piece from 0 to 6 and neighbours from 4 to 6 and from 0 to 2, nothing is seen
        // from the top, but rows 2 and 3 are open and get a segment each. Max is needed because
        // seen is rounded up and rows are cut off: a height of 2.5 gives 3 and 2, and Range throws
        // on a negative count.
        TiledSegment[] caves = [.. Enumerable.Range(seen, Math.Max(rows - seen, 0)).Where(IsOpen).Select(static row => new TiledSegment(row, 1))];
        if (caves.Length == 0) return;
        var wall = Part<VTiledSegmentSprite>(node, Side("GroundSide", isRight));
        (wall.Row, wall.Segments, wall.Is2x, wall.IsOdd) = (rows, caves, true, IsOdd(piece.Numbers[1]));
        wall.Order = SortingOrders.PlatformBorder + piece.Get<int>("layer") * SortingOrders.PlatformLayerStep;
        // The node lies at the upper left corner, so only the right wall has to be moved.
        if (isRight) wall.Node.LocalPosition = new(own.Width * W, 0, 0);

        // Row 0 is the topmost and covers the tile from Top - 1 to Top. A neighbour closes a row
        // as soon as it reaches into it by more than the tolerance.
        bool IsOpen(int row) => !beside.Any(box => box.Top > own.Top - row - 1 + Touching && box.Bottom < own.Top - row - Touching);
    }

    // The columns on which other ground stands: no grass grows inside the earth, nor below a curtain that looks like it.
    private (int From, int To)[] CoveredOf(StageLine piece)
    {
        var own = AreaOf(piece, _left);
        // Columns count from the left edge of this piece: at 10, a box from 12 to 15 gives (2, 5).
        // They are not clipped, so one from 8 to 12 gives (-2, 2). They come sorted by their
        // beginning.
        return
        [
            .. OtherGround(piece, orCurtain: true)
                .Where(box => box.Bottom < own.Top + Touching && box.Top > own.Top + Touching && box.Left < own.Right && box.Right > own.Left)
                .Select(box => ((int)MathF.Round(box.Left - own.Left), (int)MathF.Round(box.Right - own.Left)))
                .Order(),
        ];
    }

    /// <summary>
    /// The piece itself is left out, or it would hide its own walls. Curtains count only on
    /// request: they cover grass and undersides, but no walls.
    /// </summary>
    private IEnumerable<Bounds> OtherGround(StageLine piece, bool orCurtain = false) =>
        AreasOf(other => other != piece && (other.Kind.Name == "ground" || orCurtain && IsCurtain(other)));

    private IEnumerable<Bounds> AreasOf(Func<StageLine, bool> isMeant)
    {
        // Pieces are numbered from the left of their area, so the widths before it are added up.
        // After an area 30 wide, a piece at 5 lies at 35, and neighbours are found across the
        // border of two areas.
        var start = 0f;
        foreach (var area in _file.Areas)
        {
            foreach (var piece in area.Inside.Where(isMeant)) yield return AreaOf(piece, start);
            start += area.Numbers[0];
        }
    }

    private static bool IsCurtain(StageLine piece) => piece.Kind.Name == "scenery" && piece.Get<bool>("over");

    private static Bounds AreaOf(StageLine piece, float start)
    {
        // The second number is the top, and the height goes down from it: 4, 3, 5, 2 with a start
        // of 30 reaches from 34 to 39 across and from 1 to 3 in height.
        var (x, top) = (start + piece.Numbers[0], piece.Numbers[1]);
        return new(x, top - SizeAt(piece.Numbers, 3), x + SizeAt(piece.Numbers, 2), top);
    }
}
