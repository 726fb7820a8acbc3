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

/// <summary>Advertising: single advertisements that are loaded one by one, or places that are always served. Without a contract a card stands in for both.</summary>
public class AdService
{
    private IAdListener? _listener;

    /// <summary>Whether there is something to show at all.</summary>
    public bool Loads { get; set; } = true;

    /// <summary>Whether players may be shown one that they did not ask for.</summary>
    public bool Interrupts { get; set; }

    public virtual void Start(string appId) { }
    public virtual Advertisement Create() => new StandInAd(this);

    public virtual void Start(string gameId, IAdListener listener) => _listener = listener;
    public virtual bool IsReady(string placement) => Loads;
    public virtual void LoadBanner(string placement) { }
    public virtual void ShowBanner(bool show) { }

    public virtual void Show(string placement)
    {
        _listener?.OnAdsDidStart(placement);
        AdCard.Show(seen => _listener?.OnAdsDidFinish(placement, seen ? AdShowResult.Finished : AdShowResult.Skipped));
    }
}

/// <summary>A video, a picture over the whole screen, or a banner.</summary>
public abstract class Advertisement
{
    public Action? Loaded { get; set; }
    public Action? Failed { get; set; }
    public Action? Rewarded { get; set; }
    public Action? Closed { get; set; }
    public bool IsLoaded { get; protected set; }

    public abstract void Load(string unit);
    public abstract void Show();
    public virtual void Hide() { }
    public virtual void MoveTo(AdPosition position) { }
    public virtual void Destroy() { }
}

/// <summary>Loads at once.</summary>
public sealed class StandInAd(AdService service) : Advertisement
{
    public override void Load(string unit)
    {
        IsLoaded = service.Loads;
        (IsLoaded ? Loaded : Failed)?.Invoke();
    }

    public override void Show()
    {
        IsLoaded = false;
        AdCard.Show(seen =>
        {
            if (seen) Rewarded?.Invoke();
            Closed?.Invoke();
        });
    }
}

/// <summary>Says plainly that it is no advertisement. The game stands still for five seconds, or until a key is pressed: then there is no reward.</summary>
public sealed class AdCard(Label left) : Component
{
    private const float Duration = 5, Patience = 0.5f; // s; a press that opened it does not close it

    private float _elapsed; // s
    private Callback<bool>? _closed;

    /// <param name="closed">Whether it was seen to the end.</param>
    public static void Show(Callback<bool> closed)
    {
        var text = Kit.Light("", 40);
        var camera = new Node("AdCamera") { new Camera { IsOverlay = true } };
        var card = new AdCard(text) { _closed = closed };
        camera.Add(new Widget("AdCard")
        {
            new Canvas(SortLayers.Overlay), card, new Image(Art.Pixel) { Tint = Kit.Ink },
            new Widget("Panel", Anchor.Centre, default, new(1100, 480)) { new Image(Art.Panel, Fill.Sliced), Kit.Words(Kit.Dark("An advertisement would run here", 56), 0, 60), Kit.Words(Kit.Dark("Any key closes it without a reward", 36), 0, -40) },
            new Widget("Left", Anchor.Bottom, new(0, 120), new(600, 60)) { text },
        });
        camera.Attach(null);
        camera.Keep();
        card.ShowLeft();
        Outside.Post(() => Outside.Cover = card.Cover); // it must be seen before the game stands still
    }

    private void Cover(float seconds)
    {
        _elapsed += seconds;
        ShowLeft();
        var seen = _elapsed >= Duration;
        if (!seen && !(Outside.CoverPressed && _elapsed > Patience)) return;
        Outside.Cover = null;
        Node.Parent!.DestroyNow();
        _closed?.Invoke(seen);
    }

    private void ShowLeft() => left.Text = $"{MathF.Ceiling(Math.Max(0, Duration - _elapsed))}";
}
