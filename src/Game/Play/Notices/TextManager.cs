using System.Numerics;

namespace WildFive;

/// <summary>Large words across the picture, and small notes over a place of the stage. Whatever would lie on another one waits until that has gone.</summary>
public static class TextManager
{
    private const float SavedHeight = 1.5f, UsualHeight = 0.45f;
    private const float Bars = 1.7f; // below the picture's upper edge: notes stay clear of coins and life
    private const float HighHero = 1.1f, LowerBy = 4.6f; // large words go below a hero who stands high in the picture
    private const float BelowBossBar = 1;

    private static readonly List<Node> Notices = []; // the oldest first; who waits is switched off

    static TextManager() => World.Cleared += Notices.Clear;

    public static void ShowHighlight(HighlightText text)
    {
        if (TemplateFactory.GetHighlightText(text) is not { } template || Camera.Main is not { } camera) return;
        var words = template.Create(camera);
        var isHigh = MainGame.MainPlayer is { IsGround: true } hero && hero.Node.Position.Y > camera.Node.Position.Y + HighHero;
        var lower = isHigh ? LowerBy : BossHPBar.Instance is { Showing: true } ? BelowBossBar : 0;
        words.LocalPosition -= new Vector3(0, lower, 0);
        Show(words, null);
    }

    /// <param name="callback">Called with the note when it goes.</param>
    public static void ShowNotification(NotificationText text, Vector3 position, Callback<Node>? callback = null)
    {
        var height = text == NotificationText.Saved ? SavedHeight : UsualHeight;
        var note = Templates.NotificationText.Create(position + new Vector3(0, height, 0));
        var words = note.Below<SpriteView>()!;
        words.Sprite = SpriteFactory.GetNotificationText(text);
        if (Camera.Main is { } camera) words.Node.SetPositionY(Math.Min(words.Node.Position.Y, camera.Node.Position.Y + camera.HalfHeight - Bars));
        Show(note, callback);
    }

    private static void Show(Node notice, Callback<Node>? callback)
    {
        notice.Get<AutoDestroyBehaviour>()!.Callback = gone =>
        {
            Notices.Remove(gone);
            callback?.Invoke(gone);
            ShowWaiting();
        };
        notice.Active = false;
        Notices.Add(notice);
        ShowWaiting();
    }

    private static void ShowWaiting()
    {
        Notices.RemoveAll(static notice => !notice.Exists()); // they went with their scene
        foreach (var notice in Notices)
            if (!notice.Active) notice.Active = !Notices.Exists(other => other.Active && BoxOf(other).Touches(BoxOf(notice)));
    }

    // At its full size: it springs up from nothing.
    private static Bounds BoxOf(Node notice)
    {
        var words = notice.Below<SpriteView>(inactive: true)!;
        var place = notice.Position + words.Node.LocalPosition;
        return Bounds.Around(new(place.X, place.Y), words.Size);
    }
}
