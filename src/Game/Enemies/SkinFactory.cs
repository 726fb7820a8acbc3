namespace WildFive;

/// <summary>How soldiers and birds look at each level: another costume on the same figure.</summary>
public static class SkinFactory
{
    public static Sprite? GetSkin(EnemyType enemyType, int level)
    {
        if (level < 1 || level > ConfigFactory.GetMaxLevel(enemyType)) return null;
        var figure = FigureOf(enemyType);
        return level == 1 ? figure : new Sprite($"{figure.Name}.{level}");
    }

    public static Sprite FigureOf(EnemyType type) => type switch
    {
        EnemyType.Wolf => Art.Wolf,
        EnemyType.Monkey => Art.Monkey,
        EnemyType.Puss => Art.Puss,
        EnemyType.Fox => Art.Fox,
        EnemyType.CrimsonBull => Art.CrimsonBull,
        EnemyType.Bird => Art.Bird,
        _ => throw new NotSupportedException($"{type} has no figure here"),
    };

    /// <summary>Black from the fire.</summary>
    public static Sprite BurntFigureOf(EnemyType type) => type switch
    {
        EnemyType.Monkey => Art.FxBurnMonkey,
        EnemyType.Puss => Art.FxBurnPuss,
        EnemyType.Fox => Art.FxBurnFox,
        EnemyType.CrimsonBull => Art.FxBurnBull,
        _ => Art.FxBurnWolf,
    };
}
