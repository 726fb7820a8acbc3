/*
 * Turns a horizontal direction into signs, signed lengths and general directions, and reads one
 * back from a number or a node's x scale. ToValue and Sign part ways at None, where ToValue gives
 * 0 and Sign gives 1. Convert multiplies by ToValue, so None makes a length 0, and the sign of the
 * length handed in is dropped: Left with -3 or 3 gives -3.
 */
namespace WildFive;

public static partial class ExtensionMethods
{
    public static bool IsNone(this HDirection direction) => direction == HDirection.None;
    public static bool IsLeft(this HDirection direction) => direction == HDirection.Left;
    public static bool IsRight(this HDirection direction) => direction == HDirection.Right;

    /// <summary>-1, 1, or 0 for neither.</summary>
    public static float ToValue(this HDirection direction) => direction switch
    {
        HDirection.Left => -1,
        HDirection.Right => 1,
        _ => 0,
    };

    /// <summary>-1 to the left, else 1.</summary>
    public static float Sign(this HDirection direction) => direction == HDirection.Left ? -1 : 1;

    /// <summary>That far to this side.</summary>
    public static float Convert(this HDirection direction, float value) => direction.ToValue() * Math.Abs(value);

    public static Direction ToDirection(this HDirection direction) => direction switch
    {
        HDirection.Left => Direction.Left,
        HDirection.Right => Direction.Right,
        _ => Direction.None,
    };

    /// <summary>
    /// Zero and NaN fail both comparisons and give None, so a node with an x scale of 0 faces
    /// neither way.
    /// </summary>
    public static HDirection ToHDirection(this float value) => value < 0 ? HDirection.Left : value > 0 ? HDirection.Right : HDirection.None;

    /// <summary>The way a node faces.</summary>
    public static HDirection ToHDirection(this Node node) => node.Scale.X.ToHDirection();

    public static bool IsHorizontal(this Attachment side) => side is Attachment.Left or Attachment.Right;
    public static bool IsVertical(this Attachment side) => side is Attachment.Top or Attachment.Bottom;
}
