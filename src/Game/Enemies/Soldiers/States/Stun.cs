/*
 * Stops the soldier for StunTime and then resets him.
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
        // Stuns in a row alternate, Stun1, Stun2, Stun1, so that each one changes the trigger.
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
