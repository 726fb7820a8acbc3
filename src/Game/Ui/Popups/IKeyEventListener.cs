namespace WildFive;

/// <summary>Looks at the keys that leave or confirm a screen, while it is the newest one.</summary>
public interface IKeyEventListener
{
    void OnUpdateKey();
}
