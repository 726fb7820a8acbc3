using System.Numerics;

namespace WildFive;

/// <summary>
/// The light behind what is celebrated: rays that turn, and a shine in their middle. More than nine rays would flicker too often to be safe for everybody.
/// </summary>
public static class Glow
{
    /// <summary>Strong colours: a pale one laid thinly over blue looks like dirt.</summary>
    public readonly record struct Light(Colour Rays, Colour Shine);

    public static readonly Light Win = new(Colour.Of("#A79BFF") with { A = 0.8f }, Colour.Of("#FFD257")),
        Gold = new(Colour.Of("#FFDF7A") with { A = 0.85f }, Colour.Of("#FFD257")),
        NewHero = new(Colour.Of("#FFF6D0") with { A = 0.6f }, Colour.Of("#FFD257")), // on cloth of any colour
        Revive = new(Colour.Of("#FF9D8C") with { A = 0.38f }, Colour.Of("#F58A7C")),
        LevelUp = new(Colour.Of("#E6F0FF") with { A = 0.5f }, Colour.Of("#D5E6FF") with { A = 0.8f });

    private const float ShineSize = 0.45f; // of the rays' length

    /// <param name="place">Of its middle, from that of its parent.</param>
    /// <param name="size">From one end of the rays to the other.</param>
    /// <param name="speed">Degrees a second; 0 when somebody else turns it.</param>
    public static Widget Of(string name, Vector2 place, float size, Light light, float speed = 0)
    {
        var glow = new Widget(name, Anchor.Centre, place, new(size, size))
        {
            Kit.Shown(Art.FxRays),
            Shine("Shine", default, size * ShineSize, light.Shine),
        };
        Paint(glow, light);
        if (speed != 0) glow.Add(new Turning(speed));
        return glow;
    }

    /// <summary>Without rays, behind something small.</summary>
    public static Widget Shine(string name, Vector2 place, float size, Colour colour) => new(name, Anchor.Centre, place, new(size, size))
    {
        new Image(Art.FxGlow) { Tint = colour, TakesHits = false },
    };

    public static void Paint(Node glow, Light light) =>
        (glow.Get<Image>()!.Tint, glow.Child("Shine")!.Get<Image>()!.Tint) = (light.Rays, light.Shine);
}

/// <summary>Turns by itself, for good.</summary>
/// <param name="speed">Degrees a second.</param>
public sealed class Turning(float speed) : Component
{
    protected override void Frame() => Node.LocalAngle += speed * Clock.RealDelta;
}
