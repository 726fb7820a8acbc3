using System.Numerics;

namespace WildFive;

/// <summary>A number that pops up over whoever was hit, hangs there a moment, and fades. It moves on while the game stands still.</summary>
public sealed class FloatTextEffect : Component
{
    private Timeline? _sequence;

    static FloatTextEffect() => World.Cleared += static () => LastSpawnPos = default;

    /// <summary>Where the last number of any kind was put.</summary>
    public static Vector3 LastSpawnPos { get; private set; }

    public TextView MyTextMesh => field ??= Node.Get<TextView>()!;

    /// <summary>Somewhere near the place, as a loss.</summary>
    public void PlayDamageText(Vector3 spawnPos, int number, int sortOrder, Callback<Node>? onFaded, float scale, float upHeightScale)
    {
        var config = EffectConfig.Instance;
        PlayFloat(spawnPos + new Vector3(config.RandomRangeX.Variance(), config.RandomRangeY.Variance(), 0), -number, sortOrder, onFaded, scale, upHeightScale);
    }

    public void PlayFloat(Vector3 spawnPos, int number, int sortOrder, Callback<Node>? onFaded, float scale, float upHeightScale)
    {
        var config = EffectConfig.Instance;
        (MyTextMesh.Order, MyTextMesh.Text, MyTextMesh.Tint) = (sortOrder, $"{number}", Colour.White);

        var near = config.EvadeLastPosRange - Vector3.Distance(spawnPos, LastSpawnPos);
        if (near > 0) spawnPos += (spawnPos - LastSpawnPos) * near;
        LastSpawnPos = Node.Position = spawnPos;
        Node.Scale = Vector2.Zero;

        var (duration, top) = (config.FloatUpDuration.Random, spawnPos.Y + config.FloatUpHeight.Random * upHeightScale);
        _sequence.SafeKill();
        _sequence = new Timeline()
            .Then(Node.MoveYTo(top, duration)).With(Node.ScaleTo(scale, duration).Eased(Eases.OutBack))
            .Rest(config.FloatIdleDuration)
            .Then(Node.MoveYTo(top + config.FloatFadeHeight, config.FloatFadeDuration)).With(MyTextMesh.FadeTo(0, config.FloatFadeDuration));
        _sequence.InRealTime().OnDone(() => onFaded?.Invoke(Node));
    }

    protected override void Destroyed() => _sequence.SafeKill();
}
