using System.Numerics;

namespace WildFive;

/// <summary>Keeps what an author moves on the grid of tiles.</summary>
public static class MapHelper
{
    private const float Eps = 0.001f; // tiles; what lies this close before a line has reached it

    public static readonly Vector3 OriginPosition = Vector3.Zero;

    /// <summary>To the tile in which the node lies, with the named point of it on the node.</summary>
    public static void Snap(Node node, Pivot pivot) => node.Position = Snapped(node, pivot);

    public static void Snap(TiledBehaviour? behaviour)
    {
        if (behaviour.Exists()) Snap(behaviour.Node, Pivot.TopLeft);
    }

    /// <summary>How far the upper left corner of its tile is away.</summary>
    public static void GetSnapOffset(Node node, out float deltaX, out float deltaY)
    {
        var way = Snapped(node, Pivot.TopLeft) - node.Position;
        (deltaX, deltaY) = (way.X, way.Y);
    }

    public static void ShiftLeft(Node node) => node.TranslateX(-Configs.TileWidth);
    public static void ShiftRight(Node node) => node.TranslateX(Configs.TileWidth);
    public static void ShiftUp(Node node) => node.TranslateY(Configs.TileHeight);
    public static void ShiftDown(Node node) => node.TranslateY(-Configs.TileHeight);

    // What stands on a line belongs to the tile below it.
    private static Vector3 Snapped(Node node, Pivot pivot)
    {
        var place = node.Position - OriginPosition;
        var column = MathF.Floor(place.X / Configs.TileWidth + Eps);
        var row = MathF.Floor((place.Y - Eps) / Configs.TileHeight + Eps);
        var (x, y) = (PivotHelper.GetAnchorX(pivot) + column, PivotHelper.GetAnchorY(pivot) + row);
        return OriginPosition + new Vector3(Configs.TileWidth * x, Configs.TileHeight * y, place.Z);
    }
}
