/*
 * Builds the two rhino bosses and the three blows that their configs carry. Both bosses come out
 * of one builder and differ only in the picture and the RhinoConfig handed to it; that config in
 * turn calls back here for its blows, with its own damage.
 */
namespace WildFive;

public static partial class Templates
{
    /// <summary>
    /// Each config is made once, here, and every rhino built from the template shares it.
    /// </summary>
    public static readonly Template Rhino = Charger(Art.Rhino, RhinoConfig.Rhino), RhinoKnight = Charger(Art.RhinoKnight, RhinoConfig.Knight);

    // As far as he sees before he strikes.
    internal static Template RhinoBlow(int damage) => Blows(new(1.5f, 0.7f), new(3, 1.4f), Knock, damage)[0];
    internal static Template RhinoBlowUp(int damage) => Blows(new(1.5f, 2.4f), new(3, 2), Knock, damage)[0];
    internal static Template RhinoSlam(int damage) => Blows(new(1, 0.45f), new(2.7f, 0.9f), Knock, damage)[0];

    /// <summary>
    /// The box is lifted by half its height so that it stands on the node: 2.7 high puts its centre
    /// at 1.35.
    /// </summary>
    private static Template Charger(Sprite figure, RhinoConfig config) => new(() => new Node("Rhino", Constants.Enemy, Layers.Enemy)
    {
        new ContactBox(config.StandColliderSize.X, config.StandColliderSize.Y, 0, config.StandColliderSize.Y / 2),
        new Rhino(config),
        new SortGroup(SortLayers.Character),
        new Node("Rig")
        {
            new RigView(figure) { SortLayer = SortLayers.Character }, new ClipPlayer { First = "Stand" },
            new ClipSounds((Sounds.RhinoRoar, ["roar"]), (Sounds.RhinoStep, ["step"]), (Sounds.RhinoScrape, ["scrape"]),
                (Sounds.RhinoThud, ["blow", "slam", "stomp", "thud", "pound"]), (Sounds.RhinoCrash, ["crash", "break"])),
        },
    });
}
