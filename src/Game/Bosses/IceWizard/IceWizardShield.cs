namespace WildFive;

/// <summary>Closes round him while he moves, and is gone when it has shattered.</summary>
public sealed class IceWizardShield : Component, IClipListener
{
    public void DisappearShield() => Node.Active = false;

    void IClipListener.ClipReached(string moment, int value)
    {
        if (moment == nameof(DisappearShield)) DisappearShield();
    }
}
