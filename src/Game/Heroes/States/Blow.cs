/*
 * Holds what blows on the ground share: a ready flag that gates the buttons, and one attack effect
 * that is destroyed with the state. A subclass sets IsReady and calls ShowEffect; losing the
 * ground turns the blow into a fall.
 */
namespace WildFive.HeroStates;

/// <summary>A blow with both feet on the ground. Once he is ready, the next action may follow.</summary>
public abstract class Blow : PlayerAgent
{
    private Node? _attackEffect;

    protected bool IsReady { get; set; }

    public override void OnEnter()
    {
        base.OnEnter();
        IsReady = false;
    }

    public override void OnExit()
    {
        Player.DestroyEffect(_attackEffect);
        _attackEffect = null;
        base.OnExit();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        if (IsReady) Player.OnWalk();
    }

    public override bool OnActionButtonPressed(ControlButtonType type) => IsReady && Player.ExecActionButton(type);
    public override void OnOutOfPlatform() => Player.OnFall();
    public override void OnLostPlatform() => Player.OnFall();

    protected void ShowEffect(Template? template)
    {
        // The effect shown before goes first, because the field can track only one.
        Player.DestroyEffect(_attackEffect);
        _attackEffect = Player.CreateChild(template);
    }
}
