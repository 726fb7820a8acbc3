using System.Numerics;
using WildFive.SoldierStates;

namespace WildFive;

// What he is doing, and how he gets to do something else.
public sealed partial class Soldier
{
    private Agent _idle = null!, _patrol = null!, _chase = null!, _attack = null!, _search = null!, _joke = null!, _stun = null!, _fall = null!,
        _fallDown = null!, _standUp = null!, _return = null!,
        _die = null!, _grabbed = null!, _throwed = null!; // made at the start
    private Burned _burned = null!;
    private Down _down = null!;
    private Agent? _win, _prevAgent;
    private Agent _agent = Agent.Null;

    public JokeType JokeType { get; private set; }

    /// <summary>The throw that he is flying with.</summary>
    public ThrowDataAdapter? ThrowData { get; private set; }

    /// <summary>Comes back into the picture, however far off the hero is.</summary>
    public bool UnlimitedChaseRange { get; private set; }

    /// <summary>Where the hero stood when the attack was prepared.</summary>
    public Vector3 PlayerAttackPos { get; set; }

    /// <summary>A dead body falls through the wall that it was thrown into.</summary>
    public ContactBox? IgnorePlatform { get; private set; }
    public bool PrevStunning => _prevAgent == _stun;
    public bool PrevGrabbed => _prevAgent == _grabbed;

    private Agent Agent
    {
        set
        {
            _agent.OnExit();
            ChaseActivated |= value == _chase;
            (_prevAgent, _agent) = (_agent, value);
            value.OnEnter();
        }
    }

    public void OnIdle() => Agent = _idle;
    public void OnPatrol() => Agent = _patrol;
    public void OnSearch() => Agent = _search;

    public void OnChase(bool unlimitedRange)
    {
        UnlimitedChaseRange = unlimitedRange;
        Agent = _chase;
    }

    /// <summary>Who is not ready yet passes the time.</summary>
    public void OnAttack()
    {
        if (_attack.IsReady) Agent = _attack;
        else OnJoke(JokeType.Move);
    }

    public void OnJoke(JokeType type)
    {
        JokeType = type;
        Agent = IsGround ? _joke : _fall;
    }

    /// <summary>Only from the air.</summary>
    public void OnFall()
    {
        if (IsAir) Agent = _fall;
    }

    public void OnStandUp() => Agent = IsGround ? _standUp : _fall;

    public void OnWin()
    {
        if (_win == null)
        {
            _win = new Win();
            _win.Construct(this);
        }
        Agent = _win;
    }

    /// <summary>Back to business after an attack or a blow.</summary>
    public void OnReset()
    {
        if (IsAir) Agent = _fall;
        else if (Player.Died) OnWin();
        else if (Config.ResetRandomAttack && CanAttack()) OnAttack();
        else OnJoke(JokeType.Move);
    }

    public override void OnGrabbed(HDirection direction)
    {
        Direction = direction;
        Agent = _grabbed;
    }

    public override void OnReleased()
    {
        if (_agent == _grabbed) OnReset();
    }

    public override void OnPreThrowed() => AnimationTrigger = TriggerHelper.Fall;

    public override void OnThrowed(ThrowDataAdapter data, HDirection direction)
    {
        OnDamaged(data.Damage, data.Force, direction);
        if (Died) IgnorePlatform = GetOverlapPlatform();
        DetachPlatform(); // whom the hero pulled down from a step stands on it again
        _collisionHelper.SetBottom(null);
        ThrowData = data;
        Agent = _throwed;
    }

    /// <summary>The throw has killed him, and spikes or water end his flight.</summary>
    public void OnHeldDead(ContactBox hazard)
    {
        _die.OnEnterObstacle(hazard); // first, or he would be knocked down once more
        Agent = _die;
    }

    public override void OnDie(HDirection direction)
    {
        base.OnDie(direction);
        DamagedDirection = direction;
        Agent = _die;
    }

    public override void OnGameFinished(bool win)
    {
        if (Died) return;
        if (win)
        {
            DamagedDirection = HDirection.None;
            Agent = _die;
        }
        else if (IsGround) OnWin();
    }

    public override void OnPlayerRevived()
    {
        if (!Died) OnReset();
    }

    protected override void OnStun(HDirection direction)
    {
        if (CanBeStunned) Agent = _stun;
    }

    protected override void OnSmashedDown()
    {
        AttachPlatform(ColliderLeft, ColliderRight, Collider.Bottom() - Configs.CollisionEps);
        Agent = _down;
    }

    protected override void OnFall(HDirection direction, float downSlideDistance) => Agent = _fallDown;

    protected override void OnBurned(float burnTime)
    {
        _burned.BurnTime = burnTime;
        Agent = _burned;
    }

    protected override void OnBurnedDie()
    {
        Messenger.Broadcast<Enemy>(EventID.EnemyDied, this);
        Agent = _burned;
    }

    private void CreateAgents()
    {
        _idle = Config.CreateIdle(this);
        _patrol = Config.CreatePatrol(this);
        _chase = Config.CreateChase(this);
        _attack = Config.CreateAttack(this);
        _search = Config.CreateSearch(this);
        _joke = Config.CreateJoke(this);
        _stun = Config.CreateStun(this);
        _fall = Config.CreateFall(this);
        _fallDown = Config.CreateFallDown(this);
        _standUp = Config.CreateStandUp(this);
        _return = new Return();
        _return.Construct(this);
        _die = Config.CreateDie(this);
        _grabbed = Config.CreateGrabbed(this);
        _throwed = Config.CreateThrowed(this);
        _burned = Config.CreateBurned(this);
        _down = new();
        _down.Construct(this);
    }
}
