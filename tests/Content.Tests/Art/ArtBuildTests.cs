/*
 * Checks what the art build makes of SVG drawings: pages of pixels, an index that tells where each
 * picture lies, and the faults it reports. A test draws into a Gallery, which has a folder of its
 * own, builds it, and reads index words and pixels back. After its name an entry has page, x, y,
 * width, height, a number that differs by kind of drawing, the pivot's x and y, and then words
 * such as parent=coat. So [3..] leaves out the place on the page, which depends on the packing.
 */
using WildFive.Engine;

namespace WildFive.Content.Tests;

public class ArtBuildTests
{
    /// <summary>
    /// A small figure that has one case of each kind: a root that draws nothing, a coat coloured
    /// through a gradient, two eyes that share one pick, and a gun that is hidden at first. The
    /// tests below count on its numbers and colours, and the faults further down on its part names,
    /// so a change here reaches far.
    /// </summary>
    private const string Hero = """
        <svg viewBox="-50 -100 100 100" data-skeleton="two-legs" data-scale="250">
        <defs><linearGradient id="cloth"><stop stop-color="#0000FF"/></linearGradient></defs>
        <g id="art" stroke="none">
        <g id="root" data-pivot="0 -50"/>
        <g id="coat" data-parent="root" data-pivot="0 -40" data-order="3"><rect x="-10" y="-60" width="20" height="30" fill="url(#cloth)"/></g>
        <g id="eye1" data-pick="eye" data-parent="coat" data-pivot="5 -70"><rect x="4" y="-72" width="4" height="4" fill="#FF0000"/></g>
        <g id="eye2" data-pick="eye" display="none"><rect x="2" y="-72" width="4" height="4" fill="#00FF00"/></g>
        <g id="gun" data-parent="coat" data-pivot="0 -40" display="none"><rect y="-40" width="9" height="3" fill="#FF0000"/></g>
        </g>
        </svg>
        """;

    [Fact]
    public void A_picture_is_drawn_twice_as_large_and_its_edge_repeated_around_it()
    {
        using var gallery = new Gallery()
            .Draw("World/Flag.svg", """<svg viewBox="0 -10 30 20" data-pivot="10 10" data-slice="5 0 5 0"><path fill="#FF0000" d="M0-10h15v20H0z"/><path fill="#0000FF" fill-opacity=".5" d="M15-10h15v20H15z"/></svg>""")
            .Build();

        // The viewBox of 30 x 20 becomes 60 x 40 pixels. The pivot is counted from the upper left
        // of the viewBox, so 10 10 becomes (10 - 0) * 2 = 20 and (10 + 10) * 2 = 40, and the slice
        // of 5 becomes 10.
        Assert.Equal(["60", "40", "200", "20", "40", "slice=10,0,10,0"], gallery.Entry("Flag")[3..]);
        // Both places lie outside the 60 x 40 pixels: eight to the left of the first column, and
        // eight beyond the lower right corner. They must show the nearest edge pixel.
        Assert.Equal("FF0000FF", gallery.Pixel("Flag", -8, 0));
        Assert.Equal("00008080", gallery.Pixel("Flag", 67, 47)); // colours are multiplied by alpha
    }

    [Theory]
    [InlineData("Interface/Bell.svg", 20, true)]
    [InlineData("World/Hills.svg", 1920, false)] // as wide as the screen: drawn at single size
    public void What_is_drawn_twice_as_large_is_also_there_in_its_own_size(string file, int width, bool hasHalf)
    {
        // The fill reaches every edge of the viewBox, so the pixels read below are of one plain
        // colour.
        using var gallery = new Gallery().Draw(file, $"""<svg viewBox="0 0 {width} 20"><path fill="#804020" d="M0 0h{width}v20H0z"/></svg>""").Build();
        // The page lines come first in the index; their second word is the file, the next two are
        // its width and height, and the word half tells that a smaller copy exists.
        var page = gallery.Index()[0].Split(' ');
        Assert.Equal(hasHalf, page.Contains("half"));
        var half = Path.Combine(gallery.Output, "Art", page[1].Replace(".qoi", ".half.qoi"));
        Assert.Equal(hasHalf, File.Exists(half));
        if (!hasHalf) return;
        var pixels = Qoi.Read(File.ReadAllBytes(half));
        // Half the width times half the height leaves a quarter of the pixels.
        Assert.Equal(int.Parse(page[2]) * int.Parse(page[3]) / 4, pixels.Length);
        // Red is in the lowest byte and alpha in the highest, so #804020 reads backwards as 204080
        // behind FF.
        Assert.Equal(0xFF204080, pixels[0]);
    }

    [Fact]
    public void The_ends_of_a_strip_lie_on_its_page()
    {
        using var gallery = new Gallery();
        // Drawn twice as large they are 1180 pixels wide and 1180, 1160 and 40 high. The height
        // also serves as the colour, so no two drawings are alike.
        foreach (var (name, height) in new[] { ("Wall", 590), ("Pole", 580), ("PoleTop", 20) }) // the top would also fit beside the wall
            gallery.Draw($"World/{name}.svg", $"""<svg viewBox="0 0 590 {height}"><path fill="#{height:X6}" d="M0 0h590v{height}H0z"/></svg>""");

        gallery.Build();
        // The first word of an entry is its page. Pole and PoleTop belong together by name and
        // must share one, even where packing by size alone could part them.
        Assert.Equal(gallery.Entry("Pole")[0], gallery.Entry("PoleTop")[0]);
        Assert.NotEqual(gallery.Entry("Wall")[0], gallery.Entry("PoleTop")[0]);
    }

    [Fact]
    public void A_figure_is_cut_into_trimmed_parts_on_bones()
    {
        using var gallery = new Gallery().Draw("Characters/Hero.svg", Hero).Build();

        Assert.Contains("rig Hero skeleton=TwoLegs scale=250", gallery.Index());
        // A part without a drawing still needs an entry, because others hang on it; its page is -1
        // and its size 0.
        Assert.Equal(["-1", "0", "0", "0", "0", "1", "0", "0", "pivot=0,-50"], gallery.Entry("Hero/root"));
        // The coat's 20 x 30 units stay at single size and gain 2 on each side: 24 x 34. Its pivot
        // 0 -40 lies 10 right of and 20 below its corner at -10 -60, which with the rim makes 12
        // and 22.
        Assert.Equal(["24", "34", "1", "12", "22", "parent=root", "pivot=0,-40", "order=3"], gallery.Entry("Hero/coat")[3..]); // with a clear rim of 2
        // eye2 names neither parent nor pivot and takes both from eye1, the first of the same
        // pick. Its own corner at 2 -72 then gives 5 - 2 + 2 = 5 and -70 + 72 + 2 = 4. Unlike the
        // gun it gets no hidden=1 for its display="none".
        Assert.Equal(["5", "4", "pick=eye", "parent=coat", "pivot=5,-70"], gallery.Entry("Hero/eye2")[6..]); // the first face speaks for all
        Assert.Equal("hidden=1", gallery.Entry("Hero/gun")[^1]);
    }

    [Fact]
    public void A_costume_changes_colours_and_parts_of_its_figure()
    {
        // The two colours change places, which works only if each is looked up in the figure's own
        // drawing: replaced one after the other, blue would turn red and then blue again.
        using var gallery = new Gallery().Draw("Characters/Hero.svg", Hero)
            .Draw("Characters/Hero.Night.svg", """
                <svg viewBox="-50 -100 100 100" data-costume-of="hero" data-colours="#0000FF:#FF0000 #FF0000:#0000FF"><g id="art">
                <g id="eye2"/>
                <g id="gun"><rect y="-40" width="20" height="3" fill="#FF0000"/></g>
                </g></svg>
                """).Build();

        Assert.Contains("rig Hero.Night of=Hero skeleton=TwoLegs scale=250", gallery.Index());
        Assert.Equal("FF0000FF", gallery.Pixel("Hero.Night/coat", 5, 5));
        Assert.Equal("0000FFFF", gallery.Pixel("Hero.Night/eye1", 3, 3));
        // An empty group takes the drawing away but not the part, so page and size are those of a
        // part without a drawing, while pick, parent and pivot stay.
        Assert.Equal(["-1", "0", "0", "0", "0", "1", "0", "0", "pick=eye", "parent=coat", "pivot=5,-70"], gallery.Entry("Hero.Night/eye2"));
        Assert.Equal("FF0000FF", gallery.Pixel("Hero.Night/gun", 3, 3)); // its own drawings keep their colours
        Assert.Contains("parent=coat", gallery.Entry("Hero.Night/gun"));
    }

    [Fact]
    public void Letters_are_distances_to_their_lines()
    {
        using var gallery = new Gallery()
            .Draw("Lettering/Letters.svg",
                """<svg viewBox="0 0 28 28"><path id="u0049" data-char="I" data-advance="6.4" data-kern="fg-1.5 T-2" d="M3 0v16"/></svg>""").Build();

        // The line from 3 0 to 3 16 with 7 units around it covers 14 x 30 units, at 4 pixels each
        // 56 x 120. The origin lies 4 units right of and 7 below the corner, hence 16 and 28.
        Assert.Equal(["56", "120", "4", "16", "28", "advance=6.4", "kern=fg-1.5,T-2"], gallery.Entry("Letters/u0049")[3..]); // 7 units around the line
        // Values fall evenly from 255 on the line to 0 at 7 units. The middle of pixel 28 is an
        // eighth of a unit away, which gives 250 or FA; that of pixel 42 is 3.625 units away,
        // which gives 123 or 7B.
        Assert.StartsWith("FA", gallery.Pixel("Letters/u0049", 28, 60));
        Assert.StartsWith("7B", gallery.Pixel("Letters/u0049", 42, 60));
        Assert.EndsWith("glyphs", gallery.Index()[0]);
    }

    [Fact]
    public void Only_pages_with_a_changed_drawing_are_written_again()
    {
        const string square = """<svg viewBox="0 0 9 9"><path fill="#FF0000" d="M0 0h9v9H0z"/></svg>""";
        using var gallery = new Gallery().Draw("World/Door.svg", square).Draw("Interface/Bell.svg", square).Build();
        var files = Directory.GetFiles(gallery.Output, "*", SearchOption.AllDirectories).Where(file => file.Contains("Art")).ToList();
        var longAgo = new DateTime(2020, 1, 1);
        // The built files are now older than their drawings, so a build that went by file times
        // alone would write all of them again and fail here.
        files.ForEach(file => File.SetLastWriteTime(file, longAgo));

        gallery.Draw("World/Door.svg", square.Replace("FF0000", "00FF00")).Build();

        // Index.txt is among the files looked at too: as no place or size has changed, it must
        // keep its old time like the page of the Bell.
        Assert.Equal(["World0.half.qoi", "World0.qoi"],
            files.Where(file => File.GetLastWriteTime(file) != longAgo).Select(file => Path.GetFileName(file)).Order(StringComparer.Ordinal));
        Assert.Equal("00FF00FF", gallery.Pixel("Door", 4, 4));
    }

    [Theory]
    [InlineData("World/Door.svg", "<svg viewBox='0 0 9'/>", "Door.svg(1): error: viewBox=\"0 0 9\" should be 4 numbers")]
    [InlineData("World/Door.svg", "<svg viewBox='0 0 9 9' data-pivot='1,5 2 3'/>", "Door.svg(1): error: data-pivot=\"1,5 2 3\" should be 2 numbers")]
    [InlineData("World/Door.svg", "<svg viewBox='0 0 9 9'>\n<g>\n</svg>", "Door.svg(3): error: The 'g' start tag on line 2 position 2 does not match the end tag of 'svg'. Line 3, position 3.")]
    [InlineData("World/Door.svg", "<svg viewBox='0 0 9 9'><path d='M0 0h9v9z' fill='none'/></svg>", "Door.svg(1): error: nothing is to be seen of Door; it needs a colour, and a place inside the viewBox")]
    [InlineData("World/old-door.svg", "<svg viewBox='0 0 9 9'/>", "old-door.svg(1): error: the game cannot call a picture 'old-door'; a name like 'OldDoor' is right")]
    [InlineData("World/Hero.svg", "<svg viewBox='0 0 9 9'/>", "Hero.svg(1): error: there is another Hero in Characters; a name exists once in all folders")]
    [InlineData("World/Elf.Red.svg", "<svg viewBox='0 0 9 9' data-costume-of='elf'/>", "Elf.Red.svg(1): error: there is no figure Elf that could wear it")]
    [InlineData("World/Hero.Red.svg", "<svg viewBox='0 0 9 9' data-costume-of='hero'><g id='art'>\n<g id='hat'/></g></svg>", "Hero.Red.svg(2): error: Hero has no part 'hat' that could be replaced")]
    [InlineData("World/Elf.svg", "<svg viewBox='0 0 9 9' data-skeleton='elf' data-scale='250'><g id='art'>\n<g id='hat' data-parent='head'/></g></svg>", "Elf.svg(2): error: Elf has no part 'head'")]
    [InlineData("World/Elf.svg", "<svg viewBox='0 0 9 9' data-skeleton='elf' data-scale='250'><g id='art'>\n<g id='hat'><path fill='url(#felt)'/></g></g></svg>", "Elf.svg(2): error: nothing here is called 'felt'")]
    [InlineData("World/Elf.clips.json", "{\n\"walk\": }", "Elf.clips.json(2): error: ")]
    [InlineData("World/Elf.clips.json", "{\"clips\":{\"walk\":{\"keys\":[\n{\"t\":0,\"eye\":2,\"coat\":[3],\"boot\":[9]}]}}}", "Elf.clips.json(2): error: no figure has a part 'boot'")]
    [InlineData("World/Elf.clips.json", "{\"clips\":{\"walk\":{\"keys\":[\n{\"t\":0,\"ease\":\"soft\"}]}}}", "Elf.clips.json(2): error: unknown ease 'soft'; there are smooth, line, in, out, back, hold")]
    public void Faults_name_file_line_and_what_would_be_right(string file, string text, string fault)
    {
        // The sound Hero figure is there in each case, so that costumes, clips and double names
        // have something to refer to. Draw adds to the first line without breaking it, which keeps
        // the line numbers true.
        using var gallery = new Gallery().Draw("Characters/Hero.svg", Hero).Draw(file, text);
        // Exactly one fault may come of one mistake. The beginning is compared because the JSON
        // cases end in the parser's own words.
        Assert.StartsWith(fault, Assert.Single(gallery.Faults()));
    }
}
