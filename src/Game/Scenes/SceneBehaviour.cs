namespace WildFive;

/// <summary>The root of a scene: knows the lock of its interface, and leaves no tween behind.</summary>
public abstract class SceneBehaviour : Component
{
    private IgnoreRaycast? _ignoreRaycast;

    /// <summary>Whether the scene hears the pointer. While one scene gives way to another, it does not in any case.</summary>
    public bool UIEnabled
    {
        get => _ignoreRaycast?.interactable ?? true;
        set => _ignoreRaycast?.interactable = value;
    }

    protected virtual void OnAwake() { }

    protected sealed override void Created()
    {
        _ignoreRaycast = Scenes.Find<IgnoreRaycast>();
        OnAwake();
    }

    protected override void Destroyed()
    {
        Tween.KillAll();
        AdsManager.ManualRequest();
        AdsManager.ResumeCoolDown();
    }
}
