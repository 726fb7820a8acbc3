namespace WildFive.Engine;

/// <summary>Hears the moments that are marked in the clips of its node: a blow lands, a bullet leaves the gun.</summary>
public interface IClipListener
{
    void ClipReached(string moment, int value);
}
