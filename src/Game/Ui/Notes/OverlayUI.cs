/*
 * Fades the given image to AlphaShow on OnShow and to AlphaHide on OnHide, which destroys the node
 * once its fade is done.
 */
namespace WildFive;

/// <summary>Darkens a screen for a moment.</summary>
public sealed class OverlayUI(Image overlay) : Component
{
    public float AlphaShow { get; init; } = 206 / 255f;
    public float AlphaHide { get; init; }

    public void OnShow(float duration) => SetAlpha(AlphaShow, duration);

    /// <summary>And goes.</summary>
    public void OnHide(float duration) => SetAlpha(AlphaHide, duration).OnDone(Node.Destroy);

    private Tween SetAlpha(float end, float duration) => overlay.FadeTo(end, duration);
}
