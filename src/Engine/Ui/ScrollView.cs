using System.Numerics;

namespace WildFive.Engine;

/// <summary>A window onto its widget's first child, which can be longer and is dragged up and down. Nothing is drawn or hit outside of it.
/// It needs an <see cref="Image"/> that takes hits, a clear one will do, or a drag between two buttons finds nothing.</summary>
public class ScrollView : Component, IDrag, IWheel, IHitFilter
{
    private const float Glide = 0.135f;   // share of its speed that a free list keeps after a second
    private const float Return = 0.0001f; // share of the way past an end that is left after a second
    private const float Stretch = 0.55f;  // how far a list follows the finger past its end

    private const float Notch = 150;      // units of the picture that a notch of the wheel moves it
    private const float Rush = 200;       // units of the picture a second: faster, nobody can aim at what lies on it

    private float _grip, _lastOffset; // units of the picture
    private bool _dragged;

    /// <summary>The content moved, by hand or by code.</summary>
    public event Action? Changed;

    public Widget Widget => (Widget)Node;
    public Widget Content => (Widget)Node.Children[0];

    /// <summary>1 shows the top of the content, 0 its bottom.</summary>
    public float Position
    {
        get => Hidden > 0 ? 1 - Offset / Hidden : 1;
        set => Offset = (1 - value) * Hidden;
    }

    /// <summary>Units of the picture a second; above 0 the content moves up.</summary>
    public float Velocity { get; set; }

    /// <summary>What is seen of the content, in the world.</summary>
    internal Bounds Sight
    {
        get
        {
            var own = Widget.Rectangle;
            Vector2 corner = Widget.ToWorld(new(own.Left, own.Bottom)), other = Widget.ToWorld(new(own.Right, own.Top));
            var (low, high) = (Vector2.Min(corner, other), Vector2.Max(corner, other));
            return new(low.X, low.Y, high.X, high.Y);
        }
    }

    // How much of the content is out of sight, and how much of that is above.
    private float Hidden => Math.Max(0, Content.Size.Y - Widget.Size.Y);

    private float Offset
    {
        get => Content.LocalPosition.Y + Content.Rectangle.Top - Widget.Rectangle.Top;
        set
        {
            var way = value - Offset;
            if (way == 0) return;
            Content.LocalPosition += new Vector3(0, way, 0);
            Changed?.Invoke();
        }
    }

    private float Beyond => Offset - Math.Clamp(Offset, 0, Hidden);

    public bool Caught(Pointer pointer)
    {
        if (_dragged) return false; // by another finger
        var rushed = Math.Abs(Velocity) > Rush;
        Velocity = 0;
        return rushed;
    }

    public virtual void DragBegun(Pointer pointer)
    {
        _dragged = true;
        Velocity = 0;
        _lastOffset = Offset;
        _grip = pointer.On(Widget).Y - Offset;
    }

    public virtual void Dragged(Pointer pointer)
    {
        if (!_dragged) return;
        var offset = pointer.On(Widget).Y - _grip;
        var beyond = offset - Math.Clamp(offset, 0, Hidden);
        var height = Widget.Size.Y;
        Offset = offset - beyond + Math.Sign(beyond) * height * (1 - 1 / (Math.Abs(beyond) * Stretch / height + 1));
    }

    public virtual void DragEnded(Pointer pointer) => _dragged = false;

    void IWheel.Turned(Pointer pointer)
    {
        if (_dragged) return;
        Velocity = 0;
        Offset = Math.Clamp(Offset - pointer.Wheel * Notch, 0, Hidden);
    }

    bool IHitFilter.LetsThrough(Pointer pointer) => Widget.Rectangle.Holds(pointer.On(Widget));

    protected override void AfterFrame()
    {
        var time = Clock.RealDelta;
        if (time <= 0) return;
        if (_dragged)
        {
            Velocity += ((Offset - _lastOffset) / time - Velocity) * Math.Min(1, 10 * time); // the last tenth of a second counts
            _lastOffset = Offset;
            return;
        }
        if (Velocity != 0)
        {
            Offset += Velocity * time;
            Velocity *= MathF.Pow(Beyond == 0 ? Glide : Return, time);
            if (Math.Abs(Velocity) < 1) Velocity = 0;
        }
        var beyond = Beyond;
        if (beyond != 0) Offset -= Math.Abs(beyond) < 0.5f ? beyond : beyond * (1 - MathF.Pow(Return, time));
    }
}
