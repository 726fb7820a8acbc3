/*
 * Gives shop buttons a common price button and a staggered entrance. SetShowDelay belongs before
 * PlayShow, which reads the stored delay; without it the delay is 0.
 */
namespace WildFive;

/// <summary>Pops into its grid.</summary>
public abstract class ShopBaseButton : Component
{
    public const float ShowDelayBetweenColumn = 0.08f, ShowDelayBetweenRow = 0.05f, ShowDuration = 0.6f, ShowScaleSize = 0.7f; // s

    private const int Columns = 4;
    private const float TextShare = 0.48f, IconShare = 0.6f; // of a button's height

    private float _showDelay; // s

    /// <summary>A price that fills its place.</summary>
    public static Node Pay(Widget root, BuyData price, Callback<bool> callback)
    {
        var button = (Widget)Templates.ShopBuyButton.Copy(root);
        (button.Anchor, button.Place, button.SizeDelta) = (Anchor.Fill, default, default);
        var pay = button.Get<ShopBuyButton>()!;
        // Text and icon are sized from the height of root, so root needs its final size before
        // this call.
        pay.Init(price, callback);
        pay.Text.Size = TextShare * root.Size.Y;
        ((Widget)pay.Icon.Node).Size = new(IconShare * root.Size.Y);
        return button;
    }

    /// <summary>
    /// Index 5 is column 1 of row 1 and waits 0.08 + 0.05 = 0.13 s.
    /// </summary>
    public void SetShowDelay(int index) => _showDelay = ShowDelayBetweenColumn * (index % Columns) + ShowDelayBetweenRow * (index / Columns);

    public void PlayShow()
    {
        if (!Node.ActiveInTree) return;
        // Ends a running entrance first, so that two tweens do not fight over the scale.
        Node.KillTweens();
        Node.Scale = new(ShowScaleSize);
        Node.ScaleTo(1, ShowDuration).Delayed(_showDelay).Eased(Eases.OutBack);
    }
}
