namespace WildFive;

/// <summary>A video, a picture over the whole screen, or a banner.</summary>
public abstract class Advertisement
{
    public Action? Loaded { get; set; }
    public Action? Failed { get; set; }
    public Action? Rewarded { get; set; }
    public Action? Closed { get; set; }
    public bool IsLoaded { get; protected set; }

    public abstract void Load(string unit);
    public abstract void Show();
    public virtual void Hide() { }
    public virtual void MoveTo(AdPosition position) { }
    public virtual void Destroy() { }
}
