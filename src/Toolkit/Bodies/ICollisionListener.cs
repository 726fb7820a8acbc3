/*
 * Carries side hits from FreeBodyHandler to a listener such as PhysicsMovement: enter comes for
 * each new contact, exit only once no contact is left on that side, so the two need not pair up.
 */
namespace WildFive;

/// <summary>Hears which of its own sides a free body hits and leaves.</summary>
public interface ICollisionListener
{
    void OnEnterTop(ContactBox? col);
    void OnEnterBottom(ContactBox? col);
    void OnEnterRight(ContactBox? col);
    void OnEnterLeft(ContactBox? col);
    void OnExitBottom(ContactBox? col);
    void OnExitTop(ContactBox? col);
    void OnExitRight(ContactBox? col);
    void OnExitLeft(ContactBox? col);
}

/// <summary>
/// Replaces a null listener, so that FreeBodyHandler can call without a check; having no state, one
/// instance serves all.
/// </summary>
public sealed class NullCollisionListener : ICollisionListener
{
    public static NullCollisionListener Instance { get; } = new();

    public void OnEnterTop(ContactBox? col) { }
    public void OnEnterBottom(ContactBox? col) { }
    public void OnEnterRight(ContactBox? col) { }
    public void OnEnterLeft(ContactBox? col) { }
    public void OnExitBottom(ContactBox? col) { }
    public void OnExitTop(ContactBox? col) { }
    public void OnExitRight(ContactBox? col) { }
    public void OnExitLeft(ContactBox? col) { }
}
