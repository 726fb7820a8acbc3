/*
 * Keeps the coin and gem counters of the stage's screen. BuildCounters makes both bars and parks
 * the gem bar above the picture; collected gems call ShowGemBar, UpdateGemBar measures how long it
 * stays, and HideGemBar sends it back. One kept tween moves it both ways, and its two callbacks
 * set the states at either end. Banner ads are off from the moment the bar starts to come until it
 * is hidden again.
 */
namespace WildFive;

// Coins, always to be seen, and gems, which come down only when there is something to tell.
public sealed partial class MainGameUI
{
    /// <summary>
    /// The usual round is Hidden, Showing, Showed, Hiding, Hidden. ShowGemBar can turn Hiding back
    /// to Showing, and HideGemBar can turn Showing to Hiding.
    /// </summary>
    private enum GemBarState { Hidden, Hiding, Showing, Showed }

    private const float GemFlight = 0.4f, HiddenGemBarY = 300; // s; units above its place

    private CurrencyBar _gemBar = null!; // set when started
    private Tween _gemBarTween = null!;
    private GemBarState _gemBarState;
    private float _gemBarShowTime; // s
    private bool _lockGemBar;

    public float GemBarHoldDuration { get; init; } = 2.4f; // s
    public float GemBarShowDuration { get; init; } = 0.2f; // s

    private void BuildCounters()
    {
        CoinBar = BuildCounter(Templates.CoinBar, _coinBarRoot, GamePrefs.Coin);
        _originalCoinBarPosX = _coinBarRoot.LocalPosition.X;
        CoinBar.Listen(EventID.AddCoinDirect, EventID.AddCoinPos);

        _gemBar = BuildCounter(Templates.GemBar, _gemBarRoot, GamePrefs.Gem);
        _originalGemBarPosX = _gemBarRoot.LocalPosition.X;
        _gemBar.Listen(EventID.AddGemDirect, EventID.AddGemPos);

        // The goal is read before the bar is moved up 300 units, so playing the tween brings it to
        // its drawn place.
        var y = _gemBarRoot.LocalPosition.Y;
        _gemBarRoot.SetLocalPositionY(y + HiddenGemBarY);
        _gemBarTween = _gemBarRoot.MoveLocalYTo(y, GemBarShowDuration).Eased(Eases.OutBack).InRealTime().Kept().Paused().OnDone(OnGemBarShowed)
            .OnRewound(OnGemBarHidden);

        if (MissionNotification.Instance is not { } mission) return;
        mission.OnShow += () => EnableBannerAds(false);
        mission.OnHidden += () => EnableBannerAds(true);
    }

    private static CurrencyBar BuildCounter(Template template, Node root, int count)
    {
        var bar = template.CreateLocal(root).Get<CurrencyBar>()!;
        bar.Construct(count, null);
        return bar;
    }

    private void OnItemCollected(ItemObject item)
    {
        if (item.ItemType == ItemType.Coin) CoinBar?.AddDirect(item.Value);
        if (item.ItemType != ItemType.Gem || _gemBar == null) return;
        // The gem must not land before the bar is there: 0.4 s of flight if it is showing or out,
        // else 0.2 + 0.4 = 0.6 s. So the state is read before ShowGemBar changes it.
        var delay = _gemBarState is GemBarState.Showing or GemBarState.Showed ? GemFlight : GemBarShowDuration + GemFlight;
        ShowGemBar(locked: false);
        _gemBar.AddSingleLinear(item.Value, item.Node.Position, delay);
    }

    private void ShowGemBar(bool locked)
    {
        // A lock is added even when the bar is already out, and a call without one does not lift
        // it; only HideGemBar does.
        _lockGemBar |= locked;
        if (_gemBarState == GemBarState.Showed || _gemBarTween == null) return;
        EnableBannerAds(false);
        _gemBarShowTime = 0;
        _gemBarTween.Play();
        _gemBarState = GemBarState.Showing;
    }

    private void HideGemBar()
    {
        _lockGemBar = false;
        if (_gemBarState == GemBarState.Hidden) return;
        _gemBarTween.PlayBack();
        _gemBarState = GemBarState.Hiding;
    }

    private void OnGemBarShowed() => (_gemBarShowTime, _gemBarState) = (0, GemBarState.Showed);

    private void OnGemBarHidden()
    {
        _gemBarState = GemBarState.Hidden;
        EnableBannerAds(true);
    }

    private void UpdateGemBar()
    {
        // The hold of 2.4 s runs only while the bar is fully out and unlocked.
        if (_gemBarState != GemBarState.Showed || _lockGemBar) return;
        _gemBarShowTime += Clock.Delta;
        if (_gemBarShowTime > GemBarHoldDuration) HideGemBar();
    }
}
