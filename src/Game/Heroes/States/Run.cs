/*
 * Keeps the hero running and leaves two particle trails behind him. Entry sets the speed and makes
 * the trails, each update first tries a remembered press and then emits, and exit destroys the
 * trails. Letting go of the button or losing the ground ends the run.
 */
using System.Numerics;

namespace WildFive.HeroStates;

/// <summary>Runs, with dust and wind behind him.</summary>
public sealed class Run : PlayerAgent
{
    private ParticleSystemController? _dustController, _windController;

    public override PlayerState State => PlayerState.Run;
    /// <summary>
    /// With the run attack enabled, the attack button starts a dash instead.
    /// </summary>
    public override bool Shootable => !Player.RunAttackEnabled;

    private RunData Data => Player.RunData;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.ShowAnimation(TriggerHelper.Run, standing: false);
        Player.Walk(Data.Speed);
        // Must come before the new trails are made: it removes those of an earlier entry that had
        // no exit.
        OnEnd();
        _dustController = Trail(Player.Ammo > 0 ? Data.GunDustEffect : Data.DustEffect);
        _windController = Trail(Data.WindEffect);
    }

    public override void OnUpdate()
    {
        // A press that was used may have ended the run and its trails, so nothing is emitted after
        // it.
        if (TakesUp(Player.ActionButtonType)) return;
        _dustController?.HEmit(Player.Node.Position, Data.DustStep);
        _windController?.HEmit(Player.Node.Position, Data.WindStep);
    }

    public override void OnExit()
    {
        OnEnd();
        base.OnExit();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        // Pressing the way he already runs changes nothing.
        if (type.Direction() != Player.Direction) Player.ExecNavigationButton(type);
    }

    public override void OnNavigationButtonReleased(ControlButtonType type) => Player.OnStand();

    public override bool OnActionButtonPressed(ControlButtonType type)
    {
        if (!type.IsAttack() || !Player.RunAttackEnabled) return Player.ExecActionButton(type);
        Player.OnRunAttack();
        return true;
    }

    public override void OnOutOfPlatform() => Player.OnJumpDown();
    public override void OnLostPlatform() => Player.OnJumpDown();

    // What he pressed shortly before he landed and ran on
    private bool TakesUp(ControlButtonType pressed)
    {
        // Goes through the handler of this state, so a remembered attack can become a run attack.
        // An unused press is not cleared and is tried again in the next step.
        if (pressed.IsNone() || !OnActionButtonPressed(pressed)) return false;
        Player.ClearActionButton();
        return true;
    }

    // Its shape is written for a body that looks left: behind a hero who runs to the right.
    private ParticleSystemController? Trail(Template? template)
    {
        if (template == null) return null;
        var (controller, back) = (template.Copy().Below<ParticleSystemController>()!, Player.OppositeDirection);
        var offset = template.Prototype.LocalPosition;
        // An offset of (-0.4, 0.1, 0) stays as it is when he runs right, and becomes (0.4, 0.1, 0)
        // when he runs left.
        controller.Construct(Player.Node.Position, back.IsRight() ? offset * new Vector3(-1, 1, 1) : offset, back, emitAtAwake: true);
        return controller;
    }

    private void OnEnd()
    {
        _dustController.SafeDestroy();
        _windController.SafeDestroy();
        (_dustController, _windController) = (null, null);
    }
}
