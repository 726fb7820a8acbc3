namespace WildFive;

/// <summary>Sound, music and <see cref="MenuSettings"/>.</summary>
public sealed class SettingsPopup(Button btnClose) : PopupBehaviour
{
    protected override void Created()
    {
        base.Created();
        btnClose.Clicked += Close;
    }
}
