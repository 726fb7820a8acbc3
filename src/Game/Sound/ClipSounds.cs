namespace WildFive;

/// <summary>Plays what its clips do: each sound at the moments that are named with it.</summary>
public sealed class ClipSounds(params (Sound Sound, string[] Moments)[] sounds) : Component, IClipListener
{
    void IClipListener.ClipReached(string moment, int value)
    {
        foreach (var (sound, moments) in sounds)
            if (moments.Contains(moment)) SoundManager.PlaySound(sound);
    }
}
