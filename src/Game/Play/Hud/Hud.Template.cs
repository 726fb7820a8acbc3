/*
 * Builds the nodes for things that enter a stage only at times: the truck, the arrow to an enemy,
 * the countdown, the star popup and the boss's bar. Each template makes the views first and hands
 * the same objects to the component that drives them, then hangs both into one tree. The
 * components rely on that tree, so moving or renaming a node can break them.
 */
using System.Numerics;

namespace WildFive;

// What comes into a stage's picture for a while.
public static partial class Templates
{
    /// <summary>
    /// DeployTruck looks for its ClipPlayer, and ShowHero for the RigView, with Below from the
    /// truck's node, so both have to stay under it.
    /// </summary>
    public static readonly Template PlayerTruck = new(static () => new Node("Truck")
    {
        new DeployTruck(),
        new Node("Rig")
        {
            new RigView(Art.Truck) { SortLayer = SortLayers.Character, Order = SortingOrders.Enemy - 1 }, new ClipPlayer { First = "Idle" },
        },
    });

    public static readonly Template EnemyNavigation = new(static () =>
    {
        var arrow = new SpriteView(Art.IconNext) { SortLayer = SortLayers.Character, Order = 300, Tint = Colour.Of("#FF6A4D") };
        return new Node("EnemyNavigation") { new EnemyNavigation(arrow), new Node("Arrow") { arrow } };
    });

    public static readonly Template Countdown = new(static () =>
    {
        // The alpha of 0.5 is the goal: Countdown.Construct reads it, sets it to 0 and fades back
        // up to it.
        var (overlay, text) = (new Image(Art.Pixel) { Tint = Kit.Shade with { A = 0.5f } }, Kit.Light("", 220));
        return new Widget("Countdown", Anchor.Fill) { new Countdown(overlay, text), overlay, Kit.Words(text) };
    });

    public static readonly Template StarCollectPopup = new(static () =>
    {
        var stars = Enumerable.Range(0, 3)
            .Select(static _ => new ClipPlayer(new(new Clip("Appear", 0.4f)
            {
                Moves = static (star, share) => star.Scale = new Vector2(Eases.OutBack(share)),
            })) { InRealTime = true, Enabled = false }).ToArray();
        // These two clips scale the node of the player itself, so the whole popup grows and
        // shrinks, apart from the single stars.
        var player = new ClipPlayer(new(Sinks("Appear3Stars", 0.4f, static share => Eases.OutBack(share)),
            Sinks("Disappear3Stars", 0.3f, static share => 1 - share)),
            new(new ClipState("Appear3Stars"), new("Disappear3Stars"))) { InRealTime = true };
        var popup = new Widget("StarCollectPopup", 26, 214, 380, 140) // under the hero's bars: in the middle it would hide him when a trap throws him up
        {
            player,
            new StarCollectPopup(player, stars),
            new Image(Art.PanelDark, Fill.Sliced) { TakesHits = false },
        };
        for (var i = 0; i < stars.Length; i++)
        {
            // The three places start at 36, 142 and 248. The empty star stays, and the full one
            // takes the same place.
            popup.Add(Kit.Picture("Empty", Art.IconStarEmpty, 36 + 106 * i, 22, 96, 96));
            var star = Kit.Picture($"Star{i + 1}", Art.IconStar, 36 + 106 * i, 22, 96, 96);
            // Each star starts inactive and its player disabled, so nothing appears until the
            // popup's component turns them on.
            star.Active = false;
            star.Add(stars[i]);
            popup.Add(star);
        }
        return popup;

        static Clip Sinks(string name, float length, Func<float, float> size) => new(name, length)
        {
            Moves = (node, share) => node.Scale = new Vector2(size(share)),
        };
    });

    public static readonly Template BossHPBar = new(static () =>
    {
        var icon = new Image { TakesHits = false };
        var fill = FightBar("Bar", 84, 12, 776, 64, Art.BarHealth, out var bar, marked: false);
        return new Widget("BossHPBar", Anchor.Top)
        {
            new BossHPBar(icon, bar),
            new Widget("Slider", Anchor.Centre, new(130, -164), new(860, 92)) { fill, new Widget("_icon", -18, -18, 120, 120) { icon } },
        };
    });
}
