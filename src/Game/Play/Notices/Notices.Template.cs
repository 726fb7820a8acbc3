/*
 * Builds the floating words of a stage: large highlights and small notes. Each template joins a
 * PopUp, which animates the scale and the fade, with an AutoDestroy that removes the node when
 * that animation is over.
 */
using System.Numerics;

namespace WildFive;

public static partial class Templates
{
    private const int NoteOrder = 200;
    private const float HighlightHeight = 3.1f, BriefHeight = 3.5f, NoteHeight = 1.4f; // over the middle of the picture, over a thing: the hero stays visible
    private const float BriefSize = 0.6f;

    /// <summary>
    /// Lives 0.3 + 1.3 + 0.3 = 1.9 s; the brief ones live 0.3 + 0.8 + 0.3 = 1.4 s.
    /// </summary>
    public static readonly Template StageClearText = Highlight(Art.HighlightStageClear, 1.3f, HighlightHeight), FightText = Brief(Art.HighlightFight),
        SecretAreaText = Brief(Art.HighlightSecretArea), FinalWaveText = Brief(Art.HighlightFinalWave);

    /// <summary>
    /// The 1.1 s are PopUp's 0.3 in, 0.5 stay and 0.3 out, so a change of one needs the other. The
    /// view has no sprite yet: TextManager sets it after creation.
    /// </summary>
    public static readonly Template NotificationText = new(() => new Node("Note")
    {
        new AutoDestroy(1.1f),
        new PopUp { Rise = 0.5f, Stay = 0.5f },
        new Node("Text", at: new(0, NoteHeight, 0)) { new SpriteView { SortLayer = SortLayers.Character, Order = NoteOrder } },
    });

    // For who has his hands full: smaller, shorter and higher.
    private static Template Brief(Sprite words) => Highlight(words, 0.8f, BriefHeight, BriefSize);

    private static Template Highlight(Sprite words, float stay, float height, float size = 1) => new(() => new Node("Highlight")
    {
        new AutoDestroy(PopUp.In + stay + PopUp.Out),
        new PopUp { Stay = stay },
        new Node("Text", at: new(0, height, 0)) { new SpriteView(words) { Size = words.Size * size, SortLayer = SortLayers.Character, Order = NoteOrder } },
    });
}

/// <summary>Springs up, stays a moment, and fades.</summary>
public sealed class PopUp : Component
{
    public const float In = 0.3f, Out = 0.3f; // s

    public float Stay { get; init; } // s
    public float Rise { get; init; } // while it fades

    protected override void Started()
    {
        // Needs a SpriteView below the node; the scale acts on the node, the fade and the rise on
        // that view.
        var view = Node.Below<SpriteView>()!;
        Node.Scale = Vector2.Zero;
        // With Rise left at 0 the last move ends where it began, so only the fade is seen.
        _ = new Timeline().Then(Node.ScaleTo(1, In).Eased(Eases.OutBack)).Rest(Stay)
            .Then(view.FadeTo(0, Out)).With(view.Node.MoveLocalYTo(view.Node.LocalPosition.Y + Rise, Out)).OwnedBy(Node);
    }
}
