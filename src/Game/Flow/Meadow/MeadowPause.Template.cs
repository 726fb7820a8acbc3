/*
 * Builds the pause window out of widgets, with Popup as the whole and Text and Icon for its
 * lettering and pictures.
 */
using System.Numerics;

namespace WildFive;

public sealed partial class MeadowPause
{
    /// <summary>
    /// Knows nothing of the pause itself: what the Resume button does comes in as close, from the
    /// constructor.
    /// </summary>
    private static Widget Popup(Action close) => new("PausePopup", Anchor.Centre, size: new(600, 540))
    {
        new Image(Art.Panel, Fill.Sliced),
        new Widget("Title", Anchor.Top, new(0, -10), new(780, 134)) { new Image(Art.Ribbon, Fill.Sliced), Text("PAUSE", 62, Colour.Of("#8C2426"), raised: true, y: 10) },
        new Widget("Resume", Anchor.Top, new(0, -200), new(460, 136))
        {
            new Image(Art.ButtonGreen, Fill.Sliced), new Button(close), Text("Resume", 64, Colour.Of("#22213A"), x: -40, y: 6), Icon(Art.IconNext, 70, x: 130),
        },
        new Widget("Hints", Anchor.Top, new(0, -390), new(460, 160))
        {
            new Label("Arrow keys run\nSpace jumps", 34, Colour.Of("#22213A")) { Align = Anchor.Centre },
        },
    };

    private static Widget Text(string text, float size, Colour outline, bool raised = false, float x = 0, float y = 0) => new("Text", Anchor.Centre, new(x, y))
    {
        new Label(text, size, Colour.White, outline) { Raised = raised, Stroke = raised ? 5.4f : 4.4f, Align = Anchor.Centre },
    };

    /// <summary>
    /// Takes no hits, so that a click on the icon reaches the button it lies on.
    /// </summary>
    private static Widget Icon(Sprite picture, float size, float x = 0) => new("Icon", Anchor.Centre, new(x, 5), new(size, size)) { new Image(picture) { TakesHits = false } };
}
