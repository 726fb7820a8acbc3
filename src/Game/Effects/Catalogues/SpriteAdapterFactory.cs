namespace WildFive;

/// <summary>Bodies and caps that go together.</summary>
public static class SpriteAdapterFactory
{
    private static readonly DoubleSprite[] HTiledBorderSprites =
        [new(Art.Spikes1, Art.Spikes1Cap), new(Art.Spikes2, Art.Spikes2Cap), new(Art.Spikes3, Art.Spikes3Cap), new(Art.Oneway, Art.OnewayCap),
            new(Art.Beam, Art.BeamCap)];

    public static DoubleSprite? GetHTiledBorderSprite(int index) => HTiledBorderSprites.HardGet(index);
}

/// <summary>Gives the strip of its node a pair of sprites from the catalogue.</summary>
public sealed class HTiledBorderSpriteAdapter(int spriteType) : Component
{
    protected override void Created()
    {
        if (Node.Get<HTiledBorderSprite2>() is { } strip && SpriteAdapterFactory.GetHTiledBorderSprite(spriteType) is { } pair)
            (strip.Body, strip.Border) = (pair.Sprite1, pair.Sprite2);
        Remove();
    }
}
