using System.Numerics;

namespace WildFive;

/// <summary>Brings the hero: drives in from the left, drops him, and leaves on the right; where there is no road ahead, it backs out.</summary>
public sealed class DeployTruck : Component
{
    private const float MarkTime = 10; // s, of its way, for developers

    private Timeline? _sequence;
    private ClipPlayer? _animator;

    public float EnterDelay { get; init; } = 2.3f;        // s
    public float EnterSpeed { get; init; } = 8;           // units a second
    public float EnterPaddingX { get; init; } = 3;        // beyond the picture
    public Ease EnterEase { get; init; } = Eases.OutSine;
    public float DeployAnimDelay { get; init; } = 0.1f;   // s
    public float DeployPlayerDelay { get; init; } = 0.1f; // s
    public float LeaveDelay { get; init; } = 2;           // s
    public float LeaveSpeed { get; init; } = 15;          // units a second
    public float LeavePaddingX { get; init; } = 4;        // beyond the picture
    public Ease LeaveEase { get; init; } = Eases.InSine;

    /// <summary>His picture is on its side.</summary>
    public static void ShowHero(Node truck, PlayerType type) => truck.Below<RigView>(inactive: true)?.Choose("sign", (int)type + 1);

    public void Construct(Vector3 deployPosition, Callback? onDeployPlayer, Callback? onCompleteDelay)
    {
        var sight = CameraManager.Instance?.MainCamera.Sight
            ?? Bounds.Around(new(deployPosition.X, deployPosition.Y), new(2 * Camera.UsualHalfHeight * Camera.Aspect, 2 * Camera.UsualHalfHeight));
        var entry = deployPosition with { X = sight.Left - EnterPaddingX, Z = 0 };
        var exit = IsRoad(deployPosition, sight.Right) ? deployPosition with { X = sight.Right + LeavePaddingX, Z = 0 } : entry;
        DebugHelper.DrawPoint(entry, MyColor.Red, MarkTime);
        DebugHelper.DrawPoint(exit, MyColor.Blue, MarkTime);
        DebugHelper.DrawPoint(deployPosition, MyColor.Lime, MarkTime);
        Node.Position = entry;
        _sequence = new Timeline().Rest(EnterDelay)
            .Then(Node.MoveTo(deployPosition, Math.Abs(deployPosition.X - entry.X) / EnterSpeed).Eased(EnterEase))
            .Rest(DeployAnimDelay).Call(() => _animator?.Play(HashDictionary.Open))
            .Rest(DeployPlayerDelay).Call(() => onDeployPlayer?.Invoke())
            .Rest(LeaveDelay).Call(() => _animator?.Play(HashDictionary.Close))
            .Then(Node.MoveTo(exit, Math.Abs(exit.X - deployPosition.X) / LeaveSpeed).Eased(LeaveEase))
            .Call(() =>
            {
                onCompleteDelay?.Invoke();
                Node.Destroy();
            });
    }

    protected override void Created() => _animator = Node.Below<ClipPlayer>();

    protected override void Destroyed() => _sequence.SafeKill();

    // Level ground without a gap, and nothing that stands in the way.
    private static bool IsRoad(Vector3 from, float to)
    {
        const float margin = 0.1f, tile = Configs.TileWidth;
        if (Entity.GetCollidableAndBlock(from.X, from.Y + margin, to, from.Y + Configs.TileHeight, HDirection.Right) != null) return false;
        for (var place = new Vector2(from.X, from.Y - margin); place.X < to; place.X += tile)
            if (Entity.GetPlatform(place, place) == null) return false;
        return true;
    }
}
