namespace WildFive;

/// <summary>
/// A bubble at the edge of the map: what the next zone costs. A tap leads there; once the player has been there, it does not come back before
/// there is something new.
/// </summary>
public abstract class ZoneNotice(PageNavigatior navigator, Label txtPrice) : Component
{
    protected int _targetZoneIndex;
    protected Tween? _scaleTween;

    /// <returns>Its entrance.</returns>
    public abstract Timeline Construct(int startPrice, int newPrice, int targetZoneIndex);

    /// <summary>It goes as its zone comes.</summary>
    public abstract void OnNavigatorMove(PageNavigatior moved);

    public void OnClick() => navigator.MoveToPage(_targetZoneIndex - 1);

    public void OnNavigatorMoveComplete(PageNavigatior moved)
    {
        if (!Node.ActiveInTree || _targetZoneIndex != (int)MathF.Round(moved.PageLerp) + 1) return;
        GamePrefs.SeenZoneUnlockNotify = true;
        Node.Active = false;
    }

    public void OnUpdatePrice(float x) => txtPrice.Text = $"{(int)MathF.Round(x)}";

    protected override void Created()
    {
        Node.Get<Button>()!.Clicked += OnClick;
        navigator.OnMove += OnNavigatorMove;
        navigator.OnMoveComplete += OnNavigatorMoveComplete;
        LazyInit();
    }

    protected override void Destroyed() => _scaleTween.SafeKill();

    /// <summary>Unless the player has gone there before it could say so.</summary>
    protected void Appear()
    {
        Node.Active = true;
        OnNavigatorMoveComplete(navigator);
    }

    /// <summary>Makes its movements, if there are none yet.</summary>
    protected abstract void LazyInit();

    protected Tween CountPrice(int from, int to, float duration) => Tween.Value(from, to, duration, OnUpdatePrice).Eased(Eases.Linear);
}
