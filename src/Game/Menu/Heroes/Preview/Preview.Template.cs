/*
 * Builds the heroes, the shadow and the small parts that the previews show. The list runs over the
 * hero types from zero up and gives each a template that makes its figure through
 * PreviewCharacter. That method ends in PreviewActor, which puts a rig with its clip player under
 * a named root, so other code can find the player below whatever it copies.
 */
using System.Numerics;

namespace WildFive;

// Characters on screens, and the stage of the hero page.
public static partial class Templates
{
    private const int YoyoCount = 3;

    /// <summary>The heroes with empty hands, as large as in a stage.</summary>
    public static readonly Template[] PreviewCharacters =
    [
        .. Enum.GetValues<PlayerType>().Where(static type => type >= 0).Order().Select(static type => new Template(() => PreviewCharacter(type))),
    ];

    /// <summary>Under the feet of an actor.</summary>
    public static readonly Template EntityShadowUI = new(static () => new Node("Shadow") { new SpriteView(Art.Shadow) { SortLayer = SortLayers.Character } });

    public static readonly Template PreviewButton =
        new(static () => new Widget("PreviewButton", size: new(110, 110)) { Kit.Shown(), new PreviewButton() }),
        ShopManaBar = new(static () => FightBar("ManaBar", -210, -250, 220, 40, Art.BarMana, out _, marked: false)),
        MonkeyPreviewBullet = new(static () => new Node("Fruit", scale: new(Kit.WorldUnit)) { new SpriteView(Ammo(1)), new Spin(540) });

    internal static Node PreviewActor(string name, Sprite drawing, params ReadOnlySpan<Node> more)
    {
        // The world scale sits on the root and the drawing on the child, so nodes added to the
        // root are scaled along with the rig.
        var actor = new Node(name, scale: new(Kit.WorldUnit))
        {
            new Node("Rig") { new RigView(drawing) { SortLayer = SortLayers.Character, Order = 1 }, new ClipPlayer() },
        };
        foreach (var node in more) actor.Add(node);
        return actor;
    }

    private static Node PreviewCharacter(PlayerType type)
    {
        // Elex has a drawing of his own and brings his yoyos; the others get a drawing named after
        // their type, and Alex a skin component besides.
        if (type == PlayerType.Elex) return PreviewActor($"{type}", Art.Elex, PreviewYoyos());
        var hero = PreviewActor($"{type}", new($"{type}"));
        if (type == PlayerType.Alex) hero.Add(new PlayerSkinComponent());
        return hero;
    }

    private static Node PreviewYoyos()
    {
        var yoyos = new Node("Yoyos");
        // All three start inactive, so he stands with empty hands until something turns them on.
        for (var i = 0; i < YoyoCount; i++) Yoyo.Copy(yoyos).Active = false;
        return yoyos;
    }
}
