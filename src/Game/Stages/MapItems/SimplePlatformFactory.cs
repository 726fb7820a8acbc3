/*
 * Keeps the sprites of beams and posts in two separate tables, read by index through GetHData and
 * GetVData. The same number means different things in the two: 0 is the beam in one and the pole
 * in the other.
 */
namespace WildFive;

/// <summary>A beam.</summary>
/// <param name="BottomPadding">Free room below its picture, in world units.</param>
public sealed record HPlatformData(Sprite Body, Sprite Border, float BottomPadding = 0, bool OverCharacter = false);

/// <summary>A post.</summary>
public sealed record VPlatformData(Sprite Body, Sprite Top, Sprite Bottom);

/// <summary>Beams and posts, for authors.</summary>
public static class SimplePlatformFactory
{
    /// <summary>
    /// No entry sets BottomPadding or OverCharacter, so all have 0 and false.
    /// </summary>
    private static readonly HPlatformData[] HorizontalPlatforms =
    [
        new(Art.Beam, Art.BeamCap), new(Art.Oneway, Art.OnewayCap), new(Art.DesertOneway, Art.DesertOnewayCap), new(Art.HeightsOneway, Art.HeightsOnewayCap),
        new(Art.SwampOneway, Art.SwampOnewayCap), new(Art.IceOneway, Art.IceOnewayCap),
    ];

    private static readonly VPlatformData[] VerticalPlatforms = [new(Art.Pole, Art.PoleTop, Art.PoleBottom)];

    public static HPlatformData? GetHData(int index) => HorizontalPlatforms.HardGet(index);
    public static VPlatformData? GetVData(int index) => VerticalPlatforms.HardGet(index);
}
