namespace WildFive.Engine;

/// <summary>Calls its listeners when it is clicked.</summary>
public sealed class Button : Component, IClick
{
    public Button(Action? click = null) => Clicked += click;

    public event Action? Clicked;

    /// <summary>Its own flag; a group above can take it out of use as well.</summary>
    public bool Interactable { get; set; } = true;

    public bool IsInteractable
    {
        get
        {
            if (!Interactable) return false;
            for (var node = Node; node != null; node = node.Parent)
                if (node.Get<Group>() is { Interactable: false }) return false;
            return true;
        }
    }

    /// <summary>It is there, and a click would be heard.</summary>
    public bool IsClickable => Node.ActiveInTree && IsInteractable;

    /// <summary>As if it had been clicked, whatever the groups above say.</summary>
    public void Fire()
    {
        if (Interactable) Clicked?.Invoke();
    }

    public void RemoveListeners() => Clicked = null;

    void IClick.Clicked(Pointer pointer)
    {
        if (IsInteractable) Clicked?.Invoke();
    }
}
