/*
 * Keeps a zero-based level index and shows it as text, as a cursor over a row of dots, and by
 * hiding the arrow that leads nowhere. Construct has to run first, since it lays out the dots and
 * sets the range. Arrow clicks and swipes both go through OnButtonNavigate, which moves the index
 * and then raises OnNavigate; Construct moves it without raising the event.
 */
namespace WildFive;

/// <summary>Leads through the levels of a skill: arrows, a swipe, and a dot for each.</summary>
public sealed class HeroSelectionSkillNavigator(DragDetectPanel dragDetectPanel, Label txtLevel, Node buttonLeft, Node buttonRight, Widget dotRoot, Node cursor)
    : Component, IDragDetectListener
{
    public const float MinDragThreshold = 25, CursorFollowDuration = 0.2f; // inches a second; s
    public const string LevelTextFormat = "Level {0}";

    private static readonly Colour _deactiveDot = Colour.Of("#DDC79E99");

    private readonly BasePool _dotPool = new(Templates.SkillDot);
    private int _maxIndex, _currentIndex;
    private Tween? _cursorTween;

    public event Callback<int>? OnNavigate;

    /// <param name="activeDot">Levels that are owned.</param>
    public void Construct(int activeDot, int totalDot, int startIndex)
    {
        dotRoot.SetActiveChildren(false);
        _maxIndex = totalDot;
        for (var i = 0; i < totalDot; i++)
        {
            var dot = _dotPool.GetObject();
            dot.Attach(dotRoot, keepPlace: false);
            // The cursor finds its target as Children[_currentIndex], so the dot of level i must
            // sit at place i.
            dot.Index = i;
            dot.Get<Image>()!.Tint = i < activeDot ? Kit.Gold : _deactiveDot;
        }
        // From zero the delta is the index itself: a startIndex of 2 shows "Level 3".
        _currentIndex = 0;
        NavigateIndex(startIndex, updateCursor: false);
        if (!Node.ActiveInTree) return;
        _cursorTween.SafeKill();
        cursor.Active = false;
        Run(ShowCursor());
    }

    public void NavigateIndex(int deltaIndex, bool updateCursor)
    {
        // A step past either end stays at that end. The count must be at least 1, as Math.Clamp
        // throws when the maximum is below the minimum.
        _currentIndex = Math.Clamp(_currentIndex + deltaIndex, 0, _maxIndex - 1);
        buttonLeft.Active = _currentIndex > 0;
        buttonRight.Active = _currentIndex < _maxIndex - 1;
        txtLevel.Text = string.Format(null, LevelTextFormat, _currentIndex + 1);
        if (!updateCursor) return;
        _cursorTween.SafeKill();
        var (start, dot) = (cursor.Position, dotRoot.Children[_currentIndex]);
        // The start is fixed, but the dot's place is read at each step, so the cursor ends on the
        // dot even if it moves meanwhile.
        _cursorTween = Tween.Value(0, 1, CursorFollowDuration, share => cursor.Position = System.Numerics.Vector3.Lerp(start, dot.Position, share))
            .Eased(Eases.Linear).OwnedBy(Node);
    }

    public void OnButtonNavigate(int deltaIndex)
    {
        NavigateIndex(deltaIndex, updateCursor: true);
        OnNavigate?.Invoke(_currentIndex);
    }

    public void OnBeginDrag(DragDetectPanel panel) { }
    public void OnDrag(DragDetectPanel panel) { }

    public void OnEndDrag(DragDetectPanel panel)
    {
        // A swipe to the right goes back a level and one to the left goes on; zero sideways
        // movement counts as right.
        if (panel.DragSpeed > MinDragThreshold) OnButtonNavigate(panel.DragDelta.X >= 0 ? -1 : 1);
    }

    protected override void Created()
    {
        dragDetectPanel.AddListener(this);
        buttonLeft.Get<Button>()!.Clicked += () => OnButtonNavigate(-1);
        buttonRight.Get<Button>()!.Clicked += () => OnButtonNavigate(1);
    }

    protected override void Destroyed() => _cursorTween.SafeKill();

    private IEnumerable<Wait> ShowCursor()
    {
        yield return Wait.FrameEnd;
        cursor.Active = true;
        cursor.Position = dotRoot.Children[_currentIndex].Position;
    }
}
