/*
 * Lets a soldier appear out of an effect: hidden on entry, shown once AppearDelayTime has passed,
 * and reset AppearDuration after that.
 */
namespace WildFive.SoldierStates;

/// <summary>Out of the cloud in which he has come after the hero.</summary>
public sealed class Return : Agent
{
    private float _time; // s

    public override bool Damageable => false;
    public override bool CanBeOverlaped => true;
    public override bool CanBeGrabbed => false;

    public override void OnEnter()
    {
        base.OnEnter();
        _time = 0;
        Owner.SetDirectionToPlayer();
        Owner.ShowFigure(false);
        AnimationTrigger = TriggerHelper.Stand;
        EffectManager.PlayEnemyAppearEffect(Owner.Node);
    }

    public override void OnExit()
    {
        base.OnExit();
        // Leaving before the delay is over must show him too, or he would stay hidden in the next
        // state.
        Owner.ShowFigure(true);
    }

    public override void OnUpdate()
    {
        _time += Clock.Delta;
        if (_time > EnemySpawner.AppearDelayTime) Owner.ShowFigure(true);
        // Both limits count from entry: with a delay of 0.3 and a duration of 0.5 he resets after
        // 0.8 s.
        if (_time > EnemySpawner.AppearDelayTime + EnemySpawner.AppearDuration) Owner.OnReset();
    }
}
