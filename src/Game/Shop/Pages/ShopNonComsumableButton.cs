/*
 * Shows a good that can be owned once, with either a pay button or a finished plate under
 * buttonRoot. Construct picks one of the two, and UpdateItem can later turn the first into the
 * second, but not back.
 */
namespace WildFive;

/// <summary>Something that is bought once.</summary>
public sealed class ShopNonComsumableButton(Image imgIcon, Button btnTooltip, Widget buttonRoot) : Component
{
    public const string PurchasedText = "Purchased";

    private bool _isPurchased;

    public event Callback<bool>? OnBuy;
    public event Callback<Node>? OnClickTooltip;

    public void Construct(Sprite icon, BuyData buyData, bool isPurchased)
    {
        (imgIcon.Sprite, _isPurchased) = (icon, isPurchased);
        if (isPurchased) ConstructPurchasedUI();
        else ShopBaseButton.Pay(buttonRoot, buyData, success => OnBuy?.Invoke(success));
    }

    public void ConstructPurchasedUI()
    {
        buttonRoot.DestroyChildren();
        Templates.ShopActionFinishedButton.Copy(buttonRoot).Below<Label>()!.Text = PurchasedText;
    }

    public void UpdateItem(bool isPurchased)
    {
        // Lets only the step from not owned to owned pass, so repeated refreshes do not rebuild
        // the plate.
        if (!isPurchased || _isPurchased) return;
        _isPurchased = true;
        ConstructPurchasedUI();
    }

    protected override void Created() => btnTooltip.Clicked += () => OnClickTooltip?.Invoke(btnTooltip.Node.Children[0]);
}
