/*
 * Flies coins from StartPoint to EndPoint and reuses them. SpawnCoin takes a resting coin from the
 * queue or copies a new one, and OnReachEnd hides it and puts it back, so a coin in the queue is
 * always inactive.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Coins that fly in curves from one place of a screen to another, where the money bar winks at them.</summary>
public sealed class PlusCoinEffectUI : Component
{
    private const float _minAnimDuration = 0.1f, _moveDuration = 0.5f, _scaleDuration = 0.2f; // s

    private readonly Queue<Node> _availableCoins = [];
    private Vector2 _coinScale = Vector2.One;
    private float _animTime; // above 0: it winks

    public required Widget StartPoint { get; init; }
    public required Widget EndPoint { get; init; }
    public required ClipPlayer MoneyBarAnimator { get; init; }

    public void SpawnCoin()
    {
        if (_availableCoins.TryDequeue(out var coin)) coin.Active = true;
        else coin = Templates.CoinPlusObj.Copy();
        var (start, end) = (StartPoint.Position, EndPoint.Position);
        coin.Position = start;
        coin.Scale = Vector2.Zero;
        var control = Vector3.Lerp(start, end, 0.5f) + new Vector3(Chance.Between(-1, 1f), 0, 0);
        new Timeline().Then(coin.QuadBezierTo(end, control, _moveDuration)).With(coin.ScaleTo(_coinScale, _scaleDuration))
            .OnDone(() => OnReachEnd(coin)).OwnedBy(coin);
    }

    /// <summary>
    /// Taken from the prototype, as SpawnCoin sets each coin's own scale to zero before growing it.
    /// </summary>
    protected override void Created() => _coinScale = Templates.CoinPlusObj.Prototype.Scale;

    private void OnReachEnd(Node coin)
    {
        if (_animTime <= 0 && MoneyBarAnimator.Exists())
        {
            MoneyBarAnimator.Reset();
            MoneyBarAnimator.Play(HashDictionary.GetStar);
            Tween.Value(1, 0, _minAnimDuration, time => _animTime = time);
            // Set by hand so that the gate is shut from this moment; the tween brings it down to 0
            // in 0.1 s, and coins landing meanwhile do not restart the clip.
            _animTime = 1;
        }
        coin.Active = false;
        _availableCoins.Enqueue(coin);
    }
}
