/*
 * Builds the skeleton of a figure from an atlas rig, whose parts carry their settings as text
 * marks. Rig.Of builds a rig once and then hands the same one to whoever asks, so its bones must
 * not be changed for a single figure. Bone reads its own marks, while the Rig sorts the bones and
 * turns the names of parents and goals into indices.
 */
using System.Globalization;
using System.Numerics;

namespace WildFive.Engine;

/// <summary>A bone with its drawing. Places are in the drawing's units, y down, feet at the origin.</summary>
internal sealed class Bone(AtlasPart part)
{
    public AtlasPart Part => part;
    /// <summary>
    /// What follows the first slash: "boy/arm" becomes "arm". Without a slash the whole name stays,
    /// as -1 + 1 is 0.
    /// </summary>
    public string Name { get; } = part.Name[(part.Name.IndexOf('/') + 1)..];
    /// <summary>
    /// Indices into Rig.Bones, -1 for none; the Rig sets them after sorting.
    /// </summary>
    public int Parent = -1, Reach = -1;

    public Vector2 Pivot { get; } = Point(part.Mark("pivot"));
    public Vector2 Tip { get; } = Point(part.Mark("tip"));
    public float Order { get; } = Number(part.Mark("order"));
    /// <summary>
    /// Null without the mark. Figure reads all three numbers, so a shorter list fails there.
    /// </summary>
    public float[]? Spring { get; } = part.Mark("spring")?.Split(',').Select(Number).ToArray(); // strength, brake, limit in degrees
    public float Wheel { get; } = Number(part.Mark("wheel")); // its radius, when it rolls along
    public string? Pick { get; } = part.Mark("pick");
    public bool Hidden { get; } = part.Mark("hidden") != null;
    public bool TakesTint { get; } = part.Mark("tint") != null;
    public bool IsFloorPoint => Name.StartsWith("floor_", StringComparison.Ordinal);

    /// <summary>Which of a group's numbered drawings it is: eye3 is 3.</summary>
    public int PickNumber { get; } = int.TryParse(part.Name.AsSpan(part.Name.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9').Length),
        out var number) ? number : 0;

    /// <summary>
    /// Anything but two numbers, a missing mark included, gives the origin.
    /// </summary>
    private static Vector2 Point(string? text) => text?.Split(',') is [var x, var y] ? new(Number(x), Number(y)) : default;
    /// <summary>
    /// A missing mark counts as 0, but unreadable text throws.
    /// </summary>
    private static float Number(string? text) => text == null ? 0 : float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);
}

/// <summary>The bones of a figure, parents before children.</summary>
internal sealed class Rig
{
    private static readonly Dictionary<AtlasRig, Rig> Known = [];

    public readonly Bone[] Bones;
    /// <summary>
    /// Indices into Bones; those of equal order keep their order there.
    /// </summary>
    public readonly int[] BackToFront;
    public readonly int Root;
    public readonly float Scale; // units of the drawing in a world unit
    public readonly bool IsTintedInParts;

    private Rig(AtlasRig drawn)
    {
        var bones = drawn.Parts.Select(p => new Bone(p)).ToList();
        // Must come before the loop: IndexOf searches Bones, and sorting moves the places.
        Bones = Sorted(bones);
        for (var i = 0; i < Bones.Length; i++)
        {
            Bones[i].Parent = IndexOf(Bones[i].Part.Mark("parent"));
            Bones[i].Reach = IndexOf(Bones[i].Part.Mark("reach"));
        }
        BackToFront = Enumerable.Range(0, Bones.Length).OrderBy(i => Bones[i].Order).ToArray();
        Root = IndexOf("root");
        Scale = float.Parse(drawn.Mark("scale") ?? "250", CultureInfo.InvariantCulture);
        IsTintedInParts = Bones.Any(b => b.TakesTint);
    }

    public static Rig? Of(string name)
    {
        if (Atlas.Current.Rig(name) is not { } drawn) return null;
        return Known.TryGetValue(drawn, out var rig) ? rig : Known[drawn] = new(drawn);
    }

    /// <summary>-1, when there is no such bone.</summary>
    public int IndexOf(string? name)
    {
        for (var i = 0; i < Bones.Length; i++)
            if (Bones[i].Name == name) return i;
        return -1;
    }

    private static Bone[] Sorted(List<Bone> bones)
    {
        var sorted = new List<Bone>();
        while (bones.Count > 0)
        {
            // Each round takes the bones whose parent is no longer waiting: body, then arm, then
            // hand. A parent that doesn't exist holds nobody up, and IndexOf makes it -1. A ring
            // never gets ready and throws.
            var ready = bones.FindAll(b => b.Part.Mark("parent") is not { } parent || bones.TrueForAll(other => other.Name != parent));
            if (ready.Count == 0) throw new InvalidDataException($"{bones[0].Part.Name} hangs on itself.");
            sorted.AddRange(ready);
            bones.RemoveAll(ready.Contains);
        }
        return [.. sorted];
    }
}
