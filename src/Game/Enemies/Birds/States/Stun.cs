/*
 * Holds the bird for StunDuration and then returns it to Wander. Entering again restarts the full
 * time.
 */
namespace WildFive.BirdStates;

/// <summary>Sees stars. A hit meanwhile begins it anew with the other face.</summary>
public sealed class Stun(Bird owner) : BirdState(owner)
{
    private static readonly int _stun1Trigger = Names.Hash("Stun1"), _stun2Trigger = Names.Hash("Stun2");

    private bool _isStunning, _isStun1;

    public override bool CanBeGrabbed => true;

    public override void OnExit() => Owner.FlyContinue();

    protected override void OnEnter()
    {
        Owner.FlyToCenter();
        // The first entry shows Stun1, a second before the time is up Stun2, a third Stun1 again.
        _isStun1 = !_isStunning || !_isStun1;
        _isStunning = true;
        Owner.SetAnimationTrigger(_isStun1 ? _stun1Trigger : _stun2Trigger);
    }

    protected override void OnUpdate()
    {
        if (Time < Config.StunDuration) return;
        // Marks the stun as finished, so the next one starts with Stun1.
        _isStunning = false;
        Owner.ChangeState(Owner.WanderState);
    }
}
