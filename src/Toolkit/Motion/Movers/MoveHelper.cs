/*
 * Keeps one mover of each kind and passes deltas, direction, speed and updates on to the current
 * one in _mover. A new motion first sets up its own mover and then makes it current. Walks with a
 * length or an end may bring a callback, which Begin stores and CheckCallback hands to OnFinished
 * once the mover is finished. A step therefore runs Update, lets the owner move by the deltas and
 * then asks CheckCallback. A walk that is over before it starts tells its callback at once.
 */
namespace WildFive;

/// <summary>All motions of one character, one at a time.</summary>
public sealed class MoveHelper
{
    private readonly HMover _hMover = new();
    private readonly HByMover _hByMover = new();
    private readonly HByCurveMover _hByCurveMover = new();
    private readonly HToMover _hToMover = new();
    private readonly AccMover _accMover = new();
    private readonly ParabolaMover _parabolaMover = new();
    /// <summary>
    /// BaseMover.Null stands here until the first motion, so the members below pass on without a
    /// null check.
    /// </summary>
    private BaseMover _mover = BaseMover.Null;
    private Callback? _callback;

    /// <summary>Gets what is to be called at the end of a way; without one it is called at once.</summary>
    public Callback<Callback> OnFinished { private get; set; } = static callback => callback();

    /// <summary>
    /// To be set before HMoveTo, which reads the owner's position to find the side of the end and
    /// whether it is reached.
    /// </summary>
    public Node Owner { set => _hToMover.Owner = value; }

    public bool Finished { get => _mover.Finished; set => _mover.Finished = value; }
    public float DeltaX { get => _mover.DeltaX; set => _mover.DeltaX = value; }
    public float DeltaY { get => _mover.DeltaY; set => _mover.DeltaY = value; }
    public HDirection HDirection { get => _mover.HDirection; set => _mover.HDirection = value; }
    public float Speed { get => _mover.Speed; set => _mover.Speed = value; }
    /// <summary>
    /// Reaches the jump mover even while another motion is current; the next JumpUp or JumpDown
    /// writes over it.
    /// </summary>
    public float JumpHeight { set => _parabolaMover.Height = value; }
    public float JumpSpeed { set => _parabolaMover.SpeedY = value; }

    public void HMove(float speed, HDirection direction)
    {
        _hMover.Move(speed, direction);
        _mover = _hMover;
    }

    /// <summary>A way of no length is done at once, and what moves now goes on.</summary>
    public void HMoveBy(float distance, float speed, HDirection direction, Callback? callback = null)
    {
        // Asked before MoveBy, for _hByMover may be the one walking now, and a restart would end
        // its way.
        if (distance <= 0)
        {
            Tell(callback);
            return;
        }
        _hByMover.MoveBy(distance, speed, direction);
        Begin(_hByMover, callback);
    }

    public void HMoveBy(AnimationCurveData curveData, HDirection direction, Callback? callback = null)
    {
        if (curveData.IsFinished(0))
        {
            Tell(callback);
            return;
        }
        _hByCurveMover.MoveBy(curveData, direction);
        Begin(_hByCurveMover, callback);
    }

    public void HMoveTo(float end, float speed, HDirection direction, Callback? callback = null)
    {
        _hToMover.MoveTo(end, speed, direction);
        Begin(_hToMover, callback);
    }

    /// <summary>The angle is measured from straight down.</summary>
    public void DMoveDown(float angle, float speed, float acc, HDirection direction) => Slide(angle + 270, speed, acc, direction);

    /// <summary>The angle is measured from straight up.</summary>
    public void DMoveUp(float angle, float speed, float acc, HDirection direction) => Slide(90 - angle, speed, acc, direction);

    public void JumpUp(float height, float speedX, float speedY, HDirection direction)
    {
        _parabolaMover.JumpUp(height, speedX, speedY);
        Fly(direction);
    }

    public void JumpUp(float height, float speedX, float speedY, float y, HDirection direction)
    {
        _parabolaMover.JumpUp(height, speedX, speedY, y);
        Fly(direction);
    }

    public void JumpUp(Parabola parabola, HDirection direction) => JumpUp(parabola.Height, parabola.SpeedX, parabola.SpeedY, direction);

    public void JumpUp(Parabola2 parabola, HDirection direction)
    {
        _parabolaMover.JumpUp(parabola);
        Fly(direction);
    }

    public void JumpUp(Parabola2 parabola, float top, HDirection direction)
    {
        _parabolaMover.JumpUp(parabola, top);
        Fly(direction);
    }

    /// <summary>
    /// The vertical speed follows from the width, and top is what is left to climb: distance 4,
    /// height 2, top 0.5 and speedX 6 give a vertical speed of 3 and a start at 1.5.
    /// </summary>
    public void JumpUp2(float distance, float height, float top, float speedX, HDirection direction)
    {
        _parabolaMover.JumpUp2(distance, height, top, speedX);
        Fly(direction);
    }

    public void JumpDown(float height, float speedX, float speedY, HDirection direction)
    {
        _parabolaMover.JumpDown(height, speedX, speedY);
        Fly(direction);
    }

    public void JumpDown(Parabola2 parabola, HDirection direction)
    {
        _parabolaMover.JumpDown(parabola);
        Fly(direction);
    }

    public void Stop() => _mover.Stop();

    public bool Update(float deltaTime) => _mover.Update(deltaTime);

    /// <summary>To be asked after the owner has moved: a walk that is over calls back in the same step.</summary>
    public void CheckCallback()
    {
        if (!_mover.Finished || _callback is not { } callback) return;
        // Cleared before the call, so that it is told once and a callback that begins a new walk
        // keeps the one it stores.
        _callback = null;
        OnFinished(callback);
    }

    private void Begin(BaseMover mover, Callback? callback)
    {
        // The mover must be set up by now, as its Finished decides.
        if (mover.Finished) Tell(callback);
        else (_mover, _callback) = (mover, callback);
    }

    private void Tell(Callback? callback)
    {
        if (callback != null) OnFinished(callback);
    }

    /// <summary>
    /// Takes the angle from the horizontal: 30 degrees from straight down arrive as 300, 30 from
    /// straight up as 60.
    /// </summary>
    private void Slide(float angle, float speed, float acc, HDirection direction)
    {
        _accMover.Move(angle, speed, acc);
        _accMover.HDirection = direction;
        _mover = _accMover;
    }

    private void Fly(HDirection direction)
    {
        _parabolaMover.HDirection = direction;
        _mover = _parabolaMover;
    }
}
