/*
 * Spins a coin by changing the node's width and, when a player touches it, swaps it for a ring and
 * flying paws with a sound.
 */
namespace WildFive;

/// <summary>Turns, and is gone at a touch.</summary>
public sealed class MeadowCoin : Component
{
    private const float FrameTime = 0.09f; // s
    private static readonly float[] Widths = [1, 0.71f, 0.12f, -0.71f, -1, -0.71f, -0.12f, 0.71f];

    private static readonly Spray Ring = new(Art.FxRing)
    {
        Bursts = [new(1)], Life = 0.35f, Size = 0.9f, Colour = Colour.Of("#F7C844"),
        SizeOverLife = Curve.Straight((0, 0.25f), (0.25f, 0.7f), (0.6f, 0.94f), (1, 1)), ColourOverLife = new([], new(0, 1), new(0.4f, 1), new(1, 0)),
    };

    private static readonly Spray Paws = new(Art.FxPaw)
    {
        Bursts = [new(4)], Life = (0.34f, 0.45f), Size = (0.26f, 0.36f), Speed = (1.4f, 2.2f), Colour = Colour.Of("#F7C844"),
        Start = (0, 0.2f), Fan = 360, Brake = 2, Pull = 4, SizeOverLife = Curve.Straight((0, 0.4f), (0.2f, 1), (0.5f, 0.9f), (1, 0)),
    };

    /// <summary>
    /// Takes the frame from the shared clock, so coins turn in step, once in 8 * 0.09 = 0.72 s. At
    /// 0.4 s the index is 4 and the width -1, the picture mirrored.
    /// </summary>
    protected override void Frame() => Node.Scale = new(Widths[(int)(Clock.Now / FrameTime) % Widths.Length], 1);

    protected override void Touched(ContactBox other)
    {
        if (!other.IsPlayer()) return;
        // A node of its own without a parent, so it outlives the coin; its 0.5 s are longer than
        // the longest paw life of 0.45 s.
        var glow = new Node("Collected", at: Node.Position) { new Emitter(Ring) { Order = 26 }, new Node { new Emitter(Paws) { Order = 27 } } };
        glow.Attach(null);
        glow.After(0.5f, glow.Destroy);
        SoundManager.PlaySound(SoundID.CoinCollect);
        Node.Destroy();
    }
}
