/*
 * Stands looking around for a random time. A detected hero leads to a joke or a chase; when the
 * time runs out he goes on patrol.
 */
namespace WildFive.SoldierStates;

/// <summary>The hero got away: where is he?</summary>
public sealed class Search : Agent
{
    private float _remainTime; // s

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        (AnimationTrigger, _remainTime) = (TriggerHelper.Search, Config.SearchTime.Random);
    }

    public override void OnUpdate()
    {
        // Comes before the countdown, so a hero detected in the last update still counts.
        if (IsPlayerDetected(Config.SearchDetectRange))
        {
            if (Config.SearchRandomJoke) Owner.OnJoke(JokeType.Move);
            else Owner.OnChase(false);
            return;
        }
        _remainTime -= Clock.Delta;
        if (_remainTime <= 0) Owner.OnPatrol();
    }
}
