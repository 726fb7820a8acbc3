using System.Numerics;

namespace WildFive;

/// <summary>A row of pages that is dragged by itself, flipped by a flick, and snaps to the nearest page.</summary>
public abstract class SnapScroll : Component, IDrag
{
    private const float MinScrollSpeed = 2000, LongestDrag = 10, Give = 0.5f; // units a second; s; pages past an end

    private Tween? _scrollTween;
    private float _pageWidth, _totalPageWidth, _scrollDeltaX, _scrollTime;
    private int _pageCount;

    /// <summary>The page, or between which ones it is; the page on which it came to rest.</summary>
    public event Callback<float>? OnScrollCallback;
    public event Callback<int>? OnScrollFinishCallback;

    /// <summary>Holds the pages in a <see cref="Row"/>.</summary>
    public required Widget ScrollRoot { get; init; }
    public int PageIndex { get; private set; }

    protected abstract float ScrollDuration { get; } // s

    public void DragBegun(Pointer pointer)
    {
        _scrollTween.SafeKill();
        (_scrollDeltaX, _scrollTime) = (0, 0);
    }

    public void Dragged(Pointer pointer)
    {
        var (counted, step, stiff) = Measure(pointer.Delta.X);
        _scrollDeltaX += counted;
        var x = ScrollRoot.Place.X;
        var beyond = Math.Max(x, -_totalPageWidth - x);
        OnScroll(x + (beyond > 0 ? stiff * (1 - Math.Clamp(beyond / (Give * _pageWidth), 0, 1)) : step));
    }

    public void DragEnded(Pointer pointer)
    {
        var nearest = Limit((int)MathF.Round(-ScrollRoot.Place.X / _pageWidth));
        var isFlick = nearest == PageIndex && Math.Abs(_scrollDeltaX) > MinScrollSpeed * _scrollTime;
        SnapTo(isFlick ? PageIndex - Math.Sign(_scrollDeltaX) : nearest);
    }

    /// <summary>The way that counts for the speed, the one that the row goes, and the one past an end before it gets stiff.</summary>
    protected abstract (float Counted, float Step, float Stiff) Measure(float pixels);

    protected void Measure(Widget page)
    {
        _pageCount = ScrollRoot.Children.Count;
        _pageWidth = page.Size.X + (ScrollRoot.Get<Row>()?.Spacing ?? 0);
        _totalPageWidth = _pageWidth * (_pageCount - 1);
    }

    protected void SnapTo(int page)
    {
        PageIndex = Limit(page);
        _scrollTween.SafeKill();
        _scrollTween = Tween.Value(ScrollRoot.Place.X, -_pageWidth * PageIndex, ScrollDuration, OnScroll)
            .OnDone(() => OnScrollFinishCallback?.Invoke(PageIndex));
    }

    protected void JumpTo(int page)
    {
        PageIndex = Limit(page);
        OnScroll(-_pageWidth * PageIndex);
        OnScrollFinishCallback?.Invoke(PageIndex);
    }

    protected override void Frame()
    {
        if (_scrollTime < LongestDrag) _scrollTime += Clock.Delta;
    }

    protected override void Destroyed() => _scrollTween.SafeKill();

    private int Limit(int page) => Math.Clamp(page, 0, Math.Max(0, _pageCount - 1));

    private void OnScroll(float x)
    {
        ScrollRoot.Place = new Vector2(x, 0);
        OnScrollCallback?.Invoke(-x / _pageWidth);
    }
}

/// <summary>Its owner calls <see cref="Construct"/> once the pages are there.</summary>
public sealed class HorizontalScrollSnap : SnapScroll, IPress
{
    public const float DragFactor = 1;

    public event Callback? OnPointerDownCallback;

    protected override float ScrollDuration => 0.3f;

    public void Construct() => Measure((Widget)ScrollRoot.Children[0]);

    public void ScrollTo(int page) => SnapTo(page);
    public void ScrollImmediatly(int page) => JumpTo(page);

    void IPress.Pressed(Pointer pointer) => OnPointerDownCallback?.Invoke();

    protected override (float, float, float) Measure(float pixels)
    {
        var way = pixels * DragFactor * PageNavigatior.StandardScreenWidth / Screen.Picture.X;
        return (way, way, way);
    }
}

/// <summary>Measures itself: its row is as wide as one page.</summary>
public sealed class ZoneScroll : SnapScroll
{
    public const float DragFactor = 0.9f;

    protected override float ScrollDuration => 0.2f;

    protected override void Started() => Measure(ScrollRoot);

    protected override (float, float, float) Measure(float pixels) => (pixels, pixels * DragFactor, pixels);
}
