using System.Numerics;

namespace WildFive;

/// <summary>Grows beside the map, counts its price down, and shrinks on the way to its zone.</summary>
public sealed class StageSelectionUnlockZoneNotify(PageNavigatior navigator, Label txtPrice) : ZoneNotice(navigator, txtPrice)
{
    public const float ShowDuration = 0.9f, UpdatePriceDuration = 0.6f; // s

    private Timeline? _show;

    public override Timeline Construct(int startPrice, int newPrice, int targetZoneIndex)
    {
        Hide();
        LazyInit();
        _targetZoneIndex = targetZoneIndex;
        OnUpdatePrice(startPrice);
        _show = new Timeline().Call(Appear).Then(Tween.Value(0, ShowDuration, ShowDuration, Grow).Eased(Eases.Linear));
        return newPrice < startPrice ? _show.Then(CountPrice(startPrice, newPrice, UpdatePriceDuration)) : _show;
    }

    /// <summary>Also what is still to come: whoever buys the zone at once must not read its price afterwards.</summary>
    public void Hide()
    {
        _show.SafeKill();
        Node.Active = false;
    }

    // Half a page before its zone it is gone.
    public override void OnNavigatorMove(PageNavigatior moved) => Grow(_targetZoneIndex - moved.PageLerp - 1.5f);

    protected override void LazyInit()
    {
        if (_scaleTween != null) return;
        Node.Scale = Vector2.Zero;
        _scaleTween = Node.ScaleTo(1, ShowDuration / 2).Eased(Eases.OutBack).Kept().Paused();
    }

    private void Grow(float second) => _scaleTween!.JumpTo(Math.Clamp(second, 0, ShowDuration / 2));
}
