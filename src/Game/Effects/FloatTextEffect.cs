using System.Numerics;

namespace WildFive;

/// <summary>A number that pops up over whoever was hit, hangs there a moment, and fades. It moves on while the game stands still.</summary>
public sealed class FloatTextEffect : Component
{
    private const float HighestRise = 1.8f; // units, with its own height
    private const float Tolerance = 0.001f; // units by which rounding may bring two together

    private static readonly List<FloatTextEffect> All = [];

    private Timeline? _sequence;
    private Vector3 _spawnPos;
    private float _width, _top; // at full size; where it hangs

    static FloatTextEffect() => World.Cleared += static () =>
    {
        LastSpawnPos = default;
        All.Clear();
    };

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

        _sequence.SafeKill();
        _width = MyTextMesh.Extent.X * scale;
        spawnPos.X = FreeColumn(spawnPos);
        LastSpawnPos = _spawnPos = Node.Position = spawnPos;
        Node.Scale = Vector2.Zero;

        var duration = config.FloatUpDuration.Random;
        _top = spawnPos.Y + config.FloatUpHeight.Random * upHeightScale;
        _sequence = new Timeline()
            .Then(Node.MoveYTo(_top, duration)).With(Node.ScaleTo(scale, duration).Eased(Eases.OutBack))
            .Rest(config.FloatIdleDuration)
            .Then(Node.MoveYTo(_top + config.FloatFadeHeight, config.FloatFadeDuration)).With(MyTextMesh.FadeTo(0, config.FloatFadeDuration));
        _sequence.InRealTime().OnDone(() => onFaded?.Invoke(Node));
    }

    protected override void Created() => All.Add(this);

    protected override void Destroyed()
    {
        All.Remove(this);
        _sequence.SafeKill();
    }

    // Away from the hero, who has not been hurt, until it rises beside all that still rise. The others are on their way out, and above it.
    private float FreeColumn(Vector3 place)
    {
        var way = place.X < (MainGame.MainPlayer.OrNone()?.Node.Position.X ?? LastSpawnPos.X) ? -1 : 1;
        for (var i = 0; i < All.Count; i++)
        {
            var (other, room) = (All[i], (All[i]._width + _width) / 2 + EffectConfig.Instance.EvadeLastPosRange);
            if (other._sequence is not { Playing: true } || other.Node.Position.Y >= other._top || Math.Abs(other._spawnPos.Y - place.Y) > HighestRise
                || Math.Abs(other._spawnPos.X - place.X) >= room - Tolerance) continue;
            place.X = other._spawnPos.X + way * room;
            i = -1; // it may lie in the way of another one now
        }
        return place.X;
    }
}
