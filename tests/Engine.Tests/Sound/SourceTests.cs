/*
 * Checks how long a sound source counts as playing and how often it really asks the player for a
 * sound. A fake player only counts plays, so the end of a clip must come from the source's own
 * reckoning with the lengths in the sound index. Tests add a source to the shared node, start it
 * and let time pass in frames of 0.05 seconds. Player and index are static, so they are set up
 * anew for every test.
 */
namespace WildFive.Engine.Tests;

public sealed class SourceTests : IDisposable
{
    private static readonly Sound Cue = new("Cue"), Song = new("Song");

    private readonly World _world = new();
    private readonly Loudspeaker _heard = new();
    private readonly Node _node = new("Speaker");

    public SourceTests()
    {
        // These lengths are what the times below rest on: 0.8 seconds for the cue, 3 for the song.
        SoundIndex.Read(["version 1", "Cue cue 0.8", "Song song 3"]);
        SoundSource.Player = _heard;
        _node.Attach(null);
    }

    public void Dispose()
    {
        _world.Dispose();
        SoundIndex.Read([]);
    }

    /// <summary>
    /// Only plays are counted; stop, pause and resume do nothing here, so the source cannot learn
    /// its state from the player.
    /// </summary>
    private sealed class Loudspeaker : ISoundPlayer
    {
        public int Plays { get; private set; }

        public void Play(SoundSource source, Sound clip) => Plays++;
        public void Stop(SoundSource source) { }
        public void Pause(SoundSource source) { }
        public void Resume(SoundSource source) { }
    }

    [Fact]
    public void Paused_music_goes_on_where_it_stood()
    {
        var source = Source(Song);
        source.Play();
        Pass(2);
        source.Pause();
        // Longer than the whole clip, so a pause that let time run on would show. 3 - 2 = 1 second
        // is left.
        Pass(5);
        Assert.False(source.IsPlaying);
        source.Resume();
        AssertPlaysFor(1, source);
    }

    [Fact]
    public void Once_more_on_top_lasts_as_long_as_the_later_one()
    {
        var source = Source(Cue);
        source.Play();
        Pass(0.6f);
        source.PlayOnTop();
        // The first sound would end 0.2 seconds from here, the second 0.8.
        AssertPlaysFor(0.8f, source);
        Assert.Equal(2, _heard.Plays);
    }

    [Fact]
    public void What_sounds_several_times_in_one_frame_is_heard_once()
    {
        var source = Source(Cue);
        for (var pellet = 0; pellet < 3; pellet++) source.PlayOnTop();
        Assert.Equal(1, _heard.Plays);
        // Another clip in the same frame is heard, so only repeats of the same one are swallowed,
        // and only until the next frame.
        source.PlayOnTop(Song);
        Assert.Equal(2, _heard.Plays);
        Pass(0.05f);
        source.PlayOnTop();
        Assert.Equal(3, _heard.Plays);
    }

    [Fact]
    public void A_delay_and_the_clip_run_on_real_time()
    {
        var source = Source(Cue);
        Clock.Scale = 0;
        source.Play(delay: 0.5f);
        Pass(0.4f);
        Assert.Equal(0, _heard.Plays);
        Pass(0.1f);
        Assert.Equal(1, _heard.Plays);
        // The clip's 0.8 seconds count from the end of the delay, not from the call.
        AssertPlaysFor(0.8f, source);
    }

    [Fact]
    public void A_loop_that_is_told_to_end_plays_its_last_round()
    {
        var source = Source(Cue);
        source.Looping = true;
        source.Play();
        Pass(2);
        source.Looping = false;
        // Two rounds take 1.6 seconds, so after 2 the third is 0.4 in and has 0.4 left.
        AssertPlaysFor(0.4f, source);
        // Looping again after the end must not bring the sound back.
        source.Looping = true;
        Assert.False(source.IsPlaying);
    }

    [Theory]
    [InlineData("source")]
    [InlineData("node")]
    [InlineData("clip")]
    [InlineData("unknown clip")]
    public void Without_a_clip_or_switched_off_nothing_plays(string missing)
    {
        var source = Source(Cue);
        source.Play();
        if (missing == "source") source.Enabled = false;
        if (missing == "node") _node.Active = false;
        if (missing == "clip") source.Clip = null;
        if (missing == "unknown clip") source.Clip = new("Nothing");
        Assert.False(source.IsPlaying);
        source.Play();
        source.PlayOnTop();
        Pass(0.1f);
        Assert.False(source.IsPlaying);
        // The one play is that from before the switch; neither later call reached the player.
        Assert.Equal(1, _heard.Plays);
    }

    [Fact]
    public void Music_of_a_lasting_node_plays_on_in_the_next_scene()
    {
        var source = Source(Song);
        _node.Keep();
        source.Play();
        Scenes.Define("Next", () => []);
        Scenes.Load("Next");
        // Two of the song's 3 seconds, so it must still sound if the change of scene left it
        // alone.
        Pass(2);
        Assert.Equal("Next", Scenes.Current);
        Assert.True(source.IsPlaying);
    }

    /// <summary>
    /// Runs a frame after adding the source, so that it is in the running world before the test
    /// plays anything.
    /// </summary>
    private SoundSource Source(Sound clip)
    {
        var source = new SoundSource(clip);
        _node.Add(source);
        _world.Frame();
        return source;
    }

    /// <summary>
    /// Tests the end from both sides: still playing one frame before it, silent at it.
    /// </summary>
    private void AssertPlaysFor(float seconds, SoundSource source)
    {
        Pass(seconds - 0.05f);
        Assert.True(source.IsPlaying);
        Pass(0.05f);
        Assert.False(source.IsPlaying);
    }

    private void Pass(float seconds)
    {
        // Rounded, as a quotient just below a whole number would otherwise lose a frame.
        for (var frames = (int)MathF.Round(seconds / 0.05f); frames > 0; frames--) _world.Frame(0.05f);
    }
}
