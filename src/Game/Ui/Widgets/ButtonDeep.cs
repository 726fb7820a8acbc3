/*
 * Shifts the child widgets by DeepVector while the button is held, and puts them back when the
 * pointer leaves or lets go. Put counts from the stored places, so repeated calls don't add up.
 */
using System.Numerics;

namespace WildFive;

/// <summary>What lies on a button moves with its face while it is held down.</summary>
public class ButtonDeep : Component, IPress, IEnter
{
    /// <summary>
    /// Matches _originalPos index by index. Children added later don't move along.
    /// </summary>
    private Widget[] _childRects = []; // as they were when it was created
    private Vector2[] _originalPos = [];
    /// <summary>
    /// Stays true when the pointer slides off, so that coming back pushes the face in again.
    /// </summary>
    private bool isDown;

    public Vector2 DeepVector { get; init; } = new(-11, 0);
    public Button? Button { get; init; }

    public virtual void Pressed(Pointer pointer)
    {
        if (Button is { Interactable: false }) return;
        isDown = true;
        Put(DeepVector);
    }

    public virtual void Released(Pointer pointer)
    {
        // Doesn't ask whether the button is locked, so one that gets locked while it is held still
        // comes up.
        isDown = false;
        Put(Vector2.Zero);
    }

    public virtual void Exited(Pointer pointer)
    {
        if (isDown) Put(Vector2.Zero);
    }

    public virtual void Entered(Pointer pointer)
    {
        if (isDown) Put(DeepVector);
    }

    protected override void Created()
    {
        _childRects = [.. Node.Children.OfType<Widget>()];
        _originalPos = [.. _childRects.Select(static child => child.Place)];
    }

    private void Put(Vector2 offset)
    {
        for (var i = 0; i < _childRects.Length; i++) _childRects[i].Place = _originalPos[i] + offset;
    }
}
