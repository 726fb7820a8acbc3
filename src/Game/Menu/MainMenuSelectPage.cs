namespace WildFive;

/// <summary>The tabs at the edge of the menu. The chosen one is larger; they follow a finger that drags the pages.</summary>
public sealed class MainMenuSelectPage(Widget[] tabs, PageNavigatior pageNavigator, Group mainCanvasGroup, Image heroIcon) : Component
{
    /// <summary>What hangs on a tab by that name is hidden while its page is shown.</summary>
    public const string News = "News";

    private const float NormalSize = 150, FocusSize = 206, NormalWidth = 156, FocusWidth = 186, IconGrowth = 0.3f, _scaleDuration = 0.3f; // s

    private int _currentPageIndex = -1, _seenPage = -1;
    private Tween? _pageMoveTween, _scaleDownButtonTween, _scaleUpButtonTween;

    /// <summary>Once the pages stand still.</summary>
    public event Callback<int>? OnMoveToPage;

    public int CurrentPage => _currentPageIndex;

    private int NearestPage => pageNavigator.NearestPage;

    /// <returns>The way there; none when it is shown already.</returns>
    public Tween? SelectPage(int pageIndex)
    {
        UpdatePageSelected(pageIndex);
        var move = pageNavigator.MoveToPage(pageIndex);
        _pageMoveTween = move ?? _pageMoveTween; // a second click finds it on its way
        return move;
    }

    public void OnChooseCharacter(PlayerType type)
    {
        heroIcon.Sprite = SpriteFactory.GetCharacterAvatar(type);
        ShopNotificationManager.UpdateCharacter(type);
    }

    protected override void Created()
    {
        for (var i = 0; i < tabs.Length; i++)
        {
            var page = i;
            tabs[i].Get<ButtonQuick>()!.OnDown += _ => OnTouchTab(page);
        }
        pageNavigator.OnMove += OnPageMove;
        pageNavigator.OnMoveComplete += OnPageMoved;
    }

    protected override void Started()
    {
        OnChooseCharacter(GamePrefs.PlayerType);
        ShopNotificationManager.Update();
    }

    protected override void Destroyed()
    {
        _scaleDownButtonTween.SafeKill();
        _scaleUpButtonTween.SafeKill();
    }

    private static Tween Grow(Widget tab, float height)
    {
        var start = tab.Size.Y;
        return Tween.Value(0, 1, _scaleDuration, share => SetHeight(tab, float.Lerp(start, height, share)));
    }

    private static void SetHeight(Widget tab, float height)
    {
        tab.Size = tab.Size with { Y = height };
        tab.Child("Icon")!.Scale = new(1 + IconGrowth * (height - NormalSize) / (FocusSize - NormalSize));
    }

    private void OnTouchTab(int page)
    {
        Messenger.Broadcast(EventID.MainMenuUnfocus);
        SoundManager.PlaySound(SoundID.ButtonClick);
        SelectPage(page);
    }

    private void OnPageMove(PageNavigatior navigator)
    {
        mainCanvasGroup.Interactable = false;
        if (_pageMoveTween is not { Alive: true, Done: false }) UpdatePageSelected(NearestPage); // as part of a longer way it outlives its end
    }

    private void OnPageMoved(PageNavigatior navigator)
    {
        mainCanvasGroup.Interactable = true;
        Messenger.Broadcast(EventID.MainMenuUnfocus);
        if (MainMenu.HeroPage == NearestPage || MainMenu.HeroPage == _seenPage) ShopNotificationManager.PointOutSkills(); // he saw them till now
        _seenPage = NearestPage;
        ShopNotificationManager.Update();
        for (var i = 0; i < tabs.Length; i++) tabs[i].Child(News)?.Active = i != _currentPageIndex; // not before: it would count what he has just taken
        OnMoveToPage?.Invoke(NearestPage);
    }

    private void UpdatePageSelected(int pageIndex)
    {
        if (pageIndex == _currentPageIndex) return;
        tabs[pageIndex].Child(News)?.Active = false;
        for (var i = 0; i < tabs.Length; i++)
        {
            tabs[i].Get<Image>()!.Sprite = i == pageIndex ? Art.TabChosen : Art.Tab;
            tabs[i].Size = tabs[i].Size with { X = i == pageIndex ? FocusWidth : NormalWidth };
            if (i != pageIndex && i != _currentPageIndex) SetHeight(tabs[i], NormalSize);
        }
        _scaleUpButtonTween.SafeKill();
        _scaleUpButtonTween = Grow(tabs[pageIndex], FocusSize);
        if (_currentPageIndex >= 0)
        {
            _scaleDownButtonTween.SafeKill();
            _scaleDownButtonTween = Grow(tabs[_currentPageIndex], NormalSize);
        }
        _currentPageIndex = pageIndex;
    }
}

/// <summary>A click beside everything makes all pages drop what they have in focus.</summary>
public sealed class MainMenuUnfocusPanel : Component
{
    protected override void Created()
    {
        Node.Get<ClickDetectPanel>()!.OnClick += static () => Messenger.Broadcast(EventID.MainMenuUnfocus);
        Messenger.AddListener(EventID.MainMenuUnfocus, ShopCursorObj.Unfocus);
    }

    protected override void Destroyed() => Messenger.RemoveListener(EventID.MainMenuUnfocus, ShopCursorObj.Unfocus);
}
