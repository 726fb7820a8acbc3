/*
 * Shows a still picture of an offer with a buy button of its own. Create opens the popup and
 * passes everything to Construct; the callback then hears true after a payment, or false when the
 * popup closes without one.
 */
namespace WildFive;

/// <summary>Shows the offer once more before it is paid.</summary>
public sealed class ConfirmPurchaseOfferPopup(ShopBuyButton shopBuyButton, Node specialOfferRoot) : PopupBehaviour
{
    private Callback<bool>? _buyCallback;
    private bool _buySuccess;

    public static void Create(ShopOfferButton specialOfferButton, BuyData buyData, Callback<bool> buyCallback) =>
        PopupHelper.Open<ConfirmPurchaseOfferPopup>(Templates.ConfirmPurchaseOfferPopup)!.Construct(specialOfferButton, buyData, buyCallback);

    public void Construct(ShopOfferButton specialOfferButton, BuyData buyData, Callback<bool> buyCallback)
    {
        _buyCallback = buyCallback;
        var picture = (Widget)specialOfferButton.SwitchToConfirmUI();
        picture.Attach(specialOfferRoot, keepPlace: false);
        (picture.Anchor, picture.Place) = (Anchor.Centre, default);
        shopBuyButton.Init(buyData, success =>
        {
            // Must be set before Close, since OnPopupClosed reads it and would report false for a
            // paid offer. A failed payment leaves it false and is reported there.
            _buySuccess = success;
            Close();
            if (success) buyCallback(true); // not when it has closed: whoever leaves now has paid
        });
    }

    protected override void OnPopupClosed()
    {
        if (!_buySuccess) _buyCallback?.Invoke(false);
        base.OnPopupClosed();
    }
}
