/*
 * Passes a click on its node on to OnClick, without a switch such as TouchPanel has.
 */
namespace WildFive;

public sealed class ClickDetectPanel : Component, IClick
{
    public event Callback? OnClick;

    void IClick.Clicked(Pointer pointer) => OnClick?.Invoke();
}
