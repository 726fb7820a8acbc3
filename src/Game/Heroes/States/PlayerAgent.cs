namespace WildFive.HeroStates;

/// <summary>The values are saved nowhere; a state says which of them it is.</summary>
public enum PlayerState
{
    None = -1, Stand, Walk, Run, RunAttack, JumpUp, JumpDown, Fall, Stun, GroundAttack, GroundShooting, AirAttack, AirBackward,
    Skill, FallDown, Slip, Die, Hold, HoldAttack, HoldJump, Throw, AutoRun, AutoJump, Defend, SmashDown,
}

/// <summary>
/// What the hero is doing. He has one object for each state, and one of them is current: it hears all buttons, landings and contacts, and says
/// what may happen to him meanwhile. Entered again while it is current, a state begins anew without having ended.
/// </summary>
public class PlayerAgent
{
    /// <summary>Before the hero has started.</summary>
    public static readonly PlayerAgent Null = new();

    protected Player Player { get; private set; } = null!; // set by Construct
    protected PlayerConfig Config { get; private set; } = null!;

    /// <summary>Somebody whom it called has switched to another state.</summary>
    protected bool IsExited { get; private set; }

    public virtual PlayerState State => PlayerState.None;
    public virtual bool Damageable => true;
    public virtual bool Visible => true;
    public virtual bool CanOverlapEnemy => false;
    public virtual bool CanGroundAttack => true;
    public virtual bool CanHoldAttack => false;
    public virtual bool SpecialSkillEnabled => true;
    public virtual bool Shootable => false;
    public virtual bool CanBeDamagedBy(DamageData3 data) => true;

    public void Construct(Player player)
    {
        (Player, Config) = (player, player.Config);
        OnStart();
    }

    public virtual void OnEnter() => IsExited = false;
    public virtual void OnExit() => IsExited = true;

    /// <summary>In each step, after the contacts.</summary>
    public virtual void OnUpdate() { }

    public virtual void OnNavigationButtonPressed(ControlButtonType type) { }
    public virtual void OnNavigationButtonReleased(ControlButtonType type) { }

    /// <returns>Whether the press is used up. Otherwise the hero remembers it for a moment.</returns>
    public virtual bool OnActionButtonPressed(ControlButtonType type) => false;
    public virtual void OnActionButtonReleased(ControlButtonType type) { }

    public virtual void OnLanding() => Player.OnStand();
    public virtual void OnStickPlatform() { }
    public virtual void OnOutOfPlatform() { }
    public virtual void OnLostPlatform() { }
    public virtual void OnEnterEnemy(ContactBox collider) { }
    public virtual void OnExitEnemy(ContactBox collider) { }
    public virtual void OnEnterObstacle(ContactBox collider) { }

    public override string ToString() => GetType().Name;

    protected virtual void OnStart() { }

    /// <summary>The next action may follow now. True, when one does.</summary>
    protected bool GoOn()
    {
        var turned = Player.UpdateDirection();
        if (Player.ExecActionButton()) return true;
        if (turned) Player.AnimationTrigger = TriggerHelper.Stand;
        return Player.ExecNavigationButton();
    }
}
