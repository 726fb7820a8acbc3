/*
 * Walks the hero to a given X at walking speed, takes no damage meanwhile, and hands the callback
 * to HMoveTo. Construct must come before OnEnter, which uses both stored values.
 */
namespace WildFive.HeroStates;

/// <summary>Walks to a place by itself.</summary>
public sealed class AutoRun : PlayerAgent
{
    private float _endX;
    private Callback? _callback;

    public override PlayerState State => PlayerState.AutoRun;
    public override bool Damageable => false;

    public void Construct(float endX, Callback callback) => (_endX, _callback) = (endX, callback);

    public override void OnEnter()
    {
        base.OnEnter();
        Player.ShowAnimation(TriggerHelper.Walk, standing: false);
        Player.HMoveTo(_endX, Config.WalkSpeed, _callback);
    }
}
