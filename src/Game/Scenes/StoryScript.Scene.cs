/*
 * Builds the stage on which StoryScript plays: three actors, a skip button, and an evening
 * background made with the helpers of LoadingScene. The actors and the button are created first,
 * because the script gets the very same objects that stand in the tree. Build sets only where
 * everything begins; all movement after that is the script's. SceneMusic starts the song on a node
 * of its own.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The scene of the story: an evening in the meadow, seen from close by.</summary>
public static class StoryScene
{
    /// <summary>
    /// The professor's start and his stop are both measured from the machine, so he walks from 13.5
    /// to 3.5, always 10 units, wherever it stands. The wolf's x of 0.2 is fixed and does not
    /// follow.
    /// </summary>
    private const float HalfHeight = 3.6f, Floor = -2.5f, MachineX = 1; // world units
    private const float Near = HalfHeight / Camera.UsualHalfHeight; // the background was drawn for a picture of the usual size

    public static Node[] Build()
    {
        // Orders 5, 3 and 1 put the professor before the wolf and the wolf before the machine.
        var professor = Actor("Professor", Art.Professor, new(MachineX + 12.5f, Floor, 0), "WalkDog", 5, mirrored: true);
        var machine = Actor("Machine", Art.Machine, new(MachineX, Floor, 0), "Idle", 1, mirrored: false);
        // It starts 0.3 above the floor; the ways in StoryScript go down by the same 0.3 and bring
        // it to the ground.
        var wolf = Actor("Wolf", Art.Storywolf, new(0.2f, Floor + 0.3f, 0), "Stand", 3, mirrored: false);
        var skip = new Button();
        return
        [
            new("Camera")
            {
                new Camera { HalfHeight = HalfHeight },
                new Widget("Screen")
                {
                    new Canvas(), new IgnoreRaycast(), new StoryScript(professor, machine, wolf, skip),
                    Kit.Button("_btnSkip", Art.ButtonBlue, 1676, 28, 216, 100, skip, Kit.Words(Kit.Light("Skip", 50), x: -26),
                        Kit.Icon(Art.IconNext, 56, x: 60)),
                },
            },
            LoadingScene.Layer(Art.EveningLayer1Sky, -60, -7.5f, 3.7f, 1.12f * Near),
            new("Moon", at: new(-1.1f, 1.05f, 0), scale: new(Near, Near)) { new SpriteView(Art.EveningMoon) { Order = -55 } },
            LoadingScene.Layer(Art.EveningLayer2Far, -50, -8.7f, 3, Near),
            LoadingScene.Layer(Art.EveningLayer3Middle, -40, -8.4f, 3.07f, Near),
            LoadingScene.Layer(Art.EveningLayer4Near, -30, -1.7f, 2.8f, Near),
            LoadingScene.Strip(Art.EveningGroundBody, -22, Floor, Near),
            LoadingScene.Strip(Art.EveningGroundBody, -22, Floor - 1.2f, Near),
            LoadingScene.Strip(Art.EveningGroundTop, -20, Floor, Near),
            Bush(Art.EveningBush2, -5.6f), Bush(Art.EveningBush1, 5.9f), Bush(Art.EveningBush2, -1.2f),
            machine, professor, wolf, new("Music") { new SceneMusic(Songs.Story, once: true) },
        ];
    }

    /// <summary>
    /// Two nodes, so that the mirroring sits on the inner one and the script can move and scale the
    /// outer one without undoing it. The script looks for the ClipPlayer below the outer node.
    /// </summary>
    private static Node Actor(string name, Sprite drawing, Vector3 place, string clip, int order, bool mirrored) => new(name, at: place)
    {
        new Node("Rig", scale: new(mirrored ? -1 : 1, 1))
        {
            new RigView(drawing) { SortLayer = SortLayers.Character, Order = order },
            new ClipPlayer { First = clip },
        },
    };

    private static Node Bush(Sprite picture, float x) => new("Bush", at: new(x, Floor, 0), scale: new(Near, Near)) { new SpriteView(picture) { Order = -10 } };
}

/// <summary>Plays the song of its scene.</summary>
public sealed class SceneMusic(Sound song, bool once = false) : Component
{
    /// <summary>
    /// The story asks for once and gets PlayOnce; without that argument the song goes to PlayMusic,
    /// as the map's does in Loading.
    /// </summary>
    protected override void Started()
    {
        if (once) SoundManager.PlayOnce(song);
        else SoundManager.PlayMusic(song);
    }
}
