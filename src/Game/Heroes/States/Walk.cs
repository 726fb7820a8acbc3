/*
 * Walks in the pressed direction, with the gun and an optional Grabber updated along the way, and
 * becomes a run when entered twice in quick succession without a turn. RunStartTime carries the
 * time of one entry to the next, so it has to outlast the standing in between.
 */
namespace WildFive.HeroStates;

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
            // If the limit were 0.3 s, entries at 10.0 and 10.2 would give a run; a turn or a
            // longer wait only sets a new start.
            if (!turned && RunStartTime != None && now - RunStartTime <= Config.WalkToRunMaxTime)
            {
                // Cleared, so that the same press is not paired again later.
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
        // Updating the gun may have ended the walk.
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
