/*
 * Checks the width, colours and memory use of drawn text against an index of three glyphs made up
 * for the purpose. The constructor writes that index and loads it as the current atlas, so it must
 * run before any Lettering is measured or drawn. The private Draw wraps one drawing in Begin and
 * Finish and hands back the list for inspection.
 */
using System.Numerics;

namespace WildFive.Engine.Tests;

public sealed class LetteringTests : IDisposable
{
    private static readonly Matrix3x2 Small = Matrix3x2.CreateScale(0.01f);

    private readonly string _index = Path.GetTempFileName();

    public LetteringTests()
    {
        File.WriteAllLines(_index,
        [
            "page Letters0.qoi 100 100 glyphs",
            "Letters/u0020 -1 0 0 0 0 1 0 0 advance=8",
            "Letters/u0041 0 0 0 40 40 4 8 8 advance=18 kern=Tt-2.5,VYfvy-2",
            "Letters/u0056 0 40 0 40 40 4 8 8 advance=16",
        ]);
        Atlas.Load(_index);
    }

    public void Dispose() => File.Delete(_index);

    /// <summary>
    /// With advances A 18, V 16 and space 8: VA is 34, AV is 34 less 2 of kerning, and A V is 42
    /// since the space parts the pair. One more unit of stroke adds 1 for each of the two letters,
    /// 32 + 2 = 34.
    /// </summary>
    [Theory]
    [InlineData("VA", 4.4f, 34)]
    [InlineData("AV", 4.4f, 32)]   // moves closer
    [InlineData("AV", 5.4f, 34)]   // wider strokes stand farther apart
    [InlineData("A V", 4.4f, 42)]
    public void The_pen_moves_by_each_letter_less_its_kerning(string text, float stroke, float width) =>
        Assert.Equal(width, new Lettering { Text = text, Size = 28, Stroke = stroke }.Extent.X, 0.001f);

    [Fact]
    public void Tags_colour_the_letters_but_not_their_outline()
    {
        var list = Draw(new Lettering { Text = "A<color=#FF000080>A</color>A", Outline = new(0, 0, 1) });

        // A letter is four vertices, and the tint of the first stands for all.
        var colours = list.Vertices.ToArray().Chunk(4).Select(letter => letter[0].Tint);
        uint blue = new Colour(0, 0, 1).Packed, white = Colour.White.Packed;
        // The outlines of all three letters come first, then their faces, so no outline covers a
        // neighbour's face.
        Assert.Equal([blue, blue, blue, white, Colour.Of("#FF000080").Packed, white], colours);
        Assert.Equal(1, list.Runs.Length);
    }

    [Fact]
    public void Drawing_the_same_text_again_makes_no_garbage()
    {
        var letters = new Lettering { Text = "AVA VA", Outline = new(0, 0, 1), Raised = true };
        // Draws once before measuring, so what the first drawing allocates is not counted.
        var list = Draw(letters);
        Assert.Equal(0, Garbage.Of(() => letters.Draw(list, Small, default, Colour.White)));
    }

    private static DrawList Draw(Lettering letters)
    {
        var list = new DrawList();
        list.Begin(null);
        letters.Draw(list, Small, default, Colour.White);
        list.Finish();
        return list;
    }
}
