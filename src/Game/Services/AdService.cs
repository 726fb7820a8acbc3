namespace WildFive;

public enum AdPosition { Top, Bottom, TopLeft, TopRight, BottomLeft, BottomRight, Center }

public enum AdShowResult { Failed, Skipped, Finished }

/// <summary>Told by a service that goes by the names of places in the game.</summary>
public interface IAdListener
{
    void OnAdsReady(string placement);
    void OnAdsDidError(string message);
    void OnAdsDidStart(string placement);
    void OnAdsDidFinish(string placement, AdShowResult result);
}

/// <summary>
/// Advertising: single advertisements that are loaded one by one, or places that are always served. Without a contract a card stands in for both.
/// </summary>
public class AdService
{
    private IAdListener? _listener;
    private StandInBanner? _banner;

    /// <summary>Whether there is something to show at all.</summary>
    public bool Loads { get; set; } = true;

    /// <summary>Whether players may be shown one that they did not ask for.</summary>
    public bool Interrupts { get; set; }

    public virtual void Start(string appId) { }
    public virtual Advertisement Create() => new StandInAd(this);
    public virtual Advertisement CreateBanner() => new StandInBanner(this);

    public virtual void Start(string gameId, IAdListener listener) => _listener = listener;
    public virtual bool IsReady(string placement) => Loads;

    public virtual void LoadBanner(string placement, AdPosition position)
    {
        _banner = new(this);
        _banner.MoveTo(position);
        _banner.Load(placement);
    }

    public virtual void ShowBanner(bool show)
    {
        if (show) _banner?.Show();
        else _banner?.Hide();
    }

    public virtual void Show(string placement)
    {
        _listener?.OnAdsDidStart(placement);
        AdCard.Show(seen => _listener?.OnAdsDidFinish(placement, seen ? AdShowResult.Finished : AdShowResult.Skipped));
    }
}
