namespace WildFive;

/// <summary>A strip with a few words in place of a banner; the game goes on below it. It ends with the scene that it was shown in.</summary>
public sealed class StandInBanner(AdService service) : Advertisement
{
    private const int Order = 1000; // over every other canvas

    private AdPosition _position;
    private Widget? _strip;

    private Anchor Anchor => _position switch
    {
        AdPosition.Top => Anchor.Top,
        AdPosition.Bottom => Anchor.Bottom,
        AdPosition.TopLeft => Anchor.TopLeft,
        AdPosition.TopRight => Anchor.TopRight,
        AdPosition.BottomLeft => Anchor.BottomLeft,
        AdPosition.BottomRight => Anchor.BottomRight,
        _ => Anchor.Centre,
    };

    public override void Load(string unit)
    {
        IsLoaded = service.Loads;
        (IsLoaded ? Loaded : Failed)?.Invoke();
    }

    public override void Show()
    {
        Hide();
        if (!IsLoaded || Camera.Main is not { } camera) return;
        _strip = new("AdBanner")
        {
            new Canvas(order: Order),
            new Widget("Strip", Anchor, default, new(560, 90), pivot: Anchor.Min)
            {
                new Image { Tint = Kit.Ink, TakesHits = false },
                Kit.Words(Kit.Light("A banner would be here", 36)),
            },
        };
        camera.Node.Add(_strip);
    }

    public override void Hide()
    {
        _strip.OrNone()?.Destroy();
        _strip = null;
    }

    public override void MoveTo(AdPosition position)
    {
        _position = position;
        if (_strip.Exists()) Show();
    }

    public override void Destroy() => Hide();
}
