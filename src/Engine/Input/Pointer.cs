using System.Numerics;

namespace WildFive.Engine;

/// <summary>The mouse or a finger.</summary>
public sealed partial class Pointer(int id)
{
    internal Input.Switch Button;
    internal Vector2 Next;
    internal float NextWheel;

    public int Id => id;

    /// <summary>In pixels of the window, from the upper left.</summary>
    public Vector2 Position { get; private set; }
    public Vector2 Delta { get; private set; }

    /// <summary>Notches that its wheel has turned in this frame, above 0 away from the player.</summary>
    public float Wheel { get; private set; }
    public bool IsDown => Button.IsHeld;
    public bool WentDown => Button.WentDown;
    public bool WentUp => Button.WentUp;

    internal void BeginFrame()
    {
        Delta = Next - Position;
        Position = Next;
        (Wheel, NextWheel) = (NextWheel, 0);
        Button.BeginFrame();
    }

    /// <summary>Nobody can tell any more what it does: it goes up, but that is no click.</summary>
    internal void Lose()
    {
        _clicked = null;
        Button.Release();
    }
}
