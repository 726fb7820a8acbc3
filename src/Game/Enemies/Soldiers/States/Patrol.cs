/*
 * Paces a soldier to and fro in a window centred on the spot where he entered the state, looking
 * around at some of the turns. OnEnter starts the first leg, and the end of a leg calls Arrive,
 * which hands over to a chase or turns him through Stand. _searchTime separates the phases: above
 * 0 he looks around, otherwise he walks.
 */
namespace WildFive.SoldierStates;

/// <summary>Keeps watch around the place where he began.</summary>
public sealed class Patrol : Pacing
{
    private const int MaxTurns = 2; // without room on either side he looks around

    private float _searchAnimLength, _searchTime; // s
    private Callback _arrive = null!; // made at the start

    public override void OnEnter()
    {
        base.OnEnter();
        SetWindow(Config.PatrolWidth.Random);
        _searchTime = 0;
        // He starts in the middle, so the first leg is half the width: with a width of 6 he goes 3
        // at most, and later legs may take 6.
        if (!Walk(Owner.Direction, Width / 2) && !Walk(Owner.OppositeDirection, Width / 2)) Stand();
    }

    public override void OnUpdate()
    {
        if (IsPlayerDetected(Config.PatrolDetectRange)) Owner.OnChase(false);
        else if (_searchTime > 0)
        {
            _searchTime -= Clock.Delta;
            if (_searchTime <= 0 && !WalkBack()) Stand();
        }
        else if (Owner.IsComradeNear(Owner.Direction)) Stand();
    }

    public override void OnOutOfPlatform() => Owner.OnFall();
    public override void OnHitBlock() => Stand();

    protected override void OnStart() => (_searchAnimLength, _arrive) = (LengthOf("search"), IfStill(Arrive));

    private void Arrive()
    {
        if (!CheckChaseToActiveWindow()) Stand();
    }

    // Looks around, or goes back at once.
    private void Stand()
    {
        // The config is asked again before each turn. With both sides blocked, WalkBack fails
        // twice and he looks around instead of turning for ever.
        for (var turns = 0; turns < MaxTurns && !Config.PatrolRandomSearch; turns++)
            if (WalkBack()) return;
        Owner.StopMove();
        (AnimationTrigger, _searchTime) = (TriggerHelper.Search, _searchAnimLength);
    }

    private bool WalkBack()
    {
        Owner.TurnAbout();
        return Walk(Owner.Direction, Width);
    }

    /// <summary>
    /// Without room it fails before animation, facing or movement change, so callers can try the
    /// other side.
    /// </summary>
    private bool Walk(HDirection direction, float distance)
    {
        var room = GetRoom(direction, distance);
        if (room <= 0) return false;
        AnimationTrigger = TriggerHelper.Walk;
        Owner.Direction = direction;
        HMoveBy(room, Config.PatrolSpeed, _arrive);
        return true;
    }
}
