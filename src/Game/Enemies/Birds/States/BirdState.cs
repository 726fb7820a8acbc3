using System.Numerics;

namespace WildFive.BirdStates;

/// <summary>
/// What a bird is doing. Each bird has one object for everything it can do, which keeps its own time; the current one is told what happens to it,
/// and answers what depends on it.
/// </summary>
public abstract class BirdState(Bird owner)
{
    public static readonly int FlyTrigger = Names.Hash("Fly"), FallTrigger = Names.Hash("Fall"), GroundTrigger = Names.Hash("TouchGround"),
        DieTrigger = Names.Hash("Die");

    public virtual bool Damageable => true;
    public virtual bool CanBeGrabbed => false;
    public virtual bool CanBeOverlaped => false;

    /// <summary>Flies over spikes and water.</summary>
    public virtual bool IsAtEase => false;

    protected Bird Owner => owner;
    protected BirdConfig Config => owner.Config;
    protected Player Player => owner.Player;
    protected Vector2 Place => new(owner.Node.Position.X, owner.Node.Position.Y);

    /// <summary>Seconds in this state, or since it did something new.</summary>
    protected float Time { get; set; }

    public void Enter()
    {
        Time = 0;
        OnEnter();
    }

    public void Update()
    {
        Time += Clock.Delta;
        OnUpdate();
    }

    public virtual void OnExit() { }

    /// <summary>One of its sides has met something solid.</summary>
    public virtual void OnHitPlatform() { }
    public virtual void OnLanding() { }

    /// <summary>What it lay on has ended, or has gone.</summary>
    public virtual void OnOutOfPlatform() { }
    public virtual void OnEnterEnemy(Enemy enemy) { }

    protected abstract void OnEnter();
    protected virtual void OnUpdate() { }
}
