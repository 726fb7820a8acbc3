using System.Numerics;

namespace WildFive;

/// <summary>A pool: a body under two surfaces that drift against each other, with bubbles.</summary>
public sealed class WaterController(SpriteView body, HAnimatedSprite left, HAnimatedSprite right) : Component
{
    public SpriteView Body => body;
    public Colour BubbleColor { get; init; } = Colour.White;
    public Colour SplashColor { get; init; } = Colour.White;
    public float LeftSpeed { get; init; } = -1; // units per second
    public float RightSpeed { get; init; } = 1;
    public float SplashOffsetY { get; init; }

    public string SortingLayerID => body.SortLayer;
    public int MinSortingOrder => body.Order;

    /// <param name="color">White leaves the water as it was drawn.</param>
    public void Construct(float width, float height, int sortingOrder, Colour color)
    {
        left.Width = right.Width = width;
        body.Size = new(width, height - Configs.TileHeight);
        foreach (var view in new View[] { body, left, right }) view.Order += sortingOrder;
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
        foreach (var rig in splash.AllBelow<RigView>()) rig.Tint = SplashColor;
    }

    protected override void Frame()
    {
        left.Offset += LeftSpeed * Clock.Delta;
        right.Offset += RightSpeed * Clock.Delta;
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
