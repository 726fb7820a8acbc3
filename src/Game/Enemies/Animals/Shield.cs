/*
 * Runs a walker through walking, closing up, defence, strike and stun, with one callback for the
 * current state, run in each fixed step. What a hit does depends on that callback: in defence it
 * is swallowed and may be answered with a strike, during the strike it sends the snail back to
 * defence, and otherwise it stuns and goes on to the base. Stun leads to closing up, closing up
 * and strike lead to defence, and a defence with a time limit leads back to walking.
 */
using System.Numerics;

namespace WildFive;

public sealed record ShieldConfig
{
    public int TotalHP { get; init; } = 1;
    public int Damage { get; init; }
    public int Force { get; init; } = 1;

    // Seconds. A defence of less than 0 never ends
    public RangedFloat WalkTimeRange { get; init; } = new(1, 1);
    public RangedFloat DefenseTimeRange { get; init; } = new(1, 1);
    public float PreDefenseTime { get; init; }
    public float StunTime { get; init; }
    public float AttackTime { get; init; }

    /// <summary>Goes into its house after each walk.</summary>
    public bool WalkDefense { get; init; } = true;
    public float Speed { get; init; } = 1;
    public DetectRange DetectRange { get; init; } = new();
    public EnemyItem Item { get; init; } = EnemyItem.Default;
}

/// <summary>A snail: closes its house when the hero comes, and strikes back at who knocks on it.</summary>
public sealed class Shield(ShieldConfig config, params ChestItem[] items) : Animal
{
    private readonly HByMover _mover = new();
    private Callback _updateCallback = Statics.DefaultCallback;
    private float _remainTime, _remainWalkTime; // s

    public bool InitRight { private get; set; } = true;
    public bool InitWalk { private get; set; } = true;

    public override EnemyType EnemyType => EnemyType.Snail;
    public override int ConfigHp => config.TotalHP;
    public override EnemyItem DefaultItem => config.Item;
    public override bool Stunning => _updateCallback == UpdateStun;

    public override void Place(StageLine line) => (InitRight, InitWalk) = (line.Get<bool>("right"), line.Get<bool>("walks"));

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        _updateCallback();
    }

    public override bool OnDamaged(DamageData3 data)
    {
        if (_updateCallback == UpdateAttack)
        {
            OnDefense();
            return true;
        }
        if (_updateCallback != UpdateDefense)
        {
            // Begun before the base call, so that if this leads to OnDie, the stun does not
            // overwrite the callback cleared there.
            Begin(TriggerHelper.Stun, config.StunTime, UpdateStun);
            return base.OnDamaged(data);
        }
        // A blow from anything but a hero, or from a hero while Skilling is set, is swallowed
        // without an answer.
        if (data.Sender is not Player player || player.Skilling) return true;
        Begin(Names.Hash("attack"), config.AttackTime, UpdateAttack);
        player.OnDamaged(this, config.Damage, config.Force, player.OppositeDirection);
        return true;
    }

    public override void OnDie(HDirection direction)
    {
        ItemSpread.Spill(items, Node.Position + new Vector3(0, Collider.Height() / 2, 0));
        base.OnDie(direction);
        _updateCallback = Statics.DefaultCallback;
        OnDied(-1);
    }

    protected override void OnStart()
    {
        base.OnStart();
        SetDirection(InitRight);
        if (InitWalk) OnWalk();
        else OnDefense();
    }

    protected override void OnTriggerEnterPlatform(ContactBox other)
    {
        // Another platform in its way turns it about; its own is left out, or the ground it walks
        // on could do so.
        if (_updateCallback == UpdateWalk && other != Platform) TurnAndMove();
    }

    private void Begin(int trigger, float time, Callback update)
    {
        SetAnimationTrigger(trigger);
        _remainTime = time;
        // The mover is not stopped, but only UpdateWalk advances it, so it does not carry the body
        // in the other states.
        _updateCallback = update;
    }

    private bool IsOver()
    {
        _remainTime -= Clock.Delta;
        return _remainTime <= 0;
    }

    private void OnWalk()
    {
        // The time is 0 because the walk keeps its own count, drawn on the next line.
        Begin(TriggerHelper.Walk, 0, UpdateWalk);
        _remainWalkTime = config.WalkTimeRange.Random;
        Move();
    }

    // Where it has no room on either side it stands.
    private void Move()
    {
        _mover.MoveBy(DistanceToPlatformBorder, config.Speed, Direction);
        if (!_mover.Finished) return;
        TurnAbout();
        _mover.MoveBy(DistanceToPlatformBorder, config.Speed, Direction);
    }

    private void TurnAndMove()
    {
        TurnAbout();
        Move();
    }

    private void UpdateWalk()
    {
        if (IsPlayerNear())
        {
            OnPreDefense();
            return;
        }
        _remainWalkTime -= Clock.Delta;
        if (_mover.Update(Clock.Delta)) Translate(_mover.DeltaX, _mover.DeltaY);
        // This is also the retry for one with no room: it turns twice within the step, so it faces
        // as before, and tries again in the next.
        if (_mover.Finished) TurnAndMove();
        if (_remainWalkTime > 0) return;
        // Without WalkDefense the walk begins anew with a freshly drawn time.
        if (config.WalkDefense) OnPreDefense();
        else OnWalk();
    }

    private bool IsPlayerNear() => Player.Exists() && Player.IsOverlap(Node, config.DetectRange);

    private void OnPreDefense()
    {
        if (_updateCallback != UpdatePreDefense) Begin(TriggerHelper.PreDefense, config.PreDefenseTime, UpdatePreDefense);
    }

    private void UpdatePreDefense()
    {
        if (IsOver()) OnDefense();
    }

    private void OnDefense() => Begin(TriggerHelper.Defense, config.DefenseTimeRange.Random, UpdateDefense);

    private void UpdateDefense()
    {
        // A drawn -1 fails the first test, so the clock never runs and the house stays closed
        // until a hit is answered. A drawn 1 counts down, and the step that brings it to 0 or
        // below ends the state in the same call, so a used-up time is not taken for an endless
        // one.
        if (_remainTime >= 0 && IsOver()) OnWalk();
    }

    private void UpdateAttack()
    {
        if (IsOver()) OnDefense();
    }

    private void UpdateStun()
    {
        if (IsOver()) OnPreDefense();
    }
}
