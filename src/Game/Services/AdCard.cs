namespace WildFive;

/// <summary>Says plainly that it is no advertisement. The game stands still for five seconds, or until Escape is pressed: then there is no reward.
/// Whoever is still striking loses nothing.</summary>
public sealed class AdCard(Label left) : Component
{
    private const float Duration = 5; // s

    private float _elapsed; // s
    private Callback<bool>? _closed;

    /// <param name="closed">Whether it was seen to the end.</param>
    public static void Show(Callback<bool> closed)
    {
        var text = Kit.Dark("", 200);
        var camera = new Node("AdCamera") { new Camera { IsOverlay = true } };
        var card = new AdCard(text) { _closed = closed };
        camera.Add(new Widget("AdCard")
        {
            new Canvas(SortLayers.Overlay), card, new Image(Art.QuiltLevelUp, Fill.Tiled),
            new Widget("Panel", Anchor.Centre, default, new(1100, 600))
            {
                new Image(Art.Panel, Fill.Sliced),
                Glow.Shine("Shine", new(0, 10), 480, Kit.Gold),
                Kit.Words(Kit.Dark("Your reward comes in", 64), y: 190), Kit.Words(text, y: 10),
                Kit.Words(Kit.Dark("Escape closes this card, without a reward", 36), y: -200),
            },
        });
        camera.Attach(null);
        camera.Keep();
        card.ShowLeft();
    }

    // It must be seen before the game stands still.
    protected override void Started() => Outside.Post(() => Outside.Cover = Cover);

    private void Cover(float seconds)
    {
        _elapsed += seconds;
        ShowLeft();
        var seen = _elapsed >= Duration;
        if (!seen && !Outside.CoverEscaped) return;
        Outside.Cover = null;
        Node.Parent!.DestroyNow();
        _closed?.Invoke(seen);
    }

    private void ShowLeft() => left.Text = $"{MathF.Ceiling(Math.Max(0, Duration - _elapsed))}";
}
