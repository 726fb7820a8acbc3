namespace WildFive;

/// <summary>Acts as soon as the finger touches it.</summary>
public sealed class ButtonQuick : Component, IPress
{
    public event Callback<Pointer>? OnDown;

    void IPress.Pressed(Pointer pointer)
    {
        if (Node.Get<Button>() is { Interactable: true }) OnDown?.Invoke(pointer);
    }
}
