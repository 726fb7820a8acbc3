/*
 * Moves a single frame widget from one chosen target to the next and enlarges that target a
 * little. Both public methods begin with Clear, which makes the frame if there is none and undoes
 * what the last focus did. The state is static and can outlive the nodes it points to, hence the
 * Exists checks.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The one frame that marks what is chosen in the menus.</summary>
public static class ShopCursorObj
{
    public const float ScaleSize = 1.05f, ScaleDuration = 0.2f, FloatHeight = 20, FloatDuration = 0.75f; // s

    /// <summary>
    /// Hangs inside the target and goes when that is destroyed; the next Clear then copies a new
    /// one.
    /// </summary>
    private static Widget? _cursor;
    private static Node? _focused, _floating;
    private static Tween? _floatTween;

    /// <param name="floatNode">Hovers up and down meanwhile.</param>
    public static void FocusTo(Widget target, Node? floatNode = null)
    {
        var cursor = Clear();
        cursor.Active = true;
        cursor.Attach(target, keepPlace: false);
        cursor.Index = 0;
        cursor.Scale = Vector2.One;
        (cursor.Anchor, cursor.SizeDelta, cursor.Place) = (Anchor.Fill, Vector2.Zero, Vector2.Zero);
        _focused = target;
        // An absolute scale, not a factor. Clear sets 1 again, so targets are expected to rest at
        // 1.
        target.ScaleTo(ScaleSize, ScaleDuration);
        if (floatNode == null) return;
        _floating = floatNode;
        _floatTween = floatNode.MoveLocalYTo(floatNode.LocalPosition.Y + FloatHeight, FloatDuration).Eased(Eases.Linear)
            .Looped(Tween.Endless, Loop.BackAndForth);
    }

    public static void Unfocus() => Clear().Active = false;

    private static Widget Clear()
    {
        if (!_cursor.Exists()) _cursor = (Widget)Templates.ShopCursorObj.Copy(GameManager.MainCanvas?.Node);
        if (_focused.Exists())
        {
            // The growth may still be running and would overwrite the scale set next.
            _focused.KillTweens();
            _focused.Scale = Vector2.One;
        }
        if (_floating.Exists())
        {
            // Back to its starting height first. Otherwise it would stay in mid-air, and the next
            // float would climb from there.
            _floatTween?.Rewind();
            _floating.KillTweens();
        }
        _focused = _floating = null;
        return _cursor;
    }
}
