using System.Numerics;

namespace WildFive.Play;

/// <summary>Something to stand on, or a wall.</summary>
/// <param name="IsPlank">Lets him pass from below and from the sides.</param>
/// <param name="Crumbles">Breaks under who waits on it.</param>
public readonly record struct Ground(Bounds Box, Vector2 Speed, bool IsPlank, bool IsSpring, bool IsDoor, bool Crumbles);

/// <param name="Clip">What he is seen doing.</param>
public readonly record struct Foe(EnemyType Kind, Bounds Box, Vector2 Speed, string Clip, bool LooksRight);

/// <summary>What hurts: points, saws, water, and shots.</summary>
public readonly record struct Harm(Bounds Box, Vector2 Speed, bool IsShot);

/// <summary>What lay in the camera's window at one moment.</summary>
public sealed class Picture
{
    public double Time { get; set; }
    public Bounds Window { get; set; }
    public List<Ground> Grounds { get; } = [];

    /// <summary>What he has passed, out of view now.</summary>
    public List<Ground> Remembered { get; } = [];

    public List<Foe> Foes { get; } = [];
    public List<Harm> Harms { get; } = [];

    public List<Vector2> Potions { get; } = [];

    /// <summary>Where the arrow to a foe out of sight points.</summary>
    public Vector2? Arrow { get; set; }

    /// <summary>In letters, one for each tile: to be printed when he is stuck.</summary>
    public string Draw(Vector2 hero, Vector2 next)
    {
        var (columns, rows) = ((int)(Window.Width / Configs.TileWidth) + 1, (int)(Window.Height / Configs.TileHeight) + 1);
        var letters = Enumerable.Range(0, rows).Select(_ => Enumerable.Repeat(' ', columns).ToArray()).ToArray();
        foreach (var ground in Grounds) Fill(ground.Box, ground.IsDoor ? 'D' : ground.IsSpring ? 'S' : ground.IsPlank ? '=' : '#');
        foreach (var harm in Harms) Fill(harm.Box, harm.IsShot ? '*' : '^');
        foreach (var foe in Foes) Fill(foe.Box, foe.Kind.ToString()[0]);
        Fill(Bounds.Around(next + new Vector2(0, 0.4f), new(0.1f)), 'x');
        Fill(Bounds.Around(hero + new Vector2(0, 0.4f), new(0.1f)), '@');
        return string.Join('\n', letters.Select(static row => new string(row)));

        void Fill(Bounds box, char letter)
        {
            for (var row = 0; row < rows; row++)
                for (var column = 0; column < columns; column++)
                {
                    var (x, y) = (Window.Left + (column + 0.5f) * Configs.TileWidth, Window.Top - (row + 0.5f) * Configs.TileHeight);
                    if (box.Touches(Bounds.Around(new(x, y), new(0.8f * Configs.TileWidth, 0.8f * Configs.TileHeight)))) letters[row][column] = letter;
                }
        }
    }
}
