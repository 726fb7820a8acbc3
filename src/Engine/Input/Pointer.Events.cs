using System.Numerics;

namespace WildFive.Engine;

// The topmost widget is hit; of each kind of event, the nearest node from there upwards that hears it gets it, and nobody below.
// Down: entered, caught, pressed. Up: released, clicked, drag ended, exited.
public sealed partial class Pointer
{
    internal const int UsualDragThreshold = 10;

    private Node? _entered, _pressed, _clicked, _dragged;
    private Vector2 _pressPosition;
    private bool _dragging;

    /// <summary>A press that moves further is a drag, in pixels.</summary>
    public static int DragThreshold { get; set; } = UsualDragThreshold;

    /// <summary>The topmost widget that it points at.</summary>
    public Widget? Over => Hits.First(this);

    /// <summary>Where it is in a widget's own space.</summary>
    public Vector2 On(Widget widget) => Camera.Main is { } camera ? widget.ToLocal(camera.ToWorld(Position)) : Vector2.Zero;

    /// <summary>All widgets that it points at, front to back.</summary>
    public void FindAll(List<Widget> into) => Hits.Find(this, into);

    /// <summary>Hands one kind of event to a node: <c>Tell&lt;IClick&gt;(node, static (c, p) => c.Clicked(p))</c>. False: nobody there hears it.</summary>
    public bool Tell<T>(Node? node, Action<T, Pointer> call) where T : class
    {
        if (!node.Exists()) return false;
        var heard = false;
        for (var i = 0; i < node.Components.Count; i++)
        {
            var part = node.Components[i];
            if (part is not T hearer || !part.IsOn) continue;
            heard = true;
            try
            {
                call(hearer, this);
            }
            catch (Exception fault)
            {
                Log.Fault(part, fault);
            }
        }
        return heard;
    }

    /// <summary>Takes back the press: whoever hears of it under the pointer is told, and there will be no click.</summary>
    public void Cancel()
    {
        _clicked = null;
        var under = new List<Widget>();
        FindAll(under);
        Node? last = null;
        foreach (var widget in under)
        {
            var node = Hearer<ICancel>(widget);
            if (node != last) Tell<ICancel>(node, static (c, p) => c.Canceled(p));
            last = node;
        }
    }

    internal void TellWidgets()
    {
        if (Wheel != 0) Tell<IWheel>(Hearer<IWheel>(Over), static (c, p) => c.Turned(p));
        if (!IsDown && !WentUp) return;
        var over = Over;
        Enter(Hearer<IEnter>(over));
        if (WentDown) Press(over);
        Drag();
        if (WentUp) Lift(over);
    }

    private static Node? Hearer<T>(Node? node) where T : class
    {
        for (; node != null; node = node.Parent)
            if (Hits.Hearer<T>(node) != null) return node;
        return null;
    }

    private void Enter(Node? node)
    {
        if (node == _entered) return;
        Tell<IEnter>(_entered, static (c, p) => c.Exited(p));
        _entered = node;
        Tell<IEnter>(node, static (c, p) => c.Entered(p));
    }

    private void Press(Widget? over)
    {
        _pressPosition = Position;
        _pressed = Hearer<IPress>(over);
        _clicked = Hearer<IClick>(over);
        _dragged = Hearer<IDrag>(over);
        if (_dragged != null && Hits.Hearer<IDrag>(_dragged)!.Caught(this)) _pressed = _clicked = null;
        Tell<IPress>(_pressed, static (c, p) => c.Pressed(p));
    }

    private void Drag()
    {
        if (_dragged == null) return;
        if (!_dragging)
        {
            if (Vector2.Distance(Position, _pressPosition) <= DragThreshold) return;
            _dragging = true;
            if (_dragged != (_pressed ?? _clicked)) EndPress(); // a button in a list does not fire when the list is scrolled
            Tell<IDrag>(_dragged, static (c, p) => c.DragBegun(p));
        }
        if (Delta != Vector2.Zero) Tell<IDrag>(_dragged, static (c, p) => c.Dragged(p));
    }

    private void EndPress()
    {
        var pressed = _pressed;
        _pressed = _clicked = null;
        Tell<IPress>(pressed, static (c, p) => c.Released(p));
    }

    private void Lift(Widget? over)
    {
        var clicked = _clicked;
        EndPress();
        if (clicked != null && clicked == Hearer<IClick>(over)) Tell<IClick>(clicked, static (c, p) => c.Clicked(p));
        if (_dragging) Tell<IDrag>(_dragged, static (c, p) => c.DragEnded(p));
        _dragging = false;
        _dragged = null;
        Enter(null);
    }
}
