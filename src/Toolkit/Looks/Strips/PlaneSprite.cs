/*
 * Draws the surface of the ground as one mesh: copies of the body along each stretch and a border
 * picture as the cap at its open ends. Stretches turns PlaneType and the column numbers into whole
 * stretches, and Parts cuts the covered columns out of them. QuadCount and OnRender both walk
 * Parts, so the arrays sized by the one fit what the other writes; what changes in one must change
 * in the other. Setters only mark the mesh, and the next Frame builds it.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Which stretches of a surface are drawn.</summary>
public enum PlaneType { None, Left, Center, Right, LeftRight, All }

/// <summary>
/// The surface of the ground, which can leave out stretches. One copy of its body covers two columns. Where a stretch ends inside, it always has
/// a cap.
/// </summary>
public class PlaneSprite : MeshBehaviour2
{
    private const float TileWidth = Measures.TileWidth;

    public int Column { get; set => Set(ref field, value); } = 1;
    public PlaneType PlaneType { get; set => Set(ref field, value); } = PlaneType.All;
    /// <summary>
    /// With Center, this and Column2 count the columns left out at either side: of 10 columns, 2
    /// and 3 leave the five from 2 up to 7.
    /// </summary>
    public int Column1 { get; set => Set(ref field, value); } // of the left stretch
    public int Column2 { get; set => Set(ref field, value); } // of the right one
    public Sprite? Body { get; set => Set(ref field, value); }
    public Vector2 BodyOffset { get; set => Set(ref field, value); }
    public bool Odd { get; set => Set(ref field, value); }
    public Sprite? Border { get; set => Set(ref field, value); }
    public Vector2 BorderOffset { get; set => Set(ref field, value); }
    public bool BorderLeft { get; set => Set(ref field, value); } = true;
    public bool BorderRight { get; set => Set(ref field, value); } = true;

    /// <summary>Columns something stands on, from left to right: nothing grows there, and there are no caps beside them.</summary>
    public IReadOnlyList<(int From, int To)> Covered { get; set => Set(ref field, value); } = [];

    protected override Sprite? MainSprite => Body ?? Border;

    protected override int QuadCount
    {
        get
        {
            if (Body == null) return 0;
            var count = 0;
            foreach (var part in Parts())
                count += GetQuadCount(part.Length, true, part.IsOdd) + (Border == null ? 0 : (part.CapLeft ? 1 : 0) + (part.CapRight ? 1 : 0));
            return count;
        }
    }

    protected override void Validate()
    {
        // Column comes first: were it still 0, the Clamp for Center would get an upper limit of -1
        // and throw.
        Column = Math.Max(Column, 1);
        if (PlaneType is PlaneType.Left or PlaneType.LeftRight) Column1 = Math.Max(Column1, 1);
        if (PlaneType is PlaneType.Right or PlaneType.LeftRight) Column2 = Math.Max(Column2, 1);
        if (PlaneType == PlaneType.Center) (Column1, Column2) = (Math.Clamp(Column1, 0, Column - 1), Math.Clamp(Column2, 0, Column - 1));
    }

    protected override void OnRender()
    {
        foreach (var part in Parts())
        {
            float left = TileWidth * part.First, right = left + TileWidth * part.Length;
            // Needed for each part anew, as the border of the part before has replaced the UVs.
            SetUVs(Body!);
            AddHTiled(left + BodyOffset.X, BodyOffset.Y + SpriteHelper.GetTopExtent(Body!), TileWidth, Body!.Size.Y, part.Length, true, part.IsOdd);
            if (Border == null) continue;
            SetUVs(Border);
            var (inset, top) = (BorderOffset.X - SpriteHelper.GetLeftExtent(Border), BorderOffset.Y + SpriteHelper.GetTopExtent(Border));
            if (part.CapLeft) AddQuad(left + inset, top, left + inset + Border.Size.X, top - Border.Size.Y);
            // Left and right are exchanged, so the cap is mirrored and its inset counts inwards
            // from the right end.
            if (part.CapRight) AddQuad(right - inset, top, right - inset - Border.Size.X, top - Border.Size.Y);
        }
    }

    private IEnumerable<(int First, int Length, bool IsOdd, bool CapLeft, bool CapRight)> Parts()
    {
        foreach (var part in Stretches())
        {
            var (first, end) = (part.First, part.First + part.Length);
            // The list has to be in order, as first only moves to the right. In a stretch from 0
            // to 10, (3, 5) gives the parts 0 to 3 and 5 to 10. Min keeps a part from running past
            // the end when the covered columns begin beyond it.
            foreach (var (from, to) in Covered)
            {
                if (Math.Min(from, end) > first) yield return Between(first, Math.Min(from, end));
                first = Math.Max(first, to);
            }
            // Between flips IsOdd for a part that begins an odd number of columns into its
            // stretch, so that its copies stay on the lattice of the uncut one. A cap remains only
            // where the part reaches the stretch's own end.
            if (first < end) yield return Between(first, end);

            (int, int, bool, bool, bool) Between(int left, int right) =>
                (left, right - left, part.IsOdd ^ (left - part.First) % 2 != 0, part.CapLeft && left == part.First, part.CapRight && right == end);
        }
    }

    private IEnumerable<(int First, int Length, bool IsOdd, bool CapLeft, bool CapRight)> Stretches()
    {
        if (PlaneType == PlaneType.All && Column > 0) yield return (0, Column, Odd, BorderLeft, BorderRight);
        // Even after Validate the two can add up to Column or more, such as 3 and 3 of 4; then
        // nothing is drawn.
        if (PlaneType == PlaneType.Center && Column - Column1 - Column2 > 0) yield return (Column1, Column - Column1 - Column2, false, true, true);
        if (PlaneType is PlaneType.Left or PlaneType.LeftRight && Column1 > 0) yield return (0, Column1, Odd, BorderLeft, true);
        if (PlaneType is PlaneType.Right or PlaneType.LeftRight && Column2 > 0) yield return (Column - Column2, Column2, false, true, BorderRight);
    }
}

/// <summary>The same with all its caps.</summary>
public sealed class GroundMesh : PlaneSprite
{
    public bool ColumnOdd
    {
        get => Odd;
        set => Odd = value;
    }
}
