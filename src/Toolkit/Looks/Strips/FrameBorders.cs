using System.Numerics;

namespace WildFive;

/// <summary>
/// Part of the frame around an area, drawn with the edges of a sprite that has borders. Rows and columns are as large as what lies inside them.
/// </summary>
public abstract class FrameBorder : SpriteBehaviour
{
    public int Row { get; set => Set(ref field, value); } = 1;
    public int Column { get; set => Set(ref field, value); } = 1;
    public float ExtraRow { get; set => Set(ref field, value); }    // share of one more row
    public float ExtraColumn { get; set => Set(ref field, value); } // share of one more column
    public float Offset { get; set => Set(ref field, value); }      // of both sides inwards, in world units

    public override Vector2 Size => Sprite == null ? base.Size : new Vector2(ExtraColumn + Column, ExtraRow + Row) * Inner;

    protected Vector2 Inner => new(SpriteHelper.GetInnerWidth(Sprite!), SpriteHelper.GetInnerHeight(Sprite!));

    protected static int PiecesOf(int whole, float extra) => Math.Max(whole, 0) + (extra > 0 ? 1 : 0);

    /// <summary>Whole rows, and on top of them the lower part of one more.</summary>
    protected void AddSide(float left, float right, float bottom, int rows, float extra)
    {
        var (height, top) = (Inner.Y, bottom + Inner.Y * Math.Max(rows, 0));
        AddVTiled(left, top, right - left, height, rows);
        if (extra > 0) AddVSubQuad(left, top + height, right, top, 1 - extra, 1);
    }
}

/// <summary>The left and the right side, each hanging from the top and as long as it is told.</summary>
public sealed class IITiledBorder : FrameBorder
{
    public int Row1 { get; set => Set(ref field, value); } = 1;      // of the left side
    public int Row2 { get; set => Set(ref field, value); } = 1;      // of the right one
    public float ExtraRow1 { get; set => Set(ref field, value); }
    public float ExtraRow2 { get; set => Set(ref field, value); }

    protected override int QuadCount =>
        Sprite == null || (Row1 + ExtraRow1 <= 0 && Row2 + ExtraRow2 <= 0) ? 0 : PiecesOf(Row1, ExtraRow1) + PiecesOf(Row2, ExtraRow2);

    protected override void OnRender()
    {
        PivotHelper.GetVertices(Pivot, Size.X, Size.Y, out var left, out var top, out var right, out _);
        var (all, inner) = (SpriteHelper.GetUVs(Sprite!), SpriteHelper.GetInnerUVs(Sprite!));
        UVs = new(all.Left, inner.Bottom, inner.Left, all.Top);
        AddHanging(left - SpriteHelper.GetBorderLeft(Sprite!) + Offset, left + Offset, top, Row1, ExtraRow1);
        UVs = new(inner.Right, inner.Bottom, all.Right, all.Top);
        AddHanging(right - Offset, right - Offset + SpriteHelper.GetBorderRight(Sprite!), top, Row2, ExtraRow2);
    }

    private void AddHanging(float left, float right, float top, int rows, float extra) =>
        AddSide(left, right, top - Inner.Y * (Math.Max(rows, 0) + Math.Max(extra, 0)), rows, extra);
}

/// <summary>The bottom with its corners, and both sides rising from it.</summary>
public sealed class UTiledBorder : FrameBorder
{
    private const int Trim = 2; // pixels that the sides lose on the inside

    protected override int QuadCount => Sprite == null || Row + ExtraRow <= 0 || Column + ExtraColumn <= 0 ? 0
        : PiecesOf(Column, ExtraColumn) + 2 * (1 + PiecesOf(Row, ExtraRow));

    protected override void OnRender()
    {
        PivotHelper.GetVertices(Pivot, Size.X, Size.Y, out var left, out _, out var right, out var bottom);
        var (all, inner) = (SpriteHelper.GetUVs(Sprite!), SpriteHelper.GetInnerUVs(Sprite!));
        AddBottom(left, bottom, inner with { Bottom = all.Bottom, Top = inner.Bottom });
        var (trim, trimUV) = (Trim / Sprite!.PixelsPerUnit, Sprite.Texture is { } texture ? (float)Trim / texture.Width : 0);
        AddCornerAndSide(left - SpriteHelper.GetBorderLeft(Sprite) + Offset + trim, left + Offset, bottom, all with { Right = inner.Left - trimUV },
            inner.Bottom);
        AddCornerAndSide(right - Offset, right - Offset + SpriteHelper.GetBorderRight(Sprite) - trim, bottom,
            all with { Left = inner.Right + trimUV }, inner.Bottom);
    }

    private void AddBottom(float left, float top, Bounds uvs)
    {
        var (width, height) = (Inner.X, SpriteHelper.GetBorderBottom(Sprite!));
        UVs = uvs;
        AddHTiled(left, top, width, height, Column);
        left += width * Math.Max(Column, 0);
        if (ExtraColumn > 0) AddHSubQuad(left, top, left + width, top - height, 0, ExtraColumn);
    }

    private void AddCornerAndSide(float left, float right, float bottom, Bounds uvs, float corner)
    {
        UVs = uvs with { Top = corner };
        AddQuad(left, bottom, right, bottom - SpriteHelper.GetBorderBottom(Sprite!));
        UVs = uvs with { Bottom = corner };
        AddSide(left, right, bottom, Row, ExtraRow);
    }
}
