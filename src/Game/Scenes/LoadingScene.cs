/*
 * Builds the nodes of the scene in which the game loads: camera and interface, background, light,
 * ground, figures and bushes. The Loading component on the screen does the work; Build only hands
 * it the bar and the label it has to move. Depth comes from the order numbers, from the sky at -60
 * over the light at -25 to the ground at -20, with the figures and bushes in a sorting layer of
 * their own. StoryScene builds its evening from Layer and Strip too, so a change to either shows
 * in both scenes.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The first picture: all five strike out, and a bar fills.</summary>
public static class LoadingScene
{
    /// <summary>
    /// Fighters and bushes are placed at this height, and the ground is measured from it: its two
    /// body strips lie at -2.86 and -4.66.
    /// </summary>
    private const float Floor = -2.72f; // world units

    public static Node[] Build()
    {
        // Made ahead of the tree because each is needed twice: as a part of its widget and as an
        // argument of Loading.
        var (bar, text) = (new Image(Art.BarProgress, Fill.Sliced) { TakesHits = false }, Kit.Light("Loading.", 46));
        return
        [
            new("Camera")
            {
                // Loading takes the width of _bar at its creation, 1198, as that of a full bar,
                // and hides the parent of _bar when it has to give up. So _bar must stay directly
                // inside Frame. Its size leaves a rim of 7 all round: 7 + 1198 + 7 = 1212 and 7 +
                // 34 + 7 = 48.
                new Camera(),
                new Widget("Screen")
                {
                    new Canvas(), new IgnoreRaycast(), new Loading(bar, text),
                    new Widget("Frame", 354, 878, 1212, 48)
                    {
                        new Image(Art.Bar, Fill.Sliced) { TakesHits = false },
                        new Widget("_bar", Anchor.Left, new(7, 0), new(1198, 34), new(0, 0.5f)) { bar },
                    },
                    new Widget("_loading", 760, 950, 400, 70) { text }, Kit.Picture("Logo", Art.Logo, 710, 10, 500, 385),
                },
            },
            Layer(Art.Layer1Sky, -60, -9.6f, 5.4f), Layer(Art.Layer2Far, -50, -9.6f, 5.4f),
            Layer(Art.Layer3Middle, -40, -5.4f, 5.8f), Layer(Art.Layer4Near, -30, 5.4f, 5.8f),
            Light("Shine", Art.FxGlow, 12, 0.8f), Light("Rays", Art.FxRays, 8, 0.6f),
            Strip(Art.GroundBody, -22, Floor - 0.14f), Strip(Art.GroundBody, -22, Floor - 1.94f), Strip(Art.GroundTop, -20, Floor),
            Fighter(Art.Dlex, "defend", -5.3f, 2.1f, 1), Fighter(Art.Elex, "air_attack", -2.7f, 2.1f, 2), Fighter(Art.Alex, "run_attack", -0.1f, 2.45f, 5),
            Fighter(Art.Clex, "run_attack", 2.5f, 2.1f, 4), Fighter(Art.Flex, "run_attack", 5.1f, 2.2f, 3),
            Fighter(Art.Monkey, "stand", -8.3f, 1.5f, 0), Fighter(Art.Wolf, "stand", 8.3f, -1.5f, 0),
            Bush(Art.Bush1, -8.5f), Bush(Art.Bush2, -6.7f), Bush(Art.Bush2, 6.8f), Bush(Art.Bush1, 8.6f),
        ];
    }

    /// <summary>What the first picture shows: it can be read before there is a window.</summary>
    public static void Expect()
    {
        // Written by hand and not drawn from Build, so look here too when the pictures there
        // change.
        Atlas.Current.Expect("FxRays", "Layer", "Letters", "Logo", "Opening");
        Atlas.Current.Expect(Art.GroundTop);
    }

    /// <summary>
    /// The strength becomes the opacity of the tint. Order -25 puts the light before the nearest
    /// layer at -30 and behind the ground at -22.
    /// </summary>
    private static Node Light(string name, Sprite picture, float size, float strength) => new(name, scale: new(size, size), at: new(0, -0.2f, 0))
    {
        new SpriteView(picture) { Tint = Colour.Of("#FFFBE0") with { A = strength }, Order = -25 },
    };

    /// <summary>A picture repeated over the whole width.</summary>
    /// <param name="left">Where one copy begins; there is one more on each side.</param>
    internal static Node Layer(Sprite picture, int order, float left, float top, float scale = 1) => new(picture.Name,
        at: new(left - scale * picture.Size.X, top, 0), scale: new(scale, scale))
    {
        new SpriteView(picture) { Size = new(3 * picture.Size.X, picture.Size.Y), Fill = Fill.Tiled, Order = order },
    };

    /// <summary>
    /// Starts half its scaled width left of zero and so lies centred on x = 0 at any scale; at
    /// scale 1 it runs from -10.8 to 10.8.
    /// </summary>
    internal static Node Strip(Sprite picture, int order, float y, float scale = 1)
    {
        const float width = 21.6f;
        return new(picture.Name, at: new(-scale * width / 2, y, 0), scale: new(scale, scale))
        {
            new SpriteView(picture) { Size = new(width, picture.Size.Y), Fill = Fill.Tiled, Order = order },
        };
    }

    /// <summary>
    /// A negative size mirrors the figure: the wolf's -1.5 gives a scale of (-1.5, 1.5), since
    /// without Abs it would stand on its head as well.
    /// </summary>
    private static Node Fighter(Sprite drawing, string clip, float x, float size, int order) =>
        new(drawing.Name, at: new(x, Floor, 0), scale: new(size, Math.Abs(size)))
        {
            new RigView(drawing) { SortLayer = SortLayers.Character, Order = order }, new ClipPlayer { First = clip, Speed = 0.2f }, // each holds his blow
        };

    /// <summary>
    /// Order 20 is above that of any fighter, which goes up to 5, so bushes cover them.
    /// </summary>
    private static Node Bush(Sprite picture, float x) => new("Bush", at: new(x, Floor, 0), scale: new(1.15f, 1.15f))
    {
        new SpriteView(picture) { SortLayer = SortLayers.Character, Order = 20 },
    };
}
