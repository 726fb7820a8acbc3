using System.Numerics;

namespace WildFive;

/// <summary>
/// What a soldier is doing. Each soldier has one object for everything he can do; the current one is told what happens to him, and answers what
/// depends on it. Events and ended moves arrive at one point of the step, so a state changes only there.
/// </summary>
public class Agent
{
    /// <summary>Of a soldier that has not started yet.</summary>
    public static readonly Agent Null = new();

    private bool _isExited;

    public virtual bool Damageable => true;
    public virtual bool CanBeOverlaped => false;
    public virtual bool CanBeGrabbed => Owner.IsGround;

    /// <summary>Asked of an attack before it begins.</summary>
    public virtual bool IsReady => true;
    public virtual bool FallWhenLostPlatform => true;

    /// <summary>Whether he steps onto the next platform where his own ends.</summary>
    public virtual bool CheckForwardPlatform => true;

    protected Soldier Owner { get; private set; } = null!; // set by Construct
    protected SoldierConfig Config { get; private set; } = null!;
    protected Player Player { get; private set; } = null!;

    /// <summary>The hero can be followed only where he stands.</summary>
    protected bool CanChase => Player.IsGround;

    protected int AnimationTrigger
    {
        get => Owner.AnimationTrigger;
        set => Owner.AnimationTrigger = value;
    }

    protected HDirection MoveDirection
    {
        get => Owner.MoveDirection;
        set => Owner.MoveDirection = value;
    }

    public void Construct(Soldier owner)
    {
        (Owner, Config, Player) = (owner, owner.Config, owner.Player);
        OnStart();
    }

    public virtual void OnEnter() => _isExited = false;
    public virtual void OnExit() => _isExited = true;

    /// <summary>In each step while it is the current one.</summary>
    public virtual void OnUpdate() { }

    /// <summary>In each step of an attack, current or not: its pauses run down.</summary>
    public virtual void OnOwnerUpdate() { }
    public virtual void OnLanding() { }

    /// <summary>The head met a platform.</summary>
    public virtual void OnStickPlatform() { }

    /// <summary>He walked off the end of his platform.</summary>
    public virtual void OnOutOfPlatform() { }

    /// <summary>It went away under him.</summary>
    public virtual void OnLostPlatform()
    {
        if (FallWhenLostPlatform) Owner.OnFall();
    }

    public virtual void OnHitBlock() { }
    public virtual void OnPlayerJump() { }
    public virtual void OnEnterEnemy(ContactBox collider) { }
    public virtual void OnEnterObstacle(ContactBox collider) { }

    protected virtual void OnStart() { }

    protected void CreateBullet(Template template) => BulletManager.CreateEnemyBullet(template, Owner.Node.Position, Owner, Owner.Direction);
    protected void CreateThrowBullet(Template template, Vector3 destination) =>
        BulletManager.CreateThrowBombBullet(template, Owner.Node.Position, Owner, Owner.Direction, destination);

    /// <param name="callback">Made by <see cref="IfStill"/>.</param>
    protected void HMoveBy(float delta, float speed, Callback callback) => HMoveBy(delta, speed, Owner.Direction, callback);

    protected void HMoveBy(float delta, float speed, HDirection direction, Callback callback) => Owner.HMoveBy(delta, speed, direction, callback);

    /// <summary>For the end of a move: who has left for something else by then does not hear of it. Made once, as moves are many.</summary>
    protected Callback IfStill(Callback callback) => () =>
    {
        if (!_isExited) callback();
    };

    /// <summary>Who has chased the hero and was left behind, or no longer waits for him, comes after him.</summary>
    protected bool CheckChaseToActiveWindow()
    {
        if (!Owner.IsLeftBehind) return false;
        Owner.OnChase(true);
        return true;
    }

    protected bool IsPlayerDetected(DetectRange range) => CanChase && !Owner.IsNew && Owner.IsPlayerInDetectRange(range);
    protected float LengthOf(string clip) => Owner.Animator.GetLength(clip);
}
