namespace WildFive;

/// <summary>Looks at the keys that leave or confirm a screen, while it is the newest one.</summary>
public interface IKeyEventListener
{
    /// <summary>The button that leads on, which Enter presses; none where that would take gems or a video.</summary>
    Button? WayOn => null;

    void OnUpdateKey();
}
