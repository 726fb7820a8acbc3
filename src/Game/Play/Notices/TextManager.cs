using System.Numerics;

namespace WildFive;

/// <summary>Large words across the picture, and small notes over a place of the stage.</summary>
public static class TextManager
{
    private const float SavedHeight = 1.5f, UsualHeight = 0.45f;

    public static void ShowHighlight(HighlightText text)
    {
        if (TemplateFactory.GetHighlightText(text) is { } template && Camera.Main is { } camera) template.Create(camera);
    }

    /// <param name="callback">Called with the note when it goes.</param>
    public static void ShowNotification(NotificationText text, Vector3 position, Callback<Node>? callback = null)
    {
        var height = text == NotificationText.Saved ? SavedHeight : UsualHeight;
        var note = Templates.NotificationText.Create(position + new Vector3(0, height, 0));
        note.Below<SpriteView>()!.Sprite = SpriteFactory.GetNotificationText(text);
        note.Get<AutoDestroyBehaviour>()!.Callback = callback;
    }
}
