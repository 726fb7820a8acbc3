/*
 * Pins down the exact text that the string, number and date extensions give, and what they fall
 * back to when the input can't be read. The methods feed literal values through the extensions and
 * compare whole results, so a changed space or a lost zero fails. No state is shared between them.
 */
namespace WildFive.Tests;

public class TextTests
{
    [Theory]
    [InlineData("myVariableName", "My Variable Name")]
    [InlineData("player2Level", "Player 2 Level")]
    [InlineData("_hp_max", "Hp Max")]
    [InlineData("HPBar", "Hpbar")]
    [InlineData("a__b", "A B")]
    [InlineData("_a", "")]
    [InlineData("a", "A")]
    public void An_identifier_reads_as_words(string identifier, string words) => Assert.Equal(words, identifier.ToDisplayName());

    /// <summary>
    /// The rounding comes before the split into units: 59.5 becomes 60 and so "1m", not "59s". The
    /// full form drops zero units at the end (86400 is "1d") but keeps those in between (86460 is
    /// "1d 0h 1m").
    /// </summary>
    [Theory]
    [InlineData(90061, "1d 1h 1m 1s", "25h 1m", "25:01:01")]
    [InlineData(86400, "1d", "24h 0m", "24:00:00")]
    [InlineData(86460, "1d 0h 1m", "24h 1m", "24:01:00")]
    [InlineData(59.5f, "1m", "1m 0s", "00:01:00")]
    [InlineData(0, "0s", "0s", "00:00:00")]
    public void A_duration_is_rounded_up(float seconds, string full, string brief, string clock)
    {
        Assert.Equal(full, seconds.ToTimeString());
        Assert.Equal(brief, seconds.ToShortTimeString());
        Assert.Equal(clock, seconds.ToHHMMSSString());
    }

    [Theory]
    [InlineData("12a", 7)]
    [InlineData(" 42 ", 42)]
    [InlineData(null, 7)]
    public void What_is_no_number_gives_the_default(string? text, int number) => Assert.Equal(number, text.ToInt(7));

    [Fact]
    public void A_saved_date_comes_back_and_a_damaged_one_is_the_zero_date()
    {
        var date = new DateTime(2026, 5, 4, 3, 2, 1, DateTimeKind.Local);
        Assert.Equal(date, date.ToSaveString().ToDateTime());
        // This is the largest long, so it parses as a number and fails only as a date.
        Assert.Equal(default, "9223372036854775807".ToDateTime());
        Assert.Equal(default, "soon".ToDateTime());
    }

    [Fact]
    public void Prices_and_colours_are_written_alike_everywhere()
    {
        Assert.Equal(["999", "1 000", "1000 000"], new[] { 999, 1000, 1_000_000 }.Select(p => p.ToPriceString()));
        Assert.Equal(new Colour(0.5f, 0.5f, 1, 1), "0.5,0.5".ToColor());
    }
}
