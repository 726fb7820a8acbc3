/*
 * Shows a message through one shared instance. Create copies the template only when no instance
 * exists, then Construct sets the text and plays the clip from its start. The clip's event comes
 * back through ClipReached, which destroys the node.
 */
namespace WildFive;

/// <summary>The one short message above everything, popups too. A second one takes the place of the first.</summary>
public sealed class UINotificationText(Label txtMessage, ClipPlayer animator, Canvas canvas) : Component, IClipListener
{
    private static UINotificationText? _instance;

    public static void Create(string message)
    {
        // DestroySelf leaves the field set, so Exists is asked here and not just null.
        if (!_instance.Exists()) _instance = Templates.UINotificationText.CreateUI(GameManager.MainCanvas!.Node).Get<UINotificationText>()!;
        _instance.Construct(message);
    }

    public void DestroySelf() => Node.Destroy();

    void IClipListener.ClipReached(string name, int value)
    {
        if (name == nameof(DestroySelf)) DestroySelf();
    }

    /// <summary>
    /// Runs for a reused instance too, so order, text and clip are set anew with each message.
    /// </summary>
    private void Construct(string message)
    {
        (canvas.SortLayer, canvas.Order) = (PopupHelper.SortingLayerID, PopupHelper.GetSortingOrder(2));
        txtMessage.Text = message;
        animator.Reset();
        animator.Play(HashDictionary.Appear);
    }
}
