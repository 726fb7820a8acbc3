namespace WildFive;

/// <summary>A pack that can be bought again and again.</summary>
public sealed class ShopConsumableButton(Image imgIcon, Label txtAmount, Button btnTooltip, Widget buttonRoot) : Component
{
    public event Callback<bool>? OnBuy;
    public event Callback<Node>? OnClickTooltip;

    public void Construct(Sprite icon, string strAmount, BuyData buyData)
    {
        (imgIcon.Sprite, txtAmount.Text) = (icon, strAmount);
        ShopBaseButton.Pay(buttonRoot, buyData, success => OnBuy?.Invoke(success));
    }

    /// <summary>Nothing to buy any more. What is not given stays as it is.</summary>
    public void ConstructMaxUI(Sprite? icon, string strAmount)
    {
        buttonRoot.DestroyChildren();
        if (icon != null) imgIcon.Sprite = icon;
        if (strAmount != "") txtAmount.Text = strAmount;
        Templates.ShopActionFinishedButton.Copy(buttonRoot).Below<Label>()!.Text = ExpBar.StrMaxLevel;
    }

    protected override void Created() => btnTooltip.Clicked += () => OnClickTooltip?.Invoke(btnTooltip.Node.Children[0]);
}
