/*
 * Watches in each frame for the hero to come within range, then fires the attack clip, lays an egg
 * after a short delay and stops watching, unless SetUpdate gives it another callback.
 */
using System.Numerics;

namespace WildFive;

public sealed record NestConfig
{
    public DetectRange DetectRange { get; init; } = new();
}

/// <summary>Lays one egg on the hero's head.</summary>
public sealed class Nest(NestConfig config) : Component
{
    public static readonly Vector3 Offset = new(-0.04f, -0.1f, 0);

    private const float LayDelay = 0.05f; // s

    private Callback _updateCallback = Statics.DefaultCallback;

    public void SetUpdate(Callback callback) => _updateCallback = callback;

    protected override void Started() => _updateCallback = UpdateStand;
    protected override void Frame() => _updateCallback();
    protected override void ShowShapes() => GizmosHelper.DrawDetectRange(Node, config.DetectRange, MyColor.Detect);

    private void UpdateStand()
    {
        if (MainGame.MainPlayer is not { } player || !player.IsOverlap(Node, config.DetectRange)) return;
        Node.Below<ClipPlayer>()?.Fire(Names.Hash("attack"));
        // The position is read when the delay is over, not when it begins.
        Node.DelayCall(LayDelay, () => TemplateFactory.GetEnemy(EnemyType.Egg)!.Create(Node, Node.Position + Offset));
        // Set now and not after the delay, or the frames in between would each lay another egg.
        _updateCallback = Statics.DefaultCallback;
    }
}
