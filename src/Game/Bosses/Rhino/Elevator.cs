namespace WildFive;

/// <summary>Comes down with somebody and goes up without him.</summary>
public sealed class Elevator(RigView cabin, Node rider, params ClipPlayer[] animators) : Component
{
    /// <summary>Waits out of sight with him until its node is switched on.</summary>
    public void Load(Entity passenger)
    {
        Node.Position = passenger.Node.Position;
        passenger.Node.Attach(rider);
        passenger.Node.LocalPosition = default;
    }

    public void Play(int state)
    {
        foreach (var animator in animators) animator.Play(state);
    }

    protected override void AfterFrame() => rider.SetPositionXY(cabin.Point("rider").X, cabin.Point("rider").Y);
}

/// <summary>Hides the rider in part until the lift goes: he has stepped out by then, and it goes up behind him.</summary>
public sealed class ElevatorFront(RigView drawing) : Component, IClipListener
{
    void IClipListener.ClipReached(string moment, int value)
    {
        if (moment == "leave") drawing.Order = -1;
    }
}
