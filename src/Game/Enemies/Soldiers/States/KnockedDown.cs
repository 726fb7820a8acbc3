/*
 * Takes the soldier through being stunned, falling, being knocked down and getting up. Stun and
 * StandUp run on timers and end in OnReset, Fall ends there on landing, while FallDown and Down
 * end by calling OnStandUp. FallDown does so from the callback of its FallDownHelper, which needs
 * the landing and platform events passed on to it.
 */
namespace WildFive.SoldierStates;

/// <summary>Sees stars for a moment.</summary>
public sealed class Stun : Agent
{
    private float _remainTime; // s

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        // Stuns in a row alternate: the first shows Stun1, the next Stun2, the one after it Stun1
        // again.
        AnimationTrigger = Owner.PrevStunning && AnimationTrigger == TriggerHelper.Stun1 ? TriggerHelper.Stun2 : TriggerHelper.Stun1;
        SoundManager.PlaySound(Config.StunSoundID);
        _remainTime = Config.StunTime;
    }

    public override void OnUpdate()
    {
        _remainTime -= Clock.Delta;
        if (_remainTime <= 0) Owner.OnReset();
    }
}

/// <summary>Straight down.</summary>
public sealed class Fall : Agent
{
    public override bool CanBeOverlaped => !Owner.PrevGrabbed;
    public override bool CanBeGrabbed => Owner.PrevGrabbed;

    public override void OnEnter()
    {
        base.OnEnter();
        AnimationTrigger = TriggerHelper.Jump;
        Owner.JumpDown(SoldierConfig.FallParabola, HDirection.None);
    }

    public override void OnLanding() => Owner.OnReset();
}

/// <summary>Knocked off his feet, but alive.</summary>
public sealed class FallDown : Agent
{
    private FallDownHelper _fallDownHelper = null!; // made at the start

    public override bool Damageable => false;
    public override bool CanBeOverlaped => true;
    public override bool CanBeGrabbed => false;

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(Config.StunSoundID);
        _fallDownHelper.Play(Config.FallDownParabola, Config.FallDownSlideDistance, Config.FallDownSlideSpeed, false, () =>
        {
            // The slide can end after a blow has killed him or another state has taken over; then
            // he must not get up.
            if (!Owner.Died && !IsExited) Owner.OnStandUp();
        });
    }

    public override void OnLanding() => _fallDownHelper.OnLanding();
    public override void OnOutOfPlatform() => _fallDownHelper.OnOutOfPlatform();
    public override void OnLostPlatform() => _fallDownHelper.OnLostPlatform();

    protected override void OnStart() => _fallDownHelper = new(Owner);
}

/// <summary>Lies for a while, then gets up.</summary>
public sealed class StandUp : Agent
{
    private float _standUpAnimLength, _delayTime, _standUpTime; // s

    /// <summary>
    /// Lying he is out of reach; as soon as the delay has run out, he can be hurt and grabbed while
    /// still getting up.
    /// </summary>
    public override bool Damageable => _delayTime <= 0;
    public override bool CanBeOverlaped => true;
    public override bool CanBeGrabbed => _delayTime <= 0;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        (_delayTime, _standUpTime) = (Config.StandUpDelayTime, _standUpAnimLength);
        // Without a delay the branch in OnUpdate that starts the animation is never entered, so it
        // has to start here.
        if (_delayTime <= 0) AnimationTrigger = TriggerHelper.StandUp;
    }

    public override void OnUpdate()
    {
        if (_delayTime > 0)
        {
            _delayTime -= Clock.Delta;
            if (_delayTime <= 0) AnimationTrigger = TriggerHelper.StandUp;
            // The time for getting up begins with the next update, not with the rest of this one.
            return;
        }
        _standUpTime -= Clock.Delta;
        if (_standUpTime <= 0) Owner.OnReset();
    }

    protected override void OnStart() => _standUpAnimLength = LengthOf("stand_up");
}

/// <summary>Smashed flat.</summary>
public sealed class Down : Agent
{
    public override bool Damageable => false;
    public override bool CanBeOverlaped => true;
    public override bool CanBeGrabbed => false;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.StopMove();
        AnimationTrigger = TriggerHelper.Down;
        Owner.OnStandUp();
    }
}
