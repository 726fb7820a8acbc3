using System.Numerics;

namespace WildFive;

/// <summary>Says plainly that it is no advertisement: the truck brings the reward, and the hero runs ahead. The game stands still until they are
/// there, or until Escape is pressed: then there is no reward. Whoever is still striking loses nothing.</summary>
public sealed class AdCard(Label left, Node procession) : Component
{
    private const float Duration = 3; // s
    private const float Start = -1500, End = 200, Ground = -460; // units from the middle
    private const float FigureSize = 2.2f;

    private float _elapsed; // s
    private Callback<bool>? _closed;

    /// <param name="closed">Whether it was seen to the end.</param>
    public static void Show(Callback<bool> closed)
    {
        var (text, procession) = (Kit.Dark("", 150), TruckAndHero());
        var camera = new Node("AdCamera") { new Camera { IsOverlay = true } };
        var card = new AdCard(text, procession) { _closed = closed };
        camera.Add(new Widget("AdCard")
        {
            new Canvas(SortLayers.Overlay), card, new Image(Art.QuiltLevelUp, Fill.Tiled),
            Templates.EndFloor(),
            procession,
            new Widget("Panel", Anchor.Centre, new(0, 270), new(1100, 400))
            {
                new Image(Art.Panel, Fill.Sliced),
                Glow.Shine("Shine", default, 380, Kit.Gold),
                Kit.Words(Kit.Dark("Your reward comes in", 60), y: 122), Kit.Words(text, y: 2),
                Kit.Words(Kit.Dark("Escape closes this card, without a reward", 34), y: -128),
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
        foreach (var figure in procession.AllBelow<ClipPlayer>()) figure.Advance(seconds);
        var seen = _elapsed >= Duration;
        if (!seen && !Outside.CoverEscaped) return;
        Outside.Cover = null;
        Node.Parent!.DestroyNow();
        _closed?.Invoke(seen);
    }

    private static Widget TruckAndHero()
    {
        var procession = new Widget("Procession", Anchor.Centre, new(Start, 0))
        {
            Kit.Figure("Truck", new(Art.Truck), "Idle", 0, Ground, FigureSize),
            Kit.Figure("Hero", PlayerSkinConfig.Figure(GamePrefs.PlayerType), "run", 560, Ground, FigureSize),
        };
        DeployTruck.ShowHero(procession, GamePrefs.PlayerType);
        return procession;
    }

    private void ShowLeft()
    {
        left.Text = $"{MathF.Ceiling(Math.Max(0, Duration - _elapsed))}";
        procession.SetLocalPositionX(float.Lerp(Start, End, Math.Min(1, _elapsed / Duration)));
    }
}
