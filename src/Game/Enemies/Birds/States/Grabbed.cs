/*
 * Turns to the hero, shows the held animation and stills the hover; it has no update, so something
 * outside must end it.
 */
namespace WildFive.BirdStates;

/// <summary>In the hero's hands.</summary>
public sealed class Grabbed(Bird owner) : BirdState(owner)
{
    private static readonly int _heldTrigger = Names.Hash("BeHold");

    protected override void OnEnter()
    {
        Owner.SetDirectionToPlayer();
        Owner.SetAnimationTrigger(_heldTrigger);
        Owner.FlyToCenter();
    }
}
