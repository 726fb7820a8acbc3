/*
 * Flies to a random point of the area, hovers there, passes through Joke and comes back for
 * another point; at the sight of the hero it changes to Chase, whether flying or resting. The area
 * is laid around the bird on entering, unless the way led through a rest, which keeps the old one.
 */
using System.Numerics;

namespace WildFive.BirdStates;

/// <summary>Flies about in an area of its own until it sees the hero.</summary>
public sealed class Wander(Bird owner) : BirdState(owner)
{
    private const float Climb = 3; // units

    private Vector2 _wanderMinPos, _wanderMaxPos, _wanderDestination;
    private bool _isWanderStop, _holdWanderRange;

    public override bool CanBeGrabbed => true;
    public override bool IsAtEase => true;

    /// <summary>Hovers for a moment where it is.</summary>
    public void Idle()
    {
        // Time starts again, so WanderIdleTime counts from this stop.
        Owner.StopMove();
        (Time, _isWanderStop) = (0, true);
    }

    /// <summary>Up first, and there is more room from then on.</summary>
    public void Rise()
    {
        // Belongs after entering, since OnEnter lays out the area anew unless it is held. The
        // destination keeps its X.
        _wanderMaxPos.Y += Climb;
        FlyTo(_wanderDestination with { Y = _wanderMaxPos.Y });
    }

    public override void OnExit() => Owner.CollisionPadding = 0;

    /// <summary>
    /// The destination may lie behind the obstacle, so it is dropped and another is drawn after the
    /// rest.
    /// </summary>
    public override void OnHitPlatform() => Idle();

    public void ShowShapes()
    {
        GizmosHelper.DrawRect(_wanderMinPos.X, _wanderMinPos.Y, _wanderMaxPos.X, _wanderMaxPos.Y, MyColor.Yellow);
        var destination = new Vector3(_wanderDestination, 0);
        GizmosHelper.DrawLine(Owner.Node.Position, destination, MyColor.Yellow);
        GizmosHelper.DrawPoint(destination, MyColor.Red);
    }

    protected override void OnEnter()
    {
        Owner.LeaveGround();
        Owner.SetAnimationTrigger(FlyTrigger);
        // A bird at (10, 5) with an area of 4 by 1.2 gets x 8 to 12 and y 4.4 to 5.6.
        if (!_holdWanderRange) (_wanderMinPos, _wanderMaxPos) = (Place - Config.WanderArea / 2, Place + Config.WanderArea / 2);
        _holdWanderRange = false;
        var x = Chance.Between(_wanderMinPos.X, _wanderMaxPos.X);
        FlyTo(new(x, Chance.Between(_wanderMinPos.Y, _wanderMaxPos.Y)));
        // Has to follow FlyTo, which turns the bird towards its destination.
        if (Owner.SeesPlayer) Owner.SetDirectionToPlayer(); // it will chase him at once
    }

    protected override void OnUpdate()
    {
        if (_isWanderStop && Time >= Config.WanderIdleTime)
        {
            // Without this the area would be centred on each resting place, and the bird would
            // drift away.
            _holdWanderRange = true;
            Owner.ChangeState(Owner.JokeState);
        }
        if (!_isWanderStop && Owner.MoveTo(_wanderDestination, Owner.CarryBomb ? Config.CarryBombSpeed : Config.WanderSpeed)) Idle();
        if (Owner.SeesPlayer) Owner.ChangeState(Owner.ChaseState);
    }

    private void FlyTo(Vector2 destination)
    {
        // WithinArea comes second, so the bird's own limits prevail over the wander area.
        _wanderDestination = Owner.WithinArea(Vector2.Clamp(destination, _wanderMinPos, _wanderMaxPos));
        _isWanderStop = false;
        Owner.SetDirection(right: _wanderDestination.X > Place.X);
    }
}
