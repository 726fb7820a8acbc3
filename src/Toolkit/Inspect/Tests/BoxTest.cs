/*
 * Tries out the side detection of ColliderHelper with two moving boxes and draws the result.
 * TestCollisionDirection starts both; each BoxTest moves in Step and notes its place in
 * AfterFrame, until Touched stops it and runs its callback. That callback, set in Started on one
 * box only, ends the run and has the box work out the sides of both. ShowShapes then marks the
 * side that was hit.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A box that flies straight on until it touches another one, and shows which side was hit.</summary>
public sealed class BoxTest : Component
{
    private const int HitLines = 5;
    private const float Segment = 0.2f, Gap = 0.1f, WayLength = 10;

    private ContactBox _collider = null!; // set when created
    private Direction _collisionDirection = Direction.None;
    private Vector3 _startPosition, _lastPosition, _way;
    private bool _isMoving;

    public Colour Color { get; init; } = Colour.White;
    public float Angle { get; init; }      // degrees
    public float Speed { get; init; } = 10; // units a second

    public Callback? CollisionCallback { get; set; }
    public Direction CollisionDirection => _collisionDirection;

    /// <summary>
    /// The present place becomes the new start, so playing again without Restart moves the start
    /// along.
    /// </summary>
    public void Play()
    {
        (_startPosition, _way) = (Node.Position, VectorHelper.DegreeToVector3(Angle));
        _isMoving = true;
    }

    /// <summary>Back to where it started. One that flies goes on flying.</summary>
    public void Restart()
    {
        _collisionDirection = Direction.None;
        // _lastPosition goes back too, or the dashed outline would still be measured from the old
        // flight.
        Node.Position = _lastPosition = _startPosition;
    }

    public bool IsOverlap(BoxTest other) => _collider.IsOverlap(other._collider);

    /// <summary>Of both, by where they were a frame ago.</summary>
    public void SetCollisionDirection(BoxTest other)
    {
        _collisionDirection = ColliderHelper.GetCollisionDirection(_collider, _lastPosition, other._collider, other._lastPosition);
        // The second box is set from the first one's answer, so one call serves both and they
        // cannot contradict each other.
        other._collisionDirection = _collisionDirection.Reverse();
    }

    protected override void Created() => (_collider, _lastPosition, _startPosition) = (Node.Get<ContactBox>()!, Node.Position, Node.Position);

    protected override void Step()
    {
        if (_isMoving) Node.Position += Speed * Clock.Delta * _way;
    }

    protected override void AfterFrame()
    {
        // No longer noted once the box has stopped, so its last step stays on record for the side
        // test and the outline.
        if (_isMoving) _lastPosition = Node.Position;
    }

    protected override void Touched(ContactBox other)
    {
        if (!_isMoving) return;
        // Cleared before the callback, so that a Play called from there is not undone.
        _isMoving = false;
        CollisionCallback?.Invoke();
    }

    protected override void ShowShapes()
    {
        var (left, bottom, right, top) = _collider.GetAABB();
        // The outline is the box put back by its last step: with left at 2 and a step of 0.2 to
        // the right, it begins at 1.8.
        var moved = Node.Position - _lastPosition;
        GizmosHelper.DrawDashRect(left - moved.X, bottom - moved.Y, right - moved.X, top - moved.Y, Segment, Gap, new(0.5f, 0.5f, 0.5f));
        GizmosHelper.FillRect(left, bottom, right, top, Color);
        GizmosHelper.DrawDashLine(Node.Position, Angle, WayLength, Segment, Gap, color: MyColor.Boundary);

        var opposite = new Colour(1 - Color.R, 1 - Color.G, 1 - Color.B);
        if (_collisionDirection is Direction.Left or Direction.Right)
            GizmosHelper.DrawVLines(_collisionDirection == Direction.Left ? left : right, bottom, top, HitLines, opposite);
        if (_collisionDirection is Direction.Down or Direction.Up)
            GizmosHelper.DrawHLines(_collisionDirection == Direction.Down ? bottom : top, left, right, HitLines, opposite);
    }
}

/// <summary>Lets two boxes fly at each other and asks one of them which sides have met.</summary>
/// <param name="is1vs2">Asks the first box, when it is hit; else the second one.</param>
public sealed class TestCollisionDirection(BoxTest? box1, BoxTest? box2, bool is1vs2 = true) : Component
{
    private const float Margin = 10; // px

    private bool _isPlaying, _isPlayed;

    public void Play()
    {
        if (_isPlaying) return;
        _isPlaying = _isPlayed = true;
        box1?.Play();
        box2?.Play();
    }

    public void Restart()
    {
        box1?.Restart();
        box2?.Restart();
        _isPlaying = _isPlayed = false;
    }

    public void Replay()
    {
        // Restart clears _isPlaying; without that, Play would return at once.
        Restart();
        Play();
    }

    protected override void Started()
    {
        if (box1 == null || box2 == null) return;
        // Only the asked box gets a callback, so Finish does not run a second time when the other
        // one is hit.
        if (is1vs2) box1.CollisionCallback = () => Finish(box1, box2);
        else box2.CollisionCallback = () => Finish(box2, box1);
    }

    protected override void ShowPanel()
    {
        if (box1 == null || box2 == null) return;
        GUIHelper.LayoutTopLeft(Margin, Margin, () =>
        {
            // While the boxes fly, only Reload can be pressed. A press changes the flags at once,
            // so the buttons below already follow them in the same pass.
            ShowButton("Play", !_isPlaying && !box1.IsOverlap(box2), Play);
            ShowButton("Restart", !_isPlaying && _isPlayed, Restart);
            ShowButton("Replay", !_isPlaying && _isPlayed, Replay);
            ShowButton("Reload", true, static () => Scenes.Load(Scenes.Current));
        });
    }

    private void Finish(BoxTest asked, BoxTest other)
    {
        _isPlaying = false;
        asked.SetCollisionDirection(other);
    }

    private static void ShowButton(string text, bool isEnabled, Action press)
    {
        Panel.Enabled = isEnabled;
        if (Panel.Button(text)) press();
        // Enabled outlasts this button, so it is set back, or the controls after it would be off
        // as well.
        Panel.Enabled = true;
        Panel.Gap(Margin);
    }
}
