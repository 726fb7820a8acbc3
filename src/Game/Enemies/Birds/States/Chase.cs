/*
 * Goes to Engage as soon as no platform stands between bird and hero; otherwise it flies to a
 * corner of the blocking one, rests, and enters itself again to plan from the new place. The count
 * of plans outlives these entries, because the state object is kept.
 */
using System.Numerics;

namespace WildFive.BirdStates;

/// <summary>Finds its way to the hero round what is between them.</summary>
public sealed class Chase(Bird owner) : BirdState(owner)
{
    /// <summary>
    /// The fifth blocked entry in a row plans nothing: it clears the count and calls LookFromAbove.
    /// </summary>
    private const int MostPlans = 4; // in vain, one after the other

    private Vector2 _chaseDestination;
    private int _plans;
    private bool _chasing;
    private float _chaseStopTime; // s

    public override bool IsAtEase => true;

    /// <summary>Rests after a detour.</summary>
    public void Idle() => Pause(Config.ChaseIdle);

    /// <summary>Rests because there is no way.</summary>
    public void GiveUp() => Pause(Config.ChaseGiveUpTime);

    protected override void OnEnter()
    {
        Owner.SetAnimationTrigger(FlyTrigger);
        if (Owner.GetBlockPlatform(Owner.PlayerPos) is not { } blocker) BeginFight();
        else if (++_plans <= MostPlans) FlyRound(blocker);
        else
        {
            _plans = 0;
            Owner.LookFromAbove();
        }
    }

    protected override void OnUpdate()
    {
        if (!_chasing)
        {
            // Entering the same state anew runs OnEnter, which looks for a blocker again.
            if (Time >= _chaseStopTime) Owner.ChangeState(Owner.ChaseState);
        }
        else if (!Owner.MoveTo(_chaseDestination, Owner.CarryBomb ? Config.CarryBombSpeed : Config.ChaseSpeed)) Owner.TurnAwayIfHeld();
        else if (Owner.GetBlockPlatform(Owner.PlayerPos) == null) BeginFight();
        else Idle();
    }

    private void BeginFight()
    {
        _plans = 0;
        Owner.ChangeState(Owner.EngageState);
    }

    /// <summary>
    /// Time starts again at zero, so the rest is measured from now and not from entering the state.
    /// </summary>
    private void Pause(float time) => (_chasing, Time, _chaseStopTime) = (false, 0, time);

    // By the free corner that lies nearest to the hero. The one farthest from the bird is behind what is in the way.
    private void FlyRound(ContactBox blocker)
    {
        // The corners are places for the bottom middle of the bird's box. A wall from x 0 to 4 and
        // y 2 to 3, a bird 1 wide and 0.8 high and a gap of 0.3 give x -0.8 or 4.8 and y 3.3 or
        // 0.9.
        var (wall, (width, height), gap) = (blocker.Edges(), (Owner.Collider.Width(), Owner.Collider.Height()), Config.ChasePadding);
        var (left, right, above, below) = (wall.Left - width / 2 - gap, wall.Right + width / 2 + gap, wall.Top + gap, wall.Bottom - height - gap);
        ReadOnlySpan<Vector2> corners = [new(left, above), new(right, above), new(right, below), new(left, below)];
        var (farthest, nearest) = (0f, float.MaxValue);
        foreach (var corner in corners) farthest = Math.Max(farthest, Vector2.Distance(corner, Owner.BirdPos));
        foreach (var corner in corners)
        {
            var way = Vector2.Distance(corner, new(Player.Node.Position.X, Player.Node.Position.Y));
            // The exact comparison works because the same distance is computed again from the same
            // values. IsFree comes last, so it is asked only about corners that would win.
            if (way >= nearest || Vector2.Distance(corner, Owner.BirdPos) == farthest || !IsFree(corner)) continue;
            (_chaseDestination, nearest) = (corner, way);
        }
        // No corner passed if nearest still has its starting value.
        _chasing = nearest < float.MaxValue;
        if (_chasing) Owner.SetDirection(right: _chaseDestination.X > Place.X);
        else GiveUp();
    }

    /// <summary>
    /// WithinArea gives back a place inside the area unchanged, so any difference means that the
    /// corner lies outside.
    /// </summary>
    private bool IsFree(Vector2 corner) => Owner.WithinArea(corner) == corner && Owner.GetBlockPlatform(corner) == null;
}
