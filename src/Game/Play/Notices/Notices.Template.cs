using System.Numerics;

namespace WildFive;

public static partial class Templates
{
    private const int NoteOrder = 200;
    private const float HighlightHeight = 3.1f, NoteHeight = 1.4f; // over the middle of the picture, over a thing: the hero below stays visible

    public static readonly Template FightText = Highlight(Art.HighlightFight), SecretAreaText = Highlight(Art.HighlightSecretArea),
        StageClearText = Highlight(Art.HighlightStageClear), FinalWaveText = Highlight(Art.HighlightFinalWave);

    public static readonly Template NotificationText = new(() => new Node("Note")
    {
        new AutoDestroy(1.1f),
        new PopUp { Rise = 0.5f, Stay = 0.5f },
        new Node("Text", at: new(0, NoteHeight, 0)) { new SpriteView { SortLayer = SortLayers.Character, Order = NoteOrder } },
    });

    private static Template Highlight(Sprite words) => new(() => new Node("Highlight")
    {
        new AutoDestroy(2),
        new PopUp { Stay = 1.3f },
        new Node("Text", at: new(0, HighlightHeight, 0)) { new SpriteView(words) { SortLayer = SortLayers.Character, Order = NoteOrder } },
    });
}

/// <summary>Springs up, stays a moment, and fades.</summary>
public sealed class PopUp : Component
{
    private const float In = 0.3f, Out = 0.3f; // s

    public float Stay { get; init; } // s
    public float Rise { get; init; } // while it fades

    protected override void Started()
    {
        var view = Node.Below<SpriteView>()!;
        Node.Scale = Vector2.Zero;
        _ = new Timeline().Then(Node.ScaleTo(1, In).Eased(Eases.OutBack)).Rest(Stay)
            .Then(view.FadeTo(0, Out)).With(view.Node.MoveLocalYTo(view.Node.LocalPosition.Y + Rise, Out)).OwnedBy(Node);
    }
}
