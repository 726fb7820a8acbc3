namespace WildFive;

/// <summary>
/// What all dialogs have in common: they spring up over a dim background, take the back key, and go the way they came. In real time, so also in a
/// pause.
/// </summary>
public abstract class PopupBehaviour : Component, IKeyEventListener
{
    protected float _backgroundAlpha = 0.8f;
    protected bool _enterCloses; // celebrations, where there is nothing to choose
    protected Timeline _transitionSequence = null!; // set when created
    protected Group _canvasGroup = null!;           // found when created

    public event Callback? OnShow, OnClose, OnClosed;

    /// <summary>Those that exist, the closing ones too.</summary>
    public static int PopupCount { get; private set; }

    public virtual Button? WayOn => null;

    protected virtual float _fadeInDuration => 0.2f; // s

    public virtual void OnUpdateKey()
    {
        if (KeyManager.BackPressed || (_enterCloses && KeyManager.EnterPressed)) Close();
    }

    public virtual void Close()
    {
        if (_transitionSequence.Playing) return;
        SoundManager.PlaySound(SoundID.PopupHide);
        OnClose?.Invoke();
        _transitionSequence.PlayBack();
        _canvasGroup.Interactable = false;
    }

    /// <summary>Clears the view for a question that is asked over it, until that goes.</summary>
    /// <param name="asker">Where the question hangs, in here.</param>
    protected void StepBack(PopupBehaviour question, Node asker)
    {
        var shown = Node.Children.Where(child => child.Active && child != asker).ToArray();
        foreach (var child in shown) child.Active = false;
        question.Node.Parent!.Children[question.Node.Index - 1].Get<Group>()!.Alpha = 0; // the cover behind this popup is dark enough for both
        question.OnClose += () =>
        {
            foreach (var child in shown) child.Active = true;
        };
    }

    /// <summary>How those go that don't spring up.</summary>
    protected void FadeOut() => _canvasGroup.FadeTo(0, PopupTransition.BGFadeInDuration).InRealTime();

    protected override void Created()
    {
        KeyManager.AddListener(this);
        PopupCount++;
        _canvasGroup = Node.GetOrAddComponent<Group>();
        _canvasGroup.Interactable = false;
        _transitionSequence = new Timeline().Kept().InRealTime().OnDone(OnPopupShow).OnRewound(OnPopupClosed);
        InitBackgroundTween();
        InitTransitionTween();
    }

    protected override void Destroyed()
    {
        _transitionSequence.Kill(); // the background goes with it
        OnClosed?.Invoke();
        KeyManager.RemoveListener(this);
        PopupCount--;
    }

    protected virtual void InitBackgroundTween() =>
        _transitionSequence.At(0, PopupTransition.FadeBackground((Widget)Node, OnClickPopupBackground, _backgroundAlpha));
    protected virtual void InitTransitionTween() => _transitionSequence.At(0, PopupTransition.ScalePopup(Node));
    protected virtual void OnClickPopupBackground() => Close();
    protected virtual void OnPopupClosed() => Node.Destroy();

    protected virtual void OnPopupShow()
    {
        _canvasGroup.Interactable = true;
        OnShow?.Invoke();
        SoundManager.PlaySound(SoundID.PopupShow);
    }
}
