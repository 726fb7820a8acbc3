namespace WildFive;

public static partial class Templates
{
    public static readonly Template SettingsPopup = new(static () =>
    {
        var (like, rate, close, version, title) = (new Button(), new Button(), new Button(), Kit.Dark("", 32), new Label("SETTINGS", 62));
        var (sound, music) = (Kit.Shown(), Kit.Shown());
        return new Widget("SettingsPopup", Anchor.Centre, new(0, 10), new(860, 760))
        {
            new SettingsPopup(close), new MenuSettings(like, rate, version), new Group(), new Image(Art.Panel, Fill.Sliced),
            Toggled("Sound", 90, sound, new ToggleSound(sound)), Toggled("Music", 450, music, new ToggleMusic(music)),
            Kit.Button("_btnLikeUs", Art.ButtonGreen, 90, 330, 680, 126, like, Kit.Words(Kit.Light("Like us", 56))),
            Kit.Button("_btnRateUs", Art.ButtonGreen, 90, 480, 680, 126, rate, Kit.Icon(Art.IconStar, 78, x: -150), Kit.Words(Kit.Light("Rate us", 56), x: 30)),
            new Widget("_txtVersion", 90, 640, 680, 50) { version },
            Kit.Ribbon("Title", title, 90, -58, 680), Kit.Button("_btnClose", Art.ButtonRed, 780, -40, 112, 106, close, Kit.Icon(Art.IconClose, 64)),
        };

        static Widget Toggled(string name, float x, Image icon, Toggle toggle)
        {
            var button = Kit.Button(name, Art.ButtonBlue, x, 150, 320, 140, new(), new Widget("Icon", Anchor.Centre, size: new(90, 90)) { icon });
            button.Add(toggle);
            return button;
        }
    });
}
