namespace WildFive;

/// <summary>Turns any tween into a switch: forwards it shows, backwards it hides, and it can turn round on its way.</summary>
public sealed class ShowHideTransition
{
    public Tween? Tween { get; private set; }

    /// <summary>What was asked for last.</summary>
    public bool Showing { get; private set; }

    /// <summary>Still on its way there.</summary>
    public bool Transitioning { get; private set; }

    public void Construct(Tween tween, bool isShowing)
    {
        (Tween, Showing, Transitioning) = (tween.Kept().Paused().OnDone(Arrive).OnRewound(Arrive), isShowing, false);
        if (isShowing) tween.JumpTo(1);
    }

    public void Show()
    {
        if (Showing) return;
        Showing = Transitioning = true;
        Tween?.Play();
    }

    public void Hide()
    {
        if (!Showing) return;
        (Showing, Transitioning) = (false, true);
        Tween?.PlayBack();
    }

    public void Destroy()
    {
        Tween.SafeKill();
        Tween = null;
    }

    private void Arrive() => Transitioning = false;
}
