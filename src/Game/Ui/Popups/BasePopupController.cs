namespace WildFive;

/// <summary>Tells the caller of a <see cref="MessagePopup"/> what was pressed.</summary>
public class BasePopupController
{
    public enum ButtonType
    {
        Yes,
        No,

        /// <summary>The background or the back key.</summary>
        Close,
    }

    public virtual void OnButtonClick(ButtonType type) { }
}

/// <summary>Whatever was pressed.</summary>
public sealed class MessagePopupController : BasePopupController
{
    public Callback? Callback { get; set; }

    public override void OnButtonClick(ButtonType type) => Callback?.Invoke();
}

/// <summary>Whether it was yes.</summary>
public sealed class ConfirmPopupController : BasePopupController
{
    public Callback<bool>? Callback { get; set; }

    public override void OnButtonClick(ButtonType type) => Callback?.Invoke(type == ButtonType.Yes);
}
