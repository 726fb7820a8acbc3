using System.Numerics;

namespace WildFive;

/// <summary>A row of pages that follows the finger and settles on one of them. Another navigator can go along with it.</summary>
public sealed class PageNavigatior : Component, IDragDetectListener
{
    public enum Type { Horizontal, Vertical }

    public const float StandardScreenWidth = 1920, MaxDragPageRatio = 0.4f, MinDragSpeedPageRatio = 0.2f;

    private const float _pageTransitionSpeedPerPage = 2.5f, _pageTransitionMaxDuation = 0.5f; // pages a second; s

    private float _pageSize, _pageStart, _maxBound;
    private int _pageCount, _currentPageIndex, _moveToPageIndex = -1;
    private Tween? _pageTransitionTween;
    private Vector2 _lastPos;

    /// <summary>Each step, by hand or by itself; the end of a way that it went by itself.</summary>
    public event Callback<PageNavigatior>? OnMove, OnMoveComplete;

    /// <summary>Holds the pages in a <see cref="Row"/> or <see cref="Column"/>; hangs at the left or lower end.</summary>
    public required Widget PageRoot { get; init; }
    public DragDetectPanel? DragDetectPanel { get; init; }
    public PageNavigatior? LinkedPageNavigator { get; init; }
    public Type Axis { get; init; }
    public float PageSpacing { get; init; }

    /// <summary>The page it stands on, or between which ones.</summary>
    public float PageLerp
    {
        get => PageStep > 0 ? (IsHorizontal ? -Position : Position) / PageStep : 0;
        set => Position = (IsHorizontal ? -value : value) * PageStep;
    }

    /// <summary>One that exists, however far the row was thrown.</summary>
    public int NearestPage => Existing((int)MathF.Round(PageLerp));

    /// <summary>For listeners: the way since the last time.</summary>
    public Vector2 MoveDelta => PageRoot.Place - _lastPos;

    /// <summary>The map is the main menu's third page.</summary>
    public bool IsShowingStageSelection => _currentPageIndex == 2;
    public int CurrentPageIndex => _currentPageIndex;

    private bool IsHorizontal => Axis == Type.Horizontal;
    private float PageStep => _pageSize + PageSpacing;
    private float MinDragSpeedToChange => Along(Screen.Size) / Screen.DotsPerInch * MinDragSpeedPageRatio; // inches a second

    private float Position
    {
        get => Along(PageRoot.Place);
        set => PageRoot.Place = IsHorizontal ? PageRoot.Place with { X = value } : PageRoot.Place with { Y = value };
    }

    /// <summary>After pages were added.</summary>
    public void UpdateNavigator()
    {
        var own = (Widget)Node;
        _pageCount = PageRoot.Children.Count;
        (_pageStart, _pageSize) = (Along(own.Place), Along(own.Size));
        var length = _pageSize * _pageCount + PageSpacing * (_pageCount - 1);
        PageRoot.Size = IsHorizontal ? PageRoot.Size with { X = length } : PageRoot.Size with { Y = length };
        if (PageRoot.Get<Row>() is { } row) row.Spacing = PageSpacing;
        if (PageRoot.Get<Column>() is { } column) column.Spacing = PageSpacing;
        PageRoot.Get<Layout>()?.Settle(); // a new page moves the others, and the layers of a zone read its place
        _maxBound = _pageStart + PageStep * (_pageCount - 1);
    }

    /// <returns>None, when it is there already or on its way.</returns>
    public Tween? MoveToPage(int index)
    {
        if (_pageCount == 0) UpdateNavigator();
        index = Existing(index);
        var (target, position) = (GetPagePosition(index), Position);
        if (position == target || (_pageTransitionTween is { Alive: true } && index == _moveToPageIndex)) return null;
        _moveToPageIndex = index;
        var duration = Math.Min(Math.Abs(target - position) / _pageSize / _pageTransitionSpeedPerPage, _pageTransitionMaxDuation);
        _pageTransitionTween.SafeKill();
        return _pageTransitionTween = (IsHorizontal ? PageRoot.PlaceXTo(target, duration) : PageRoot.PlaceYTo(target, duration))
            .OnUpdated(HandleMoveEvent).OnDone(OnTransitionComplete);
    }

    public void OnBeginDrag(DragDetectPanel panel)
    {
        _pageTransitionTween.SafeKill();
        _moveToPageIndex = -1;
    }

    // Past the first and last page it gets stiffer and stiffer.
    public void OnDrag(DragDetectPanel panel)
    {
        var delta = panel.PointerEventData!.Delta * new Vector2(1, -1);
        var beyond = IsHorizontal ? Math.Max(Position, -_maxBound - Position) : Math.Max(-Position, Position - _maxBound);
        var give = 1 - Math.Clamp(beyond / (MaxDragPageRatio * _pageSize), 0, 1);
        Position += Along(delta) * give * StandardScreenWidth / Screen.Picture.X;
        HandleMoveEvent();
    }

    public void OnEndDrag(DragDetectPanel panel)
    {
        var way = panel.DragDelta * new Vector2(1, -1);
        var isAlong = IsHorizontal ? Math.Abs(way.X) >= Math.Abs(way.Y) : Math.Abs(way.Y) >= Math.Abs(way.X);
        var fling = panel.DragSpeed < MinDragSpeedToChange || !isAlong ? 0 : (IsHorizontal ? -way.X : way.Y) >= 0 ? 1 : -1;
        var target = Math.Clamp(GetNearestPage() + fling, _currentPageIndex - 1, _currentPageIndex + 1);
        target = Existing(target);
        if (MoveToPage(target) != null || Position != GetPagePosition(target)) return;
        _moveToPageIndex = target; // it was let go exactly on the page
        OnTransitionComplete();
    }

    protected override void Started()
    {
        DragDetectPanel?.AddListener(this);
        LinkedPageNavigator?.OnMove += OnLinkedPageNavigatorMove;
        _lastPos = PageRoot.Place;
        Run(MeasureAtFrameEnd());
    }

    protected override void Destroyed() => _pageTransitionTween.SafeKill();

    private IEnumerable<Wait> MeasureAtFrameEnd()
    {
        yield return Wait.FrameEnd;
        UpdateNavigator();
    }

    private float Along(Vector2 v) => IsHorizontal ? v.X : v.Y;

    private float GetPagePosition(int index) => _pageStart + (IsHorizontal ? -index : index) * PageStep;

    private int GetNearestPage() =>
        PageStep > 0 ? Existing((int)MathF.Round((IsHorizontal ? _pageStart - Position : Position - _pageStart) / PageStep)) : 0;

    private int Existing(int index) => Math.Clamp(index, 0, Math.Max(0, _pageCount - 1));

    private void HandleMoveEvent()
    {
        OnMove?.Invoke(this);
        _lastPos = PageRoot.Place;
    }

    private void OnTransitionComplete()
    {
        _pageTransitionTween = null;
        (_currentPageIndex, _moveToPageIndex) = (_moveToPageIndex, -1);
        OnMoveComplete?.Invoke(this);
    }

    private void OnLinkedPageNavigatorMove(PageNavigatior leader)
    {
        if (this.Exists()) PageLerp = leader.PageLerp;
    }
}
