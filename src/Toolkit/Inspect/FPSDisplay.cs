using System.Globalization;

namespace WildFive;

/// <summary>Shows developers the frame rate and how fast the game's time runs. No scene of the game has one.</summary>
public sealed class FPSDisplay : Component
{
    private const float Margin = 10, LabelWidth = 100; // px
    private const float Smoothing = 0.1f;              // share of the difference that a frame takes over

    private static bool _isShow = true;

    private float _deltaTime; // s
    private PanelStyle? _style, _timeScaleStyle;

    static FPSDisplay() => World.Cleared += static () => _isShow = true;

    /// <summary>The corner of the frame rate; the time's speed stands at the lower right.</summary>
    public Anchor Anchor { get; init; } = Anchor.TopRight;
    public int FontSize { get; init; } = 30;
    public Colour Color { get; init; } = MyColor.Red;

    /// <summary>Counted in game time: in slow motion it is higher than the true one, and in a pause it stays as it was.</summary>
    public int FrameRate => _deltaTime > 0 ? (int)MathF.Round(1 / _deltaTime) : 0;

    private bool IsLeft => Anchor.Min.X == 0;
    private bool IsBottom => Anchor.Min.Y == 0;

    /// <summary>All of them, or none.</summary>
    public static void SetShow(bool show) => _isShow = show;

    protected override void Frame()
    {
        if (_isShow && Clock.Delta > 0) _deltaTime += (Clock.Delta - _deltaTime) * Smoothing;
    }

    protected override void ShowPanel()
    {
        if (!_isShow) return;
        _style ??= PanelStyle.Label with { TextSize = FontSize, Ink = Color, Width = LabelWidth, Align = Anchor };
        _timeScaleStyle ??= _style with { Ink = MyColor.Blue, Align = Anchor.BottomRight };
        Panel.In(new(Margin, Margin, Screen.Size.X - 2 * Margin, Screen.Size.Y - 2 * Margin), ShowBoth);
    }

    // At the bottom they lie over each other.
    private void ShowBoth()
    {
        if (IsBottom) Panel.Gap();
        Panel.Row(ShowFrameRate);
        if (!IsBottom) Panel.Gap();
        Panel.Row(ShowTimeScale);
    }

    private void ShowFrameRate()
    {
        if (!IsLeft) Panel.Gap();
        Panel.Label(FrameRate.ToString(CultureInfo.InvariantCulture), _style);
    }

    private void ShowTimeScale()
    {
        Panel.Gap();
        Panel.Label(Clock.Scale is 0 or 1 ? $"{Clock.Scale}x" : string.Create(CultureInfo.InvariantCulture, $"{Clock.Scale:0.0}x"), _timeScaleStyle);
    }
}
