/*
 * Reads and moves rectangles through Place, where the pivot lies, and through their size. The
 * getters for edges and middles go through GetPositionX and GetPositionY; the setters for corners
 * and centre go through SetPosition, which solves the same equation for Place. Nothing is
 * remembered between calls, so size and pivot must be final before a point is placed by them.
 */
using System.Numerics;

namespace WildFive;

// Rectangles of screens. Points of a rectangle are shares of its size, from the lower left corner.
public static partial class ExtensionMethods
{
    private const float UIToWorld = 0.01f;

    public static void SetWidth(this Widget widget, float width) => widget.SizeDelta = widget.SizeDelta with { X = width };

    /// <summary>0 for a node without a rectangle.</summary>
    public static float GetUIWidth(this Node node, bool worldSpace = false) => node is Widget widget ? widget.SizeDelta.X * (worldSpace ? UIToWorld : 1) : 0;
    /// <summary>
    /// A node that is no widget is left as it is, without an error.
    /// </summary>
    public static void SetUIWidth(this Node node, float width) => (node as Widget)?.SetWidth(width);

    /// <summary>
    /// With Place.X 10, width 100 and pivot 0.5, share 0 gives 10 - 50 = -40 and share 1 gives 60.
    /// </summary>
    public static float GetPositionX(this Widget widget, float anchor) => widget.Place.X + widget.Size.X * (anchor - widget.Pivot.X);
    public static float GetPositionY(this Widget widget, float anchor) => widget.Place.Y + widget.Size.Y * (anchor - widget.Pivot.Y);
    public static float GetLeft(this Widget widget) => widget.GetPositionX(0);
    public static float GetCenter(this Widget widget) => widget.GetPositionX(0.5f);
    public static float GetRight(this Widget widget) => widget.GetPositionX(1);
    public static float GetBottom(this Widget widget) => widget.GetPositionY(0);
    public static float GetMiddle(this Widget widget) => widget.GetPositionY(0.5f);
    public static float GetTop(this Widget widget) => widget.GetPositionY(1);

    /// <summary>Puts one of its points at a place.</summary>
    public static void SetPosition(this Widget widget, float x, float y, float anchorX, float anchorY) =>
        widget.Place = new Vector2(x, y) + (widget.Pivot - new Vector2(anchorX, anchorY)) * widget.Size;

    public static void SetCenter(this Widget widget, float x, float y) => widget.SetPosition(x, y, 0.5f, 0.5f);
    public static void SetBottomLeft(this Widget widget, float x, float y) => widget.SetPosition(x, y, 0, 0);
    public static void SetBottomRight(this Widget widget, float x, float y) => widget.SetPosition(x, y, 1, 0);
    public static void SetBottom(this Widget widget, float x, float y) => widget.SetPosition(x, y, 0.5f, 0);

    /// <summary>
    /// Moves the pivot, not an edge: at width 100 and pivot 0.5, an x of 10 puts the left edge at
    /// -40.
    /// </summary>
    public static void SetAnchoredPositionX(this Widget widget, float x) => widget.Place = widget.Place with { X = x };
    public static void SetAnchoredPositionY(this Widget widget, float y) => widget.Place = widget.Place with { Y = y };

    /// <summary>Against its anchor; other nodes move in the world.</summary>
    public static void TranslateX(this Widget widget, float x) => widget.TranslateXY(x, 0);
    public static void TranslateY(this Widget widget, float y) => widget.TranslateXY(0, y);
    public static void TranslateXY(this Widget widget, float x, float y) => widget.Place += new Vector2(x, y);

    /// <summary>Grows a button's touch area, its first child, beyond the button.</summary>
    public static void SetTouch(this Widget button, float paddingLeft, float paddingTop, float paddingRight, float paddingBottom)
    {
        // Throws when the button has no child or its first child is no widget.
        var (touch, size) = ((Widget)button.Children[0], button.Size);
        touch.SizeDelta = new(size.X + paddingLeft + paddingRight, size.Y + paddingBottom + paddingTop);
        // Comes after the new size, which SetBottomLeft reads. Half the button's size is taken off
        // because the place counts from its middle: width 100 with paddings 10 and 20 gives a left
        // edge at -60 and a width of 130.
        touch.SetBottomLeft(-size.X / 2 - paddingLeft, -size.Y / 2 - paddingBottom);
    }

    public static void Invoke(this Button button) => button.Fire();
}
