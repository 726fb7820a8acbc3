namespace WildFive.Engine;

/// <summary>Makes audible what sources play. Nobody asks it when a sound is over: sources count for themselves.</summary>
public interface ISoundPlayer
{
    /// <summary>On top of what the source plays already.</summary>
    void Play(SoundSource source, Sound clip);

    void Stop(SoundSource source);
    void Pause(SoundSource source);
    void Resume(SoundSource source);
}
