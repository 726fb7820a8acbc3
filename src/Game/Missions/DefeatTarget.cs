/*
 * Names the enemies to defeat; saved by number, so order matters.
 */
namespace WildFive;

public enum DefeatTarget
{
    Wolf, Monkey, Puss, Bird, Rhino, Gorilla, Snail, Worm, Egg, Cat, Chicken, RhinoKnight, Fox, CrimsonBull, Spider, Chameleon, IceWizard,
}
