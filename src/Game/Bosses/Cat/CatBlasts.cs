using System.Numerics;

namespace WildFive;

/// <summary>Something bursts on her machine whenever its clip says so.</summary>
public sealed class CatBlasts : Component, IClipListener
{
    private const float Reach = 0.9f; // units around the middle

    void IClipListener.ClipReached(string moment, int value)
    {
        if (moment != "blast") return;
        Templates.CatBlast.Create(Node.Position + new Vector3(Chance.InCircle() * Reach, 0));
        SoundManager.PlaySound(Sounds.Explosion);
    }
}
