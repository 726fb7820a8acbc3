/*
 * Decides which state follows when the bird is hit, grabbed, thrown, burned or drowned. OnDamaged
 * sorts the hits, and knocks as well as the hero's throws end in Throw, which prepares
 * ThrowedState, starts the jump and then changes state. ChangeState enters the new state at once,
 * so whatever a state needs is set first, and the last change in a method is the one that stays.
 */
using WildFive.BirdStates;

namespace WildFive;

// Hits, grabs and throws: which of its states answers them.
public sealed partial class Bird
{
    public const float DrownHeight = 1.5f, DrownSpeed = 3; // units; per second

    public override bool OnDamaged(DamageData3 data)
    {
        if (data.IsSenderObstacle) return MeetObstacle(data);
        if (!Damageable || Died) return false;
        if (!data.HDirection.IsNone()) Direction = data.HDirection.Reverse();
        if (data.BurnTime > 0) return Burn(data);
        // Only more force than weight throws it: with weight 2, force 3 knocks it away, while
        // force 2 stuns it or, as a smash, lays it down.
        if (data.Force > Config.Weight)
        {
            var taken = base.OnDamaged(data);
            KnockAway(data.HDirection, data.Sender as Enemy);
            return taken;
        }
        if (!data.IsSmashDown)
        {
            // Stunned before the damage counts, so that a deadly hit can still replace the stun
            // through OnDie.
            ChangeState(StunState);
            return base.OnDamaged(data);
        }
        if (!base.OnDamaged(data)) return false;
        SetAnimationTrigger(BirdState.GroundTrigger);
        // Comes after the damage because LieDown chooses its state by Died.
        LieDown();
        return true;
    }

    public override void OnDie(HDirection direction)
    {
        base.OnDie(direction);
        KnockAway(direction.IsNone() ? OppositeDirection : direction, null);
    }

    public override void OnGrabbed(HDirection direction) => ChangeState(GrabbedState);

    public override void OnReleased()
    {
        // A throw may already have moved it on to another state, which must not be cut short.
        if (CurrentState(GrabbedState)) ChangeState(WanderState);
    }

    public override void OnThrowed(ThrowDataAdapter data, HDirection direction)
    {
        // The damage goes first, so the throw below overrides any state it leads to.
        OnDamaged(null, data.Damage, data.Force, direction);
        data.DamageEffectTemplate?.Copy(Node).Position = CenterPosition;
        ThrowedState.BulletDamageEffect = data.BulletDamageEffectTemplate;
        Throw(direction, data.BulletDamage, data.BulletForce, data.Parabola, data.Top, upward: false, data.FallSlideDistance, data.RollCount, Player);
    }

    public void Throw(HDirection direction, int damage, int force, Parabola2 parabola, float top, bool upward, float slideDistance, int rollCount,
        ObjectBehaviour? sender)
    {
        ThrowedState.Prepare(new(direction, damage, force, parabola, slideDistance, rollCount, sender as Enemy));
        // A height above zero wins over upward. KnockAway passes 0 and true, so it jumps up by the
        // parabola alone.
        if (top > 0) _moveHelper.JumpUp(parabola, top, direction);
        else if (upward) _moveHelper.JumpUp(parabola, direction);
        else _moveHelper.JumpDown(parabola, direction);
        ChangeState(ThrowedState);
    }

    /// <summary>For a moment, or for good.</summary>
    public void LieDown()
    {
        StopMove();
        ChangeState(Died ? DieState : StandUpState);
    }

    protected override void OnBurned(float burnTime) => BurnFor(burnTime, die: false);

    protected override void OnBurnedDie()
    {
        base.OnBurnedDie();
        BurnFor(1, die: true);
    }

    // Water does not hurt the dead, but they sink as well.
    protected override void OnTriggerEnterObstacle(ContactBox other)
    {
        if (Died && CurrentState(ThrowedState) && other.Node.Get<ObstacleBehaviour>()?.ObstacleType.IsWater() == true) ChangeState(DrownState);
    }

    private bool MeetObstacle(DamageData3 data)
    {
        if (_currentState.IsAtEase) return false;
        if (data.Sender is not ObstacleBehaviour obstacle || !obstacle.ObstacleType.IsWater()) return base.OnDamaged(data);
        // The base version, because the bird's own OnDie would throw it away instead of letting it
        // sink.
        if (!Died) base.OnDie(HDirection.None);
        ChangeState(DrownState);
        return true;
    }

    private void KnockAway(HDirection direction, Enemy? sender) =>
        Throw(direction, 0, 0, Config.FallParabola, 0, upward: true, Config.SlideDistance, 1, sender);

    private void BurnFor(float time, bool die)
    {
        (BurnState.BurnDie, BurnState.BurnDuration) = (die, time);
        ChangeState(BurnState);
    }

    // One number for a hit that kills.
    private bool Burn(DamageData3 data)
    {
        // With 3 health, 2 damage leaves it burning alive; 3 damage kills it. Then OnDie throws it
        // first, and OnBurnedDie replaces that with the burning death.
        if (Hp - data.Damage > 0) OnBurned(data.BurnTime);
        else
        {
            ShowDamage(data);
            OnDie(HDirection.None);
            OnBurnedDie();
        }
        return base.OnDamaged(data);
    }
}
