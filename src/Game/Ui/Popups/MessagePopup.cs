/*
 * Builds message and question dialogs from templates: a static method opens the popup, adds a
 * viewer with the text, and hangs buttons under the viewer's button root. Buttons, the back key
 * and a tap on the background all lead to TriggerButton, which tells the controller which kind of
 * answer was given, locks the buttons and closes. That works only while the canvas group is
 * interactable, from the end of the opening animation to the start of the closing one. Messages
 * and questions give their callback to the controller, while the coin purchase reports through
 * OnClosed.
 */
namespace WildFive;

/// <summary>The one popup for all short messages and questions. Its answer is given once, however often it is pressed.</summary>
public sealed class MessagePopup(Node contentTransform) : PopupBehaviour
{
    private readonly List<Button> _buttons = [];
    private BasePopupController? _controller;
    /// <summary>
    /// Set by AddButton for the Yes type. It stays null in the coin purchase, whose button is of
    /// type Close.
    /// </summary>
    private Button? _yes;
    /// <summary>
    /// When false, the back key does nothing either, because OnUpdateKey goes through the same
    /// check.
    /// </summary>
    private bool _enableBGClick = true;

    /// <summary>Also for the back key.</summary>
    public bool BackgroundClickEnabled { set => _enableBGClick = value; }

    public override Button? WayOn => _yes;

    public static MessagePopup CreateMessage(string message, Callback? onClose)
    {
        var popup = ConstructPopup();
        var body = popup.AddUIContent<ViewerText>(Templates.ViewerText);
        body.Construct(message);
        popup._controller = new MessagePopupController { Callback = onClose };
        popup.AddButton(Templates.ButtonYes, BasePopupController.ButtonType.Yes, body.ButtonRoot).Below<Label>(inactive: true)!.Text = "Ok"; // nobody was asked
        return popup;
    }

    public static MessagePopup CreateMessageWithTitle(string title, string message, string buttonText, Callback? onClose, bool enableBGClick)
    {
        var popup = ConstructPopup();
        popup._enableBGClick = enableBGClick;
        var body = popup.AddUIContent<ViewerTitle>(Templates.ViewerTitle);
        body.Construct(title, message);
        popup._controller = new MessagePopupController { Callback = onClose };
        popup.AddButton(Templates.ButtonYesText, BasePopupController.ButtonType.Yes, body.ButtonRoot).Below<Label>(inactive: true)!.Text = buttonText;
        return popup;
    }

    /// <param name="isPriorityOK">Yes is the second button, where the eye ends.</param>
    /// <param name="pays">Yes costs something or starts a video, so Return does not press it.</param>
    public static void CreateConfirm(string mainText, Callback<bool>? onConfirm, bool isPriorityOK, bool pays = false)
    {
        var popup = ConstructPopup();
        var body = popup.AddUIContent<ViewerText>(Templates.ViewerText);
        body.Construct(mainText);
        popup.BuildConfirmUI(onConfirm, isPriorityOK, body.ButtonRoot);
        // Only WayOn loses the button. It stays on screen and still answers Yes when it is
        // pressed.
        if (pays) popup._yes = null;
    }

    public static MessagePopup CreateConfirmTextIcon(string title, string content, Sprite icon, Callback<bool>? onSelect, bool isPriorityOK,
        Node? parent = null)
    {
        var popup = ConstructPopup(parent);
        var body = popup.AddUIContent<ViewerTextIcon>(Templates.ViewerTextIcon);
        body.Construct(title, content, icon);
        popup.BuildConfirmUI(onSelect, isPriorityOK, body.ButtonRoot);
        return popup;
    }

    /// <summary>Offers missing coins for gems. Without the gems for it, the menu shows where coins are sold, and the caller goes on at once.</summary>
    public static void CreateBuyMissingCoin(int missingCoin, Node? parent, Callback? onClosed)
    {
        // The cast comes before the product, so that it is counted in 64 bits: 3,000,000 gems at
        // 1,000 coins each are more than an int can hold. Having just enough passes.
        if ((long)GamePrefs.Gem * Configs.CoinsPerGem < missingCoin)
        {
            Manager.ShowBuyCoinPopup(missingCoin);
            onClosed?.Invoke();
            return;
        }
        var popup = ConstructPopup(parent);
        // Raised when the popup is destroyed, so the caller goes on whether coins were bought or
        // the popup was dismissed.
        popup.OnClosed += onClosed;
        var body = popup.AddUIContent<ViewerText>(Templates.ViewerBuyMissingCoin);
        body.Construct($"{missingCoin}");
        // Has no callback, since the purchase callback and OnClosed carry the result.
        popup._controller = new MessagePopupController();
        var button = popup.AddButton(Templates.ShopBuyButton, BasePopupController.ButtonType.Close, body.ButtonRoot);
        // Rounded up to whole gems: at 100 coins per gem, 250 missing coins cost 3 gems. The check
        // above agrees, as 2 gems would cover only 200.
        button.Get<ShopBuyButton>()!.Init(new(BuyType.Gem, (int)MathF.Ceiling((float)missingCoin / Configs.CoinsPerGem)), success =>
        {
            if (success) Manager.AddCoinDirect(missingCoin);
            // Runs after a failed purchase too. If the popup is already closing, the check in
            // TriggerButton makes this do nothing.
            popup.TriggerButton(BasePopupController.ButtonType.Close);
        });
    }

    public static MessagePopup ConstructPopup(Node? parent = null) => PopupHelper.Open<MessagePopup>(Templates.MessagePopup, parent)!;

    public T AddUIContent<T>(Template template) where T : Viewer
    {
        var body = template.Copy(contentTransform);
        // First among the children of the content node, before whatever the popup's template
        // already holds there.
        body.Index = 0;
        return body.Get<T>()!;
    }

    /// <summary>
    /// Each button has to come through here, or DisableAllButton will not know it. Returns the
    /// copied node, not the button, so that callers can set its label or its place in the row.
    /// </summary>
    public Node AddButton(Template template, BasePopupController.ButtonType buttonType, Node parent)
    {
        var copy = template.Copy(parent);
        var button = copy.Get<Button>()!;
        _buttons.Add(button);
        if (buttonType == BasePopupController.ButtonType.Yes) _yes = button;
        button.Clicked += () => TriggerButton(buttonType);
        return copy;
    }

    public void BuildConfirmUI(Callback<bool>? onSelect, bool isPriorityOK, Node buttonParent)
    {
        _controller = new ConfirmPopupController { Callback = onSelect };
        AddButton(Templates.ButtonNo, BasePopupController.ButtonType.No, buttonParent);
        // No is already there at index 0. Index 1 leaves Yes after it, and 0 moves Yes in front.
        AddButton(Templates.ButtonYes, BasePopupController.ButtonType.Yes, buttonParent).Index = isPriorityOK ? 1 : 0;
    }

    public void TriggerButton(BasePopupController.ButtonType buttonType)
    {
        // Close locks the group, so a second press during the closing animation ends here and the
        // controller hears nothing more.
        if (!_canvasGroup.Interactable) return;
        // Told before Close, while the popup is still open.
        _controller?.OnButtonClick(buttonType);
        DisableAllButton();
        Close();
    }

    public void DisableAllButton() => _buttons.ForEach(static button => button.Interactable = false);

    /// <summary>
    /// Replaces the base behaviour, which would close without telling the controller. Here the back
    /// key counts as an answer of type Close.
    /// </summary>
    public override void OnUpdateKey()
    {
        if (KeyManager.BackPressed) OnClickPopupBackground();
    }

    protected override void OnClickPopupBackground()
    {
        if (_enableBGClick) TriggerButton(BasePopupController.ButtonType.Close);
    }
}
