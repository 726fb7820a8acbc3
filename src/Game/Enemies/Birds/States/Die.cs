/*
 * Switches the collider off, plays the death clip, and destroys the node when the clip's length
 * has passed.
 */
namespace WildFive.BirdStates;

/// <summary>Its last show on the ground.</summary>
public sealed class Die(Bird owner) : BirdState(owner)
{
    protected override void OnEnter()
    {
        Owner.SetColliderEnabled(false);
        Owner.SetAnimationTrigger(DieTrigger);
    }

    protected override void OnUpdate()
    {
        if (Time >= Owner.LengthOf("Die")) Owner.Node.Destroy();
    }
}
