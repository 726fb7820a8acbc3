namespace WildFive;

/// <summary>
/// Plays every effect and the music. Effects have one source for each id; sounds that heroes, enemies and weapons bring along
/// are played once on a shared source, or on one of their own where they go on.
/// </summary>
public sealed class SoundManager : Singleton<SoundManager>
{
    private const string KeyMusic = "Music"; // the switch, known before the saved game is

    private readonly SoundSource _musicSource = new() { Looping = true };
    private readonly SoundSource _oneShotSource = new();
    private readonly List<SoundSource> _sources = []; // one for each clip that was looped or played alone
    private SoundSource?[]? _soundSources;            // by id
    private bool _isMusicEnabled, _isSoundEnabled = true;

    public static Sound CollectStar => Sounds.CollectStar;
    public static Sound CollectKey => Sounds.CollectKey;

    /// <summary>What <see cref="PlayMusic"/> plays.</summary>
    public static Sound? Song
    {
        get => Instance._musicSource.Clip;
        set => (Instance._musicSource.Clip, Instance._musicSource.Looping) = (value, true);
    }

    /// <summary>Switched off, the music keeps its place.</summary>
    public static bool MusicEnabled
    {
        get => Instance._isMusicEnabled;
        set
        {
            if (Instance._isMusicEnabled == value) return;
            Instance._isMusicEnabled = value;
            Preferences.Set(KeyMusic, value ? 1 : 0);
            if (value) Instance._musicSource.Resume();
            else Instance._musicSource.Pause();
        }
    }

    public static bool SoundEnabled
    {
        get => Instance._isSoundEnabled;
        set => Instance.Switch(value);
    }

    /// <summary>Once, when the saved game is known.</summary>
    public void Init()
    {
        (MusicEnabled, _isSoundEnabled) = (GamePrefs.MusicEnabled, GamePrefs.SoundEnabled);
        _soundSources = [.. Enum.GetValues<SoundID>().Where(id => id != SoundID.None).Order().Select(id => new Sound($"{id}"))
            .Select(clip => clip.Length > TimeSpan.Zero ? AddSource(clip) : null)];
    }

    public static bool PlaySound(SoundID soundID) => PlaySound(soundID, SoundType.Replace, 0);
    public static bool PlaySound(SoundID soundID, SoundType type) => PlaySound(soundID, type, 0);
    public static bool PlaySound(SoundID soundID, float delay) => PlaySound(soundID, SoundType.Replace, delay);

    /// <param name="delay">Seconds; not for <see cref="SoundType.New"/>.</param>
    /// <returns>False when it cannot be heard.</returns>
    public static bool PlaySound(SoundID soundID, SoundType type, float delay)
    {
        if (soundID == SoundID.None) return true;
        if (!Instance._isSoundEnabled || Instance.SourceOf(soundID) is not { } source) return false;
        source.Enabled = true;
        source.Looping = type == SoundType.Loop;
        if (type == SoundType.New) source.PlayOnTop();
        else if (type == SoundType.Replace || !source.IsPlaying) source.Play(delay);
        return true;
    }

    public static bool PlayRandomSound(SoundID[] soundIDs) => PlaySound(soundIDs.GetRandom());

    public static bool IsSoundFinished(SoundID soundID) => Instance.SourceOf(soundID) is not { IsPlaying: true };

    public static void StopSound(SoundID soundID)
    {
        if (Active && Instance.SourceOf(soundID) is { } source) source.Enabled = false;
    }

    public static void StopAllSounds()
    {
        if (!Active) return;
        Instance.SilenceIds();
        Instance._sources.ForEach(Silence);
    }

    public static void PlaySound(Sound? clip, bool loop = false)
    {
        if (clip == null || !Instance._isSoundEnabled) return;
        if (!loop)
        {
            Instance._oneShotSource.PlayOnTop(clip);
            return;
        }
        var source = Instance.SourceOf(clip);
        source.Looping = true;
        source.Play();
    }

    /// <summary>Not while it plays.</summary>
    public static void PlaySingleSound(Sound clip)
    {
        if (Instance._isSoundEnabled && Instance.SourceOf(clip) is { IsPlaying: false } source) source.Play();
    }

    public static void ReplaySound(Sound clip)
    {
        if (Instance._isSoundEnabled) Instance.SourceOf(clip).Play();
    }

    public static void StopSound(Sound? clip)
    {
        if (Active && Instance._sources.Find(s => s.Clip == clip) is { } source) Silence(source);
    }

    public static void ClearAllSounds()
    {
        if (!Active) return;
        Instance._sources.ForEach(source => source.Remove());
        Instance._sources.Clear();
    }

    /// <summary>Holds the sounds that go on; short ones run out.</summary>
    public static void SetPaused(bool paused)
    {
        foreach (var source in Instance._sources)
            if (!source.Looping) continue;
            else if (paused) source.Pause();
            else source.Resume();
    }

    /// <summary>What plays already goes on: a change of scene is no reason to begin it anew.</summary>
    public static void PlayMusic(Sound song)
    {
        if (Song == song && Instance._musicSource is { IsPlaying: true, Looping: true }) return;
        Song = song;
        PlayMusic();
    }

    public static void PlayMusic()
    {
        Instance._musicSource.Play();
        if (!Instance._isMusicEnabled) Instance._musicSource.Pause();
    }

    /// <summary>For an occasion: it plays to its end, and then nothing does.</summary>
    public static void PlayOnce(Sound song)
    {
        Song = song;
        Instance._musicSource.Looping = false;
        PlayMusic();
    }

    public static void StopMusic()
    {
        if (Active) Instance._musicSource.Stop();
    }

    public Sound? GetAudioClip(SoundID soundID) => SourceOf(soundID)?.Clip;

    protected override void OnAwake()
    {
        Node.Add(_musicSource);
        Node.Add(_oneShotSource);
        _isMusicEnabled = Preferences.Get(KeyMusic, 1) != 0;
    }

    private static void Silence(SoundSource source)
    {
        source.Stop();
        source.Looping = false;
    }

    private SoundSource? SourceOf(SoundID id) => _soundSources.HardGet((int)id);

    private SoundSource SourceOf(Sound clip)
    {
        if (_sources.Find(s => s.Clip == clip) is { } source) return source;
        _sources.Add(source = AddSource(clip));
        return source;
    }

    private SoundSource AddSource(Sound clip)
    {
        var source = new SoundSource(clip);
        Node.Add(source);
        return source;
    }

    private void Switch(bool on)
    {
        if (_isSoundEnabled == on) return;
        _isSoundEnabled = on;
        if (!on) SilenceIds(); // each comes back with its next play
        _oneShotSource.Enabled = on;
        _sources.ForEach(source => source.Enabled = on);
    }

    private void SilenceIds()
    {
        foreach (var source in _soundSources ?? [])
            if (source != null) source.Enabled = false;
    }
}
