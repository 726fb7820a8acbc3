using System.Security.Cryptography;
using System.Text;

namespace WildFive.Content.Art;

/// <summary>One entry of the index: a picture, a part of a figure, or a bone without any picture.</summary>
internal sealed class Cut(string name, int line = 1, string source = "", Func<Picture>? draw = null)
{
    // Another number draws everything anew: for changes in how pictures are made.
    private const string DrawingVersion = "1";

    public string Name => name;

    /// <summary>Where its drawing begins in the file.</summary>
    public int Line => line;

    /// <summary>The same for cuts that look the same; it is kept under this name.</summary>
    public string Key { get; } = draw == null ? "" : Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(DrawingVersion + source)).AsSpan(0, 16));

    public bool HasPicture => draw != null;

    /// <summary>Of its untrimmed picture, in pixels: big ones are drawn first.</summary>
    public double Area { get; init; }

    /// <summary>Per world unit for pictures, per unit of the drawing for parts.</summary>
    public double PixelsPerUnit { get; init; } = 1;

    /// <summary>In pixels from the upper left of the untrimmed picture.</summary>
    public (double X, double Y) Pivot { get; init; }

    /// <summary>As they stand in the index: <c>parent=arm_r order=62</c>.</summary>
    public string Marks { get; init; } = "";

    /// <summary>How often its edge pixels are repeated around it, and how many clear ones lie between it and a neighbour of its kind.</summary>
    public (int Repeat, int Gap) Rim { get; init; }

    /// <summary>Large pictures have a texture of their own; where they are tiles, it begins again beyond its left and right edge.</summary>
    public bool IsAlone { get; init; }
    public bool Repeats { get; init; }

    /// <summary>Drawn finer than a window of 1080 lines can show.</summary>
    public bool IsFine { get; init; } = true;

    public Picture Draw() => draw!();
}
