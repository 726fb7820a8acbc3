/*
 * Eases a displayed count towards a clamped one and draws it as a bar and a text. Construct comes
 * first, since it sets the total that both setters clamp against. Writing NextCount clears
 * IsFinished, and OnUpdate then closes the gap until it hands over to the Count setter, which
 * snaps to the goal and sets IsFinished again. Complete is reached by that route alone: writing
 * Count directly brings no sound, sparkle or callback.
 */
namespace WildFive;

/// <summary>A mission on its way: "3/5", at last "Completed". Its owner calls <see cref="OnUpdate"/> once a frame.</summary>
public sealed class ProgressBar : Component
{
    public const float TimeSmooth = 10;

    private const float Settled = 0.01f, ThinnestCap = 0.66f;

    private int _total, _count;
    private float _uiCount, _barWidth = -1, _imageWidth, _minWidth;
    private bool _showCompleted = true;

    public required Image Bar { get; init; }
    public required Label Progress { get; init; }

    /// <summary>Where it sparkles when it is full.</summary>
    public Node? End { get; init; }

    public SoundID ChangeSoundId { private get; set; } = SoundID.None;
    public SoundID FinishSoundId { private get; set; } = SoundID.None;
    public Action? OnComplete { get; set; }
    public bool IsFinished { get; private set; } = true;

    /// <summary>Written, it is shown at once.</summary>
    public int Count
    {
        get => _count;
        set
        {
            _uiCount = _count = Math.Clamp(value, 0, _total);
            Redraw();
            IsFinished = true;
        }
    }

    /// <summary>Moves there.</summary>
    public int NextCount
    {
        set
        {
            _count = Math.Clamp(value, 0, _total);
            IsFinished = false;
            if (ChangeSoundId != SoundID.None) SoundManager.PlaySound(ChangeSoundId, SoundType.Only);
        }
    }

    private Widget BarRect => (Widget)Bar.Node;

    public void Construct(int total, int count, bool showCompleted)
    {
        (_total, _showCompleted) = (total, showCompleted);
        // Measured once, because Redraw resizes this same rect and a second reading would take the
        // shrunken width for the full one.
        if (_barWidth < 0) Measure();
        Count = count;
    }

    /// <summary>
    /// Even at a full count this clears IsFinished, so OnUpdate runs Complete again.
    /// </summary>
    public void ForceComplete() => NextCount = _total;

    public void OnUpdate()
    {
        if (IsFinished) return;
        if (Math.Abs(_count - _uiCount) >= Settled)
        {
            // Covers a share of what is left: at 0.02 s a frame that is 0.2, so the way from 0 to
            // 5 goes 1, 1.8, 2.44. The cap at 1 keeps a frame longer than 0.1 s from overshooting.
            _uiCount += (_count - _uiCount) * Math.Min(1, Clock.Delta * TimeSmooth);
            Redraw();
            return;
        }
        Count = _count;
        if (_count >= _total) Complete();
    }

    private void Measure()
    {
        _barWidth = BarRect.Size.X;
        if (Bar.Sprite is not { } sprite) return;
        _imageWidth = SpriteHelper.GetWidth(sprite) * 100;
        var (left, right) = (SpriteHelper.GetBorderLeft(sprite) * 100, SpriteHelper.GetBorderRight(sprite) * 100);
        // An image 40 wide with borders of 20 gives min(40, 40 - 13.2) = 26.8; up to that width
        // Redraw cuts the image.
        _minWidth = Math.Min(left + right, _imageWidth - ThinnestCap * right);
    }

    // Too short to be stretched, it is cut off instead.
    private void Redraw()
    {
        var width = _total > 0 ? _uiCount * _barWidth / _total : 0;
        var isFilled = width <= _minWidth;
        Bar.Fill = isFilled ? Fill.Horizontal : Fill.Sliced;
        Bar.Amount = isFilled && _imageWidth > 0 ? width / _imageWidth : 1;
        BarRect.Size = BarRect.Size with { X = isFilled ? _imageWidth : width };
        var shown = (int)MathF.Round(_uiCount);
        Progress.Text = _showCompleted && shown >= _total ? "Completed" : $"{shown}/{_total}";
    }

    private void Complete()
    {
        if (ChangeSoundId != SoundID.None) SoundManager.StopSound(ChangeSoundId);
        if (FinishSoundId != SoundID.None) SoundManager.PlaySound(FinishSoundId);
        if (End.Exists() && Node.Above<Canvas>() is { } canvas) EffectFactory.FinishProgress.Create(canvas.Node).Position = End.Position;
        OnComplete?.Invoke();
    }
}
