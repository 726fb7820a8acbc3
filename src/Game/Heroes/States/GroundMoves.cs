/*
 * Holds the hero's states for moving on the ground: standing, walking, running, walking by script
 * and slipping. Each sets its animation and motion in OnEnter, then turns button and platform
 * events into calls on Player, which lead to the next state. Such a call can end the present state
 * at once, so code that follows one returns or tests IsExited. Stand and Walk hand a pressed
 * action button straight to Player.ExecActionButton, while Run first looks for a run attack.
 */
using System.Numerics;

namespace WildFive.HeroStates;

/// <summary>Rests on the ground, and takes up whatever was pressed in the meantime.</summary>
public sealed class Stand : PlayerAgent
{
    public override PlayerState State => PlayerState.Stand;
    public override bool Shootable => true;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.StopMove();
        Player.UpdateDirection();
        Player.ShowAnimation(TriggerHelper.Stand, standing: true);
        Player.BroadcastLanding();
        // The landing broadcast can already have moved the hero to another state, which the
        // buttons below must not override.
        if (IsExited || !Player.ControlEnabled) return;
        // A run carried through a jump goes on if its direction is still held. Otherwise a waiting
        // action button comes before a direction button.
        if (Player.PrevJumpRunning && Player.HoldingNavigationButtonType.Direction() == Player.Direction) Player.OnRun();
        else if (!Player.ExecActionButton()) Player.ExecNavigationButton();
    }

    public override void OnUpdate() => Player.UpdateGun();
    public override void OnNavigationButtonPressed(ControlButtonType type) => Player.OnWalk();
    public override bool OnActionButtonPressed(ControlButtonType type) => Player.ExecActionButton(type);
    public override void OnOutOfPlatform() => Player.OnFall();
    public override void OnLostPlatform() => Player.OnFall();
}

/// <summary>Walks. The same direction pressed twice in a short time makes him run.</summary>
public sealed class Walk : PlayerAgent
{
    private const float None = -1;

    public override PlayerState State => PlayerState.Walk;
    public override bool Shootable => true;

    /// <summary>When the last walk or run began, in seconds of game time; -1 for never.</summary>
    public float RunStartTime { get; set; } = None;

    public override void OnEnter()
    {
        base.OnEnter();
        var turned = Player.UpdateDirection();
        if (Player.CanRun())
        {
            var now = (float)Clock.Now;
            // A run needs two walks begun the same way within the limit. With a limit of 0.3 s,
            // walks at 10.0 and 10.2 make a run, while walks at 10.0 and 10.5 only move the start
            // to 10.5. Turning also starts the count afresh.
            if (!turned && RunStartTime != None && now - RunStartTime <= Config.WalkToRunMaxTime)
            {
                // Cleared so that the walk after this run counts as a first press and can't become
                // a run by itself.
                RunStartTime = None;
                Player.OnRun();
                return;
            }
            RunStartTime = now;
        }
        Player.ShowAnimation(TriggerHelper.Walk, standing: false);
        Player.Walk(Config.WalkSpeed);
        Player.Grabber?.OnEnter();
    }

    public override void OnUpdate()
    {
        Player.UpdateGun();
        // UpdateGun can end the walk, and the grabber must not work for a state that was left.
        if (!IsExited) Player.Grabber?.Update();
    }

    public override void OnNavigationButtonPressed(ControlButtonType type)
    {
        if (type.Direction() == Player.Direction) return;
        Player.ExecNavigationButton(type);
        Player.Grabber?.OnPlayerDirectionChanged();
    }

    public override void OnNavigationButtonReleased(ControlButtonType type) => Player.OnStand();
    public override bool OnActionButtonPressed(ControlButtonType type) => Player.ExecActionButton(type);
    public override void OnOutOfPlatform() => Player.OnJumpDown();
    public override void OnLostPlatform() => Player.OnJumpDown();
}

/// <summary>Runs, with dust and wind behind him.</summary>
public sealed class Run : PlayerAgent
{
    private ParticleSystemController? _dustController, _windController;

    public override PlayerState State => PlayerState.Run;
    /// <summary>
    /// With a run attack, the attack button belongs to OnRunAttack, as OnActionButtonPressed shows.
    /// </summary>
    public override bool Shootable => !Player.RunAttackEnabled;

    private RunData Data => Player.RunData;

    public override void OnEnter()
    {
        base.OnEnter();
        Player.ShowAnimation(TriggerHelper.Run, standing: false);
        Player.Walk(Data.Speed);
        // Drops trails left from an earlier entry, since the fields are about to be overwritten
        // and the old controllers would be lost.
        OnEnd();
        // The dust is chosen once, on entry; ammo that changes during the run doesn't alter it.
        _dustController = Trail(Player.Ammo > 0 ? Data.GunDustEffect : Data.DustEffect);
        _windController = Trail(Data.WindEffect);
    }

    public override void OnUpdate()
    {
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

    // Its shape is written for a body that looks left: behind a hero who runs to the right.
    private ParticleSystemController? Trail(Template? template)
    {
        if (template == null) return null;
        var (controller, back) = (template.Copy().Below<ParticleSystemController>()!, Player.OppositeDirection);
        var offset = template.Prototype.LocalPosition;
        // A run to the right has its back to the left and keeps the offset, say (-0.5, 0.1, 0); a
        // run to the left mirrors X and gets (0.5, 0.1, 0).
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

/// <summary>Walks to a place by itself.</summary>
public sealed class AutoRun : PlayerAgent
{
    private float _endX;
    private Callback? _callback;

    public override PlayerState State => PlayerState.AutoRun;
    public override bool Damageable => false;

    /// <summary>
    /// Must be called before the state is entered, because OnEnter passes both values on to
    /// HMoveTo.
    /// </summary>
    public void Construct(float endX, Callback callback) => (_endX, _callback) = (endX, callback);

    public override void OnEnter()
    {
        base.OnEnter();
        Player.ShowAnimation(TriggerHelper.Walk, standing: false);
        Player.HMoveTo(_endX, Config.WalkSpeed, _callback);
    }
}

/// <summary>Slides off the back of something large that he landed on.</summary>
public sealed class Slip : PlayerAgent
{
    private ContactBox? _bottomCollider;

    public override PlayerState State => PlayerState.Slip;

    public override void OnEnter()
    {
        base.OnEnter();
        _bottomCollider = Player.SlipCollider;
        // Slides to the side of the collider's node on which the hero stands. Standing exactly
        // over it, or having no collider, sends him right.
        var side = _bottomCollider != null && Player.Node.Position.X < _bottomCollider.Node.Position.X ? HDirection.Left : HDirection.Right;
        // The angle is the complement of the configured one: a SlipAngle of 30 gives 60.
        Player.DMoveDown(90 - Config.SlipAngle, Config.SlipSpeed, Config.SlipAcc, side);
    }

    public override void OnNavigationButtonPressed(ControlButtonType type) => Player.Direction = type.Direction();

    public override void OnExitEnemy(ContactBox collider)
    {
        // Only leaving the collider he slips on ends the slide; brushing past others doesn't.
        if (collider == _bottomCollider) Player.OnJumpDown();
    }
}
