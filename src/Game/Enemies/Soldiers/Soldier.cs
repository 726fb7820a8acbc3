/*
 * Runs a soldier through each fixed step: it moves him, sorts what he touches, and lets his
 * current state act. Construct must come first, since OnStart builds the states from the config
 * and connects both helpers to them. OnFixedUpdate then moves him, while Touched and Parted pass
 * contacts to the platform logic or to the state. Landings, hits and ended moves are queued, and
 * OnLateFixedUpdate delivers them before the state's own update.
 */
using WildFive.SoldierStates;

namespace WildFive;

/// <summary>
/// Wolf, monkey, cat, fox or bull: one class, told apart by their values and their looks. One <see cref="Agent"/> at a time says what he does.
/// What platforms and ended moves report waits for the second half of the step, in the order it came.
/// </summary>
public sealed partial class Soldier : Enemy
{
    /// <summary>
    /// The comparison in IsNew is strict: who appears at 12 s is new until just before 12.5 s.
    /// </summary>
    private const float FirstRest = 0.5f; // s

    private readonly CollisionHelper _collisionHelper = new();
    private readonly MoveHelper _moveHelper = new();
    /// <summary>
    /// Filled by AddEvent and emptied by FireEvents, once a step.
    /// </summary>
    private readonly List<Callback> _events = [];
    private Callback _tellLanding = null!; // made at the start
    private MessengerListener? _onPlayerJump;
    private double _appearTime; // s

    public SoldierConfig Config { get; private set; } = null!; // set by Construct
    public AttackRange AttackRange => Config.AttackRange;

    /// <summary>Looks to the right at first.</summary>
    public bool InitRight { private get; set; }

    /// <summary>Stands at first; else he is on patrol.</summary>
    public bool InitIdle { private get; set; } = true;

    /// <summary>He has just appeared and notices nobody yet: the hero must be able to see him first.</summary>
    public bool IsNew => Clock.Now < _appearTime + FirstRest;

    public override int ConfigHp => Config.TotalHP;
    public override EnemyType EnemyType => Config.EnemyType;
    public override EnemyItem DefaultItem => Config.Item;
    public override bool Fallable => EnemyType.Fallable();
    public override bool CanBeBurned => true;
    public override bool CanBeStunned => EnemyType.CanBeStunned();
    /// <summary>
    /// Both the kind and the present state must allow it.
    /// </summary>
    public override bool CanBeGrabbed => EnemyType.CanBeGrabbed() && _agent.CanBeGrabbed;
    public override bool DisableColliderWhenDied => false;
    public override MoveHelper MoveHelper => _moveHelper;
    public override bool HasShadow => true;
    public override System.Numerics.Vector2 ShadowScale => EnemyType == EnemyType.CrimsonBull ? new(2.2f, 1.3f) : base.ShadowScale;
    public override bool Damageable => _agent.Damageable;
    public override bool Stunning => _agent == _stun;
    /// <summary>
    /// IgnorePlatform is set when a throw kills him, so this holds for that one platform only.
    /// </summary>
    public override bool FallsThrough(ContactBox ground) => ground == IgnorePlatform;
    public override bool EnableToOverlap(Player player) => IsAir || player.IsAir || Died || _agent.CanBeOverlaped;

    protected override SoundID HitSound => SoundID.None; // his states answer

    /// <summary>Before his first frame.</summary>
    public void Construct(SoldierConfig config, int level)
    {
        // Set before the early return, so that a node without skins still has its values; health,
        // item and states are all read from here.
        Config = config;
        if (Node.Get<SkinController>() is not { } skins) return;
        if (SkinFactory.GetSkin(config.EnemyType, level) is { } skin) skins.SetSkin(skin);
        skins.RemoveNow();
    }

    /// <summary>
    /// Has to run before OnStart, which reads both values to choose his direction and first state.
    /// </summary>
    public override void Place(StageLine line) => (InitRight, InitIdle) = (line.Get<bool>("right"), line.Get<bool>("idle"));

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        MoveOn(_moveHelper, _collisionHelper);
        // When this fails, the rest of the step is left out, the attack's update included.
        if (!CheckPosition()) return;
        FixStandOnMovingPlatform();
        // Runs whatever state he is in, not only during an attack; OnAttack later asks the same
        // object whether it is ready.
        _attack.OnOwnerUpdate();
    }

    public override void OnLateFixedUpdate()
    {
        // The order matters: what the helper reports here is still fired in this step, and both
        // the events and MindHeroAway may change the state, so OnUpdate goes to the one that
        // results.
        _collisionHelper.OnUpdate();
        FireEvents();
        MindHeroAway();
        _agent.OnUpdate();
        base.OnLateFixedUpdate();
    }

    protected override void Destroyed()
    {
        // Otherwise the messenger would go on calling a soldier who is gone.
        MessengerListener.Remove(ref _onPlayerJump);
        base.Destroyed();
    }

    protected override void OnStart()
    {
        base.OnStart();
        (Weight, _appearTime) = (Config.Weight, Clock.Now);
        SetDirection(InitRight);
        (_moveHelper.Owner, _moveHelper.OnFinished) = (Node, AddEvent);
        // Needs the config, and must come before the first state is set below. Until then _agent
        // is Agent.Null, which takes the OnExit of that first change.
        CreateAgents();
        _collisionHelper.Construct(this);
        _collisionHelper.OnStart(Platform);
        _collisionHelper.OnLandingPlatform = OnLandingPlatform;
        _collisionHelper.OnForwardPlatform = AttachPlatform;
        // Goes to the state at once, unlike the queued reports below.
        _collisionHelper.OnStickPlatform = _ => _agent.OnStickPlatform();
        // These read _agent when they are fired, so a report reaches the state he is in by then,
        // not the one he was in at the contact.
        Callback tellOut = () => _agent.OnOutOfPlatform(), tellLost = () => _agent.OnLostPlatform(), tellHit = () => _agent.OnHitBlock(); // made once
        _tellLanding = TellLanding;
        _collisionHelper.OnOutOfPlatform = _ => AddEvent(tellOut);
        _collisionHelper.OnLostPlatform = _ => AddEvent(tellLost);
        _collisionHelper.OnHitBlock = _collisionHelper.OnHitPlatform = _ => AddEvent(tellHit);
        _collisionHelper.CheckForwardPlatform = () => _agent.CheckForwardPlatform;
        MessengerListener.Add<Player>(ref _onPlayerJump, EventID.PlayerJump, _ => _agent.OnPlayerJump());
        Agent = InitIdle ? _idle : _patrol;
    }

    protected override void Touched(ContactBox other)
    {
        // The first kind that fits decides, so a platform is never treated as a block or an
        // obstacle too.
        if (other.IsPlatform())
        {
            // Touching the platform he already stands on only renews the bottom, with no second
            // landing.
            if (other == Platform) _collisionHelper.SetBottom(other);
            else if (!FallsThrough(other)) EnterPlatform(other);
        }
        else if (other.IsBlock())
        {
            if (other.Stops(DeltaX)) _collisionHelper.OnTriggerEnterBlock(other);
        }
        else if (other.IsEnemy()) _agent.OnEnterEnemy(other);
        else if (other.IsObstacle()) _agent.OnEnterObstacle(other);
        else _collisionHelper.OnTriggerEnter(other);
    }

    protected override void Parted(ContactBox other)
    {
        if (other == Platform) DetachPlatform();
        _collisionHelper.OnTriggerExit(other);
    }

    private void EnterPlatform(ContactBox platform)
    {
        // A platform that takes over from his present one is swapped in silently: no landing is
        // queued, so no sound, effect or OnLanding follows.
        if (IsTakenOver(platform))
        {
            ChangePlatform(platform);
            _collisionHelper.SetBottom(platform);
        }
        else _collisionHelper.OnTriggerEnterPlatform(platform);
    }

    private void OnLandingPlatform(ContactBox platform)
    {
        // He is attached at once, so the rest of the step knows his platform; only the sound, the
        // effect and the state's answer wait.
        AttachPlatform(platform);
        AddEvent(_tellLanding);
    }

    private void TellLanding()
    {
        SoundManager.PlaySound(SoundID.PlayerLanding);
        EffectManager.PlayLandingEffect(Node);
        _agent.OnLanding();
    }

    private void AddEvent(Callback callback) => _events.Add(callback);

    // What an event brings about waits for the next step.
    private void FireEvents()
    {
        // The count is taken first because an event may add more. With two queued and the first
        // adding a third, two are fired and removed, and the third stays at the front. An index is
        // used since foreach throws when the list grows.
        var count = _events.Count;
        for (var i = 0; i < count; i++) _events[i]();
        _events.RemoveRange(0, count);
    }
}
