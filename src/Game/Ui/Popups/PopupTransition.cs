/*
 * Makes the tweens that a popup puts on its timeline: played forwards they bring the popup and its
 * cover in, played back they take them away. Both cover makers leave it to Behind to place the
 * cover and to tie its life to its fade. PopupBehaviour starts fade and growth together at time 0,
 * so one PlayBack undoes both.
 */
namespace WildFive;

/// <summary>How popups come and, played back, go.</summary>
public static class PopupTransition
{
    public const float StartScaleFactor = 0.5f, ScaleDuration = 0.3f, BGFadeInDuration = 0.2f; // s

    /// <summary>Lays a dim cover right behind a popup. A tap on it counts once it is there.</summary>
    public static Tween FadeBackground(Widget parent, Callback touchBackgroundCallback, float bgAlpha)
    {
        var image = new Image(SpriteFactory.Pixel) { Tint = Kit.Shade with { A = 0 } };
        var panel = new TouchPanel { Enabled = false };
        var cover = new Widget("BG", Anchor.Fill) { new Group(), image, panel };
        return Behind(parent, cover, panel, touchBackgroundCallback, image.FadeTo(bgAlpha, BGFadeInDuration));
    }

    /// <summary>The same with moving cloth.</summary>
    public static Tween FadeRepeatBackground(Widget parent, Callback touchBackgroundCallback, float duration)
    {
        var cloth = Templates.RepeatBG.Copy();
        var group = cloth.Get<Group>()!;
        group.Alpha = 0;
        return Behind(parent, cloth, cloth.Below<TouchPanel>(inactive: true)!, touchBackgroundCallback, group.FadeTo(1, duration));
    }

    public static Tween ScalePopup(Node transform)
    {
        // The scale found here is the goal: a node at 1 is set to 0.5 and grows back to 1. It must
        // therefore be at its resting scale when this is called.
        var scale = transform.Scale;
        transform.Scale = scale * StartScaleFactor;
        return transform.ScaleTo(scale, ScaleDuration).Eased(Eases.OutBack);
    }

    private static Tween Behind(Widget popup, Node cover, TouchPanel panel, Callback touched, Tween fade)
    {
        // Read before the cover is attached. Taking this index moves the popup up by one: from 3,
        // the cover gets 3 and the popup 4. PopupBehaviour.StepBack relies on finding the cover at
        // the index just below the popup.
        var place = popup.Index;
        cover.Attach(popup.Parent, keepPlace: false);
        cover.Index = place;
        panel.OnClick += touched;
        panel.Enabled = false;
        // The cover goes when the fade is rewound by a normal close, and also when the timeline is
        // killed because the popup was destroyed early.
        return fade.InRealTime().Kept().OnDone(() => panel.Enabled = true).OnRewound(cover.Destroy).OnEnded(cover.Destroy);
    }
}
