using System.Numerics;
using System.Runtime.CompilerServices;

namespace WildFive.Engine;

/// <summary>Places the children of its widget when one was added, removed, switched, sized or put elsewhere among the others;
/// in between they may be moved freely. An inactive child takes no room.</summary>
public abstract class Layout : Component
{
    private static readonly List<Widget> Placed = [];

    private int _state;

    /// <summary>Where the children lie together when there is room left: the middle, or a corner or side of <see cref="Anchor"/>.</summary>
    public Anchor Align { get; set; } = Anchor.Centre;

    /// <summary>Whether its own widget grows and shrinks with what it holds.</summary>
    public bool Fits { get; set; }

    protected Widget Widget => (Widget)Node;

    /// <summary>At once, for whoever reads places right after a change; otherwise it is done before the frame is drawn.</summary>
    public void Settle()
    {
        Placed.Clear();
        for (var i = 0; i < Node.Children.Count; i++)
            if (Node.Children[i] is Widget { Active: true } child) Placed.Add(child);
        Arrange(Placed);
        _state = State();
    }

    internal void SettleIfChanged()
    {
        if (_state != State()) Settle();
    }

    protected override void Created() => Layouts.All.Add(this);
    protected override void Destroyed() => Layouts.All.Remove(this);

    private protected abstract void Arrange(List<Widget> children);

    /// <summary>Spacing and the like.</summary>
    private protected abstract int Settings { get; }

    /// <summary>The lower left corner of all children together.</summary>
    private protected Vector2 Corner(Vector2 content)
    {
        var own = Widget.Rectangle;
        return new Vector2(own.Left, own.Bottom) + (new Vector2(own.Width, own.Height) - content) * Align.Min;
    }

    private protected static void Put(Widget child, float left, float bottom)
    {
        var own = child.Rectangle;
        child.LocalPosition = new(left - own.Left, bottom - own.Bottom, child.LocalPosition.Z);
    }

    // Cheaper than telling every layout of every change, and nobody can forget to tell.
    private int State()
    {
        var state = new HashCode();
        state.Add(Settings);
        state.Add(Widget.Size);
        for (var i = 0; i < Node.Children.Count; i++)
        {
            if (Node.Children[i] is not Widget { Active: true } child) continue;
            state.Add(RuntimeHelpers.GetHashCode(child));
            state.Add(child.Size);
        }
        return state.ToHashCode();
    }
}
