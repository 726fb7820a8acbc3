namespace WildFive;

/// <summary>A truck that can be pressed. Out of use, its offer turns grey.</summary>
public sealed class TruckButton(Image adsIcon) : ButtonDeep
{
    public new bool Enabled
    {
        set
        {
            Button!.Interactable = value;
            adsIcon.SetEnabled(value);
        }
    }
}
