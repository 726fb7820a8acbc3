/*
 * Builds triggers, checkpoints, signs, props, ropes, bushes, nests, worms and enemy spawners, and
 * turns a line's options into components that move, hide, blink or trigger. Make calls the piece
 * builders and gets nodes in stage coordinates; AddWave calls Spawner directly, and its nodes
 * count from the area instead. Behaviours, which the hazards use too, reads the node's position
 * for its boxes, so the node must be placed first. Areas and waves are looked up by name in tables
 * that Build fills before it adds the first area.
 */
using System.Globalization;
using System.Numerics;

namespace WildFive;

// The hero, enemies, signs, and what pieces can do besides.
public sealed partial class StageBuilder
{
    private Node Trigger(StageLine piece)
    {
        var node = At(piece);
        // Must come before the box is measured: laying out the items moves the node by half a tile
        // and more, and BoxOf takes the moved position off again. In the other order the zone
        // would shift along with the node.
        if (piece.Get<TriggerType>("type") == TriggerType.SecretItem) AddHidden(piece, node);
        node.Add(new PlayerTrigger { TriggerType = piece.Get<TriggerType>("type"), Box = BoxOf(piece.Numbers, node.LocalPosition) });
        return node;
    }

    private Node Post(StageLine piece) =>
        With(At(piece, new ContactBox(W, 15 * H, 0, 7.5f * H), new Checkpoint()), "Rig", // no way leads over it
            new RigView(Art.CheckpointPost) { Order = 14 }, new ClipPlayer(controller: Checkpoint.States));

    private Node Sign(StageLine piece)
    {
        var sign = Turned(piece, At(piece, new SpriteView(_look["Sign"]) { Order = 14 }));
        sign.Name = "RoadSign"; // by which its area lets it appear
        return WithBehaviours(piece, sign);
    }

    // In the ice hall the water rises over them.
    private Node Prop(StageLine piece) => Turned(piece, At(piece, new SpriteView(_look[piece.Get<PropLook>("look").ToString()])
    {
        Order = _iceHall == null ? 14 : SortingOrders.PlatformTop,
    }));

    private Node Rope(StageLine piece)
    {
        var (width, height) = (SizeAt(piece.Numbers, 2), SizeAt(piece.Numbers, 3));
        var length = new Vector2(width, height).Length(); // tiles
        // The thread is drawn in whole tiles and then squeezed to fit. Sizes 2 and 2 give a length
        // of 2.83, so 3 tiles scaled by 0.94. Width and height must not both be 0, or the scale
        // would divide by zero.
        var count = (int)MathF.Ceiling(length);
        var rope = new Node("Rope", at: Place(piece.Numbers[0] + width, piece.Numbers[1]))
        {
            new VTiledSprite { Body = Art.WormThread, Pivot = Pivot.Top, Count = count, Order = SortingOrders.Platform - 1 },
        };
        // The node is the upper right corner, and the turn swings the lower end to the left. Width
        // 3 and height 4 give about -37 degrees, which ends 3 tiles to the left and 4 below.
        rope.Angle = -float.RadiansToDegrees(MathF.Atan2(width, height)); // it hangs down from its upper end
        rope.Scale = new(1, length / count);
        return rope;
    }

    private Node Bush(StageLine piece)
    {
        // The column in the area decides, cut to a whole number: 4 and 4.5 give Bush1, 5 gives
        // Bush2. Moving a bush by one tile therefore changes its picture.
        var picture = _look[(int)piece.Numbers[0] % 2 == 0 ? "Bush1" : "Bush2"];
        var view = new SpriteView(picture) { SortLayer = SortLayers.Character, Order = OverCharacters + piece.Get<int>("layer") };
        var box = new ContactBox(0, 0); // by which a special skill finds it
        // The box is empty until it takes its measure from the picture, so the view has to exist
        // first.
        box.Fit(view);
        var bush = At(piece, view, box, new OverlapCharacter());
        bush.Layer = LayerMasks.LayerIgnoreAll;
        return WithBehaviours(piece, bush);
    }

    private Node Nest(StageLine piece) => Turned(piece, Copy(piece, Templates.Nest));

    private Node BombWorm(StageLine piece)
    {
        var worm = Copy(piece, Templates.BombWorm);
        // The template must hold a Worm, otherwise this fails on null.
        worm.Get<Worm>()!.Place(piece);
        return worm;
    }

    private Node Copy(StageLine piece, Template template)
    {
        var node = template.Copy(null);
        // Replaces whatever position the template had with the piece's own, in stage coordinates
        // as At does.
        node.LocalPosition = Place(piece.Numbers[0], piece.Numbers[1]);
        return node;
    }

    private static Node Turned(StageLine piece, Node node)
    {
        // Sets the scale outright, so one given to the node earlier is lost. The minus mirrors the
        // children too.
        node.Scale = new(piece.Get<bool>("left") ? -1 : 1, 1);
        return node;
    }

    /// <summary>
    /// Leaves out _left, unlike At: the node goes under its wave inside the area's node and never
    /// through Add, which would take the area's start off again. In an area that starts at tile 30,
    /// an enemy at 5 gets 5 * W here and stands at 35 * W. The kind's word must be a name in
    /// EnemyType, in upper or lower case, or parsing throws.
    /// </summary>
    private Node Spawner(StageLine piece) => new($"Spawner of {piece.Kind.Name}", at: new(piece.Numbers[0] * W, piece.Numbers[1] * H, 0))
    {
        new EnemySpawner(Enum.Parse<EnemyType>(piece.Kind.Name, ignoreCase: true))
        {
            EnemyLevel = piece.Get<int>("level"), DifficultType = piece.Get<DifficultType>("difficulty"), DelayTime = piece.Get<float>("delay"),
            AppearType = piece.Get<EnemyAppearType>("appear"), Line = piece,
            Item = ItemsOf(piece, "item", static (ItemType type, int level, int count) => new EnemyItem(type, level, count)).FirstOrDefault(EnemyItem.Default),
        },
    };

    private Node WithBehaviours(StageLine piece, Node node)
    {
        foreach (var part in Behaviours(piece, node)) node.Add(part);
        return node;
    }

    // Movers, hiders, blinkers and triggers, as far as the line has them.
    private IEnumerable<Component> Behaviours(StageLine piece, Node node)
    {
        if (piece.Get<MoveType>("move") != MoveType.None) yield return MoveOf(piece, node);
        if (piece.Get<bool>("lift")) yield return LiftOf(piece);
        if (piece.Get<bool>("carried")) yield return new PassiveMove();
        if (piece.Get<bool>("catches")) yield return new EntityCatcher();
        if (piece.Get<ActiveType>("hidden") is var hidden && hidden != ActiveType.None)
            yield return new DeactiveScript(new(hidden, piece.Get<float>("hidden.delay"), BoxOf(piece.Get<string>("hidden.box"), node)));
        if (piece.Get<float>("away") > 0) yield return new Deactive(piece.Get<float>("away"));
        if (piece.Get<bool>("asleep")) yield return new AutoDeactive();
        if (piece.Get<bool>("blink")) yield return BlinkOf(piece);
        if (piece.Get<string>("on") is { Length: > 0 } on) yield return EventOf(piece, Enum.Parse<MapTriggerType>(on));
        // An unknown area name throws here, whereas EventOf lets one pass as null.
        if (piece.Get<string>("until") is { Length: > 0 } until) yield return new AreaListener(piece.Get<bool>("until.hide")) { Area = _areas[until] };
    }

    /// <summary>
    /// Speed and distances are written in tiles and multiplied by W whatever the angle, so upward
    /// moves are measured in tile widths as well. Without "move.box" the box is one tile around the
    /// node.
    /// </summary>
    private MoveScript MoveOf(StageLine piece, Node node) => new()
    {
        MoveType = piece.Get<MoveType>("move"),
        Speed = piece.Get<float>("move.speed") * W,
        Angle = piece.Get<float>("move.angle"),
        Distance1 = piece.Get<float>("move.back") * W,
        Distance2 = piece.Get<float>("move.ahead") * W,
        Count = piece.Get<int>("move.count"),
        IsLeftDown = piece.Get<bool>("move.backFirst"),
        IsSnap = piece.Get<bool>("move.snap"),
        ActiveType = piece.Get<MoveActiveType>("move.start"),
        Delay = piece.Get<float>("move.delay"),
        Box = BoxOf(piece.Get<string>("move.box"), node),
        IsLockControl = piece.Get<bool>("move.lock"),
    };

    private static PingPongMove LiftOf(StageLine piece) => new()
    {
        Angle = piece.Get<float>("lift.angle"),
        Length = piece.Get<float>("lift.length") * W,
        Speed = piece.Get<float>("lift.speed") * W,
        AutoBackward = piece.Get<bool>("lift.return"),
    };

    private static BlinkScript BlinkOf(StageLine piece) => new()
    {
        DelayTime = piece.Get<float>("blink.delay"),
        ShowTime = piece.Get<float>("blink.show"),
        BlinkTime = piece.Get<float>("blink.warn"),
        HideTime = piece.Get<float>("blink.hide"),
    };

    /// <summary>
    /// "on.of" may name an area or a wave, so both tables are asked, and the one without that name
    /// gives null.
    /// </summary>
    private MapTrigger EventOf(StageLine piece, MapTriggerType on) => new()
    {
        TriggerType = on,
        ActionType = piece.Get<TriggerActionType>("on.do"),
        DelayTime = piece.Get<float>("on.delay"),
        Area = _areas.GetValueOrDefault(piece.Get<string>("on.of")),
        Wave = _waves.GetValueOrDefault(piece.Get<string>("on.of")),
    };

    // "12 5 3 2": left, top, width and height in the area; nothing is the piece's own tile.
    private Box BoxOf(string text, Node node) => text == "" ? new() { Size = new(W, H) }
        : BoxOf(NumbersOf(text), node.LocalPosition);

    /// <summary>
    /// Numbers must be parted by exactly one space, since an empty piece between two spaces does
    /// not parse. The invariant culture reads "0.5" alike on every machine.
    /// </summary>
    private static float[] NumbersOf(string text) =>
        [.. text.Split(' ').Select(static number => float.Parse(number, NumberStyles.Float, CultureInfo.InvariantCulture))];
}
