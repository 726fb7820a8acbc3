/*
 * Shows a picked-up item's sprite as it grows, rises, rests and fades. Create takes a copy from
 * one static pool, made on first use, and DoFloat runs its timeline, whose end gives the node
 * back. Each copy enters itself in a static list when it is created, which serves to count those
 * in view and to finish them in ClearPool.
 */
using System.Numerics;

namespace WildFive;

/// <summary>What a coin or a gem was worth, rising from where it was picked up.</summary>
public sealed class FloatSprite : Component
{
    private const int StartOrder = 10;

    private static readonly List<FloatSprite> FloatSprites = [];
    private static BasePool? _basePool;

    private SpriteView _spriteRenderer = null!; // set when created

    public static int NumFloatSpriteActive => FloatSprites.Count(static f => f.Exists() && f.Node.ActiveInTree);

    public Timeline? Sequence { get; private set; }

    public static void Create(Sprite sprite, Vector3 position) =>
        (_basePool ??= new(Templates.FloatSprite)).GetObject().Get<FloatSprite>()!.DoFloat(sprite, position);

    /// <summary>At the start of a stage: the last one took its copies along.</summary>
    public static void ClearPool()
    {
        if (_basePool == null) return;
        _basePool.Clear();
        // Goes over an array, so that nothing a finishing timeline sets off can disturb the loop.
        // The pool object itself is kept for the next Create.
        foreach (var sprite in FloatSprites.ToArray()) sprite.Sequence.SafeKill(complete: true);
        FloatSprites.Clear();
    }

    protected override void Created()
    {
        _spriteRenderer = Node.Get<SpriteView>()!;
        FloatSprites.Add(this);
    }

    private void DoFloat(Sprite sprite, Vector3 position)
    {
        var config = ItemConfig.Instance;
        (_spriteRenderer.Order, _spriteRenderer.Sprite) = (NumFloatSpriteActive + StartOrder, sprite); // later ones on top
        // A used copy comes back with the opacity 0 at which its last fade ended.
        _spriteRenderer.SetAlpha(1);
        (Node.Position, Node.Scale) = (position, Vector2.Zero);
        // Drawn once: rising and growing end together, and the fade rises on from the same top.
        var (duration, top) = (config.FloatUpDuration.Random, position.Y + config.FloatUpHeight.Random);
        Sequence = new Timeline().OwnedBy(Node)
            .Then(Node.MoveYTo(top, duration)).With(Node.ScaleTo(1, duration).Eased(Eases.OutBack))
            .Rest(config.FloatIdleDuration)
            .Then(Node.MoveYTo(top + config.FloatFadeHeight, config.FloatFadeDuration)).With(_spriteRenderer.FadeTo(0, config.FloatFadeDuration));
        Sequence.OnDone(() => _basePool!.ReturnObject(Node));
    }
}
