/*
 * Lets the moving actions treat world and local positions, and single coordinates, through one set
 * of extension methods.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Places as actions see them: in the world or relative to the parent, whole or one coordinate.</summary>
internal static class NodePlaces
{
    public static Vector3 GetPlace(this Node node, bool isLocal) => isLocal ? node.LocalPosition : node.Position;

    public static void SetPlace(this Node node, bool isLocal, Vector3 place)
    {
        if (isLocal) node.LocalPosition = place;
        else node.Position = place;
    }

    /// <summary>
    /// ComponentType.None reads as 0, the counterpart to With, which then changes nothing.
    /// </summary>
    public static float Get(this Vector3 place, ComponentType type) => type switch
    {
        ComponentType.X => place.X,
        ComponentType.Y => place.Y,
        ComponentType.Z => place.Z,
        _ => 0,
    };

    /// <summary>
    /// Returns a changed copy, as Vector3 is a value type; the node moves only when the result goes
    /// to SetPlace.
    /// </summary>
    public static Vector3 With(this Vector3 place, ComponentType type, float value) => type switch
    {
        ComponentType.X => place with { X = value },
        ComponentType.Y => place with { Y = value },
        ComponentType.Z => place with { Z = value },
        _ => place,
    };
}
