namespace WildFive;

/// <summary>Calls back when it is clicked. Switched off, it still keeps the click from what lies behind.</summary>
public sealed class TouchPanel : Component, IClick
{
    public event Callback? OnClick;

    public new bool Enabled { private get; set; } = true;

    void IClick.Clicked(Pointer pointer)
    {
        if (Enabled) OnClick?.Invoke();
    }
}
