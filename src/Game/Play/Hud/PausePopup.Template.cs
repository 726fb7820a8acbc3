/*
 * Builds the node tree of the pause popup and offers it as the template that PausePopup.Create
 * opens. Build makes the component with its label, buttons, panel and stars first and then hangs
 * the same objects in the tree. The places given here are the resting places, which
 * InitTransitionTween reads as the ends of its movements.
 */
using System.Numerics;

namespace WildFive;

public sealed partial class PausePopup
{
    private Label _txtStage = null!; // all set by the template
    private Button _btnResume = null!, _btnSound = null!, _btnMusic = null!, _btnStageSelection = null!;
    /// <summary>
    /// Hangs by its top edge (pivot y is 1), so a change of height moves only the lower edge, both
    /// when Created shortens it and when it unrolls.
    /// </summary>
    private Widget _panelTransform = null!;
    private Widget[] _stars = [];

    internal static Node Build()
    {
        var popup = new PausePopup
        {
            _txtStage = new("", 62), _btnResume = new(), _btnSound = new(), _btnMusic = new(), _btnStageSelection = new(),
            _panelTransform = new("_panelTransform", Anchor.Top, size: new(600, 800), pivot: new(0.5f, 1)) { new Image(Art.Panel, Fill.Sliced) },
            _stars = [StarAt("_star1", 84, 113), StarAt("_star2", 225, 86), StarAt("_star3", 366, 113)],
        };
        var (sound, music) = (new Image { TakesHits = false }, new Image { TakesHits = false });
        var root = new Widget("PausePopup", 660, 170, 600, 800)
        {
            popup, new Group(), popup._panelTransform, EmptyStar(84, 113), EmptyStar(225, 86), EmptyStar(366, 113),
            Toggled("_btnSound", 70, popup._btnSound, sound, new ToggleSound(sound)), Toggled("_btnMusic", 310, popup._btnMusic, music, new ToggleMusic(music)),
            Kit.Button("_btnStageSelection", Art.ButtonBlue, 70, 616, 460, 122, popup._btnStageSelection, Kit.Icon(Art.IconMap, 70, x: -61),
                Kit.Words(Kit.Light("Map", 56), x: 40)),
            Kit.Button("_btnResume", Art.ButtonGreen, 70, 302, 460, 136, popup._btnResume, Kit.Words(Kit.Light("Resume", 64), x: -40),
                Kit.Icon(Art.IconNext, 70, x: 126)),
            Kit.Ribbon("Title", popup._txtStage, -90, -58, 780),
        };
        // Added last, over the empty stars at the same three places; Created then switches off
        // those not earned.
        foreach (var star in popup._stars) root.Add(star);
        return root;
    }

    private static Widget StarAt(string name, float x, float y) => Kit.Picture(name, Art.IconStar, x, y, 150, 150);
    private static Widget EmptyStar(float x, float y) => Kit.Picture("Empty", Art.IconStarEmpty, x, y, 150, 150);

    /// <summary>
    /// Two buttons 220 wide at x 70 and 310 leave a gap of 20 and end at 530, flush with the
    /// buttons that are 460 wide.
    /// </summary>
    private static Widget Toggled(string name, float x, Button button, Image icon, Toggle toggle)
    {
        var widget = Kit.Button(name, Art.ButtonBlue, x, 466, 220, 122, button, new Widget("Icon", Anchor.Centre, size: new(82, 82)) { icon });
        widget.Add(toggle);
        return widget;
    }
}

public static partial class Templates
{
    public static readonly Template PausePopup = new(WildFive.PausePopup.Build);
}
