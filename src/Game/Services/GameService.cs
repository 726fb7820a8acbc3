namespace WildFive;

/// <summary>The player's account, and one saved game in it.</summary>
public class GameService
{
    public virtual bool SignedIn => false;
    public virtual string? PlayerId => null;

    public virtual void Begin(bool savedGames) { }
    public virtual void SignIn(Callback<bool> callback) => callback(false);
    public virtual void SignOut() { }

    /// <param name="callback">Gets null when it cannot be read.</param>
    public virtual void Read(string name, Callback<byte[]?> callback) => callback(null);
    public virtual void Write(string name, byte[] bytes, Callback<bool> callback) => callback(false);
}
