/*
 * Walks the canvases from the front of the sorted views backwards and collects the widgets under a
 * pointer. Find converts the position to world units once and passes it on in a Search, whose
 * Below goes down each canvas tree and adds hits to the caller's list. First uses the same walk
 * but stops at one hit.
 */
using System.Numerics;

namespace WildFive.Engine;

/// <summary>Finds the widgets that a pointer is on, front to back.</summary>
internal static class Hits
{
    private static readonly List<Widget> Found = [];

    public static Widget? First(Pointer pointer)
    {
        Found.Clear();
        Find(pointer, Found, onlyFirst: true);
        return Found.Count > 0 ? Found[0] : null;
    }

    /// <summary>
    /// Hits are appended and the list is not cleared here. With onlyFirst it must come in empty, or
    /// the search counts as over at once.
    /// </summary>
    public static void Find(Pointer pointer, List<Widget> into, bool onlyFirst = false)
    {
        if (Camera.Main is not { } camera || !Screen.Shows(pointer.Position)) return; // behind the bars lies what nobody sees
        var search = new Search(pointer, camera.ToWorld(pointer.Position), into, onlyFirst);
        var views = Views.Sorted;
        for (var i = views.Count - 1; i >= 0 && !search.IsOver; i--)
            if (views[i] is Canvas canvas) search.Below(canvas.Node);
    }

    /// <summary>The first component of a kind that is on.</summary>
    public static T? Hearer<T>(Node node) where T : class
    {
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is T hearer && node.Components[i].IsOn) return hearer;
        return null;
    }

    private readonly record struct Search(Pointer Pointer, Vector2 World, List<Widget> Into, bool OnlyFirst)
    {
        public bool IsOver => OnlyFirst && Into.Count > 0;

        public void Below(Node node)
        {
            // Later siblings lie in front, and children in front of their parent. With children A
            // and B under P the order is B, A, P.
            for (var i = node.Children.Count - 1; i >= 0 && !IsOver; i--)
            {
                var child = node.Children[i];
                if (child.Active && !Canvas.StandsOn(child)) Below(child);
            }
            // Tested only after the children, so a child that reaches beyond its parent's
            // rectangle can still be hit.
            if (!IsOver && node is Widget widget && IsHit(widget)) Into.Add(widget);
        }

        private bool IsHit(Widget widget)
        {
            // The zero scale is ruled out before ToLocal, as a flattened widget has no way back
            // from world to local space.
            if (!TakesHits(widget) || widget.WorldScale is { X: 0 } or { Y: 0 } || !widget.Rectangle.Holds(widget.ToLocal(World))) return false;
            // One refusal from the widget up to the root is enough. Only this widget is dropped,
            // and the search goes on to what lies behind.
            for (Node? node = widget; node != null; node = node.Parent)
                if (Hearer<IHitFilter>(node) is { } filter && !filter.LetsThrough(Pointer)) return false;
            return true;
        }

        private static bool TakesHits(Widget widget)
        {
            for (var i = 0; i < widget.Components.Count; i++)
                if (widget.Components[i] is WidgetView { TakesHits: true, IsOn: true }) return true;
            return false;
        }
    }
}
