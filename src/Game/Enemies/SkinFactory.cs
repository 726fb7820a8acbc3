/*
 * Gives the drawing for a soldier or bird by level, and its burnt one, from a single table in
 * which each kind has both.
 */
namespace WildFive;

/// <summary>How soldiers and birds look at each level: another costume on the same figure.</summary>
public static class SkinFactory
{
    /// <summary>
    /// Null for a level below 1 or above the kind's highest. Level 1 is the plain figure; level 3
    /// is the figure's name with .3 behind it.
    /// </summary>
    public static Sprite? GetSkin(EnemyType enemyType, int level)
    {
        if (level < 1 || level > ConfigFactory.GetMaxLevel(enemyType)) return null;
        var figure = FigureOf(enemyType);
        return level == 1 ? figure : new Sprite($"{figure.Name}.{level}");
    }

    public static Sprite FigureOf(EnemyType type) => FiguresOf(type).Usual;

    /// <summary>Black from the fire.</summary>
    public static Sprite BurntFigureOf(EnemyType type) => FiguresOf(type).Burnt;

    /// <summary>
    /// Other kinds throw, so ask only for the six listed.
    /// </summary>
    private static (Sprite Usual, Sprite Burnt) FiguresOf(EnemyType type) => type switch
    {
        EnemyType.Wolf => (Art.Wolf, Art.FxBurnWolf),
        EnemyType.Monkey => (Art.Monkey, Art.FxBurnMonkey),
        EnemyType.Puss => (Art.Puss, Art.FxBurnPuss),
        EnemyType.Fox => (Art.Fox, Art.FxBurnFox),
        EnemyType.CrimsonBull => (Art.CrimsonBull, Art.FxBurnBull),
        EnemyType.Bird => (Art.Bird, Art.FxBurnBird),
        _ => throw new NotSupportedException($"{type} has no figure here"),
    };
}
