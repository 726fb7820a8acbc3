/*
 * Shows a bubble with the price of a zone, and takes it away as the map is moved towards that
 * zone. Construct activates it, plays the entrance and, if the price has risen, counts up to the
 * new one. Afterwards OnNavigatorMove jumps the kept tweens to match the page position.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Springs up at once and counts a price that has risen.</summary>
public sealed class UnlockZoneNotify(PageNavigatior navigator, Label txtPrice) : ZoneNotice(navigator, txtPrice)
{
    public const float HideDistance = 400, HideDuration = 0.25f, TransitionDuration = 0.5f, UpdatePriceDuration = 1; // units; s

    private int _startPrice, _newPrice;
    private Tween? _moveTween;

    public override Timeline Construct(int startPrice, int newPrice, int targetZoneIndex)
    {
        Node.Active = true;
        LazyInit();
        (_startPrice, _newPrice, _targetZoneIndex) = (startPrice, newPrice, targetZoneIndex);
        OnUpdatePrice(startPrice);
        var show = new Timeline().Call(_scaleTween!.Play).Rest(TransitionDuration);
        return _startPrice < _newPrice ? show.Then(CountPrice(_startPrice, _newPrice, UpdatePriceDuration)) : show;
    }

    public override void OnNavigatorMove(PageNavigatior moved)
    {
        if (moved.PageLerp > _targetZoneIndex - 2)
        {
            // Zone n is page n - 1. For zone 3 the value falls from 0.5 just past page 1 to 0.25
            // at 1.25 and 0 from 1.5 on.
            _scaleTween!.JumpTo(Math.Clamp(_targetZoneIndex - moved.PageLerp - 1.5f, 0, 1));
            return;
        }
        _moveTween!.JumpTo(0);
        _scaleTween!.JumpTo(1);
    }

    protected override void LazyInit()
    {
        // A second run would read the zero scale set below as the full size.
        if (_scaleTween != null) return;
        var (widget, scale) = ((Widget)Node, Node.Scale);
        Node.Scale = Vector2.Zero;
        _scaleTween = Node.ScaleTo(scale, TransitionDuration).Eased(Eases.OutBack).Kept();
        _moveTween = widget.PlaceXTo(widget.Place.X + HideDistance, HideDuration).Eased(Eases.InBack).Kept().Paused();
    }

    protected override void Destroyed()
    {
        _moveTween.SafeKill();
        base.Destroyed();
    }
}
