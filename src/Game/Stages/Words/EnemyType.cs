/*
 * Names the enemies; their order gives the letters under which StageInfo counts them.
 */
namespace WildFive;

public enum EnemyType
{
    /// <summary>
    /// StageInfo parses these from the names of pieces, ignoring case, so the two must match.
    /// </summary>
    None = -1, Wolf, Monkey, Snail, Worm, Egg, Rhino, Bird, Gorilla, Cat, Puss, Chicken, RhinoKnight, Fox, CrimsonBull, Spider, Chameleon, IceWizard,
}
