namespace WildFive;

/// <summary>Waits switched off for somebody who switches it on.</summary>
public sealed class AutoDeactive : Component
{
    protected override void Started()
    {
        if (Node.Below<LaserController>(inactive: true) is { } laser) laser.ForceDeactive();
        else Node.Active = false;
        Remove();
    }
}
