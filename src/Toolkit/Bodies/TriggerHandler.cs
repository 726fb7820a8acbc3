namespace WildFive;

/// <summary>Hands the contacts of its node to callbacks.</summary>
public sealed class TriggerHandler : Component
{
    public Callback<ContactBox>? OnEnter { get; set; }
    public Callback<ContactBox>? OnExit { get; set; }

    protected override void Touched(ContactBox other) => OnEnter?.Invoke(other);
    protected override void Parted(ContactBox other) => OnExit?.Invoke(other);
}

/// <summary>Calls back on every step of a contact.</summary>
public sealed class TriggerStay : Component
{
    public Callback<ContactBox>? Callback { get; set; }

    protected override void Touching(ContactBox other) => Callback?.Invoke(other);
}

/// <summary>Hears nothing once its node was switched off.</summary>
public sealed class ColliderTrigger : Component
{
    public Callback<ContactBox>? EnterCallback { get; set; }

    protected override void Touched(ContactBox other)
    {
        if (Node.Active) EnterCallback?.Invoke(other);
    }
}

/// <summary>Gives its node a contact box, or its own measures to the one that is there.</summary>
public class TriggerBehaviour : Component
{
    public Box Box { get; init; } = new(2.7f, 2.7f);

    protected override void Started() => Node.SetBox(Box);
}
