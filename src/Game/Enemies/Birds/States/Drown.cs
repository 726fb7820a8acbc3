/*
 * Stops the bird, takes away its collider and lowers it at a steady DrownSpeed; the node is
 * destroyed once it has sunk by DrownHeight, however long the death animation lasts.
 */
namespace WildFive.BirdStates;

/// <summary>Sinks, and is gone.</summary>
public sealed class Drown(Bird owner) : BirdState(owner)
{
    private float _drownedDistance;

    protected override void OnEnter()
    {
        Owner.StopMove();
        _drownedDistance = 0;
        Owner.SetColliderEnabled(false);
        Owner.SetAnimationTrigger(DieTrigger);
    }

    protected override void OnUpdate()
    {
        Owner.Node.TranslateY(-Bird.DrownSpeed * Clock.Delta);
        _drownedDistance += Bird.DrownSpeed * Clock.Delta;
        if (_drownedDistance >= Bird.DrownHeight) Owner.Node.Destroy();
    }
}
