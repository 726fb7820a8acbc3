/*
 * Plays cues and songs straight from their texts and measures the samples: how often they swing,
 * how loud they are, and when something is heard. Most tests go through Cue.Read or Song.Read and
 * need no build; one compares a built song with the rendered one, and the last takes real sounds
 * from the repository. IsHeard is the common measure of sound and silence.
 */
namespace WildFive.Content.Tests;

public sealed class SynthesiserTests : IDisposable
{
    private readonly SoundFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>
    /// The pitch may be a note, a frequency or a glide. Twelve semitones of tune double 220 to 440,
    /// and a glide from 200 to 800 in one second makes 600 / ln 4, about 433 turns.
    /// </summary>
    [Theory]
    [InlineData("sine pitch=A4 length=1", 440)]
    [InlineData("square pitch=F#3 length=1 duty=0.25 low=3000", 185)]
    [InlineData("triangle pitch=220 tune=12 length=1", 440)]
    [InlineData("saw pitch=200>800 length=1", 433)] // in equal ratios: 600 / ln 4 turns
    public void A_voice_swings_as_often_as_its_pitch_says(string voice, int turns)
    {
        var samples = Cue.Read(_folder.Write("Cue.sound", voice + " release=0")).Play();
        // A turn crosses zero upwards once, whatever the shape of the wave.
        var rises = samples.Zip(samples.Skip(1)).Count(pair => pair.First < 0 && pair.Second >= 0);
        // The turns at both ends may be cut off, hence one more or less.
        Assert.InRange(rises, turns - 1, turns + 1);
    }

    [Fact]
    public void Cues_are_equally_loud_but_for_their_gain()
    {
        var whisper = Cue.Read(_folder.Write("Whisper.sound", "sine pitch=1000 length=0.3 volume=0.01")).Play();
        var roar = Cue.Read(_folder.Write("Roar.sound", "sound gain=-6\nnoise length=0.5 drive=2\nsaw length=0.5 pitch=90")).Play();
        // The volume of 0.01 inside the cue is levelled out, so the whisper comes to -7 like any
        // cue without gain; the roar's gain of -6 takes it to -13.
        Assert.Equal(-7, Loudness.OfCue(whisper), 0.1);
        Assert.Equal(-13, Loudness.OfCue(roar), 0.1);
    }

    [Fact]
    public void A_loop_is_as_long_as_it_says_and_begins_with_what_rings_on()
    {
        var samples = Cue.Read(_folder.Write("Loop.sound", "sound loop=0.5\nsine at=0.4 length=0.2")).Play();
        // The voice lasts from 0.4 to 0.6 s but the loop ends at 0.5, so its last 0.1 s is laid
        // over the beginning. Without that a loop would break off at its seam.
        Assert.Equal(Synthesiser.Rate / 2, samples.Length);
        Assert.True(IsHeard(samples, 0, 0.1));
        Assert.False(IsHeard(samples, 0.15, 0.4));
    }

    // A bar lasts a second here; # is a quarter of it in which something sounds.
    [Theory]
    [InlineData("horn C4 . E4 . | %", "# # # # ")]
    [InlineData("horn C4 - - . | . E4+G4 - .", "###  ## ")]
    [InlineData("horn C4 . . E4>G4 | - . . .", "#  ##   ")]
    [InlineData("drum x . . X | x", "#  ##   ")]
    [InlineData("horn . . . C4\n  drum . | .", "   #    ")]
    [InlineData("bell . | . . . C4", "#      #")] // rings on into the beginning
    public void Bars_sound_as_they_are_written(string bars, string heard)
    {
        // Further lines of a case bring their own two blanks, as the drum does; only the first is
        // indented here.
        var song = Song.Read(_folder.Write("Song.song", $"""
            song tempo=240
            instrument horn sine
            instrument bell sine release=0.3
            instrument drum noise length=0.1
            part tune
              {bars}
            play tune
            """));
        var left = song.Play()[0];
        // Looks at the middle of each quarter, from 0.2 to 0.8 of it, so that the short fading of
        // a note at the edge does not count as sound in the next one.
        Assert.Equal(heard, string.Concat(Enumerable.Range(0, heard.Length).Select(i => IsHeard(left, (i + 0.2) / 4, (i + 0.8) / 4) ? '#' : ' ')));
    }

    [Fact]
    public void A_shipped_song_hardly_differs_from_the_rendered_one()
    {
        // The two instruments lie on opposite sides, so that exchanged channels would show as a
        // large difference.
        var file = _folder.Write("Song.song",
            "song tempo=240\ninstrument a saw low=2000 pan=-0.5\ninstrument b sine length=0.1 pan=0.5\npart p\n  a C4 E4 G4\n  b x x\nplay p");
        Assert.Empty(_folder.Build());
        var rendered = Song.Read(file).PlayLevelled();
        var shipped = Shipped.Read(Path.Combine(_folder.Output, "Song.qoa"));
        for (var channel = 0; channel < 2; channel++)
        {
            Assert.Equal(rendered[channel].Length, shipped[channel].Length);
            // The energy of the difference, sample by sample, against that of the music: at most a
            // thousandth is allowed.
            var noise = shipped[channel].Zip(rendered[channel], (a, b) => (a - b) * (a - b)).Sum();
            Assert.InRange(noise / rendered[channel].Sum(sample => sample * sample), 0, 0.001);
        }
    }

    [Fact]
    public void Coins_picked_up_one_after_another_stay_below_the_music_and_never_clip()
    {
        const int seconds = 3, coinsASecond = 5;
        const float musicVolume = 0.5f;
        var music = Song.Read(Content("Meadow.song")).PlayLevelled();
        foreach (var channel in music)
            for (var i = 0; i < channel.Length; i++) channel[i] *= musicVolume;
        var (coin, coins) = (Cue.Read(Content("CoinCollect.sound")).Play(), new float[Synthesiser.Samples(seconds)]);
        // Fifteen coins, one each 0.2 s, overlap where a coin rings longer than that.
        for (var i = 0; i < seconds * coinsASecond; i++) Mix.Add(coins, coin, Synthesiser.Samples((double)i / coinsASecond), 1);

        // The coins are one channel and the music two, so the same channel is given twice to make
        // both measures alike.
        Assert.True(Loudness.OfMusic([coins, coins]) < Loudness.OfMusic(music));
        // Adds the highest peaks of both although they may never meet, which covers every moment
        // at which a coin could be picked up.
        Assert.True(coins.Max(Math.Abs) + music.Max(static channel => channel.Max(Math.Abs)) < 1);
    }

    private static string Content(string sound) => Repository.PathOf("content", "Sounds", sound);

    /// <summary>
    /// Times are in seconds, and the end is left out. The span must hold at least one sample, as
    /// Max throws on an empty one.
    /// </summary>
    private static bool IsHeard(float[] samples, double from, double to) =>
        samples[Synthesiser.Samples(from)..Synthesiser.Samples(to)].Max(Math.Abs) > 0.01;
}
