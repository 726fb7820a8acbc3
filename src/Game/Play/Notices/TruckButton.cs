namespace WildFive;

/// <summary>A truck that can be pressed. Out of use, its offer turns grey.</summary>
public sealed class TruckButton(Image adsIcon) : ButtonDeep
{
    private bool _isTaken;

    /// <summary>Also while it was out of use.</summary>
    public bool WasPressed { get; private set; }

    public new bool Enabled
    {
        set
        {
            Button!.Interactable = value;
            if (!_isTaken) adsIcon.SetEnabled(value);
        }
    }

    public override void Pressed(Pointer pointer)
    {
        WasPressed = true;
        base.Pressed(pointer);
    }

    /// <summary>A tick says that its offer has been paid out.</summary>
    public void Take()
    {
        _isTaken = true;
        (adsIcon.Sprite, adsIcon.Material) = (SpriteFactory.IconTick, null);
    }
}
