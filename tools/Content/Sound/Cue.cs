/*
 * Reads a sound from its file and renders it to samples. Read collects voices and settings line by
 * line; any keyword but sound and echo is taken for a voice. Play mixes the voices, adds the echo
 * in place and only then sets the level, so that the echo counts in the measured loudness.
 */
namespace WildFive.Content;

/// <summary>A short sound, made of a few voices.</summary>
internal sealed class Cue
{
    private const double Level = -7;       // dB, before its gain
    private const int EchoLength = 6;      // times the echo's time
    private const int LastFade = 2000;     // samples

    private readonly List<Voice> _voices = [];
    private double _gain, _loop, _echoTime, _echoKeep; // dB, s, s, share

    public static Cue Read(string file)
    {
        var cue = new Cue();
        foreach (var line in SoundLine.ReadAll(file))
            switch (line.Keyword)
            {
                case "sound": cue.ReadSound(line); break;
                case "echo": cue.ReadEcho(line); break;
                default: cue.ReadVoice(line); break;
            }
        return cue._voices.Count > 0 ? cue : throw new SoundFault(file, 1, "nothing sounds; write a voice like: sine pitch=440 length=0.1");
    }

    public float[] Play()
    {
        // A loop fixes the length; otherwise the voice that ends last does, with time for the echo
        // to die away: 0.15 s and an echo of 0.2 s make 1.35 s.
        var length = _loop > 0 ? _loop : _voices.Max(voice => voice.At + voice.Length + voice.Release) + EchoLength * _echoTime;
        var samples = new float[Synthesiser.Samples(length)];
        foreach (var voice in _voices) Mix.Add(samples, Synthesiser.Play(voice), Synthesiser.Samples(voice.At), 1);
        if (_echoTime > 0) Echo(samples);
        // The gain that brings the measured loudness to the wanted one: with gain 3 and a measured
        // -20 dB it is +16 dB.
        Mix.Amplify(Level + _gain - Loudness.OfCue(samples), samples);
        return samples;
    }

    private void ReadSound(SoundLine line)
    {
        foreach (var (name, value) in line.Options(1))
            if (name == "gain") _gain = line.Value(value);
            else if (name == "loop") _loop = line.Above0(value);
            else throw line.UnknownOption(name, "gain loop");
    }

    private void ReadEcho(SoundLine line)
    {
        foreach (var (name, value) in line.Options(1))
            if (name == "time") _echoTime = line.Above0(value);
            else if (name == "keep") _echoKeep = line.Within(value, 0, 0.95);
            else throw line.UnknownOption(name, "time keep");
    }

    private void ReadVoice(SoundLine line)
    {
        var voice = Voice.Read(line, 0, _voices.Count);
        _voices.Add(voice.Length > 0 ? voice : throw line.Fault("the voice lacks its length; write length=0.1"));
    }

    private void Echo(float[] samples)
    {
        var time = Synthesiser.Samples(_echoTime);
        // Goes forwards over samples that already hold their echo, so echoes repeat: with keep 0.5
        // a click returns at 0.5, 0.25 and so on.
        for (var i = time; i < samples.Length; i++) samples[i] += (float)_echoKeep * samples[i - time];
        var fade = Math.Min(LastFade, samples.Length);
        // Counted from the end: the last sample is scaled to 1/fade, the first of the fade stays
        // whole, so what remains of the echo is not cut off abruptly.
        for (var i = 1; i <= fade; i++) samples[^i] *= (float)i / fade;
    }
}
