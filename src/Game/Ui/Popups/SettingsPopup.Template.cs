/*
 * Builds the settings dialog as one tree of nodes. The buttons and labels are made first, because
 * the same objects go both to the components that listen to them and to the widgets that show
 * them. Which of the two links are configured decides the height of the panel and how far down the
 * version text stands.
 */
namespace WildFive;

public static partial class Templates
{
    // Whoever has no page to lead to doesn't ask for praise: the panel is shorter by that button.
    public static readonly Template SettingsPopup = new(static () =>
    {
        // The height that each praise button adds: the panel measures 460 with none, 610 with one
        // and 760 with both.
        const float row = 150;
        var (like, rate, close, version, title) = (new Button(), new Button(), new Button(), Kit.Dark("", 32), new Label("SETTINGS", 62));
        var (sound, music) = (Kit.Shown(), Kit.Shown());
        // y is the top of the next free row. It starts at 330 and is moved on by Praise.
        var (canLike, canRate, y) = (Configs.SocialPageUrl.Length > 0, Configs.StoreURL.Length > 0, 330f);
        var popup = new Widget("SettingsPopup", Anchor.Centre, new(0, 10), new(860, 460 + (canLike ? row : 0) + (canRate ? row : 0)))
        {
            new SettingsPopup(close), new MenuSettings(like, rate, version), new Group(), new Image(Art.Panel, Fill.Sliced),
            Toggled("Sound", 90, sound, new ToggleSound(sound)), Toggled("Music", 450, music, new ToggleMusic(music)),
            Kit.Ribbon("Title", title, 90, -58, 680), Kit.Button("_btnClose", Art.ButtonRed, 780, -40, 112, 106, close, Kit.Icon(Art.IconClose, 64)),
        };
        if (canLike) Praise("_btnLikeUs", like, Kit.Words(Kit.Light("Like us", 56)));
        if (canRate) Praise("_btnRateUs", rate, Kit.Icon(Art.IconStar, 78, x: -150), Kit.Words(Kit.Light("Rate us", 56), x: 30));
        // Stands 10 below the last row: at 340 without praise buttons, at 640 with both.
        popup.Add(new Widget("_txtVersion", 90, y + 10, 680, 50) { version });
        return popup;

        // Moves the captured y, so the calls must come in the order in which the buttons stand,
        // and before the version text is placed.
        void Praise(string name, Button button, params ReadOnlySpan<Node> shown)
        {
            popup.Add(Kit.Button(name, Art.ButtonGreen, 90, y, 680, 126, button, shown));
            y += row;
        }

        static Widget Toggled(string name, float x, Image icon, Toggle toggle)
        {
            var button = Kit.Button(name, Art.ButtonBlue, x, 150, 320, 140, new(), new Widget("Icon", Anchor.Centre, size: new(90, 90)) { icon });
            // The toggle sits on the same node as its button, and was given the same icon that the
            // button shows.
            button.Add(toggle);
            return button;
        }
    });
}
