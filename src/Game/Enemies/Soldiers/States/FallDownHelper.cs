namespace WildFive.SoldierStates;

/// <summary>A knock-down: through the air the way of the blow, perhaps a rolling slide, a slide on the back, and then he lies still.
/// Who slides off an edge falls on.</summary>
public sealed class FallDownHelper(Entity owner)
{
    private Parabola2 _fallDownParabola = null!; // set by Play
    private Callback _doneCallback = null!;
    private float _rollDistance, _rollSpeed, _slideDistance, _slideSpeed;
    private int _rollCount;
    private HDirection _direction;
    private State _currentState;

    private enum State { Fall, Slide, Down, FallDown }

    public bool IsFalling => _currentState == State.Fall;

    public void Play(Parabola2 parabola, float slideDistance, float slideSpeed, bool isDown, Callback doneCallback) =>
        Play(parabola, 0, 0, parabola, slideDistance, slideSpeed, 1, isDown, doneCallback);

    /// <param name="fallTop">How far he still rises; not above 0 for none.</param>
    /// <param name="fallSlideDistance">Of the rolling slide after the first landing; 0 for none.</param>
    /// <param name="fallDownParabola">Of a fall from an edge.</param>
    /// <param name="isDown">Falls at once.</param>
    public void Play(Parabola2 fallParabola, float fallTop, float fallSlideDistance, Parabola2 fallDownParabola, float slideDistance,
        float slideSpeed, int rollCount, bool isDown, Callback doneCallback)
    {
        (_rollDistance, _rollSpeed, _rollCount) = (fallSlideDistance, (fallParabola.SpeedX + slideSpeed) / 2, rollCount);
        (_fallDownParabola, _slideDistance, _slideSpeed, _doneCallback) = (fallDownParabola, slideDistance, slideSpeed, doneCallback);
        (_direction, _currentState) = (owner.DamagedDirection, State.Fall);
        owner.AnimationTrigger = TriggerHelper.Fall;
        if (fallTop > 0) owner.JumpUp(fallParabola, fallTop, _direction);
        else if (isDown) owner.JumpDown(fallParabola, _direction);
        else owner.JumpUp(fallParabola, _direction);
    }

    public void OnLanding()
    {
        if (_currentState is not (State.Fall or State.FallDown)) return;
        if (_rollDistance > 0) Roll();
        else Slide();
    }

    public void OnOutOfPlatform()
    {
        if (_currentState != State.Slide) return;
        (owner.AnimationSpeed, _currentState) = (1, State.FallDown);
        owner.JumpDown(_fallDownParabola, _direction);
    }

    public void OnLostPlatform() => OnOutOfPlatform();

    /// <summary>Something else moves him now. The end of a slide may still be told in the same step.</summary>
    public void Stop() => (owner.AnimationSpeed, _currentState) = (1, State.Down);

    private void Roll()
    {
        var distance = _rollDistance;
        _rollDistance = 0;
        (owner.AnimationTrigger, _currentState, owner.AnimationSpeed) = (TriggerHelper.FallSlide, State.Slide, _rollCount * _rollSpeed / distance);
        owner.HMoveBy(distance, _rollSpeed, _direction, () =>
        {
            if (_currentState != State.Slide) return;
            owner.AnimationSpeed = 1;
            if (owner.IsGround) Slide();
        });
    }

    private void Slide()
    {
        (owner.AnimationTrigger, _currentState) = (TriggerHelper.Down, State.Slide);
        owner.SlideOnBack(_slideDistance, _slideSpeed, _direction, () =>
        {
            if (_currentState != State.Slide || !owner.IsGround) return;
            owner.StopMove();
            _currentState = State.Down;
            _doneCallback();
        });
    }
}
