/*
 * Keeps a grabbed enemy until Grabber.GrabTime has passed, then stands; before that, a direction
 * button throws him and an action button goes to ExecActionButton.
 */
namespace WildFive.HeroStates;

/// <summary>With an enemy in his hands.</summary>
public sealed class Hold : PlayerAgent
{
    private float _time; // s

    public override PlayerState State => PlayerState.Hold;
    public override bool CanHoldAttack => true;
    public override bool Shootable => true;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        (Player.AnimationTrigger, _time) = (TriggerHelper.Hold, 0);
    }

    public override void OnUpdate()
    {
        _time += Clock.Delta;
        // This state needs a hero who has a Grabber; without one this line throws.
        if (_time >= Player.Grabber!.GrabTime) Player.OnStand();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type) => Player.OnThrow(type.Direction());
    public override bool OnActionButtonPressed(ControlButtonType type) => Player.ExecActionButton(type);
}
