/*
 * Checks which clips SoundManager starts, stops and repeats, without making any noise. The
 * constructor loads the content, puts a recording Loudspeaker in the place of the real player and
 * then initialises the manager. Tests call the manager, let the world run where a clip has to end,
 * and compare the names that the Loudspeaker still holds. The switches for sound and music are
 * static, so Dispose turns them on again for the tests that follow.
 */
namespace WildFive.Tests;

public sealed class SoundManagerTests : IDisposable
{
    private readonly World _world = new();
    private readonly Loudspeaker _heard = new();

    public SoundManagerTests()
    {
        BuiltContent.Load();
        SoundSource.Player = _heard;
        SoundManager.Instance.Init();
    }

    public void Dispose()
    {
        SoundManager.SoundEnabled = SoundManager.MusicEnabled = true;
        _world.Dispose();
    }

    /// <summary>
    /// Keeps the clips in the order in which they were started until their source is stopped. It
    /// does not measure time, so a clip that has run out stays listed, and its end must be asked of
    /// the manager or the source.
    /// </summary>
    private sealed class Loudspeaker : ISoundPlayer
    {
        private readonly List<(SoundSource Source, Sound Clip)> _playing = [];

        public string Playing => string.Join(" ", _playing.Select(p => p.Clip.Name));

        public void Play(SoundSource source, Sound clip) => _playing.Add((source, clip));
        /// <summary>
        /// Removes each entry of the source, so one that was started twice without a stop is
        /// cleared in one go.
        /// </summary>
        public void Stop(SoundSource source) => _playing.RemoveAll(p => p.Source == source);
        public void Pause(SoundSource source) { }
        public void Resume(SoundSource source) { }
    }

    /// <summary>
    /// Only New lets the second sound join the first; the other types leave a single entry.
    /// </summary>
    [Theory]
    [InlineData(SoundType.Replace, "CoinCollect")]
    [InlineData(SoundType.New, "CoinCollect CoinCollect")]
    [InlineData(SoundType.Only, "CoinCollect")]
    [InlineData(SoundType.Loop, "CoinCollect")]
    public void Twice_the_same(SoundType type, string heard)
    {
        Assert.True(SoundManager.PlaySound(SoundID.CoinCollect, type));
        _world.Frame();
        Assert.True(SoundManager.PlaySound(SoundID.CoinCollect, type));
        Assert.Equal(heard, _heard.Playing);
        _world.Run(5);
        // Five seconds outlast the clip, so only the loop may still count as unfinished.
        Assert.Equal(type == SoundType.Loop, !SoundManager.IsSoundFinished(SoundID.CoinCollect));
        SoundManager.StopSound(SoundID.CoinCollect);
        Assert.Equal("", _heard.Playing);
    }

    [Fact]
    public void Clips_of_all_heroes_sound_over_one_another()
    {
        SoundManager.PlaySound(Sounds.ClexHit1);
        SoundManager.PlaySound(Sounds.DlexGun);
        SoundManager.PlaySound(Sounds.FlexGrab, loop: true);
        // The clip already sounds as a loop, so asking for it as a single sound must not add it
        // again.
        SoundManager.PlaySingleSound(Sounds.FlexGrab);
        Assert.Equal("ClexHit1 DlexGun FlexGrab", _heard.Playing);
        SoundManager.StopAllSounds();
        Assert.DoesNotContain("FlexGrab", _heard.Playing);
    }

    [Fact]
    public void Switched_off_nothing_sounds_and_loops_do_not_come_back()
    {
        SoundManager.PlaySound(Sounds.FlexGrab, loop: true);
        SoundManager.SoundEnabled = false;
        Assert.False(SoundManager.PlaySound(SoundID.CoinCollect));
        SoundManager.PlaySound(Sounds.ClexHit1);
        // Switching on again must not revive the loop, nor the clip that was asked for during the
        // silence.
        SoundManager.SoundEnabled = true;
        Assert.Equal("", _heard.Playing);
        Assert.True(SoundManager.PlaySound(SoundID.CoinCollect));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_first_picture_has_music_unless_the_player_has_switched_it_off(bool isOn)
    {
        SoundManager.MusicEnabled = isOn;
        // The constructor has already made a manager. It is destroyed, and a frame runs, so that
        // the first scene has to bring its own and start the music by itself.
        SoundManager.Instance.Node.Destroy(); // the game ends
        _world.Frame();
        AllScenes.Define();
        Scenes.Load(AllScenes.First);
        _world.Run(0.5f);
        Assert.Equal(isOn, SoundManager.Instance.Node.All<SoundSource>().Single(static source => source.Clip == Songs.Map).IsPlaying);
    }

    /// <summary>
    /// The None sound counts as played and finished and touches nothing, while _PlayerAttack1 is
    /// refused with false. The jump, started first, must stay the only entry throughout.
    /// </summary>
    [Fact]
    public void What_has_no_sound_says_so()
    {
        SoundManager.PlaySound(SoundID.PlayerJump);
        Assert.True(SoundManager.PlaySound(SoundID.None, SoundType.New, 0.5f));
        Assert.True(SoundManager.IsSoundFinished(SoundID.None));
        SoundManager.StopSound(SoundID.None);
        Assert.Equal("PlayerJump", _heard.Playing);
        Assert.False(SoundManager.PlaySound(SoundID._PlayerAttack1));
        Assert.True(SoundManager.IsSoundFinished(SoundID._PlayerAttack1));
    }

    [Fact]
    public void A_fanfare_ends_and_the_song_of_the_stage_goes_on_for_ever()
    {
        SoundManager.PlayOnce(Songs.Win);
        Assert.Equal("Win", _heard.Playing);
        // The source is kept because the song is expected on the same one: it has stopped a second
        // after the fanfare's length, but still plays a second after the song's, so the song
        // repeats.
        var music = SoundManager.Instance.Node.All<SoundSource>().First(static source => source.Clip == Songs.Win);
        _world.Run((float)Songs.Win.Length.TotalSeconds + 1);
        Assert.False(music.IsPlaying);
        SoundManager.PlayMusic(Songs.Meadow);
        _world.Run((float)Songs.Meadow.Length.TotalSeconds + 1);
        Assert.True(music.IsPlaying);
    }
}
