/*
 * Writes a tiny QOI picture and its index, then checks the pixels that Picture.Of reads for a
 * sprite cut from it.
 */
namespace WildFive.Engine.Tests;

public class PaintedTests
{
    [Fact]
    public void The_pixels_of_a_sprite_are_read_back_from_its_page()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        // 3 × 2: red, a slightly darker red, half green; three times the second one
        byte[] page =
        [
            .. "qoif"u8, 0, 0, 0, 3, 0, 0, 0, 2, 4, 0,
            0xFE, 255, 0, 0, 0x40 | 1 << 4 | 2 << 2 | 2, 0xFF, 0, 128, 0, 128, 254 * 3 + 255 * 11 & 63, 0xC1,
        ];
        File.WriteAllBytes(Path.Combine(folder, "Page.qoi"), page);
        // The sprite starts at column 1 and is 2 by 2, so the pure red pixel at column 0 stays
        // outside.
        File.WriteAllLines(Path.Combine(folder, "index.txt"), ["page Page.qoi 3 2", "Leaf 0 1 0 2 2 100 0 0"]);
        Atlas.Load(Path.Combine(folder, "index.txt"));

        var leaf = Picture.Of(new Sprite("Leaf"));
        Assert.Equal((2, 2), (leaf.Width, leaf.Height));
        Assert.Equal(new(254 / 255f, 0, 0), leaf[0, 1]);
        // The page stores green 128 with alpha 128, and reading divides by alpha, so green becomes
        // 1. That pixel is in the page's top row, so y counts upwards.
        Assert.Equal(new(0, 1, 0, 128 / 255f), leaf[1, 1]);
        Assert.Equal(leaf[0, 1], leaf[1, 0]);
        Directory.Delete(folder, recursive: true);
    }
}
