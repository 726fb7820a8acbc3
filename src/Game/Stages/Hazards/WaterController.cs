using System.Numerics;

namespace WildFive;

/// <summary>A pool: a body under two surfaces that drift against each other, with bubbles, and in deep water with swells.</summary>
public sealed class WaterController(SpriteView body, HAnimatedSprite left, HAnimatedSprite right) : Component
{
    private const float ShadedDepth = 8 * Configs.TileHeight; // further down it stays dark, or a deep one would look flat in any one picture
    private const float SwellStep = 2 * Configs.TileHeight, SwellSpeed = 0.4f;

    private readonly List<HAnimatedSprite> _swells = [];

    public SpriteView Body => body;
    public Colour BubbleColor { get; init; } = Colour.White;
    public Colour SplashColor { get; init; } = Colour.White;
    public Colour DeepColor { get; init; } = Colour.White; // the lowest of the body's drawing
    public float LeftSpeed { get; init; } = -1; // units per second
    public float RightSpeed { get; init; } = 1;
    public float SplashOffsetY { get; init; }

    public string SortingLayerID => body.SortLayer;
    public int MinSortingOrder => body.Order;

    /// <param name="color">White leaves the water as it was drawn.</param>
    public void Construct(float width, float height, int sortingOrder, Colour color)
    {
        left.Width = right.Width = width;
        foreach (var view in new View[] { body, left, right }) view.Order += sortingOrder;
        Fill(width, height, DeepColor * color); // from below the surfaces, and so a tile into the floor: its grass would show
        var bubbles = EffectFactory.WaterBubble.Copy(Node);
        bubbles.LocalPosition = new(width / 2, -height, 0);
        var emitter = bubbles.Below<Emitter>()!;
        var rate = emitter.Spray.Rate * MathF.Round(width / Configs.TileWidth);
        emitter.Spray = emitter.Spray with
        {
            Rate = rate,
            Most = (int)MathF.Ceiling(rate * emitter.Spray.Life.To),
            Area = new(width, 0.2f),
            Speed = (0.3f * height, 0.6f * height),
            Colour = BubbleColor * color,
        };
        (emitter.SortLayer, emitter.Order) = (right.SortLayer, right.Order + 1);
        if (color == Colour.White) return;
        left.Color = right.Color = color;
        body.Tint *= color;
    }

    public void Splash(Vector3 position)
    {
        SoundManager.PlaySound(SoundID.WaterSplash);
        var splash = EffectFactory.WaterSplash.Create(Node, position + new Vector3(0, SplashOffsetY, 0));
        foreach (var emitter in splash.AllBelow<Emitter>()) emitter.SetStartColor(SplashColor);
        foreach (var rig in splash.AllBelow<RigView>())
        {
            rig.Tint = SplashColor;
            (rig.SortLayer, rig.Order) = (body.SortLayer, body.Order - 1); // it rises out of the water
        }
    }

    protected override void Frame()
    {
        left.Offset += LeftSpeed * Clock.Delta;
        right.Offset += RightSpeed * Clock.Delta;
        for (var i = 0; i < _swells.Count; i++) _swells[i].Offset += (i % 2 == 0 ? SwellSpeed : -SwellSpeed) * Clock.Delta;
    }

    private void Fill(float width, float depth, Colour deep)
    {
        var shaded = Math.Min(depth, ShadedDepth);
        body.Size = new(width, shaded);
        if (depth > shaded)
        {
            var dark = new SpriteView(Art.Pixel) { Size = new(width, depth - shaded), Tint = deep, Order = body.Order };
            body.Node.Add(new Node("Dark", at: new(width / 2, -(shaded + depth) / 2, 0)) { dark });
        }
        for (var y = SwellStep / 2; y + Art.WaterSwell.Size.Y <= shaded; y += SwellStep)
        {
            var swell = new HAnimatedSprite { Sprite = Art.WaterSwell, Width = width, Pivot = Pivot.TopLeft, Order = body.Order + 1, Color = deep };
            body.Node.Add(new Node("Swell", at: new(0, -y, 0)) { swell });
            _swells.Add(swell);
        }
    }
}

/// <summary>A column of water that can be stood on.</summary>
public sealed class WaterPillar(Node top, VAnimatedSprite body) : Component, ICollidable
{
    public float TopOffset { get; init; } = 0.4f;
    public float Speed { get; init; } = 10; // units per second

    public CollisionSide CollisionSide => CollisionSide.All;

    public void SetHeight(float height)
    {
        body.Height = height;
        top.SetLocalPositionY(TopOffset + height);
        var box = Node.Get<ContactBox>()!;
        box.Set(box.Size.X, height, box.Offset.X, height / 2);
    }

    protected override void Frame() => body.Offset += Speed * Clock.Delta;
}
