namespace WildFive;

/// <summary>The lock of a scene's whole interface: closed, nothing below its node hears a pointer. It also holds while the scene changes.</summary>
public sealed class IgnoreRaycast : Component, IHitFilter
{
    public bool interactable = true;

    bool IHitFilter.LetsThrough(Pointer pointer) => interactable && !TransitionManager.IsRunning;
}
