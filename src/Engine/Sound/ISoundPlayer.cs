namespace WildFive.Engine;

/// <summary>Makes audible what sources play. Nobody asks it when a sound is over: sources count for themselves.</summary>
public interface ISoundPlayer
{
    /// <summary>Plays the source's clip, on top of what it plays already.</summary>
    void Play(SoundSource source);

    void Stop(SoundSource source);
    void Pause(SoundSource source);
    void Resume(SoundSource source);
}
