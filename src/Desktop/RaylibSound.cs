using Raylib_cs;
using WildFive.Engine;
using Sound = WildFive.Engine.Sound;

namespace WildFive.Desktop;

/// <summary>
/// Plays through the machine's loudspeakers. Short sounds stay in memory; songs and loops, which must have no gap, stream from their files.
/// A thread of its own reads on in them: making a scene can take longer than what was read before lasts.
/// </summary>
internal sealed class RaylibSound : ISoundPlayer, IDisposable
{
    private const int CopiesOfCue = 12;   // as many times can it sound over itself
    private const int BufferSize = 16384; // samples; a smaller one stutters on a busy machine
    private const int ReadingPause = 50, ClosingPatience = 2000; // ms
    private const float MusicVolume = 0.5f;
    private const int FadeFrames = 15;    // a quarter of a second, in which a stream goes

    private readonly string _folder;
    private readonly Dictionary<Sound, Queue<Voice>> _cues = [];
    private readonly List<Voice> _voices = [];
    private readonly Lock _reading = new(); // held by whoever changes the voices, or reads on in them
    private readonly Thread _reader;
    private readonly ManualResetEventSlim _closing = new();
    private bool _covered;

    private RaylibSound(string folder)
    {
        _folder = folder;
        _reader = new(ReadOn) { IsBackground = true, Name = "Sound" };
        _reader.Start();
    }

    /// <summary>Null on a machine without loudspeakers: the library would crash there.</summary>
    public static RaylibSound? Open(string folder)
    {
        if (!HasDevice()) return null;
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady()) return null;
        Raylib.SetAudioStreamBufferSizeDefault(BufferSize);
        return new(folder);
    }

    public void Play(SoundSource source, Sound clip)
    {
        using var reading = _reading.EnterScope();
        var voice = clip.IsSong || source.Looping ? OpenStream(clip) : NextCopy(clip);
        voice.Source = source;
        voice.Play();
    }

    public void Stop(SoundSource source)
    {
        foreach (var voice in _voices)
        {
            if (voice.Source != source) continue;
            voice.Source = null;
            voice.Stop();
        }
    }

    public void Pause(SoundSource source)
    {
        foreach (var voice in _voices)
            if (voice.Source == source) voice.Pause();
    }

    public void Resume(SoundSource source)
    {
        foreach (var voice in _voices)
            if (voice.Source == source) voice.Resume();
    }

    /// <summary>Once a frame.</summary>
    /// <param name="covered">The game stands still behind something, and so does its sound.</param>
    public void Update(bool covered)
    {
        using var reading = _reading.EnterScope();
        for (var i = _voices.Count - 1; i >= 0; i--)
        {
            var voice = _voices[i];
            if (voice.Source is { } source)
            {
                if (covered && !_covered) voice.Pause();
                if (!covered && _covered && source.IsPlaying) voice.Resume();
                if (covered) continue;
            }
            if (voice.Update()) _voices.RemoveAt(i);
        }
        _covered = covered;
    }

    /// <summary>Their files have changed: the next time each is read anew.</summary>
    public void ForgetCues() => _cues.Clear();

    public void Dispose()
    {
        _closing.Set();
        _reader.Join();
        _closing.Dispose();
        var close = new Thread(Raylib.CloseAudioDevice) { IsBackground = true }; // it waits for ever for a sound server that has ended
        close.Start();
        close.Join(ClosingPatience);
    }

    private void ReadOn()
    {
        while (!_closing.Wait(ReadingPause))
            using (_reading.EnterScope())
                foreach (var voice in _voices) voice.ReadOn();
    }

    private static bool HasDevice() => !OperatingSystem.IsLinux() || Directory.Exists("/dev/snd") || Environment.GetEnvironmentVariable("PULSE_SERVER") != null
        || File.Exists(Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") + "/pulse/native");

    private string FileOf(Sound clip) => Path.Combine(_folder, clip.Name + (clip.IsSong ? ".qoa" : ".wav"));

    private Stream OpenStream(Sound clip)
    {
        var music = Raylib.LoadMusicStream(FileOf(clip));
        var stream = new Stream(music, clip.IsSong ? MusicVolume : 1);
        _voices.Add(stream);
        return stream;
    }

    // The one that began longest ago.
    private Voice NextCopy(Sound clip)
    {
        if (!_cues.TryGetValue(clip, out var copies)) _cues[clip] = copies = Load(clip);
        var voice = copies.Dequeue();
        copies.Enqueue(voice);
        return voice;
    }

    private Queue<Voice> Load(Sound clip)
    {
        var sound = Raylib.LoadSound(FileOf(clip));
        var copies = new Queue<Voice>([new Copy(sound)]);
        var isThere = Raylib.IsSoundValid(sound); // a copy of nothing would crash
        while (copies.Count < CopiesOfCue) copies.Enqueue(new Copy(isThere ? Raylib.LoadSoundAlias(sound) : sound));
        _voices.AddRange(copies);
        return copies;
    }

    private abstract class Voice
    {
        public SoundSource? Source { get; set; } // who uses it

        public abstract void Play();
        public abstract void Stop();
        public abstract void Pause();
        public abstract void Resume();
        public virtual void ReadOn() { }

        /// <summary>True when it is over for good.</summary>
        public abstract bool Update();
    }

    private sealed class Copy(Raylib_cs.Sound sound) : Voice
    {
        public override void Play() => Raylib.PlaySound(sound);

        public override void Stop() => Raylib.StopSound(sound);
        public override void Pause() => Raylib.PauseSound(sound);
        public override void Resume() => Raylib.ResumeSound(sound);

        // Its source was told to loop only after it had begun.
        public override bool Update()
        {
            if (Source is { Looping: true, IsPlaying: true } && !Raylib.IsSoundPlaying(sound)) Play();
            return false;
        }
    }

    private sealed class Stream(Music music, float volume) : Voice
    {
        private int _framesLeft = FadeFrames; // once nobody uses it

        public override void Play()
        {
            Raylib.SetMusicVolume(music, volume);
            Raylib.PlayMusicStream(music);
            ReadOn();
        }

        public override void Stop() { } // it fades

        public override void Pause() => Raylib.PauseMusicStream(music);
        public override void Resume() => Raylib.ResumeMusicStream(music);
        public override void ReadOn() => Raylib.UpdateMusicStream(music);

        public override bool Update()
        {
            if (Source != null) music.Looping = Source.Looping;
            else if (_framesLeft-- > 0) Raylib.SetMusicVolume(music, volume * _framesLeft / FadeFrames);
            else
            {
                Raylib.UnloadMusicStream(music);
                return true;
            }
            return false;
        }
    }
}
