namespace WildFive;

/// <summary>How a kind of ground is drawn: earth, walls, and its lower and upper edge, each with its end.</summary>
public sealed record PlatformData(string Name, Sprite Body, Sprite Border, SpritePair Bottom, SpritePair Top);

/// <summary>The ground of each zone, for authors.</summary>
public static class PlatformFactory
{
    private static readonly PlatformData[] Platforms =
    [
        new("Meadow", Art.GroundBody, Art.GroundSide,
            new(Art.GroundUnder, Art.GroundUnderCap), new(Art.GroundTop, Art.GroundTopCap)),
        new("Desert", Art.DesertGroundBody, Art.DesertGroundSide,
            new(Art.DesertGroundUnder, Art.DesertGroundUnderCap), new(Art.DesertGroundTop, Art.DesertGroundTopCap)),
        new("Heights", Art.HeightsGroundBody, Art.HeightsGroundSide,
            new(Art.HeightsGroundUnder, Art.HeightsGroundUnderCap), new(Art.HeightsGroundTop, Art.HeightsGroundTopCap)),
        new("Swamp", Art.SwampGroundBody, Art.SwampGroundSide,
            new(Art.SwampGroundUnder, Art.SwampGroundUnderCap), new(Art.SwampGroundTop, Art.SwampGroundTopCap)),
        new("Ice", Art.IceGroundBody, Art.IceGroundSide,
            new(Art.IceGroundUnder, Art.IceGroundUnderCap), new(Art.IceGroundTop, Art.IceGroundTopCap)),
    ];

    public static PlatformData? GetData(int index) => Platforms.HardGet(index);
}
