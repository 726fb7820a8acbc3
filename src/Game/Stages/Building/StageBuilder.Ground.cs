namespace WildFive;

// Everything that can be stood on.
public sealed partial class StageBuilder
{
    private const float Touching = 0.01f; // tiles

    private Node Ground(StageLine piece)
    {
        var (left, top) = (piece.Numbers[0], piece.Numbers[1]);
        var (column, row) = ((int)SizeAt(piece.Numbers, 2), (int)SizeAt(piece.Numbers, 3));
        var node = new Node(piece.Kind.Name, layer: Engine.Layers.Platform, at: Place(left, top));
        var box = new ContactBox(column * W, H / 4, column * W / 2, -H / 8); // most kinds measure it themselves
        node.Add(box);
        var platform = MakePlatform(piece, node, column, row);
        if (platform is TiledBehaviour tiled) (tiled.Column, tiled.Row, tiled.Layer) = (column, row, piece.Kind.ContainsKey("layer") ? piece.Get<int>("layer") : 0);
        node.Add(platform);
        return WithBehaviours(piece, node);
    }

    private Component MakePlatform(StageLine piece, Node node, int column, int row)
    {
        var over = piece.Kind.ContainsKey("over") && piece.Get<bool>("over");
        switch (piece.Kind.Name)
        {
            case "ground":
                var edges = EdgesOf(piece);
                return new HardPlatform(Part<TiledSprite2>(node, new() { Sprite = _look["GroundBody"], Is2x = true }), Part<IITiledBorder2>(node, new() { Sprite = _look["GroundSide"], Is2x = true }),
                    Part<HTiledBorderSprite>(node, Strip("GroundUnder")), Part<PlaneSprite>(node, new() { Body = _look["GroundTop"], Border = _look["GroundTopCap"] }))
                {
                    OverCharacter = over, BorderRow1 = edges.Left, BorderRow2 = edges.Right, HasBottom = edges.Floats || piece.Get<bool>("bottom"),
                    TopLeft = edges.Left > 0 && piece.Get<bool>("caps"), TopRight = edges.Right > 0 && piece.Get<bool>("caps"),
                    IsColumnOdd = IsOdd(_left + piece.Numbers[0]), IsRowOdd = IsOdd(piece.Numbers[1]),
                };
            case "plank":
                return new OnewayPlatform(top: Part<HTiledBorderSprite>(node, Strip("Oneway"))) { OverCharacter = over };
            case "house":
                var front = FrontOf(piece);
                return new House(Part<TiledSprite2>(node, new() { Sprite = _look[$"{front}Body"], Is2x = true }), Part<IITiledBorder2>(node, new() { Sprite = _look[$"{front}Side"], Is2x = true }),
                    Part<HTiledBorderSprite>(node, Strip($"{front}Under")), Part<HTiledBorderSprite>(node, Strip($"{front}Top")))
                {
                    OverCharacter = over, HasBottom = piece.Get<bool>("bottom"), BottomLeft = piece.Get<bool>("caps"), BottomRight = piece.Get<bool>("caps"),
                };
            case "block" or "scenery" or "tower":
                var block = MakeBlock(piece, node, over);
                (block.Is2x, block.HasTop, block.HasBottom) = (true, piece.Get<bool>("top"), piece.Get<bool>("bottom"));
                block.TopLeft = block.TopRight = block.BottomLeft = block.BottomRight = piece.Get<bool>("caps");
                return block;
            case "beam":
                return new HPlatform(Part<HTiledBorderSprite2>(node, new() { Body = Art.Beam, Border = Art.BeamCap, Pivot = Pivot.Left })) { IsOneway = true, OverCharacter = over, LayerEnabled = piece.Get<bool>("layered") };
            case "pole":
                return new VPlatform(Part<VTiledBorderSprite2>(node, new() { Body = Art.Pole, Top = Art.PoleTop, Bottom = Art.PoleBottom, Pivot = Pivot.Top })) { IsOneway = true, OverCharacter = over };
            case "ledge":
                node.Tag = Constants.Platform;
                node.Add(new CollidableObject(CollisionSide.Top));
                Part<HTiledBorderSprite2>(node, new() { Body = Art.Beam, Border = Art.BeamCap, Pivot = Pivot.Left, Count = column });
                return new HTiledBehaviourMesh();
            case "trampoline":
                var rig = new RigView(Art.Trampoline1);
                node.Add(new Node("Rig") { rig, new ClipPlayer() });
                return new ElasticPlatform(rig);
            case "crumble":
                node.Add(new Node("Rig") { new RigView(Art.Crumble) { Order = SortingOrders.PlatformTop }, new ClipPlayer() });
                return new BreakPlatform();
            case "wood":
                node.Add(new Node("Picture") { new SpriteView(Art.Raft) { Order = SortingOrders.PlatformTop } });
                return new WoodenPlatform { BreakEffect = EffectFactory.WoodBreak };
            case "slab":
                node.Add(new Node("Picture") { new SpriteView(Art.Slab) { Size = new(column * W, row * H), Fill = Fill.Sliced, Order = SortingOrders.PlatformTop } });
                return new NineSlicesPlatform { Column = column, Row = row, Type = piece.Get<bool>("oneway") ? PlatformBehaviour.PlatformType.OnewayPlatform : PlatformBehaviour.PlatformType.Platform };
            default: // a wall that nobody sees
                node.Get<ContactBox>()!.Set(column * W, row * H, column * W / 2, -row * H / 2);
                return new CollidableObject(Enum.Parse<CollisionSide>(piece.Get<string>("sides")));
        }
    }

    private BlockPlatform MakeBlock(StageLine piece, Node node, bool over)
    {
        var (kind, oneway) = (piece.Kind.Name, piece.Get<bool>("oneway"));
        var material = kind == "tower" ? FrontOf(piece) : "Ground";
        var body = Part<TiledSprite2>(node, new() { Sprite = _look[$"{material}Body"], Pivot = Pivot.TopLeft });
        var (left, right) = (Part<VTiledSegmentSprite>(node, Wall($"{material}Side", false)), Part<VTiledSegmentSprite>(node, Wall($"{material}Side", true)));
        var (bottom, top) = (Part<HTiledBorderSprite2>(node, Edge($"{material}Under")), Part<HTiledBorderSprite2>(node, Edge($"{material}Top")));
        return kind switch
        {
            "scenery" => new Platform2(body, left, right, bottom, top) { IsOneway = oneway, OverCharacter = over, HasFloor = piece.Get<bool>("floor") },
            "tower" => new House2(body, left, right, bottom, top) { IsOneway = oneway, OverCharacter = over },
            _ => new(body, left, right, bottom, top) { IsOneway = oneway, OverCharacter = over },
        };
    }

    // The second front has no windows: barns, temples and caves are no dwellings.
    private static string FrontOf(StageLine piece) => piece.Get<int>("look") == 2 ? "House2" : "House";

    private static T Part<T>(Node node, T strip) where T : MeshBehaviour2
    {
        node.Add(new Node(typeof(T).Name) { strip });
        return strip;
    }

    private HTiledBorderSprite Strip(string name) => new() { Body = _look[name], Border = _look[$"{name}Cap"], Is2x = true, Pivot = Pivot.Left };
    private HTiledBorderSprite2 Edge(string name) => new() { Body = _look[name], Border = _look[$"{name}Cap"], Pivot = Pivot.Left };
    private VTiledSegmentSprite Wall(string name, bool flip) => new() { Sprite = _look[name], Pivot = Pivot.Top, Flip = flip };

    // A copy of the earth covers two tiles. Counted through the whole stage, so that it goes on from one piece to the next.
    private static bool IsOdd(float tile) => (int)MathF.Round(tile) % 2 != 0;

    // How many rows of each wall are to be seen beside the neighbours, and whether the sky is below it.
    private (int Left, int Right, bool Floats) EdgesOf(StageLine piece)
    {
        var own = AreaOf(piece, _left);
        var (left, right, floats) = (own.Height, own.Height, own.Bottom > Touching);
        var start = 0f;
        foreach (var area in _file.Areas)
        {
            foreach (var other in area.Inside)
            {
                if (other == piece || other.Kind.Name != "ground") continue;
                var box = AreaOf(other, start);
                if (box.Bottom < own.Top && box.Top > own.Bottom)
                {
                    var free = Math.Max(0, own.Top - box.Top);
                    if (Math.Abs(box.Right - own.Left) < Touching) left = Math.Min(left, free);
                    if (Math.Abs(box.Left - own.Right) < Touching) right = Math.Min(right, free);
                }
                if (box.Left < own.Right && box.Right > own.Left && box.Top > own.Bottom - Touching && box.Bottom < own.Bottom) floats = false;
            }
            start += area.Numbers[0];
        }
        return ((int)MathF.Ceiling(left), (int)MathF.Ceiling(right), floats);
    }

    private static Bounds AreaOf(StageLine piece, float start)
    {
        var (x, top) = (start + piece.Numbers[0], piece.Numbers[1]);
        return new(x, top - SizeAt(piece.Numbers, 3), x + SizeAt(piece.Numbers, 2), top);
    }
}
