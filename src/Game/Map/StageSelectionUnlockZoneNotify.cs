using System.Numerics;

namespace WildFive;

/// <summary>A bubble at the edge of the map: what the next zone costs. It shrinks on the way there and does not come back before there is something new.</summary>
public sealed class StageSelectionUnlockZoneNotify(PageNavigatior navigator, Label txtPrice) : Component
{
    public const float ShowDuration = 0.9f, UpdatePriceDuration = 0.6f; // s

    private const float Full = 1; // s; past the end of its growth

    private int _targetZoneIndex;
    private Tween? _scaleTween;

    public Timeline Construct(int startPrice, int newPrice, int targetZoneIndex)
    {
        LazyInit();
        Node.Active = false;
        _targetZoneIndex = targetZoneIndex;
        txtPrice.Text = $"{startPrice}";
        var show = new Timeline().Call(() => Node.Active = true).Then(Tween.Value(0, ShowDuration, ShowDuration, Grow).Eased(Eases.Linear));
        if (newPrice < startPrice) show.Then(Tween.Value(startPrice, newPrice, UpdatePriceDuration, OnUpdatePrice).Eased(Eases.Linear));
        return show;
    }

    public void OnClick() => navigator.MoveToPage(_targetZoneIndex - 1);

    public void OnNavigatorMove(PageNavigatior moved) => Grow(moved.PageLerp > _targetZoneIndex - 2 ? _targetZoneIndex - moved.PageLerp - 1.5f : Full);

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

    private void LazyInit()
    {
        if (_scaleTween != null) return;
        Node.Scale = Vector2.Zero;
        _scaleTween = Node.ScaleTo(1, ShowDuration / 2).Eased(Eases.OutBack).Kept().Paused();
    }

    private void Grow(float second) => _scaleTween!.JumpTo(Math.Clamp(second, 0, ShowDuration / 2));
}
