namespace WildFive.Content;

/// <summary>Ends the reading of a cue or song at its first fault.</summary>
internal sealed class SoundFault(string file, int line, string text) : Exception(text)
{
    public Fault Fault { get; } = new(file, line, text);
}
