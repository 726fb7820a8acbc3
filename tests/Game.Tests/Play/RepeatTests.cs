/*
 * Checks that the game is deterministic. Play starts a new arena, holds keys chosen by a Dice made
 * with the same number, and after each frame folds the scene's nodes into one number; the test
 * compares the lists from two such runs.
 */
namespace WildFive.Tests;

public sealed class RepeatTests
{
    private const string Street = """
        hero 8 2
        ground 0 2 40 2
        plank 12 5 6 move=Horizontal move.ahead=5
        chest 16 2
        wave
          wolf 14 2
          bird 18 6
          crimsonbull 26 2
        """;

    [Fact]
    public void The_same_keys_play_the_same_game_to_the_last_bit() => Assert.Equal(Play(), Play());

    // A number for the places of all nodes after each frame of half a minute.
    private static List<long> Play()
    {
        using var arena = new Arena(Street);
        var frames = new List<long>();
        arena.World.Framed += () => frames.Add(Scenes.Roots.Aggregate(0L, Add));
        var dice = new Dice(7);
        // Right is listed twice, so it comes up in two draws of five, twice as often as Left.
        KeyCode[] keys = [KeyCode.Left, KeyCode.Right, KeyCode.Right, KeyCode.J, KeyCode.Space];
        while (frames.Count < 30 * 60) arena.World.Hold(keys[dice.Whole(0, keys.Length)], dice.Between(0.05f, 0.5f));
        return frames;
    }

    private static long Add(long sum, Node node)
    {
        // Takes the bits of each float, so even the smallest difference counts. Multiplying by 31
        // makes the order of values and nodes matter too.
        foreach (var value in new[] { node.Position.X, node.Position.Y, node.Scale.X, node.Scale.Y, node.Angle })
            sum = sum * 31 + BitConverter.SingleToInt32Bits(value);
        return node.Children.Aggregate(sum, Add);
    }
}
