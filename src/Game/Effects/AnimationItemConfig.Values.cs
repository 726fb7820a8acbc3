/*
 * Supplies the pictures for coins and gems, and leaves all timings at the defaults of the record.
 */
namespace WildFive;

public sealed partial record AnimationItemConfig : IPackaged<AnimationItemConfig>
{
    public static string Folder => "Configs";

    public static AnimationItemConfig Values => new()
    {
        CoinLv1s = Turn(Art.Coin1, Art.Coin1Turned, Art.Coin1Edge), CoinLv2s = Turn(Art.Coin2, Art.Coin2Turned, Art.Coin2Edge),
        CoinLv3s = Turn(Art.Coin3, Art.Coin3Turned, Art.Coin3Edge), Gems = Turn(Art.Gem, Art.GemTurned, Art.GemEdge),
    };

    /// <summary>
    /// Eight pictures from three: the turned one serves on both sides of the edge.
    /// </summary>
    private static Sprite[] Turn(Sprite front, Sprite turned, Sprite edge) => [front, turned, edge, turned, front, turned, edge, turned];
}
