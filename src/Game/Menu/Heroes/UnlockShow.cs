/*
 * Holds the popups that present something won. UnlockShow turns the flare, keeps the permission to
 * close together with its hint, and offers FlyBack, which sends the icon to its target and
 * destroys the popup on arrival. The skill and costume shows plan their own animation when they
 * appear, set AllowClose at its end and call FlyBack from Close. The claimed reward and the advert
 * are plain popups without that flight.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Something new is shown big before a turning flare, and then flies to where it belongs.</summary>
public abstract class UnlockShow(Node flareTransform, Node hint) : PopupBehaviour
{
    private const float FlareAngle = 90; // degrees a second

    private Tween? _flareTween, _returnTween;

    /// <summary>He has seen it; what lies beneath hears him again.</summary>
    public event Callback? OnFlyBack;

    /// <summary>Once the show is over.</summary>
    protected bool AllowClose
    {
        get;
        // The hint is visible just while closing is permitted, so set this property rather than
        // the node.
        set => hint.Active = field = value;
    }

    protected Node TargetTransform { get; set; } = null!; // set by whoever opens it

    protected override void Created()
    {
        base.Created();
        _enterCloses = true;
        // A quarter turn in one second, and each round goes on from where the last one ended,
        // which gives an even spin without a jump back.
        _flareTween = flareTransform.TurnTo(FlareAngle, 1).Eased(Eases.Linear).Looped(Tween.Endless, Loop.GoOn).InRealTime();
    }

    protected override void Destroyed()
    {
        _flareTween.SafeKill();
        _returnTween.SafeKill();
        base.Destroyed();
    }

    /// <summary>
    /// The click goes through Close, where each show decides whether it is time.
    /// </summary>
    protected override void OnClickPopupBackground() => Close();

    // The way back destroys it, not the end of its transition.
    protected override void OnPopupClosed() { }

    /// <summary>
    /// Expects TargetTransform to be set. The popup's node outlives its contents until the icon has
    /// landed, because the last step destroys both.
    /// </summary>
    protected void FlyBack(Widget icon, float delay, float duration, float scale, float pulseScale, float pulse)
    {
        // Comes first, so that another click during the flight finds closing forbidden and cannot
        // start a second one.
        AllowClose = false;
        OnFlyBack?.Invoke();
        // The icon must leave the popup before the children are destroyed, or it would go with
        // them.
        icon.Attach(Node.Parent);
        Node.DestroyChildren();
        _transitionSequence.PlayBack();
        // Waits, then moves and shrinks at the same time, and pulses once on arrival. The pulse
        // has two legs, so it takes twice the given time.
        _returnTween = new Timeline().InRealTime().Rest(delay).Then(icon.MoveTo(TargetTransform.Position, duration).Eased(Eases.Linear))
            .With(icon.ScaleTo(scale, duration).Eased(Eases.Linear))
            .Then(icon.ScaleTo(scale * pulseScale, pulse).Eased(Eases.Linear).Looped(2, Loop.BackAndForth)).OnDone(() =>
            {
                icon.Destroy();
                Node.Destroy();
            });
    }
}

/// <summary>A skill goes up a level.</summary>
public sealed class ShopUnlockPopup(Node flareTransform, Node hint, Node lockObj, Image beforeIcon, Image afterIcon, Image beforeFrame, Image afterFrame)
    : UnlockShow(flareTransform, hint)
{
    public const float ActDelay = 0.2f, ActDuration = 1.5f, ReturnDuration = 0.3f; // s

    /// <summary>
    /// The pulse factor is 0.95 / 0.8 = 1.1875, so an icon that lands at 0.4 swells to 0.475 and
    /// goes back.
    /// </summary>
    private const float ReturnScale = 0.4f, PulseScale = 0.95f / 0.8f, Pulse = 0.1f, SwapDuration = 0.4f; // s
    private const float SparkleScale = 2.5f; // for an icon so much larger than those of the shop

    /// <summary>
    /// Set by a Close that came too early; the end of the show then acts on it.
    /// </summary>
    private bool _impatientClose;

    public static ShopUnlockPopup Create(Node target, Sprite beforeIcon, Sprite beforeFrame, Sprite afterIcon, Sprite afterFrame,
        bool grayScaleBefore, bool unlockNew)
    {
        var popup = PopupHelper.Open<ShopUnlockPopup>(Templates.ShopUnlockPopup)!;
        popup.Construct(target, beforeIcon, beforeFrame, afterIcon, afterFrame, grayScaleBefore, unlockNew);
        return popup;
    }

    public override void Close()
    {
        // Noted even when closing is still forbidden. The player who clicks early need not click
        // again.
        _impatientClose = true;
        if (AllowClose) FlyBack((Widget)afterFrame.Node, 0, ReturnDuration, ReturnScale, PulseScale, Pulse);
    }

    protected override void OnPopupShow()
    {
        base.OnPopupShow();
        Node.DelayCall(ActDelay, Act, isIndependentUpdate: true);
    }

    private void Construct(Node target, Sprite before, Sprite frameBefore, Sprite after, Sprite frameAfter, bool grayScaleBefore, bool unlockNew)
    {
        TargetTransform = target;
        (beforeIcon.Sprite, beforeFrame.Sprite, afterIcon.Sprite, afterFrame.Sprite) = (before, frameBefore, after, frameAfter);
        lockObj.Active = unlockNew;
        // The new icon looks locked until Act frees it, which happens only for a skill that is
        // new.
        afterIcon.SetLocked(unlockNew);
        beforeIcon.SetLocked(grayScaleBefore);
        // The new frame carries the icon that flies back later; it stays invisible until the swap.
        afterFrame.Node.Scale = Vector2.Zero;
    }

    private void Act()
    {
        beforeFrame.Node.ScaleTo(0, SwapDuration).Eased(Eases.InBack).InRealTime();
        // Starts when the old frame has shrunk away, so the two follow each other: 0.4 s out, then
        // 0.4 s in.
        afterFrame.Node.ScaleTo(1, SwapDuration).Delayed(SwapDuration).Eased(Eases.OutBack).InRealTime();
        lockObj.ScaleTo(0, SwapDuration).Eased(Eases.InBack).InRealTime();
        afterIcon.SetLocked(false);
        Node.DelayCall(SwapDuration, () => EffectFactory.ShopUnlockNew.Copy(afterIcon.Node).Scale *= SparkleScale, isIndependentUpdate: true);
        Node.DelayCall(ActDuration, () =>
        {
            // Must precede the Close below, which checks it.
            AllowClose = true;
            if (_impatientClose) Close();
        }, isIndependentUpdate: true);
    }
}

/// <summary>A new hat, shirt or both.</summary>
public sealed class ShopUnlockCostumePopup(Node flareTransform, Node hint, Image icon) : UnlockShow(flareTransform, hint)
{
    private const float _showDelay = 0.2f, _showDuration = 1.5f, _returnDelay = 0.2f, _returnDuration = 0.7f, _tintScaleDuration = 0.2f; // s
    private const float _returnScale = 0.56f; // as large as a hat in its cell; others are smaller

    /// <summary>
    /// The target and the picture are set right after opening; the flight back needs the target.
    /// </summary>
    public static ShopUnlockCostumePopup Create(Node target, Sprite sprite)
    {
        var popup = PopupHelper.Open<ShopUnlockCostumePopup>(Templates.ShopCostumeUnlockPopup)!;
        (popup.TargetTransform, popup.Icon.Sprite) = (target, sprite);
        return popup;
    }

    private Image Icon => icon;

    public override void Close()
    {
        if (!AllowClose) return;
        // Set before FlyBack, which plays the transition backwards, here at twice the speed.
        _transitionSequence.Speed = 2;
        // The landing size follows the target: at a target scale of 0.5 the icon ends at 0.28.
        FlyBack((Widget)icon.Node, _returnDelay, _returnDuration, _returnScale * TargetTransform.Scale.X, pulseScale: 1.1f, _tintScaleDuration / 2);
    }

    protected override void OnPopupShow()
    {
        base.OnPopupShow();
        // Four legs of 0.375 s fill the 1.5 s of the show, so the icon is back at its first size
        // when closing is permitted.
        icon.Node.ScaleTo(1.15f, _showDuration / 4).Delayed(_showDelay).Looped(4, Loop.BackAndForth).InRealTime();
        Node.DelayCall(_showDelay + _showDuration, () => AllowClose = true, isIndependentUpdate: true);
    }
}

/// <summary>A costume as a present. Only its button closes it.</summary>
public sealed class ClaimRewardPopup(Image icon, Button btnOK) : PopupBehaviour
{
    public override Button WayOn => btnOK;

    public static ClaimRewardPopup Create(CostumeType type)
    {
        var popup = PopupHelper.Open<ClaimRewardPopup>(Templates.ClaimRewardPopup)!;
        popup.Show(ShopConfig.Instance.CostumeConfig.GetCombo((int)type).ComboIcon);
        // Shirt and hat are given under the same number as soon as the popup opens, whether or not
        // the button is ever clicked.
        GamePrefs.PurchaseShirt((int)type);
        GamePrefs.PurchaseHat((int)type);
        return popup;
    }

    /// <summary>
    /// Left empty so that no key handling of the base class runs here.
    /// </summary>
    public override void OnUpdateKey() { }

    protected override void Created()
    {
        base.Created();
        btnOK.Clicked += Close;
    }

    protected override void OnClickPopupBackground() { }

    private void Show(Sprite sprite) => icon.Sprite = sprite;
}

/// <summary>Praises a hero who is not there yet.</summary>
public sealed class AdvertNewCharacterPopup : PopupBehaviour
{
    public static AdvertNewCharacterPopup Create() => PopupHelper.Open<AdvertNewCharacterPopup>(Templates.AdvertNewCharacterPopup)!;

    protected override void OnClickPopupBackground() { }
}
