namespace WildFive;

/// <summary>A truck that can be pressed. Out of use, its offer turns grey.</summary>
public sealed class TruckButton(Image adsIcon) : ButtonDeep
{
    /// <summary>Also while it was out of use.</summary>
    public bool WasPressed { get; private set; }

    public new bool Enabled
    {
        set
        {
            Button!.Interactable = value;
            adsIcon.SetEnabled(value);
        }
    }

    public override void Pressed(Pointer pointer)
    {
        WasPressed = true;
        base.Pressed(pointer);
    }
}
