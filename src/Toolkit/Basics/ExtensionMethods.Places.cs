/*
 * Moves nodes, turns them and measures the boxes of their sprites. The setters for single axes
 * read the whole vector, replace the named axes and write it back, so the others stay as they
 * were. SetDirection and CopyPositionFlipX turn a node through SetFlipX, which negates the scale
 * only when the node faces the wrong way. The box of a tree is gathered by recursion down to the
 * nodes without children, where OwnBox supplies the values, and GetExtends restates that box as
 * distances from the node's place.
 */
using System.Numerics;

namespace WildFive;

// Places one axis at a time, and the way a node faces: the sign of its x scale. Its size survives a turn.
public static partial class ExtensionMethods
{
    public static void SetPositionX(this Node node, float x) => node.Position = node.Position with { X = x };
    public static void SetPositionY(this Node node, float y) => node.Position = node.Position with { Y = y };
    public static void SetPositionXY(this Node node, float x, float y) => node.Position = node.Position with { X = x, Y = y };
    public static void SetLocalPositionX(this Node node, float x) => node.LocalPosition = node.LocalPosition with { X = x };
    public static void SetLocalPositionY(this Node node, float y) => node.LocalPosition = node.LocalPosition with { Y = y };
    public static void SetLocalPositionXY(this Node node, float x, float y) => node.LocalPosition = node.LocalPosition with { X = x, Y = y };
    public static void TranslateX(this Node node, float deltaX) => node.TranslateXY(deltaX, 0);
    public static void TranslateY(this Node node, float deltaY) => node.TranslateXY(0, deltaY);
    public static void TranslateXY(this Node node, float deltaX, float deltaY) => node.Position += new Vector3(deltaX, deltaY, 0);
    public static void TranslateLocalX(this Node node, float deltaX) => node.TranslateLocalXY(deltaX, 0);
    public static void TranslateLocalY(this Node node, float deltaY) => node.TranslateLocalXY(0, deltaY);
    public static void TranslateLocalXY(this Node node, float deltaX, float deltaY) => node.LocalPosition += new Vector3(deltaX, deltaY, 0);

    /// <summary>Takes the other one's place and faces the same way.</summary>
    public static void CopyPositionFlipX(this Node node, Node other)
    {
        node.Position = other.Position;
        // The size stays the node's own; only the side is taken over. Another node with an x scale
        // of 0 counts as facing right here.
        node.SetFlipX(other.LeftDir());
    }

    /// <summary>Right before a sibling.</summary>
    public static void SetPrevious(this Node node, Node sibling) => node.Index = sibling.Index - (sibling.Active ? 1 : 0);

    /// <summary>
    /// With an x scale of 0 both this and RightDir are false, so one is not simply the opposite of
    /// the other.
    /// </summary>
    public static bool LeftDir(this Node node) => node.Scale.X < 0;
    public static bool RightDir(this Node node) => node.Scale.X > 0;

    public static void SetDirection(this Node node, HDirection direction)
    {
        // None leaves the node facing as it did.
        if (!direction.IsNone()) node.SetFlipX(direction.IsLeft());
    }

    public static void SetFlipX(this Node node, bool flip)
    {
        // Negates only when the sign is wrong, so repeated calls change nothing more: 2 becomes -2
        // with flip and then stays -2. A scale of 0 fails both tests and is kept.
        if (flip ? node.Scale.X > 0 : node.Scale.X < 0) node.SetScaleX(-node.Scale.X);
    }

    public static void SetFlipY(this Node node, bool flip)
    {
        if (flip ? node.Scale.Y > 0 : node.Scale.Y < 0) node.SetScaleY(-node.Scale.Y);
    }

    /// <summary>Never none: what stands at the same x is to the right.</summary>
    public static HDirection GetDirectionTo(this Node from, Node to) => to.Position.X >= from.Position.X ? HDirection.Right : HDirection.Left;
    public static HDirection GetDirectionTo(this Component from, Node to) => from.Node.GetDirectionTo(to);
    public static HDirection GetDirectionTo(this Node from, Component to) => from.GetDirectionTo(to.Node);

    public static HDirection Reverse(this HDirection direction) => direction switch
    {
        HDirection.Left => HDirection.Right,
        HDirection.Right => HDirection.Left,
        _ => direction,
    };

    public static void SetScaleX(this Node node, float x) => node.Scale = node.Scale with { X = x };
    public static void SetScaleY(this Node node, float y) => node.Scale = node.Scale with { Y = y };
    public static void SetScaleXY(this Node node, float scaleX, float scaleY) => node.Scale = new(scaleX, scaleY);
    /// <summary>
    /// The one number sets both axes, sign included: a positive one makes a node that faced left
    /// face right, a negative one turns it upside down as well.
    /// </summary>
    public static void SetScaleXY(this Node node, float scaleXY) => node.Scale = new(scaleXY);

    public static Vector2 GetScale(this SpriteView view, float targetWidth, float targetHeight) =>
        view.Sprite == null ? Vector2.One : SpriteHelper.GetScale(view.Sprite, targetWidth, targetHeight);

    /// <summary>The box of all sprites below a node. One with children counts by them alone, one without a sprite by its place.</summary>
    public static Bounds GetAABB(this Node node)
    {
        if (node.Children.Count == 0) return OwnBox(node);
        // Starts inside out, with left and bottom at the largest number and right and top at the
        // smallest, so that the first child replaces all four edges. A start at zero would pull
        // the world's origin into the box.
        var box = new Bounds(float.MaxValue, float.MaxValue, float.MinValue, float.MinValue);
        foreach (var child in node.Children)
        {
            // Active is not asked, so hidden children count too. A child without a sprite still
            // adds its place as a point: a sprite from 0 to 2 and a bare node at 5 give a box from
            // 0 to 5.
            var (left, bottom, right, top) = child.GetAABB();
            box = new(Math.Min(box.Left, left), Math.Min(box.Bottom, bottom), Math.Max(box.Right, right), Math.Max(box.Top, top));
        }
        return box;
    }

    /// <summary>Edges around the node's place in the world, mirrored when it does not face right.</summary>
    public static Bounds GetAABB(this Node node, float localLeft, float localTop, float localRight, float localBottom)
    {
        var (x, y) = (node.Position.X, node.Position.Y);
        // Mirroring swaps the two sides as well as their signs, which keeps left below right. At x
        // 10 with edges -1 and 3 the box runs from 9 to 13 facing right, else from 7 to 11. An x
        // scale of 0 takes the mirrored branch. Bounds takes bottom before top, unlike the
        // parameters here.
        return node.RightDir() ? new(x + localLeft, y + localBottom, x + localRight, y + localTop)
            : new(x - localRight, y + localBottom, x - localLeft, y + localTop);
    }

    /// <summary>How far it reaches from its place to each side.</summary>
    public static void GetExtends(this Node node, out float extentLeft, out float extentTop, out float extentRight, out float extentBottom)
    {
        // A distance is negative where the place lies outside the box: at x 0 with a box from 2 to
        // 5, the left one is -2 and the right one 5.
        var (box, place) = (node.GetAABB(), node.Position);
        (extentLeft, extentTop, extentRight, extentBottom) = (place.X - box.Left, box.Top - place.Y, box.Right - place.X, place.Y - box.Bottom);
    }

    /// <summary>
    /// A missing view and a view without a sprite both end in a box of no size at the node's place.
    /// The sprite's box is asked for with the position alone; the node's scale is not handed over.
    /// </summary>
    private static Bounds OwnBox(Node node) => node.Get<SpriteView>()?.Sprite is { } sprite
        ? SpriteHelper.GetAABB(sprite, node.Position)
        : Bounds.Around(new(node.Position.X, node.Position.Y), Vector2.Zero);
}
