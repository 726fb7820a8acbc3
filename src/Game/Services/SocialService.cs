namespace WildFive;

/// <summary>Where friends of the game meet.</summary>
public class SocialService
{
    public bool Started { get; private set; }

    /// <param name="shown">Told when the service's own screens cover the game, and when it is seen again.</param>
    public virtual void Start(Callback started, Callback<bool>? shown)
    {
        Started = true;
        started();
    }

    public virtual void ActivateApp() { }
}
